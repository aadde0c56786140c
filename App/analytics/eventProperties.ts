/*
 * Describes which properties events may carry and what values each accepts. A few validator
 * descriptors are built once at the top, then assigned to property names in groups, and larger
 * groups take in smaller ones by spreading. Property names are matched exactly, including case and
 * spaces. Descriptors are shared objects, so altering one in place would change every property
 * that uses it.
 */
import { SCREEN_NAMES } from '../core/Constants';
import { mapOf, type TextMap } from '../core/textMap';
import validator, { type Descriptor } from './validator';

/** What an event may carry, by property. */
export type Properties = TextMap<Descriptor>;

/**
 * Taken from the descriptor's own options, so countOr accepts just what the validator allows as a
 * default.
 */
type Fallback = Descriptor['options']['default'];

/**
 * Passed to the Boolean, Number and String validators below to make a value compulsory; without it
 * they describe optional ones.
 */
const needed = validator.Required();

/**
 * For values whose type can't be relied on, such as an id that may arrive as text or as digits.
 */
export const any = validator.Any();
const flag = validator.Boolean();
const neededFlag = validator.Boolean(needed);
export const count = validator.Number();
export const neededCount = validator.Number(needed);
/**
 * Each call builds a new descriptor, so one property's default doesn't reach another's.
 */
export const countOr = (fallback: Fallback) => validator.Number({ options: { default: fallback } });
/**
 * The pattern has the shape that toISOString gives: milliseconds, then a closing Z.
 */
export const date = validator.Date({ options: { format: 'YYYY-MM-DDTHH:mm:ss.sssZ' } });
export const text = validator.String();
export const neededText = validator.String(needed);
export const textOr = (fallback: string) => validator.String({ options: { default: fallback } });
export const oneOf = (...enums: readonly string[]) => validator.String({ options: { enums } });
/**
 * The choices come as an array, unlike in oneOf, so that a fallback can follow them. Without a
 * fallback the spread adds nothing, and the options have no default key at all, rather than one
 * set to undefined.
 */
export const neededOneOf = (enums: readonly string[], fallback?: string) =>
  validator.String(
    validator.Required({ options: { enums, ...(fallback && { default: fallback }) } }),
  );

/** The same description for several properties. */
export const each = (descriptor: Descriptor, ...names: readonly string[]): Properties =>
  mapOf(names.map((name) => [name, descriptor] as const));

/** Filled for every event when it is recorded. */
export const COMMON: Properties = {
  'Account id': any,
  'Business entity': neededText,
  'Login state': text,
  Country: text,
  'Country code': text,
  Email: any,
  Phone: any,
  Platform: neededText,
  Screen: neededText,
};

/**
 * Not exported: it reaches events through SAVED_FILTER, and from there SEARCH. Tender and contract
 * ranges stand side by side, so one description serves both modes.
 */
const RANGES: Properties = {
  ...each(date, 'Closing date from', 'Closing date to', 'Opening date from', 'Opening date to'),
  ...each(count, 'Tender amount from', 'Tender amount to', 'EMD from', 'EMD to'),
  ...each(date, 'Contract date from', 'Contract date to'),
  ...each(count, 'Contract amount from', 'Contract amount to'),
};

export const SAVED_FILTER: Properties = {
  'Filter applied': flag,
  ...RANGES,
  ...each(text, 'Keyword', 'Authority', 'Location', 'District', 'Category', 'Sort By'),
  'Sorting Order': oneOf('ASC', 'DESC'),
  ...each(text, 'Sub screen', 'Result Stage'),
};

/**
 * Whatever is added to SAVED_FILTER is accepted for searches too. The active and archived counts
 * are compulsory here, while the overall count may be left out.
 */
export const SEARCH: Properties = {
  ...SAVED_FILTER,
  ...each(text, 'Search term', 'Geo Region', 'Political Region'),
  ...each(text, 'Procurement Type', 'Authority Ownership'),
  'Results found': neededFlag,
  'Search results count': count,
  'Active result': neededCount,
  'Archived result': neededCount,
  Competition: oneOf('ICB', 'NCB'),
};

