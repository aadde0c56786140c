/*
 * Checks the move of values between two stores, with a map in place of the older one. The spies
 * take effect because the storage calls that store through its module object.
 */
import * as olderStore from '../platform/storage/olderKeyValueStore';
import { keyValueStorage } from './keyValueStorage';

const older = new Map<string, string>();

beforeEach(() => {
  localStorage.clear();
  older.clear();
  jest.spyOn(olderStore, 'getText').mockImplementation(async (key) => older.get(key));
  jest.spyOn(olderStore, 'remove').mockImplementation(async (key) => {
    older.delete(key);
  });
});

test('a value of an earlier version moves over once', async () => {
  older.set('token', 'old session');
  expect(await keyValueStorage.getValue('token')).toBe('old session');
  expect(older.has('token')).toBe(false);
  expect(await keyValueStorage.getValue('token')).toBe('old session');

  // An empty text counts as no value for a migrated key, so the next read tries to migrate again.
  // The flag from the first read stops it, and "another" is never fetched.
  await keyValueStorage.setValue('token', '');
  older.set('token', 'another');
  expect(await keyValueStorage.getValue('token')).toBeUndefined();
});

test('other keys are not looked up, and keep their empty text', async () => {
  older.set('PREVIOUS_APP_VERSION', '1.0.0');
  expect(await keyValueStorage.getValue('PREVIOUS_APP_VERSION')).toBeUndefined();
  await keyValueStorage.setValue('PREVIOUS_APP_VERSION', '');
  expect(await keyValueStorage.getValue('PREVIOUS_APP_VERSION')).toBe('');
});

test('a removed session does not come back from the older store', async () => {
  older.set('token', 'old session');
  await keyValueStorage.setValue('token', 'new session');
  // `setValue` sets no flag and leaves the older entry alone, so without the flag set here the
  // next read would bring back "old session".
  await keyValueStorage.removeValue('token');
  expect(await keyValueStorage.getValue('token')).toBeUndefined();
});
