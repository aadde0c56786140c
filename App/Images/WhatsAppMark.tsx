/*
 * Draws an outlined bubble and a filled handset in one colour, which is white unless the caller
 * passes a fill.
 */
import Svg, { Path } from 'react-native-svg';
import { Colors } from '../Themes/Colors';
import type { PictureProps } from './Drawing';

/**
 * Only stroked, so the background shows through. Its corner at y 21.2 plus half the 1.9 stroke
 * reaches 22.15, within the viewBox that ends at 23.
 */
const BUBBLE = 'M12 2.5a9.4 9.4 0 0 0-8 14.3L2.8 21.2l4.5-1.2A9.4 9.4 0 1 0 12 2.5Z';
/**
 * A closed shape, filled without a stroke, in the same coordinates as the bubble; move both
 * together.
 */
const HANDSET =
  'M9.3 7.2c-.3-.6-.9-.6-1.3-.2-1.4 1.2-1 3 .3 5 1.6 2.4 3.4 3.8 5.6 4.3 1.5.4 2.8-.3 3.1-1.5.1-.4-.1-.7-.4-.9l-1.7-.9c-.4-.2-.7-.1-.9.2l-.7.8c-1.7-.7-2.9-1.9-3.6-3.4l.6-.8c.2-.3.2-.6.1-.9Z';

/** A telephone in a speech bubble. */
export const WhatsAppMark = ({ width, height, fill = Colors.white }: PictureProps) => (
  <Svg height={height} viewBox="1 1 22 22" width={width}>
    <Path d={BUBBLE} fill="none" stroke={fill} strokeLinejoin="round" strokeWidth={1.9} />
    <Path d={HANDSET} fill={fill} />
  </Svg>
);
