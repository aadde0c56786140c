/** Stands above the page in the browser's history, so that its back button comes here first. */
const GUARD = 'back key';

const handlers: (() => boolean)[] = [];

/** Gives the key to whoever opened last, and says whether they had a use for it. */
export const goBack = (): boolean => [...handlers].reverse().some((handler) => handler());

const guard = (): void => {
  if (history.state !== GUARD) history.pushState(GUARD, '');
};

const pressed = (): void => {
  if (history.state === GUARD) return;
  if (goBack()) guard();
  else history.back();
};

const typed = (event: KeyboardEvent): void => {
  // Escape also ends the composing of a letter and closes the browser's own lists.
  if (event.key !== 'Escape' || event.isComposing || event.defaultPrevented) return;
  const { activeElement } = document;
  // On a phone the first press closes the keyboard; what was typed on a screen isn't lost.
  if (activeElement?.matches('input, textarea') && !activeElement.closest('dialog')) {
    if (activeElement instanceof HTMLElement) activeElement.blur();
  } else if (goBack()) event.preventDefault();
};

/** The browser's back button is the back key, and so is Escape on a keyboard. */
export const onBackKey = (handler: () => boolean): (() => void) => {
  if (handlers.length === 0) {
    guard();
    addEventListener('popstate', pressed);
    addEventListener('keydown', typed);
  }
  handlers.push(handler);
  return () => {
    handlers.splice(handlers.indexOf(handler), 1);
    if (handlers.length > 0) return;
    removeEventListener('popstate', pressed);
    removeEventListener('keydown', typed);
  };
};
