/*
 * Draws a square backdrop in a single colour, with all its shades made by opacity. Where the two
 * discs overlap, the tint builds up to 1 - 0.9 × 0.88, about 0.21.
 */
import Svg, { Circle, Ellipse, Path } from 'react-native-svg';

/**
 * Both values are required; there is no default size or colour.
 */
interface Props {
  /**
   * Sets width and height alike, so at 200 each of the 100 units is 2 points and the large disc
   * has a radius of 84.
   */
  readonly size: number;
  /**
   * Used for the fills and the strokes alike.
   */
  readonly color: string;
}

/** Light discs with a few sparks around them. */
export const SceneGround = ({ size, color }: Props) => (
  <Svg height={size} viewBox="0 0 100 100" width={size}>
    <Circle cx="50" cy="48" fill={color} fillOpacity={0.1} r="42" />
    <Circle cx="50" cy="48" fill={color} fillOpacity={0.12} r="31" />
    <Ellipse cx="50" cy="93" fill={color} fillOpacity={0.14} rx="26" ry="3" />
    <Circle cx="9" cy="30" fill={color} fillOpacity={0.45} r="2.2" />
    <Circle
      cx="88"
      cy="17"
      fill="none"
      r="3"
      stroke={color}
      strokeOpacity={0.5}
      strokeWidth="1.6"
    />
    <Path
      d="M14 74h7M17.5 70.5v7M93 55h5M95.5 52.5v5"
      stroke={color}
      strokeLinecap="round"
      strokeOpacity={0.5}
      strokeWidth="1.6"
    />
  </Svg>
);
