/*
 * Handles the actions about single records: fetching their pages, looking up results, mailing and
 * taking notes. Full records live in `detail`, a small cache whose keys may differ from the
 * records' own ids, so some updates go by key and others search for the `tenderId`. Requests raise
 * a flag that their success or failure lowers, mostly one for each id. A fetched record also
 * passes its status on to the rows in `tenders`, while notes are marked in `notedTenders` and
 * leave the rows as they are.
 */
import { type Handlers, storeFields } from '../../core/store/slices';
import { mapOf, ownValue, type TextMap, withoutKeys, withValue } from '../../core/textMap';
import type { DetailRecord, Surroundings, TenderDetail } from '../records/detailRecords';
import type { ListRecord } from '../records/listRecords';
import { getEffectiveId, isBidAward, isContract, isTender } from '../records/recordHelpers';
import type { TenderResultRecord } from '../records/recordParts';
import type { TendersAction, tendersActions } from '../slice/tendersActions';
import type { TendersState } from '../slice/tendersState';

/**
 * Counts the record being stored, so nine others can stay beside it.
 */
const MOST_CACHED = 10;

/** Records without an id of their own share the empty one. */
const idOf = (record: ListRecord): string => getEffectiveId(record) ?? '';

/**
 * Keeps a record. Of too many others the first go, and those whose pages are open only after all the
 * rest, from the lowest page up.
 */
const cached = (
  cache: TendersState['detail'],
  id: string,
  record: DetailRecord,
  open: readonly string[],
): TendersState['detail'] => {
  // Closed pages give -1 and sort to the front, in the order of the cache's keys; open ones follow
  // by their place in `open`. The negative end of `slice` spares the last nine: of ten others one
  // is dropped, of nine or fewer none. The record being stored is left out beforehand, so it can't
  // be dropped itself.
  const dropped = Object.keys(cache)
    .filter((other) => other !== id)
    .sort((one, other) => open.lastIndexOf(one) - open.lastIndexOf(other))
    .slice(0, 1 - MOST_CACHED);
  return withValue(withoutKeys(cache, dropped), id, record);
};

/** A fetched record says nothing about what was looked up for it before. */
const withWhatIsKnown = (fetched: DetailRecord, before?: DetailRecord): DetailRecord => {
  // The fetched fields are spread last, so a result or related tenders that came with the fetch
  // win over the old ones. Other kinds of record have neither and are taken as fetched.
  if (isTender(fetched) && isTender(before)) {
    return { relatedTenders: before.relatedTenders, result: before.result, ...fetched };
  }
  return fetched;
};

/**
 * The id alone is not enough, since a tender and a contract may carry the same one.
 */
const isSameRecord = (one: ListRecord, other: ListRecord): boolean =>
  idOf(one) === idOf(other) &&
  isBidAward(one) === isBidAward(other) &&
  isContract(one) === isContract(other);

type Lists = TendersState['tenders'];

/** How far a record has come since its rows were fetched: its page and its card tell the same. */
const withStatus = (lists: Lists, record: DetailRecord): Lists => {
  // A record without a status tells nothing, so the rows keep theirs.
  const { workflowStatus } = record;
  const isRowOutdated = (row: ListRecord): boolean =>
    row.workflowStatus !== workflowStatus && isSameRecord(row, record);
  const isBehind = (rows: readonly ListRecord[] = []): boolean => rows.some(isRowOutdated);
  // Returns the same object if no row is behind, so that what compares by reference sees no
  // change.
  if (!workflowStatus || !Object.values(lists).flatMap(Object.values).some(isBehind)) return lists;
  const renewed = (rows: readonly ListRecord[] = []) =>
    isBehind(rows)
      ? rows.map((row) => (isRowOutdated(row) ? { ...row, workflowStatus } : row))
      : rows;
  // Lists are nested by mode and then by kind. Those without an outdated row keep their array, and
  // in the others only the outdated rows are copied.
  return mapOf(
    Object.entries(lists).map(([mode, kinds]) => [
      mode,
      mapOf(Object.entries(kinds).map(([kind, rows]) => [kind, renewed(rows)])),
    ]),
  );
};

const storeDetail = (
  state: TendersState,
  { tender, id = '', open }: ReturnType<typeof tendersActions.fetchDetailSuccess>,
): TendersState => ({
  ...state,
  tenders: withStatus(state.tenders, tender),
  detail: cached(state.detail, id, withWhatIsKnown(tender, ownValue(state.detail, id)), open),
  fetchingDetail: withoutKeys(state.fetchingDetail, [id]),
  fetchingDetailError: withoutKeys(state.fetchingDetailError, [id]),
});

/** By then the record may have left the cache. */
const storeSurroundings = (
  state: TendersState,
  { id, surroundings }: { readonly id: string; readonly surroundings: Surroundings },
): TendersState => {
  // Storing the surroundings alone would leave a page without its record, so they are dropped with
  // it.
  const record = ownValue(state.detail, id);
  if (!record) return state;
  const { relatedTenders, detailBanners } = surroundings;
  const complete = isTender(record)
    ? { ...record, detailBanners, relatedTenders }
    : { ...record, detailBanners };
  // Goes by the cache key and changes just that entry, unlike results and notes, which reach each
  // copy of a tender.
  return { ...state, detail: withValue(state.detail, id, complete) };
};

/** The tender may be kept under another id, that of the link which opened it. */
const withFields = (
  details: TendersState['detail'],
  tenderId: string,
  fields: Pick<TenderDetail, 'result' | 'userNote' | 'userNotePresent'>,
): TendersState['detail'] =>
  mapOf(
    Object.entries(details).map(([id, record]) => [
      id,
      isTender(record) && record.tenderId === tenderId ? { ...record, ...fields } : record,
    ]),
  );

