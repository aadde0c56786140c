import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { easeLayout } from '../../ui/easeLayout';
import { Text } from '../../ui/Text';
import { TextLink } from '../../ui/TextLink';
import type { Access } from '../frame/boxProps';
import { DetailBox } from '../frame/DetailBox';
import { HideDetailField } from '../frame/HideDetailField';
import { foldTexts } from './foldText';

const FOLDED_LENGTH = 190;

interface Props {
  readonly title: string;
  readonly text?: string;
  readonly translatedText?: string;
  readonly access: Access;
  /** Signed-out visitors read the head only. */
  readonly isTeaser?: boolean;
}

/** A long text of a record, folded until the user asks for all of it. */
export const DetailTextBox = ({ title, text, translatedText, access, isTeaser }: Props) => {
  const [isOpen, setOpen] = useState(false);
  if (!text && !translatedText) return null;
  if (access === 'walled') return <HideDetailField title={title} />;
  const { paragraphs, isFolded } = foldTexts(
    { text, translatedText },
    isOpen ? Number.POSITIVE_INFINITY : FOLDED_LENGTH,
  );
  const open = () => {
    easeLayout();
    setOpen(true);
  };
  return (
    <DetailBox title={title}>
      {paragraphs.map((paragraph) => (
        <Text key={paragraph} selectable style={styles.text}>
          {paragraph}
        </Text>
      ))}
      {isFolded && !(isTeaser && access === 'signedOut') && (
        <TextLink onPress={open} text="...more" />
      )}
    </DetailBox>
  );
};

const styles = StyleSheet.create({
  text: { ...Fonts.make({ size: 14 }), lineHeight: 21, color: Colors.textBlack },
});
