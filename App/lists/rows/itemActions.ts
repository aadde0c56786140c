import { checkAndInitiateLogin } from '../../accounts/loginGate';
import MiscActions from '../../core/MiscSlice';
import { appStore } from '../../core/store/processSlots';
import type { ListRecord } from '../../tenders/records/listRecords';
import TendersActions from '../../tenders/slice/tendersSlice';
import { isResultsMode, type TenderMode } from '../../tenders/tenderModes';
import type { EmailModalTitle } from '../email/emailModalTitles';
import { emailOrAsk } from '../email/emailOrAsk';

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
  withAccount('Email_tender', screenName, () => {
    const request = isResultsMode(tenderMode)
      ? TendersActions.emailBidAward(item, index)
      : TendersActions.emailTender(item, tenderMode, index);
    void emailOrAsk(request, (title) => onEmailTender({ title }));
  });
