import { all, call, put, select } from 'typed-redux-saga';
import { getIsLoggedIn } from '../../accounts/session/sessionSelectors';
import { apiCall } from '../../core/api/apiCall';
import { consent, handleRequest } from '../../core/api/handleRequest';
import { withPayload } from '../../core/api/reply';
import { generateRealPositiveRandomNumber } from '../../core/CommonUtils';
import type { AppState } from '../../core/store/AppState';
import type { Awaited } from '../../core/store/slices';
import { ownValue, type TextMap, withoutKeys, withValue } from '../../core/textMap';
import { WORKFLOW_STATUS } from '../../core/workflowStatus';
import { openRecords } from '../../navigation/rootNavigation';
import { whenIdle } from '../../platform/input/afterInteractions';
import type { ListRecord } from '../records/listRecords';
import { getEffectiveId, isBidAward, isContract, isTender } from '../records/recordHelpers';
import type { SearchEndpoints } from '../searchEndpoints';
import { tendersActions } from '../slice/tendersActions';
import { tenderModeSelector } from '../slice/tendersSelectors';
import {
  isAnyContractMode,
  isGlobalTendersMode,
  isIndianTendersMode,
  isResultsMode,
  type TenderEntityKey,
  type TenderMode,
} from '../tenderModes';
import {
  correctMarks,
  endChange,
  followKey,
  followMarks,
  noteKey,
  startChange,
} from './accountMarks';
import { filterChoicesOf } from './filterChoices';

const MODES: { readonly [Entity in TenderEntityKey]?: TenderMode } = {
  TENDER_LISTING: 'ALL_TENDERS',
  GLOBAL_TENDER: 'GLOBAL_TENDERS',
  TENDER_RESULT: 'TENDERS_RESULTS',
  GLOBAL_TENDER_RESULT: 'GLOBAL_TENDERS_RESULTS',
};

/**
 * The mode in which a record is read: that of its entity. One that doesn't name its entity fits
 * into a mode of its kind, at home or abroad.
 */
export const modeToOpen = (record: ListRecord, current: TenderMode): TenderMode => {
  const own = record.tenderEntity && MODES[record.tenderEntity];
  if (own) return own;
  if (isBidAward(record)) return isResultsMode(current) ? current : 'TENDERS_RESULTS';
  if (isContract(record)) return isAnyContractMode(current) ? current : 'CONTRACTS';
  return isIndianTendersMode(current) || isGlobalTendersMode(current) ? current : 'ALL_TENDERS';
};

const endpointOf = (api: SearchEndpoints, record: ListRecord) => {
  if (isBidAward(record)) return api.bidAwardDetail;
  return isContract(record) ? api.contractDetail : api.tenderDetail;
};

/** The server words the heading of related items in as many ways. */
const RELATED_CONFIGS = 6;

/** A record is related under its own id, which the link that opened it may not have told. */
function* fetchRelated(api: SearchEndpoints, record: ListRecord) {
  const tenderId = record.contractId ?? record.tenderId;
  if (isBidAward(record) || !tenderId) return undefined;
  const number = generateRealPositiveRandomNumber({ max: RELATED_CONFIGS });
  const reply = yield* apiCall(api.getRelatedTenders, { tenderId, configId: `CONFIG${number}` });
  return (reply.ok && reply.data?.data) || {};
}

const PROMOTION = 'PROMOTION_LONG_IMAGES_1';

function* fetchPromotion(api: SearchEndpoints) {
  const { ok, status, data } = yield* apiCall(api.getPromotionArtifacts);
  return ok && status === 200 ? ownValue(data?.data?.promotionArtifactsData, PROMOTION) : undefined;
}

function* fail(tender: ListRecord, error: string, { reject }: Awaited, answer = error) {
  yield* put(tendersActions.fetchDetailFailure(tender, error));
  reject?.(answer);
}

/** The last request for each record. An older one's reply may be that of another account. */
export type Newest = Map<string, object>;

type Fetch = Awaited & { readonly tender: ListRecord };

const notesOf = ({ tenders }: AppState, id: string) => {
  const record = ownValue(tenders.detail, id);
  return isTender(record) ? record.userNote : undefined;
};

