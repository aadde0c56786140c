import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsTyping } from '../platform/input/keyboard';
import { SlidingView } from '../platform/views/slidingView';
import { Colors } from '../Themes/Colors';
import { type ColumnName, columns } from '../Themes/columns';
import { ClearFoot } from './ClearFoot';
import { useFootInset } from './footInset';

/** Above the system's bar. */
export const ACTION_FOOT_HEIGHT = 50;

interface Props {
  /** What it lies over is being scrolled. */
  readonly isAway: boolean;
  /** Of what they act on. */
  readonly width?: ColumnName;
  readonly children: ReactNode;
}

/** The main actions at the foot of a screen. */
export const ActionFoot = ({ isAway: isInTheWay, width = 'list', children }: Props) => {
  const isTyping = useIsTyping();
  const isAway = isInTheWay || isTyping;
  const inset = useFootInset();
  return (
    <SlidingView
      by={-ACTION_FOOT_HEIGHT - inset}
      isAway={isAway}
      isGoneWhenAway
      style={[columns[width], styles.foot]}
    >
      <ClearFoot style={[styles.ground, { paddingBottom: inset }]}>
        <View style={styles.bar}>{children}</View>
      </ClearFoot>
    </SlidingView>
  );
};

const styles = StyleSheet.create({
  // Over the list, and under the bars with the search that opens from them.
  foot: { position: 'absolute', bottom: 0, zIndex: 1 },
  ground: { backgroundColor: Colors.white, boxShadow: '0 -2px 6px rgba(16, 24, 40, 0.1)' },
  bar: { flexDirection: 'row', minHeight: ACTION_FOOT_HEIGHT },
});
