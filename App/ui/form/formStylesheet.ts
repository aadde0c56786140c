import { StyleSheet, type ViewStyle } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';

export const ERROR_COLOR = '#a94442';

/** The styles of every boxed field: its label, its box and the lines below. */
export const formStylesheet = StyleSheet.create({
  formGroup: { marginBottom: Metrics.baseMargin },
  labelRow: { flexDirection: 'row', alignItems: 'baseline', marginBottom: 7 },
  controlLabel: { ...Fonts.make({ size: 14 }), flex: 1, color: Colors.darkSlateBlue },
  /** A button beside a labelled box: as high up as the box, below its label. */
  besideBox: { alignSelf: 'flex-start', marginTop: 24 },
  helpBlock: { ...Fonts.make({ size: 14 }), marginTop: 2, color: Colors.subText },
  errorBlock: { ...Fonts.make({ size: 14 }), marginTop: 2, color: ERROR_COLOR },
  errorText: { color: ERROR_COLOR },
  textbox: {
    minHeight: Metrics.touchTarget,
    paddingHorizontal: 7,
    paddingVertical: 0,
    borderWidth: 1,
    borderColor: Colors.formBorderColorGrey,
    borderRadius: 4,
  },
  typedText: {
    ...Fonts.make({ size: 14 }),
    color: '#000000',
    // The border shows the focus, not the browser's frame.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  multiline: {
    height: 106,
    paddingVertical: 5,
    borderColor: Colors.colorDarkGrey,
  },
  typedLines: { textAlignVertical: 'top' },
  focused: { borderColor: Colors.accentBlue },
  error: { borderColor: ERROR_COLOR },
  notEditable: { backgroundColor: '#f9f9f9' },
  /** A box that something closes on its left, or on its right. */
  joinedLeft: { borderTopLeftRadius: 0, borderBottomLeftRadius: 0 },
  joinedRight: { borderTopRightRadius: 0, borderBottomRightRadius: 0 },
});

interface BoxState {
  readonly hasError?: boolean;
  readonly isEditable?: boolean;
  readonly isFocused?: boolean;
  readonly isMultiline?: boolean;
}

/** A field that can't be edited never looks wrong: nobody could mend it there. */
export const boxStyle = ({
  hasError = false,
  isEditable = true,
  isFocused = false,
  isMultiline = false,
}: BoxState): readonly (ViewStyle | false)[] => [
  formStylesheet.textbox,
  isMultiline && formStylesheet.multiline,
  isFocused && formStylesheet.focused,
  hasError && isEditable && formStylesheet.error,
  !isEditable && formStylesheet.notEditable,
];
