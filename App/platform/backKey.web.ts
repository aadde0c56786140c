/** Stands above the page in the browser's history, so that its back button comes here first. */
const GUARD = 'back key';

const handlers: (() => boolean)[] = [];

const guard = (): void => {
  if (history.state !== GUARD) history.pushState(GUARD, '');
};

const pressed = (): void => {
  if (history.state === GUARD) return;
  if ([...handlers].reverse().some((goBack) => goBack())) guard();
  else history.back();
};

/** The browser's back button is the back key. */
export const onBackKey = (goBack: () => boolean): (() => void) => {
  if (handlers.length === 0) {
    guard();
    addEventListener('popstate', pressed);
  }
  handlers.push(goBack);
  return () => {
    handlers.splice(handlers.indexOf(goBack), 1);
    if (handlers.length === 0) removeEventListener('popstate', pressed);
  };
};
