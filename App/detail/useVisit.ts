import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import LoginActions from '../accounts/loginSlice';
import { getIsLoggedIn } from '../accounts/session/sessionSelectors';
import { EVENT_TYPES } from '../analytics/analyticsEvents';
import { getTenderInfo } from '../analytics/itemInfo';
import { recordEvent } from '../analytics/recordEvent';
import { SCREEN_NAMES } from '../core/Constants';
import MiscActions from '../core/MiscSlice';
import type { AppState } from '../core/store/AppState';
import { afterInteractions } from '../platform/input/afterInteractions';
import { reportError } from '../platform/services/crashReporting';
import { offerHelp } from '../support/offerHelp';
import { showRateDialog } from '../support/rating/ratings';
import type { ListRecord } from '../tenders/records/listRecords';
import { getEffectiveId, getFollowId } from '../tenders/records/recordHelpers';
import { isResultsMode, TENDER_ENTITY, type TenderMode } from '../tenders/tenderModes';

/** A user who has read so many records since the app started knows it well enough to rate it. */
const RATED_AFTER = 4;

export const detailScreen = (tenderMode: TenderMode): string =>
  TENDER_ENTITY()[tenderMode].screenPrefix + SCREEN_NAMES.TENDER_DETAIL;

interface Visit {
  readonly tender: ListRecord;
  readonly tenderMode: TenderMode;
  readonly index: number;
}

const recordVisit = (
  { getState, dispatch }: ReturnType<typeof useStore<AppState>>,
  { tender, tenderMode, index }: Visit,
  isOnScreen: () => boolean,
): void => {
  if (!getEffectiveId(tender)) return;
  const { viewedTenders, viewedBidAwards } = getState().login;
  const viewed = Object.keys(viewedTenders).length + Object.keys(viewedBidAwards).length;
  const id = getFollowId(tender, tenderMode);
  if (id && getIsLoggedIn(getState())) {
    dispatch(LoginActions.markTenderAsViewed(id, isResultsMode(tenderMode)));
  }
  if (viewed >= RATED_AFTER) showRateDialog('TENDER_VIEWED', isOnScreen).catch(reportError);
  void recordEvent(EVENT_TYPES.TENDER_VIEWED, {
    ...getTenderInfo(tender, tenderMode),
    Position: index + 1,
  });
};

/** How far the full record has come. */
interface Arrival {
  readonly isThere: boolean;
  readonly hasFailed?: boolean;
  /** Nothing is known of the record but the id in a link, which may not be the account's id of it. */
  readonly isLink?: boolean;
}

/** Then the visit of a known row is recorded even if the full record is still on its way. */
const LONGEST_WAIT_MS = 1000;

/**
 * Records the visit of a record's page in analytics and in the store, and names it as the screen the
 * user is on. The full record, for which the user waits, goes first. The visit of a link waits for the
 * record itself, however many requests that takes.
 */
export const useVisit = (visit: Visit, { isThere, hasFailed, isLink }: Arrival): void => {
  const isWaiting = !isThere && (isLink || !hasFailed);
  const store = useStore<AppState>();
  const screen = detailScreen(visit.tenderMode);
  const { isFocused } = useNavigation();
  /** Kept, since the full record may be of another kind than its row says. */
  const recordedAs = useRef<string>(undefined);
  // Before anything is drawn: the count decides how much a signed-out visitor reads.
  useLayoutEffect(() => {
    store.dispatch(LoginActions.incrementDetailPageCountUnregistered());
  }, [store]);

  useEffect(() => {
    offerHelp();
    return () => {
      if (recordedAs.current) store.dispatch(MiscActions.leavePage(recordedAs.current));
    };
  }, [store]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a page is one visit, whatever arrives
  useEffect(() => {
    if (recordedAs.current) return;
    const record = () => {
      recordedAs.current = screen;
      recordVisit(store, visit, isFocused);
      store.dispatch(MiscActions.enterPage(screen));
    };
    if (!isWaiting) return afterInteractions(record);
    if (isLink) return;
    const timer = setTimeout(record, LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, [isWaiting, store]);
};
