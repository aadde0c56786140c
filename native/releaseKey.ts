import { type ConfigPlugin, withAppBuildGradle } from 'expo/config-plugins';

const SIGNING_CONFIGS = /signingConfigs \{\n/;
const RELEASE_WITH_DEBUG_KEY = /(buildTypes \{.*?\n {8}release \{.*?signingConfigs\.)debug/s;

/** Without the properties Gradle makes no release, and says that the key is missing. */
const RELEASE_KEY = `        release {
            if (project.hasProperty('UPLOAD_STORE_FILE')) {
                storeFile file(UPLOAD_STORE_FILE)
                storePassword UPLOAD_STORE_PASSWORD
                keyAlias UPLOAD_KEY_ALIAS
                keyPassword UPLOAD_KEY_PASSWORD
            }
        }
`;

/**
 * Signs releases with the maker's own key, which Gradle's properties name. The template takes one
 * that everybody has, and with which anybody could replace the app.
 */
const withReleaseKey: ConfigPlugin = (plain) =>
  withAppBuildGradle(plain, (mod) => {
    const { contents } = mod.modResults;
    if (contents.includes(RELEASE_KEY)) return mod;
    if (!SIGNING_CONFIGS.test(contents) || !RELEASE_WITH_DEBUG_KEY.test(contents))
      throw new Error('The native project signs its releases in another way');
    mod.modResults.contents = contents
      .replace(SIGNING_CONFIGS, (place) => place + RELEASE_KEY)
      .replace(RELEASE_WITH_DEBUG_KEY, '$1release');
    return mod;
  });

export default withReleaseKey;
