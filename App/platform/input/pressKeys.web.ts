/** What each key presses that neither the browser nor the toolkit sees to. */
const PRESSED_BY: { readonly [key: string]: string | undefined } = {
  // The browser opens only links with an address.
  Enter: '[role="link"]:not([href])',
  // The toolkit takes the space bar for buttons alone; elsewhere the page would scroll.
  ' ': ['checkbox', 'radio', 'tab', 'menuitem'].map((role) => `div[role="${role}"]`).join(),
};

const STEPS: { readonly [key: string]: 1 | -1 | undefined } = {
  ArrowRight: 1,
  ArrowDown: 1,
  ArrowLeft: -1,
  ArrowUp: -1,
};

const GROUP = '[role="radiogroup"], [role="tablist"], [role="menu"]';

/** The choice or tab beside one; after the last comes the first. */
const besideOf = (one: HTMLElement, step: 1 | -1): HTMLElement | undefined => {
  const role = one.getAttribute('role');
  const all = one
    .closest(GROUP)
    ?.querySelectorAll<HTMLElement>(`[role="${role}"]:not([aria-disabled="true"])`);
  const group = [...(all ?? [])];
  const place = group.indexOf(one);
  return place < 0 ? undefined : group.at((place + step) % group.length);
};

/** The first thing that a text field suggests; the search bar sees to its own rows. */
const suggestionOf = (field: HTMLElement): HTMLElement | null | undefined =>
  field.matches('input:not([role="combobox"])')
    ? (field.closest('dialog') ?? document).querySelector<HTMLElement>('[role="menuitem"]')
    : undefined;

const nextOf = (control: HTMLElement, key: string): HTMLElement | null | undefined => {
  const step = STEPS[key];
  if (!step) return undefined;
  return besideOf(control, step) ?? (key === 'ArrowDown' ? suggestionOf(control) : undefined);
};

/** What had the focus when the key went down. */
let pressedFirst: EventTarget | null = null;

/** Those that change a closed menu in some browsers, which would choose each entry on the way. */
const MENU_KEYS = /^(Arrow.+|Page.+|Home|End)$/;

const opensMenu = ({ key, target, ctrlKey, altKey, metaKey }: KeyboardEvent): boolean => {
  if (ctrlKey || altKey || metaKey || !MENU_KEYS.test(key)) return false;
  if (!(target instanceof HTMLSelectElement) || !target.showPicker) return false;
  target.showPicker();
  return true;
};

const typed = (event: KeyboardEvent): void => {
  if (opensMenu(event)) {
    event.preventDefault();
    return;
  }
  const { key, repeat, target } = event;
  const next = target instanceof HTMLElement && nextOf(target, key);
  if (next) {
    event.preventDefault();
    next.focus();
    return;
  }
  const pressed = PRESSED_BY[key];
  if (!repeat) pressedFirst = target;
  if (!pressed || !(target instanceof HTMLElement)) return;
  const isOurs = target.matches(pressed);
  // A key that is held down must not press what comes next, too.
  if (!isOurs && target === pressedFirst) return;
  event.preventDefault();
  event.stopPropagation();
  if (!repeat) target.click();
};

/**
 * The enter key opens the link that has the focus, the space bar presses the choice or tab, and the
 * arrows go on to the next of them, from a text field to what it suggests, and into a menu.
 * Gives the step that ends it.
 */
export const pressByKeys = (): (() => void) => {
  addEventListener('keydown', typed, { capture: true });
  return () => removeEventListener('keydown', typed, { capture: true });
};
