export const CONTROLS = 'button, input, select, textarea, a[href], [tabindex="0"]';

const canHaveFocus = (control: HTMLElement): boolean =>
  control.isConnected &&
  control.tabIndex >= 0 &&
  !control.matches(':disabled, [aria-disabled="true"]') &&
  control.checkVisibility({ visibilityProperty: true });

/** Nothing once a finger or a mouse is used: they find the next control by themselves. */
let lastKey: string | undefined = '';
let lastKeyAt = 0;

/** Whether a user of the keyboard has lost their place on the page. */
export const isLost = (): boolean =>
  lastKey !== undefined && globalThis.document?.activeElement?.tagName === 'BODY';

/** Whether a page that moves follows the focus of the keyboard, which needs all that it can reach. */
export const isMovedByKeys = (): boolean => Boolean(lastKey);

export const restedFromKeysMs = (): number => Date.now() - lastKeyAt;

/** Whether a button of the mouse is held down: what moves away under it misses the press. */
export const isPressing = (): boolean => document.querySelector(':active') !== null;

/** Where a control stands. The browser keeps the place when the control goes. */
export const placeOf = (control: Element): Range => {
  const place = document.createRange();
  place.selectNode(control);
  return place;
};

/**
 * Gives the focus to what stands at a place now or, at the end of a row, to what stands before it;
 * also to that if a text field comes next, which asks for something else.
 */
export const goOnFrom = (place: Range): void => {
  const controls = [...document.querySelectorAll<HTMLElement>(CONTROLS)].filter(canHaveFocus);
  let area: Node | null = place.startContainer;
  for (; isLost() && document.body.contains(area); area = area?.parentNode ?? null) {
    const near = controls.filter((control) => area?.contains(control));
    const next = near.find((control) => place.comparePoint(control, 0) > 0);
    const before = near.findLast((control) => place.comparePoint(control, 0) < 0);
    (next?.matches(':read-write') ? (before ?? next) : (next ?? before))?.focus();
  }
};

const pressed = (event: KeyboardEvent | PointerEvent): void => {
  lastKey = 'key' in event ? event.key : undefined;
  if (lastKey) lastKeyAt = Date.now();
};

const left = ({ target, relatedTarget }: FocusEvent): void => {
  if (relatedTarget || !(target instanceof HTMLElement)) return;
  const place = placeOf(target);
  // What takes its place may want the focus for itself.
  setTimeout(() => {
    if (!canHaveFocus(target)) goOnFrom(place);
    // The app leaves a text field that takes an entry so that a phone's keyboard goes. One that was left
    // in any other way, such as by going back, would open again.
    else if (isLost() && lastKey === 'Enter') target.focus();
  });
};

/**
 * A user who uses the keyboard goes on where they were when what had the focus goes, such as a
 * removed chip. Gives the step that ends it.
 */
export const keepFocus = (): (() => void) => {
  addEventListener('keydown', pressed, { capture: true });
  addEventListener('pointerdown', pressed, { capture: true });
  addEventListener('focusout', left);
  return () => {
    removeEventListener('keydown', pressed, { capture: true });
    removeEventListener('pointerdown', pressed, { capture: true });
    removeEventListener('focusout', left);
  };
};
