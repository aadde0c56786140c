/*
 * Draws a value that can't be typed, only picked: a pressable box in a FieldFrame, with room for
 * something on either side of the text. The box knows nothing of the list; it calls onPress, and
 * the caller passes the new value in later.
 */
import { type ReactNode, useId, useRef } from 'react';
import { Pressable, StyleSheet, type View } from 'react-native';
import { Text } from '../text/Text';
import { FieldFrame } from './FieldFrame';
import type { FieldProps, LabelSettings } from './fieldProps';
import { BOX_PADDING, boxStyle, formStylesheet } from './formStylesheet';

/**
 * There is no onChange, as a press by itself changes no value.
 */
interface Props extends Omit<FieldProps<string>, 'onChange'>, LabelSettings {
  readonly placeholder?: string;
  readonly editable?: boolean;
  readonly onPress: () => void;
  /** Stands before the text. */
  readonly lead?: ReactNode;
  /** Stands behind it. */
  readonly tail?: ReactNode;
}

/** What was picked, in a box; a press opens the list or sheet from which it is picked. */
export const PickBox = ({
  label = '',
  value,
  placeholder = '',
  editable: isEditable = true,
  onPress,
  lead,
  tail,
  ...frame
}: Props) => {
  // Gives the frame a hold on the pressable itself. That is read out with its label and text: an
  // empty value with the label State and the placeholder Choose gives "State: Choose".
  const control = useRef<View>(null);
  return (
    <FieldFrame {...frame} control={control} label={label} messageId={useId()}>
      <Pressable
        accessibilityHint={frame.hasError ? frame.error : undefined}
        aria-label={`${label}: ${value || placeholder}`}
        disabled={!isEditable}
        onPress={onPress}
        ref={control}
        role="button"
        style={[boxStyle({ hasError: frame.hasError, isEditable }), styles.box]}
      >
        {lead}
        <Text style={[formStylesheet.text, styles.text, !value && formStylesheet.placeholder]}>
          {value || placeholder}
        </Text>
        {tail}
      </Pressable>
    </FieldFrame>
  );
};

const styles = StyleSheet.create({
  box: { gap: 8, paddingLeft: BOX_PADDING, paddingRight: 8, paddingVertical: 8 },
  text: { flex: 1, lineHeight: 20 },
});
