import type { View } from 'react-native';

/** A control that had the focus, and what stood around it at each level, from the inside out. */
interface Place {
  readonly control: HTMLElement;
  readonly levels: readonly { readonly parent: Element; readonly before: Element | null }[];
}

const CONTROLS = 'button, input, select, textarea, a[href], iframe, [tabindex="0"]';

/** The search bar covers what it finds as long as it has the focus. */
const SEARCH_BAR = 'input[role="combobox"]';

/**
 * Lies on the control itself: around it, a neighbour or the edge of the screen would cut it off. A
 * dark ring with a light one inside shows on every ground. Styles of their own outweigh it.
 */
const RING = `:where(:focus-visible:not(input, textarea)) {
  outline: 2px solid #16325C; outline-offset: -2px; box-shadow: inset 0 0 0 4px #FFFFFF
}`;

const TEXT_FIELD = 'input:not([role="combobox"])';
const SUGGESTION = '[role="menuitem"]';

/** The last place of the focus on the page, and in each dialog over it. */
let places = new WeakMap<Element, Place>();
/** What led to other controls in its place, for the way back to it. */
let left: readonly { readonly parent: Element; readonly name: string }[] = [];
/** The part of a page that was asked for. Its own frame shows that it has the focus. */
let ledTo: HTMLElement | undefined;
/** Whoever points at things finds the next one without help. */
let isByKeys = false;
/** Whether the control gets the focus back as soon as it can have it. */
let isOwed = false;
let frame = 0;

const isOff = (control: Element): boolean => control.matches(':disabled, [aria-disabled="true"]');
const isSeen = (element: Element): boolean =>
  element.isConnected && element.checkVisibility({ visibilityProperty: true });

const layerOf = (element: Element): Element => element.closest('dialog') ?? document.body;
const topLayer = (): Element =>
  [...document.querySelectorAll('dialog[open]')].at(-1) ?? document.body;

/** Without those within it. */
const follows = (element: Element, control: Element): boolean =>
  element.compareDocumentPosition(control) === Node.DOCUMENT_POSITION_FOLLOWING;

const placeOf = (control: HTMLElement): Place => {
  const levels: { parent: Element; before: Element | null }[] = [];
  for (let node: Element = control; node.parentElement; node = node.parentElement) {
    levels.push({ parent: node.parentElement, before: node.previousElementSibling });
  }
  return { control, levels };
};

const controlsIn = (area: Element): readonly HTMLElement[] =>
  [...area.querySelectorAll<HTMLElement>(CONTROLS)].filter(
    (control) => control.tabIndex >= 0 && !isOff(control) && isSeen(control),
  );

/** How many are chosen or left changes while one is away. */
const nameOf = (control: Element): string =>
  (control.getAttribute('aria-label') ?? control.textContent ?? '').replace(/[\d\s(),]+/g, '');

/** What led to the controls that have gone from there, if it is back; else this one is noted. */
const wayBack = ({ control, levels }: Place): HTMLElement | undefined => {
  const parent = levels.find((level) => isSeen(level.parent))?.parent;
  if (!parent) return undefined;
  const names = left.filter((step) => step.parent === parent).map(({ name }) => name);
  const back = controlsIn(parent).findLast((one) => names.includes(nameOf(one)));
  if (!back)
    left = [...left.filter((step) => isSeen(step.parent)), { parent, name: nameOf(control) }];
  return back;
};

/** What stands now where the control stood or, with nothing left there, the first in the layer. */
const nextTo = ({ levels }: Place, layer: Element): HTMLElement | undefined => {
  const controls = controlsIn(layer);
  for (const { parent, before } of levels) {
    if (!isSeen(parent)) continue;
    const next = before?.isConnected
      ? controls.find((control) => follows(before, control))
      : controls.find((control) => parent.contains(control));
    if (next) return next;
  }
  return controls[0];
};

/** A page that jumped would take away what is being read; the next press of Tab leads there. */
const focusInView = (control: HTMLElement | undefined): void => {
  const { top = -1, bottom = 0 } = control?.getBoundingClientRect() ?? {};
  if (top >= 0 && bottom <= innerHeight) control?.focus({ preventScroll: true });
};

/** What follows a field and the list of what it suggests, which the arrow keys go through. */
const afterList = (control: Element): HTMLElement | undefined => {
  const layer = layerOf(control);
  const isList = control.matches(SUGGESTION) || layer.querySelector(SUGGESTION) !== null;
  const field = places.get(layer)?.control;
  return isList && field?.matches(TEXT_FIELD)
    ? controlsIn(layer).find((next) => follows(field, next) && !next.matches(SUGGESTION))
    : undefined;
};

