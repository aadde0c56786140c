import { GST_NUMBER_LENGTH } from '../core/gstTask';
import { EMAIL_REGEX, MOBILE_NUMBER } from '../core/regexPatterns';
import { getSafeTextFromHtml } from '../tenders/records/recordHelpers';
import type { ContractRequirement } from '../tenders/records/recordParts';
import { isFilled, type ValueRule } from '../ui/form/fieldRules';

/** What a contract is about; every contract is about one of them. */
export const RequirementType = {
  LABOUR: { key: 'labour', displayName: 'Labour', classificationName: 'LABOUR' },
  MATERIAL: { key: 'material', displayName: 'Material', classificationName: 'MATERIAL' },
  SERVICES: { key: 'services', displayName: 'Services', classificationName: 'SERVICES' },
} as const;

export type RequirementKind = (typeof RequirementType)[keyof typeof RequirementType];
export type RequirementKey = RequirementKind['key'];
export type RequirementField = keyof ContractRequirement;

/** An empty row of each kind. */
export const CONTRACT_REQUIREMENTS = () =>
  ({
    labour: { labourSkill: '', expectedLabour: '' },
    material: { brand: '', quantity: '', rate: '', name: '', unit: '' },
    services: { serviceCategory: '', serviceNeeded: '' },
  }) satisfies { readonly [Key in RequirementKey]: ContractRequirement };

/** The steps in which a contract is saved. */
export const FORM_STAGES = {
  RELEVANT_CATEGORIES: 'RELEVANT_CATEGORIES',
  DETAIL: 'DETAIL',
  DOCUMENTS: 'DOCUMENTS',
} as const;

/** What each kind is meant for. The server alone decides what is too large. */
const MAX_SIZE = 10 * 1024 * 1024;

export const DOCUMENT_DESCRIPTION = {
  BOQ: {
    name: 'BOQ',
    value: 'BOQ',
    description: 'Upload Bill of Quantities document if available',
    supportedMimes: 'Worksheet',
    maxSizeInBytes: MAX_SIZE,
  },
  PROJECT_IMAGES: {
    name: 'Project Images',
    value: 'PROJECT_IMAGES',
    description: 'Upload Project Images document if available',
    supportedMimes: 'Image',
    maxSizeInBytes: MAX_SIZE,
  },
  EOI: {
    name: 'Expression of Interest',
    value: 'EOI',
    description: 'Upload Expression of Interest document if available',
    supportedMimes: 'Pdf',
    maxSizeInBytes: MAX_SIZE,
  },
  TERMS_AND_CONDITIONS: {
    name: 'Terms and Conditions',
    value: 'TERMS_AND_CONDITIONS',
    description: 'Upload Terms and Conditions document if available',
    supportedMimes: 'Pdf, Word',
    maxSizeInBytes: MAX_SIZE,
  },
} as const;

export type DocumentKind = keyof typeof DOCUMENT_DESCRIPTION;

/** The kinds by what users call them, in the order in which they are offered. */
export const DocumentTypesMap = {
  BOQ: DOCUMENT_DESCRIPTION.BOQ,
  'Project Images': DOCUMENT_DESCRIPTION.PROJECT_IMAGES,
  'Expression of Interest': DOCUMENT_DESCRIPTION.EOI,
  'Terms and Conditions': DOCUMENT_DESCRIPTION.TERMS_AND_CONDITIONS,
} as const;

type Value = string | number | null | undefined;

const isGiven = (value: Value): boolean => isFilled(String(value ?? ''));

const DECIMAL = /^\s*[+-]?(?:\d+\.?\d*|\.\d+)(?:e[+-]?\d+)?\s*$/i;
/** How the number is written when nothing in it is superfluous. */
const numberText = (value: Value): string =>
  DECIMAL.test(String(value)) ? String(Number(value)) : 'NaN';

const numberLike =
  (pattern: RegExp) =>
  (value: Value): boolean =>
    isGiven(value) && pattern.test(numberText(value));

const isAmount = numberLike(/^[1-9]\d*(?:\.\d{1,2})?$/);
const always = () => true;

/** The rules of the step that asks for the details, in the order of its fields. */
export const ValidationHelper = {
  rawLocation: { isValid: isGiven, error: 'Select a city' },
  contractAmount: { isValid: isAmount, error: 'Amount is invalid', missing: 'Enter an amount' },
  brand: { isValid: always, error: '' },
  quantity: {
    isValid: numberLike(/^(?:0|[1-9]\d*)$/),
    error: 'Enter a whole number',
    missing: 'Please enter quantity',
  },
  rate: { isValid: isAmount, error: 'Rate is invalid', missing: 'Enter a rate' },
  serviceCategory: { isValid: isGiven, error: 'Select a category' },
  serviceNeeded: { isValid: isGiven, error: 'Please select service needed' },
  startDate: { isValid: isGiven, error: 'Enter start date' },
  endDate: { isValid: isGiven, error: 'Enter end date' },
  labourSkill: { isValid: isGiven, error: 'Select a skill' },
  expectedLabour: { isValid: isGiven, error: 'Please select no. of workers' },
  name: { isValid: isGiven, error: 'Select a material' },
  unit: { isValid: isGiven, error: 'Please select unit' },
  workDescription: {
    isValid: (html) => isGiven(getSafeTextFromHtml(String(html ?? ''))),
    error: 'Please enter work description',
  },
} as const satisfies { readonly [field: string]: ValueRule<Value> };

/** The rules of the step that asks for the documents, the company and whom to contact. */
export const DocumentValidationHelper = {
  contractId: { isValid: always, error: '' },
  contactName: { isValid: isGiven, error: 'Please enter contact name' },
  contactNumber: {
    // With a sign it is another country's, however many digits it has.
    isValid: (number) => !String(number).startsWith('+') && numberLike(MOBILE_NUMBER)(number),
    error: 'Please enter valid contact number',
    missing: 'Please enter contact number',
  },
  contactEmail: {
    isValid: (email) => EMAIL_REGEX.test(String(email ?? '')),
    error: 'Please enter valid email',
    missing: 'Please enter contact email',
  },
  siteAddress: { isValid: always, error: '' },
  gstNumber: {
    isValid: (gst) => String(gst ?? '').length === GST_NUMBER_LENGTH,
    error: 'Invalid GST. Please update GST number',
    missing: 'Enter a GST number',
  },
} as const satisfies { readonly [field: string]: ValueRule<Value> };
