import { relative, resolve } from 'node:path';
import type { ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAppBuildGradle,
} from 'expo/config-plugins';

const isPrebuild = process.argv.includes('prebuild');
const isSet = (name: string): boolean => Boolean(process.env[name]);

/** Of the commands that make a release, only "expo prebuild" may make both systems at once. */
const isFor = (system: 'android' | 'ios'): boolean => {
  const [, only] = /(?:-p|--platform)[ =](android|ios)\b/.exec(process.argv.join(' ')) ?? [];
  return only ? only === system : isPrebuild;
};

/** Phones refuse a release's requests without TLS, and the development backend has none. */
const hasReleaseBackend = /^https:/.test(process.env.API_URL ?? '');
const isProduction = process.env.NODE_ENV === 'production';
const isRelease = isPrebuild || hasReleaseBackend || (isProduction && !isSet('API_URL'));

const developmentBackend = process.env.API_URL || 'http://localhost:4300';
/**
 * The development backend is a realtime database and a push service too. Their streams stay open,
 * and a browser opens only six connections to one host: under another name they take none from the
 * requests.
 */
const developmentStreams = developmentBackend.replace('//localhost', '//127.0.0.1');

const NEEDED = null;
const neededIf = (isNeeded: boolean) => (isNeeded ? NEEDED : '');

const { ANDROID_PACKAGE, IOS_STORE_ID } = process.env;
const playStorePage = ANDROID_PACKAGE
  ? `https://play.google.com/store/apps/details?id=${ANDROID_PACKAGE}`
  : '';
const appStorePage = IOS_STORE_ID ? `https://apps.apple.com/app/id${IOS_STORE_ID}` : '';

const webFrontEnd = process.env.FE_URL || `${developmentBackend}/web`;
const termsPage = `${webFrontEnd}/terms-and-conditions`;

/**
 * The settings that the app itself reads. Like those below they come from the environment, and have
 * these values where they aren't set: in development, and in a release. A release isn't made without
 * those that are needed, and the app leaves out what is empty.
 */
const APP_SETTINGS = {
  API_URL: { development: developmentBackend, release: NEEDED },
  FE_URL: { development: webFrontEnd, release: NEEDED },
  FE_HOSTS: { development: '', release: '' },
  TERMS_URL: { development: termsPage, release: termsPage },
  DYNAMIC_LINK_HOSTS: {
    development: 'go.moxlet.example,share.moxlet.example',
    release: '',
  },
  LINK_SHORTENER_HOST: { development: 'short.moxlet.example', release: '' },

  CONTACT_US_EMAIL: { development: 'contact@moxlet.example', release: NEEDED },
  SUPPORT_EMAIL: { development: 'support@moxlet.example', release: '' },
  CUSTOMER_CARE_NUMBER: { development: '18000000000', release: NEEDED },
  CUSTOMER_CARE_WHATSAPP: { development: '+91-8000000000', release: NEEDED },

  ANDROID_PACKAGE: { development: 'app.moxlet', release: neededIf(isFor('android')) },
  IOS_STORE_ID: { development: '', release: neededIf(isFor('ios')) },
  SHARE_APP_LINK_ANDROID: {
    development: 'https://moxlet.example/app/android',
    release: playStorePage,
  },
  SHARE_APP_LINK_IOS: {
    development: 'https://moxlet.example/app/ios',
    release: appStorePage,
  },
  SHARE_TENDER_APP_LINK_ANDROID: {
    development: 'https://moxlet.example/tender/android',
    release: playStorePage,
  },
  SHARE_TENDER_APP_LINK_IOS: {
    development: 'https://moxlet.example/tender/ios',
    release: appStorePage,
  },

  REALTIME_DATABASE_URL: { development: `${developmentStreams}/_realtime`, release: '' },
  FIREBASE_DATA_CONFIG_RN_PATH: {
    development: '/config-rn',
    release: neededIf(isSet('REALTIME_DATABASE_URL')),
  },
  FIREBASE_DATA_FESTIVE_ELEMENTS_PATH: {
    development: '/festive-elements',
    release: neededIf(isSet('REALTIME_DATABASE_URL')),
  },

  ENVIRONMENT: { development: 'development', release: 'production' },
  CRASH_REPORTING_DSN: { development: '', release: '' },
  CLEVERTAP_ACCOUNT_ID: { development: '', release: '' },
} as const;

export type AppSetting = keyof typeof APP_SETTINGS;

