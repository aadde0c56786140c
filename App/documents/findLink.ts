import { call, type SagaGenerator, spawn } from 'typed-redux-saga';
import { apiCall } from '../core/api/apiCall';
import { handleRequest } from '../core/api/handleRequest';
import { isConnected } from '../platform/device/network';
import { isContractMode, isResultsMode, type TenderMode } from '../tenders/tenderModes';
import type { DocumentEndpoints } from './documentEndpoints';
import { recordDownload } from './downloads/downloadEvents';
import { checkAndRequestDownloadPermission } from './downloads/downloadPermission';
import { fileIdOf, type WantedFile } from './downloads/downloadsSlice';
import { LINK_FOLLOWS, OFFLINE, refusalText } from './downloads/downloadTexts';

const endpointOf = (api: DocumentEndpoints, mode: TenderMode) => {
  if (isResultsMode(mode)) return api.downloadBidAwardDocuments;
  return isContractMode(mode) ? api.downloadContractsDocuments : api.downloadDocuments;
};

function* askForLink(api: DocumentEndpoints, { record, document, tenderMode }: WantedFile) {
  const { recordId, documentId } = fileIdOf(record, document);
  // The documents of a contract are one archive, which bears the contract's id.
  const archiveId = isContractMode(tenderMode) ? recordId : '';
  const request = {
    tenderMode,
    itemId: recordId,
    ombrelDocumentId: document ? documentId : archiveId,
  };
  return yield* handleRequest(
    {},
    {
      ask: () => endpointOf(api, tenderMode)(request),
      read: (link) => link,
      fallback: document
        ? 'Some error, please try after some time'
        : 'Some error in getting all documents zip',
    },
  );
}

/** Where a file is to be had; without an address there may be something to tell the user. */
export interface Link {
  readonly url?: string;
  readonly notice?: string;
}

/** Asks for the signed link to a document, or to the archive of all. */
export function* findLink(api: DocumentEndpoints, wanted: WantedFile): SagaGenerator<Link> {
  if (!(yield* call(isConnected))) return { notice: OFFLINE };
  // A user who refuses has read what it is needed for.
  if (!(yield* call(checkAndRequestDownloadPermission))) return {};

  const { value, error } = yield* call(askForLink, api, wanted);
  const status = value?.status?.toUpperCase();
  if (!value || status === 'ERROR') {
    const { recordId } = fileIdOf(wanted.record);
    // Nothing depends on the answer.
    if (recordId) yield* spawn(apiCall, api.unsuccessfulDocumentDownload, recordId);
    return { notice: refusalText(error) };
  }
  if (status !== 'ACCEPTED' && value.data) return { url: value.data };
  if (status === 'ACCEPTED' && !wanted.document) recordDownload('Notified', wanted);
  return { notice: LINK_FOLLOWS };
}
