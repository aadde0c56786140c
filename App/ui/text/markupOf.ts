const SIGNS = new Map([
  ['&', '&amp;'],
  ['<', '&lt;'],
  ['>', '&gt;'],
]);

/** A text as it stands between tags. */
export const escaped = (text: string): string =>
  text.replace(/[&<>]/g, (sign) => SIGNS.get(sign) ?? sign);

/** Of several blanks markup shows one, unless the others are of the kind that stays. */
export const markupOf = (text: string): string =>
  `<p>${escaped(text).replace(/(?<= ) /g, '\u00a0')}</p>`;
