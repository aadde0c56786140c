import { checkAndInitiateLogin } from '../../accounts/loginGate';
import { getIsLoggedIn } from '../../accounts/session/sessionSelectors';
import { appStore } from '../../core/store/processSlots';
import { askForRecord, isRecordDue } from '../../tenders/items/askForRecord';
import TendersActions from '../../tenders/slice/tendersSlice';
import type { ContractForm } from '../../tenders/slice/tendersState';
import { recordOpened } from './answerEvents';
import { contractAnswers } from './contractAnswers';

/** Opens the form that answers a contract. A signed-out user signs in first. */
export const answerContract = (form: ContractForm): void => {
  const { dispatch, getState } = appStore();
  const { item } = form;
  const isVisitor = !getIsLoggedIn(getState());
  checkAndInitiateLogin(() => {
    // What a visitor was shown doesn't tell whether the account has answered already.
    if (isVisitor && isRecordDue(getState(), item.contractId ?? '')) askForRecord(item);
    // Only now it is known whose contract it is.
    const { isOwn, isInterested, canCall } = contractAnswers(getState(), item);
    if (form.isInterest ? isOwn || isInterested : !canCall) return;
    recordOpened(form);
    dispatch(TendersActions.openContractForm(form));
  });
};
