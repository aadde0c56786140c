import { checkAndInitiateLogin } from '../../accounts/loginGate';
import { listingScreen } from '../../analytics/screenNames';
import MiscActions from '../../core/MiscSlice';
import { appStore } from '../../core/store/processSlots';
import { showAlert } from '../../platform/views/alert';
import { makeCompleteFilterUrl } from '../../tenders/addresses/webListAddresses';
import {
  currentSelectedTenderTypeSelector,
  getSafeData,
} from '../../tenders/slice/tendersSelectors';
import TendersActions from '../../tenders/slice/tendersSlice';
import { isResultsMode, TENDER_ENTITY } from '../../tenders/tenderModes';
import { emailOrAsk } from './emailOrAsk';
import EmailSheetActions from './emailSheetSlice';

const SOURCE = 'Email_tender';

/** The list on screen as the server finds it again, to mail it at once. */
export const mailedListPage = (): string => {
  const callback = JSON.stringify({ operation: 'EMAIL_ALL', authReferrer: SOURCE });
  return `${makeCompleteFilterUrl(true)}&callbackObj=${callback}`;
};

const mailList = (): void => {
  const { getState, dispatch } = appStore();
  const { login, tenders } = getState();
  const { tenderMode } = tenders;
  const list = { tenderType: currentSelectedTenderTypeSelector(tenders) };
  if (getSafeData(tenders, list).totalElements === 0) {
    const { plural } = TENDER_ENTITY(login.isIndianUser)[tenderMode];
    showAlert(`Email ${plural}`, `No ${plural.toLowerCase()} matching your search found.`, [
      { text: 'Cancel' },
      { text: 'OK' },
    ]);
    return;
  }
  // Another list may be on screen when the answer comes.
  const page = mailedListPage();
  const request = isResultsMode(tenderMode)
    ? TendersActions.emailBidAwards()
    : TendersActions.emailTenders();
  void emailOrAsk(request, (title) => dispatch(EmailSheetActions.askForEmail({ title, page })));
};

/**
 * Has the server mail the list on screen to the account's address. Where that is missing or not
 * verified, a sheet asks for it.
 */
export const emailList = (): void => {
  const { getState, dispatch } = appStore();
  dispatch(MiscActions.setRegistrationCtValue(SOURCE));
  checkAndInitiateLogin(mailList, { screen: listingScreen(getState().tenders.tenderMode) });
};
