/*
 * Builds a contact form from what the store knows of the account and the phone's country, and
 * sends it as a query. One list of shown fields decides which optional boxes appear, what is
 * checked and what goes into the query. The form stores the country by name beside the number;
 * each render looks the name up again to get the dialling code. After a successful request the
 * user is thanked.
 */
import { useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { AppUserInfo } from '../../accounts/accountTypes';
import { getIsLoggedIn } from '../../accounts/session/sessionSelectors';
import { type Country, INDIA } from '../../core/contact/country';
import type { AppState } from '../../core/store/AppState';
import SnackBarActions from '../../core/store/SnackBarSlice';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { useLeave } from '../../navigation/useLeave';
import { Location, type LocationHandle } from '../../profile/location/Location';
import { Metrics } from '../../Themes/Metrics';
import { FootBar } from '../../ui/FootBar';
import { CustomPhoneBox } from '../../ui/form/CustomPhoneBox';
import { CustomTextBox } from '../../ui/form/CustomTextBox';
import { PickBox } from '../../ui/form/PickBox';
import { typedMobile } from '../../ui/form/typedMobile';
import { useFields } from '../../ui/form/useFields';
import { ScreenView } from '../../ui/ScreenView';
import ContactUsActions from './contactUsSlice';
import {
  contactQuery,
  type QueryValues,
  queryFields,
  queryProblems,
  queryValues,
} from './queryFields';
import { SupportShortcuts } from './SupportShortcuts';

/** The country is that of the number, and stays with it: where the phone is may be found out later. */
interface Values extends QueryValues {
  readonly country: string;
}

/**
 * One shared object, so that `info` stays the same reference from render to render when there is
 * no account.
 */
const NO_INFO: AppUserInfo = {};
/** The thanks can be read by then. */
const LEAVE_AFTER_MS = 2000;

/** Takes a question to the support team from anybody, signed in or not. */
export const BannerForm = () => {
  const dispatch = useDispatch();
  const isLoggedIn = useSelector(getIsLoggedIn);
  const { account, isIndianUser, currentCountry } = useSelector(({ login }: AppState) => login);
  const countries = useSelector(({ tenders }: AppState) => tenders.allCountries);
  const info = account?.appUserInfoDto ?? NO_INFO;
  // Those that can be picked lack some from which nobody can sign in with a number.
  const known = [...countries, info.country ?? {}, currentCountry];
  // Ignores case, so "kenya" finds "KENYA". The first match wins: pickable countries come before
  // the account's country, and that before the phone's. Entries without a name are skipped, and an
  // unknown or empty name gives India.
  const countryNamed = (wanted: string): Country =>
    known.find(({ name }) => name && name.toLowerCase() === wanted.toLowerCase()) ?? INDIA;
  // A missing or empty code counts as India's, so the checks and the query always have one to work
  // with.
  const codeOf = ({ countryCode }: Country) => countryCode || INDIA.countryCode;
  const locations = useRef<LocationHandle>(null);
  const shown = queryFields(isIndianUser, info);
  // The number that the form begins with is the account's, wherever the phone is.
  const home = info.country?.name ?? currentCountry.name ?? '';
  const form = useFields<Values>(
    { ...queryValues(info), country: home },
    {
      // Looks the country up from the values being checked, not from the `country` of this render,
      // so a number and a country that change together are judged by the same dialling code.
      problemsOf: (values) => queryProblems(shown, codeOf(countryNamed(values.country)))(values),
      locked: info.loginEmail ? 'email' : undefined,
      name: 'question',
    },
  );
  // Follows the form's own value, so a change of the phone's country in the store doesn't replace
  // the one chosen for the number.
  const country = countryNamed(form.values.country);
  const countryCode = codeOf(country);
  const leave = useLeave(LEAVE_AFTER_MS);
  const pickCountry = (picked: Country) => {
    // Reads the typed number again under the new country's code, since what was typed may hold a
    // dialling code. Number and country then change in one step, so no render pairs the old number
    // with the new country.
    const phoneNumber = typedMobile(form.values.phoneNumber, codeOf(picked));
    form.change({ phoneNumber, country: picked.name ?? '' });
  };

  const send = () => {
    Keyboard.dismiss();
    // The thanks come after the awaited request, so a request that throws skips them. `leave` is
    // handed over uncalled, for the form to run, and carries the delay that leaves time to read
    // the message.
    form.submit(async (values) => {
      // Takes the same `shown` list as the checks, so what is sent matches the fields that were
      // checked.
      const query = contactQuery(shown, values, countryCode);
      await asyncDispatch(ContactUsActions.queryRequest(query));
      // A user who has left meanwhile hears of it, too.
      dispatch(
        SnackBarActions.show(
          'Your request has been successfully submitted. We will contact you shortly',
        ),
      );
    }, leave);
  };

  return (
    <View style={styles.screen}>
      <ScreenView
        isWaiting={form.isWaiting}
        floatingFoooter={
          <FootBar
            buttons={[{ text: 'SUBMIT', isBusy: form.isBusy, onPress: send }]}
            refusal={form.refusal}
          />
        }
      >
        <View style={styles.fields}>
          <CustomTextBox
            {...form.field('name')}
            autoComplete="name"
            label="Name"
            mandatory
            placeholder="Enter your name"
          />
          {shown.includes('phoneNumber') && (
            <CustomPhoneBox
              {...form.field('phoneNumber')}
              countryInfo={{ ...country, countryCode }}
              enterKeyHint="done"
              label="Mobile Number"
              mandatory
              onChange={(phoneNumber) => form.change({ phoneNumber, country: country.name ?? '' })}
              onCountry={isLoggedIn ? undefined : pickCountry}
              placeholder="Mobile Number"
              selectTextOnFocus
            />
          )}
          <CustomTextBox
            {...form.field('email')}
            autoCapitalize="none"
            autoComplete="email"
            inputMode="email"
            label="Email"
            placeholder="Enter your email id"
          />
          <CustomTextBox
            {...form.field('company')}
            autoComplete="organization"
            label="Company"
            mandatory
            placeholder="Enter your company name"
          />
          {shown.includes('city') && (
            <PickBox
              editable={!form.isBusy}
              label="Location"
              onPress={() => locations.current?.setVisible(true)}
              placeholder="Enter your location"
              value={form.values.city}
            />
          )}
          <CustomTextBox
            {...form.field('query')}
            label="Query"
            mandatory
            multiline
            placeholder="Enter your message"
          />
          <SupportShortcuts isCallable={countryCode === INDIA.countryCode} />
        </View>
      </ScreenView>
      <Location isSingleSelect onSelect={(city) => form.change({ city })} ref={locations} />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  fields: { padding: Metrics.doubleBasePadding },
});
