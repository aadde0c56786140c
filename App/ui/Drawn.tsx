/*
 * Turns an entry of the drawing tables into views, choosing by the key that the entry carries:
 * `line`, `picture`, `symbol` or `scene`. Lines and pictures get the width and height as asked,
 * while discs and scenes are fitted into a square. Entries hold functions that return a component,
 * and these are called during render.
 */
import type { ReactNode } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Disc, Drawing, Line, Scene } from '../Images/Drawing';
import { SceneGround } from '../Images/SceneGround';
import { Colors } from '../Themes/Colors';

export interface DrawnProps {
  readonly width: number;
  /**
   * Left out, it equals the width.
   */
  readonly height?: number;
  /** The colour of a drawing that has none of its own. */
  readonly fill?: ColorValue;
  readonly style?: StyleProp<ViewStyle>;
}

interface SquareProps {
  readonly size: number;
  /**
   * Without it the circle has no ground, as in a scene, which lays its own.
   */
  readonly color?: string;
  readonly children: ReactNode;
}

/** The largest square in the asked box, and in its middle the drawing. */
const Round = ({ size, color, children }: SquareProps) => (
  <View
    style={[
      styles.centred,
      { width: size, height: size, borderRadius: size / 2, backgroundColor: color },
    ]}
  >
    {children}
  </View>
);

/**
 * The symbol gets 0.54 of the disc: 27 on a disc of 50.
 */
const DiscDrawing = ({ drawing, size }: { readonly drawing: Disc; readonly size: number }) => {
  const Sketch = drawing.symbol();
  return (
    <Round color={drawing.disc} size={size}>
      <Sketch color={drawing.color} size={0.54 * size} />
    </Round>
  );
};

/**
 * All sizes are shares of the square, so the scene scales as a whole: at 100 the sketch gets 36,
 * the badge's disc 24 and its symbol 15. The ground comes first and is placed absolutely, so it
 * lies behind the sketch and takes no room from it.
 */
const SceneDrawing = ({ drawing, size }: { readonly drawing: Scene; readonly size: number }) => {
  const { color } = drawing;
  const Sketch = drawing.scene();
  const Badge = drawing.badge();
  return (
    <Round size={size}>
      <View style={StyleSheet.absoluteFill}>
        <SceneGround color={color} size={size} />
      </View>
      <Sketch color={color} size={0.36 * size} />
      <View style={styles.badge}>
        <Round color={color} size={0.24 * size}>
          <Badge color={Colors.white} size={0.15 * size} strokeWidth={3} />
        </Round>
      </View>
    </Round>
  );
};

/** In a browser the drawing is an element of the page, which knows plain styles only. */
const RIGID = { flexShrink: 0 };

const LineDrawing = ({
  drawing,
  fill = Colors.darkSlateBlue,
  style,
  ...size
}: DrawnProps & { readonly drawing: Line }) => {
  // The entry's own colour wins over `fill`. A `fill` passed on as undefined still gets the
  // default above.
  const Sketch = drawing.line();
  const color = drawing.color ?? fill;
  const line = (
    <Sketch
      aria-hidden
      color={color}
      fill={drawing.isSolid ? color : 'none'}
      style={RIGID}
      viewBox={drawing.viewBox ?? '0 0 24 24'}
      {...size}
    />
  );
  // The caller's style goes on a view around the line; without a style that view is spared.
  return style ? <View style={style}>{line}</View> : line;
};

/** Draws one entry of the icon set or the image table; screen readers pass over it. */
export const Drawn = ({
  drawing,
  width,
  height = width,
  fill,
  style,
}: DrawnProps & { readonly drawing: Drawing }) => {
  if ('line' in drawing) {
    return (
      <LineDrawing drawing={drawing} fill={fill} height={height} style={style} width={width} />
    );
  }
  // A box of 80 by 50 gives 50, which leaves 15 free on either side.
  const size = Math.min(width, height);
  const Picture = 'picture' in drawing ? drawing.picture() : undefined;
  return (
    <View aria-hidden style={[styles.centred, { width, height }, style]}>
      {Picture && <Picture fill={fill} height={height} width={width} />}
      {'symbol' in drawing && <DiscDrawing drawing={drawing} size={size} />}
      {'scene' in drawing && <SceneDrawing drawing={drawing} size={size} />}
    </View>
  );
};

/**
 * The badge's offsets are percentages, so it keeps its place at any size.
 */
const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  badge: { position: 'absolute', right: '10%', bottom: '12%' },
});
