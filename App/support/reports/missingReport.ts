import { URL_REGEX } from '../../core/regexPatterns';
import type { TextMap } from '../../core/textMap';
import { apiKeyOf, isGlobalTendersMode, type TenderMode } from '../../tenders/tenderModes';
import { isFilled } from '../../ui/form/fieldRules';
import { optional, type Refinement } from '../../ui/form/formRefinements';
import type { Problems } from '../../ui/form/useFields';
import type { MissingTenderReport } from '../supportEndpoints';

export interface MissingValues {
  readonly authority: string;
  readonly bidAwardId: string;
  readonly tenderId: string;
  readonly regionOrCountry: string;
  readonly website: string;
  readonly tenderAmount: string;
  readonly contractAmount: string;
  readonly remarks: string;
  readonly tenderDescription: string;
}

export type MissingField = keyof MissingValues;

export const NOTHING_TYPED: MissingValues = {
  authority: '',
  bidAwardId: '',
  tenderId: '',
  regionOrCountry: '',
  website: '',
  tenderAmount: '',
  contractAmount: '',
  remarks: '',
  tenderDescription: '',
};

const isWhole: Refinement = optional((text) => /^\d+$/.test(text));
const isWebsite: Refinement = optional((text) => URL_REGEX.test(text));

interface FieldRule {
  readonly label: string;
  readonly passes?: Refinement;
  readonly error?: string;
  /** Its name in the report, where that is another one. */
  readonly sentAs?: keyof MissingTenderReport;
}

const RULES: { readonly [Name in MissingField]: FieldRule } = {
  authority: {
    label: 'Authority',
    passes: isFilled,
    error: 'Authority must not be blank',
    sentAs: 'authorityName',
  },
  bidAwardId: { label: 'Award ID', passes: isFilled, error: 'Award Id must not be blank' },
  tenderId: { label: 'Tender ID', passes: isFilled, error: 'Tender Id must not be blank' },
  regionOrCountry: { label: 'Region / Country' },
  website: { label: 'Website', passes: isWebsite, error: 'Website url is invalid' },
  tenderAmount: {
    label: 'Tender Amount',
    passes: isWhole,
    error: 'Tender amount is invalid',
    sentAs: 'amount',
  },
  contractAmount: {
    label: 'Contract Amount',
    passes: isWhole,
    error: 'Contracter amount is invalid',
  },
  remarks: { label: 'Remarks', sentAs: 'comments' },
  tenderDescription: {
    label: 'Work Description',
    passes: isFilled,
    error: 'Work Description must not be blank',
  },
};

/** Abroad the work is known rather than who gives it. */
const ruleOf = (field: MissingField, mode: TenderMode): FieldRule =>
  field === 'authority' && isGlobalTendersMode(mode)
    ? { label: 'Authority / MFA', sentAs: 'authorityName' }
    : RULES[field];

export const labelOf = (field: MissingField, mode: TenderMode) => {
  const { label, passes } = ruleOf(field, mode);
  return { label, mandatory: passes === isFilled };
};

/** The fields of a form, in their order. */
export const missingFields = (mode: TenderMode): readonly MissingField[] => {
  switch (mode) {
    case 'GLOBAL_TENDERS':
      return ['authority', 'regionOrCountry', 'website', 'tenderAmount', 'tenderDescription'];
    case 'TENDERS_RESULTS':
      return ['authority', 'bidAwardId', 'tenderId', 'website', 'contractAmount', 'remarks'];
    default:
      return ['authority', 'tenderId', 'website', 'tenderAmount', 'remarks'];
  }
};

export const missingProblems =
  (mode: TenderMode) =>
  (values: MissingValues): Problems<MissingValues> =>
    Object.fromEntries(
      missingFields(mode).flatMap((field) => {
        const { passes, error } = ruleOf(field, mode);
        return passes && !passes(values[field]) ? [[field, error]] : [];
      }),
    );

export const missingReport = (
  mode: TenderMode,
  values: MissingValues,
  filter: TextMap<readonly string[]>,
): MissingTenderReport => ({
  authorityName: values.authority,
  website: values.website,
  ...Object.fromEntries(
    missingFields(mode).map((field) => [ruleOf(field, mode).sentAs ?? field, values[field]]),
  ),
  filter,
  tenderEntity: apiKeyOf(mode),
});
