import type { IWhiteList } from 'xss';

/** What a text editor makes of a description, and nothing that loads, runs or covers the app. */
const ALLOWED: IWhiteList = {
  a: ['href'],
  ...Object.fromEntries(
    [
      ...['b', 'strong', 'i', 'em', 'u', 's', 'sub', 'sup', 'span', 'br', 'hr'],
      ...['p', 'div', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6', 'blockquote', 'pre', 'code'],
      ...['ul', 'ol', 'li', 'table', 'thead', 'tbody', 'tr'],
    ].map((tag) => [tag, []]),
  ),
  td: ['colspan', 'rowspan'],
  th: ['colspan', 'rowspan'],
};

/** A "<" of the text itself, such as in "a < b", which would take what follows for a tag. */
const PLAIN_LESS_THAN = /<(?![a-z/!])/gi;

/** Leaves the text and its plain formatting of markup that others have written. */
export const cleanMarkup = (markup: string): string => {
  // Read when the first markup is shown, not when the app starts.
  const xss: typeof import('xss') = require('xss');
  return xss.filterXSS(markup.replace(PLAIN_LESS_THAN, '&lt;'), {
    whiteList: ALLOWED,
    stripIgnoreTag: true,
    stripIgnoreTagBody: ['script', 'style', 'title', 'iframe', 'object', 'noscript', 'template'],
  });
};
