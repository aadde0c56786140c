import { buildSetting } from '../device/buildSettings';
import { showSnackbar } from '../views/snackbar';
import { reportError } from './crashReporting.web';
import { openEventStream } from './live/eventStream.web';
import type { LocalNotification, PushListener, PushMessage } from './pushMessage';

/** It shows the notifications, and opens the app with one that is tapped later. */
const WORKER = '/notifications.js';
/** Holds, in the page's address, the message that started the app. */
const LAUNCH = 'message';

const LISTEN_AGAIN_MS = 3000;

/** Each tab has its own, since another account may be signed in to the next one. */
const ADDRESS = `browser-${Math.random().toString(36).slice(2)}`;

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
const hear = (onMessage: PushListener['onMessage']): (() => void) => {
  const service = buildSetting('BROWSER_PUSH_URL');
  if (!service) return () => {};
  let timer: ReturnType<typeof setTimeout> | undefined;
  let close = () => {};
  const open = () => {
    close = openEventStream(`${service}/${ADDRESS}`, {
      events: ['push'],
      onEvent: (_, data) => {
        const message = read(data);
        if (message) onMessage(message);
      },
      onEnd: () => {
        timer = setTimeout(open, LISTEN_AGAIN_MS);
      },
    });
  };
  open();
  return () => {
    clearTimeout(timer);
    close();
  };
};

export const listenToPush = (listener: PushListener): (() => void) => {
  const stopHearing = hear(listener.onMessage);
  const onTap = ({ data }: MessageEvent<PushMessage>) => listener.onOpened(data);
  navigator.serviceWorker?.addEventListener('message', onTap);
  opened = listener.onOpened;
  const launch = takeLaunchMessage();
  if (launch) listener.onOpened(launch);
  return () => {
    stopHearing();
    navigator.serviceWorker?.removeEventListener('message', onTap);
  };
};

export const askForPush = async (): Promise<string> => {
  await globalThis.Notification?.requestPermission();
  return ADDRESS;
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

export const dismissNotifications = (): void => void closeAll().catch(reportError);

/** The browser build has no icon outside the browser. */
export const setIconBadge = (_count: number): void => {};
