import { useEffect, useRef, useState } from 'react';
import { type Text as PlatformText, StyleSheet } from 'react-native';
import { leadToTitle } from '../../platform/input/leadFocus';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { easeLayout } from '../../ui/easeLayout';
import { Text } from '../../ui/text/Text';
import { BoxLink } from './BoxLink';
import { foldTexts } from './foldText';

const LENGTH = 190;

interface Props {
  readonly text?: string;
  readonly translatedText?: string;
  /** How many characters are read before the rest is asked for. */
  readonly length?: number;
  /** The rest can't be asked for. */
  readonly isTeaser?: boolean;
}

/** A text that may be long, folded until the user asks for all of it. */
export const FoldedText = ({ text, translatedText, length = LENGTH, isTeaser = false }: Props) => {
  const [isOpen, setOpen] = useState(false);
  const whole = useRef<PlatformText>(null);
  useEffect(() => {
    // The button has gone, and what follows may be far below.
    if (isOpen) leadToTitle(whole.current);
  }, [isOpen]);
  const { paragraphs, isFolded } = foldTexts(
    { text, translatedText },
    isOpen ? Number.POSITIVE_INFINITY : length,
  );
  const open = () => {
    easeLayout();
    setOpen(true);
  };
  return (
    <>
      {paragraphs.map((paragraph, place) => (
        <Text key={paragraph} ref={place === 0 ? whole : undefined} selectable style={styles.text}>
          {paragraph}
        </Text>
      ))}
      {isFolded && !isTeaser && <BoxLink onPress={open} text="...more" />}
    </>
  );
};

const styles = StyleSheet.create({
  text: { ...Fonts.make({ size: 14 }), lineHeight: 21, color: Colors.textBlack },
});
