import type { RefObject } from 'react';
import {
  COMPANY_NAME_REGEX,
  EMAIL_REGEX,
  EMAIL_REGEX_LENGTH,
  USER_NAME_REGEX,
} from '../../core/regexPatterns';
import type { FormHandle } from '../../ui/form/AppForm';
import { type FormConfig, type TextConfig, Types } from '../../ui/form/fieldConfig';
import { optional, withSingleSpaces } from '../../ui/form/formRefinements';
import { PickBox } from '../../ui/form/PickBox';
import type { PersonalDetails } from './personalDetails';

/** What the form is for: a new account, one that lacks something, or a change of what is known. */
export type DetailsMode = 'registration' | 'profileIncomplete' | 'profile';

interface Settings {
  readonly mode: DetailsMode;
  /** What the profile has can be changed but not taken away. */
  readonly known: PersonalDetails;
  readonly form: RefObject<FormHandle<PersonalDetails> | null>;
  readonly showLocations: () => void;
}

const text = (settings: Omit<TextConfig, 'type'>): TextConfig => ({
  type: Types.TEXT,
  ...settings,
});

const isEmail = (typed: string): boolean => {
  const email = typed.trim();
  return EMAIL_REGEX_LENGTH.test(email) && EMAIL_REGEX.test(email);
};

/** Tests a text as it will be saved. */
const written = (pattern: RegExp, longest: number) =>
  optional((typed) => {
    const clean = withSingleSpaces(typed);
    return clean.length <= longest && pattern.test(clean);
  });

/** The fields in the order in which they are filled in; the return key leads through them. */
export const formConfig = ({
  mode,
  known,
  form,
  showLocations,
}: Settings): FormConfig<PersonalDetails> => {
  const next = (field: keyof PersonalDetails) =>
    ({ enterKeyHint: 'next', onSubmitEditing: () => form.current?.focus(field) }) as const;
  const isCityNeeded = mode === 'profileIncomplete';
  return {
    mobile: text({ label: 'Mobile Number', disabled: true, attrs: next('email') }),
    email: text({
      label: 'Email',
      mandatory: true,
      validation: optional(isEmail),
      error: 'Email address must be valid',
      missing: known.email && 'Please add email',
      attrs: {
        ...next('name'),
        autoFocus: !known.email,
        autoCapitalize: 'none',
        inputMode: 'email',
      },
    }),
    name: text({
      label: 'Name',
      mandatory: true,
      validation: written(USER_NAME_REGEX, 40),
      error: 'Name must be valid',
      missing: known.name && 'Please add profile name',
      attrs: next('companyName'),
    }),
    companyName: text({
      label: 'Company Name',
      mandatory: true,
      validation: written(COMPANY_NAME_REGEX, 80),
      error: 'Company must be valid',
      missing: known.companyName && 'Please add company name',
      attrs: { enterKeyHint: 'next', onSubmitEditing: showLocations },
    }),
    city: text({
      label: 'City',
      mandatory: isCityNeeded,
      missing: isCityNeeded ? 'City must not be blank' : undefined,
      render: (field) => <PickBox {...field} onPress={showLocations} />,
    }),
  };
};
