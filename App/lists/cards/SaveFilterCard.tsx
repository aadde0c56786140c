/*
 * Draws the card that offers to save the current filter, with a picture beside the text. It takes
 * no props: whether a save is under way comes from the store, and a press goes straight to
 * savePreference. Whether the card gets a place in a list at all is decided in listCardViews by
 * isPreferenceWanted.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { isSavingFilter } from '../../filters/saved/saveFilterSlice';
import { savePreference } from '../../filters/saved/savePreference';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { busyPress } from '../../ui/buttons/busyPress';
import { Icon } from '../../ui/Icon';
import { Picture } from '../../ui/Picture';
import { Spinner } from '../../ui/states/Spinner';
import { Text } from '../../ui/text/Text';
import { cardFrame } from './cardFrame';

/** Offers alerts for what the list is filtered by. */
export const SaveFilterCard = () => {
  // One flag drives both the press props and the sign after the label, so the spinner replaces the
  // arrow for exactly as long as the store reports a save.
  const isBusy = useSelector(isSavingFilter);
  return (
    <View style={styles.card}>
      <View style={styles.column}>
        <Text style={styles.title}>Get Daily Tender alert on your Whatsapp</Text>
        <Pressable
          {...busyPress({ isBusy, onPress: savePreference })}
          role="button"
          style={styles.link}
        >
          <Text style={styles.linkText}>Save Filter</Text>
          {isBusy ? (
            <Spinner size={16} />
          ) : (
            <Icon fill={Colors.secondaryBlue} name="ForwardArrow2" width={12} />
          )}
        </Pressable>
      </View>
      <Picture height={88} name="saveFilterClock" width={88} />
    </View>
  );
};

/**
 * The column's flex of 1 leaves the picture its 88 points and lets the title wrap. The link's
 * alignSelf keeps the pressable area as wide as its content; otherwise it would stretch across the
 * column.
 */
const styles = StyleSheet.create({
  card: {
    ...cardFrame,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderColor: '#BBF7D0',
    backgroundColor: '#f0fdf4',
  },
  column: { flex: 1, gap: 12 },
  title: { ...Fonts.make({ weight: 'Bold', size: 18 }), lineHeight: 24, color: '#15803d' },
  link: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: Metrics.touchTarget,
  },
  linkText: { ...Fonts.make({ weight: 'Bold', size: 16 }), color: Colors.secondaryBlue },
});
