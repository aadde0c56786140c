import { useNavigation } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { rootNavigation } from '../../navigation/rootNavigation';
import type { ContractDetail } from '../../tenders/records/detailRecords';
import { getSectorNames } from '../../tenders/records/recordHelpers';
import { easeLayout } from '../../ui/easeLayout';
import { createUnanswered } from '../../ui/form/unanswered';
import { useSubmit } from '../../ui/form/useSubmit';
import { isSameChoice } from '../beginContract';
import { savedContract } from '../contractRecords';
import { FORM_STAGES } from '../contractRequirements';
import ContractActions, { contractInHand } from '../contractSlice';
import { markAsSeen } from '../seenContracts';
import { toggleCategory } from './categoryChoice';
import { stageForm } from './stageForm';
import { unseenDraft } from './unseenDraft';
import { useAfterOtherEdit } from './useAfterOtherEdit';
import { whenSignedIn } from './whenSignedIn';
import { recordCreation } from './wizardEvents';

const unanswered = createUnanswered<readonly string[]>();

const savedLast = (contract: Partial<ContractDetail>): readonly string[] =>
  unanswered.about(contract.contractId).at(-1) ?? getSectorNames(contract);

const saveCategories = async (
  sectors: readonly string[],
  contractId?: string,
): Promise<ContractDetail | undefined> => {
  const formStage = FORM_STAGES.RELEVANT_CATEGORIES;
  const request = contractId
    ? ContractActions.updateContract(stageForm({ contractId, sectors, formStage }))
    : ContractActions.createContract({ sectors });
  const saved = savedContract(
    await unanswered.during(contractId, sectors, () => asyncDispatch(request)),
  );
  // An earlier attempt, whose answer was lost, may have begun it with other ones.
  return contractId || !saved || isSameChoice(getSectorNames(saved), sectors)
    ? saved
    : saveCategories(sectors, saved.contractId);
};

/** The categories of a contract: those it has when it is edited, none yet for a new one. */
export const useSelectCategory = (page?: string) => {
  const info = useSelector(({ contract }: AppState) => contract.contractInfo);
  const [chosen, setChosen] = useState<readonly string[]>(() => savedLast(info));
  // The reply to a contract that was left behind may still come, and must not be saved over.
  const contract = useRef(contractInHand(info));
  const { isFocused } = useNavigation();
  const editedId = useRef(info.contractId);
  const { isBusy, submit } = useSubmit({ stays: true });
  useAfterOtherEdit('categories', contract.current?.contractId, (newest) => {
    const saved = savedLast(newest);
    // Else what was ticked here stays.
    if (!isSameChoice(saved, getSectorNames(contract.current))) setChosen(saved);
    contract.current = newest;
  });

  const toggle = useCallback((name: string) => {
    easeLayout();
    setChosen((before) => toggleCategory(before, name));
  }, []);
  const save = () => {
    Keyboard.dismiss();
    if (chosen.length === 0) return;
    const send = async () => {
      if (!editedId.current) contract.current ??= await unseenDraft.get();
      const formerCategories = getSectorNames(contract.current);
      const saving = saveCategories(chosen, contract.current?.contractId);
      if (!editedId.current) unseenDraft.expect(saving);
      contract.current = await saving;
      if (isFocused()) markAsSeen(contract.current?.contractId);
      recordCreation('selectCategory', {
        formStage: FORM_STAGES.RELEVANT_CATEGORIES,
        Category: chosen.join(','),
      });
      // Who went back meanwhile stays there.
      if (isFocused())
        rootNavigation.navigate('AddContract', {
          page,
          contractId: editedId.current,
          formerCategories,
        });
    };
    whenSignedIn(() => void submit(send));
  };
  return { chosen, toggle, isBusy, save };
};
