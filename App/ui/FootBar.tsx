import { StyleSheet, View } from 'react-native';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { Button } from './buttons/Button';
import { ClearFoot } from './ClearFoot';
import { useFootInset } from './footInset';
import { ERROR_COLOR } from './form/formStylesheet';
import type { IconName } from './Icon';
import { Text } from './text/Text';

interface FootButton {
  readonly text: string;
  readonly icon?: IconName;
  readonly onPress: () => void;
  /** The second of two choices. */
  readonly isOutlined?: boolean;
  readonly isDisabled?: boolean;
  readonly isBusy?: boolean;
}

interface Props {
  readonly buttons: readonly FootButton[];
  /** Why what they do has failed, where no field can say it. */
  readonly refusal?: string;
}

/** Up to this length, texts fit into half of a narrow phone. */
const SHORT_TEXT = 16;

const shareOf = ({ text }: FootButton): number => Math.max(text.length, SHORT_TEXT);

/** The buttons at the foot of an editor share its width; only long texts take more of it. */
export const FootBar = ({ buttons, refusal }: Props) => (
  <ClearFoot style={[styles.foot, { paddingBottom: useFootInset() }]}>
    <View aria-live="polite">{refusal ? <Text style={styles.refusal}>{refusal}</Text> : null}</View>
    <View style={styles.bar}>
      {buttons.map((button, place) => (
        <Button
          // biome-ignore lint/suspicious/noArrayIndexKey: its text may change while it is pressed, and another button come before it
          key={buttons.length - place}
          {...button}
          style={[styles.button, { flexGrow: shareOf(button) }]}
        />
      ))}
    </View>
  </ClearFoot>
);

const styles = StyleSheet.create({
  foot: {
    borderTopWidth: 1,
    borderTopColor: Colors.colorBorder,
    backgroundColor: Colors.white,
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 60,
    paddingHorizontal: 12,
  },
  refusal: {
    ...Fonts.make({ size: 14 }),
    paddingHorizontal: 12,
    paddingTop: 10,
    lineHeight: 20,
    color: ERROR_COLOR,
  },
  button: { flexBasis: 0, paddingHorizontal: 4 },
});
