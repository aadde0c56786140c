import { decoded } from '../../core/decoded';
import { getSafeTextFromHtml } from './recordHelpers';

/** Text stood on a line of its own before it. */
const LINE_END = /<\/(?:p|div|li|h[1-6]|tr|blockquote)>(?=.)|<br\s*\/?>/gi;

const unmarked = (html: string): string =>
  decoded(getSafeTextFromHtml(html.replace(LINE_END, '\n')));

/** A part of a text that goes on before and after it, for where there are few lines. */
export const pieceOfLine = (html: string): string => unmarked(html).replace(/\s+/g, ' ');

/** The text of a markup, where there is only a line for it. */
export const lineOfText = (html: string): string => pieceOfLine(html).trim();

/** The text of a markup with its lines, of which no more than one in a row is empty. */
export const linesOfText = (html: string): string =>
  unmarked(html)
    .replace(/\n\s*\n/g, '\n\n')
    .trim();