/**
 * The flag goes by `tenderId` even if no cached record matches; then the result is stored nowhere,
 * but the loading still ends.
 */
const storeResult = (
  state: TendersState,
  { tenderId, result }: { readonly tenderId: string; readonly result: TenderResultRecord },
): TendersState => ({
  ...state,
  gettingResultDetails: withoutKeys(state.gettingResultDetails, [tenderId]),
  detail: withFields(state.detail, tenderId, { result }),
});

const storeNote = (
  state: TendersState,
  { userNote }: { readonly userNote: TextMap<string> },
): TendersState => {
  // The note is a plain map of texts, so the tender it belongs to has to be read from it.
  const tenderId = ownValue(userNote, 'tenderId') ?? '';
  return {
    ...state,
    isSettingUserNote: false,
    userNoteError: null,
    detail: withFields(state.detail, tenderId, { userNote, userNotePresent: true }),
    notedTenders: withValue(state.notedTenders, tenderId, true),
  };
};

/**
 * An `undefined` id becomes the empty one. The flag is set to `false` at the end and not removed,
 * and tenders and results share this map.
 */
const markEmailing = (state: TendersState, id = '', isEmailing: boolean): TendersState => ({
  ...state,
  isEmailingTender: withValue(state.isEmailingTender, id, isEmailing),
});

/**
 * The flag belongs to one item, but the error is a single text: the latest failure replaces the
 * one before.
 */
const emailFailed = (state: TendersState, id: string, emailTenderError: string): TendersState => ({
  ...markEmailing(state, id, false),
  emailTenderError,
});

/**
 * One flag serves lists of tenders and of results alike, so the end of either mailing lowers it
 * for both.
 */
const emailingList = (state: TendersState): TendersState => ({ ...state, isEmailingTenders: true });
const emailedList = (state: TendersState): TendersState => ({ ...state, isEmailingTenders: false });

const listEmailFailed = (
  state: TendersState,
  { error }: { readonly error: string },
): TendersState => ({ ...state, isEmailingTenders: false, emailTendersError: error });

/** What belongs to single records, apart from their lists. */
export const itemReducers: Handlers<TendersState, TendersAction> = {
  // An error from an earlier attempt stays until the reply: success removes it and failure
  // overwrites it.
  FETCH_DETAIL: (state, { tender }) => ({
    ...state,
    fetchingDetail: withValue(state.fetchingDetail, idOf(tender), true),
  }),
  FETCH_DETAIL_SUCCESS: storeDetail,
  FETCH_SURROUNDINGS_SUCCESS: storeSurroundings,
  // The flag is lowered under the same id that `FETCH_DETAIL` derived from the record, so both
  // actions need to carry the same record.
  FETCH_DETAIL_FAILURE: (state, { tender, error }) => ({
    ...state,
    fetchingDetail: withoutKeys(state.fetchingDetail, [idOf(tender)]),
    fetchingDetailError: withValue(state.fetchingDetailError, idOf(tender), error),
  }),
  SET_CURRENT_DETAILED_ITEM: storeFields('currentDetailedItem'),
  SET_INTEREST_CHANGED: storeFields('interestChanged'),

  // Clears the old error at the start, so a new lookup isn't shown as failed while it runs.
  GET_RESULT_DETAILS: (state, { tenderId }) => ({
    ...state,
    gettingResultDetails: withValue(state.gettingResultDetails, tenderId, true),
    gettingResultDetailsError: withoutKeys(state.gettingResultDetailsError, [tenderId]),
  }),
  GET_RESULT_DETAILS_SUCCESS: storeResult,
  GET_RESULT_DETAILS_FAILURE: (state, { tenderId, error }) => ({
    ...state,
    gettingResultDetails: withoutKeys(state.gettingResultDetails, [tenderId]),
    gettingResultDetailsError: withValue(state.gettingResultDetailsError, tenderId, error),
  }),

  EMAIL_TENDER: (state, { tender }) => markEmailing(state, tender.tenderId, true),
  EMAIL_TENDER_SUCCESS: (state, { tenderId }) => markEmailing(state, tenderId, false),
  EMAIL_TENDER_FAILURE: (state, { tenderId, error }) => emailFailed(state, tenderId, error),
  // Results are flagged by `bidAwardId`, and the success and failure actions have to bring that
  // same id.
  EMAIL_BID_AWARD: (state, { bidAward }) => markEmailing(state, bidAward.bidAwardId, true),
  EMAIL_BID_AWARD_SUCCESS: (state, { bidAwardId }) => markEmailing(state, bidAwardId, false),
  EMAIL_BID_AWARD_FAILURE: (state, { bidAwardId, error }) => emailFailed(state, bidAwardId, error),
  EMAIL_TENDERS: emailingList,
  EMAIL_TENDERS_SUCCESS: emailedList,
  EMAIL_TENDERS_FAILURE: listEmailFailed,
  EMAIL_BID_AWARDS: emailingList,
  EMAIL_BID_AWARDS_SUCCESS: emailedList,
  EMAIL_BID_AWARDS_FAILURE: listEmailFailed,

  SET_USER_NOTE: (state) => ({ ...state, isSettingUserNote: true, userNoteError: null }),
  SET_USER_NOTE_SUCCESS: storeNote,
  // `isNoted` may be `false`, which is stored as a mark of its own and thus differs from having no
  // mark.
  MARK_AS_NOTED: (state, { tenderId, isNoted }) => ({
    ...state,
    notedTenders: withValue(state.notedTenders, tenderId, isNoted),
  }),
  // Neither the cached records nor `notedTenders` were touched when saving began, so there is
  // nothing to take back.
  SET_USER_NOTE_FAILURE: (state, { userNoteError }) => ({
    ...state,
    isSettingUserNote: false,
    userNoteError,
  }),
};
