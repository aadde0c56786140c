/*
 * Confirms in a card that notes were saved, with a text that depends on whether they were the
 * tender's first. The parent opens the card through the ref, and the cross closes it with the
 * function that CardModal passes to its content.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { IconButton } from '../../ui/buttons/IconButton';
import { Icon } from '../../ui/Icon';
import { type CardHandle, CardModal } from '../../ui/sheets/CardModal';
import { Text } from '../../ui/text/Text';

/**
 * For the first notes, with which the tender becomes followed as well. The const assertion keeps
 * the icon's name a literal type instead of a plain string.
 */
const FIRST = {
  icon: 'Heart2',
  color: Colors.secondaryRed,
  text: 'We have followed this tender for you to quickly access it from the followed tab.',
} as const;

/**
 * For notes that replace or add to earlier ones; it has the same keys as FIRST, so the card can
 * take either.
 */
const LATER = {
  icon: 'Email',
  color: Colors.darkSlateBlue,
  text: 'You can now email this tender with your notes.',
} as const;

interface Props {
  /** The tender had no notes before. */
  readonly isFirst: boolean;
  /**
   * The handle by which the parent opens the card; isFirst alone doesn't show anything.
   */
  readonly ref: Ref<CardHandle>;
}

/** Tells that notes were saved, and what that is good for. */
export const NoteSaved = ({ isFirst, ref }: Props) => {
  // Chosen anew on each render, so isFirst has to be set along with the opening, as OwnNotes does
  // in confirm.
  const { icon, color, text } = isFirst ? FIRST : LATER;
  return (
    <CardModal label="Notes Saved" ref={ref}>
      {(close) => (
        <View style={styles.card}>
          <View style={styles.cross}>
            <IconButton label="Close" name="Cross" onPress={close} size={18} />
          </View>
          <Icon fill={color} name={icon} width={54} />
          <Text role="heading" style={styles.title}>
            Notes Saved
          </Text>
          <Text style={styles.text}>{text}</Text>
        </View>
      )}
    </CardModal>
  );
};

/**
 * The cross overrides the centring of the card for itself and sits at the end of its row.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 12,
    width: 300,
    padding: 20,
    paddingBottom: 32,
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  cross: { alignSelf: 'flex-end' },
  title: { ...Fonts.make({ weight: 'SemiBold', size: 20 }), color: Colors.darkSlateBlue },
  text: {
    ...Fonts.make({ size: 16 }),
    lineHeight: 23,
    textAlign: 'center',
    color: Colors.textBlack,
  },
});
