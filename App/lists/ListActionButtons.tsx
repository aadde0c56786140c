/*
 * Draws the buttons for the list on screen, by its mode and by whether the user is signed in.
 * Contract modes get buttons for adding and managing contracts, the others get e-mail or sign-in
 * beside the filters. Busy state and filter count come from the store, so the buttons follow
 * changes made elsewhere.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { checkAndInitiateLogin } from '../accounts/loginGate';
import { getIsLoggedIn } from '../accounts/session/sessionSelectors';
import MiscActions from '../core/MiscSlice';
import type { AppState } from '../core/store/AppState';
import { rootNavigation } from '../navigation/rootNavigation';
import { MORE_FILTERS } from '../tenders/filters/filterTables';
import {
  isAnyContractMode,
  isManageContractMode,
  TENDER_ENTITY,
  type TenderMode,
} from '../tenders/tenderModes';
import { BarButton } from '../ui/buttons/BarButton';
import { emailList } from './email/emailList';
import { openListAtHome } from './wayBack';

const EmailAction = ({ tenderMode }: { readonly tenderMode: TenderMode }) => {
  const isBusy = useSelector(({ tenders }: AppState) => tenders.isEmailingTenders);
  return (
    <BarButton
      icon="AttachEmail"
      isBusy={isBusy}
      onPress={emailList}
      text={`Email ${TENDER_ENTITY()[tenderMode].email}`}
    />
  );
};

const FiltersAction = () => {
  const dispatch = useDispatch();
  const count = useSelector(({ misc }: AppState) => misc.appliedFiltersTypeCount);
  return (
    <BarButton
      icon="SortFilterWhite"
      isFilled
      onPress={() => dispatch(MiscActions.setFiltersModalOpen(true, MORE_FILTERS.labelName))}
      text={`Filters & Sort (${count})`}
    />
  );
};

const addContract = (): void => {
  rootNavigation.navigate('WelcomeScreen', {
    mode: 'CONTRACTS',
    subMode: 'ADD',
    screen: 'listing',
  });
};

/**
 * Empty filters are passed, so none of the current list's filters are handed on with the link.
 */
const manageContracts = (): void => openListAtHome({ tenderMode: 'MANAGE_CONTRACTS', filters: {} });

/** What can be done with the list on screen. */
export const ListActionButtons = ({ tenderMode }: { readonly tenderMode: TenderMode }) => {
  const isLoggedIn = useSelector(getIsLoggedIn);
  // Nothing here asks for a sign-in, as ListActionBar draws these buttons in a contract mode only
  // for signed-in users.
  if (isAnyContractMode(tenderMode)) {
    // In the user's own list the button to manage contracts would lead back to the same place, so
    // it goes, and Add Contract becomes the filled one.
    const isOwn = isManageContractMode(tenderMode);
    return (
      <View style={styles.bar}>
        <BarButton isFilled={isOwn} onPress={addContract} text="Add Contract" />
        {!isOwn && <BarButton isFilled onPress={manageContracts} text="Manage Contracts" />}
      </View>
    );
  }
  return (
    <View style={styles.bar}>
      {isLoggedIn ? (
        <EmailAction tenderMode={tenderMode} />
      ) : (
        <BarButton icon="LoginIcon" onPress={() => checkAndInitiateLogin()} text="Sign In" />
      )}
      <FiltersAction />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { flex: 1, flexDirection: 'row' },
});
