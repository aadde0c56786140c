/*
 * Offers a guided demo and opens the web form for it through openLeadForm, which also records the
 * press.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { getRequestDemoUrl } from '../../tenders/addresses/webPageAddresses';
import { Button } from '../../ui/buttons/Button';
import { Picture } from '../../ui/Picture';
import { Text } from '../../ui/text/Text';
import { cardFrame } from '../cards/cardFrame';
import { openLeadForm } from './leadBanners';

/**
 * The address is asked for at each press, not when the module loads, so it fits the state of that
 * moment.
 */
const open = (): void => openLeadForm(getRequestDemoUrl(), 'Request Demo', 'Request Demo Form');

export const RequestFreeDemoBanner = () => (
  <View style={styles.card}>
    <View style={styles.column}>
      <Text style={styles.title}>Request Free Demo</Text>
      <Text style={styles.text}>Book a demo and get a guided walkthrough with an expert</Text>
      <Button onPress={open} style={styles.button} text="Request Demo" />
    </View>
    <Picture height={81} name="requestDemoBanner" width={86} />
  </View>
);

/**
 * The column takes the width that the picture, 86 wide, leaves over, and its text wraps there.
 * Without alignSelf the button would stretch across the whole column.
 */
const styles = StyleSheet.create({
  card: {
    ...cardFrame,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    backgroundColor: Colors.white,
  },
  column: { flex: 1, gap: 6 },
  title: { ...Fonts.make({ weight: 'Bold', size: 16 }), color: Colors.darkSlateBlue },
  text: { ...Fonts.make({ size: 13 }), lineHeight: 18, color: Colors.subText },
  button: { alignSelf: 'flex-start', marginTop: 4 },
});
