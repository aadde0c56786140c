import { getSafeTextFromHtml } from './recordHelpers';

/** Text stood on a line of its own before it. */
const LINE_END = /<\/(?:p|div|li|h[1-6]|tr|blockquote)>(?=.)|<br\s*\/?>/gi;

const SIGNS = new Map([
  ['&amp;', '&'],
  ['&lt;', '<'],
  ['&gt;', '>'],
  ['&quot;', '"'],
  ['&#39;', "'"],
  ['&nbsp;', ' '],
]);
const SIGN = new RegExp([...SIGNS.keys()].join('|'), 'g');

/** The text of a markup, where there is only a line for it. */
export const lineOfText = (html: string): string =>
  getSafeTextFromHtml(html.replace(LINE_END, ' ')).replace(SIGN, (sign) => SIGNS.get(sign) ?? sign);
