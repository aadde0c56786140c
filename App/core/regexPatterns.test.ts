/*
 * Checks the patterns in three ways: whole texts that each must accept or refuse, pieces that the
 * replacing ones must take out, and long texts that none may be slow on. The first two use tables
 * written by hand. The last runs over every export of the module, so a new pattern is timed
 * without being listed, and every export there has to be a pattern.
 */
import * as patterns from './regexPatterns';

// Jest lifts this call above the import, which matters because the host pattern is built while the
// module loads. The blank after the comma checks that hosts are trimmed.
jest.mock('../platform/device/buildSettings', () => ({
  buildSetting: () => 'go.moxlet.example, share.moxlet.example',
}));

/**
 * Holds the patterns without the global flag; the replacing ones have their own table below. The
 * refused texts sit close to the limits: GST state codes run from 01 to 37, so 00 and 38 fail, and
 * a mobile number starting with 5 is just below the allowed 6 to 9.
 */
const WHOLE_TEXT: {
  readonly [Name in keyof typeof patterns]?: { accepts: string[]; refuses: string[] };
} = {
  USER_NAME_REGEX: {
    accepts: ['Asha', 'A.B. Rao', 'M.. K', 'José Durand', 'Anne-Marie', "O'Neil", 'आशा कुलकर्णी'],
    refuses: ['', ' Asha', 'Asha  Rao', 'Asha ', '.Rao', 'Rao2', '-Rao'],
  },
  EMAIL_REGEX_LENGTH: { accepts: ['a@b.c'], refuses: ['a@b.', 'a'.repeat(326), 'a@b\n.in'] },
  EMAIL_REGEX: {
    accepts: [
      'a@b.in',
      'first.last-x_1@mail.example.com',
      'a@shop.com.in',
      'a@b-c.in',
      'a+tenders@b.info',
      'a@b.technology',
      "o'neil@xn--p1ai.xn--p1ai",
    ],
    refuses: ['a@b.c', 'a@b.1', 'a..b@c.in', '.a@c.in', 'a@c', 'a@-c.in', 'a@b@c.in'],
  },
  COMPANY_NAME_REGEX: {
    accepts: ['A;B & Co.', "3M (India), O'Neil/Sons-2", 'Société Électrique'],
    refuses: ['', ' A', '&Co', 'A+B'],
  },
  ATLEAST_ONE_ALPHABET_REGEX: { accepts: ['12a', 'é'], refuses: ['', '12'] },
  MOBILE_NUMBER: { accepts: ['9876543210'], refuses: ['5876543210', '987654321', '98765432101'] },
  GST_REGEX: {
    accepts: ['27AAPFU0939F1ZV', '01aapfu0939f1zv'],
    refuses: ['00AAPFU0939F1ZV', '38AAPFU0939F1ZV', '27AAPFU0939F0ZV', '27AAPFU0939F1XV', '27'],
  },
  URL_REGEX: {
    accepts: ['http://a.in', 'https://www.a-b.co.in:8080/x?y=1', 'http://www.in', 'www.a.gov.in'],
    refuses: ['a', 'https://A.in', 'http://a', 'http://a..in', 'http://a.in x', 'ftp://a.in'],
  },
  ENGLISH_LANGUAGE_REGEX: { accepts: ['road works'], refuses: ['', 'road 2', 'सड़क'] },
  KEYWORD: { accepts: ['-road', ' [a] {b}\\'], refuses: ['', './-', 'a+b', 'road ‘x’'] },
  SPACE_ALPHANUM_SPECIAL_CHARACTER_REGEX: {
    accepts: ['‘road’', 'a-b', "('a')"],
    refuses: ['', './', '-road', 'a+b'],
  },
  PAGE_LINK_REGEX: {
    accepts: ['https://go.moxlet.example/x', 'http://share.moxlet.example'],
    refuses: ['https://moxlet.example/x', 'https://go-moxlet.example'],
  },
  LIST_PAGE_REGEX: {
    accepts: [
      '/all-tenders/active',
      '/in/road-tenders/pune-city/a%20b/x-sectors/saved/tender-page-2/',
    ],
    refuses: ['/tenders/active', '/all-tenders', '/all-tenders/closed', '/all-tenders/active/2'],
  },
};

