import { useId, useState } from 'react';
import { ChoiceFace, type ChoiceFieldProps } from './ChoiceFace';
import { MaterialFrame } from './MaterialFrame';

/** A choice over a line. */
export const MaterialSelect = (field: ChoiceFieldProps) => {
  const messageId = useId();
  const [isFocused, setIsFocused] = useState(false);
  return (
    <MaterialFrame
      error={field.hasError ? field.error : undefined}
      isEditable={field.editable}
      isEmpty={field.value === ''}
      isFocused={isFocused}
      label={field.label}
      messageId={messageId}
    >
      <ChoiceFace {...field} messageId={messageId} onFocusChange={setIsFocused} />
    </MaterialFrame>
  );
};
