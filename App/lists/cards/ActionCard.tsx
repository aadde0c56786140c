/*
 * Draws a framed card with a title, an optional icon and a single action below them. The caller
 * supplies the texts, the colours and the press handler, so the card keeps no state and decides
 * nothing about the action. ClearAllCard and ReportMissingCard are both built on it.
 */
import { StyleSheet, View } from 'react-native';
import { Fonts } from '../../Themes/Fonts';
import { Button } from '../../ui/buttons/Button';
import { TextLink } from '../../ui/buttons/TextLink';
import { Icon, type IconName } from '../../ui/Icon';
import { Text } from '../../ui/text/Text';
import { cardFrame } from './cardFrame';

export interface ActionCardSpec {
  readonly title: string;
  readonly buttonTitle: string;
  /**
   * Without it the icon slot is not rendered at all, and the title takes the whole line.
   */
  readonly icon?: IconName;
  readonly borderColor: string;
  readonly backgroundColor: string;
  readonly textColor: string;
  /** The action is there for who looks for it, and is not urged on anybody. */
  readonly isQuiet?: boolean;
  readonly onButtonPress: () => void;
}

/** Offers one action between the rows of a list. */
export const ActionCard = ({
  title,
  buttonTitle,
  icon,
  borderColor,
  backgroundColor,
  textColor,
  isQuiet,
  onButtonPress,
}: ActionCardSpec) => (
  <View style={[styles.card, { borderColor, backgroundColor }]}>
    <View style={styles.line}>
      {icon && <Icon height={46} name={icon} width={48} />}
      <Text style={[styles.title, { color: textColor }]}>{title}</Text>
    </View>
    {isQuiet ? (
      <TextLink onPress={onButtonPress} text={buttonTitle} />
    ) : (
      <Button onPress={onButtonPress} text={buttonTitle} />
    )}
  </View>
);

/**
 * The title's flex of 1 gives it the width that the icon leaves, so a long title wraps beside the
 * icon.
 */
const styles = StyleSheet.create({
  card: {
    ...cardFrame,
    gap: 12,
    padding: 14,
    borderWidth: 1,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { ...Fonts.make({ weight: 'SemiBold', size: 15 }), flex: 1, lineHeight: 21 },
});
