/*
 * Checks foldTexts at a length of 190: what is cut, how markup and blank lines are read, and how a
 * translation is labelled.
 */
import { foldTexts } from './foldText';

const letters = (count: number) => 'x'.repeat(count);

// In the long translation, the first 190 characters are 189 letters and a space, which is trimmed
// before the ellipsis.
test.each([
  ['a text that just fits', { text: letters(190) }, [letters(190)], false],
  ['one letter more', { text: letters(191) }, [`${letters(190)}…`], true],
  ['markup', { text: '<p>Repair of <b>roads</b></p>' }, ['Repair of roads'], false],
  [
    'a long translation of a short text',
    { text: 'Kurz', translatedText: `${letters(189)} and more` },
    ['Original: Kurz', `Translated: ${letters(189)}…`],
    true,
  ],
  [
    'what a web page held',
    { text: '\n\n<p>Pipes &lt; 5&nbsp;m</p>\n\n\n<p>and > 2 m</p>' },
    ['Pipes < 5 m\n\nand > 2 m'],
    false,
  ],
  ['nothing', {}, [''], false],
])('folds %s', (_, texts, paragraphs, isFolded) => {
  expect(foldTexts(texts, 190)).toEqual({ paragraphs, isFolded });
});
