/*
 * Shows a thank-you sheet that is open for as long as a flag in the login slice is true, so it can
 * be opened from elsewhere by a dispatch alone. RenderOfferings does that after its own sheet has
 * gone. The back button and the header both run the same `close`, which clears the flag. No state
 * is kept here, and nothing is sent.
 */
import { Keyboard, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import LoginActions from '../../accounts/loginSlice';
import type { AppState } from '../../core/store/AppState';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { Picture } from '../../ui/Picture';
import { Modal } from '../../ui/sheets/Modal';
import { SheetHeader } from '../../ui/sheets/SheetHeader';
import { Text } from '../../ui/text/Text';

/**
 * Serves as the visible heading and as the modal's label, so that both say the same.
 */
const TITLE = 'Welcome to the SME Network!';

/** Thanks for the company's details, and says what they are for. */
export const GstConfirmationModal = () => {
  const dispatch = useDispatch();
  const isOpen = useSelector(({ login }: AppState) => login.gstConfirmationModalOpen);
  // `visible` follows the store alone, so without the dispatch neither way of closing would hide
  // the sheet. The keyboard is put away first, in case a field beneath still has the focus.
  const close = () => {
    Keyboard.dismiss();
    dispatch(LoginActions.setGstConfirmationModalOpen(false));
  };
  return (
    <Modal
      applyAppGradient={false}
      height="auto"
      label={TITLE}
      onBackButtonPress={close}
      visible={isOpen}
    >
      <View style={styles.card}>
        <SheetHeader onClose={close} title={TITLE} />
        <View style={styles.body}>
          <Picture height={115} name="smeNetwork" width={145} />
          <Text style={styles.line}>You have taken another step to expand your business.</Text>
          <Text style={styles.text}>
            This information will only be used to connect you with suppliers, partners or financiers
            who can help you expand your business. They will never see your financial details.
          </Text>
        </View>
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  // Grows with the system's font size.
  card: { minHeight: 380, backgroundColor: Colors.white },
  body: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: Metrics.doubleBasePadding,
  },
  line: {
    ...Fonts.make({ weight: 'Bold', size: 15 }),
    lineHeight: 22,
    textAlign: 'center',
    color: Colors.darkSlateBlue,
  },
  text: { ...Fonts.make({ size: 13 }), lineHeight: 20, textAlign: 'center', color: Colors.subText },
});