export const TENDER: Properties = {
  ...each(text, 'Tender id', 'Authority', 'Sector', 'Location'),
  ...each(count, 'Tender amount', 'Tender emd'),
  ...each(date, 'Opening date', 'Closing date'),
  ...each(text, 'Sub screen', 'Source'),
  Position: count,
};

export const CONTRACT: Properties = {
  ...each(text, 'Contract id', 'Category', 'Location', 'Company Name'),
  ...each(count, 'Contract amount', 'Tender emd'),
  ...each(date, 'Opening date', 'Closing date'),
  ...each(text, 'Sub screen', 'Source', 'Contract classification'),
  'Document uploaded': count,
  'Work Requirements': text,
};

/**
 * Contract Date is a single day under its own key, unrelated to the Contract date from and to of
 * the filters.
 */
export const BID_AWARD: Properties = {
  ...each(text, 'Award id', 'Awarding Authority', 'Sector', 'Location'),
  ...each(count, 'Contract amount', 'Tender emd'),
  'Contract Date': date,
  'Contract Period': count,
  'Sub screen': text,
};

export const CONTRACT_CREATION: Properties = {
  ...each(text, 'formStage', 'Category'),
  // It may be made of digits alone, which no text property may.
  'Contract id': any,
  ...each(date, 'Opening date', 'Closing date'),
  'Contract amount': count,
  ...each(text, 'Contract classification', 'Location'),
  'Document uploaded': count,
};

export const CONTACT_FORM: Properties = {
  ...each(text, 'Name', 'Email', 'Message'),
  'Contact Phone': count,
  ...each(text, 'Experience in Years', 'GST', 'No of contracts done'),
  'Size of largest contract completed': text,
};

/** How the person's details were found. */
const DETAILS_SOURCE = neededOneOf(['Manual', 'Truecaller']);

/**
 * Profile source has no default, so the event itself must bring one of the two values;
 * getAccountBasicInfo supplies 'Manual'.
 */
export const PROFILE: Properties = {
  ...each(text, 'Name', 'Company', 'City', 'Gst', 'Country'),
  'Years of Establishment': count,
  ...each(text, 'Business Types', 'Operating Locations', 'Website', 'Turnover'),
  ...each(text, 'BannerType', 'Type'),
  'Profile source': DETAILS_SOURCE,
};

/**
 * Shares its descriptor with Profile source, so a value added there is accepted here as well.
 */
export const MOBILE_SOURCE: Properties = { 'Mobile source': DETAILS_SOURCE };

/**
 * The lower-case type is a different key from the Type in PROFILE.
 */
export const CAMPAIGN: Properties = each(
  text,
  'Sub screen',
  'utm_medium',
  'utm_source',
  'utm_campaign',
  'utm_content',
  'utm_term',
  'type',
);

/** The control that started a sign-in. */
export const REGISTRATION_SOURCE: Properties = {
  Source: neededOneOf(
    [
      'Automatic',
      'none',
      'Signin_header',
      'Save_filter',
      'Document_download',
      'Hamburger',
      'Email_tender',
      'Follow_tender',
      'Followed_tab',
      'Viewed_tab',
      'Contact',
      'Signin-Bottom',
      'float button',
      'Description',
      'Saved_filters',
      'View boq',
      'Probable_bidders',
      'Signin-Bottom float button',
    ],
    'Automatic',
  ),
};

/**
 * Taken from the app's own screen names, so a renamed screen stays valid here without a second
 * edit.
 */
const { TENDER_LIST, TENDER_DETAIL } = SCREEN_NAMES;

/**
 * Narrows the Screen of COMMON from any text to two screens. When maps are merged by spreading,
 * the later key wins, so this one, like ANY_SCREEN, has to come after COMMON to have an effect.
 */
export const TENDER_SCREEN: Properties = { Screen: neededOneOf([TENDER_LIST, TENDER_DETAIL]) };
/** For events that also happen where no screen is named. */
export const ANY_SCREEN: Properties = { Screen: text };
