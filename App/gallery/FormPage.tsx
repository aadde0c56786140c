/*
 * Runs a small form through useFields from the first key to the sent values. The hook holds the
 * values, and field(name) hands each control its props. Problems are worked out from the rules by
 * problemsOf, and what is submitted is printed as JSON below the button. Values are strings
 * throughout, so the date is converted on its way in and out.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { Button } from '../ui/buttons/Button';
import { CustomSelect } from '../ui/form/CustomSelect';
import { CustomTextBox } from '../ui/form/CustomTextBox';
import { DateField } from '../ui/form/DateField';
import { type FieldRule, isFilled, problemsIn } from '../ui/form/fieldRules';
import { optional, refinements } from '../ui/form/formRefinements';
import { PickBox } from '../ui/form/PickBox';
import { useFields } from '../ui/form/useFields';
import { Text } from '../ui/text/Text';
import type { PageProps } from './pageProps';

/**
 * The keys name the fields, and the types of the rules and of problemsOf follow from them.
 */
const EMPTY = { authority: '', email: '', kind: '', closing: '', city: '', remarks: '' };

/**
 * Checked against the keys of EMPTY, so a rule for a misspelt field fails to compile. Remarks have
 * no rule and may hold anything.
 */
const RULES = {
  authority: [isFilled, 'Authority must not be blank'],
  email: [optional(refinements.email), 'Email address must be valid'],
  kind: [isFilled, 'Select a kind'],
  closing: [isFilled, 'Enter a closing date'],
  city: [isFilled, 'Enter a city'],
} satisfies { readonly [Name in keyof typeof EMPTY]?: FieldRule };

const KINDS = ['Works', 'Goods', 'Services'].map((label) => ({ value: label, label }));

/**
 * Only the names listed here are checked. A new rule does nothing until its field is added to the
 * list too.
 */
const problemsOf = (values: typeof EMPTY) =>
  problemsIn(['authority', 'email', 'kind', 'closing', 'city'], RULES, values);

/** A form with every kind of field; its button is refused until all are filled in. */
const Form = () => {
  const [result, setResult] = useState('');
  const { values, field, change, submit, isBusy } = useFields(EMPTY, { problemsOf });
  // The closing time is kept as text, 1736899200000 as "1736899200000", and turned back for the
  // picker. The && lets an empty value through as it is, because Number('') is 0, which would show
  // as a date in 1970. The city can't be typed: a press fills in Pune.
  return (
    <View>
      <CustomTextBox {...field('authority')} label="Authority" mandatory />
      <CustomTextBox {...field('email')} inputMode="email" label="Email" />
      <CustomSelect {...field('kind')} choices={KINDS} label="Kind" mandatory placeholder="Kind" />
      <DateField
        {...field('closing')}
        label="Closing Date"
        mandatory
        onChange={(time) => change({ closing: String(time) })}
        value={values.closing && Number(values.closing)}
      />
      <PickBox
        {...field('city')}
        label="City"
        mandatory
        onPress={() => change({ city: 'Pune' })}
        placeholder="Press to fill in"
      />
      <CustomTextBox {...field('remarks')} label="Remarks" multiline />
      <Button
        isBusy={isBusy}
        onPress={() => submit(async (sent) => setResult(JSON.stringify(sent, null, 1)))}
        text="Report"
      />
      <Text>{result}</Text>
    </View>
  );
};

export const FormPage = ({ reducer }: PageProps) => {
  // Kept in state so that a new render of the page doesn't swap the store under the form.
  const [store] = useState(() => createStore(reducer));
  return (
    <Provider store={store}>
      <Form />
    </Provider>
  );
};
