/*
 * Lets a user choose the categories of a contract, then creates it or updates the one there is.
 * Choices are kept as changes in useStepForm until a save lays them over the latest contract and
 * refusalOf has nothing against them. The saved contract is handed back to the step before the
 * user goes on to the details. For a new contract, unseenDraft can supply one that an earlier save
 * created unnoticed.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import SnackBarActions from '../../core/store/SnackBarSlice';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { rootNavigation } from '../../navigation/rootNavigation';
import type { ContractDetail } from '../../tenders/records/detailRecords';
import { getSectorNames } from '../../tenders/records/recordHelpers';
import { easeLayout } from '../../ui/easeLayout';
import { createDrafts } from '../../ui/form/drafts';
import { isSameSectors } from '../beginContract';
import { FORM_STAGES } from '../contractRequirements';
import ContractActions from '../contractSlice';
import { markAsSeen } from '../seenContracts';
import {
  type CategoriesForm,
  changedCategories,
  refusalOf,
  toggleCategory,
} from './categoryChoice';
import { DETAILS } from './detailForm';
import { DOCUMENTS } from './documentsForm';
import { noteCategories } from './formerCategories';
import { stageForm } from './stageForm';
import { unseenDraft } from './unseenDraft';
import { useStepForm } from './useStepForm';
import { whenSignedIn } from './whenSignedIn';
import { recordCreation } from './wizardEvents';

/**
 * Made once, outside the hook, so the drafts outlive the screen. It also keeps next the same array
 * between renders, as effects in useStepForm depend on it. Having next marks this as the first
 * step, whose giving up forgets the drafts of the two others as well.
 */
const STEP = {
  name: 'categories',
  drafts: createDrafts<Partial<CategoriesForm>>({}),
  next: [DETAILS, DOCUMENTS],
};

const saveCategories = async (
  sectors: readonly string[],
  contractId?: string,
): Promise<ContractDetail | undefined> => {
  const formStage = FORM_STAGES.RELEVANT_CATEGORIES;
  const request = contractId
    ? ContractActions.updateContract(stageForm({ contractId, sectors, formStage }), contractId)
    : ContractActions.createContract({ sectors });
  // If ["Roads"] was asked for and the reply has ["Bridges"], a second call updates that contract
  // to ["Roads"]. A call with an id returns its reply unchecked, so it doesn't repeat further.
  const saved = await asyncDispatch(request);
  // An earlier attempt, whose answer was lost, may have begun it with other ones.
  return contractId || !saved || isSameSectors(getSectorNames(saved), sectors)
    ? saved
    : saveCategories(sectors, saved.contractId);
};

/** The categories of a contract: those it has when it is edited, none yet for a new one. */
export const useSelectCategory = (page?: string) => {
  const step = useStepForm(STEP, (saved, changes) =>
    changedCategories(getSectorNames(saved), changes),
  );
  const { contract, change, form, isBusy, isWaiting } = step;
  const { sectors: chosen } = form;
  const { isFocused } = useNavigation();
  const dispatch = useDispatch();
  const info = useSelector((state: AppState) => state.contract.contractInfo);
  // Fixed at opening, so a contract created here still counts as new: it is kept in unseenDraft,
  // and the next screen gets no id.
  const [editedId] = useState(info.contractId);

  const toggle = (name: string) => {
    easeLayout();
    change((now) => toggleCategory(now, name));
  };
  const save = () => {
    Keyboard.dismiss();
    whenSignedIn(() => {
      const send = async () => {
        const begun = contract ? await step.fetchLatest('sectors') : unseenDraft.get();
        // For a new contract the choice is taken as it stands; the categories of an unseen draft
        // aren't mixed in, but replaced.
        const choice = contract ? step.over(begun) : form;
        const refusal = refusalOf(choice);
        if (refusal) {
          // What was changed elsewhere stands in the form now.
          dispatch(SnackBarActions.showErrorShort(refusal));
          throw undefined;
        }
        const { sectors } = choice;
        // Noted before the save replaces them, since the details step reads the former categories
        // when it fills its form.
        if (begun?.contractId) noteCategories(begun.contractId, getSectorNames(begun));
        const saved = await saveCategories(sectors, begun?.contractId);
        // Kept even if the user has left. If they are still here, markAsSeen below makes
        // unseenDraft.get pass over it; if not, the next new contract goes on with it.
        if (!editedId && saved) unseenDraft.set(saved);
        step.open(saved);
        if (isFocused()) markAsSeen(saved?.contractId);
        recordCreation('selectCategory', {
          formStage: FORM_STAGES.RELEVANT_CATEGORIES,
          Category: sectors.join(','),
        });
      };
      const goOn = () => {
        // A user who was called away meanwhile stays there.
        if (isFocused()) rootNavigation.navigate('AddContract', { page, contractId: editedId });
      };
      void step.submit(send, goOn);
    });
  };
  return { chosen, toggle, isBusy, isWaiting, save };
};
