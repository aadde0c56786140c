/*
 * Shows the stored alert preferences with the user's unsaved changes laid over them, and saves
 * those changes on request. The draft holds only what was changed, so each render rebuilds the
 * visible settings from the login state plus that draft. The medium, the frequency, the other
 * addresses and the WhatsApp box report into the draft through change or changeList. Saving first
 * asks the list of other emails to finish, then reads the draft, then lays it over the preference
 * that the save action hands in.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RoleDetail } from '../../accounts/accountTypes';
import { signInSlots } from '../../accounts/signInSlots';
import type { AppState } from '../../core/store/AppState';
import { asyncDispatch } from '../../core/store/StoreUtil';
import PreferencesActions from '../../preferences/preferencesSlice';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { CheckBox } from '../../ui/buttons/CheckBox';
import { DataChips } from '../../ui/buttons/DataChips';
import { type ChoiceChange, joinChanges } from '../../ui/choices/tickRules';
import { FootBar } from '../../ui/FootBar';
import { CustomSelect } from '../../ui/form/CustomSelect';
import { createDrafts } from '../../ui/form/drafts';
import { useDraftIn } from '../../ui/form/useDraft';
import { Icon } from '../../ui/Icon';
import { ScreenView } from '../../ui/ScreenView';
import { Text } from '../../ui/text/Text';
import {
  changeSettings,
  channelName,
  FREQUENCIES,
  firstMedium,
  mediaFor,
  payloadOf,
  readSettings,
  type SettingsChange,
} from './alertSettings';
import { type EmailsHandle, OtherEmails } from './OtherEmails';

/**
 * Made once for the module, so mounting the form again doesn't create a new holder. The empty
 * object means that nothing is changed.
 */
const drafts = createDrafts<SettingsChange>({});

const NO_CHANGE: ChoiceChange = { add: [], remove: [] };

/** How the backend tells of new tenders. */
export const SettingsForm = ({ account }: { readonly account: RoleDetail }) => {
  const { preference, isIndianUser } = useSelector(({ login }: AppState) => login);
  const media = mediaFor(isIndianUser);
  // The default counts only while nothing has been picked, and follows the stored preference until
  // then. A pick stays, even after its chip is crossed off.
  const [medium = firstMedium(preference, media), setMedium] = useState<string>();
  const draft = useDraftIn(drafts, { name: 'alert settings', endsWithForm: true, stays: true });
  const { isBusy, error } = draft;
  // Derived at each render and never stored, so a preference that arrives later shows at once
  // beneath the user's changes.
  const settings = changeSettings(readSettings(preference, isIndianUser), draft.changes);
  const { channels, frequency, otherEmailIds, whatsAppAlerts } = settings;
  const { email, loginEmail } = account.appUserInfoDto ?? {};

  // For single values only: the new value replaces the earlier one. A list passed here would lose
  // the additions and removals already in the draft, which is why lists go through changeList.
  const change = (changed: SettingsChange) => draft.type((before) => ({ ...before, ...changed }));
  const changeList = (name: 'channels' | 'otherEmailIds', changed: ChoiceChange) =>
    draft.type((before) => ({
      ...before,
      [name]: joinChanges(before[name] ?? NO_CHANGE, changed),
    }));
  // Picking adds to the channels and replaces none: with SMS in use, picking Email leaves both as
  // chips.
  const addMedium = (value: string) => {
    setMedium(value);
    changeList('channels', { add: [value], remove: [] });
  };
  // The chips show labels, so the channel is found by position, which map keeps equal to that in
  // channels. With ['SMS', 'EMAIL'] and position 1, slice gives ['EMAIL']; a position past the end
  // removes nothing.
  const removeMedium = (_: string, removed: number) =>
    changeList('channels', { add: [], remove: channels.slice(removed, removed + 1) });
  const emails = useRef<EmailsHandle>(null);
  const save = () => {
    // Nothing is sent while the list of addresses isn't mounted or its take() refuses.
    if (!emails.current?.take()) return;
    // Read after take(), so that a change reported during that call is included; draft.changes
    // would still be that of the last render.
    const changed = draft.read();
    // The answer of the sign-in may still wait for the next change of the profile.
    if (changed.whatsAppAlerts !== undefined) signInSlots.whatsAppAlertsIntentPending = undefined;
    // The payload is worked out from the preference handed in here, not from the settings on
    // screen. If that one lists WHATSAPP and the user added EMAIL, both are sent, though the
    // screen may not have shown the first.
    const request = PreferencesActions.saveNotificationChannel((stored) =>
      payloadOf(changeSettings(readSettings(stored, isIndianUser), changed)),
    );
    // The request is dispatched only when submit calls this function.
    void draft.submit(() => asyncDispatch(request));
  };

  return (
    <ScreenView
      isWaiting={draft.isWaiting}
      floatingFoooter={
        <FootBar buttons={[{ text: 'Save', onPress: save, isBusy }]} refusal={error} />
      }
    >
      <View style={styles.form}>
        <Text style={styles.intro}>Notify me for latest tenders as per my preferences</Text>
        <View>
          <CustomSelect
            choices={media}
            editable={!isBusy}
            label="Medium"
            onChange={addMedium}
            placeholder="Select medium"
            // A menu tells only of another choice: one that isn't in use must stay to be chosen.
            value={channels.includes(medium) ? medium : ''}
          />
          <DataChips disabled={isBusy} list={channels.map(channelName)} onCross={removeMedium} />
        </View>
        <CustomSelect
          choices={FREQUENCIES}
          editable={!isBusy}
          label="Frequency"
          onChange={(value) => change({ frequency: value })}
          placeholder="Select frequency"
          value={frequency.toUpperCase()}
        />
        <View style={styles.primary}>
          <Text style={styles.label}>Primary Email ID</Text>
          <Text selectable style={styles.value}>
            {email || '-'}
          </Text>
        </View>
        <OtherEmails
          emails={otherEmailIds}
          isLocked={isBusy}
          onChange={(changed) => changeList('otherEmailIds', changed)}
          primaryEmail={email}
          ref={emails}
        />
        {!loginEmail && (
          <CheckBox
            isChecked={whatsAppAlerts}
            isDisabled={isBusy}
            label="Receive Tender Alerts & Information on Whatsapp"
            onChange={(isChecked) => change({ whatsAppAlerts: isChecked })}
          >
            <Text style={styles.consent}>
              Receive Tender Alerts & Information on{'\n'}
              {account.mobile || 'Whatsapp number'}.
            </Text>
            <Icon name="WhatsAppLogo" style={styles.whatsApp} width={24} />
          </CheckBox>
        )}
      </View>
    </ScreenView>
  );
};

/**
 * Fonts.make is spread first, so the line heights and colours after it win. In consent, flexShrink
 * lets the long text wrap beside the icon instead of pushing it out of the row.
 */
const styles = StyleSheet.create({
  form: { gap: 18, padding: Metrics.doubleBasePadding },
  intro: {
    ...Fonts.make({ weight: 'SemiBold', size: 16 }),
    lineHeight: 22,
    color: Colors.darkSlateBlue,
  },
  primary: { gap: 4 },
  label: { ...Fonts.make({ size: 14 }), color: Colors.subText },
  value: { ...Fonts.make({ weight: 'Medium', size: 15 }), color: Colors.textBlack },
  whatsApp: { marginLeft: 8 },
  consent: { ...Fonts.make({ size: 14 }), flexShrink: 1, lineHeight: 20, color: Colors.textBlack },
});
