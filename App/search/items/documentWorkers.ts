/*
 * Asks the server for the link of one document or of a whole archive, and settles the promise of
 * whoever dispatched the action. Both download sagas go through askForLink, which picks the
 * endpoint by mode and reduces the reply to either an answer or an error. The archive saga also
 * records the outcome in the store; the single document saga leaves the store alone.
 */
import { call, put } from 'typed-redux-saga';
import { apiCall } from '../../core/api/apiCall';
import { getEffectiveId } from '../records/recordHelpers';
import type { SearchEndpoints } from '../searchEndpoints';
import { type DocumentDownloadRequest, tendersActions } from '../slice/tendersActions';
import { isContractMode, isResultsMode, type TenderMode } from '../tenderModes';

/** Where a document, or the archive of all, is to be had. */
export type DocumentDownloadAnswer = {
  /**
   * Copied from the request, not read from the server's reply.
   */
  readonly itemId: string;
  /** "ACCEPTED" while an archive is being prepared; its address comes later. */
  readonly status: string;
  readonly fileUrl?: string;
};

const endpointOf = (api: SearchEndpoints, mode: TenderMode) => {
  // Results modes are checked first, so the contract check decides only among the remaining modes.
  if (isResultsMode(mode)) return api.downloadBidAwardDocuments;
  return isContractMode(mode) ? api.downloadContractsDocuments : api.downloadDocuments;
};

function* askForLink(api: SearchEndpoints, request: DocumentDownloadRequest) {
  const { ok, data } = yield* apiCall(endpointOf(api, request.tenderMode), request);
  if (!ok) return { error: data?.errorMessage || 'Some error in getting all documents zip' };
  const link = data?.data;
  // A successful reply that carries no data counts as a failure, with its own text.
  if (!link) return { error: 'Some error, please try after some time' };
  // A reply of { data: 'one' } for item t1 becomes itemId 't1', status '' and fileUrl 'one'.
  const answer: DocumentDownloadAnswer = {
    itemId: request.itemId,
    status: link.status ?? '',
    fileUrl: link.data,
  };
  return { answer };
}

export function* fetchAllDocumentsZip(
  api: SearchEndpoints,
  { tender, tenderMode, resolve, reject }: ReturnType<typeof tendersActions.fetchAllDocumentsZip>,
) {
  const itemId = getEffectiveId(tender) ?? '';
  // The documents of a contract are one archive, which bears the contract's id.
  const ombrelDocumentId = isContractMode(tenderMode) ? itemId : '';
  // Just one of the two is set, so testing the answer is enough to know that there is an error
  // otherwise.
  const { answer, error } = yield* call(askForLink, api, { tenderMode, itemId, ombrelDocumentId });
  if (answer) {
    // The store is updated before the promise settles, so a caller that reads the state on its
    // answer finds the archive there.
    yield* put(tendersActions.fetchAllDocumentsZipSuccess(tender, answer));
    resolve?.({ tender, response: answer });
  } else {
    yield* put(tendersActions.fetchAllDocumentsZipFailure(tender, error));
    reject?.(error);
  }
}

export function* fetchDocumentDownload(
  api: SearchEndpoints,
  { info, resolve, reject }: ReturnType<typeof tendersActions.fetchDocumentDownload>,
) {
  const { answer, error } = yield* call(askForLink, api, info);
  if (answer) resolve?.({ itemId: info.itemId, response: answer });
  else reject?.(error);
}

/** Lets the server know; nothing depends on its answer. */
export function* unsuccessfulDocumentDownload(
  api: SearchEndpoints,
  { tenderId }: { readonly tenderId: string },
) {
  yield* apiCall(api.unsuccessfulDocumentDownload, tenderId);
}
