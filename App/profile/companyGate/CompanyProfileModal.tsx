/*
 * Shows a card that asks for the company name and the GST number for as long as a flag in the
 * store is set. The form starts with what the account holds, requires both texts and sends them as
 * a profile request. One function clears the flag; the card uses it as its way out and the form as
 * what follows a request that was sent.
 */
import { Keyboard, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { RoleDetail } from '../../accounts/accountTypes';
import MiscActions from '../../core/MiscSlice';
import type { AppState } from '../../core/store/AppState';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { Above } from '../../platform/layers/above';
import { Button } from '../../ui/buttons/Button';
import { FormCard } from '../../ui/FormCard';
import { CustomTextBox } from '../../ui/form/CustomTextBox';
import { formStylesheet } from '../../ui/form/formStylesheet';
import { type Problems, useFields } from '../../ui/form/useFields';
import { Loading } from '../../ui/states/Loading';
import { Text } from '../../ui/text/Text';
import ProfileActions from '../profileSlice';
import { PROFILE } from '../profileTypes';

interface Company {
  readonly companyName: string;
  readonly gstNumber: string;
}

/**
 * A missing account, missing details or a missing field all end as an empty text, which problemsOf
 * reports as not filled in.
 */
const companyOf = (account: RoleDetail | null): Company => {
  const { companyName = '', gstNumber = '' } = account?.appUserInfoDto ?? {};
  return { companyName, gstNumber };
};

/**
 * "GST number is invalid" matches only the first pattern and "Company is unknown" only the second,
 * while a text that has both "GST" and "name" in it matches both.
 */
const SUBJECTS = { gstNumber: /gst/i, companyName: /company|name/i };

/** Whether a text that was given will do is the server's decision. */
const problemsOf = ({ companyName, gstNumber }: Company): Problems<Company> => ({
  companyName: companyName ? undefined : 'Enter a company name',
  gstNumber: gstNumber ? undefined : 'Enter a GST number',
});

const CompanyForm = ({ onClose }: { readonly onClose: () => void }) => {
  const account = useSelector(({ login }: AppState) => login.account);
  const form = useFields<Company>(
    companyOf(account),
    // What was typed is there again when the card is closed and opened.
    {
      problemsOf,
      subjects: SUBJECTS,
      name: 'needed company',
      about: PROFILE,
    },
  );
  const submit = () => {
    // The keyboard goes first, also when a field turns out to be empty and nothing is sent.
    Keyboard.dismiss();
    // The payload is a function of the stored account, so that the typed texts are laid over what
    // is stored by then and not over what the form opened with.
    form.submit(
      () =>
        asyncDispatch(
          ProfileActions.profileRequest(
            (stored) => ({ ...form.over(companyOf(stored)) }),
            'updateCompanyProfile',
            true,
          ),
        ),
      onClose,
    );
  };
  // This return has to stay below the hooks, since React needs the same ones to run on each
  // render.
  if (form.isWaiting) return <Loading />;
  return (
    <View style={styles.form}>
      <CustomTextBox
        {...form.field('companyName')}
        autoComplete="organization"
        label="Company Name"
        mandatory
        onSubmitEditing={submit}
        placeholder="Enter your company name"
      />
      <CustomTextBox
        {...form.field('gstNumber')}
        autoCapitalize="characters"
        autoCorrect={false}
        label="GST No."
        mandatory
        onSubmitEditing={submit}
        placeholder="Enter GST number"
      />
      <Text aria-live="polite" style={formStylesheet.errorBlock}>
        {form.refusal}
      </Text>
      <Button isBusy={form.isBusy} onPress={submit} text="Submit" />
    </View>
  );
};

const CompanyCard = () => {
  const dispatch = useDispatch();
  const close = () => dispatch(MiscActions.setCompanyProfileModalOpen(false));
  return (
    <FormCard
      description="Please provide company details to continue searching tenders"
      onClose={close}
      title="Update Company Profile"
    >
      <CompanyForm onClose={close} />
    </FormCard>
  );
};

/** Asks for the company where the server does something only for one that it knows. */
export const CompanyProfileModal = () => {
  const isOpen = useSelector(({ misc }: AppState) => misc.companyProfileModalOpen);
  // Clearing the flag unmounts the card together with the state of its form, so each opening
  // mounts a new one.
  return isOpen ? <Above Content={CompanyCard} /> : null;
};

const styles = StyleSheet.create({ form: { alignSelf: 'stretch' } });
