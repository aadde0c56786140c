import { decodeHTMLStrict } from 'entities/decode';

/**
 * A text in which the server has written signs as HTML codes, such as "&#8211;", as people read it.
 * To be used once on each text: "&amp;lt;" is about the code, not about the sign.
 */
export const decoded = (text: string): string =>
  text.includes('&') ? decodeHTMLStrict(text).replaceAll('\u00a0', ' ') : text;
