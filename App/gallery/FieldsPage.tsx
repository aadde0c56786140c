/*
 * Shows the form fields side by side in their states: plain, in error, locked, multiline and
 * verified. Fields of one kind share a single value held by the page, so an edit in one shows at
 * once in the others that take that value. Nothing is checked here; the errors are fixed texts.
 * The store exists only for what the fields read from it, and no typed value goes there.
 */
import { useState } from 'react';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';
import { reducer as login } from '../accounts/loginSlice';
import type { Country } from '../core/contact/country';
import { ALL_COUNTRIES } from '../profile/countries';
import { reducer as tenders } from '../tenders/slice/tendersSlice';
import { CompanyTextBox } from '../ui/form/CompanyTextBox';
import { CustomPhoneBox } from '../ui/form/CustomPhoneBox';
import { CustomSelect } from '../ui/form/CustomSelect';
import { CustomTextBox } from '../ui/form/CustomTextBox';
import type { FieldProps } from '../ui/form/fieldProps';
import { GstTextBox } from '../ui/form/GstTextBox';

/**
 * Value and label are the same text. The empty string that a field starts with matches none of
 * them, so no size is chosen at first.
 */
const SIZES = ['Up to 1 Cr', '1 Cr to 10 Cr', 'More than 10 Cr'].map((label) => ({
  value: label,
  label,
}));

/**
 * Too long for one line on a phone, which shows what a field does with such an error.
 */
const LONG_ERROR =
  'This number belongs to another account already; please enter one that is yours alone';

/** The country picker reads its countries and the user's own from the store. */
const store = createStore(combineReducers({ login, tenders }));

/**
 * The GST boxes have a fixed value, so whatever they report is dropped.
 */
const nothing = (): void => {};

/** A field that keeps what is typed, for the eye and the finger. */
const useField = (label: string, start = ''): FieldProps<string> => {
  // The start counts on the first render only; a later change of it would not reach the field.
  const [value, onChange] = useState(start);
  return { label, value, onChange };
};

export const FieldsPage = () => {
  // Spread into four text boxes. Props written after the spread win, which is how each gets its
  // own label and how the locked one shows an address in place of the shared name.
  const name = useField('Name');
  const size = useField('Size of the largest contract');
  const mobile = useField('Mobile Number', '9876543210');
  // The list may be shorter than 95 entries as far as the types know; an empty country then stands
  // in. Only the first phone box uses this state, the other two have a fixed code.
  const [country, setCountry] = useState<Country>(ALL_COUNTRIES[94] ?? {});
  return (
    <Provider store={store}>
      <CustomTextBox
        {...name}
        help="As it stands in your papers"
        mandatory
        placeholder="Enter name"
        rightFinishingText="grow your SME network"
      />
      <CustomTextBox {...name} error={LONG_ERROR} hasError label="In error" mandatory />
      <CustomTextBox {...name} editable={false} label="Locked" value="asha@moxlet.example" />
      <CustomTextBox {...name} label="Message" multiline placeholder="Enter message" />
      <CustomPhoneBox
        {...mobile}
        countryInfo={country}
        mandatory
        onCountry={setCountry}
        placeholder="Enter mobile number"
      />
      <CustomPhoneBox {...mobile} countryCode="+91" error="Invalid Mobile number" hasError />
      <CustomPhoneBox {...mobile} countryCode="+1 684" editable={false} />
      <CustomSelect {...size} choices={SIZES} placeholder="Select size of contracts" />
      <CustomSelect {...size} choices={SIZES} error="Please choose one" hasError mandatory />
      {(['IDLE', 'VERIFYING', 'VERIFIED'] as const).map((gstState) => (
        <GstTextBox
          gstState={gstState}
          key={gstState}
          label="Company GST"
          onChange={nothing}
          value="27AAPFU0939F1ZV"
        />
      ))}
      <CompanyTextBox
        gstState="VERIFIED"
        label="Company Name"
        value="Shree Venkateshwara Roads, Bridges and Waterworks Private Limited (South)"
      />
    </Provider>
  );
};
