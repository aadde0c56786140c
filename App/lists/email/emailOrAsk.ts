import type { Action } from 'redux';
import { EmailErrorEnum } from '../../core/Enums';
import { appStore } from '../../core/store/processSlots';
import SnackBarActions from '../../core/store/SnackBarSlice';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { stillHere } from '../../navigation/stillHere';
import type { MailRequest } from '../../tenders/slice/tendersActions';
import { EmailModalEnum, type EmailModalTitle, NOT_VERIFIED } from './emailModalTitles';

/**
 * Has the server mail something to the account's address. Where that is missing or not verified,
 * `ask` is to ask for it; who has gone on to something else meanwhile is only told.
 */
export const emailOrAsk = async (
  request: Action & MailRequest,
  ask: (title: EmailModalTitle) => void,
): Promise<void> => {
  const { getState, dispatch } = appStore();
  const { account } = getState().login;
  // Before the account has come, only the server knows its address.
  if (account && !account.appUserInfoDto?.email) {
    ask(EmailModalEnum.ADD_EMAIL);
    return;
  }
  const isStillHere = stillHere();
  // Answered only when it fails. A user who signs out while it is on its way has nothing to be
  // told.
  const failure = await asyncDispatch(request).catch(() => undefined);
  if (failure !== EmailErrorEnum.EMAIL_ID_NOT_VERIFIED) return;
  if (isStillHere()) ask(EmailModalEnum.VERIFY_EMAIL);
  else dispatch(SnackBarActions.showErrorShort(NOT_VERIFIED));
};
