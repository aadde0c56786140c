/*
 * Shows a long text that folds, a locked box, or nothing, depending on the text and the access.
 */
import type { Access } from '../frame/boxProps';
import { DetailBox } from '../frame/DetailBox';
import { FoldedText } from '../frame/FoldedText';
import { HideDetailField } from '../frame/HideDetailField';

export interface DetailTextProps {
  readonly title: string;
  readonly text?: string;
  readonly translatedText?: string;
  readonly access: Access;
  /** Signed-out visitors read the head only. */
  readonly isTeaser?: boolean;
}

/** A long text of a record. */
export const DetailTextBox = ({
  title,
  text,
  translatedText,
  access,
  isTeaser = false,
}: DetailTextProps) => {
  // Either text is enough to show the box. Testing this first keeps a locked box from promising a
  // text that doesn't exist.
  if (!text && !translatedText) return null;
  if (access === 'walled') return <HideDetailField title={title} />;
  // The teaser needs both the caller's flag and a signed-out reader.
  return (
    <DetailBox title={title}>
      <FoldedText
        isTeaser={isTeaser && access === 'signedOut'}
        text={text}
        translatedText={translatedText}
      />
    </DetailBox>
  );
};
