import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsTyping } from '../platform/input/keyboard';
import { SlidingView } from '../platform/views/slidingView';
import { Colors } from '../Themes/Colors';
import { columns } from '../Themes/columns';
import { ClearFoot } from './ClearFoot';
import { useFootInset } from './footInset';

/** Above the system's bar. */
export const ACTION_FOOT_HEIGHT = 50;

interface Props {
  /** What it lies over is being scrolled. */
  readonly isAway: boolean;
  /** Lies under the last of the columns beside each other, and leaves the others free. */
  readonly isInLastColumn?: boolean;
  readonly children: ReactNode;
}

/** The main actions at the foot of a screen, as wide as what they act on. */
export const ActionFoot = ({ isAway: isInTheWay, isInLastColumn = false, children }: Props) => {
  const isTyping = useIsTyping();
  const isAway = isInTheWay || isTyping;
  const inset = useFootInset();
  return (
    <SlidingView
      by={-ACTION_FOOT_HEIGHT - inset}
      isAway={isAway}
      isGoneWhenAway
      style={isInLastColumn ? styles.wideFoot : styles.foot}
    >
      <ClearFoot style={[styles.ground, isInLastColumn && styles.half, { paddingBottom: inset }]}>
        <View style={styles.bar}>{children}</View>
      </ClearFoot>
    </SlidingView>
  );
};

const styles = StyleSheet.create({
  // Over the list, and under the bars with the search that opens from them.
  foot: { ...StyleSheet.flatten(columns.list), position: 'absolute', bottom: 0, zIndex: 1 },
  wideFoot: { ...StyleSheet.flatten(columns.cards), position: 'absolute', bottom: 0, zIndex: 1 },
  half: { width: '50%', alignSelf: 'flex-end' },
  ground: { backgroundColor: Colors.white, boxShadow: '0 -2px 6px rgba(16, 24, 40, 0.1)' },
  bar: { flexDirection: 'row', minHeight: ACTION_FOOT_HEIGHT },
});
