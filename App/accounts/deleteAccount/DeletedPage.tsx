/*
 * Confirms that the deletion request has arrived and then leaves for home. The countdown, the Home
 * button and the back key all end in the same onLeave, so it makes no difference to the parent
 * which one came first.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { onBackKey } from '../../platform/input/backKey';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Icon } from '../../ui/Icon';
import { Text } from '../../ui/text/Text';
import { useCountdown } from '../useCountdown';
import { DeletionPage } from './DeletionPage';

/** The page shows 3, 2, 1 and 0. */
const TICKS = 4;

/** Confirms the request, and leaves by itself. */
export const DeletedPage = ({ onLeave }: { readonly onLeave: () => void }) => {
  // The text shows one less than the ticks left: 4 ticks read as 3 seconds, and 1 tick reads as 0.
  // The floor at zero keeps 0 ticks from reading as -1.
  const [ticksLeft] = useCountdown(TICKS, onLeave);
  // The screens below are those of an account that is gone.
  useEffect(
    () =>
      onBackKey(() => {
        // True reports the key as handled, as in React Native's own back handlers, so that no
        // ordinary step back follows. What onBackKey returns is the effect's cleanup, and a new
        // onLeave replaces the old handler.
        onLeave();
        return true;
      }),
    [onLeave],
  );
  return (
    <DeletionPage buttons={[{ text: 'Home', onPress: onLeave }]}>
      <View style={styles.column}>
        <Icon height={170} name="DeleteAccountTick" width={170} />
        <Text role="heading" style={styles.heading}>
          Account Deletion Request Received
        </Text>
        <Text style={styles.text}>Your Account will be deleted in the 30 working days.</Text>
        <Text style={styles.text}>
          Login within next seven days, if you wish to continue the services
        </Text>
        <Text style={styles.redirecting}>
          {`Redirecting in ${Math.max(0, ticksLeft - 1)} seconds..`}
        </Text>
      </View>
    </DeletionPage>
  );
};

/**
 * The column grows into the scroll content, which DeletionPage lets grow as well, and that is what
 * puts the message in the middle of the page.
 */
const styles = StyleSheet.create({
  column: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  heading: {
    ...Fonts.make({ weight: 'SemiBold', size: 18 }),
    marginTop: 12,
    textAlign: 'center',
    color: Colors.darkSlateBlue,
  },
  text: {
    ...Fonts.make({ size: 14 }),
    lineHeight: 20,
    textAlign: 'center',
    color: Colors.darkSlateBlueAlpha80,
  },
  redirecting: { ...Fonts.make({ size: 13 }), marginTop: 12, color: Colors.subText },
});
