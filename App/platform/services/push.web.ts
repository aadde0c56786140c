import { buildSetting } from '../device/buildSettings';
import { uniqueId } from '../device/deviceInfo.web';
import { showSnackbar } from '../views/snackbar';
import { reportError } from './crashReporting';
import type { LocalNotification, PushListener, PushMessage } from './pushMessage';

/** It shows the notifications, and opens the app with one that is tapped later. */
const WORKER = '/notifications.js';
/** Holds, in the page's address, the message that started the app. */
const LAUNCH = 'message';

const address = (): string => `browser-${uniqueId()}`;

/** Anybody can write an address, so it may hold anything. */
const read = (text: string): PushMessage | undefined => {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
};

const takeLaunchMessage = (): PushMessage | undefined => {
  const page = new URL(location.href);
  const message = page.searchParams.get(LAUNCH);
  page.searchParams.delete(LAUNCH);
  if (message === null) return undefined;
  history.replaceState(history.state, '', page);
  return { data: read(message) };
};

let opened: PushListener['onOpened'] = () => {};

const closeAll = async (): Promise<void> => {
  const worker = await navigator.serviceWorker?.getRegistration(WORKER);
  for (const shown of (await worker?.getNotifications()) ?? []) shown.close();
};

/** The development backend stands in for a push service. */
export const listenToPush = (listener: PushListener): (() => void) => {
  const service = buildSetting('BROWSER_PUSH_URL');
  const stream = service ? new EventSource(`${service}/${address()}`) : undefined;
  stream?.addEventListener('push', ({ data }: MessageEvent<string>) => {
    const message = read(data);
    if (message) listener.onMessage(message);
  });
  const onTap = ({ data }: MessageEvent<PushMessage>) => listener.onOpened(data);
  navigator.serviceWorker?.addEventListener('message', onTap);
  opened = listener.onOpened;
  const launch = takeLaunchMessage();
  if (launch) listener.onOpened(launch);
  return () => {
    stream?.close();
    navigator.serviceWorker?.removeEventListener('message', onTap);
    closeAll().catch(reportError);
  };
};

export const askForPush = async (): Promise<string> => {
  await globalThis.Notification?.requestPermission();
  return address();
};

/** Where the browser shows no notifications, the page does. */
export const showNotification = async (shown: LocalNotification): Promise<void> => {
  const { title, bigText: body, userInfo: data } = shown;
  if (globalThis.Notification?.permission !== 'granted' || !navigator.serviceWorker) {
    const text = [title, body].filter(Boolean).join('\n');
    showSnackbar({ text, duration: 'long', onPress: () => opened({ data }) });
    return;
  }
  await navigator.serviceWorker.register(WORKER);
  const worker = await navigator.serviceWorker.ready;
  await worker.showNotification(title, { body, data });
};

/** The browser build has no icon outside the browser. */
export const setIconBadge = (_count: number): void => {};
