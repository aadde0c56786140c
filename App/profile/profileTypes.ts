import { gstBasic } from '../core/gstTask';
import { choices, flag, listOf, numberOrText, recordOf, type Shaped, text } from '../core/shapes';

/** What the forms of the profile are about: each waits until what another saves is answered. */
export const PROFILE = 'profile';

/** What a user says of themselves and of the company. */
export const PROFILE_FIELDS = {
  name: text,
  email: text,
  mobile: text,
  designation: text,
  city: text,
  companyName: text,
  companyType: text,
  gstNumber: text,
  /** The company as the tax registry knows it. */
  gstInfo: gstBasic,
  yearOfEstablishment: text,
  /** The name of a band of `TURNOVER_VALUES`. */
  turnover: text,
  website: text,
  /** These three hold names; lookup tables know how people write them. */
  businessTypes: choices,
  operatingLocations: choices,
  operatingCountries: choices,
} as const;
export const profileFields = recordOf(PROFILE_FIELDS);
export type ProfileFields = Shaped<typeof profileFields>;

/** The fields to change; the others stay as they are. */
export interface ProfileUpdatePayload extends ProfileFields {
  /** The dialling code of `mobile`. */
  readonly countryCode?: string;
  /** "Skipped" when the user left the form early. */
  readonly flowAction?: string | null;
}

/** A further person to talk to in the company. The first one is the account itself. */
export const companyLead = recordOf({
  /** Absent until the contact is saved. */
  companyLeadId: numberOrText,
  name: text,
  mobile: text,
  email: text,
  designation: text,
});
export type CompanyLead = Shaped<typeof companyLead>;

export const companyContacts = recordOf({ companyLeadDtoList: listOf(companyLead) });

/** A product or service that the company offers. */
export const userOffering = recordOf({
  offeringId: numberOrText,
  offeringName: text,
  /** Stands in brackets behind the name. */
  statusType: text,
  /** "HSN" where the codes are those of the tax authority. */
  codeType: text,
  codeValue: listOf(text),
  showUnderReview: flag,
});
export type UserOffering = Shaped<typeof userOffering>;

/** An entry of a list that a form offers: what is kept, and what people read. */
export const namedChoice = recordOf({ name: text, displayName: text });
export type NamedChoice = Shaped<typeof namedChoice>;