/** Stores a record as soon as it is there. Gives it, or nothing for one that isn't shown. */
function* showRecord(api: SearchEndpoints, newest: Newest, id: string, action: Fetch) {
  const { tender } = action;
  const askedAt = Date.now();
  const isForAccount = yield* select(getIsLoggedIn);
  const notesBefore = yield* select(notesOf, id);
  const reply = yield* apiCall(endpointOf(api, tender), id);
  if (newest.get(id) !== action) {
    action.resolve?.();
    return undefined;
  }
  newest.delete(id);
  const { tender: detail, seoInfo } = reply.data?.data ?? {};
  if (!reply.ok || !detail) {
    const error = reply.ok
      ? 'Some error, please try after some time'
      : reply.data?.errorMessage || 'Some error in getting tender details';
    yield* fail(tender, error, action);
    return undefined;
  }
  if (isTender(detail) && detail.workflowStatus === WORKFLOW_STATUS.ARCHIVED && detail.tenderId) {
    yield* put(tendersActions.getResultDetails(detail.tenderId, detail.awardId));
  }
  const detailBanners = seoInfo?.promotionArtifactsData ?? {};
  const notes = yield* select(notesOf, id);
  // What the user has saved meanwhile is newer than the reply.
  const newer = notes && notes !== notesBefore && { userNote: notes, userNotePresent: true };
  const record = { ...detail, ...newer, detailBanners, isForAccount };
  // A page keeps the first image of a slot, and this one has a newer on its way.
  const first = { ...record, detailBanners: withoutKeys(detailBanners, [PROMOTION]) };
  yield* put(tendersActions.fetchDetailSuccess(first, id, openRecords()));
  yield* put(tendersActions.setTenderDetailDataForFilterChips(filterChoicesOf(detail)));
  const mode = modeToOpen(detail, yield* select(tenderModeSelector));
  yield* correctMarks([detail], mode, askedAt, isForAccount);
  action.resolve?.();
  return record;
}

/** Each request would bring other related items, so those that a page has stay while they hold. */
function* showWithRelated(api: SearchEndpoints, newest: Newest, id: string, action: Fetch) {
  const before = yield* select(({ tenders }: AppState) => ownValue(tenders.detail, id));
  const record = yield* call(showRecord, api, newest, id, action);
  if (!record) return undefined;
  const known = before?.isForAccount === record.isForAccount ? before.relatedTenders : undefined;
  const relatedTenders = known?.tenderPage ? known : yield* call(fetchRelated, api, record);
  return { relatedTenders, banners: record.detailBanners };
}

/** Fetches the whole record of a tender, a result or a contract, and what stands around it. */
export function* fetchDetail(api: SearchEndpoints, newest: Newest, action: Fetch) {
  const { tender } = action;
  const id = getEffectiveId(tender);
  if (!id) {
    const error = isBidAward(tender) ? 'Blank bidAwardId' : 'Blank tenderId';
    yield* fail(tender, error, action, 'Blank tenderId');
    return;
  }
  newest.set(id, action);
  const { shown, promotion } = yield* all({
    shown: call(showWithRelated, api, newest, id, action),
    promotion: call(fetchPromotion, api),
  });
  if (!shown) return;
  const { banners, relatedTenders } = shown;
  // The record, for which the user waits, is drawn first.
  yield* call(whenIdle);
  const detailBanners = promotion ? withValue(banners, PROMOTION, promotion) : banners;
  yield* put(tendersActions.fetchSurroundingsSuccess(id, { relatedTenders, detailBanners }));
}

/** The server takes notes as a whole, and another phone may have changed the rest of them. */
const heldNotes = async (api: SearchEndpoints, tenderId: string) => {
  const reply = await api.tenderDetail(tenderId, true);
  return withPayload(reply, reply.data?.data?.tender);
};

/** An open tender, and the id under which it is kept: that of the link which opened it may be another. */
const openTender = ({ tenders }: AppState, tenderId: string) =>
  Object.entries(tenders.detail).flatMap(([id, record]) =>
    isTender(record) && record.tenderId === tenderId ? [{ id, userNote: record.userNote }] : [],
  )[0];

/** Saves what the user has changed of the notes on a tender. */
export function* setUserNote(
  api: SearchEndpoints,
  action: Awaited & { readonly userNote: TextMap<string> },
) {
  const tenderId = ownValue(action.userNote, 'tenderId') ?? '';
  // The server follows a tender with its first notes.
  const [noted, followed] = [noteKey(tenderId), followKey(tenderId, false)];
  startChange(noted);
  startChange(followed);
  const open = yield* select(openTender, tenderId);
  let isNoted = false;
  let isFollowed = false;
  let note = action.userNote;
  try {
    const { error } = yield* handleRequest(action, {
      fetch: () => heldNotes(api, tenderId),
      known: { tenderId, userNote: open?.userNote },
      ask: (held) => {
        note = { ...held?.userNote, ...action.userNote };
        return api.setUserNote(note);
      },
      read: consent,
      succeeded: () => tendersActions.setUserNoteSuccess(note),
      failed: tendersActions.setUserNoteFailure,
      unanswered: open && [tendersActions.fetchDetail({ tenderId: open.id })],
      fallback: 'Some error in submitting evaluations',
      tellsFailure: !action.reject,
    });
    const mark = yield* select((state: AppState) => ownValue(followMarks(state, false), tenderId));
    // Of one that the user has unfollowed before, only the server's lists know.
    isNoted = error === undefined;
    isFollowed = mark ?? isNoted;
  } finally {
    endChange(noted, isNoted);
    endChange(followed, isFollowed);
  }
}
