/*
 * Builds login states with the real root reducer and checks the profile properties read from them,
 * once without an account and once with a partly filled one.
 */
import LoginActions from '../accounts/loginSlice';
import { rootReducer } from '../root/store';
import { getAccountBasicInfo } from './accountInfo';

/**
 * Name, Email and the other absent details come out as undefined, which toEqual treats like a
 * missing key, so they needn't be listed.
 */
const NOTHING = {
  'Business Types': '',
  'Operating Locations': '',
  'Profile source': 'Manual',
  'Flow action': 'Updated',
  Country: 'India',
};

test('what a profile tells, and what is told without one', () => {
  expect(getAccountBasicInfo(rootReducer(undefined, { type: 'start' }))).toEqual(NOTHING);
  const appUserInfoDto = {
    gstNumber: '27AAPFU0939F1ZV',
    businessTypes: ['Trader', 'Builder'],
    country: { displayName: 'Kenya' },
  };
  const signedIn = rootReducer(
    undefined,
    LoginActions.getRoleDetailCompleted({ appUserInfoDto }, null),
  );
  expect(getAccountBasicInfo(signedIn)).toEqual({
    ...NOTHING,
    Gst: '27AAPFU0939F1ZV',
    'Business Types': 'Trader,Builder',
    Country: 'Kenya',
  });
});
