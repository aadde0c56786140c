/*
 * Asks before logging out: OK dispatches the logout action, while Cancel has no handler and so
 * leaves the session alone.
 */
import { appStore } from '../../core/store/processSlots';
import { showAlert } from '../../platform/views/alert';
import LoginActions from '../loginSlice';

export const askToLogOut = (): void =>
  showAlert('Logout', 'Are you sure you want to logout?', [
    { text: 'Cancel', style: 'cancel' },
    { text: 'OK', onPress: () => appStore().dispatch(LoginActions.logout()) },
  ]);