/** With those that only shape the build. */
export const SETTINGS = {
  ...APP_SETTINGS,
  APP_VERSION: { development: '1.0.0', release: NEEDED },
  BUILD_NUMBER: { development: '1', release: NEEDED },
  IOS_BUNDLE: { development: 'app.moxlet', release: neededIf(isFor('ios')) },
  APPLE_TEAM_ID: { development: '', release: '' },
  GOOGLE_SERVICES_FILE: { development: '', release: '' },
  CLEVERTAP_TOKEN: { development: '', release: neededIf(isSet('CLEVERTAP_ACCOUNT_ID')) },
  CLEVERTAP_REGION: { development: '', release: '' },
  UPDATES_URL: { development: '', release: '' },
  UPDATES_CERTIFICATE: { development: '', release: neededIf(isSet('UPDATES_URL')) },
} as const;

if (isRelease && (isPrebuild || isProduction)) {
  const missing = Object.entries(SETTINGS)
    .filter(([name, { release }]) => release === NEEDED && !isSet(name))
    .map(([name]) => name);
  if (isSet('API_URL') && !hasReleaseBackend) missing.unshift('API_URL with "https://"');
  if (isSet('BUILD_NUMBER') && !/^[1-9]\d*$/.test(process.env.BUILD_NUMBER ?? '')) {
    missing.push('BUILD_NUMBER as a whole number');
  }
  if (missing.length > 0) {
    throw new Error(
      `A release needs these settings, too: ${missing.join(', ')}. The README says what they mean. ` +
        'Set them for each command that makes the release: "expo prebuild", Gradle and Xcode.',
    );
  }
}

interface Defaults {
  readonly development: string;
  readonly release: string | typeof NEEDED;
}

// Who tries a real backend during development isn't asked for what a release needs.
const valueFor = (name: string, { development, release }: Defaults): string =>
  process.env[name] || (isRelease && release !== NEEDED ? release : development);

const setting = (name: keyof typeof SETTINGS): string => valueFor(name, SETTINGS[name]);

/** The phones hand the links of these hosts to the app, if the hosts name the app as their own. */
const linkHosts = [
  new URL(setting('FE_URL')).hostname,
  ...[setting('FE_HOSTS'), setting('DYNAMIC_LINK_HOSTS')].join().split(','),
]
  .map((host) => host.trim())
  .filter((host) => host && host !== 'localhost');

const updatesUrl = setting('UPDATES_URL');
const updatesCertificate = setting('UPDATES_CERTIFICATE');

/** The faces of the one font, by the names that text styles use. */
const FONT_FACES = {
  Inter: '400Regular',
  'Inter-Light': '300Light',
  'Inter-Regular': '400Regular',
  'Inter-Medium': '500Medium',
  'Inter-SemiBold': '600SemiBold',
  'Inter-Bold': '700Bold',
  'Inter-ExtraBold': '800ExtraBold',
  'Inter-Italic': '400Regular_Italic',
  'Inter-SemiBoldItalic': '600SemiBold_Italic',
};

const fontFile = (face: string): string =>
  `./node_modules/@expo-google-fonts/inter/${face}/Inter_${face}.ttf`;

const fonts = {
  android: {
    fonts: Object.entries(FONT_FACES).map(([fontFamily, face]) => ({
      fontFamily,
      fontDefinitions: [{ path: fontFile(face), weight: 400 }],
    })),
  },
  // iOS takes the names from the files.
  ios: { fonts: [...new Set(Object.values(FONT_FACES))].map(fontFile) },
};

const engagementAccount = {
  id: setting('CLEVERTAP_ACCOUNT_ID'),
  token: setting('CLEVERTAP_TOKEN'),
  region: setting('CLEVERTAP_REGION'),
};

/** Without it Android 10 lets no app make folders among the user's downloads, permission or not. */
const withPublicFolders: ConfigPlugin = (plain) =>
  withAndroidManifest(plain, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    application.$['android:requestLegacyExternalStorage'] = 'true';
    return mod;
  });

/**
 * React Native draws the screens anew by itself after these changes of the phone's settings, and a
 * keyboard that is connected ("navigation") changes none. Android would start the activity again, and
 * with it the app's first screen.
 */
const KEPT_THROUGH = [
  'fontScale',
  'fontWeightAdjustment',
  'locale',
  'layoutDirection',
  'navigation',
];

const withScreensKept: ConfigPlugin = (plain) =>
  withAndroidManifest(plain, (mod) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults);
    const changes = activity['android:configChanges']?.split('|') ?? [];
    activity['android:configChanges'] = [...new Set([...changes, ...KEPT_THROUGH])].join('|');
    return mod;
  });

const RELEASE_RULES = "apply from: '../../native/release.gradle'";

/** A prebuild that doesn't clean finds the file as the last one left it. */
const withReleaseRules: ConfigPlugin = (plain) =>
  withAppBuildGradle(plain, (mod) => {
    const { modResults: gradle } = mod;
    if (!gradle.contents.includes(RELEASE_RULES)) gradle.contents += `\n${RELEASE_RULES}\n`;
    return mod;
  });

/**
 * Both systems say whether an app is installed only for those named in the build. The plugin writes
 * them with expo-build-properties, which it doesn't bring along.
 */
