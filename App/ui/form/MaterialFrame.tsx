import { type ReactNode, useEffect, useId, useRef, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { hasAnimationThread } from '../../platform/device/motion';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { Text } from '../text/Text';
import type { FieldProps } from './fieldProps';
import { ERROR_COLOR } from './formStylesheet';

const LABEL_SIZE = 12;
const TEXT_SIZE = 16;
/** How far the label rises, for the usual font size, and the room that it needs there. */
const LIFT = 17;
const HEAD = 20;
const LIFT_MS = 150;

interface InputProps {
  /** The id of the text that says what is wrong. */
  readonly messageId: string;
  readonly onFocusChange: (isFocused: boolean) => void;
}

interface Props {
  readonly field: FieldProps<string> & { readonly editable?: boolean };
  /** Draws what is typed or chosen. */
  readonly children: (input: InputProps) => ReactNode;
}

/** A field over a line. Its label makes room for the text, and what is wrong stands below. */
export const MaterialFrame = ({ field, children }: Props) => {
  const { label = '', value, hasError, editable: isEditable = true } = field;
  const error = hasError ? field.error : undefined;
  const messageId = useId();
  const [isFocused, setIsFocused] = useState(false);
  // An empty field holds its label in place of the text.
  const isLifted = isFocused || value !== '';
  const { fontScale } = useWindowDimensions();
  const lift = useRef(new Animated.Value(isLifted ? 1 : 0)).current;
  useEffect(() => {
    Animated.timing(lift, {
      toValue: isLifted ? 1 : 0,
      duration: LIFT_MS,
      useNativeDriver: hasAnimationThread,
    }).start();
  }, [isLifted, lift]);
  const labelStyle = {
    transform: [
      { translateY: lift.interpolate({ inputRange: [0, 1], outputRange: [0, -LIFT * fontScale] }) },
      { scale: lift.interpolate({ inputRange: [0, 1], outputRange: [1, LABEL_SIZE / TEXT_SIZE] }) },
    ],
  };
  return (
    <View style={[styles.field, { paddingTop: HEAD * fontScale }]}>
      <View
        style={[
          styles.line,
          !isEditable && styles.locked,
          isFocused && styles.focused,
          Boolean(error) && styles.wrong,
        ]}
      >
        <Animated.View aria-hidden style={[styles.label, labelStyle]}>
          <Text numberOfLines={1} style={[styles.labelText, Boolean(error) && styles.errorColor]}>
            {label}
          </Text>
        </Animated.View>
        {children({ messageId, onFocusChange: setIsFocused })}
      </View>
      <View aria-live="polite" id={messageId}>
        {error ? <Text style={styles.error}>{error}</Text> : null}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  field: { paddingBottom: 8 },
  line: {
    minHeight: Metrics.touchTarget,
    justifyContent: 'center',
    // The wider line of the focus takes no room from the text.
    marginBottom: 0.5,
    borderBottomWidth: 0.5,
    borderColor: Colors.darkSlateBlueAlpha70,
  },
  focused: { marginBottom: 0, borderBottomWidth: 1, borderColor: Colors.accentBlue },
  wrong: { borderColor: ERROR_COLOR },
  locked: { borderStyle: 'dotted' },
  // As high as a line of the field, so that both stand alike at every font size.
  label: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    minHeight: Metrics.touchTarget,
    justifyContent: 'center',
    paddingVertical: 10,
    transformOrigin: 'left top',
    pointerEvents: 'none',
  },
  labelText: { ...Fonts.make({ size: TEXT_SIZE }), color: Colors.darkSlateBlueAlpha70 },
  errorColor: { color: ERROR_COLOR },
  error: { ...Fonts.make({ size: LABEL_SIZE }), marginTop: 4, color: ERROR_COLOR },
});
