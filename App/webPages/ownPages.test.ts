/*
 * Checks the rules for addresses in tables: which ones get the session headers, which belong to
 * the front end, and what becomes of a link given the page that is shown. The front end sits under
 * the path /in here, so that host and path are tested apart.
 */
import { answerRequest, headersFor, isFrontEndPage } from './ownPages';

jest.mock('../platform/device/buildSettings', () => ({
  buildSetting: (name: string) =>
    name === 'FE_URL' ? 'https://www.moxlet.example/in' : 'http://localhost:4300',
}));

const PAGE = 'https://www.moxlet.example/in/faq';
const OTHER = 'https://tenders.example/1';

// Whole origins are compared after parsing. Capitals and the default port 443 make no difference,
// while another scheme, port or host does; what stands before an "@" is not the host.
test.each([
  [PAGE, true],
  ['http://localhost:4300/doc', true],
  ['HTTPS://WWW.MOXLET.EXAMPLE:443', true],
  ['https://www.moxlet.example.evil.example/in', false],
  ['https://www.moxlet.example@evil.example/in', false],
  ['https://evil.example/?https://www.moxlet.example', false],
  ['http://www.moxlet.example/in', false],
  ['https://www.moxlet.example:8443/in', false],
  ['not an address', false],
])('%s gets the session: %s', (address, isOwn) => {
  // Both sets name `lang`, which shows that the extra headers win over the session's and go to
  // foreign hosts too.
  const headers = headersFor(address, { 'X-QDX-TOKEN': 'secret', lang: 'en' }, { lang: 'hi' });
  expect(headers).toEqual(isOwn ? { 'X-QDX-TOKEN': 'secret', lang: 'hi' } : { lang: 'hi' });
});

// The path must match by whole segments: /india only begins like /in, and /in/../admin is parsed
// to /admin.
test.each([
  [PAGE, true],
  ['https://www.moxlet.example/in', true],
  ['https://www.moxlet.example/india', false],
  ['https://www.moxlet.example/in/../admin', false],
  ['https://api.moxlet.example/in', false],
])('%s is a page of the front end: %s', (address, isPage) => {
  expect(isFrontEndPage(address)).toBe(isPage);
});

// The third value is the page shown at the time. The same foreign address can load by itself or be
// asked anew, depending on whether an own page leads to it.
test.each([
  [
    'the first load, as the platform writes it',
    'https://www.moxlet.example/in/faq#top',
    PAGE,
    'load',
  ],
  ['another of its own pages', 'https://www.moxlet.example/in/terms', PAGE, 'ask anew'],
  ['away from its own pages', OTHER, PAGE, 'ask anew'],
  ['back to its own pages', PAGE, OTHER, 'ask anew'],
  ['between others', 'https://tenders.example/2', OTHER, 'load'],
  ['a page without TLS', 'http://tenders.example/1', OTHER, 'leave to another app'],
  ['one of the development backend', 'http://localhost:4300/doc', OTHER, 'ask anew'],
  ['a mail', 'mailto:a@b.in', PAGE, 'leave to another app'],
  ['a call', 'tel:+911234', PAGE, 'refuse'],
  ['a script', 'javascript:alert(1)', PAGE, 'refuse'],
  ['a file', 'file:///data/data/app', PAGE, 'refuse'],
  ['nothing', '', PAGE, 'refuse'],
])('%s', (_, address, shown, answer) => {
  expect(answerRequest(address, shown)).toBe(answer);
});
