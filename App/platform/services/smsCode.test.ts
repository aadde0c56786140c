/*
 * Checks which six digits of a text message `onSmsCode` takes for the password. The mocked library
 * keeps the listener it is given, so each case can deliver its message by hand, and the device
 * poses as Android because on iOS no listener is registered.
 */
import { onSmsCode } from './smsCode';

let mockArrive: (message?: { readonly sms?: string }) => void;
jest.mock('@eabdullazyanov/react-native-sms-user-consent', () => ({
  startSmsHandling: (listener: typeof mockArrive) => {
    mockArrive = listener;
    return () => {};
  },
}));
jest.mock('../device/deviceInfo', () => ({ isIos: () => false }));

test.each([
  ['482913 is your OTP for Corvanite. Call 1800-120-000111 for help.', '482913'],
  ['Your OTP is 482913.', '482913'],
  ['OTP:482913,valid for 10 minutes', '482913'],
  ['Call me back on 9800000001', undefined],
  ['Rs.482913.50 credited, ref UTR482913', undefined],
  ['INR 1,250,482913', undefined],
  ['INR 150000 credited', undefined],
  ['Rs. 150000/- and 150000 USD are due. OTP 482913', '482913'],
  [undefined, undefined],
])('of the message "%s" the password is %s', (sms, password) => {
  const take = jest.fn();
  onSmsCode(take);
  mockArrive({ sms });
  // Flattening the calls also catches a password that is given twice, or an `undefined` that is
  // passed on.
  expect(take.mock.calls.flat()).toEqual(password ? [password] : []);
});
