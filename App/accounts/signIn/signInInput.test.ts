/*
 * Checks the three validators against exact messages, with undefined standing for accepted input.
 * The calls sit in the table itself, so they run while the tests are collected, and the test body
 * only compares finished results.
 */
import { validateEmail, validateMobile, validateOtp } from './signInInput';

/**
 * toBe compares the whole text, so a changed wording in the validator must be changed here too.
 */
const INVALID_MOBILE = 'Please enter a valid mobile number';
const INVALID_OTP = 'Please enter a valid 6 digit otp.';

test.each([
  [validateMobile('', '+91'), 'Mobile number should not be empty'],
  [validateMobile('9800000001', '+91'), undefined],
  [validateMobile('9800000001', '+33'), INVALID_MOBILE],
  [validateMobile('15123456789', '+49'), undefined],
  // Servers write no code for Kosovo.
  [validateMobile('44123456', '-1'), undefined],
  [validateMobile('+6591234567', '+91'), INVALID_MOBILE],
  [validateMobile('99876543210', '+91'), INVALID_MOBILE],
  [validateEmail(''), 'Email should not be empty'],
  [validateEmail('claire.martin'), 'Please enter a valid email'],
  [validateEmail('claire.martin@example.com'), undefined],
  [validateOtp('12345'), INVALID_OTP],
  [validateOtp('12345a'), INVALID_OTP],
  [validateOtp('012345'), undefined],
])('what was typed is refused with a reason, or accepted (%#)', (problem, expected) => {
  expect(problem).toBe(expected);
});
