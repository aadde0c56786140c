/*
 * Shared styles for a date field and a title, built once from the theme.
 */
import { StyleSheet } from 'react-native';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { Metrics } from '../Themes/Metrics';

/**
 * Fonts are spread first, so a key written after them wins. The date input repeats the box's
 * radius of 6 on its right corners, so that its ground follows the border.
 */
export const CustomStyles = StyleSheet.create({
  dateView: {
    flexDirection: 'row',
    alignItems: 'center',
    flexGrow: 1,
    flexShrink: 1,
    minHeight: Metrics.touchTarget,
    marginTop: 4,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: '#CBD5E1',
    backgroundColor: Colors.white,
  },
  dateText: { ...Fonts.make({ size: 14 }), flex: 1, marginHorizontal: 12 },
  dateInputStyle: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    paddingHorizontal: 9,
    borderTopRightRadius: 6,
    borderBottomRightRadius: 6,
    backgroundColor: '#F1F5F9',
  },
  title: { ...Fonts.make({ size: 19 }), marginTop: 5, color: Colors.accentBlue },
});
