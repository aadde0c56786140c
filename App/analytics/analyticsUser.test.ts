/*
 * Feeds accounts through the real reducer into setup and inspects what the web version of the
 * engagement service recorded. The record is one array shared by all the tests here, so it is
 * emptied before each use.
 */
import type { RoleDetail } from '../accounts/accountTypes';
import LoginActions from '../accounts/loginSlice';
import { sentToEngagement } from '../platform/services/engagement.web';
import { rootReducer } from '../root/store';
import { type ProfileSetMode, setup } from './analyticsUser';

const stateOf = (account: RoleDetail) =>
  rootReducer(undefined, LoginActions.getRoleDetailCompleted(account, null));

const profileOf = (mode: ProfileSetMode, account: RoleDetail) => {
  // Emptied in place, because the service module goes on pushing into this same array.
  sentToEngagement.length = 0;
  setup(mode, stateOf(account));
  // A copy, since the next call empties the shared array and would take this result with it.
  return [...sentToEngagement];
};

test('a sign-in and a changed profile tell who the user is', () => {
  const account: RoleDetail = {
    accountId: 'A1',
    mobile: '712345678',
    profiles: ['BUYER'],
    appUserInfoDto: {
      accountId: 'A1',
      name: 'Asha',
      mobile: '712345678',
      country: { countryCode: '+254' },
    },
  };
  // With no company, Name falls back to the phone, which is the country's code followed by the
  // account's number: +254 and 712345678.
  const properties = {
    'Primary contact name': 'Asha',
    Identity: 'A1',
    Name: '+254712345678',
    Company: '',
    Email: '',
    City: '',
    Phone: '+254712345678',
    Mobile: '+254712345678',
    'Account id': 'A1',
    'Business entity': 'CORVANITE',
  };
  const list = { name: 'Profile', properties: ['BUYER'] };
  expect(profileOf('CREATE', account)).toEqual([{ name: 'User login', properties }, list]);
  expect(profileOf('UPDATE', account)).toEqual([{ name: 'User profile', properties }, list]);
});

// The phone depends on the number in appUserInfoDto: without it the account's own 98 is ignored.
// With it but no country, +91 is put in front, giving +9198. A company name takes the place of the
// phone in Name.
test.each<[RoleDetail, object]>([
  [{ mobile: '98' }, { Phone: '', Mobile: '', Name: '' }],
  [
    { mobile: '98', appUserInfoDto: { mobile: '98' } },
    { Phone: '+9198', Name: '+9198' },
  ],
  [{ appUserInfoDto: { companyName: 'Roads' } }, { Phone: '', Name: 'Roads', Company: 'Roads' }],
])('%j', (account, expected) => {
  expect(profileOf('UPDATE', account)[0]?.properties).toMatchObject(expected);
});

test('without an account nobody is told', () => {
  // This test calls setup directly, so it must clear what earlier tests left in the record.
  sentToEngagement.length = 0;
  setup('CREATE', rootReducer(undefined, { type: 'start' }));
  expect(sentToEngagement).toEqual([]);
});
