import { randomUUID, webcrypto } from 'node:crypto';
import config from '../../app.config';
import { dependencies } from '../../package.json';
import type { Phone } from './phones';
import { measuring } from './renderer';

type Callback = (...results: unknown[]) => void;
export type Fetch = (request: Request) => Response | Promise<Response>;

export class Emitter {
  addListener() {
    return { remove: () => {} };
  }
  removeListener() {}
  removeAllListeners() {}
}

/** What Expo's `fetch` sends requests through. */
const requests = (fetch: Fetch) => {
  class NativeResponse extends Emitter {
    reply = new Response();
    get status() {
      return this.reply.status;
    }
    get _rawHeaders() {
      return [...this.reply.headers];
    }
    arrayBuffer = () => this.reply.arrayBuffer();
    text = () => this.reply.text();
  }
  class NativeRequest extends Emitter {
    constructor(readonly response: NativeResponse) {
      super();
    }
    async start(url: string, { method, headers }: RequestInit, body: Uint8Array | null) {
      this.response.reply = await fetch(
        new Request(url, { method, headers, body: body && Buffer.from(body) }),
      );
    }
    cancel() {}
  }
  return { NativeRequest, NativeResponse };
};

/** Modules whose answers the app can do without. */
const SILENT = [
  'AccessibilityInfo',
  'AccessibilityManager',
  'AppState',
  'Appearance',
  'BlobModule',
  'CookieManager',
  'DevLoadingView',
  'DevSettings',
  'DeviceEventManager',
  'ExpoAsset',
  'ExpoBackgroundNotificationTasksModule',
  'ExpoBadgeModule',
  'ExpoDocumentPicker',
  'ExpoFontUtils',
  'ExpoKeepAwake',
  'ExpoLinearGradient',
  'ExpoMailComposer',
  'ExpoNotificationCategoriesModule',
  'ExpoNotificationChannelGroupManager',
  'ExpoNotificationChannelManager',
  'ExpoNotificationPresenter',
  'ExpoNotificationScheduler',
  'ExpoNotificationsHandlerModule',
  'ExpoPushTokenManager',
  'ExpoStoreReview',
  'ExpoSystemUI',
  'ExpoTopicSubscriptionModule',
  'ExponentFileSystem',
  'FileReaderModule',
  'FrameRateLogger',
  'I18nManager',
  'ImageLoader',
  'ImageViewManager',
  'KeyboardObserver',
  'LogBox',
  'Networking',
  'NotificationsServerRegistrationModule',
  'PermissionsAndroid',
  'RNCDatePicker',
  'RNCTimePicker',
  'RNCWebViewModule',
  'RNSentry',
  'RNShare',
  'SoundManager',
  'StatusBarManager',
  'Vibration',
  'WebSocketModule',
];

/** Native modules by name. The app is told that any other is missing. */
export const createModules = (
  { system, width, height, insets }: Phone,
  fetch: Fetch,
  fault: (message: string) => void,
): Readonly<Record<string, object>> => {
  const constants = (values: object) => ({ getConstants: () => values });
  const points = { width, height, scale: 2, fontScale: 1 };
  const [major, minor, patch] = dependencies['react-native'].split('.').map(Number);
  const secrets = new Map<string, string>();
  const animated = {
    // Native animations end at once, and React then draws their end.
    startAnimatingNode: (
      _id: number,
      _node: number,
      animation: { iterations?: number; toValue?: number },
      ended: Callback,
    ) => {
      if (animation.iterations !== -1)
        setTimeout(() => ended({ finished: true, value: animation.toValue }));
    },
    queueAndExecuteBatchedOperations: undefined,
  };
  return {
    ...Object.fromEntries(SILENT.map((name) => [name, {}])),
    PlatformConstants: constants({
      // Otherwise messages would lie over the app.
      isTesting: true,
      reactNativeVersion: { major, minor, patch },
      osVersion: '18.0',
      systemName: 'iOS',
      interfaceIdiom: 'phone',
      Version: 34,
    }),
    DeviceInfo: constants({ Dimensions: { window: points, screen: points }, isEdgeToEdge: true }),
    SourceCode: constants({ scriptURL: `http://localhost:8081/index.bundle?platform=${system}` }),
    RNCSafeAreaContext: constants({
      initialWindowMetrics: { insets, frame: { x: 0, y: 0, width, height } },
    }),
    ExceptionsManager: { reportException: ({ message }: Error) => fault(message) },
    NativeReactNativeFeatureFlagsCxx: new Proxy(
      {},
      { has: () => true, get: () => () => undefined },
    ),
    SettingsManager: constants({ settings: {} }),
    NativeDOMCxx: measuring,
    NativeMicrotasksCxx: { queueMicrotask },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (step: Callback) =>
        Number(setTimeout(() => step({ didTimeout: false, timeRemaining: () => 20 }), 5).unref()),
      cancelIdleCallback: clearTimeout,
    },
    NativeAnimatedModule: animated,
    NativeAnimatedTurboModule: animated,
    ExponentConstants: { manifest: JSON.stringify(config), executionEnvironment: 'bare' },
    ExpoUpdates: { initialContext: {}, manifestString: '' },
    ExpoSecureStore: {
      getValueWithKeySync: (key: string) => secrets.get(key) ?? null,
      setValueWithKeySync: (value: string, key: string) => secrets.set(key, value),
    },
    ExpoCrypto: { randomUUID, getRandomValues: webcrypto.getRandomValues.bind(webcrypto) },
    ExpoFetchModule: requests(fetch),
    ExpoApplication: { nativeApplicationVersion: '1.0.0', nativeBuildVersion: '1' },
    ExpoDevice: { osVersion: '18.0', modelName: 'Phone', isDevice: true },
    ExpoNetwork: {
      getNetworkStateAsync: async () => ({ isConnected: true, isInternetReachable: true }),
    },
    ExpoNotificationsEmitter: { getLastNotificationResponse: () => null },
    ExpoNotificationPermissionsModule: { getPermissionsAsync: async () => ({ granted: true }) },
    ReactNativeBlobUtil: constants({ DocumentDir: '/documents' }),
    RNCAsyncStorage: {
      multiGet: (keys: string[], done: Callback) =>
        done(
          null,
          keys.map((key) => [key, null]),
        ),
      multiSet: (_pairs: object, done: Callback) => done(null),
      multiRemove: (_keys: object, done: Callback) => done(null),
    },
    LinkingManager: { getInitialURL: async () => null },
    IntentAndroid: { getInitialURL: async () => null },
    ...(system === 'android' && { ReactNativeSmsUserConsent: {} }),
    ExpoFontLoader: { getLoadedFonts: () => [] },
    ExpoCryptoAES: { EncryptionKey: Emitter, SealedData: Emitter },
    FileSystem: {
      FileSystemFile: Emitter,
      FileSystemDirectory: Emitter,
      FileSystemWatcher: Emitter,
      FileSystemUploadTask: Emitter,
      FileSystemDownloadTask: Emitter,
    },
  };
};
