/** Where a view lies on the screen, and in what. The layout sets it. */
export interface Place {
  x: number;
  y: number;
  width: number;
  height: number;
  parent?: View;
}

/** What React has drawn: one native component. React replaces it by changed copies. */
export interface View {
  readonly tag: number;
  /** The name of the native component, such as "RCTView". */
  readonly kind: string;
  /** React finds the receiver of an event by it. */
  readonly handle: unknown;
  readonly props: Readonly<Record<string, unknown>>;
  readonly children: readonly View[];
  /** All copies share one. */
  readonly place: Place;
}

const kindIs =
  (pattern: RegExp) =>
  ({ kind }: View): boolean =>
    pattern.test(kind);

export const isText = kindIs(/^RCT(Text|Paragraph)$/);
export const isRawText = kindIs(/^RCTRawText$/);
export const isField = kindIs(/TextInput/);
/** What is in an SVG picture has no layout. */
export const isDrawing = kindIs(/^RNSVGSvgView/);
export const isModal = kindIs(/ModalHostView$/);
export const isSpinner = kindIs(/ActivityIndicatorView$|^AndroidProgressBar$/);
export const isScroller = kindIs(/ScrollView$/);
export const isScreen = kindIs(/^RNS(Modal)?Screen$/);

export const textOf = (view: View): string =>
  isRawText(view) ? String(view.props.text) : view.children.map(textOf).join('');

/** What people call it. */
export const nameOf = (view: View): string => {
  const { accessibilityLabel, placeholder } = view.props;
  return String(accessibilityLabel || textOf(view) || placeholder || view.kind).slice(0, 60);
};

/** The view and all in it, in the order in which they are drawn. */
export const allIn = (view: View): readonly View[] => [view, ...view.children.flatMap(allIn)];

/** The view, its parent, and so on up to the root. */
export const upFrom = (view: View): readonly View[] =>
  view.place.parent ? [view, ...upFrom(view.place.parent)] : [view];