const sharing: [string, object] = [
  'react-native-share',
  { ios: ['whatsapp', 'twitter'], android: ['com.whatsapp', 'com.twitter.android'] },
];

const notifications: [string, object] = [
  'expo-notifications',
  {
    // Android draws only its shape.
    icon: './App/Images/notificationIcon.png',
    color: '#006EFA',
    defaultChannel: 'Corvanite',
    mode: 'production',
  },
];

/** Stands until the first frame is drawn; the phones take it away by themselves. */
const splashScreen: [string, object] = [
  'expo-splash-screen',
  { image: './App/Images/iconForeground.png', imageWidth: 256, backgroundColor: '#ffffff' },
];

const nativeBuild: [string, object] = [
  'expo-build-properties',
  {
    ios: {
      // An app without scenes ends at its start on iOS 27, once Xcode 27 has built it.
      enableSceneSupport: true,
      // The engagement service imports it from Swift, which needs a module.
      extraPods: [{ name: 'SDWebImage', modular_headers: true }],
    },
  },
];

const engagement: [string, object] = ['./native/engagement', engagementAccount];

const config: ExpoConfig = {
  name: 'Corvanite',
  slug: 'moxlet',
  scheme: 'corvanite',
  version: setting('APP_VERSION'),
  orientation: 'portrait',
  icon: './App/Images/icon.png',
  userInterfaceStyle: 'light',
  platforms: ['android', 'ios', 'web'],
  android: {
    package: setting('ANDROID_PACKAGE') || undefined,
    // Without it Android gets no messages.
    googleServicesFile: setting('GOOGLE_SERVICES_FILE') || undefined,
    versionCode: Number(setting('BUILD_NUMBER')),
    allowBackup: false,
    // The template and the libraries ask for them; the app does nothing that would need them.
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.RECEIVE_BOOT_COMPLETED',
      'android.permission.DOWNLOAD_WITHOUT_NOTIFICATION',
    ],
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        data: linkHosts.map((host) => ({ scheme: 'https', host })),
        category: ['BROWSABLE', 'DEFAULT'],
      },
    ],
    adaptiveIcon: {
      foregroundImage: './App/Images/iconForeground.png',
      backgroundColor: '#ffffff',
    },
  },
  ios: {
    bundleIdentifier: setting('IOS_BUNDLE') || undefined,
    buildNumber: setting('BUILD_NUMBER'),
    appleTeamId: setting('APPLE_TEAM_ID') || undefined,
    associatedDomains: linkHosts.map((host) => `applinks:${host}`),
    infoPlist: {
      // iOS says whether an app is installed only for the schemes named here.
      LSApplicationQueriesSchemes: ['googlegmail'],
      // The share sheet can save a picture. Without these texts iOS ends the app then.
      NSPhotoLibraryAddUsageDescription: 'Allow $(PRODUCT_NAME) to save the pictures you choose.',
      NSPhotoLibraryUsageDescription:
        'Allow $(PRODUCT_NAME) to save the pictures you choose to your photos.',
      // Nor may a file field of a web page offer the camera, for photos and videos, without these.
      NSCameraUsageDescription: 'Allow $(PRODUCT_NAME) to take the photos and videos you attach.',
      NSMicrophoneUsageDescription: 'Allow $(PRODUCT_NAME) to record sound with your videos.',
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './App/Images/icon.png' },
  plugins: [
    ['expo-font', fonts],
    // Nothing is kept behind Face ID, and nothing is backed up.
    ['expo-secure-store', { faceIDPermission: false, configureAndroidBackup: false }],
    './native/staysOnPhone',
    nativeBuild,
    sharing,
    notifications,
    splashScreen,
    ...(engagementAccount.id ? [engagement] : []),
    // The last one changes the made files first, and the engagement service builds on it.
    './native/freshLinks',
  ],
  // Code that arrives over the air runs only when its signature matches the certificate in the build.
  updates:
    updatesUrl && updatesCertificate
      ? {
          url: updatesUrl,
          checkAutomatically: 'NEVER',
          // Expo looks for it below this folder, whatever the path.
          codeSigningCertificate: relative(__dirname, resolve(__dirname, updatesCertificate)),
          codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
        }
      : { enabled: false },
  runtimeVersion: { policy: 'appVersion' },
  extra: {
    ...Object.fromEntries(
      Object.entries(APP_SETTINGS).map(([name, defaults]) => [name, valueFor(name, defaults)]),
    ),
    // Phones have a push service of their own.
    BROWSER_PUSH_URL: isRelease ? '' : `${developmentStreams}/_push`,
    BROWSER_STREAMS_URL: isRelease ? '' : `${developmentStreams}/_streams`,
  },
};

export default withReleaseRules(withScreensKept(withPublicFolders(config)));
