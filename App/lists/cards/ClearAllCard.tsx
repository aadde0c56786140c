/*
 * Shows a quiet ActionCard that empties one list of the user after a confirming alert. The props
 * choose the words on the card and in the alert, while the store is consulted again when the user
 * presses OK. What is cleared there depends on whether the store is in a results mode: bid awards
 * if so, tenders otherwise.
 */
import { useSelector } from 'react-redux';
import { kindWord, type ListKind } from '../../core/listKinds';
import type { AppState } from '../../core/store/AppState';
import { appStore } from '../../core/store/processSlots';
import { showAlert } from '../../platform/views/alert';
import { Colors } from '../../Themes/Colors';
import TendersActions from '../../tenders/slice/tendersSlice';
import { isResultsMode, TENDER_ENTITY } from '../../tenders/tenderModes';
import { ActionCard } from './ActionCard';
import type { ListCardProps } from './listCardProps';

/**
 * Runs outside rendering, so it takes the store from appStore() and not from a hook. The mode is
 * the one that holds at the moment of the call.
 */
const clear = (kind: ListKind): void => {
  const { getState, dispatch } = appStore();
  dispatch(
    isResultsMode(getState().tenders.tenderMode)
      ? TendersActions.clearAllBidAwards(kind)
      : TendersActions.clearAllTenders(kind),
  );
};

/** Empties one of the user's own lists, once the user has confirmed it. */
export const ClearAllCard = ({ tenderMode, kind }: ListCardProps) => {
  const isIndianUser = useSelector(({ login }: AppState) => login.isIndianUser);
  const { plural } = TENDER_ENTITY(isIndianUser)[tenderMode];
  const ask = () =>
    showAlert('Corvanite', `Are you sure you want to clear all ${kindWord(kind)} ${plural}?`, [
      { text: 'Cancel' },
      { text: 'OK', onPress: () => clear(kind) },
    ]);
  const records = `${kindWord(kind)} ${plural.toLowerCase()}`;
  return (
    <ActionCard
      backgroundColor={Colors.white}
      borderColor={Colors.colorBorder}
      buttonTitle={`Clear all ${records}`}
      isQuiet
      onButtonPress={ask}
      textColor={Colors.darkSlateBlue}
      title={`Do you want to clear all the ${records}?`}
    />
  );
};
