import { decoded } from '../../core/decoded';
import { getEndOfDayTimestamp } from '../../tenders/filters/dayTimes';
import type { ContractDetail } from '../../tenders/records/detailRecords';
import type { ContractRequirement } from '../../tenders/records/recordParts';
import { createDrafts } from '../../ui/form/drafts';
import { problemOf } from '../../ui/form/fieldRules';
import {
  CONTRACT_REQUIREMENTS,
  FORM_STAGES,
  type RequirementField,
  type RequirementKey,
  type RequirementKind,
  RequirementType,
  ValidationHelper,
} from '../contractRequirements';
import { describeWork, RATE_TEXTS } from './workDescription';

/** The details of a contract while they are edited. What nobody touched stays as the contract has it. */
export interface DetailForm {
  /** The midnight at which a day begins where it was chosen, which may be another country. */
  readonly startDate: number | '';
  readonly endDate: number | '';
  /** As it was typed. */
  readonly contractAmount: string | number;
  readonly rawLocation: string;
  readonly kind: RequirementKey;
  /** At least one row, each of that kind. */
  readonly contractRequirements: readonly ContractRequirement[];
  /** Those that the contract had when its user changed them: others are of another phone. */
  readonly knownRows: readonly ContractRequirement[];
  readonly workDescription: string;
  /** The user has written on the description; nothing that is made from the form replaces it then. */
  readonly isHandwritten: boolean;
  /** The text made from the form on which they began to write. */
  readonly begun: string;
}

export const DETAILS = { name: 'details', drafts: createDrafts<Partial<DetailForm>>({}) };

type RowErrors = { readonly [Field in RequirementField]?: string };
type TopField = Exclude<keyof DetailForm, keyof Work | 'isHandwritten' | 'begun'>;

/** What is wrong, by field; the rows have theirs at the same place. */
interface DetailErrors {
  readonly fields: { readonly [Field in TopField]?: string };
  readonly rows: readonly RowErrors[];
}

export const NO_ERRORS: DetailErrors = { fields: {}, rows: [] };

export const kindOf = (key: RequirementKey): RequirementKind =>
  Object.values(RequirementType).find((kind) => kind.key === key) ?? RequirementType.LABOUR;

/** Blanks at the ends of a text, and empty lines under it, which keyboards add by themselves. */
const AROUND = /^<p> ?| ?<\/p>(?:<p> ?<\/p>)*$/g;

/** Editors write quotes and blanks as HTML codes, and the server may do so. */
const isSameText = (html: string, other: string): boolean => {
  const [one, two] = [html, other].map((text) =>
    decoded(text).replace(/\s+/g, ' ').replace(AROUND, ''),
  );
  return one === two;
};

/** The form as the contract fills it, whose description may name categories that it had before. */
export const getContractPayload = (
  contract: Partial<ContractDetail> = {},
  ...categories: readonly (readonly string[])[]
): DetailForm => {
  const { contractClassification, contractRequirements } = contract;
  const kind =
    Object.values(RequirementType).find(
      ({ classificationName }) => classificationName === contractClassification,
    ) ?? RequirementType.LABOUR;
  const form: Omit<DetailForm, 'isHandwritten' | 'begun'> = {
    startDate: contract.startDate ?? '',
    endDate: contract.endDate ?? '',
    contractAmount: contract.contractAmount ?? '',
    rawLocation: contract.rawLocation ?? '',
    kind: kind.key,
    contractRequirements: contractRequirements?.length
      ? contractRequirements
      : [CONTRACT_REQUIREMENTS()[kind.key]],
    knownRows: contractRequirements ?? [],
    workDescription: contract.workDescription ?? '',
  };
  const { workDescription } = form;
  const isMade = (names: readonly string[]) =>
    RATE_TEXTS.some((text) => isSameText(workDescription, describeWork(form, names, text)));
  return {
    ...form,
    isHandwritten: workDescription !== '' && !categories.some(isMade),
    begun: describeWork(form, categories.at(-1) ?? []),
  };
};

/** The form with a description that fits it, unless the user has written one. */
export const describedAnew = (form: DetailForm, categories: readonly string[]): DetailForm =>
  form.isHandwritten ? form : { ...form, workDescription: describeWork(form, categories) };

/** What is typed into the description. */
export const typed = (now: DetailForm, html: string): Partial<DetailForm> => ({
  workDescription: html,
  isHandwritten: html !== '',
  begun: (!now.isHandwritten && now.workDescription) || now.begun,
});

/** Whoever has taken back all that they typed has written nothing: the description follows the form again. */
export const takenBack = (now: DetailForm): Partial<DetailForm> =>
  now.isHandwritten && isSameText(now.workDescription, now.begun) ? { isHandwritten: false } : {};

/** The form with what its user has changed. What is made from it is no change of theirs. */
export const changedDetails = (
  stored: DetailForm,
  changes: Partial<DetailForm>,
  categories: readonly string[],
): DetailForm => {
  const form = { ...stored, ...changes };
  if (stored.isHandwritten && changes.isHandwritten === undefined)
    return { ...form, workDescription: stored.workDescription };
  return form.workDescription ? describedAnew(form, categories) : form;
};