const BY_NAME = new Map<string, RegExp>(Object.entries(patterns));

test.each(Object.entries(WHOLE_TEXT))('%s', (name, { accepts, refuses }) => {
  // The fallback matches nothing, so a name that is not found fails on its first accepted text.
  const pattern = BY_NAME.get(name) ?? /(?!)/;
  // Twice, for a pattern that keeps its position would refuse the second time.
  for (const text of [...accepts, ...accepts])
    expect([text, pattern.test(text)]).toEqual([text, true]);
  // The text is compared along with the result so that a failure message shows which one it was.
  for (const text of refuses) expect([text, pattern.test(text)]).toEqual([text, false]);
});

// In the last row the match starts at the first "<" after the earlier ">", so "<<i>" goes as one
// piece; "<br\n/>" goes too, since a tag may span lines. The lone ">" stays.
test.each([
  [patterns.SPECIAL_CHAR_REGEX, 'Roads & 50%_a-b', 'Roads  50_a-b'],
  [patterns.SPECIAL_CHAR_REGEX_WITHOUT_PERCENT, 'a%26b & c', 'a%26b  c'],
  [patterns.MULTIPLE_SPACE_REGEX, 'a \n b', 'ab'],
  [patterns.HTML_REGEX, '1 <b class="x">bold</b> a<>b 2 < 3 <i', '1 bold ab 2 < 3 <i'],
  [patterns.HTML_REGEX, 'a > b <<i>c<br\n/>', 'a > b c'],
])('%s is taken out everywhere', (pattern, text, rest) => {
  expect(text.replace(pattern, '')).toBe(rest);
});

/**
 * About 10,000 characters: repeat drops the fraction, so "ab." is repeated 3,333 times and gives
 * 9,999.
 */
const repeated = (piece: string, start = ''): string =>
  `${start}${piece.repeat(10_000 / piece.length)}`;

/**
 * Long runs that almost match are what makes a pattern backtrack. The endings force a late
 * refusal: "!" breaks most anchored patterns at the very end, and the line break also stops a "."
 * that would accept "!".
 */
const HARD_TEXTS = [
  ...[
    'a',
    '1',
    ' ',
    '.',
    '-',
    '<',
    '/',
    '&',
    'a.',
    'a-',
    'a ',
    'ab.',
    ' .',
    '<a',
    '/a',
    '-tenders',
  ].map((piece) => repeated(piece)),
  ...['a', 'a.', 'a-', 'ab.', 'ab.ab-'].map((piece) => repeated(piece, 'a@a')),
  ...['a', 'a.', 'a-', 'ab.'].map((piece) => repeated(piece, 'http://a')),
  ...['a', '-city', '-sectors', 'a/', '%'].map((piece) => repeated(piece, '/all-tenders/')),
].flatMap((text) => [text, `${text}!`, `${text}\n!`]);

// Work that grows with the square of 10,000 characters means some 100 million steps, far more than
// the limit of 10 ms is meant to allow.
test.each(Object.entries(patterns))('%s decides a long text at once', (_, pattern) => {
  for (const text of HARD_TEXTS) {
    // The best of a few runs, since the machine has other things to do.
    const runs = Array.from({ length: 4 }, () => {
      const start = performance.now();
      // Unlike test, replace starts a global pattern from the beginning on each run and takes it
      // through the whole text.
      text.replace(pattern, '');
      return performance.now() - start;
    });
    const took = Math.min(...runs);
    if (took >= 10) throw new Error(`${took} ms for ${JSON.stringify(text.slice(0, 20))}`);
  }
});
