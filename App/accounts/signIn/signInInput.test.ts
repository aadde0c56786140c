import { typedMobile, validateEmail, validateMobile, validateOtp } from './signInInput';

const INVALID_MOBILE = 'Please enter a valid mobile number';
const INVALID_OTP = 'Please enter a valid 6 digit otp.';

test.each([
  [validateMobile('', '+91'), 'Mobile number should not be empty'],
  [validateMobile('9800000001', '+91'), undefined],
  [validateMobile('9800000001', '+33'), INVALID_MOBILE],
  [validateEmail(''), 'Email should not be empty'],
  [validateEmail('claire.martin'), 'Please enter a valid email'],
  [validateEmail('claire.martin@example.com'), undefined],
  [validateOtp('12345'), INVALID_OTP],
  [validateOtp('12345a'), INVALID_OTP],
  [validateOtp('012345'), undefined],
])('what was typed is refused with a reason, or accepted (%#)', (problem, expected) => {
  expect(problem).toBe(expected);
});

test.each([
  ['98000 00001', '9800000001'],
  ['+91 98000-00001', '9800000001'],
  ['98000000012', '9800000001'],
])('a number field makes %p into %p', (text, kept) => {
  expect(typedMobile(text, '+91')).toBe(kept);
});
