/*
 * Edits one contact: the user's own details, those of somebody else in the company, or a new
 * person. The mode worked out from the contact settles which fields show, which are required and
 * where a save goes. The own details travel in a profile request, the others through
 * saveCompanyLead, and both hand over a function that lays what was typed over the stored record.
 * The submit button and the link for adding more share that save and differ only in what runs
 * after it.
 */
import { useId, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { AppUserInfo, RoleDetail } from '../../accounts/accountTypes';
import type { KeyContact } from '../../core/misc/profileSheets';
import type { AppState } from '../../core/store/AppState';
import SnackBarActions from '../../core/store/SnackBarSlice';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { FootBar } from '../../ui/FootBar';
import { CustomPhoneBox } from '../../ui/form/CustomPhoneBox';
import { CustomTextBox } from '../../ui/form/CustomTextBox';
import { useFields } from '../../ui/form/useFields';
import { Icon } from '../../ui/Icon';
import { ScreenView } from '../../ui/ScreenView';
import { SheetHeader } from '../../ui/sheets/SheetHeader';
import { Text } from '../../ui/text/Text';
import ProfileActions from '../profileSlice';
import { type CompanyLead, PROFILE } from '../profileTypes';
import {
  type ContactValues,
  cleanContact,
  contactFields,
  contactMode,
  contactProblems,
  contactValues,
} from './contactFields';
import { EmailToVerify } from './EmailToVerify';

const SUBJECTS = { email: /e-?mail/i, mobile: /mobile|phone/i, name: /name/i };
/**
 * One shared object, so that an account without details gives the same reference on each render.
 */
const NO_INFO: AppUserInfo = {};
/**
 * The last resort for the dialling code, when neither the account's country nor the current one
 * has any; an empty code falls through to it as well.
 */
const INDIA_CODE = '+91';

interface Values extends ContactValues {
  /** Stays with what was typed, so that it is known as the same contact when it is sent again. */
  readonly entry: string;
}

interface Props {
  readonly contact: KeyContact;
  /** Follows another one that was just added. */
  readonly isNext: boolean;
  /**
   * Runs after a save by the link; the parent then mounts an empty form under a new key.
   */
  readonly onAddMore: () => void;
  /**
   * Runs after a save by the submit button, and also when the header's close button is pressed,
   * which sends nothing.
   */
  readonly onClose: () => void;
}

const AddMoreLink = (link: { readonly isDisabled: boolean; readonly onPress: () => void }) => (
  <Pressable
    disabled={link.isDisabled}
    onPress={link.onPress}
    role="button"
    style={[styles.more, link.isDisabled && styles.faded]}
  >
    <Icon fill={Colors.accentBlue} name="AddOffering" width={20} />
    <Text style={styles.moreText}>Save and Add More</Text>
  </Pressable>
);

/** One person to talk to in the company. */
export const ContactForm = ({ contact, isNext, onAddMore, onClose }: Props) => {
  const dispatch = useDispatch();
  // Serves as the entry of a contact begun in this form. The form mounted for the next contact
  // gets another id, so the two aren't taken for one.
  const id = useId();
  const { account, currentCountry } = useSelector(({ login }: AppState) => login);
  const leads = useSelector(({ profile }: AppState) => profile.companyLeadDtoList);
  const info = account?.appUserInfoDto ?? NO_INFO;
  const mode = contactMode(contact);
  const isOwn = mode === 'PRIMARY_EDIT';
  const { companyLeadId } = contact;
  // Looked up on each render, so a change in the store reaches the starting values of the form.
  const edited = isOwn ? info : leads.find((lead) => lead.companyLeadId === companyLeadId);
  // Others may have removed it meanwhile.
  const [opened] = useState(edited);
  // The record in the store comes first, and the one from the first render stands in when it has
  // gone. A new contact has no id, and the search above could then find a listed one that has none
  // either, so that result is ignored for ADD.
  const known = mode === 'ADD' ? undefined : (edited ?? opened);
  // The current country may only be where the phone is.
  const countryCode = info.country?.countryCode || currentCountry.countryCode || INDIA_CODE;
  const { shown, locked } = contactFields(mode, info);

  const start = { ...contactValues(known), entry: id };
  // The name tells the forms apart: a contact with the id 7 has "contact 7", a new one "contact
  // ADD".
  const form = useFields<Values>(start, {
    problemsOf: contactProblems({ mode, info, countryCode }),
    subjects: SUBJECTS,
    shown,
    locked,
    name: `contact ${companyLeadId ?? mode}`,
    about: isOwn ? PROFILE : undefined,
    endsWithForm: true,
  });
  const save = async ({ entry }: Values): Promise<void> => {
    // Without a stored record, as for a new contact, the typed texts are laid over empty ones.
    // cleanContact returns just the four texts, so the entry stays out of the payload.
    const changed = (stored?: CompanyLead) =>
      cleanContact(form.over({ ...contactValues(stored), entry }));
    // The number is left out where the form doesn't show it. An account with a loginEmail sends
    // designation, name, email and countryCode, without a mobile key.
    if (isOwn) {
      const payloadOf = ({ appUserInfoDto }: RoleDetail) => {
        const { mobile, ...contact } = changed(appUserInfoDto);
        return { ...contact, ...(shown.includes('mobile') && { mobile }), countryCode };
      };
      await asyncDispatch(ProfileActions.profileRequest(payloadOf, 'profileIncomplete'));
      return;
    }
    // An emptied designation or email becomes undefined, while name and mobile stay texts.
    const leadOf = (stored?: CompanyLead): CompanyLead => {
      const { designation, email, ...contact } = changed(stored);
      return {
        ...contact,
        companyLeadId,
        designation: designation || undefined,
        email: email || undefined,
      };
    };
    // The worker gets the finished lead and the function that made it. For SECONDARY_EDIT it
    // fetches the contacts first and applies leadOf to the one with this id, falling back on the
    // finished lead if that is gone. A rejected request skips the message below.
    await asyncDispatch(ProfileActions.saveCompanyLead(leadOf(known), mode, entry, leadOf));
    dispatch(SnackBarActions.show('Profile details updated successfully'));
  };
  const submit = (onSent: () => void) => () => {
    Keyboard.dismiss();
    form.submit(save, onSent);
  };
  const field = (name: keyof ContactValues) => ({
    ...form.field(name),
    // Has to follow the spread, as it replaces the handler from there. Writing the entry with the
    // text puts it among the typed values; as a mere starting value it would change with the next
    // mount.
    onChange: (text: string) => form.change({ [name]: text, entry: form.values.entry }),
    onSubmitEditing: submit(onClose),
  });
  // The condition for mandatory is the same as in contactProblems, and the two must change
  // together, or the mark and the check disagree.
  const email = {
    ...field('email'),
    label: 'Email',
    mandatory: isOwn && Boolean(info.email),
    placeholder: 'Enter your email id',
    autoCapitalize: 'none',
    autoComplete: isOwn ? 'email' : 'off',
    inputMode: 'email',
  } as const;

  return (
    <ScreenView
      isWaiting={form.isWaiting}
      floatingFoooter={
        <FootBar
          buttons={[{ text: 'SUBMIT', isBusy: form.isBusy, onPress: submit(onClose) }]}
          refusal={form.refusal}
        />
      }
      floatingHeader={
        <SheetHeader
          onClose={() => {
            Keyboard.dismiss();
            onClose();
          }}
          title={mode === 'ADD' ? 'Add Key Contacts' : 'Update Key Contacts'}
        />
      }
    >
      <View style={styles.fields}>
        <CustomTextBox
          {...field('designation')}
          autoFocus={isNext}
          label="Designation"
          placeholder="Enter designation"
        />
        <CustomTextBox {...field('name')} label="Name" mandatory placeholder="Enter your name" />
        {shown.includes('mobile') && (
          <CustomPhoneBox
            {...field('mobile')}
            countryCode={countryCode}
            label="Mobile Number"
            mandatory
            placeholder="Enter your mobile number"
          />
        )}
        {isOwn && locked !== 'email' ? <EmailToVerify {...email} /> : <CustomTextBox {...email} />}
        {mode === 'ADD' && <AddMoreLink isDisabled={form.isBusy} onPress={submit(onAddMore)} />}
      </View>
    </ScreenView>
  );
};

const styles = StyleSheet.create({
  fields: { padding: Metrics.doubleBasePadding },
  more: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    gap: 8,
    minHeight: Metrics.touchTarget,
  },
  moreText: { ...Fonts.make({ weight: 'SemiBold', size: 14 }), color: Colors.accentBlue },
  faded: { opacity: 0.6 },
});
