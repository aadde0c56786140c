import { Pressable, type PressableStateCallbackType, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { checkAndInitiateLogin } from '../accounts/loginGate';
import { getIsLoggedIn } from '../accounts/sessionSelectors';
import type { AppState } from '../core/AppState';
import MiscActions from '../core/MiscSlice';
import { appStore } from '../core/processSlots';
import { rootNavigation } from '../navigation/rootNavigation';
import { MORE_FILTERS } from '../search/filters/filterTables';
import { setTenderMode } from '../search/slice/modeTransformers';
import TendersActions from '../search/slice/tendersSlice';
import { isContractMode, TENDER_ENTITY, type TenderMode } from '../search/tenderModes';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { Icon, type IconName } from '../ui/Icon';
import { Spinner } from '../ui/Spinner';
import { Text } from '../ui/Text';
import { emailList, mailedListPage } from './emailList';
import { useEmailModal } from './useEmailModal';

interface ActionProps {
  readonly text: string;
  readonly icon?: IconName;
  /** The bar's main action. */
  readonly isFilled?: boolean;
  readonly isBusy?: boolean;
  readonly onPress: () => void;
}

const Action = ({ text, icon, isFilled = false, isBusy = false, onPress }: ActionProps) => {
  const color = isFilled ? Colors.white : Colors.accentBlue;
  return (
    <Pressable
      aria-busy={isBusy}
      aria-label={text}
      disabled={isBusy}
      onPress={onPress}
      role="button"
      style={({ pressed }: PressableStateCallbackType) => [
        styles.action,
        isFilled && styles.filled,
        pressed && styles.pressed,
      ]}
    >
      {isBusy ? (
        <Spinner accessibilityLabel="Sending the list" color={color} size={22} />
      ) : (
        <>
          {icon && <Icon fill={color} name={icon} width={18} />}
          <Text numberOfLines={1} style={[styles.text, { color }]}>
            {text}
          </Text>
        </>
      )}
    </Pressable>
  );
};

const EmailAction = ({ tenderMode }: { readonly tenderMode: TenderMode }) => {
  const isBusy = useSelector(({ tenders }: AppState) => tenders.isEmailingTenders);
  const { ask, modal } = useEmailModal(mailedListPage);
  return (
    <>
      <Action
        icon="AttachEmail"
        isBusy={isBusy}
        onPress={() => emailList(ask)}
        text={`Email ${TENDER_ENTITY()[tenderMode].email}`}
      />
      {modal}
    </>
  );
};

const FiltersAction = () => {
  const dispatch = useDispatch();
  const count = useSelector(({ misc }: AppState) => misc.appliedFiltersTypeCount);
  return (
    <Action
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

const manageContracts = (): void => {
  const { getState, dispatch } = appStore();
  const managed = setTenderMode(getState().tenders, { tenderMode: 'MANAGE_CONTRACTS' });
  dispatch(TendersActions.setStateExplicitlyWithAllTendersCall(managed, true));
};

/** What can be done with the list on screen. */
export const ListActionButtons = ({ tenderMode }: { readonly tenderMode: TenderMode }) => {
  const isLoggedIn = useSelector(getIsLoggedIn);
  if (isContractMode(tenderMode)) {
    return isLoggedIn ? (
      <View style={styles.bar}>
        <Action onPress={addContract} text="Add Contract" />
        <Action isFilled onPress={manageContracts} text="Manage Contracts" />
      </View>
    ) : null;
  }
  return (
    <View style={styles.bar}>
      {isLoggedIn ? (
        <EmailAction tenderMode={tenderMode} />
      ) : (
        <Action icon="LoginIcon" onPress={() => checkAndInitiateLogin()} text="Sign In" />
      )}
      <FiltersAction />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { flex: 1, flexDirection: 'row' },
  action: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 10,
    backgroundColor: Colors.white,
  },
  filled: { backgroundColor: Colors.accentBlue },
  pressed: { opacity: 0.7 },
  text: { ...Fonts.make({ weight: 'SemiBold', size: 14 }), flexShrink: 1 },
});
