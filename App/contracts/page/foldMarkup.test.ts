/*
 * Pins down where foldMarkup cuts a text, and that nothing half cut stays before the dots.
 */
import { foldMarkup } from './foldMarkup';

const long = (length: number) => 'x'.repeat(length);

// Example: 187 letters, then a sign; the cut at 190 leaves "&am", which goes too.
test.each([
  ['as long as fits', long(190), long(190)],
  ['longer', long(191), `${long(190)}…`],
  ['cut within a tag', `${long(180)}<a href="https://a.in">b</a>`, `${long(180)}…`],
  ['cut within a sign', `${long(187)}&amp;${long(9)}`, `${long(187)}…`],
  ['cut between paragraphs', `<p>${long(180)}</p><p>${long(9)}</p>`, `<p>${long(180)}…`],
])('a text that is %s', (_, html, text) => {
  expect(foldMarkup(html, false)).toEqual({ text, isFolded: html.length > 190 });
  expect(foldMarkup(html, true)).toEqual({ text: html, isFolded: false });
});
