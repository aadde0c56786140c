/*
 * Offers signed-in users a link that clears all their preferences after a confirming alert.
 * `submit` runs `clear` and supplies the busy state, which the link shows as "Resetting".
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { getIsLoggedIn } from '../../accounts/session/sessionSelectors';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { showAlert } from '../../platform/views/alert';
import { Colors } from '../../Themes/Colors';
import { TextLink } from '../../ui/buttons/TextLink';
import { ofPerson, whileSaved } from '../../ui/form/drafts';
import { useSubmit } from '../../ui/form/useSubmit';
import { PREFERENCES } from '../preferenceKinds';
import PreferencesActions from '../preferencesSlice';
import { recordPreferenceStep } from '../recordPreferenceStep';

/**
 * Swallows a failed request, so `submit` sees this promise fulfil either way, and the step is
 * recorded after a failure too.
 */
const clear = async (): Promise<void> => {
  try {
    const request = PreferencesActions.clearAllPreferences();
    await whileSaved(ofPerson(PREFERENCES), () => asyncDispatch(request));
  } catch {
    // The worker has told the user.
  }
  recordPreferenceStep('Reset All', 'all');
};

/** Clears every preference, from the header of their screen. */
export const PreferenceResetAll = () => {
  const isSignedIn = useSelector(getIsLoggedIn);
  const { isBusy, submit } = useSubmit({ stays: true });
  // Stands below the hooks, since React needs them called in the same order on each render, signed
  // in or not.
  if (!isSignedIn) return null;
  // Pressing the link only opens the alert; the request starts from OK.
  const ask = () =>
    showAlert(
      'Preferences',
      'Do you want to clear your Preferences from all tabs?, Click Ok to continue.',
      [
        { text: 'Cancel', style: 'cancel' },
        { text: 'OK', onPress: () => void submit(clear) },
      ],
    );
  return (
    <TextLink
      busyWith={isBusy ? 'Resetting' : undefined}
      onPress={ask}
      style={styles.text}
      text="Reset All"
    />
  );
};

const styles = StyleSheet.create({ text: { color: Colors.white } });
