/*
 * Extends the shared screen styles with the cards, button box and titles of centred modals.
 */
import { StyleSheet } from 'react-native';
import { ApplicationStyles } from '../ApplicationStyles';
import { Colors } from '../Colors';
import { Fonts } from '../Fonts';
import { Metrics } from '../Metrics';

/**
 * Screen width is capped at 440, so a card is at most 330 wide; a width of 400 gives 300.
 */
const width = 0.75 * Metrics.screenWidth;

// The heights are for the usual font size; larger letters make the cards grow.
const card = {
  width,
  paddingHorizontal: 15,
  paddingTop: 15,
  borderRadius: 12,
  backgroundColor: Colors.white,
};

/**
 * The shared styles come first, so an entry below would replace a shared one of the same name.
 */
export const ActionModalStyles = {
  ...ApplicationStyles.screen,
  ...StyleSheet.create({
    centerModalContent: { ...card, minHeight: 450 },
    statusModalContent: { ...card, minHeight: 350 },
    centerModalButtonBox: { width },
    centerModalTitle: { ...Fonts.make({ size: 16 }), lineHeight: 24, color: Colors.accentBlue },
    centerModalSubTitle: {
      ...Fonts.make({ size: 14 }),
      lineHeight: 22,
      color: Colors.darkSlateBlue,
    },
  }),
};
