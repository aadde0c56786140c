import type { ReactNode } from 'react';

/** An e-mail address as text: too long for a line, it breaks before its "@", not within a word. */
export const emailText = (address: string): ReactNode => address.replace('@', '\u200B@');
