import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RoleDetail } from '../../accounts/accountTypes';
import type { AppState } from '../../core/store/AppState';
import { asyncDispatch } from '../../core/store/StoreUtil';
import PreferencesActions from '../../preferences/preferencesSlice';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { CheckBox } from '../../ui/buttons/CheckBox';
import { DataChips } from '../../ui/buttons/DataChips';
import { FootBar } from '../../ui/FootBar';
import { CustomSelect } from '../../ui/form/CustomSelect';
import { createDrafts } from '../../ui/form/drafts';
import { useDraftIn } from '../../ui/form/useDraft';
import { Icon } from '../../ui/Icon';
import { ScreenView } from '../../ui/ScreenView';
import { Text } from '../../ui/text/Text';
import {
  type AlertSettings,
  channelName,
  FREQUENCIES,
  firstMedium,
  mediaFor,
  payloadOf,
  readSettings,
} from './alertSettings';
import { type EmailsHandle, OtherEmails } from './OtherEmails';

const drafts = createDrafts<Partial<AlertSettings>>({});

/** How the backend tells of new tenders. */
export const SettingsForm = ({ account }: { readonly account: RoleDetail }) => {
  const { preference, isIndianUser } = useSelector(({ login }: AppState) => login);
  const media = mediaFor(isIndianUser);
  const [medium = firstMedium(preference, media), setMedium] = useState<string>();
  const draft = useDraftIn(drafts, { name: 'alert settings', endsWithForm: true, stays: true });
  const { isBusy, error } = draft;
  const settings = { ...readSettings(preference, isIndianUser), ...draft.changes };
  const { channels, frequency, otherEmailIds, whatsAppAlerts } = settings;
  const { email, loginEmail } = account.appUserInfoDto ?? {};

  const change = (changed: Partial<AlertSettings>) =>
    draft.type((before) => ({ ...before, ...changed }));
  const addMedium = (value: string) => {
    setMedium(value);
    change({ channels: [...new Set([...channels, value])] });
  };
  const removeMedium = (_: string, removed: number) =>
    change({ channels: channels.filter((_channel, index) => index !== removed) });
  const emails = useRef<EmailsHandle>(null);
  const save = () => {
    const taken = emails.current?.take();
    if (!taken) return;
    const wanted = { ...settings, otherEmailIds: taken };
    const request = PreferencesActions.saveNotificationChannel(payloadOf(wanted));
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
          value={frequency}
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
          onChange={(emails) => change({ otherEmailIds: emails })}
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
