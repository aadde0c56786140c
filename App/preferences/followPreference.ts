import { put, select, take } from 'typed-redux-saga';
import LoginActions, { LoginTypes, preference } from '../accounts/loginSlice';
import type { AppState } from '../core/store/AppState';
import { isEmptyRecord } from '../core/textMap';
import { asksForEverything, isSameChoice } from '../filters/closeRule';
import { appliedSearch } from '../lists/searchBar/appliedSearch';
import { applyFilters, setSearchItem } from '../tenders/lists/searchTransformers';
import { deepCompareEntities } from '../tenders/records/deepCompareEntities';
import TendersActions from '../tenders/slice/tendersSlice';
import type { TendersState } from '../tenders/slice/tendersState';

const followed = (state: AppState) => {
  const { locations, authorities, keywords, value, emd } = preference(state);
  return { locations, authorities, keywords, value, emd };
};

/**
 * Whether the list on screen is the one that the preferences make, in whatever order: it is still to
 * learn what they come to, or its filters are just that, also after others were tried.
 */
const isPreferredList = ({
  isPreference,
  filterId,
  filters: { sort, ...filters },
  preferredFilters,
}: TendersState): boolean => {
  if (filterId) return false;
  const isKnown = !isEmptyRecord(preferredFilters);
  return (
    (isPreference && asksForEverything(filters)) ||
    (isKnown && isSameChoice(filters, preferredFilters))
  );
};

/** Whether the account is rewarded for a preference that it lacks. */
const isPreferenceOffered = ({ login }: AppState): boolean =>
  Object.keys(login.account?.appUserInfoDto?.availableRewardEvent ?? {}).some((name) =>
    name.startsWith('PREFERENCE_'),
  );

/** Fetches the preferred list anew once the user has changed what it is about. */
export function* followPreference() {
  let before = yield* select(followed);
  while (true) {
    const action = yield* take<ReturnType<typeof LoginActions.fetchPrefsSuccess>>(
      LoginTypes.FETCH_PREFS_SUCCESS,
    );
    const after = yield* select(followed);
    const isChanged = !deepCompareEntities(before, after);
    before = after;
    // The answer to a mere fetch changes no list under the user's eyes.
    if (!isChanged || action.preference.isPreferenceFromLoginFetched) continue;
    // The next step on offer may be to say what has just been said.
    if (yield* select(isPreferenceOffered)) yield* put(LoginActions.getRoleDetail());
    const state = yield* select((current: AppState) => current);
    // A search hides what the list goes back to without it.
    const unsearched = setSearchItem(state.tenders, {});
    if (!isPreferredList(unsearched)) continue;
    const { defaultFilters, filters } = unsearched;
    const renewed = applyFilters(
      { ...unsearched, filters: { ...defaultFilters, sort: filters.sort } },
      { isPreference: true },
    );
    const searchItem = appliedSearch(state);
    yield* put(TendersActions.setStateExplicitly(setSearchItem(renewed, { searchItem })));
  }
}
