import { useId } from 'react';
import { BoxedInput } from './BoxedInput';
import { FieldFrame } from './FieldFrame';
import type { LabelSettings, TextFieldProps } from './fieldProps';

interface Props extends TextFieldProps, LabelSettings {
  readonly rightFinishingText?: string;
  readonly hasTextFieldBottomPadding?: boolean;
}

/** A text in a box. */
export const CustomTextBox = ({
  help,
  rightFinishingText,
  hasTextFieldBottomPadding,
  ...field
}: Props) => {
  const messageId = useId();
  return (
    <FieldFrame
      error={field.error}
      hasBottomPadding={hasTextFieldBottomPadding}
      hasError={field.hasError}
      help={help}
      label={field.label}
      mandatory={field.mandatory}
      messageId={messageId}
      rightFinishingText={rightFinishingText}
    >
      <BoxedInput {...field} messageId={messageId} />
    </FieldFrame>
  );
};
