import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { appStore } from '../../core/store/processSlots';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { rootNavigation } from '../../navigation/rootNavigation';
import ContractActions, { getIsFetchingContract } from '../contractSlice';

/** Fetches one of the user's own contracts, and opens the steps in which it is changed. */
export const useEditContract = (
  contractId = '',
  /** Closes first what lies over the screen. */
  leave = (next: () => void): void => next(),
) => {
  const { isFocused } = useNavigation();
  const isFetching = useSelector(({ contract }: AppState) =>
    getIsFetchingContract(contract.isFetchingContractDetailMap, contractId),
  );
  const edit = async (): Promise<void> => {
    const { getState } = appStore();
    const { contract, tenders } = getState();
    if (contract.isAnyContractDetailIsFetching) return;
    try {
      await asyncDispatch(ContractActions.fetchContractDetail(contractId));
    } catch {
      // The user has been told.
      return;
    }
    // A user who went on to something else meanwhile stays there.
    if (isFocused() && getState().tenders.tenderMode === tenders.tenderMode)
      leave(() =>
        rootNavigation.navigate('SelectCategory', { page: 'MANAGE_CONTRACTS', contractId }),
      );
  };
  return { isFetching, edit };
};
