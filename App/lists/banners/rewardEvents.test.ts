/*
 * Checks the rules of the reward banners: which event is chosen, how its texts are filled in,
 * which answers pass and what they change in the profile.
 */
import { answerOf, chooseRewardEvent, isAnswerValid, rewardText } from './rewardEvents';

/**
 * Builds an event that qualifies. The fields in more replace those of the event, even its whole
 * info object, and info replaces single fields within that.
 */
const event = (type: string, more: object = {}, info: object = {}) => ({
  [type]: {
    showBanner: true,
    availableEvents: 2,
    rewardEventTypeInfoDto: {
      rewardEventType: type,
      supportedScreens: ['TENDER_LIST'],
      ...info,
    },
    ...more,
  },
});

test.each([
  ['none left', event('COMPLETE_PROFILE_EMAIL', { availableEvents: 0 })],
  ['hidden', event('COMPLETE_PROFILE_EMAIL', { showBanner: false })],
  ['of a later version', event('FLY_TO_THE_MOON')],
  ['for another screen', event('COMPLETE_PROFILE_EMAIL', {}, { supportedScreens: ['HOME'] })],
  ['without a screen', event('COMPLETE_PROFILE_EMAIL', {}, { supportedScreens: undefined })],
  ['without its texts', event('COMPLETE_PROFILE_EMAIL', { rewardEventTypeInfoDto: null })],
])('an event that is %s gives way to the next', (_, first) => {
  // Alone, the event yields nothing; followed by a valid one, it must not block that. The order of
  // the keys is the order of choice.
  expect(chooseRewardEvent(first)).toBeUndefined();
  const next = chooseRewardEvent({ ...first, ...event('PREFERENCE_KEYWORD') });
  expect(next?.rewardEventType).toBe('PREFERENCE_KEYWORD');
});

test('every placeholder names the documents of the mode', () => {
  const text = 'Get a %{DocumentType}% free. A %{DocumentType}%!';
  expect(rewardText(text, 'TENDERS_RESULTS')).toBe('Get a AOC free. A AOC!');
  expect(rewardText(text, 'GLOBAL_TENDERS')).toBe('Get a Tender free. A Tender!');
});

// The mail pattern is refused with the flag "u" and works without it. The broken group compiles
// neither way, and \A and \z aren't signs of this engine, so both let any text pass. The last two
// rows need "u" for \p.
test.each([
  ['', '', false],
  ['   ', '', false],
  ['me', '@', false],
  ['me@a.co', '@', true],
  ['me', '^[\\w-\\.]+@([\\w-]+\\.)+[\\w-]{2,4}$', false],
  ['me.too@a.co', '^[\\w-\\.]+@([\\w-]+\\.)+[\\w-]{2,4}$', true],
  ['me', '(?<broken', true],
  ['me', '\\A\\w+\\z', true],
  ['मीरा', '^[\\p{L}\\p{M}]+$', true],
  ['42', '^[\\p{L}\\p{M}]+$', false],
])('the answer "%s" to the pattern "%s"', (answer, validationRegex, isValid) => {
  expect(isAnswerValid(answer, { action: { validationRegex } })).toBe(isValid);
});

test('an answer changes the profile without needless blanks', () => {
  expect(
    answerOf('  Menon   Road Works ', { rewardEventType: 'COMPLETE_PROFILE_COMPANY_NAME' }),
  ).toEqual({ companyName: 'Menon Road Works' });
  // This step has no field in the profile.
  expect(answerOf('x', { rewardEventType: 'PREFERENCE_EMD' })).toBeUndefined();
});
