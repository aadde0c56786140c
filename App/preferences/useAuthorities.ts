/*
 * Gives a screen the searchable, paged list of authorities for one tender mode. Rows, flags and
 * errors come from the store, where they are kept by mode, and the returned functions dispatch the
 * fetches. An empty search starts the list, and reaching its end asks for the next page after a
 * pause, if one is still due then.
 */
import { useCallback, useEffect, useMemo, useRef } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { TenderCountEntry } from '../core/countEntry';
import type { AppState } from '../core/store/AppState';
import { afterInteractions } from '../platform/input/afterInteractions';
import { useIsInFront } from '../platform/layers/modalLayer';
import { isLastPage } from '../tenders/lists/isLastPage';
import type { TenderMode } from '../tenders/tenderModes';
import { useAfterTwin } from '../ui/useAfterTwin';
import { useLater } from '../ui/useLater';
import { DEFAULT_SEARCH } from './authorityLists';
import PreferencesActions from './preferencesSlice';

/** A long fling reaches the end several times. */
const NEXT_AFTER_MS = 500;

/**
 * One shared array, so the selector returns the same reference while there are no rows. A new []
 * at each call would count as a change and render again.
 */
const NO_ROWS: readonly TenderCountEntry[] = [];

/**
 * Before a first page is known there is no further one, whatever the row count.
 */
const hasFurtherPage = ({ preferences }: AppState, tenderMode: TenderMode): boolean => {
  const page = preferences.authoritiesData[tenderMode];
  const rowCount = preferences.authorities[tenderMode]?.length ?? 0;
  return page !== undefined && !isLastPage(page, rowCount);
};

/** Whether the list has a further page, and nothing is on its way. One that failed waits for the user. */
const isNextDue = (state: AppState, tenderMode: TenderMode): boolean => {
  const { isFetchingAuthorities, isFetchingAuthoritiesNext, authoritiesNextError } =
    state.preferences;
  return (
    !isFetchingAuthorities[tenderMode] &&
    !isFetchingAuthoritiesNext[tenderMode] &&
    !authoritiesNextError[tenderMode] &&
    hasFurtherPage(state, tenderMode)
  );
};

/** The authorities of a mode, or its funding agencies, as the server finds and pages them. */
export const useAuthorities = (tenderMode: TenderMode, criteria: string) => {
  const { dispatch, getState } = useStore<AppState>();
  const { later } = useLater(NEXT_AFTER_MS);
  const isInFront = useIsInFront();
  // The last text searched for, as it was typed. Nothing is drawn from it, so a ref avoids a
  // render.
  const sought = useRef('');
  // The store holds one list per mode, so rows found for other criteria are hidden until those for
  // the present ones arrive.
  const rows = useSelector(({ preferences }: AppState) =>
    preferences.authoritiesCriteria[tenderMode] === criteria
      ? (preferences.authorities[tenderMode] ?? NO_ROWS)
      : NO_ROWS,
  );
  const isFetching = useSelector(
    ({ preferences }: AppState) => preferences.isFetchingAuthorities[tenderMode] ?? false,
  );
  const isFetchingNext = useSelector(
    ({ preferences }: AppState) => preferences.isFetchingAuthoritiesNext[tenderMode] ?? false,
  );
  const error = useSelector(
    ({ preferences }: AppState) => preferences.authoritiesError[tenderMode],
  );
  const nextError = useSelector(
    ({ preferences }: AppState) => preferences.authoritiesNextError[tenderMode],
  );

  const hasMore = useSelector((state: AppState) => hasFurtherPage(state, tenderMode));

  const actions = useMemo(
    () => ({
      search: (text: string) => {
        sought.current = text;
        // " Delhi " is sent as "delhi", while `sought` keeps the text unaltered.
        const query = text.trim().toLowerCase();
        const search = { ...DEFAULT_SEARCH, query, tenderMode };
        dispatch(PreferencesActions.fetchAuthorities(tenderMode, search, criteria));
      },
      fetchNext: () => {
        dispatch(PreferencesActions.fetchAuthoritiesNext(tenderMode, criteria));
      },
    }),
    [dispatch, tenderMode, criteria],
  );
  // `actions` is made anew when the mode or the criteria change, so this starts over with an empty
  // search then too.
  useEffect(() => afterInteractions(() => actions.search('')), [actions]);
  // Repeats the latest search instead of the empty first one, so the text that the user has
  // entered still applies.
  useAfterTwin(`authorities of ${tenderMode}`, () => actions.search(sought.current));
  const onEndReached = useCallback(() => {
    // Reads the store at each call. Values from the last render could be out of date by the second
    // check.
    const isDue = () => isNextDue(getState(), tenderMode);
    // The page that is on its way may fill the screen.
    if (!isDue()) return;
    // Checked again after the pause, since a fetch may have started or failed meanwhile, or
    // another layer may have come in front.
    later(() => {
      if (isInFront() && isDue()) actions.fetchNext();
    });
  }, [later, isInFront, actions, getState, tenderMode]);

  return { rows, isFetching, isFetchingNext, hasMore, error, nextError, onEndReached, ...actions };
};
