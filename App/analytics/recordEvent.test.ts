/*
 * Runs recordEvent against the real reducer and schemas and looks at what arrives in the web
 * engagement service's list. An event is recorded, the fake clock is moved past the delay, and the
 * first entry is compared. Changes made between those two moments show which facts are kept from
 * recording and which are read at sending. The store, local storage and the login screen slot are
 * shared by the process, so they are reset before each test.
 */
import { legacy_createStore as createStore } from 'redux';
import LoginActions from '../accounts/loginSlice';
import OtpActions from '../accounts/otpSlice';
import MiscActions from '../core/MiscSlice';
import { processSlots } from '../core/store/processSlots';
import { sentToEngagement } from '../platform/services/engagement.web';
import { rootReducer } from '../root/store';
import TendersActions from '../tenders/slice/tendersSlice';
import type { EventType } from './analyticsEvents';
import type { EventProperties } from './eventValues';
import { recordEvent } from './recordEvent';

/**
 * recordEvent finds its store through the process slot, so a new store takes effect only once it
 * is placed there.
 */
const openStore = () => {
  const store = createStore(rootReducer);
  processSlots.store = store;
  return store;
};

/**
 * Being logged in and having an account are set by separate actions. The account also brings the
 * country that the events are expected to name, KENYA with +254.
 */
const signIn = (store: ReturnType<typeof openStore>) => {
  store.dispatch(LoginActions.loginSuccess({ token: 's1' }));
  store.dispatch(
    LoginActions.setAccount({
      accountId: 'A1',
      mobile: '9876543210',
      appUserInfoDto: { country: { name: 'KENYA', countryCode: '+254' } },
    }),
  );
};

/** Records an event and lets it be sent; `meanwhile` happens in between. */
const sent = async (type: EventType, properties?: EventProperties, meanwhile = () => {}) => {
  // The imported array is emptied in place, because the service keeps adding to that same array.
  sentToEngagement.length = 0;
  // Waiting is needed: the timer is set only after the last user has been read from storage, and
  // advancing the clock earlier would miss it.
  await recordEvent(type, properties);
  expect(sentToEngagement).toEqual([]);
  meanwhile();
  // Equals the delay in recordEvent; a longer delay there would make the events of these tests
  // appear unsent.
  jest.advanceTimersByTime(500);
  // Undefined when the event was dropped, which several tests rely on.
  return sentToEngagement[0];
};

/**
 * A dropped event shows itself only as a warning, so the calls are counted and kept off the
 * console.
 */
const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});

beforeEach(() => {
  // Has to come before an event is recorded, or its timer would run on the real clock.
  jest.useFakeTimers();
  warn.mockClear();
  localStorage.clear();
  // A screen left over from a sign-in test would otherwise name the screen of later events.
  processSlots.loginInitiatedScreen = undefined;
  openStore();
});
afterAll(() => jest.useRealTimers());

/**
 * What a signed-out user with no earlier account sends from the start screen. Without a mobile or
 * an e-mail address, the empty text goes under 'Phone'.
 */
const ALWAYS = {
  'Business entity': 'CORVANITE',
  Platform: 'Android',
  Screen: 'listing',
  'Account id': '',
  'Login state': 'Logged Out',
  Country: 'INDIA',
  'Country code': '+91',
  Phone: '',
};

// The third column holds what is expected on top of ALWAYS, or in place of it where a name recurs.
// Null survives JSON while undefined does not, and 1706725800000 arrives as
// '2024-01-31T18:30:00.000Z'.
test.each<[EventType, EventProperties, object]>([
  // Only what the event is described with leaves the app.
  [
    'TENDER_VIEWED',
    { 'Tender id': 'T1', 'Search term': 'road', otp: '123456' },
    { 'Tender id': 'T1', 'Flow action': 'Viewed' },
  ],
  [
    'TENDER_VIEWED',
    { 'Closing date': 1706725800000, 'Opening date': '' },
    { 'Closing date': '2024-01-31T18:30:00.000Z', 'Opening date': '', 'Flow action': 'Viewed' },
  ],
  [
    'TENDER_VIEWED',
    { Position: 0, Authority: null, Sector: undefined },
    { Position: 0, Authority: null, 'Flow action': 'Viewed' },
  ],
  ['DELETE_ACCOUNT', { 'Flow action': 'Deleted' }, { 'Flow action': 'Deleted' }],
  ['REGISTRATION_POPUP', {}, { 'Flow action': 'Initiated', Source: 'Automatic' }],
  [
    'REGISTRATION_POPUP',
    { Source: 'Hamburger' },
    { 'Flow action': 'Initiated', Source: 'Hamburger' },
  ],
  [
    'REGISTRATION_POPUP',
    { Screen: 'contract-listing' },
    { Screen: 'contract-listing', 'Flow action': 'Initiated', Source: 'Automatic' },
  ],
  ['CONTRACT_CALLED', { Screen: 'contract-detail' }, { Screen: 'contract-detail' }],
  ['SUBMIT_INTEREST', { 'Flow Action': 'a', 'Flow action': 'b' }, { 'Flow Action': 'a' }],
  [
    'SET_PREFERENCES',
    { 'Flow action': 'Saved', Preference: 'emd', 'Tender emd': new Date(5) },
    { 'Flow action': 'Saved', Preference: 'emd', 'Tender emd': '1970-01-01T00:00:00.005Z' },
  ],
  // A filter's countries outweigh the user's, a caller's e-mail address stays beside the number.
  [
    'FILTER_SAVED',
    { 'Flow action': 'Edit', Country: 'KENYA' },
    { 'Flow action': 'Edit', Country: 'KENYA' },
  ],
  [
    'PROFILE_UPDATE',
    { 'Flow action': 'Next', 'Profile source': 'Manual', Email: 'a@b.in', Phone: '1' },
    { 'Flow action': 'Next', 'Profile source': 'Manual', Email: 'a@b.in' },
  ],
])('%s with %j is sent', async (type, properties, expected) => {
  // The comparison is exact, so a property that slips through, such as the otp of the first case,
  // fails the test.
  expect((await sent(type, properties))?.properties).toEqual({ ...ALWAYS, ...expected });
  expect(warn).not.toHaveBeenCalled();
});

