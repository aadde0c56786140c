import { useRef, useState } from 'react';
import { View } from 'react-native';
import validator from '../analytics/validator';
import { Button } from '../ui/buttons/Button';
import { Form, type FormHandle, Types } from '../ui/form/AppForm';
import type { FormConfig } from '../ui/form/fieldConfig';
import { optional, refinements } from '../ui/form/formRefinements';
import { Text } from '../ui/text/Text';

interface Report {
  readonly authority: string;
  readonly email: string;
  readonly company: string;
  readonly mobile: string;
  readonly kind: string;
  readonly closing: number | '';
  readonly remarks: string;
}

const required = validator.Construct(validator.Required());

export const FormPage = () => {
  const form = useRef<FormHandle<Report>>(null);
  const [submitted, setSubmitted] = useState(false);
  const [result, setResult] = useState('');

  const config: FormConfig<Report> = {
    authority: {
      type: Types.TEXT,
      label: 'Authority',
      mandatory: true,
      validation: required,
      error: 'Authority must not be blank',
      attrs: { enterKeyHint: 'next', onSubmitEditing: () => form.current?.focus('email') },
    },
    email: {
      type: Types.TEXT,
      label: 'Email',
      validation: optional(refinements.email),
      error: 'Email address must be valid',
      attrs: { inputMode: 'email', autoCapitalize: 'none' },
    },
    company: { type: Types.TEXT, label: 'Company Name' },
    mobile: { type: Types.TEXT, label: 'Mobile Number', disabled: true },
    kind: {
      type: Types.SELECT,
      label: 'Kind',
      data: ['Works', 'Goods', 'Services'].map((label) => ({ value: label, label })),
      validation: required,
    },
    closing: { type: Types.DATE, label: 'Closing Date', validation: required },
    remarks: { type: Types.TEXT, label: 'Remarks', attrs: { multiline: true } },
  };

  const read = (validating: boolean) => {
    setSubmitted(validating);
    setResult(JSON.stringify(form.current?.getValue(validating), null, 1));
  };
  return (
    <View>
      <Form
        config={config}
        ref={form}
        value={{
          mobile: '9876543210',
          company: 'Shree Venkateshwara Roads, Bridges and Waterworks Private Limited (South)',
        }}
      />
      {[
        { label: 'Report', onPress: () => read(true) },
        { label: 'Read', onPress: () => read(submitted) },
        { label: 'Reset', onPress: () => form.current?.reset({}) },
      ].map(({ label, onPress }) => (
        <Button key={label} onPress={onPress} text={label} />
      ))}
      <Text>{result}</Text>
    </View>
  );
};
