/*
 * Runs the login screen against a real store with canned server answers and fake time. Each test
 * opens the screen through one helper, acts as a user would by labels and roles, and lets time
 * pass so that requests and timers settle. The results are then read from the requests made, the
 * analytics events sent, or the callback slot that sign-in fills.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import { processSlots } from '../../core/store/processSlots';
import { sentToEngagement } from '../../platform/services/engagement.web';
import * as smsCode from '../../platform/services/smsCode';
import { launch, success } from '../../root/launchForTest';
import { checkAndInitiateLogin } from '../loginGate';
import LoginActions from '../loginSlice';
import { signInSlots } from '../signInSlots';
import { LoginScreen } from './LoginScreen';

// It needs a phone.
jest.mock('../../platform/pages/webView', () => ({ Page: () => null }));
// Time moves only when a test calls pass, so the waits below are exact and cost no real time.
jest.useFakeTimers();

/**
 * Nothing listens for real messages. The spy keeps the callback that the screen hands over, and
 * returns a function that does nothing in place of the one that stops listening.
 */
const sms = jest.spyOn(smsCode, 'onSmsCode').mockReturnValue(() => {});

const open = async () => {
  const phone = await launch({
    '/api/app/v1/otp': success({ accountExists: true }),
    '/api/v2/login/otplogin': success({ askToLogOutFromOtherDevice: true }),
  });
  // An earlier sign-in, which came to nothing, had its password sent again.
  await phone.dispatch(LoginActions.increaseOtpResentCount());
  // Starts a sign-in that has something to follow it, so that loginCallBack is filled when the
  // test of leaving looks at it.
  checkAndInitiateLogin(() => {}, { screen: 'listing' });
  const { unmount } = render(
    <Provider store={processSlots.store as Store}>
      <LoginScreen />
    </Provider>,
  );
  // Leaves the screen at the step where the password is typed, with the number kept under the
  // country it opened with.
  const askForOtp = async () => {
    fireEvent.changeText(screen.getByLabelText('Mobile Number'), '9800000001');
    fireEvent.press(screen.getByRole('button', { name: 'Get OTP' }));
    await act(() => phone.pass(100));
  };
  return { ...phone, askForOtp, unmount };
};

test('a password read from a text message is sent without a tap, once the terms are accepted', async () => {
  const { askForOtp, asked, pass } = await open();
  await askForOtp();
  const arrive = (code: string) =>
    act(async () => {
      // Plays the arrival of a message by calling the newest callback that the screen registered.
      // An older one could hold the state of an earlier render.
      sms.mock.lastCall?.[0](code);
      await pass(100);
    });
  const sent = () => asked.filter(({ path }) => path === '/api/v2/login/otplogin');

  const terms = screen.getByRole('checkbox');
  // The terms start out accepted, so this first press withdraws the consent and the second one
  // below gives it back.
  fireEvent.press(terms);
  await arrive('123456');
  // The same code arrives both times, so only the consent can account for the difference.
  expect(sent()).toEqual([]);
  fireEvent.press(terms);
  await arrive('123456');
  expect(sent()).toEqual([
    { path: '/api/v2/login/otplogin', body: expect.objectContaining({ otp: '123456' }) },
  ]);
});

// Whether a password was sent decides the name of the event, while the flow action is Cancelled in
// both rows.
test.each([
  ['before a password was sent', false, 'Registration popup'],
  ['after a password was sent', true, 'Registration completed'],
])('leaving %s drops what was to follow the sign-in', async (_, isOtpSent, event) => {
  const { askForOtp, pass, unmount } = await open();
  if (isOtpSent) await askForOtp();
  fireEvent.press(screen.getByRole('button', { name: 'Go back' }));
  await act(() => pass(1000));
  expect(sentToEngagement.at(-1)).toMatchObject({
    name: event,
    properties: { 'Flow action': 'Cancelled' },
  });
  // The back key of the phone closes the screen without that button.
  expect(signInSlots.loginCallBack).not.toBeNull();
  // The screen is rendered without a navigator, so the button alone does not remove it. Unmounting
  // stands for the phone's own back key, and it is what must empty the slot.
  unmount();
  expect(signInSlots.loginCallBack).toBeNull();
});

test('a country that is found out late changes neither a typed number nor its sign-in', async () => {
  const { asked, dispatch, pass } = await open();
  // Changes the country in the store as a late lookup would, without a pick by the user.
  const turnOutIn = (name: string, countryCode: string) =>
    act(() => dispatch(LoginActions.setCurrentCountry({ name, countryCode })));
  fireEvent.changeText(screen.getByLabelText('Mobile Number'), '9800000001');
  await turnOutIn('FRANCE', '+33');
  fireEvent.press(screen.getByRole('button', { name: 'Get OTP' }));
  await act(() => pass(100));
  // The second change falls between asking for the password and submitting it, so the submit must
  // still use the country of the first request.
  await turnOutIn('NEPAL', '+977');
  fireEvent.changeText(screen.getByLabelText('OTP'), '123456');
  fireEvent.press(screen.getByRole('button', { name: 'Submit OTP' }));
  await act(() => pass(100));
  const sent = ['/api/app/v1/otp', '/api/v2/login/otplogin'].map(
    (path) => asked.find((request) => request.path === path)?.body,
  );
  // Both requests must carry +91, the code in force when the number was typed, and neither +33 nor
  // +977.
  const number = { mobile: '9800000001', countryCode: '+91' };
  expect(sent).toEqual([expect.objectContaining(number), expect.objectContaining(number)]);
});

// The helper has already raised the count of resent passwords by one. An event marked Sent for the
// first password here shows that the count was started over.
test('each sign-in counts the passwords sent again from none', async () => {
  const { askForOtp, pass } = await open();
  await askForOtp();
  await act(() => pass(1000));
  expect(sentToEngagement.at(-1)).toMatchObject({
    name: 'Registration OTP',
    properties: { 'Flow action': 'Sent' },
  });
});

// The first row types a number with its own +34 while India is chosen, and picking Spain leaves
// 612345678. In the second, the leading 0 and the space of 098000 00001 are gone once India is
// picked.
test.each([
  ['India', '+34 612 345 678', 'Spain', { mobile: '612345678', countryCode: '+34' }],
  ['Spain', '098000 00001', 'India', { mobile: '9800000001', countryCode: '+91' }],
])(
  'a number typed in %s as %p is read anew once %s is picked',
  async (before, typed, after, number) => {
    const { asked, pass } = await open();
    const press = async (name: string) => {
      // Matches the start of the name up to a word boundary, so a button may have more text after
      // it, yet India does not match a name that begins with Indian.
      fireEvent.press(screen.getByRole('button', { name: RegExp(`^${name}\\b`) }));
      await act(() => pass(1000));
    };
    await press('Country');
    await press(before);
    fireEvent.changeText(screen.getByLabelText('Mobile Number'), typed);
    await press('Country');
    await press(after);
    await press('Get OTP');
    // The last request is the one to look at, since earlier ones may have been made while the
    // screen opened.
    expect(asked.at(-1)).toMatchObject({ path: '/api/app/v1/otp', body: number });
  },
);
