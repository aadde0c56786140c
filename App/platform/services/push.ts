import type { Notification } from 'expo-notifications';
import { isIos } from '../device/deviceInfo';
import { reportError } from './crashReporting';
import { listenToEngagementTaps } from './engagement';
import type { LocalNotification, PushListener, PushMessage } from './pushMessage';

/** Loaded when somebody is signed in, since loading it takes a part of the launch. */
const loadService = () => import('expo-notifications');

/** Android lets its users switch each channel off. */
const CHANNEL = 'Corvanite';

const remoteMessageOf = ({ request: { trigger, content } }: Notification) => {
  if (!trigger || !('type' in trigger) || trigger.type !== 'push') return undefined;
  const { remoteMessage, payload } = trigger;
  if (remoteMessage) return { ...remoteMessage };
  const { title, subtitle, body, badge, sound } = content;
  return { data: payload ?? content.data, notification: { title, subtitle, body, badge, sound } };
};

const messageOf = (notification: Notification): PushMessage =>
  remoteMessageOf(notification) ?? { data: notification.request.content.data };

/** Tells of messages, first of the one that started the app. Gives the step that ends it. */
export const listenToPush = (listener: PushListener): (() => void) => {
  let end = (): void => {};
  let isEnded = false;

  const listen = async () => {
    const service = await loadService();
    if (isEnded) return;
    service.setNotificationHandler({
      handleNotification: async (notification) => {
        // What came from outside is shown as the app's own notification.
        const isOwn = !remoteMessageOf(notification);
        return {
          shouldShowBanner: isOwn,
          shouldShowList: isOwn,
          shouldPlaySound: isOwn,
          shouldSetBadge: false,
        };
      },
    });
    const open = (notification: Notification) => {
      // Else it would open again when the next account signs in.
      service.clearLastNotificationResponse();
      listener.onOpened(messageOf(notification));
    };
    const subscriptions = [
      service.addNotificationReceivedListener((notification) => {
        const message = remoteMessageOf(notification);
        if (message) listener.onMessage(message);
      }),
      service.addNotificationResponseReceivedListener((response) => open(response.notification)),
      service.addPushTokenListener(({ data }) => listener.onToken(String(data))),
    ];
    // iOS tells of every tap itself.
    const endTaps = isIos()
      ? undefined
      : listenToEngagementTaps((data) => listener.onOpened({ data }));
    end = () => {
      endTaps?.();
      for (const subscription of subscriptions) subscription.remove();
    };
    const launch = service.getLastNotificationResponse();
    if (launch) open(launch.notification);
  };

  listen().catch(reportError);
  return () => {
    isEnded = true;
    end();
  };
};

/** Asks the user whether messages may be shown, and gives the phone's address for them. */
export const askForPush = async (): Promise<string> => {
  const service = await loadService();
  if (!isIos()) {
    // Android asks the user only once there is a channel.
    await service.setNotificationChannelAsync(CHANNEL, {
      name: CHANNEL,
      importance: service.AndroidImportance.MAX,
      lockscreenVisibility: service.AndroidNotificationVisibility.PUBLIC,
      enableVibrate: true,
    });
  }
  await service.requestPermissionsAsync();
  const { data } = await service.getDevicePushTokenAsync();
  return String(data);
};

export const showNotification = async (shown: LocalNotification): Promise<void> => {
  const service = await loadService();
  await service.scheduleNotificationAsync({
    content: {
      title: shown.title,
      subtitle: shown.subText,
      body: shown.bigText,
      sound: shown.soundName || 'default',
      data: { ...shown.userInfo },
      priority: service.AndroidNotificationPriority.MAX,
    },
    trigger: isIos() ? null : { channelId: CHANNEL },
  });
};

/** Takes away the notifications that nobody has tapped. */
export const dismissNotifications = (): void => {
  loadService()
    .then((service) => service.dismissAllNotificationsAsync())
    .catch(reportError);
};

/** The number on the app's icon, which only iOS has. */
export const setIconBadge = (count: number): void => {
  if (!isIos()) return;
  loadService()
    .then((service) => service.setBadgeCountAsync(count))
    .catch(reportError);
};
