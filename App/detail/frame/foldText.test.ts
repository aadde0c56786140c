import { foldTexts } from './foldText';

const letters = (count: number) => 'x'.repeat(count);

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
  ['nothing', {}, [''], false],
])('folds %s', (_, texts, paragraphs, isFolded) => {
  expect(foldTexts(texts, 190)).toEqual({ paragraphs, isFolded });
});
