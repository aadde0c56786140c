import Constants from 'expo-constants';

export type BuildSetting =
  | 'API_URL'
  | 'FE_URL'
  | 'FE_HOSTS'
  | 'TERMS_URL'
  | 'ENVIRONMENT'
  | 'CRASH_REPORTING_DSN'
  | 'CLEVERTAP_ACCOUNT_ID'
  | 'REALTIME_DATABASE_URL'
  | 'BROWSER_PUSH_URL'
  | 'BROWSER_STREAMS_URL'
  | 'LINK_SHORTENER_HOST'
  | 'FIREBASE_DATA_CONFIG_RN_PATH'
  | 'FIREBASE_DATA_FESTIVE_ELEMENTS_PATH'
  | 'CONTACT_US_EMAIL'
  | 'SUPPORT_EMAIL'
  | 'CUSTOMER_CARE_NUMBER'
  | 'CUSTOMER_CARE_WHATSAPP'
  | 'SHARE_APP_LINK_ANDROID'
  | 'SHARE_APP_LINK_IOS'
  | 'SHARE_TENDER_APP_LINK_ANDROID'
  | 'SHARE_TENDER_APP_LINK_IOS'
  | 'DYNAMIC_LINK_HOSTS'
  | 'ANDROID_PACKAGE'
  | 'IOS_STORE_ID';

/** A setting of this build, from the environment in which it was made (see app.config.ts). */
export const buildSetting = (name: BuildSetting): string => {
  const value: unknown = Constants.expoConfig?.extra?.[name];
  return typeof value === 'string' ? value : '';
};
