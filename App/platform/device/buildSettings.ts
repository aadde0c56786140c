import Constants from 'expo-constants';
import type { AppSetting } from '../../../app.config';

/** A setting of this build, from the environment in which it was made (see app.config.ts). */
export const buildSetting = (
  name: AppSetting | 'BROWSER_PUSH_URL' | 'BROWSER_STREAMS_URL',
): string => {
  const value: unknown = Constants.expoConfig?.extra?.[name];
  return typeof value === 'string' ? value : '';
};
