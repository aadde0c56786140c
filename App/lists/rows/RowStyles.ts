import { StyleSheet } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { newBoxShadow } from '../../Themes/shadows';

const RADIUS = 10;
const PADDING = 14;

/** The styles of the cards in lists. */
export const RowStyles = StyleSheet.create({
  row: { backgroundColor: Colors.white },
  /** Cards side by side end, and have their buttons, at one height. */
  filling: { flexGrow: 1 },
  rowExtra: {
    ...newBoxShadow,
    marginHorizontal: 12,
    marginTop: 12,
    borderRadius: RADIUS,
  },

  topInfoView: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 32,
    paddingHorizontal: PADDING,
    paddingVertical: 5,
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
    backgroundColor: Colors.warningYellowLight,
  },
  corrigendumSubTitleText: {
    ...Fonts.make({ weight: 'Medium', size: 12 }),
    flex: 1,
    color: Colors.textBlack,
  },
  // The app's own orange is too pale for a text as small as this.
  stripAge: { ...Fonts.make({ weight: 'Medium', size: 12 }), color: '#b45309' },

  body: { gap: 8, padding: PADDING },
  pressed: { opacity: 0.6 },

  cardHeader: { flexDirection: 'row' },
  /** Leaves the right end to what lies over it. */
  markedHeader: { minHeight: 21, paddingRight: 76 },
  marks: { position: 'absolute', top: PADDING, right: PADDING },
  purchaserNameNew: {
    ...Fonts.make({ weight: 'SemiBold', size: 15 }),
    flexShrink: 1,
    lineHeight: 21,
    color: Colors.darkSlateBlue,
  },
  redDot: {
    width: 6,
    height: 6,
    marginTop: 8,
    marginRight: 6,
    borderRadius: 3,
    backgroundColor: Colors.secondaryRed,
  },
  seen: { marginTop: 2, marginRight: 6 },

  categoryHolder: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  categoryNameTitleHolder: { flexDirection: 'row', alignItems: 'center', gap: 4, maxWidth: '100%' },
  categoryNameTitleHolderExtra: {
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: '#f1f5f9',
  },
  categoryNameTitle: {
    ...Fonts.make({ weight: 'Medium', size: 12 }),
    flexShrink: 1,
    lineHeight: 16,
    color: Colors.textBlack,
  },
  /** Beside a name that takes the whole line. */
  restOfNames: { flexShrink: 0 },

  tenderLocation: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  tenderLocationText: { ...Fonts.make({ size: 13 }), flexShrink: 1, color: Colors.subText },

  // Three titles have room in a line on a narrow phone.
  facts: { flexDirection: 'row', gap: Metrics.smallMargin },
  fact: { flex: 1 },
  estimate: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 3 },
  estimateEnd: { flexDirection: 'row', alignItems: 'center' },
  tenderAmountTitle: { ...Fonts.make({ size: 12 }), color: Colors.subText },
  urgentTitle: { ...Fonts.make({ weight: 'SemiBold', size: 12 }), color: Colors.secondaryRed },
  tenderAmount: {
    ...Fonts.make({ weight: 'SemiBold', size: 14 }),
    flexShrink: 1,
    lineHeight: 20,
    color: Colors.darkSlateBlue,
  },
  tenderAmountUsd: { ...Fonts.make({ size: 12 }), color: Colors.subText },

  tenderDescriptionText: {
    ...Fonts.make({ size: 13 }),
    lineHeight: 19,
    color: Colors.darkSlateBlue,
  },
  activity: { ...Fonts.make({ size: 12 }), color: Colors.subText },
  activityAge: { color: Colors.textBlack },
});

const valueIn = (color: string) => [RowStyles.tenderAmount, { color }];

/** The styles of the values whose colour says something. */
export const TONE_STYLES = {
  open: valueIn('#15803d'),
  alarming: valueIn(Colors.secondaryRed),
  waiting: valueIn(Colors.accentBlue),
  unfinished: valueIn('#b45309'),
} as const;
