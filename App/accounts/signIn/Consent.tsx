/*
 * Holds the small consent pieces of sign-in: a tick box for alerts, a row of links to two legal
 * pages, and the box for agreeing to the terms. None of them decides whether sign-in may go on.
 * The two boxes keep no state and report each change upward, while the links remember which page
 * is open and show it in a sheet over the current screen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { rootNavigation } from '../../navigation/rootNavigation';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { CheckBox } from '../../ui/buttons/CheckBox';
import { TextLink } from '../../ui/buttons/TextLink';
import { AgreementBox } from '../../ui/form/AgreementBox';
import { Picture } from '../../ui/Picture';
import { Text } from '../../ui/text/Text';
import { PageSheet } from '../../webPages/PageSheet';
import type { OneTimePassword } from './useOneTimePassword';

interface BoxProps {
  readonly isChecked: boolean;
  readonly onChange: (isChecked: boolean) => void;
}

/**
 * The label carries the whole sentence, because the children split it around a picture.
 */
export const WhatsAppBox = (box: BoxProps) => (
  <CheckBox {...box} label="Also get alerts on WhatsApp.">
    <Text style={styles.text}>Also get alerts on </Text>
    <Picture name="whatsapp" width={18} />
    <Text style={styles.text}> WhatsApp.</Text>
  </CheckBox>
);

/**
 * The keys are also the type of the page state and the label of the sheet, so a key renamed here
 * must be renamed in both setPage calls.
 */
const PAGES = {
  'Terms and Condition': '/terms-and-conditions',
  'Privacy Policy': '/privacy-policy',
};

/** Shows the terms and the privacy policy without leaving the screen. */
export const TermsLinks = () => {
  // Undefined means that no page is chosen, and the sheet then gets no url. Closing sets it back
  // to undefined.
  const [page, setPage] = useState<keyof typeof PAGES>();
  return (
    <View style={styles.row}>
      <Picture name="lock" width={16} />
      <Text style={styles.text}> View </Text>
      <TextLink isLink onPress={() => setPage('Terms and Condition')} text="Terms and Condition" />
      <Text style={styles.text}> and </Text>
      <TextLink isLink onPress={() => setPage('Privacy Policy')} text="Privacy Policy" />
      <PageSheet label={page ?? ''} onClose={() => setPage(undefined)} url={page && PAGES[page]} />
    </View>
  );
};

export const TermsBox = ({ step }: { readonly step: OneTimePassword }) => (
  <AgreementBox
    aside={
      <TextLink isLink onPress={() => rootNavigation.navigate('TermsOfUse')} text="Terms of Use." />
    }
    error={step.termsError}
    isChecked={step.areTermsAccepted}
    label="By signing in, you agree with our Terms of Use."
    onChange={step.setTermsAccepted}
  >
    <Text style={styles.text}>By signing in, you agree with our </Text>
  </AgreementBox>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  text: { ...Fonts.make({ size: 13 }), flexShrink: 1, color: Colors.textBlack },
});
