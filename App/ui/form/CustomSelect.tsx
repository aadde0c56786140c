import { useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { ChoiceFace, type ChoiceFieldProps } from './ChoiceFace';
import { FieldFrame } from './FieldFrame';
import type { LabelSettings } from './fieldProps';
import { boxStyle } from './formStylesheet';

/** A choice in a box. */
export const CustomSelect = ({ help, mandatory, ...field }: ChoiceFieldProps & LabelSettings) => {
  const messageId = useId();
  const [isFocused, setIsFocused] = useState(false);
  const { label, hasError, error, editable: isEditable } = field;
  return (
    <FieldFrame {...{ label, help, mandatory, hasError, error, messageId }}>
      <View
        style={[
          boxStyle({ hasError, isEditable, isFocused }),
          !hasError && !isFocused && styles.calm,
        ]}
      >
        <ChoiceFace {...field} messageId={messageId} onFocusChange={setIsFocused} />
      </View>
    </FieldFrame>
  );
};

const styles = StyleSheet.create({ calm: { borderColor: Colors.colorDarkGrey } });
