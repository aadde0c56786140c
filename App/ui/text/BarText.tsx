import type { ComponentProps } from 'react';
import { Text } from './Text';

/** The largest text for which there is room. */
export const MOST_BAR_GROWTH = 1.3;

/** Text in a place of a given height, such as a bar: it follows the phone's text size only so far. */
export const BarText = (props: ComponentProps<typeof Text>) => (
  <Text maxFontSizeMultiplier={MOST_BAR_GROWTH} {...props} />
);
