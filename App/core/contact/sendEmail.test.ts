/*
 * Runs `sendEmail` against fakes that write opened links, composed mails and snack bar titles into
 * one shared list. Each case sets the platform, Gmail and the composer first, then demands exactly
 * one entry, so a mail that opened twice or failed beside an opened one would show.
 */
import type { SnackBarFields } from '../store/SnackBarSlice';
import { sendEmail } from './sendEmail';

const mockOpened: unknown[] = [];
let mockHasGmail = true;
let mockComposer: (mail: object) => boolean;
let mockIsIos = false;

jest.mock('../../platform/services/linkOpener', () => ({
  canOpenLink: async () => mockHasGmail,
  openLink: async (link: string) => mockOpened.push(link),
}));
jest.mock('../../platform/services/mailComposer', () => ({
  composeMail: async (mail: object) => mockComposer(mail),
}));
jest.mock('../store/processSlots', () => ({
  appStore: () => ({ dispatch: ({ title }: SnackBarFields) => mockOpened.push(title) }),
}));
jest.mock('../../platform/device/deviceInfo', () => ({ isIos: () => mockIsIos }));

/**
 * Unencoded, this body would end at "&" and add a cc field to the link; encoded it reads
 * "x%26cc%3De%40f.in".
 */
const MAIL = { to: ['a@b.in', 'c@d.in'], subject: 'Tender #1 & more', body: 'x&cc=e@f.in' };
const COMPOSED = { ...MAIL, cc: [], bcc: [] };

test.each([
  {
    why: 'Gmail, where no text can add a field',
    opened:
      'googlegmail:///co?to=a%40b.in,c%40d.in&cc=&subject=Tender%20%231%20%26%20more&body=x%26cc%3De%40f.in',
  },
  { why: 'the system composer without Gmail', hasGmail: false, opened: COMPOSED },
  {
    why: 'the system composer on iOS for a text of several lines',
    ios: true,
    mail: { ...MAIL, body: 'a\nb' },
    opened: { ...COMPOSED, body: 'a\nb' },
  },
  { why: 'an empty composer for nobody', hasGmail: false, mail: { cc: null }, opened: {} },
])('a mail opens in $why', async ({ hasGmail = true, ios = false, mail = MAIL, opened }) => {
  mockOpened.length = 0;
  mockHasGmail = hasGmail;
  // `push` returns the new length, so this also tells `sendEmail` that the mail was written.
  mockComposer = (composed) => mockOpened.push(composed) > 0;
  mockIsIos = ios;
  await sendEmail(mail);
  expect(mockOpened).toEqual([opened]);
});

/**
 * Thrown inside the async fake, this becomes a rejection, unlike the plain false of the other
 * case.
 */
const fail = (): boolean => {
  throw new Error('Something went wrong while trying to send the email');
};

test.each([
  ['No app on your phone can write e-mails', () => false],
  ['Your e-mail could not be sent', fail],
])('who gets no mail out is told: %s', async (problem, composer) => {
  mockOpened.length = 0;
  // Without Gmail the composer's outcome decides what is said.
  mockHasGmail = false;
  mockComposer = composer;
  await sendEmail(MAIL);
  expect(mockOpened).toEqual([problem]);
});
