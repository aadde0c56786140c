/*
 * Decides what the contact form asks, checks the answers and builds the request. The account fills
 * in the first values, and the list from `queryFields` then has to go to both `queryProblems` and
 * `contactQuery`, so that what is checked and sent matches what the user saw.
 */
import type { AppUserInfo } from '../../accounts/accountTypes';
import { numberOf } from '../../profile/page/contactRows';
import { isFilled, problemsIn } from '../../ui/form/fieldRules';
import { optional, refinements } from '../../ui/form/formRefinements';
import type { Problems } from '../../ui/form/useFields';
import type { ContactQuery } from '../supportEndpoints';

/**
 * Each value is a string here, blank where nothing is known. The country code is passed on its
 * own.
 */
export type QueryValues = Required<Omit<ContactQuery, 'countryCode'>>;
type QueryField = keyof QueryValues;

/** What the account knows already. */
export const queryValues = (info: AppUserInfo): QueryValues => ({
  name: info.name ?? '',
  phoneNumber: numberOf(info.mobile),
  email: info.email ?? '',
  company: info.companyName ?? '',
  city: info.city ?? '',
  query: '',
});

const FIELDS: readonly QueryField[] = ['name', 'phoneNumber', 'email', 'company', 'city', 'query'];

/** Abroad nobody is asked for a place, nor for a number where an address was signed in with. */
export const queryFields = (isIndianUser: boolean, info: AppUserInfo): readonly QueryField[] =>
  FIELDS.filter((field) => {
    if (field === 'phoneNumber') return isIndianUser || !info.loginEmail;
    return field !== 'city' || isIndianUser;
  });

/**
 * The first call fixes the fields and country code, the second checks a set of values. City has no
 * rule, so it may stay blank.
 */
export const queryProblems =
  (shown: readonly QueryField[], countryCode: string) =>
  (values: QueryValues): Problems<QueryValues> =>
    problemsIn(
      shown,
      {
        name: [refinements.name, 'Enter a name'],
        phoneNumber: [
          refinements.globalMobile(countryCode),
          'Invalid Mobile number',
          'Enter a mobile number',
        ],
        email: [optional(refinements.email), 'Invalid email id.'],
        company: [refinements.companyName, 'Company must be valid.', 'Enter a company name'],
        query: [isFilled, 'Enter a message'],
      },
      values,
    );

/**
 * Fields that weren't shown are left out even if the account had filled them in, since spreading
 * `false` adds nothing.
 */
export const contactQuery = (
  shown: readonly QueryField[],
  { name, email, company, query, ...more }: QueryValues,
  countryCode: string,
): ContactQuery => ({
  name,
  email,
  company,
  query,
  ...(shown.includes('phoneNumber') && { phoneNumber: more.phoneNumber }),
  ...(shown.includes('city') && { city: more.city }),
  countryCode,
});
