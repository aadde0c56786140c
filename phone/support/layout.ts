import {
  Align,
  Display,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  loadYoga,
  type MeasureFunction,
  MeasureMode,
  type Node,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout/load';
import type { Phone } from './phones';
import {
  isDrawing,
  isField,
  isModal,
  isRawText,
  isScreen,
  isSpinner,
  isText,
  type Place,
  textOf,
  type View,
} from './view';

const WORDS: Readonly<Record<string, object>> = {
  AlignItems: Align,
  AlignSelf: Align,
  AlignContent: Align,
  JustifyContent: Justify,
  FlexDirection,
  FlexWrap: Wrap,
  PositionType,
  Display,
  Overflow,
};
const PLAIN = /^(Flex(Grow|Shrink|Basis)?|AspectRatio|(Min|Max)?(Width|Height))$/;
const EDGED =
  /^(Padding|Margin|Border|Position)(Left|Top|Right|Bottom|Start|End|Horizontal|Vertical|)$/;

/** The name of a style as the engine has it in its setters. */
const engineName = (style: string): string => {
  if (style === 'position') return 'PositionType';
  if (style === 'inset') return 'Position';
  const name = style.charAt(0).toUpperCase() + style.slice(1);
  return name in Edge ? `Position${name}` : name.replace(/^(Border\w*)Width$/, '$1');
};

const applyStyle = (node: Node, style: string, value: unknown): void => {
  // Some components have properties of the same names, such as the edges that they leave free.
  if (typeof value === 'boolean') return;
  const set = (name: string, ...values: unknown[]) =>
    Reflect.get(node, `set${name}`).apply(node, values);
  const name = engineName(style);
  const [, edged, edge] = EDGED.exec(name) ?? [];
  if (WORDS[name]) {
    const word = String(value).replaceAll('-', '').toLowerCase();
    const found = Object.entries(WORDS[name]).find(([key]) => key.toLowerCase() === word);
    if (!found) throw new Error(`Phones don't know the style ${style}: ${value}`);
    set(name, found[1]);
  } else if (edged) set(edged, Reflect.get(Edge, edge || 'All'), value);
  else if (name === 'Gap') set('Gap', Gutter.All, value);
  else if (name === 'RowGap') set('Gap', Gutter.Row, value);
  else if (name === 'ColumnGap') set('Gap', Gutter.Column, value);
  else if (PLAIN.test(name)) set(name, value);
};

/** A letter's usual width and a line's height, in sizes of the font. */
const LETTER = 0.56;
const LINE = 1.21;

/** The first font in it that has the property counts for all of a text. */
const fontValue = (view: View, name: string): number | undefined =>
  (view.props[name] as number | undefined) ??
  view.children.map((child) => fontValue(child, name)).find(Boolean);

/** Estimates the room that a text takes; a phone would measure its letters. */
const measureText = (view: View): MeasureFunction => {
  const size = fontValue(view, 'fontSize') ?? 14;
  const lineHeight = fontValue(view, 'lineHeight') ?? size * LINE;
  const most = Number(view.props.numberOfLines) || Number.POSITIVE_INFINITY;
  const lengths = textOf(view)
    .split('\n')
    .map((line) => Math.ceil(line.length * size * LETTER));
  return (width, mode) => {
    const room = mode === MeasureMode.Undefined ? Number.POSITIVE_INFINITY : Math.max(width, 1);
    const lines = lengths.reduce((sum, length) => sum + Math.max(1, Math.ceil(length / room)), 0);
    return {
      width: mode === MeasureMode.Exactly ? width : Math.min(room, Math.max(...lengths)),
      height: Math.ceil(lineHeight * Math.min(lines, most)),
    };
  };
};

const fill = (node: Node, width: number | '100%', height: number | '100%'): void => {
  node.setPositionType(PositionType.Absolute);
  node.setWidth(width);
  node.setHeight(height);
};

/** A native safe area adds the insets to its own padding, on the edges that it is told. */
const padForInsets = (node: Node, { props }: View, { insets }: Phone): void => {
  const edges = (props.edges ?? {}) as Readonly<Record<string, string>>;
  const pad = (edge: Edge, inset: number, isOn: boolean) =>
    isOn && node.setPadding(edge, inset + (node.getPadding(edge).value || 0));
  pad(Edge.Top, insets.top, edges.top !== 'off');
  pad(Edge.Bottom, insets.bottom, edges.bottom !== 'off');
};

const shiftOf = ({ props }: View, name: string): number =>
  (Array.isArray(props.transform) ? props.transform : []).reduce(
    (sum, step) => sum + (Number(step[name]) || 0),
    0,
  );

interface Moved {
  readonly view: View;
  /** In its parent. */
  readonly layout: Pick<Place, 'x' | 'y' | 'width' | 'height'>;
}

/** Lays views out as a phone does: with the same engine, from the same styles. */
export const createLayout = async (phone: Phone) => {
  const { Node, Config } = await loadYoga();
  const config = Config.create();
  config.setPointScaleFactor(2);
  // React Native keeps the engine's old ways, such as percentages that leave out the parent's padding.
  config.setErrata(Errata.All);

  const build = (view: View): Node => {
    const node = Node.createWithConfig(config);
    for (const [style, value] of Object.entries(view.props)) applyStyle(node, style, value);
    if (isRawText(view)) throw new Error(`Text outside <Text> ends the app: ${view.props.text}`);
    if (isModal(view)) fill(node, phone.width, phone.height);
    if (isScreen(view) || view.kind === 'RNSScreenContentWrapper') fill(node, '100%', '100%');
    if (view.kind === 'RNCSafeAreaView') padForInsets(node, view, phone);
    if (isSpinner(view)) node.setMeasureFunc(() => ({ width: 20, height: 20 }));
    else if (isText(view) || isField(view)) node.setMeasureFunc(measureText(view));
    else if (!isDrawing(view)) {
      for (const [index, child] of view.children.entries()) node.insertChild(build(child), index);
    }
    return node;
  };

  /** Notes where views lie, and gives those that have moved or changed their size. */
  const place = (view: View, node: Node, parent?: View): readonly Moved[] => {
    const { left, top, width, height } = node.getComputedLayout();
    // A modal has a window of its own.
    const origin = parent && !isModal(view) ? parent.place : { x: 0, y: 0 };
    const x = origin.x + left + shiftOf(view, 'translateX');
    const y = origin.y + top + shiftOf(view, 'translateY');
    const old = { ...view.place };
    Object.assign(view.place, { x, y, width, height, parent });
    const isSame = old.x === x && old.y === y && old.width === width && old.height === height;
    const own = isSame ? [] : [{ view, layout: { x: left, y: top, width, height } }];
    const count = node.getChildCount();
    const inside = view.children.slice(0, count);
    return [...own, ...inside.flatMap((child, index) => place(child, node.getChild(index), view))];
  };

  return (roots: readonly View[]): readonly Moved[] => {
    const screen = Node.createWithConfig(config);
    for (const [index, view] of roots.entries()) screen.insertChild(build(view), index);
    screen.calculateLayout(phone.width, phone.height);
    const moved = roots.flatMap((view, index) => place(view, screen.getChild(index)));
    screen.freeRecursive();
    return moved;
  };
};
