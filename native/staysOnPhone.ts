import { copyFileSync, mkdirSync } from 'node:fs';
import { join } from 'node:path';
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withDangerousMod,
} from 'expo/config-plugins';

/**
 * Keeps what the app has stored from the user's next Android phone. The session is encrypted with a
 * key that never leaves this one, and two phones with one identity get each other's messages.
 */
const withStaysOnPhone: ConfigPlugin = (plain) => {
  const withRules = withDangerousMod(plain, [
    'android',
    (mod) => {
      const { projectRoot, platformProjectRoot } = mod.modRequest;
      const folder = join(platformProjectRoot, 'app/src/main/res/xml');
      mkdirSync(folder, { recursive: true });
      copyFileSync(
        join(projectRoot, 'native/staysOnPhone.xml'),
        join(folder, 'stays_on_phone.xml'),
      );
      return mod;
    },
  ]);
  return withAndroidManifest(withRules, (mod) => {
    const { $: application } = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    application['android:dataExtractionRules'] = '@xml/stays_on_phone';
    return mod;
  });
};

export default withStaysOnPhone;
