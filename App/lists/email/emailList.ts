import { checkAndInitiateLogin } from '../../accounts/loginGate';
import { listingScreen } from '../../analytics/screenNames';
import { EmailErrorEnum } from '../../core/Enums';
import MiscActions from '../../core/MiscSlice';
import { appStore } from '../../core/store/processSlots';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { showAlert } from '../../platform/views/alert';
import { makeCompleteFilterUrl } from '../../tenders/addresses/webListAddresses';
import {
  currentSelectedTenderTypeSelector,
  getSafeData,
} from '../../tenders/slice/tendersSelectors';
import TendersActions from '../../tenders/slice/tendersSlice';
import { isResultsMode, TENDER_ENTITY } from '../../tenders/tenderModes';
import { EmailModalEnum, type EmailModalTitle } from './emailModalTitles';

const SOURCE = 'Email_tender';

/** The list on screen as the server finds it again, to mail it at once. */
export const mailedListPage = (): string => {
  const callback = JSON.stringify({ operation: 'EMAIL_ALL', authReferrer: SOURCE });
  return `${makeCompleteFilterUrl(true)}&callbackObj=${callback}`;
};

const mailList = async (
  ask: (question: { readonly title: EmailModalTitle }) => void,
): Promise<void> => {
  const { login, tenders } = appStore().getState();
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
  if (!login.account?.appUserInfoDto?.email) {
    ask({ title: EmailModalEnum.ADD_EMAIL });
    return;
  }
  // Answered only when it fails.
  const failure = await asyncDispatch(
    isResultsMode(tenderMode) ? TendersActions.emailBidAwards() : TendersActions.emailTenders(),
  );
  if (failure === EmailErrorEnum.EMAIL_ID_NOT_VERIFIED) ask({ title: EmailModalEnum.VERIFY_EMAIL });
};

/** Who signs out while the list is on its way has nothing to be told. */
const endedWithSession = (): void => {};

/**
 * Has the server mail the list on screen to the account's address. Where that is missing or not
 * verified, `ask` is to ask for it.
 */
export const emailList = (ask: (question: { readonly title: EmailModalTitle }) => void): void => {
  const { getState, dispatch } = appStore();
  dispatch(MiscActions.setRegistrationCtValue(SOURCE));
  checkAndInitiateLogin(() => void mailList(ask).catch(endedWithSession), {
    screen: listingScreen(getState().tenders.tenderMode),
  });
};
