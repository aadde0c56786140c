/*
 * Checks the rules of the alert settings without any screen: what is read from a stored preference
 * and sent back, which problem an address has, and how additions join a stored list.
 */
import {
  changeSettings,
  emailProblem,
  firstMedium,
  mediaFor,
  payloadOf,
  readSettings,
} from './alertSettings';

// Each row gives a name, the stored preference, whether the user is Indian, then the expected
// first medium, channels and frequency. An empty list must stay empty, while a missing one gets
// the first medium on offer. 'Whatsapp' becomes 'WHATSAPP', but unknown names and the spelling of
// the frequency pass through.
test.each([
  ['nothing', {}, true, 'SMS', ['SMS'], 'MONTHLY'],
  ['alerts switched off', { notificationChannels: [] }, true, 'SMS', [], 'MONTHLY'],
  ['nothing abroad', {}, false, 'EMAIL', ['EMAIL'], 'MONTHLY'],
  [
    'two media',
    { notificationChannels: ['EMAIL', 'WHATSAPP'], notificationFrequency: 'DAILY' },
    true,
    'SMS',
    ['EMAIL', 'WHATSAPP'],
    'DAILY',
  ],
  [
    'other spellings',
    { notificationChannels: ['Whatsapp'], notificationFrequency: 'Daily' },
    true,
    'WHATSAPP',
    ['WHATSAPP'],
    'Daily',
  ],
  [
    'what the app does not know',
    { notificationChannels: ['Pager'], notificationFrequency: 'Hourly' },
    true,
    'SMS',
    ['Pager'],
    'Hourly',
  ],
])(
  'a user with %s stored saves it unchanged',
  (_, stored, isIndianUser, medium, channels, frequency) => {
    const preference = { ...stored, otherEmailIds: ['a@example.com'], whatsAppAlerts: true };
    expect(firstMedium(preference, mediaFor(isIndianUser))).toBe(medium);
    expect(payloadOf(readSettings(preference, isIndianUser))).toEqual({
      notificationChannels: channels,
      notificationFrequency: frequency,
      otherEmailIds: ['a@example.com'],
      whatsAppAlerts: true,
    });
  },
);

test.each([
  ['', 'me@example.com', /empty/],
  ['a@b.', 'me@example.com', /^Invalid/],
  ['me at example.com', 'me@example.com', /^Invalid/],
  ['you@example.com', undefined, /enter your Primary/],
  ['ME@example.com', 'me@example.com', /other than primary/],
  ['you@example.com', 'me@example.com', /^$/],
])('the address "%s" beside %s: %s', (email, primary, problem) => {
  // The pattern /^$/ accepts only the empty string, which stands for a good address.
  expect(emailProblem(email, primary)).toMatch(problem);
});

test('an address stands once, in whatever capitals it is added again', () => {
  const stored = readSettings({ otherEmailIds: ['you@example.com'] }, true);
  const withEmail = (email: string) =>
    changeSettings(stored, { otherEmailIds: { add: [email], remove: [] } }).otherEmailIds;
  // The spelling stored first wins over the one added later.
  expect(withEmail('You@Example.com')).toEqual(['you@example.com']);
  expect(withEmail('me@example.com')).toEqual(['you@example.com', 'me@example.com']);
});