test('some events carry only what is their own', async () => {
  // The schema of this event does not include the common properties, so even those that
  // recordEvent adds are taken out.
  expect((await sent('EMAIL_LOGIN_CLICKED', { Mode: 'a' }))?.properties).toEqual({ Mode: 'a' });
  expect((await sent('COMPANY_CONTACTS', { Name: 'Asha' }))?.properties).toEqual({
    'Business entity': 'CORVANITE',
    Platform: 'Android',
    Screen: 'listing',
    'Account id': '',
    Phone: '',
    Name: 'Asha',
  });
});

test('a text of digits alone keeps an event from being sent, which no developer has to mend', async () => {
  expect(await sent('TENDER_VIEWED', { 'Tender id': '123' })).toBeUndefined();
  expect(warn).not.toHaveBeenCalled();
  // The second refused value is a number and not a text of digits, so the event is now reported;
  // the two refusals give one warning.
  expect(await sent('TENDER_VIEWED', { 'Tender id': '123', 'Closing date': 0 })).toBeUndefined();
  expect(warn).toHaveBeenCalledTimes(1);
});

test.each<[EventType, EventProperties]>([
  ['DELETE_ACCOUNT', { 'Flow action': 'deleted' }],
  ['DELETE_ACCOUNT', {}],
  ['TENDER_VIEWED', { 'Tender amount': 12.5 }],
  ['TENDER_VIEWED', { 'Closing date': 0 }],
  ['TENDER_VIEWED', { 'Closing date': new Date('soon') }],
  ['TENDER_VIEWED', { Screen: '' }],
  ['TENDER_REMINDER', { 'Flow action': 'Saved', Screen: 'result-detail' }],
])('%s with %j is dropped, and the next one is sent', async (type, properties) => {
  expect(await sent(type, properties)).toBeUndefined();
  expect(warn).toHaveBeenCalledTimes(1);
  // The clock moves on within the same store, which shows that a refusal leaves nothing behind
  // that blocks later events.
  expect(await sent('TENDER_VIEWED')).toBeDefined();
});

test('a sign-in tells how often its password failed, and the screen that asked for it', async () => {
  const store = openStore();
  processSlots.loginInitiatedScreen = 'result-detail';
  // The failure happens after recording and still counts as 1, because the default is read from
  // the store when the event is sent.
  const event = await sent('REGISTRATION_COMPLETED', { 'Flow action': 'Signed In' }, () => {
    store.dispatch(LoginActions.loginFailure('Wrong password'));
  });
  expect(event?.properties).toMatchObject({
    'OTP fail count': 1,
    'OTP resent count': 0,
    Screen: 'result-detail',
  });
});

test('the user is the one signed in, else who used the phone last', async () => {
  const store = openStore();
  localStorage.setItem('loggedOutAccountId', 'A0');
  localStorage.setItem('loggedOutMobile', 'last@example.com');
  const last = await sent('TENDER_VIEWED');
  expect(last?.properties).toMatchObject({
    'Login state': 'Logged Out',
    'Account id': 'A0',
    Email: 'last@example.com',
  });
  // The user's name goes under one key or the other, never both: it was an e-mail address, so no
  // 'Phone' is added.
  expect(last?.properties).not.toHaveProperty('Phone');

  signIn(store);
  expect((await sent('TENDER_VIEWED'))?.properties).toMatchObject({
    'Login state': 'Logged In',
    'Account id': 'A1',
    Phone: '9876543210',
    Country: 'KENYA',
    'Country code': '+254',
  });

  // The account is gone from the store before sending, so A1 can come only from the state kept at
  // recording.
  const signOut = () => store.dispatch(LoginActions.logoutSuccess());
  const deleted = await sent('DELETE_ACCOUNT', { 'Flow action': 'Deleted' }, signOut);
  expect(deleted?.properties).toMatchObject({ 'Account id': 'A1', Phone: '9876543210' });

  signIn(store);
  // What was entered for the OTP outweighs the account's own mobile number, even while signed in.
  store.dispatch(OtpActions.setMobile('new@example.com'));
  expect((await sent('TENDER_VIEWED'))?.properties).toMatchObject({ Email: 'new@example.com' });
});

test('a country that is not known is called so', async () => {
  openStore().dispatch(LoginActions.setCurrentCountry({}));
  expect((await sent('TENDER_VIEWED'))?.properties).toMatchObject({
    Country: 'Unknown',
    'Country code': 'Unknown',
  });
});

test('the mode names the event when it is recorded, the screen when it is sent', async () => {
  const store = openStore();
  store.dispatch(TendersActions.setTenderMode('MANAGE_CONTRACTS'));
  // Recorded among contracts, hence 'Contract shared'; by the time of sending, the store is in
  // tender mode on the detail page, hence the screen 'detail'.
  const event = await sent('TENDER_SHARED', {}, () => {
    store.dispatch(TendersActions.setTenderMode('ALL_TENDERS'));
    store.dispatch(MiscActions.enterPage('Detail'));
  });
  expect([event?.name, event?.properties]).toEqual([
    'Contract shared',
    expect.objectContaining({ Screen: 'detail' }),
  ]);
  expect((await sent('TENDER_SHARED'))?.name).toBe('Tender shared');
});