/** What the server is sent. */
export const detailModel = (
  { kind, knownRows: _k, isHandwritten: _h, begun: _b, ...fields }: DetailForm,
  contractId?: string,
) => ({
  ...fields,
  formStage: FORM_STAGES.DETAIL,
  contractId,
  contractClassification: kindOf(kind).classificationName,
});

/** A choice that depends on another one goes with it. */
const DEPENDENT: { readonly [Field in RequirementField]?: ContractRequirement } = {
  serviceCategory: { serviceNeeded: '' },
  name: { unit: '' },
};

/** The rows change with their kind: another phone may have changed that. */
type Work = Pick<DetailForm, 'kind' | 'knownRows' | 'contractRequirements'>;

const withRows = (
  { kind, knownRows }: Work,
  contractRequirements: DetailForm['contractRequirements'],
): Work => ({ kind, knownRows, contractRequirements });

export const changeRow = (
  work: Work,
  place: number,
  field: RequirementField,
  value: string,
): Work =>
  withRows(
    work,
    work.contractRequirements.map((row, index) =>
      index === place ? { ...row, ...DEPENDENT[field], [field]: value } : row,
    ),
  );

export const addRow = (work: Work): Work =>
  withRows(work, [...work.contractRequirements, CONTRACT_REQUIREMENTS()[work.kind]]);

/** A list without what stands at a place. */
export const withoutPlace = <Item>(list: readonly Item[], place: number): readonly Item[] =>
  list.filter((_, index) => index !== place);

export const removeRow = (work: Work, place: number): Work =>
  withRows(work, withoutPlace(work.contractRequirements, place));

/** The rows of another kind have other fields: there is an empty one, or those that it had before. */
export const changeKind = (
  work: Work,
  kind: RequirementKey,
  rows: Work['contractRequirements'] = [CONTRACT_REQUIREMENTS()[kind]],
): Work => withRows({ ...work, kind }, rows);

const rowFieldsOf = (kind: RequirementKey) =>
  Object.keys(CONTRACT_REQUIREMENTS()[kind]) as RequirementField[];

/**
 * What is sent of its user's changes: the rows that another phone has added since stand under their
 * own, if they are of the same kind. All of them are known from then on, since the answer may be lost.
 */
export const withOthersRows = (changes: Partial<DetailForm>, latest: DetailForm) => {
  const { kind, knownRows = [], contractRequirements: own } = changes;
  if (!kind || !own) return { joined: changes, hasOthers: false };
  const known = [...knownRows, ...own];
  // A number may come back as the text that was typed, or the other way round, and without its blanks.
  const textOf = (row: ContractRequirement) =>
    String(
      rowFieldsOf(latest.kind).map(
        (field) => Number(row[field]) || String(row[field] ?? '').trim(),
      ),
    );
  const isNew = (row: ContractRequirement) =>
    !known.some((one) => isSameText(textOf(one), textOf(row)));
  const others = latest.knownRows.filter(isNew);
  const joined: Partial<DetailForm> = {
    ...changes,
    knownRows: [...known, ...others],
    contractRequirements: latest.kind === kind ? [...own, ...others] : own,
  };
  return { joined, hasOthers: others.length > 0 };
};

/** Amounts beyond this are slips of the finger. */
const TOO_MUCH = 10_000_000_000_000;

/** What is no amount yet may become one; "Next" tells what isn't. */
export const isAmountTaken = (text: string): boolean => !(Number(text) >= TOO_MUCH);

const TOP_FIELDS = [
  'startDate',
  'endDate',
  'contractAmount',
  'rawLocation',
  'workDescription',
] as const satisfies readonly TopField[];

const problem = (field: keyof typeof ValidationHelper, value?: string | number) => {
  const error = problemOf(ValidationHelper[field], value);
  return error === undefined ? {} : { [field]: error };
};

const endProblem = ({ startDate, endDate }: DetailForm, now: number) => {
  if (endDate === '') return {};
  const isBefore = (time: number) => getEndOfDayTimestamp(endDate) < time;
  if (startDate !== '' && isBefore(startDate)) return { endDate: 'End date is before start date' };
  return isBefore(now) ? { endDate: 'End date has passed' } : {};
};

export const errorsOf = (form: DetailForm, now: number): DetailErrors => {
  return {
    fields: Object.assign(
      {},
      endProblem(form, now),
      ...TOP_FIELDS.map((field) => problem(field, form[field])),
    ),
    rows: form.contractRequirements.map((row) =>
      Object.assign({}, ...rowFieldsOf(form.kind).map((field) => problem(field, row[field]))),
    ),
  };
};

export const hasErrors = ({ fields, rows }: DetailErrors): boolean =>
  [fields, ...rows].some((errors) => Object.keys(errors).length > 0);

export const withoutError = (errors: DetailErrors, field: TopField): DetailErrors => ({
  ...errors,
  fields: { ...errors.fields, [field]: undefined },
});

export const withoutRowError = (
  errors: DetailErrors,
  place: number,
  field: RequirementField,
): DetailErrors => ({
  ...errors,
  rows: errors.rows.map((row, index) => (index === place ? { ...row, [field]: undefined } : row)),
});
