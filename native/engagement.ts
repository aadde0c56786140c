import { copyFileSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAppBuildGradle,
  withAppDelegate,
  withDangerousMod,
  withInfoPlist,
  withMainActivity,
  withMainApplication,
} from 'expo/config-plugins';

interface EngagementAccount {
  readonly id: string;
  readonly token: string;
  readonly region: string;
}

const MESSAGING_SERVICE = 'EngagementMessagingService';

/** Adds code at a place of a made file, once. A template without that place is an error. */
const insert = (
  file: { contents: string },
  where: 'before' | 'after',
  place: string,
  code: string,
): void => {
  if (file.contents.includes(code)) return;
  if (!file.contents.includes(place)) throw new Error(`The native project has no "${place}"`);
  const parts = where === 'before' ? [code, place] : [place, code];
  file.contents = file.contents.replace(place, () => parts.join('\n'));
};

const withAndroidAccount: ConfigPlugin<EngagementAccount> = (plain, { id, token, region }) =>
  withAndroidManifest(plain, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    const values = {
      ACCOUNT_ID: id,
      TOKEN: token,
      REGION: region,
      // Its messages look like the app's own, and are switched off with them.
      NOTIFICATION_ICON: 'notification_icon',
      DEFAULT_CHANNEL_ID: 'Corvanite',
    };
    for (const [name, value] of Object.entries(values)) {
      if (!value) continue;
      AndroidConfig.Manifest.addMetaDataItemToMainApplication(
        application,
        `CLEVERTAP_${name}`,
        value,
      );
    }
    const name = `engagement.${MESSAGING_SERVICE}`;
    application.service = [
      ...(application.service ?? []).filter(({ $ }) => $['android:name'] !== name),
      {
        $: { 'android:name': name, 'android:exported': 'false' },
        'intent-filter': [
          { action: [{ $: { 'android:name': 'com.google.firebase.MESSAGING_EVENT' } }] },
        ],
      },
    ];
    return mod;
  });

const withMessagingService: ConfigPlugin = (plain) => {
  const withLibrary = withAppBuildGradle(plain, (mod) => {
    // The version that expo-notifications brings; that one isn't seen by the app's own code.
    const library =
      "dependencies { implementation 'com.google.firebase:firebase-messaging:25.0.1' }";
    const { contents } = mod.modResults;
    if (!contents.includes(library)) mod.modResults.contents = `${contents}\n${library}\n`;
    return mod;
  });
  return withDangerousMod(withLibrary, [
    'android',
    (mod) => {
      const { projectRoot, platformProjectRoot } = mod.modRequest;
      const file = `${MESSAGING_SERVICE}.kt`;
      const folder = join(platformProjectRoot, 'app/src/main/java/engagement');
      mkdirSync(folder, { recursive: true });
      copyFileSync(join(projectRoot, 'native', file), join(folder, file));
      return mod;
    },
  ]);
};

/** The service counts sessions by the app's coming and going, and is told of taps by its start. */
const withAndroidStart: ConfigPlugin = (plain) => {
  const inApplication = withMainApplication(plain, (mod) => {
    insert(
      mod.modResults,
      'before',
      '    super.onCreate()',
      `    com.clevertap.android.sdk.ActivityLifecycleCallback.register(this)
    com.clevertap.react.CleverTapRnAPI.initReactNativeIntegration(this)`,
    );
    return mod;
  });
  return withMainActivity(inApplication, (mod) => {
    insert(
      mod.modResults,
      'after',
      '    super.onNewIntent(intent)',
      `    // Since Android 12 the engagement service doesn't hear of such a tap by itself.
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.S) {
      com.clevertap.android.sdk.CleverTapAPI.getDefaultInstance(this)
        ?.pushNotificationClickedEvent(intent.extras)
    }`,
    );
    return mod;
  });
};

const withIosAccount: ConfigPlugin<EngagementAccount> = (plain, { id, token, region }) =>
  withInfoPlist(plain, (mod) => {
    mod.modResults.CleverTapAccountID = id;
    mod.modResults.CleverTapToken = token;
    if (region) mod.modResults.CleverTapRegion = region;
    return mod;
  });

/** The service takes the phone's push address and the taps from the app's own delegates. */
const withIosStart: ConfigPlugin = (plain) => {
  const withHeaders = withDangerousMod(plain, [
    'ios',
    (mod) => {
      const { platformProjectRoot, projectName = '' } = mod.modRequest;
      const path = join(platformProjectRoot, projectName, `${projectName}-Bridging-Header.h`);
      const headers = `#import <CleverTap-iOS-SDK/CleverTap.h>
#import <CleverTap-iOS-SDK/CleverTapURLDelegate.h>
`;
      const contents = readFileSync(path, 'utf8');
      if (!contents.includes(headers)) writeFileSync(path, `${contents}\n${headers}`);
      return mod;
    },
  ]);
  return withAppDelegate(withHeaders, (mod) => {
    insert(
      mod.modResults,
      'before',
      '    return super.application(application, didFinishLaunchingWithOptions: launchOptions)',
      `    CleverTap.autoIntegrate()
    CleverTap.sharedInstance()?.setUrlDelegate(self)
`,
    );
    insert(
      mod.modResults,
      'before',
      'class ReactNativeDelegate: ExpoReactNativeFactoryDelegate {',
      `extension AppDelegate: CleverTapURLDelegate {
  // The app follows the links of push messages, channel 0, by itself. They would open twice.
  func shouldHandleCleverTap(_ url: URL?, for channel: CleverTapChannel) -> Bool {
    return channel.rawValue != 0
  }
}
`,
    );
    return mod;
  });
};

/** The engagement service reads its account from the native projects, and shows its own pushes. */
const withEngagement: ConfigPlugin<EngagementAccount> = (plain, account) => {
  const android = withAndroidStart(withMessagingService(withAndroidAccount(plain, account)));
  return withIosStart(withIosAccount(android, account));
};

export default withEngagement;
