import { put, select } from 'typed-redux-saga';
import type { AppState } from '../../core/store/AppState';
import { rootNavigation } from '../../navigation/rootNavigation';
import { clearFiltersAndApply } from '../../tenders/lists/searchTransformers';
import { withFieldsOf } from '../../tenders/slice/fieldOwners';
import { currentSelectedTenderTypeSelector } from '../../tenders/slice/tendersSelectors';
import TendersActions from '../../tenders/slice/tendersSlice';
import { INITIAL_STATE } from '../../tenders/slice/tendersState';
import LoginActions from '../loginSlice';

/**
 * Hands the screens that are open on to somebody else, who finds nothing of the last user in them. The
 * caller asks for the list, which is that of the preferences.
 */
export function* nextPerson() {
  // Only its author can go on with a contract.
  rootNavigation.close('SelectCategory');
  const tenders = yield* select((state: AppState) => state.tenders);
  const emptied = {
    // The rows that the last user saw don't stay until others come.
    ...withFieldsOf('rows', INITIAL_STATE, tenders),
    selectedTenderType: INITIAL_STATE.selectedTenderType,
    archivedYear: INITIAL_STATE.archivedYear,
    // Nor does the way back lead to what somebody else has seen. Nobody has named the list, and what is
    // known of the preferences was theirs.
    coveredLists: [],
    namedMode: undefined,
    preferenceVersion: tenders.preferenceVersion + 1,
    knownPreference: undefined,
  };
  const next = clearFiltersAndApply(emptied, { isPreference: true, filterId: null });
  yield* put(TendersActions.setStateExplicitly(next, true));
  // Until it is asked for, it takes no answer to an earlier question.
  yield* put(TendersActions.setFetching(currentSelectedTenderTypeSelector(next), true));
  yield* put(LoginActions.nextPerson());
}
