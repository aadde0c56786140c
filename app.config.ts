import type { ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAppBuildGradle,
} from 'expo/config-plugins';

/**
 * Build settings come from the environment, so that one source serves every deployment.
 * The defaults are those of the development backend.
 */
const env = (name: string, fallback = ''): string => process.env[name] ?? fallback;

/** A development build is made with `expo run`, which makes the native projects by itself. */
const isForUsers = process.env.NODE_ENV === 'production' || process.argv.includes('prebuild');
if (isForUsers && !env('API_URL')) {
  throw new Error(
    'API_URL is not set, so the app would look for its backend on the phone itself. ' +
      'Set it for each command that makes the release: "expo prebuild", Gradle and Xcode.',
  );
}

const apiUrl = env('API_URL', 'http://localhost:4300');
/**
 * The development backend is a realtime database and a push service too. Their streams stay open,
 * and a browser opens only six connections to one host: under another name they take none from the
 * requests.
 */
const streamsUrl = apiUrl.replace('//localhost', '//127.0.0.1');

const feUrl = env('FE_URL', `${apiUrl}/web`);
const feHosts = env('FE_HOSTS');
const shortLinkHosts = env('DYNAMIC_LINK_HOSTS', 'go.moxlet.example,share.moxlet.example');

/** The phones hand the links of these hosts to the app, if the hosts name the app as their own. */
const linkHosts = [new URL(feUrl).host, ...feHosts.split(','), ...shortLinkHosts.split(',')].filter(
  (host) => host && !host.startsWith('localhost'),
);

const androidPackage = env('ANDROID_PACKAGE', 'app.moxlet');

const updatesUrl = env('UPDATES_URL');
const updatesCertificate = env('UPDATES_CERTIFICATE');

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
  id: env('CLEVERTAP_ACCOUNT_ID'),
  token: env('CLEVERTAP_TOKEN'),
  region: env('CLEVERTAP_REGION'),
};

/** Without it Android 10 lets no app make folders among the user's downloads, permission or not. */
const withPublicFolders: ConfigPlugin = (plain) =>
  withAndroidManifest(plain, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    application.$['android:requestLegacyExternalStorage'] = 'true';
    return mod;
  });

/**
 * Gradle writes the settings anew into every build, but bundles only changed code, and it is the
 * bundling that misses a setting.
 */
const withCheckedSettings: ConfigPlugin = (plain) =>
  withAppBuildGradle(plain, (mod) => {
    const bundleAlways =
      "tasks.matching { it.name.startsWith('createBundle') }.configureEach { outputs.upToDateWhen { false } }";
    const { contents } = mod.modResults;
    if (!contents.includes(bundleAlways))
      mod.modResults.contents = `${contents}\n${bundleAlways}\n`;
    return mod;
  });

/** Both systems say whether an app is installed only for those named in the build. */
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

const engagement: [string, object] = ['./native/engagement', engagementAccount];

const config: ExpoConfig = {
  name: 'Corvanite',
  slug: 'moxlet',
  scheme: 'corvanite',
  version: env('APP_VERSION', '1.0.0'),
  orientation: 'portrait',
  icon: './App/Images/icon.png',
  userInterfaceStyle: 'light',
  platforms: ['android', 'ios', 'web'],
  android: {
    package: androidPackage,
    // Without it Android gets no messages.
    googleServicesFile: env('GOOGLE_SERVICES_FILE') || undefined,
    versionCode: Number(env('BUILD_NUMBER', '1')),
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
    bundleIdentifier: env('IOS_BUNDLE', 'app.moxlet'),
    buildNumber: env('BUILD_NUMBER', '1'),
    associatedDomains: linkHosts.map((host) => `applinks:${host}`),
    infoPlist: {
      // iOS says whether an app is installed only for the schemes named here.
      LSApplicationQueriesSchemes: ['googlegmail'],
      // The share sheet can save a picture. Without these texts iOS ends the app then.
      NSPhotoLibraryAddUsageDescription: 'Allow $(PRODUCT_NAME) to save the pictures you choose.',
      NSPhotoLibraryUsageDescription:
        'Allow $(PRODUCT_NAME) to save the pictures you choose to your photos.',
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './App/Images/icon.png' },
  plugins: [
    ['expo-font', fonts],
    'expo-secure-store',
    sharing,
    notifications,
    splashScreen,
    ...(engagementAccount.id ? [engagement] : []),
  ],
  // Code that arrives over the air runs only when its signature matches the certificate in the build.
  updates:
    updatesUrl && updatesCertificate
      ? {
          url: updatesUrl,
          checkAutomatically: 'NEVER',
          codeSigningCertificate: updatesCertificate,
          codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
        }
      : { enabled: false },
  runtimeVersion: { policy: 'appVersion' },
  extra: {
    API_URL: apiUrl,
    FE_URL: feUrl,
    TERMS_URL: env('TERMS_URL', `${feUrl}/terms-and-conditions`),
    FE_HOSTS: feHosts,
    ENVIRONMENT: env('ENVIRONMENT', 'development'),
    CRASH_REPORTING_DSN: env('CRASH_REPORTING_DSN'),
    CLEVERTAP_ACCOUNT_ID: engagementAccount.id,
    REALTIME_DATABASE_URL: env('REALTIME_DATABASE_URL', `${streamsUrl}/_realtime`),
    // Phones have a push service of their own.
    BROWSER_PUSH_URL: env('BROWSER_PUSH_URL', `${streamsUrl}/_push`),
    BROWSER_STREAMS_URL: env('BROWSER_STREAMS_URL', `${streamsUrl}/_streams`),
    LINK_SHORTENER_HOST: env('LINK_SHORTENER_HOST', 'short.moxlet.example'),
    FIREBASE_DATA_CONFIG_RN_PATH: env('FIREBASE_DATA_CONFIG_RN_PATH', '/config-rn'),
    FIREBASE_DATA_FESTIVE_ELEMENTS_PATH: env(
      'FIREBASE_DATA_FESTIVE_ELEMENTS_PATH',
      '/festive-elements',
    ),
    CONTACT_US_EMAIL: env('CONTACT_US_EMAIL', 'contact@moxlet.example'),
    SUPPORT_EMAIL: env('SUPPORT_EMAIL', 'support@moxlet.example'),
    CUSTOMER_CARE_NUMBER: env('CUSTOMER_CARE_NUMBER', '18000000000'),
    CUSTOMER_CARE_WHATSAPP: env('CUSTOMER_CARE_WHATSAPP', '+91-8000000000'),
    SHARE_APP_LINK_ANDROID: env('SHARE_APP_LINK_ANDROID', 'https://moxlet.example/app/android'),
    SHARE_APP_LINK_IOS: env('SHARE_APP_LINK_IOS', 'https://moxlet.example/app/ios'),
    SHARE_TENDER_APP_LINK_ANDROID: env(
      'SHARE_TENDER_APP_LINK_ANDROID',
      'https://moxlet.example/tender/android',
    ),
    SHARE_TENDER_APP_LINK_IOS: env(
      'SHARE_TENDER_APP_LINK_IOS',
      'https://moxlet.example/tender/ios',
    ),
    ANDROID_PACKAGE: androidPackage,
    IOS_STORE_ID: env('IOS_STORE_ID'),
    DYNAMIC_LINK_HOSTS: shortLinkHosts,
  },
};

export default withCheckedSettings(withPublicFolders(config));
