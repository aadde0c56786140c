import { checkAndInitiateLogin } from '../../accounts/loginGate';
import { getIsLoggedIn } from '../../accounts/session/sessionSelectors';
import MiscActions from '../../core/MiscSlice';
import { appStore } from '../../core/store/processSlots';
import { recordDownload } from './downloadEvents';
import DownloadActions, { type WantedFile } from './downloadsSlice';

/** Starts a download; a signed-out user signs in first. */
export const requestDownload = (wanted: WantedFile): void => {
  const { dispatch } = appStore();
  recordDownload(wanted.document ? 'Initiated' : 'Initiated All', wanted);
  dispatch(MiscActions.setRegistrationCtValue('Document_download'));
  checkAndInitiateLogin(() => dispatch(DownloadActions.startDownload(wanted)), {
    screen: wanted.screenName,
  });
};

/** The same for an account that may lack an e-mail address: abroad it needs one. */
export const requestDownloadWithEmail = (wanted: WantedFile): void => {
  const { dispatch, getState } = appStore();
  const { account, isIndianUser } = getState().login;
  const lacksEmail = getIsLoggedIn(getState()) && !isIndianUser && !account?.appUserInfoDto?.email;
  if (lacksEmail) dispatch(DownloadActions.waitForEmail(wanted));
  else requestDownload(wanted);
};
