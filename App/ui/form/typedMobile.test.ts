import { typedMobile } from './typedMobile';

test.each([
  ['+91', '98000 00001', '9800000001'],
  ['+91', '+91 98000-00001', '9800000001'],
  // Without its last digit it would be somebody else's.
  ['+91', '99876543210', '99876543210'],
  ['+91', '91981234567', '91981234567'],
  ['+49', '1512345678901234', '1512345678901234'],
  ['+91', '09829012340', '9829012340'],
  ['+91', '+91 09829012340', '9829012340'],
  ['+91', '0091 9829012340', '9829012340'],
  ['+91', '0065 9123 4567', '+6591234567'],
  // The first digit of 7000123456 is being corrected.
  ['+91', '000123456', '000123456'],
  ['+91', '9198123456', '9198123456'],
  // An office may have no mobile number.
  ['+91', '011 2345 6789', '1123456789'],
  // Its country is yet to be picked.
  ['+91', '0332 270123', '0332270123'],
  ['+91', '91 98123 45678', '9812345678'],
  ['+91', '(+91) 98123 45678', '9812345678'],
  // Copied numbers may begin with a mark for their direction.
  ['+91', '\u202a+91 98123 45678\u202c', '9812345678'],
  // Without its sign it would be an Indian's.
  ['+91', '+65 9123 4567', '+6591234567'],
  ['+49', '0151 23456789', '015123456789'],
  ['+1 684', '+16847331234', '7331234'],
])('a number field of %s makes %p into %p, typed or pasted', (countryCode, text, kept) => {
  const type = (typed: string, key: string) => typedMobile(typed + key, countryCode);
  expect([...text].reduce(type, '')).toBe(kept);
  expect(typedMobile(text, countryCode)).toBe(kept);
});
