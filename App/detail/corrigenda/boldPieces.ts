import { decoded } from '../../core/decoded';

/**
 * Splits a text at the words between <b> and </b>: every second piece, from the second on, is bold.
 * Any other markup is text.
 */
export const boldPieces = (text: string): readonly string[] =>
  text.split(/<b>(.*?)<\/b>/i).map(decoded);
