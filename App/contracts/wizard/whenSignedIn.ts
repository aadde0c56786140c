import { checkAndInitiateLogin } from '../../accounts/loginGate';
import { getAccountId } from '../../accounts/session/sessionSelectors';
import { signInSlots } from '../../accounts/signInSlots';
import { appStore } from '../../core/store/processSlots';
import SnackBarActions from '../../core/store/SnackBarSlice';
import { rootNavigation } from '../../navigation/rootNavigation';

export const BELONGS_TO_OTHERS = 'This contract belongs to another account.';

/**
 * Saves a step. Whose session has ended meanwhile signs in first, and goes on from there. Another
 * account can't go on with the contract, so its steps close.
 */
export const whenSignedIn = (save: () => void): void => {
  const author = signInSlots.endedAccountId;
  const goOn = () => {
    const { getState, dispatch } = appStore();
    const user = getAccountId(getState());
    if (author === undefined || author === user) {
      save();
      return;
    }
    if (user === undefined) {
      // It isn't known yet whose press this is.
      signInSlots.loginCallBack = goOn;
      return;
    }
    rootNavigation.close('SelectCategory');
    dispatch(SnackBarActions.showErrorShort(BELONGS_TO_OTHERS));
  };
  checkAndInitiateLogin(goOn, { loginFlowPersist: true });
};
