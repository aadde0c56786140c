/*
 * Opens each kind of overlay from a button of its own. They are driven in three ways: sheets by a
 * visible prop, the dialog and the action card by a handle, and the status card and file preview
 * by actions sent to the store. Two stores are in play: a small one around the whole page, and one
 * made from the app's reducer around the profile part alone. The alert and the snackbar are plain
 * calls and need neither.
 */
import { useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import LoginActions from '../accounts/loginSlice';
import MiscActions, { reducer as misc } from '../core/MiscSlice';
import { FilePreviewOverlay } from '../documents/FilePreviewOverlay';
import { buildSetting } from '../platform/device/buildSettings';
import { showAlert } from '../platform/views/alert';
import { showSnackbar } from '../platform/views/snackbar';
import { ProfileModal } from '../profile/details/ProfileModal';
import { Colors } from '../Themes/Colors';
import { Button } from '../ui/buttons/Button';
import { ActionModal } from '../ui/sheets/ActionModal';
import type { CardHandle } from '../ui/sheets/CardModal';
import { Dialog, type DialogHandle } from '../ui/sheets/Dialog';
import { Modal, type ModalProps } from '../ui/sheets/Modal';
import { StatusModal } from '../ui/sheets/StatusModal';
import { Text } from '../ui/text/Text';
import type { PageProps } from './pageProps';

/**
 * Ends in a space, so that the dialog can repeat it without running two sentences together.
 */
const LONG =
  'Supply, installation, testing and commissioning of street lights along the ring road, with maintenance for five years. ';

/**
 * Each name serves as the button's text and as the label of its sheet. Visibility is left out
 * because Sheet holds it. The gradient sheet sets nothing and so shows the defaults of Modal.
 */
const SHEETS: { readonly [name: string]: Omit<ModalProps, 'visible'> } = {
  'Bottom sheet': { applyAppGradient: false, height: 'auto' },
  'Gradient sheet': {},
  'Whole screen': {
    applyAppGradient: false,
    backdropColor: Colors.white,
    height: '100%',
    animationType: 'fade',
  },
  'Centred card': {
    applyAppGradient: false,
    backdropColor: 'rgba(0, 57, 107, 0.7)',
    height: 'auto',
    width: 300,
    style: { justifyContent: 'center' },
  },
};

/**
 * Cards dispatches to this store directly, so the page's Provider must give the same one, or the
 * overlays below it would not see the actions. It outlives the page: leaving the tab doesn't reset
 * it.
 */
const store = createStore(combineReducers({ misc }));

const Sheet = ({ name, ...props }: ModalProps & { readonly name: string }) => {
  const [isOpen, setIsOpen] = useState(false);
  // The back button, the backdrop and the Close button all end here. The sheet is shown for as
  // long as isOpen says so.
  const close = () => setIsOpen(false);
  // The props of the sheet are spread first, so none of them can replace the label, the handlers
  // or the visibility set after them.
  return (
    <>
      <Button isOutlined onPress={() => setIsOpen(true)} text={name} />
      <Modal
        {...props}
        label={name}
        onBackButtonPress={close}
        onBackdropPress={close}
        visible={isOpen}
      >
        <View style={styles.sheet}>
          <Text>{LONG}</Text>
          <TextInput aria-label="Keyword" placeholder="Keyword" style={styles.input} />
          <Button onPress={() => showSnackbar({ text: 'Saved' })} text="Show a snackbar" />
          <Button isOutlined onPress={close} text="Close" />
        </View>
      </Modal>
    </>
  );
};

const Cards = () => {
  // Shown and dismissed through the handle, so opening it doesn't render Cards again. The handle
  // is null until the dialog is mounted, hence the optional calls.
  const dialog = useRef<DialogHandle>(null);
  const card = useRef<CardHandle>(null);
  // FilePreviewOverlay and StatusModal take no props and stay mounted; the two buttons above them
  // only send actions. The preview's address is put together at the press, from the API_URL
  // setting. Saving in the action card does no more than close it.
  return (
    <>
      <Button isOutlined onPress={() => dialog.current?.show()} text="Dialog" />
      <Dialog dialogStyle={styles.dialog} height={220} label="Login limit" ref={dialog} width={320}>
        <View style={styles.sheet}>
          <Text>{LONG.repeat(2)}</Text>
          <Button onPress={() => dialog.current?.dismiss()} text="OK" />
        </View>
      </Dialog>
      <Button isOutlined onPress={() => card.current?.open()} text="Action card" />
      <ActionModal
        onSave={() => card.current?.close()}
        ref={card}
        subTitle="We remind you before it closes."
        title="Set a reminder"
      >
        <Text>{LONG}</Text>
      </ActionModal>
      <Button
        isOutlined
        onPress={() =>
          store.dispatch(
            MiscActions.openStatusModal({
              title: 'Thank you!',
              notes: 'Your message submitted successfully',
              actionButtonText: 'Okay',
            }),
          )
        }
        text="Status card"
      />
      <Button
        isOutlined
        onPress={() =>
          store.dispatch(
            MiscActions.setShowFilePreviewOverlay(true, `${buildSetting('API_URL')}/web/file`),
          )
        }
        text="File preview"
      />
      <FilePreviewOverlay />
      <StatusModal />
    </>
  );
};

const createAccount = (reducer: PageProps['reducer']) => {
  const account = createStore(reducer);
  // An account with a mobile number and an empty user record, which leaves the profile still to be
  // filled in.
  account.dispatch(LoginActions.setAccount({ mobile: '9800000001', appUserInfoDto: {} }));
  return account;
};

const ProfileToComplete = ({ reducer }: PageProps) => {
  // Built on the first render only, so the account lasts while the page is mounted.
  const [account] = useState(() => createAccount(reducer));
  const [isOpen, setIsOpen] = useState(false);
  // This Provider hides the outer one, so the modal reads the account store. It is mounted only
  // while open, and each opening therefore starts with fresh state.
  return (
    <Provider store={account}>
      <Button isOutlined onPress={() => setIsOpen(true)} text="Profile to complete" />
      {isOpen && <ProfileModal callback={() => setIsOpen(false)} showProfileModal />}
    </Provider>
  );
};

/**
 * Inside the map, props means those of one sheet; ProfileToComplete below gets the page's own,
 * with the reducer. The alert's buttons have no handlers.
 */
export const OverlaysPage = (props: PageProps) => (
  <Provider store={store}>
    {Object.entries(SHEETS).map(([name, props]) => (
      <Sheet {...props} key={name} name={name} />
    ))}
    <Cards />
    <ProfileToComplete {...props} />
    <Button
      isOutlined
      onPress={() =>
        showAlert('Corvanite', 'You must be signed in to continue', [
          { text: 'Cancel', style: 'cancel' },
          { text: 'Sign In' },
        ])
      }
      text="Alert"
    />
  </Provider>
);

/**
 * The hidden overflow cuts the white sheet inside the dialog to its rounded corners.
 */
const styles = StyleSheet.create({
  sheet: { gap: 12, padding: 20, backgroundColor: Colors.white },
  dialog: { borderRadius: 8, overflow: 'hidden' },
  input: { height: 44, paddingHorizontal: 12, borderWidth: 1, borderColor: Colors.formBorderColor },
});
