/*
 * Checks the ways a mail can go: through the composer if the phone has an account, otherwise as a
 * mailto link, with false as the result if that can't be opened either.
 */
import { composeAsync, isAvailableAsync } from 'expo-mail-composer';
import { Linking } from 'react-native';
import { composeMail } from './mailComposer';

jest.mock('expo-mail-composer', () => ({ composeAsync: jest.fn(), isAvailableAsync: jest.fn() }));

test.each([
  { why: 'with an account', hasAccount: true, isWritten: true, links: [] },
  { why: 'in another app', opens: true, isWritten: true, links: ['mailto:a%40b.in?subject=Hi'] },
  { why: 'nowhere', opens: false, isWritten: false, links: ['mailto:a%40b.in?subject=Hi'] },
])('a mail is written $why', async ({ hasAccount = false, opens, isWritten, links }) => {
  jest.mocked(isAvailableAsync).mockResolvedValue(hasAccount);
  const openURL = jest.spyOn(Linking, 'openURL').mockClear();
  // The first row leaves opens undefined, so a link tried there would be rejected; its empty links
  // list shows that none is.
  openURL.mockImplementation(async () => opens || Promise.reject(new Error('Unable to open')));
  expect(await composeMail({ to: ['a@b.in'], subject: 'Hi' })).toBe(isWritten);
  expect(openURL.mock.calls.flat()).toEqual(links);
  expect(composeAsync).toHaveBeenCalledTimes(hasAccount ? 1 : 0);
  // The rows share this mock, so its count must start again for the next one.
  jest.mocked(composeAsync).mockClear();
});
