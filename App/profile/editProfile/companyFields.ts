/*
 * Holds the rules of the company form apart from its screen. The profile is turned into flat texts
 * for the boxes, those texts are checked against what the profile already has, and a payload is
 * made from them again. Home and abroad differ in their fields and in what is sent. An answer from
 * the GST registry is merged in on the way, without overwriting what the user has changed.
 */
import type { AppUserInfo } from '../../accounts/accountTypes';
import type { GstBasic } from '../../core/gstTask';
import { joinChoices, splitChoices } from '../../ui/form/choiceTexts';
import { type FieldRule, isFilled, problemsIn } from '../../ui/form/fieldRules';
import { refinements } from '../../ui/form/formRefinements';
import type { Problems } from '../../ui/form/useFields';
import type { ProfileUpdatePayload } from '../profileTypes';

/**
 * Each value is a text, lists included, so one comparison with '' tells for any field whether it
 * is empty.
 */
export interface CompanyValues {
  readonly gstNumber: string;
  readonly companyType: string;
  readonly companyName: string;
  readonly yearOfEstablishment: string;
  readonly turnover: string;
  readonly businessTypes: string;
  readonly operatingLocations: string;
  readonly operatingCountries: string;
  readonly website: string;
}

export type CompanyField = keyof CompanyValues;

/**
 * The order is that of the form. Countries are left out here, while the GST number, company type
 * and locations are left out abroad.
 */
const AT_HOME: readonly CompanyField[] = [
  'gstNumber',
  'companyType',
  'companyName',
  'yearOfEstablishment',
  'turnover',
  'businessTypes',
  'operatingLocations',
  'website',
];
const ABROAD: readonly CompanyField[] = [
  'companyName',
  'businessTypes',
  'operatingCountries',
  'turnover',
  'yearOfEstablishment',
  'website',
];

export const companyFields = (isIndianUser: boolean): readonly CompanyField[] =>
  isIndianUser ? AT_HOME : ABROAD;

/** Most companies are not much older or younger. A year that was left out on purpose is empty. */
const USUAL_YEAR = '2000';

/**
 * In the profile these are arrays; in the form each is one joined text.
 */
export const COMPANY_LISTS = ['businessTypes', 'operatingLocations', 'operatingCountries'] as const;

/**
 * The number of the registration comes before the one stored beside it, and an empty one falls
 * through to the next. The year uses ?? instead, so a stored '' stays empty and only a missing
 * year becomes '2000'.
 */
export const companyValues = (info: AppUserInfo): CompanyValues => ({
  gstNumber: info.gstInfo?.gstNumber || info.gstNumber || '',
  companyType: info.companyType ?? '',
  companyName: info.companyName ?? '',
  yearOfEstablishment: info.yearOfEstablishment ?? USUAL_YEAR,
  turnover: info.turnover ?? '',
  businessTypes: joinChoices(info.businessTypes),
  operatingLocations: joinChoices(info.operatingLocations),
  operatingCountries: joinChoices(info.operatingCountries),
  website: info.website ?? '',
});

export const INVALID_GST = 'Invalid GST. Please update GST number';

/**
 * Each rule is a test, the message when it fails and, if given, another for an empty field.
 * Without the third, the second serves for both.
 */
const RULES: { readonly [Name in CompanyField]: FieldRule } = {
  gstNumber: [refinements.gst, INVALID_GST, 'Enter a GST number'],
  companyType: [isFilled, 'Select a company type'],
  companyName: [refinements.companyName, 'Enter a company name'],
  yearOfEstablishment: [isFilled, 'Select a year'],
  turnover: [isFilled, 'Select a turnover'],
  businessTypes: [isFilled, 'Select a business type'],
  operatingLocations: [isFilled, 'Select a location'],
  operatingCountries: [isFilled, 'Select a country'],
  website: [isFilled, 'Enter a website'],
};

