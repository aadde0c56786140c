import {
  allIn,
  isField,
  isModal,
  isScreen,
  isScroller,
  isText,
  nameOf,
  type Place,
  textOf,
  upFrom,
  type View,
} from './view';

/** The least width and height of what fingers have to hit, in points. */
const LEAST = 24;

const centreOf = ({ place }: View) => ({
  x: place.x + place.width / 2,
  y: place.y + place.height / 2,
});

const holds = ({ place }: View, x: number, y: number): boolean =>
  x >= place.x && y >= place.y && x < place.x + place.width && y < place.y + place.height;

const cutsOff = (view: View): boolean =>
  isScroller(view) || !view.place.parent || view.props.overflow === 'hidden';

/** The view that a finger meets there. */
const viewAt = (view: View, x: number, y: number): View | undefined => {
  const { pointerEvents, display } = view.props;
  const isInside = holds(view, x, y);
  if (display === 'none' || pointerEvents === 'none') return undefined;
  if (cutsOff(view) && !isInside) return undefined;
  // What is drawn last lies on top.
  const fromTop = view.children
    .filter((child) => pointerEvents !== 'box-only' && !isModal(child))
    .sort((a, b) => Number(a.props.zIndex ?? 0) - Number(b.props.zIndex ?? 0))
    .reverse();
  for (const child of fromTop) {
    const touched = viewAt(child, x, y);
    if (touched) return touched;
  }
  return isInside && pointerEvents !== 'box-none' ? view : undefined;
};

const isIn = (view: View, outer?: View): boolean =>
  upFrom(view).some(({ tag }) => tag === outer?.tag);

const isVisible = (view: View): boolean =>
  view.place.width > 0 &&
  view.place.height > 0 &&
  upFrom(view).every(({ props }) => props.display !== 'none' && props.opacity !== 0);

const isInSight = (view: View): boolean => {
  const { x, y } = centreOf(view);
  return upFrom(view).every((outer) => !cutsOff(outer) || holds(outer, x, y));
};

/** What answers a tap. Backgrounds that close a sheet do too, but aren't told to screen readers. */
const isControl = ({ props, ...view }: View): boolean =>
  isField({ props, ...view }) || (Boolean(props.onClick) && props.accessible !== false);

/** With the space around it that counts as part of it. */
const sizeOf = ({ place, props }: View): Pick<Place, 'width' | 'height'> => {
  const slop = props.hitSlop ?? 0;
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  }: Partial<DOMRect> = typeof slop === 'number'
    ? { top: slop, right: slop, bottom: slop, left: slop }
    : slop;
  return { width: place.width + left + right, height: place.height + top + bottom };
};

/** What people deal with now: the last modal, else the topmost screen. */
const inFront = (views: readonly View[]): View | undefined =>
  views.filter(isModal).at(-1) ?? views.filter(isScreen).at(-1) ?? views[0];

/** What is wrong with a control; nothing if a finger hits it well. */
const faultOf = (control: View, root: View): string | undefined => {
  const { width, height } = sizeOf(control);
  if (Math.min(width, height) < LEAST) return `is only ${width} × ${height}`;
  if (!isInSight(control))
    return upFrom(control).some(isScroller) ? undefined : 'lies outside of what is shown';
  const { x, y } = centreOf(control);
  const touched = viewAt(root, x, y);
  // What moves when people scroll comes out from under what stays.
  const canScrollAway = upFrom(control).some(
    (outer) => isScroller(outer) && !(touched && isIn(touched, outer)),
  );
  if ((touched && isIn(touched, control)) || canScrollAway) return undefined;
  return `is covered by "${touched ? nameOf(touched) : 'nothing known'}"`;
};

/** Android scrolls only what lies within its parents. */
const hangsOut = (scroller: View): boolean => {
  const { x, y } = centreOf(scroller);
  const [, ...around] = upFrom(scroller);
  const end = around.findIndex(cutsOff);
  return around.slice(0, end).some((outer) => !holds(outer, x, y));
};

/** Where the height follows from the content, phones count what may grow from nothing as nothing. */
const isSqueezed = (view: View): boolean =>
  isText(view) && textOf(view) !== '' && view.place.width > 0 && view.place.height === 0;

/** What is in front and hard or impossible to hit, to scroll or to read. */
export const poorControls = (views: readonly View[]): readonly string[] => {
  const front = inFront(views);
  if (!front) return ['Nothing is drawn'];
  const root = isModal(front) ? front : (upFrom(front).at(-1) ?? front);
  return allIn(front).flatMap((view) => {
    if (isSqueezed(view)) return [`"${nameOf(view)}" has no height`];
    if (!isVisible(view)) return [];
    if (isScroller(view) && hangsOut(view)) return [`"${nameOf(view)}" hangs out of its parent`];
    const fault = isControl(view) && faultOf(view, root);
    return fault ? [`"${nameOf(view)}" ${fault}`] : [];
  });
};

/** On iOS a window presents one modal at a time: a second one beside it is never seen. */
export const hiddenModals = (views: readonly View[]): readonly string[] => {
  const windowOf = (modal: View) => upFrom(modal).slice(1).find(isModal)?.tag;
  const modals = views.filter(isModal);
  return modals.flatMap((modal, index) => {
    const first = modals.slice(0, index).find((other) => windowOf(other) === windowOf(modal));
    return first ? [`iOS never shows "${nameOf(modal)}" beside "${nameOf(first)}"`] : [];
  });
};
