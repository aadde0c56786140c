/*
 * Draws the input for one answer to a contract. The name of the field picks the kind of box and
 * its texts, while the form, as useAnswer returns it, supplies the props that all boxes share and
 * the extras that some need, such as the country code. Nothing is kept here, so a box can be drawn
 * again at any time.
 */
import type { ContractForm } from '../../tenders/slice/tendersState';
import { CompanyTextBox } from '../../ui/form/CompanyTextBox';
import { CustomPhoneBox } from '../../ui/form/CustomPhoneBox';
import { CustomSelect } from '../../ui/form/CustomSelect';
import { CustomTextBox } from '../../ui/form/CustomTextBox';
import { GstTextBox } from '../../ui/form/GstTextBox';
import type { AnswerField } from './answerFields';
import type { useAnswer } from './useAnswer';

/**
 * Serves both the contracts done and the years of experience.
 */
const FEW_OR_MANY = ['1-5', '6-10', '11-20', '21-50', '50+'];
const SIZES = [
  'Less than 5 Lacs',
  '5-25 Lacs',
  '25-50 Lacs',
  '50 Lacs-1 Crore',
  '1 Crore - 10 Crore',
  '10 Crore+',
];
/**
 * The text shown is also the value, so rewording a choice changes the answer that the field holds,
 * and a value saved under the old wording no longer matches a choice.
 */
const choicesOf = (texts: readonly string[]) => texts.map((text) => ({ value: text, label: text }));

interface Props extends Pick<ContractForm, 'isInterest'> {
  readonly name: AnswerField;
  readonly form: ReturnType<typeof useAnswer>;
}

/** One field of the forms that answer a contract. */
export const AnswerBox = ({ name, isInterest, form }: Props) => {
  // Agrees with the rules in answerFields, where the message is the one field without a rule. A
  // field that gets or loses its rule there has to change here too.
  const field = { ...form.field(name), mandatory: name !== 'message' };
  // There is a case for every AnswerField and no default, so a new field draws nothing until it
  // gets its own case.
  switch (name) {
    case 'contactName':
      return (
        <CustomTextBox
          {...field}
          autoComplete="name"
          label="Contact Person Name"
          placeholder="Enter your name"
        />
      );
    case 'contactNumber':
      return (
        <CustomPhoneBox
          {...field}
          countryCode={form.countryCode}
          label="Contact Person Number"
          placeholder="Enter your mobile number"
        />
      );
    case 'contactEmail':
      return (
        <CustomTextBox
          {...field}
          autoCapitalize="none"
          autoComplete="email"
          inputMode="email"
          label="Contact Email ID"
          placeholder="Enter your email id"
        />
      );
    case 'gstNumber':
      return (
        <GstTextBox
          {...field}
          gstState={form.gstState}
          label="GST (For Verification)"
          placeholder="Enter company gst"
        />
      );
    case 'companyName':
      // The user can't type here, yet the form of interest requires a company name, so the value
      // has to reach the box through the form.
      return (
        <CompanyTextBox {...field} editable={false} gstState={form.gstState} label="Company Name" />
      );
    case 'numberOfContractsDone':
      return (
        <CustomSelect
          {...field}
          choices={choicesOf(FEW_OR_MANY)}
          label="No of Contracts Done"
          placeholder="Select number of contracts"
        />
      );
    case 'experienceInYears':
      return (
        <CustomSelect
          {...field}
          choices={choicesOf(FEW_OR_MANY)}
          label="Experience in years"
          placeholder="Select years of experience"
        />
      );
    case 'sizeOfLargestContract':
      return (
        <CustomSelect
          {...field}
          choices={choicesOf(SIZES)}
          label="Size of largest contract completed"
          placeholder="Select size of contracts"
        />
      );
    // This is the only field whose label depends on the kind of form.
    case 'message':
      return (
        <CustomTextBox
          {...field}
          label={isInterest ? 'Message (optional)' : 'Message'}
          multiline
          placeholder="Enter your message"
        />
      );
  }
};
