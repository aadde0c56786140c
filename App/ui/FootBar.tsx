import { StyleSheet, View } from 'react-native';
import { Colors } from '../Themes/Colors';
import { Button } from './Button';
import { useClearFoot } from './useClearFoot';

interface FootButton {
  readonly text: string;
  readonly onPress: () => void;
  /** The second of two choices. */
  readonly isOutlined?: boolean;
  readonly isDisabled?: boolean;
  readonly isBusy?: boolean;
}

/** The buttons at the foot of an editor; they share its width. */
export const FootBar = ({ buttons }: { readonly buttons: readonly FootButton[] }) => (
  <View onLayout={useClearFoot()} style={styles.bar}>
    {buttons.map((button, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a button's text may change while it is pressed
      <Button key={place} {...button} style={styles.button} />
    ))}
  </View>
);

export const FOOT_BAR_HEIGHT = 60;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: FOOT_BAR_HEIGHT,
    paddingHorizontal: 12,
    borderTopWidth: 1,
    borderTopColor: Colors.colorBorder,
    backgroundColor: Colors.white,
  },
  button: { flex: 1, paddingHorizontal: 8 },
});
