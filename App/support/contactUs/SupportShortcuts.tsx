/*
 * Shows a row of two links to the support team: a phone call or a WhatsApp chat, depending on
 * `isCallable`, and next to it an email. Each press hands over to another app through the link
 * opener or a contact helper. Links that fail to open either lead to a second address, as for the
 * chat, or are dropped quietly, since the number and address stand in the row as text.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import {
  CONTACT_US_EMAIL,
  CUSTOMER_CARE_NUMBER,
  CUSTOMER_CARE_WHATSAPP,
} from '../../core/Constants';
import { callNumber } from '../../core/contact/callNumber';
import { sendEmail } from '../../core/contact/sendEmail';
import { isIos } from '../../platform/device/deviceInfo';
import { openLink } from '../../platform/services/linkOpener';
import { emailText } from '../../platform/views/emailText';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { Icon, type IconName } from '../../ui/Icon';
import { Text } from '../../ui/text/Text';
import { openWhatsappOfSupport } from '../openSupportChat';

const open = (address: string): void => {
  openLink(address).catch(() => {
    // Nothing on the device opens it; the number or address can be read.
  });
};

const chat = (): void => {
  // The link takes bare digits, so plus signs, spaces and dashes go: "+12 34-5" would become
  // "12345".
  const phone = CUSTOMER_CARE_WHATSAPP.replace(/\D/g, '');
  // Without the app, as in browsers, its page leads to the same chat.
  openLink(`whatsapp://send?text=hello&phone=${phone}`).catch(openWhatsappOfSupport);
};

const mail = (): void => {
  // On iOS the mail helper takes the plain address. Elsewhere it goes into a mailto link, where
  // encoding guards characters that mean something in a link. It also turns the @ into %40, which
  // is put back so that mail apps find an ordinary address.
  if (isIos()) void sendEmail({ to: [CONTACT_US_EMAIL] });
  else open(`mailto:${encodeURIComponent(CONTACT_US_EMAIL).replace('%40', '@')}`);
};

interface ShortcutProps {
  readonly icon: IconName;
  readonly label: string;
  readonly text: string;
  readonly onPress: () => void;
}

/**
 * `text` is drawn beside the icon and also follows `label` in what a screen reader says, so the
 * label has to read well before it, as in "Write to" and the address.
 */
const Shortcut = ({ icon, label, text, onPress }: ShortcutProps) => (
  <Pressable aria-label={`${label} ${text}`} onPress={onPress} role="link" style={styles.shortcut}>
    <Icon fill={Colors.accentBlue} name={icon} width={20} />
    <Text style={styles.text}>{emailText(text)}</Text>
  </Pressable>
);

/** The direct lines to the support team. It is called within India only. */
export const SupportShortcuts = ({ isCallable }: { readonly isCallable: boolean }) => (
  <View style={styles.row}>
    {isCallable ? (
      <Shortcut
        icon="Phone"
        label="Call"
        onPress={() => callNumber(CUSTOMER_CARE_NUMBER)}
        text={CUSTOMER_CARE_NUMBER}
      />
    ) : (
      <Shortcut
        icon="WhatsAppLogo"
        label="Chat with"
        onPress={chat}
        text={CUSTOMER_CARE_WHATSAPP}
      />
    )}
    <Shortcut icon="Email" label="Write to" onPress={mail} text={CONTACT_US_EMAIL} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12 },
  shortcut: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    maxWidth: '100%',
    minHeight: Metrics.touchTarget,
  },
  text: {
    ...Fonts.make({ weight: 'Medium', size: 14 }),
    flexShrink: 1,
    color: Colors.accentBlue,
  },
});
