/*
 * Shows a company name in the same kind of box and frame as the typed fields, but as plain text.
 * The box is a single accessible element, read out as the label followed by the value.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GstState } from '../../core/Enums';
import { Colors } from '../../Themes/Colors';
import { Icon } from '../Icon';
import { Text } from '../text/Text';
import { FieldFrame } from './FieldFrame';
import type { FieldProps, LabelSettings } from './fieldProps';
import { BOX_PADDING, boxStyle, formStylesheet } from './formStylesheet';

/**
 * There is no onChange because nothing here edits the value.
 */
interface Props extends Omit<FieldProps<string>, 'onChange'>, Omit<LabelSettings, 'help'> {
  /**
   * Only 'VERIFIED' puts the tick before the name; with other states the name stands alone.
   */
  readonly gstState: GstState;
  readonly editable?: boolean;
}

/** The company that a GST number belongs to; it is shown, not typed. */
export const CompanyTextBox = ({ gstState, value, editable, ...field }: Props) => (
  <FieldFrame {...field} messageId={useId()}>
    <View
      aria-label={`${field.label ?? ''} ${value}`.trim()}
      accessible
      style={[boxStyle({ hasError: field.hasError, isEditable: editable }), styles.box]}
    >
      {gstState === 'VERIFIED' && (
        <View style={styles.tick}>
          <Icon fill={Colors.white} name="TickGst" width={10} />
        </View>
      )}
      <Text style={[formStylesheet.text, styles.value]}>{value}</Text>
    </View>
  </FieldFrame>
);

/**
 * The radius is half of the 15 point side, which makes the tick's ground a circle.
 */
const styles = StyleSheet.create({
  box: { gap: 6, paddingHorizontal: BOX_PADDING, paddingVertical: 4 },
  tick: {
    width: 15,
    height: 15,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 7.5,
    backgroundColor: '#00b341',
  },
  value: { flex: 1 },
});
