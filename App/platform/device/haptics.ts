/** Hears of every touch that a phone could answer with a short buzz. None does; one place decides. */
export const generateHaptic = (_kind?: 'selection' | 'notification'): void => {};
