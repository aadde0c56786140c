/*
 * Shows the soft update as a dialog that the user may close. The dialog is opened and closed
 * through its handle: after interactions, an effect reads when the update was last offered, asks
 * isSoftUpdateDue, shows the dialog and records the moment. An outcome other than SOFT closes it
 * instead. Both buttons dismiss it, and one of them goes on to the store page.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { afterInteractions } from '../../platform/input/afterInteractions';
import { goToAppStore } from '../../support/storePage';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { Button } from '../../ui/buttons/Button';
import { TextLink } from '../../ui/buttons/TextLink';
import { ElevatedView } from '../../ui/ElevatedView';
import { Icon } from '../../ui/Icon';
import { Dialog, type DialogHandle } from '../../ui/sheets/Dialog';
import { Text } from '../../ui/text/Text';
import { isSoftUpdateDue } from './appUpdateGate';
import AppUpdateActions, { AppUpdateSelectors } from './appUpdateSlice';

/** Offers a newer version of the app, and leaves it to the user. */
export const AppUpdateDialog = () => {
  const { type, messageInfo = {} } = useSelector(AppUpdateSelectors.pendingUpdate);
  // Reading through getState, not a selector, keeps updateLastShown out of the effect's
  // dependencies, so recording an offer doesn't run the effect again.
  const { getState, dispatch } = useStore<AppState>();
  const dialog = useRef<DialogHandle>(null);

  useEffect(
    () =>
      afterInteractions(() => {
        if (type !== 'SOFT') {
          dialog.current?.dismiss();
          return;
        }
        // One reading serves both the check and the record, so the next 72 hours count from the
        // moment that was checked.
        const now = Date.now();
        // The initial 0 lies far more than 72 hours back, so a first offer is due.
        if (!isSoftUpdateDue(getState().appUpdate.updateLastShown, now)) return;
        dialog.current?.show();
        dispatch(AppUpdateActions.setUpdateLastShown(now));
      }),
    [type, getState, dispatch],
  );

  // The second title labels the update button here and the first the way out, whereas AppUpdate
  // puts the first on its update button.
  const { title = '', message = '', buttonTitle1, buttonTitle2 } = messageInfo;
  return (
    <Dialog
      dialogStyle={styles.dialog}
      height={350}
      label={title}
      ref={dialog}
      width={0.85 * Metrics.screenWidth}
    >
      <View style={styles.content}>
        <ElevatedView elevation={4} style={styles.logo}>
          <Icon height={60} name="CorvaniteColorLogo" width={60} />
        </ElevatedView>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.message}>{message}</Text>
        <Button
          onPress={() => dialog.current?.dismiss(() => void goToAppStore())}
          style={styles.button}
          text={buttonTitle2 || 'UPDATE'}
        />
        <TextLink
          onPress={() => dialog.current?.dismiss()}
          style={styles.exit}
          text={buttonTitle1 || 'EXIT'}
        />
      </View>
    </Dialog>
  );
};

const styles = StyleSheet.create({
  dialog: { borderRadius: 8 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Metrics.baseMargin,
    padding: Metrics.doubleBasePadding,
  },
  logo: { padding: Metrics.basePadding, borderRadius: 8 },
  title: { ...Fonts.make({ weight: 'SemiBold', size: 20 }), textAlign: 'center' },
  message: { ...Fonts.make({ weight: 'Regular', size: 16 }), textAlign: 'center' },
  button: { alignSelf: 'stretch' },
  exit: { textDecorationLine: 'underline' },
});
