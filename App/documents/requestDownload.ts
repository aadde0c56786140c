import { checkAndInitiateLogin } from '../accounts/loginGate';
import { getIsLoggedIn } from '../accounts/sessionSelectors';
import MiscActions from '../core/MiscSlice';
import { appStore } from '../core/processSlots';
import { recordDownload } from './downloadEvents';
import DownloadActions, { type WantedFile } from './downloadsSlice';

/** Asks for an e-mail address, and goes on once there is one. */
export type AskForEmail = (goOn: () => void) => void;

/** Links go out by mail too, and abroad accounts may have no address yet. */
export const withEmail = (askForEmail: AskForEmail, goOn: () => void): void => {
  const state = appStore().getState();
  const { account, isIndianUser } = state.login;
  if (getIsLoggedIn(state) && !isIndianUser && !account?.appUserInfoDto?.email) askForEmail(goOn);
  else goOn();
};

/** Starts a download; a signed-out user signs in first. */
export const requestDownload = (wanted: WantedFile, screen: string): void => {
  const { dispatch } = appStore();
  recordDownload(wanted.document ? 'Initiated' : 'Initiated All', wanted);
  dispatch(MiscActions.setRegistrationCtValue('Document_download'));
  checkAndInitiateLogin(() => dispatch(DownloadActions.startDownload(wanted)), { screen });
};
