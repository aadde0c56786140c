/*
 * Draws the sheet that explains what keywords, location and authority bring a new user. Whether it
 * shows is held in the store's misc slice, not in the component, so it takes no props and can be
 * opened from anywhere by an action. The cross and the back key both dispatch the action that
 * resets that flag.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import MiscActions from '../../core/MiscSlice';
import type { AppState } from '../../core/store/AppState';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { IconButton } from '../../ui/buttons/IconButton';
import { Icon } from '../../ui/Icon';
import { Modal } from '../../ui/sheets/Modal';
import { Text } from '../../ui/text/Text';

/**
 * Each pair is a heading and the line below it. The heading is also the React key of its row, so
 * no two may be the same.
 */
const BENEFITS = [
  ['Keywords:', 'Add your keywords to get relevant tenders for your choice'],
  ['Location:', 'Get relevant tenders for your location'],
  ['Authority:', 'Add relevant tenders for your Authority'],
] as const;

/** Says what the answers to the onboarding step are good for. */
export const AcquisitionJourneyInfoModal = () => {
  const dispatch = useDispatch();
  const isOpen = useSelector(({ misc }: AppState) => misc.acquisitionJourneyInfoModalOpen);
  // Nothing closes at once here: the flag in the store turns false, the selector above sees it,
  // and the next render hands that to the sheet.
  const hideOverlay = () => dispatch(MiscActions.setAcquisitionJourneyInfoModalOpen(false));
  return (
    <Modal
      applyAppGradient={false}
      height="auto"
      label="Benefits"
      onBackButtonPress={hideOverlay}
      visible={isOpen}
    >
      <View style={styles.card}>
        <View style={styles.close}>
          <IconButton
            fill={Colors.darkSlateBlue}
            label="Close"
            name="Cross"
            onPress={hideOverlay}
            size={12}
          />
        </View>
        <View style={styles.picture}>
          <Icon height={118} name="AcquisitionJourneyInfoModalIcon" width={145} />
        </View>
        <Text role="heading" style={styles.title}>
          Benefits
        </Text>
        {BENEFITS.map(([heading, line]) => (
          <View key={heading} style={styles.row}>
            <View style={styles.badge}>
              <Icon fill="#12B76A" name="Tick" width={10} />
            </View>
            <View style={styles.texts}>
              <Text style={styles.heading}>{heading}</Text>
              <Text style={styles.line}>{line}</Text>
            </View>
          </View>
        ))}
      </View>
    </Modal>
  );
};

/**
 * The badge is a circle because its radius of 9 is half of its 18 by 18 size; change them
 * together. The texts take the width that the badge leaves, so that a long line wraps instead of
 * running out of the row.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 400,
    gap: 14,
    padding: 20,
    backgroundColor: Colors.white,
  },
  close: { alignSelf: 'flex-end' },
  picture: { alignItems: 'center' },
  title: { ...Fonts.make({ weight: 'SemiBold', size: 16 }), color: Colors.darkSlateBlue },
  row: { flexDirection: 'row', gap: 10 },
  badge: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: '#D1FADF',
  },
  texts: { flex: 1, gap: 4 },
  heading: { ...Fonts.make({ weight: 'Bold', size: 12 }), color: Colors.textBlack },
  line: { ...Fonts.make({ size: 12 }), lineHeight: 16, color: Colors.subText },
});
