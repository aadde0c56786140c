const SCHEMES = ['http:', 'https:', 'mailto:', 'tel:'];

/** Links into other apps lead nowhere in a browser, and a script is no link. */
export const canOpenLink = async (address: string): Promise<boolean> =>
  URL.canParse(address) && SCHEMES.includes(new URL(address).protocol);

export const openLink = async (address: string): Promise<void> => {
  if (!(await canOpenLink(address))) throw new Error('This link cannot be opened');
  window.open(address, '_blank', 'noopener');
};
