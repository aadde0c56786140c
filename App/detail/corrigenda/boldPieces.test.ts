/*
 * Odd-indexed pieces are the bold ones, so empty pieces at the edges must stay. Escaped tags
 * remain text because decoding follows the split.
 */
import { boldPieces } from './boldPieces';

test.each([
  ['Due <b>today</b>, not <B>tomorrow</B>.', ['Due ', 'today', ', not ', 'tomorrow', '.']],
  ['<b>All bold</b>', ['', 'All bold', '']],
  ['plain', ['plain']],
  ['&lt;b&gt;A&amp;B&lt;/b&gt; <b>R&amp;D</b>', ['<b>A&B</b> ', 'R&D', '']],
  ['<b>never closed', ['<b>never closed']],
  ['<b>two\nlines</b>', ['<b>two\nlines</b>']],
  ['<b class="x">styled</b>', ['<b class="x">styled</b>']],
])('%j', (text, pieces) => {
  expect(boldPieces(text)).toEqual(pieces);
});
