import Svg, { Circle, Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { Colors } from '../Themes/Colors';
import type { PictureProps } from './Drawing';

/** The gradient of the headers with a few large, light rings. */
export const HeaderGround = ({ width, height }: PictureProps) => (
  <Svg height={height} preserveAspectRatio="xMidYMid slice" viewBox="0 0 400 150" width={width}>
    <Defs>
      <LinearGradient id="ground" x1="0" x2="1" y1="0" y2="0">
        <Stop offset="0" stopColor="#0a7f6b" />
        <Stop offset="1" stopColor="#2b5fd9" />
      </LinearGradient>
    </Defs>
    <Rect fill="url(#ground)" height="150" width="400" />
    <Circle cx="360" cy="10" fill={Colors.white} fillOpacity={0.08} r="90" />
    <Circle cx="360" cy="10" fill={Colors.white} fillOpacity={0.08} r="52" />
    <Circle cx="30" cy="150" fill={Colors.white} fillOpacity={0.08} r="70" />
  </Svg>
);
