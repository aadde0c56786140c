import { linesOfText } from '../../tenders/records/markupTexts';

interface Texts {
  readonly text?: string;
  /** Empty when there is none. */
  readonly translatedText?: string;
}

interface FoldedTexts {
  readonly paragraphs: readonly string[];
  readonly isFolded: boolean;
}

export const fold = (text: string, length: number): string =>
  text.length > length ? `${text.slice(0, length).trim()}…` : text;

/** The text and its translation, each cut to a length that is quickly read. */
export const foldTexts = (
  { text = '', translatedText = '' }: Texts,
  length: number,
): FoldedTexts => {
  const original = linesOfText(text);
  const translation = linesOfText(translatedText);
  return {
    paragraphs: translation
      ? [`Original: ${fold(original, length)}`, `Translated: ${fold(translation, length)}`]
      : [fold(original, length)],
    isFolded: Math.max(original.length, translation.length) > length,
  };
};
