/*
 * Draws the main button of the password step, with the consent parts above it and, at times, a
 * line with the number of customer care. One button serves both stages: it asks for a password
 * until step.isSent is true and submits the typed one after that. The step object supplies the
 * state and the actions, so nothing is kept here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CUSTOMER_CARE_NUMBER } from '../../core/Constants';
import { callNumber } from '../../core/contact/callNumber';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Button } from '../../ui/buttons/Button';
import { TextLink } from '../../ui/buttons/TextLink';
import { Shake } from '../../ui/Shake';
import { Text } from '../../ui/text/Text';
import type { OneTimePassword } from './useOneTimePassword';

const CustomerCare = () => (
  <View style={styles.help}>
    <Text style={styles.helpText}>For any assistance please call </Text>
    <TextLink
      onPress={() => callNumber(CUSTOMER_CARE_NUMBER)}
      style={styles.number}
      text={CUSTOMER_CARE_NUMBER}
    />
  </View>
);

interface Props {
  /**
   * Its submit is wrapped in a function for the button, because the press event would otherwise
   * arrive as the argument that LoginScreen sets to true.
   */
  readonly step: OneTimePassword;
  /** For what the screen waits for beside the password. */
  readonly isBusy?: boolean;
  /**
   * Even when true, the line waits until a password was sent and its countdown has reached 0.
   */
  readonly offersHelp?: boolean;
  /** What the user is asked to agree to. */
  readonly children?: ReactNode;
}

/** The button that leads on, and what belongs to it. */
export const OneTimePasswordFoot = ({
  step,
  isBusy = false,
  offersHelp = true,
  children,
}: Props) => (
  <View>
    {offersHelp && step.isSent && step.secondsLeft === 0 && <CustomerCare />}
    {children}
    <Shake refusals={step.refusals}>
      <Button
        isBusy={isBusy || step.isAsking || step.isSubmitting}
        onPress={step.isSent ? () => step.submit() : step.ask}
        style={styles.button}
        text={step.isSent ? 'Submit OTP' : 'Get OTP'}
      />
    </Shake>
  </View>
);

const styles = StyleSheet.create({
  help: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  helpText: { ...Fonts.make({ size: 13 }), color: Colors.textBlack },
  number: { textDecorationLine: 'underline' },
  button: { marginTop: 8 },
});
