/*
 * Draws a centred picture, a title and a button for a section without content. The caller supplies
 * the words and what a press does, as CompanyOverview does to start the first entry; nothing is
 * decided or kept here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Button } from '../../ui/buttons/Button';
import { Text } from '../../ui/text/Text';

interface Props {
  /**
   * A finished element and not a name, so each caller sets the size of its own picture.
   */
  readonly picture: ReactNode;
  readonly title: string;
  /**
   * Without it the button follows the title directly.
   */
  readonly text?: string;
  readonly buttonText: string;
  readonly onPress: () => void;
}

/** Stands for a part of the profile of which nothing is known yet. */
export const EmptySection = ({ picture, title, text, buttonText, onPress }: Props) => (
  <View style={styles.box}>
    {picture}
    <Text style={styles.title}>{title}</Text>
    {text && <Text style={styles.text}>{text}</Text>}
    <Button onPress={onPress} text={buttonText} />
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 12, paddingVertical: 12 },
  title: { ...Fonts.make({ weight: 'SemiBold', size: 15 }), color: Colors.darkSlateBlue },
  text: { ...Fonts.make({ size: 13 }), lineHeight: 20, textAlign: 'center', color: Colors.subText },
});
