import LoginActions from '../accounts/loginSlice';
import { getIsLoggedIn } from '../accounts/session/sessionSelectors';
import { type ApiResponse, isCompanyMissing, UNAUTHORISED } from '../core/api/reply';
import { executeInNextRunloop } from '../core/CommonUtils';
import MiscActions from '../core/MiscSlice';
import { appStore } from '../core/store/processSlots';
import { isEmptyRecord, isRecord, ownValue, type TextMap } from '../core/textMap';
import { DebugConfig } from '../platform/device/DebugConfig';

const REWARD_DELAY_MS = 1000;
const COMPANY_DELAY_MS = 100;

/** The account's details must be fresh by the time the reward shows. */
const showReward = (popUpInfo: TextMap<unknown>): void => {
  const { dispatch } = appStore();
  dispatch(MiscActions.hideLoyaltiPopupInfo());
  dispatch(LoginActions.getRoleDetail());
  setTimeout(() => dispatch(MiscActions.showLoyaltiPopupInfo(popUpInfo)), REWARD_DELAY_MS);
};

/** What was refused can be done again afterwards. */
const askForCompany = (): void => {
  if (getIsLoggedIn(appStore().getState()))
    appStore().dispatch(MiscActions.setCompanyProfileModalOpen(true));
};

/**
 * Sees every reply of the running session: a refused token ends it on this phone, and a company
 * that is missing is asked for.
 */
export const monitorReply = (reply: ApiResponse): void => {
  const { status, data } = reply;
  if (status === UNAUTHORISED) {
    appStore().dispatch(LoginActions.logout(false, false));
    return;
  }
  if (isCompanyMissing(reply)) setTimeout(askForCompany, COMPANY_DELAY_MS);
  if (!DebugConfig.showRewardInfo) return;
  const payload = data?.data;
  const popUpInfo = isRecord(payload) ? ownValue(payload, 'popUpInfo') : undefined;
  if (isRecord(popUpInfo) && !isEmptyRecord(popUpInfo)) {
    executeInNextRunloop(() => showReward(popUpInfo));
  }
};
