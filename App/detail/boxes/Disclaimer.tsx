/*
 * Renders a fixed legal notice that ends in a contact address, which starts an email when pressed.
 */
import { StyleSheet, View } from 'react-native';
import { CONTACT_US_EMAIL } from '../../core/Constants';
import { sendEmail } from '../../core/contact/sendEmail';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Text } from '../../ui/text/Text';

const writeToUs = () => void sendEmail({ to: [CONTACT_US_EMAIL] });

/**
 * The title and the address are Texts nested in the paragraph, so they flow and wrap with the
 * sentence and inherit what their own styles leave out. The explicit space before the address is
 * needed because JSX drops whitespace at a line break.
 */
export const Disclaimer = () => (
  <View style={styles.block}>
    <Text style={styles.text}>
      <Text style={styles.title}>Disclaimer:</Text> Corvanite takes reasonable care that the
      information is correct, but accepts no liability for claims or losses that arise from its use,
      and gives no warranty as to the results obtained from it. If you notice an error or omission,
      please tell us by writing to{' '}
      <Text onPress={writeToUs} role="link" style={styles.address}>
        {CONTACT_US_EMAIL}
      </Text>
      .
    </Text>
  </View>
);

/**
 * The address sets only a colour and takes its font from the paragraph.
 */
const styles = StyleSheet.create({
  block: { marginTop: 20, marginHorizontal: 20 },
  text: {
    ...Fonts.make({ style: 'Italic', size: 13 }),
    lineHeight: 19,
    color: Colors.subText,
  },
  title: Fonts.make({ weight: 'SemiBold', style: 'Italic' }),
  address: { color: Colors.accentBlue },
});
