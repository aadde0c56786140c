/*
 * Lists e-mail addresses under a title, each opening a mail to that address alone. Only the first
 * few show until the reader asks for the rest, and an empty list shows a dash in their place.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { sendEmail } from '../../core/contact/sendEmail';
import { emailText } from '../../platform/views/emailText';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { easeLayout } from '../../ui/easeLayout';
import { Text } from '../../ui/text/Text';
import { BoxLink } from '../frame/BoxLink';
import type { Contacts } from './contactsOf';

const FIRST = 2;

/** Addresses to write to, two at first. */
export const DetailEmails = ({ title, addresses }: NonNullable<Contacts['emails']>) => {
  // Nothing sets this back to false, so an opened list stays open until the component unmounts.
  const [isOpen, setOpen] = useState(false);
  // With five addresses, two are shown and 2 < 5 brings up the More link. Once open, shown is the
  // full list and the link goes. One or two addresses never get it. The address is the React key,
  // so the list should hold no duplicates.
  const shown = isOpen ? addresses : addresses.slice(0, FIRST);
  const open = () => {
    easeLayout();
    setOpen(true);
  };
  return (
    <View>
      <Text style={styles.title}>{title}</Text>
      {addresses.length === 0 && <Text style={styles.address}>-</Text>}
      {shown.map((address) => (
        <Pressable
          key={address}
          onPress={() => void sendEmail({ to: [address] })}
          role="link"
          style={styles.target}
        >
          <Text style={[styles.address, styles.link]}>{emailText(address)}</Text>
        </Pressable>
      ))}
      {shown.length < addresses.length && <BoxLink onPress={open} text="More" />}
    </View>
  );
};

const styles = StyleSheet.create({
  title: { ...Fonts.make({ size: 12 }), lineHeight: 17, color: Colors.subText },
  target: { minHeight: 32, justifyContent: 'center', paddingRight: Metrics.basePadding },
  address: {
    ...Fonts.make({ weight: 'SemiBold', size: 14 }),
    lineHeight: 20,
    color: Colors.darkSlateBlue,
  },
  link: { color: Colors.accentBlue },
});
