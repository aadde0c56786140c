import Svg, { Path } from 'react-native-svg';
import { Colors } from '../Themes/Colors';
import type { PictureProps } from './Drawing';
import { RING, TICK } from './logoPaths';

const LINE = {
  fill: 'none',
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
  strokeWidth: 2.6,
} as const;

/** The product's mark, in its own two colours unless one is asked for. */
export const LogoMark = ({ width, height, fill }: PictureProps) => (
  <Svg height={height} viewBox="0 0 20 20" width={width}>
    <Path {...LINE} d={RING} stroke={fill ?? Colors.accentBlue} />
    <Path {...LINE} d={TICK} stroke={fill ?? Colors.lightGreen} />
  </Svg>
);
