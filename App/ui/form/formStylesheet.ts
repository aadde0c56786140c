import { StyleSheet, type ViewStyle } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';

export const ERROR_COLOR = '#a94442';

/** The space between a box and what is typed or chosen in it. */
export const BOX_PADDING = 12;

/** The styles of every field: its label, its box and the lines below. */
export const formStylesheet = StyleSheet.create({
  formGroup: { marginBottom: 14 },
  labelRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: 10,
    marginBottom: 7,
  },
  controlLabel: {
    ...Fonts.make({ size: 14 }),
    // Phones give one that may shrink, too, no line of its own.
    flexGrow: 1,
    color: Colors.darkSlateBlue,
  },
  /** A button beside a labelled box: as high up as the box, below its label. */
  besideBox: { alignSelf: 'flex-start', marginTop: 24 },
  helpBlock: { ...Fonts.make({ size: 14 }), marginTop: 4, color: Colors.subText },
  errorBlock: { ...Fonts.make({ size: 14 }), marginTop: 4, color: ERROR_COLOR },
  errorText: { color: ERROR_COLOR },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    // With its border, a box holds whatever is tapped in it.
    minHeight: Metrics.touchTarget + 2,
    borderWidth: 1,
    borderColor: Colors.colorDarkGrey,
    borderRadius: 6,
    backgroundColor: Colors.white,
  },
  /** What is typed or chosen. */
  text: { ...Fonts.make({ size: 15 }), color: Colors.textBlack },
  placeholder: { color: Colors.subText },
  /** The ground of what stands before or behind the text, such as a dialling code. */
  end: {
    alignSelf: 'stretch',
    minWidth: Metrics.touchTarget,
    justifyContent: 'center',
    backgroundColor: '#F1F5F9',
  },
  focused: { borderColor: Colors.accentBlue, boxShadow: `0 0 0 1px ${Colors.accentBlue}` },
  error: { borderColor: ERROR_COLOR },
  notEditable: { backgroundColor: Colors.colorGreyBackground },
});

interface BoxState {
  readonly hasError?: boolean;
  readonly isEditable?: boolean;
  readonly isFocused?: boolean;
}

/** A field that can't be edited never looks wrong: nobody could mend it there. */
export const boxStyle = ({
  hasError = false,
  isEditable = true,
  isFocused = false,
}: BoxState = {}): readonly (ViewStyle | false)[] => [
  formStylesheet.box,
  isFocused && formStylesheet.focused,
  hasError && isEditable && formStylesheet.error,
  !isEditable && formStylesheet.notEditable,
];
