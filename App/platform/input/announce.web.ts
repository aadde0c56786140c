/** A screen reader has to know the region before it changes, and reads it at its leisure. */
const KNOWN_AFTER_MS = 100;
const READ_AFTER_MS = 5000;

const HIDDEN =
  'position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';

export const announce = (text: string): void => {
  const region = globalThis.document?.createElement('div');
  if (!region) return;
  region.ariaLive = 'polite';
  region.style.cssText = HIDDEN;
  // An open dialog silences all behind it.
  ([...document.querySelectorAll('dialog[open]')].at(-1) ?? document.body).append(region);
  setTimeout(() => region.append(text), KNOWN_AFTER_MS);
  setTimeout(() => region.remove(), READ_AFTER_MS);
};
