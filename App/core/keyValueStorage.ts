import * as store from '../platform/storage/keyValueStore';
import * as olderStore from '../platform/storage/olderKeyValueStore';

/** What earlier versions of the app kept in another store; each is looked up there once. */
const MIGRATED_KEYS = new Set([
  'deepLinkUrl',
  'reducerVersion',
  'token',
  'rateDialogRecord',
  'sessionCounter',
  'hasFirebaseElementsData',
  'HAS_LAUNCHED',
  'CURRENT_APP_VERSION',
  'loggedOutAccountId',
  'loggedOutMobile',
]);

const migratedFlag = (key: string): string => `is${key}migrated`;

const migrate = async (key: string): Promise<string | undefined> => {
  if (store.getFlag(migratedFlag(key))) return undefined;
  const value = await olderStore.getText(key);
  // What was stored while the older store answered is newer.
  const newer = store.getText(key);
  if (value && !newer) store.setText(key, value);
  store.setFlag(migratedFlag(key), true);
  // Last, so that a value is never in neither store; an entry that stays is not read again.
  if (value) olderStore.remove(key).catch(() => {});
  return newer || value;
};

/** The small texts that the app keeps on the phone. */
export const keyValueStorage = {
  setValue: async (key: string, value: string): Promise<void> => store.setText(key, value),
  getValue: async (key: string): Promise<string | undefined> => {
    const value = store.getText(key);
    return !value && MIGRATED_KEYS.has(key) ? migrate(key) : value;
  },
  removeValue: async (key: string): Promise<void> => {
    // What was removed must not come back from the older store.
    if (MIGRATED_KEYS.has(key)) store.setFlag(migratedFlag(key), true);
    store.remove(key);
  },
};
