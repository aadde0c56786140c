/*
 * Fetches the whole record behind a list entry, and saves the user's note on a tender. A fetch
 * finds the id and the mode first, then asks for the record, its related items and a promotion at
 * the same time, and stores them as one record. Only the record itself can make it fail, as the
 * other two fall back to nothing. The callbacks of the action are called last, after the state has
 * its answer.
 */
import { all, call, put, select } from 'typed-redux-saga';
import { apiCall } from '../../core/api/apiCall';
import { consent, handleRequest } from '../../core/api/handleRequest';
import { generateRealPositiveRandomNumber } from '../../core/CommonUtils';
import { WORKFLOW_STATUS } from '../../core/Constants';
import type { Awaited } from '../../core/slices';
import { ownValue, withValue } from '../../core/textMap';
import type { DetailRecord, RelatedTendersPage } from '../records/detailRecords';
import type { ListRecord } from '../records/listRecords';
import { getEffectiveId, isBidAward, isContract, isTender } from '../records/recordHelpers';
import type { SearchEndpoints } from '../searchEndpoints';
import { tendersActions } from '../slice/tendersActions';
import { tenderModeSelector } from '../slice/tendersSelectors';
import type { ServerRecord } from '../slice/tendersState';
import {
  isGlobalTendersMode,
  isIndianTendersMode,
  isResultsMode,
  type TenderEntityKey,
  type TenderMode,
} from '../tenderModes';
import { correctFollowMarks, thisMoment } from './followMarks';

/**
 * Not every entity has to be listed; for one that isn't, `modeToOpen` goes by the kind of the
 * record.
 */
const MODES: { readonly [Entity in TenderEntityKey]?: TenderMode } = {
  TENDER_LISTING: 'ALL_TENDERS',
  GLOBAL_TENDER: 'GLOBAL_TENDERS',
  TENDER_RESULT: 'TENDERS_RESULTS',
  GLOBAL_TENDER_RESULT: 'GLOBAL_TENDERS_RESULTS',
};

/**
 * The mode in which a record is read: that of its entity. One that doesn't name its entity fits
 * into a mode of its kind, at home or abroad; a contract into any.
 */
export const modeToOpen = (record: ListRecord, current: TenderMode): TenderMode => {
  // The entity wins over the current mode: a GLOBAL_TENDER opened from ALL_TENDERS is read in
  // GLOBAL_TENDERS.
  const own = record.tenderEntity && MODES[record.tenderEntity];
  if (own) return own;
  if (isBidAward(record)) return isResultsMode(current) ? current : 'TENDERS_RESULTS';
  const isFitting =
    isContract(record) || isIndianTendersMode(current) || isGlobalTendersMode(current);
  return isFitting ? current : 'ALL_TENDERS';
};

/**
 * Returns the method without calling it, for `apiCall` to run with the id. What is neither a bid
 * award nor a contract is read as a tender.
 */
const endpointOf = (api: SearchEndpoints, record: ListRecord) => {
  if (isBidAward(record)) return api.bidAwardDetail;
  return isContract(record) ? api.contractDetail : api.tenderDetail;
};

/** The server words the heading of related items in as many ways. */
const RELATED_CONFIGS = 6;

function* fetchRelated(api: SearchEndpoints, record: ListRecord, tenderId: string) {
  // Bid awards cost no request here, as `withRelated` gives them an empty list anyway.
  if (isBidAward(record)) return {};
  const number = generateRealPositiveRandomNumber({ max: RELATED_CONFIGS });
  const reply = yield* apiCall(api.getRelatedTenders, { tenderId, configId: `CONFIG${number}` });
  // A failed or empty reply becomes an empty page, so the record can still be shown.
  return (reply.ok && reply.data?.data) || {};
}

/**
 * Goes by the fetched record rather than the list entry, since the two kinds hold related items in
 * different shapes: an array for awards, a page for the rest.
 */
