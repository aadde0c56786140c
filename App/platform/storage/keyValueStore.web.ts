/**
 * Keeps texts and flags in the browser's localStorage, where a flag is stored as the text "true"
 * or "false" and a missing one reads as false.
 */
export const getText = (key: string): string | undefined => localStorage.getItem(key) ?? undefined;
export const setText = (key: string, value: string): void => localStorage.setItem(key, value);
export const getFlag = (key: string): boolean => localStorage.getItem(key) === 'true';
export const setFlag = (key: string, value: boolean): void =>
  localStorage.setItem(key, String(value));
export const remove = (key: string): void => localStorage.removeItem(key);
