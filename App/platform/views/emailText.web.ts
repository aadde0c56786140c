import { createElement, type ReactNode } from 'react';

/** Browsers let it be copied, and an invisible character would go along. */
export const emailText = (address: string): ReactNode => {
  const [name, ...host] = address.split(/(?=@)/);
  return [name, createElement('wbr', { key: 'wbr' }), ...host];
};