/** The first thing on show that a search may have found. */
const firstFound = (): HTMLElement | undefined =>
  [...document.querySelectorAll('[role="main"]')].flatMap(controlsIn)[0];

const look = (): void => {
  frame = 0;
  const { activeElement: focused, body } = document;
  if (focused && focused !== body) {
    // A screen or a dialog that has opened has no frame of its own to show the focus.
    const isBox = focused instanceof HTMLElement && focused.tabIndex < 0 && focused !== ledTo;
    if (isBox) focusInView(controlsIn(focused)[0]);
    return;
  }
  const layer = topLayer();
  const place = places.get(layer);
  if (!place) return;
  const { control } = place;
  if (!isSeen(control)) focusInView(wayBack(place) ?? nextTo(place, layer));
  // A busy button keeps the focus, so this one has done its work.
  else if (isOff(control) && control.matches('button')) focusInView(nextTo(place, layer));
  // A field that is saved gets the focus back; one that Escape has left doesn't.
  else if (isOff(control)) isOwed = true;
  else if (isOwed) focusInView(control.matches(SEARCH_BAR) ? firstFound() : control);
};

/** The browser takes the focus from what has gone only when it draws. */
const lookSoon = (): void => {
  if (isByKeys && !frame) frame = requestAnimationFrame(() => requestAnimationFrame(look));
};

const took = ({ target }: FocusEvent): void => {
  // A screen or a dialog takes it only until somebody presses Tab.
  if (!(target instanceof HTMLElement) || target.tabIndex < 0) return;
  // It goes with its list as soon as it is chosen, and the typing goes on in the field.
  if (target.matches(SUGGESTION)) {
    isOwed = true;
    return;
  }
  const layer = layerOf(target);
  // Who is back at a control has no way to it left.
  left = left.filter(({ name }) => name !== nameOf(target));
  // The toolkit may take it from the same field a second time.
  if (places.get(layer)?.control !== target) isOwed = false;
  places.set(layer, placeOf(target));
};

const pressed = (event: KeyboardEvent): void => {
  const { key, target } = event;
  if (key === 'Tab' || key.startsWith('Arrow')) isByKeys = true;
  if (key === 'Escape') isOwed = false;
  if (key === 'Tab' && !event.shiftKey && target instanceof Element) {
    const next = afterList(target);
    if (next) event.preventDefault();
    next?.focus();
  }
  // The toolkit leaves a field with the enter key, as that closes the keyboard of a phone.
  if (key !== 'Enter' || !(target instanceof HTMLInputElement)) return;
  isOwed = true;
  lookSoon();
};

/** Leads into a part of the page, to which the page scrolls by itself. */
export const leadFocus = (part?: View | null): void => {
  if (!isByKeys || !(part instanceof HTMLElement)) return;
  ledTo = part;
  part.tabIndex = -1;
  part.focus({ preventScroll: true });
};

/** A field may be left, and what slides in may stand, without another change of the page. */
const QUIET_CHANGES = ['focusout', 'transitionend', 'animationend'];

const pointed = (): void => {
  isByKeys = false;
};

/**
 * Who works with the keyboard alone never loses their place: when what has the focus goes, with a
 * press or a reply, the focus goes to what takes its place. Gives the step that ends it.
 */
export const keepFocus = (): (() => void) => {
  const ring = new CSSStyleSheet();
  ring.replaceSync(RING);
  document.adoptedStyleSheets.push(ring);
  const changes = new MutationObserver(lookSoon);
  changes.observe(document.body, {
    subtree: true,
    childList: true,
    attributeFilter: ['disabled', 'aria-disabled', 'class', 'style'],
  });
  for (const change of QUIET_CHANGES) addEventListener(change, lookSoon);
  addEventListener('focusin', took);
  addEventListener('keydown', pressed, { capture: true });
  addEventListener('pointerdown', pointed, { capture: true });
  return () => {
    document.adoptedStyleSheets = document.adoptedStyleSheets.filter((sheet) => sheet !== ring);
    changes.disconnect();
    places = new WeakMap();
    for (const change of QUIET_CHANGES) removeEventListener(change, lookSoon);
    removeEventListener('focusin', took);
    removeEventListener('keydown', pressed, { capture: true });
    removeEventListener('pointerdown', pointed, { capture: true });
  };
};
