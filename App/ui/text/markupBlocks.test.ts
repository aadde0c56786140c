/*
 * Parses short pieces of markup and compares the blocks as strings, one for each block, with its
 * mark and runs parted by bars.
 */
import { markupBlocks } from './markupBlocks';

/** The lines as they are read, with the looks of their runs. */
const read = (html: string) =>
  markupBlocks(html).map(({ runs, mark }) =>
    [
      mark,
      ...runs.map(({ text, style }) => {
        // A flag shows as its name and a link as its address, so bold and italic together read
        // "now[isBold,isItalic]".
        const looks = Object.entries(style).map(([name, value]) => (value === true ? name : value));
        return looks.length > 0 ? `${text}[${looks}]` : text;
      }),
    ]
      .filter(Boolean)
      .join('|'),
  );

// Text outside of any tag still makes a block, and so does a tag that is never closed: the end of
// the input ends the last block.
test.each([
  [
    '<p>Road <strong>works, <em>now</em></strong></p><h2>Site</h2>A &amp; B&nbsp;&lt;5',
    ['Road |works, [isBold]|now[isBold,isItalic]', 'Site[isBold]', 'A & B <5'],
  ],
  [
    '<ol><li>Masons</li><li>Helpers</li></ol><ul><li>Food</li></ul><p>Soon</p>',
    ['1.|Masons', '2.|Helpers', '•|Food', 'Soon'],
  ],
  [
    '<a href="https://a.in" onclick="x()">More</a><a href="jav&#x09;ascript:x()">Less</a>',
    ['More[https://a.in]|Less'],
  ],
  ['Pipes<script>steal()</script><img src=x onerror=steal()><style>p{}</style>', ['Pipes']],
  ['<p>Pipes <b>for', ['Pipes |for[isBold]']],
])('%s', (html, lines) => {
  expect(read(html)).toEqual(lines);
});