const withRelated = (detail: DetailRecord, relatedTenders: RelatedTendersPage): DetailRecord =>
  isBidAward(detail) ? { ...detail, relatedTenders: [] } : { ...detail, relatedTenders };

const PROMOTION = 'PROMOTION_LONG_IMAGES_1';

function* fetchPromotion(api: SearchEndpoints) {
  const { ok, status, data } = yield* apiCall(api.getPromotionArtifacts);
  // Undefined for a failure, for a status other than 200 and for a missing key alike; the caller
  // then leaves the banners as they are.
  return ok && status === 200 ? ownValue(data?.data?.promotionArtifactsData, PROMOTION) : undefined;
}

/**
 * `answer` lets the caller hear something other than what the state keeps. A bid award without an
 * id stores "Blank bidAwardId" but rejects with "Blank tenderId".
 */
function* fail(tender: ListRecord, error: string, { reject }: Awaited, answer = error) {
  yield* put(tendersActions.fetchDetailFailure(tender, error));
  reject?.(answer);
}

/** Fetches the whole record of a tender, a result or a contract. */
export function* fetchDetail(
  api: SearchEndpoints,
  action: { readonly tender: ListRecord } & Awaited,
) {
  const { tender } = action;
  const id = getEffectiveId(tender);
  if (!id) {
    const error = isBidAward(tender) ? 'Blank bidAwardId' : 'Blank tenderId';
    yield* fail(tender, error, action, 'Blank tenderId');
    return;
  }
  const current = yield* select(tenderModeSelector);
  const mode = modeToOpen(tender, current);
  // Dispatched before the requests, and only when the mode differs, so opening a record of the
  // current mode leaves the mode alone.
  if (mode !== current) yield* put(tendersActions.setTenderMode(mode));

  // Noted before the requests go out, so the time they take counts as after this moment when the
  // follow marks are corrected.
  const askedAt = thisMoment();
  // The record shows without what stands around it, too.
  const { reply, relatedTenders, promotion } = yield* all({
    reply: apiCall(endpointOf(api, tender), id),
    relatedTenders: call(fetchRelated, api, tender, id),
    promotion: call(fetchPromotion, api),
  });
  const { tender: detail, seoInfo } = reply.data?.data ?? {};
  // A reply can succeed and still hold no record. That case gets the general text, while a failed
  // request shows the server's message if there is one.
  if (!reply.ok || !detail) {
    const error = reply.ok
      ? 'Some error, please try after some time'
      : reply.data?.errorMessage || 'Some error in getting tender details';
    yield* fail(tender, error, action);
    return;
  }
  const banners = seoInfo?.promotionArtifactsData ?? {};
  // The promotion joins the banners of the record under the same key that it was read from.
  const detailBanners = promotion ? withValue(banners, PROMOTION, promotion) : banners;
  // An archived tender may have a result, which is asked for separately by the ids of the fetched
  // record.
  if (isTender(detail) && detail.workflowStatus === WORKFLOW_STATUS.ARCHIVED && detail.tenderId) {
    yield* put(tendersActions.getResultDetails(detail.tenderId, detail.awardId));
  }
  yield* put(
    tendersActions.fetchDetailSuccess(
      withRelated({ ...detail, detailBanners }, relatedTenders),
      id,
    ),
  );
  // Takes the mode that the record was opened in, as `current` may be the one from before the
  // switch.
  yield* correctFollowMarks([detail], mode, askedAt);
  action.resolve?.();
}

/** Saves what the user thinks of a tender. */
export function* setUserNote(
  api: SearchEndpoints,
  action: Awaited & { readonly userNote: ServerRecord },
) {
  yield* handleRequest(action, {
    // Passed as a function, so the request goes out when `handleRequest` calls it.
    ask: () => api.setUserNote(action.userNote),
    read: consent,
    succeeded: tendersActions.setUserNoteSuccess,
    failed: tendersActions.setUserNoteFailure,
    fallback: 'Some error in submitting evaluations',
    tellsFailure: true,
  });
}
