/*
 * Checks that forms opened during a running removal already show its result, by holding back the
 * server's answer and reading the drafts meanwhile.
 */
import LoginActions from '../../accounts/loginSlice';
import type { ApiResponse } from '../../core/api/reply';
import { launch, success } from '../../root/launchForTest';
import { sentAbout } from '../../ui/form/drafts';
import PreferencesActions from '../preferencesSlice';
import { openRange, rangeOfDraft } from '../range/rangeEdit';
import { allFollowed, changeOfDraft, dispatchRemoval } from './namesChange';

jest.useFakeTimers();

test('a form that opens while all preferences are being cleared is without them', async () => {
  let answer = (_: ApiResponse) => {};
  const app = await launch({
    '/api/v1/user-preference': () =>
      new Promise((resolve) => {
        // The request stays open until the test calls answer.
        answer = resolve;
      }),
  });
  app.api.setToken('token');
  await app.dispatch(LoginActions.loginSuccess({ token: 'token' }));
  const value = { first: 500_000, second: 900_000 };
  await app.dispatch(LoginActions.fetchPrefsSuccess({ keywords: ['road'], value }));
  const opened = () => {
    const { first, second } = rangeOfDraft(sentAbout('value'), openRange(value));
    return [first.text, second.text];
  };
  // The fields count in units of 100,000, so 500,000 reads 5.
  expect(opened()).toEqual(['5', '9']);

  // Not awaited yet, since it settles only after the answer given below.
  const cleared = dispatchRemoval(PreferencesActions.clearAllPreferences(), allFollowed());
  await app.pass(0);
  expect(opened()).toEqual(['0', '0']);
  expect(changeOfDraft(sentAbout('keywords')).remove).toEqual(['road']);
  answer(success({ keywords: [], value: { first: 0, second: 0 } }));
  await cleared;
  // Once the removal has settled, its temporary draft is gone and the stored preferences count
  // again.
  expect(sentAbout('value')).toEqual({});
});
