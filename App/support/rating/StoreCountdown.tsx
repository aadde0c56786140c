/*
 * Counts down on screen and then calls `onEnd` once. Each drawn second sets a single timeout for
 * the next, and unmounting clears it.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isIos } from '../../platform/device/deviceInfo';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Text } from '../../ui/text/Text';

/**
 * 3, 2, 1 and 0 are each shown for a tick, so the end comes after 4 × 1001 = 4004 ms.
 */
const SECONDS = 3;
const TICK_MS = 1001;

/** Says that the store comes next, and when. Leaving the screen calls it off. */
export const StoreCountdown = ({ onEnd }: { readonly onEnd: () => void }) => {
  const [seconds, setSeconds] = useState(SECONDS);
  // Reaches the newest `onEnd` without making it a dependency; otherwise a parent passing a new
  // function on each render would restart the tick.
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    const timer = setTimeout(() => (seconds > 0 ? setSeconds(seconds - 1) : end()), TICK_MS);
    return () => clearTimeout(timer);
  }, [seconds]);
  return (
    <View style={styles.texts}>
      <Text style={styles.invitation}>
        We will love to hear it at{' '}
        <Text style={styles.store}>{isIos() ? 'Appstore' : 'Playstore'}</Text>
      </Text>
      <Text style={styles.countdown}>{`Redirecting in ${seconds} seconds`}</Text>
    </View>
  );
};

const styles = StyleSheet.create({
  texts: { alignItems: 'center', gap: 10 },
  invitation: { ...Fonts.make({ size: 15 }), textAlign: 'center', color: Colors.textBlack },
  store: Fonts.make({ weight: 'SemiBold', size: 15 }),
  countdown: { ...Fonts.make({ size: 13 }), color: Colors.subText },
});
