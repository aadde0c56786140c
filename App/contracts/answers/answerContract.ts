import { checkAndInitiateLogin } from '../../accounts/loginGate';
import { appStore } from '../../core/store/processSlots';
import TendersActions from '../../tenders/slice/tendersSlice';
import type { ContractForm } from '../../tenders/slice/tendersState';
import { recordOpened } from './answerEvents';
import { contractAnswers } from './contractAnswers';

/** Opens the form that answers a contract. A signed-out user signs in first. */
export const answerContract = (form: ContractForm): void => {
  checkAndInitiateLogin(() => {
    const { dispatch, getState } = appStore();
    // Only now it is known whose contract it is.
    const { isOwn, isInterested, canCall } = contractAnswers(getState(), form.item);
    if (form.isInterest ? isOwn || isInterested : !canCall) return;
    recordOpened(form);
    dispatch(TendersActions.openContractForm(form));
  });
};
