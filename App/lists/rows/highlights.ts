import { lineOfText } from '../../tenders/records/lineOfText';

/** More than two lines hold. */
const SHOWN_LENGTH = 300;

const MARKED_WORD = /<mark>([^\s<]+)<\/mark>/;

/**
 * Cuts a description into what a search didn't find and the words that it found, by turns: each
 * second piece is a found word. A find of several words stays plain.
 */
export const highlightedPieces = (html: string): readonly string[] =>
  html.slice(0, SHOWN_LENGTH).split(MARKED_WORD).map(lineOfText);
