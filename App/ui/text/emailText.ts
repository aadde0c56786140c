/** An e-mail address as text: too long for a line, it breaks before its "@", not within a word. */
export const emailText = (address: string): string => address.replace('@', '\u200B@');
