import LoginActions from '../../accounts/loginSlice';
import { appStore } from '../../core/store/processSlots';
import { navigateIt } from '../../links/linkSources';
import { isIos } from '../../platform/device/deviceInfo';
import { reportError } from '../../platform/services/crashReporting';
import {
  askForPush,
  listenToPush,
  setIconBadge,
  showNotification,
} from '../../platform/services/push';
import type { PushMessage } from '../../platform/services/pushMessage';
import NotificationsActions from '../notificationsSlice';
import { badgeOf, linkOf, localNotificationOf } from './pushPayload';

/** Shows a message that has come while the app is in use. */
export const onMessage = (message: PushMessage): void => {
  const badge = badgeOf(message);
  if (badge !== undefined) setIconBadge(badge);
  showNotification(localNotificationOf(message, isIos())).catch(reportError);
  // The bell counts it, too, if the inbox has it.
  appStore().dispatch(NotificationsActions.fetchNotificationsUnseenCount());
};

const onOpened = (message: PushMessage): void => {
  setIconBadge(0);
  const link = linkOf(message, isIos());
  if (link) navigateIt(link);
};

const onToken = (token: string): void => {
  if (token) appStore().dispatch(LoginActions.setPushToken(token));
};

/** Receives the messages of the account that is signed in, until the step that this gives is taken. */
export const startFirebase = (): (() => void) => {
  let isStopped = false;
  const stop = listenToPush({ onMessage, onOpened, onToken });
  askForPush().then((token) => {
    if (!isStopped) onToken(token);
    // Without an address no message comes; the app does without.
  }, reportError);
  return () => {
    isStopped = true;
    stop();
  };
};
