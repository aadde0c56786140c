import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useSelector } from 'react-redux';
import { useEndOfDraft } from '../../accounts/session/useEndOfDraft';
import type { AppState } from '../../core/store/AppState';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { rootNavigation } from '../../navigation/rootNavigation';
import type { ContractDetail } from '../../tenders/records/detailRecords';
import { getSectorNames } from '../../tenders/records/recordHelpers';
import { easeLayout } from '../../ui/easeLayout';
import { createDrafts } from '../../ui/form/drafts';
import { useSubmit } from '../../ui/form/useSubmit';
import { isSameChoice } from '../beginContract';
import { FORM_STAGES } from '../contractRequirements';
import ContractActions from '../contractSlice';
import { markAsSeen } from '../seenContracts';
import { toggleCategory } from './categoryChoice';
import { stageForm } from './stageForm';
import { unseenDraft } from './unseenDraft';
import { useStepForm } from './useStepForm';
import { whenSignedIn } from './whenSignedIn';
import { recordCreation } from './wizardEvents';

const STEP = {
  name: 'categories',
  drafts: createDrafts<Partial<{ readonly sectors: readonly string[] }>>({}),
};

const saveCategories = async (
  sectors: readonly string[],
  contractId?: string,
): Promise<ContractDetail | undefined> => {
  const formStage = FORM_STAGES.RELEVANT_CATEGORIES;
  const request = contractId
    ? ContractActions.updateContract(stageForm({ contractId, sectors, formStage }))
    : ContractActions.createContract({ sectors });
  const saved = await asyncDispatch(request);
  // An earlier attempt, whose answer was lost, may have begun it with other ones.
  return contractId || !saved || isSameChoice(getSectorNames(saved), sectors)
    ? saved
    : saveCategories(sectors, saved.contractId);
};

/** The categories of a contract: those it has when it is edited, none yet for a new one. */
export const useSelectCategory = (page?: string) => {
  const step = useStepForm(STEP, (saved) => ({ sectors: getSectorNames(saved) }));
  useEndOfDraft(step);
  const { contract, change, form } = step;
  const { sectors: chosen } = form;
  const { isFocused } = useNavigation();
  const info = useSelector((state: AppState) => state.contract.contractInfo);
  const [editedId] = useState(info.contractId);
  const { isBusy, submit } = useSubmit({ stays: true });

  const toggle = (name: string) => {
    easeLayout();
    change(({ sectors }) => ({ sectors: toggleCategory(sectors, name) }));
  };
  const save = () => {
    Keyboard.dismiss();
    if (chosen.length === 0) return;
    const send = async () => {
      const begun = contract ?? (await unseenDraft.get());
      const saving = saveCategories(chosen, begun?.contractId);
      if (!editedId) unseenDraft.expect(saving);
      const saved = await saving;
      step.open(saved);
      if (isFocused()) markAsSeen(saved?.contractId);
      recordCreation('selectCategory', {
        formStage: FORM_STAGES.RELEVANT_CATEGORIES,
        Category: chosen.join(','),
      });
      // Who went back meanwhile stays there.
      if (isFocused())
        rootNavigation.navigate('AddContract', {
          page,
          contractId: editedId,
          formerCategories: getSectorNames(begun),
        });
    };
    whenSignedIn(() => void submit(() => step.send(send)));
  };
  return { chosen, toggle, isBusy, save };
};
