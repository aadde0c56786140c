import { checkAndInitiateLogin } from '../../accounts/loginGate';
import { EmailErrorEnum } from '../../core/Enums';
import MiscActions from '../../core/MiscSlice';
import { appStore } from '../../core/store/processSlots';
import { asyncDispatch } from '../../core/store/StoreUtil';
import type { ListRecord } from '../../tenders/records/listRecords';
import TendersActions from '../../tenders/slice/tendersSlice';
import { isResultsMode, type TenderMode } from '../../tenders/tenderModes';
import { EmailModalEnum, type EmailModalTitle } from '../email/emailModalTitles';

/** Where an action on a record was asked for. */
export interface ItemPlace {
  readonly item: ListRecord;
  readonly tenderMode: TenderMode;
  /** The record's place in its list, from 0. */
  readonly index: number;
  /** The name of the screen in analytics. */
  readonly screenName: string;
}

/** A signed-out user signs in first; `source` tells what made them. */
const withAccount = (source: string, screen: string, action: () => void): void => {
  appStore().dispatch(MiscActions.setRegistrationCtValue(source));
  checkAndInitiateLogin(action, { screen });
};

export const follow = (
  { item, tenderMode, index, screenName }: ItemPlace,
  isFollowed: boolean,
): void =>
  withAccount('Follow_tender', screenName, () => {
    appStore().dispatch(
      TendersActions.tendersToggleSaved(item, isFollowed, screenName, index, tenderMode),
    );
  });

/**
 * Has the server mail the record to the account's address. Where that is missing or not verified,
 * the host is to ask for it.
 */
export const emailItem = (
  { item, tenderMode, index, screenName }: ItemPlace,
  onEmailTender: (ask: { readonly title: EmailModalTitle }) => void,
): void =>
  withAccount('Email_tender', screenName, async () => {
    const { account } = appStore().getState().login;
    // Before the account has come, only the server knows its address.
    if (account && !account.appUserInfoDto?.email) {
      onEmailTender({ title: EmailModalEnum.ADD_EMAIL });
      return;
    }
    // Answered only when it fails.
    const failure = await asyncDispatch(
      isResultsMode(tenderMode)
        ? TendersActions.emailBidAward(item, index)
        : TendersActions.emailTender(item, tenderMode, index),
      // Who signs out while it is on its way has nothing to be told.
    ).catch(() => undefined);
    if (failure === EmailErrorEnum.EMAIL_ID_NOT_VERIFIED) {
      onEmailTender({ title: EmailModalEnum.VERIFY_EMAIL });
    }
  });
