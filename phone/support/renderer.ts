import type { View } from './view';

type Props = View['props'];
type Mutable<Type> = { -readonly [Key in keyof Type]: Type[Key] };
type Measured = (...numbers: number[]) => void;

/** React names only the properties that change; null takes one back. */
const changed = (old: Props, news?: Props | null): Props =>
  Object.fromEntries(Object.entries({ ...old, ...news }).filter(([, value]) => value != null));

/** How the app learns where its views lie. */
export const measuring = {
  measure: ({ place }: View, done: Measured) =>
    setTimeout(() => done(0, 0, place.width, place.height, place.x, place.y)),
  measureInWindow: ({ place }: View, done: Measured) =>
    setTimeout(() => done(place.x, place.y, place.width, place.height)),
  measureLayout: ({ place }: View, other: View, _failed: () => void, done: Measured) =>
    done(place.x - other.place.x, place.y - other.place.y, place.width, place.height),
  getBoundingClientRect: ({ place }: View) => [place.x, place.y, place.width, place.height],
  linkRootNode: () => ({}),
};

/**
 * What React's renderer calls to draw: React Native's "Fabric", which is C++ on a phone. Hands on
 * the views of the whole app after each change.
 */
export const createRenderer = (onDrawn: (roots: readonly View[]) => void) => {
  let dispatch: (handle: unknown, event: string, payload: object) => void = () => {};

  const manager = {
    createNode: (tag: number, kind: string, _root: number, props: Props, handle: unknown): View => {
      const place = { x: 0, y: 0, width: 0, height: 0 };
      return { tag, kind, handle, props: changed({}, props), children: [], place };
    },
    cloneNode: (view: View): View => ({ ...view }),
    cloneNodeWithNewChildren: (view: View): View => ({ ...view, children: [] }),
    cloneNodeWithNewProps: (view: View, props: Props): View => ({
      ...view,
      props: changed(view.props, props),
    }),
    cloneNodeWithNewChildrenAndProps: (view: View, props: Props): View => ({
      ...view,
      props: changed(view.props, props),
      children: [],
    }),
    appendChild: (parent: Mutable<View>, child: View): View => {
      parent.children = [...parent.children, child];
      return parent;
    },
    createChildSet: (): View[] => [],
    appendChildToSet: (set: View[], child: View) => set.push(child),
    completeRoot: (_surface: number, roots: readonly View[]) => onDrawn(roots),
    registerEventHandler: (handler: typeof dispatch) => {
      dispatch = handler;
    },

    ...measuring,
    dispatchCommand: () => {},
    // Commands to a view of that number are left out, too.
    findShadowNodeByTag_DEPRECATED: () => null,
    setNativeProps: () => {},
    sendAccessibilityEvent: () => {},
    setIsJSResponder: () => {},
    configureNextLayoutAnimation: () => {},
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_getCurrentEventPriority: () => 32,
  };

  return {
    manager,
    /** Tells React what happened to a view. */
    send: ({ tag, handle }: View, event: string, payload?: object): void =>
      dispatch(handle, event, { target: tag, ...payload }),
  };
};