/** What the profile has already can be changed, not taken away. */
export const isNeeded = (info: AppUserInfo, field: CompanyField): boolean =>
  field === 'gstNumber'
    ? Boolean(info.gstNumber)
    : Array.isArray(info[field])
      ? info[field].length > 0
      : Boolean(info[field]);

/**
 * Takes the profile first and the typed values later, so the check can be made once and run often.
 * With a stored turnover, clearing it gives 'Select a turnover'; a website that was never there
 * may stay ''. A field that isn't shown isn't checked, as the user couldn't mend it.
 */
export const companyProblems =
  (info: AppUserInfo, shown: readonly CompanyField[]) =>
  (values: CompanyValues): Problems<CompanyValues> =>
    problemsIn(
      // Whoever has nothing there yet may leave it so.
      shown.filter((field) => isNeeded(info, field) || values[field] !== ''),
      RULES,
      values,
    );

/** A save names all of these, also those that its form doesn't show. */
export const storedChoices = (info: AppUserInfo = {}) => ({
  companyType: info.companyType ?? '',
  businessTypes: info.businessTypes ?? [],
  operatingLocations: info.operatingLocations ?? [],
  operatingCountries: info.operatingCountries ?? [],
});

/**
 * Two missing numbers count as the same, so a caller must rule out an empty one first.
 */
const isSameNumber = (a = '', b = ''): boolean => a.trim().toUpperCase() === b.trim().toUpperCase();

/** The registration goes along only with its own number. */
export const companyPayload = (
  info: AppUserInfo,
  values: CompanyValues,
  isIndianUser: boolean,
  lookedUp?: GstBasic,
): ProfileUpdatePayload => {
  // The stored choices go first so that the form's values replace them. Fields that only the other
  // kind of user sees keep what is stored instead of being emptied.
  const common = {
    ...storedChoices(info),
    companyName: values.companyName.trim(),
    yearOfEstablishment: values.yearOfEstablishment,
    turnover: values.turnover,
    website: values.website.trim(),
    businessTypes: splitChoices(values.businessTypes),
    flowAction: null,
  };
  // Abroad, neither a GST number nor a registration is sent, and the company type and locations go
  // out as stored.
  if (!isIndianUser) {
    return { ...common, operatingCountries: splitChoices(values.operatingCountries) };
  }
  const gstNumber = values.gstNumber.trim();
  // The fresh lookup is tried before the stored registration. Case and outer blanks don't matter
  // in the match, but after a change to a number that neither has, or to an empty one, gstInfo is
  // undefined.
  return {
    ...common,
    gstNumber,
    companyType: values.companyType,
    operatingLocations: splitChoices(values.operatingLocations),
    gstInfo: [lookedUp, info.gstInfo].find(
      (registration) => gstNumber && isSameNumber(registration?.gstNumber, gstNumber),
    ),
  };
};

/**
 * What the registry fills in. What the user changed while it was asked stays, and so does
 * what the registry has nothing for.
 */
export const withRegistration = (
  before: Partial<CompanyValues>,
  now: CompanyValues,
  { companyName, companyType }: GstBasic,
  state?: string,
): Partial<CompanyValues> => {
  // Locations are added to, never replaced: 'Goa' with a found 'Kerala' gives both, and a state
  // already in the list changes nothing.
  const locations = splitChoices(now.operatingLocations);
  // Fills only a field that is still as it was before the lookup. If the name was 'A' and is now
  // 'B', a found 'C' is dropped. A field missing from the earlier values isn't filled either,
  // since undefined never equals a text.
  const fill = (field: 'companyName' | 'companyType', found?: string) =>
    found && now[field] === before[field] ? { [field]: found } : {};
  // Only the changed fields are returned; spreading undefined or false adds no key.
  return {
    ...fill('companyName', companyName),
    ...fill('companyType', companyType),
    ...(state &&
      !locations.includes(state) && { operatingLocations: joinChoices([...locations, state]) }),
  };
};
