import { pieceOfLine } from '../../tenders/records/markupTexts';

/** More than two lines hold. */
const SHOWN_LENGTH = 300;

const MARKED_WORD = /<mark>([^\s<]+)<\/mark>/;

/**
 * Cuts a description into what a search didn't find and the words that it found, by turns: each
 * second piece is a found word. A find of several words stays plain.
 */
export const highlightedPieces = (html: string): readonly string[] => {
  const pieces: string[] = [];
  let room = SHOWN_LENGTH;
  for (const part of html.split(MARKED_WORD)) {
    if (room <= 0) break;
    const piece = pieceOfLine(part);
    const shown = (pieces.length ? piece : piece.trimStart()).slice(0, room);
    room -= shown.length;
    pieces.push(shown);
  }
  return pieces;
};
