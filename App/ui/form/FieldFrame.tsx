import { type ReactNode, type RefObject, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Focusable } from '../../platform/input/takeFocus';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Text } from '../text/Text';
import type { LabelSettings } from './fieldProps';
import { formStylesheet } from './formStylesheet';
import { useWrongField } from './scroll/wrongFields';

interface Props extends LabelSettings {
  readonly label?: string;
  readonly hasError?: boolean;
  readonly error?: string;
  /** The id of the error text, for the input that it is about. */
  readonly messageId: string;
  /** What takes the focus when the field was refused. */
  readonly control?: RefObject<Focusable | null>;
  /** A small text at the right end of the label's row. */
  readonly rightFinishingText?: string;
  readonly hasBottomPadding?: boolean;
  readonly children: ReactNode;
}

/** A field with its label above and its help and error texts below. */
export const FieldFrame = ({
  label,
  mandatory = false,
  rightFinishingText,
  help,
  hasError = false,
  error,
  messageId,
  control,
  hasBottomPadding = true,
  children,
}: Props) => {
  const frame = useRef<View>(null);
  useWrongField(frame, control, hasError);
  return (
    <View ref={frame} style={hasBottomPadding && formStylesheet.formGroup}>
      {label ? (
        <View style={formStylesheet.labelRow}>
          {/* The input bears the label as its name, so it isn't read twice. */}
          <Text
            aria-hidden
            style={[formStylesheet.controlLabel, hasError && formStylesheet.errorText]}
          >
            {mandatory && <Text style={styles.asterisk}>* </Text>}
            {label}
          </Text>
          {rightFinishingText ? <Text style={styles.finishing}>{rightFinishingText}</Text> : null}
        </View>
      ) : null}
      {children}
      {help ? (
        <Text style={[formStylesheet.helpBlock, hasError && formStylesheet.errorText]}>{help}</Text>
      ) : null}
      <View aria-live="polite" id={messageId}>
        {hasError && error ? <Text style={formStylesheet.errorBlock}>{error}</Text> : null}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  asterisk: { color: Colors.secondaryRed },
  finishing: { ...Fonts.make({ size: 12 }), color: Colors.subText },
});
