import type { AppUserInfo } from '../../accounts/accountTypes';
import type { PickedDocument } from '../../platform/storage/documentPicker';
import { numberOf } from '../../profile/page/contactRows';
import type { ContractDetail } from '../../tenders/records/detailRecords';
import { createDrafts } from '../../ui/form/drafts';
import { problemOf } from '../../ui/form/fieldRules';
import { DocumentValidationHelper, FORM_STAGES } from '../contractRequirements';
import { stageForm } from './stageForm';

export interface StepDocument {
  readonly name: string;
  /** The code of its kind. */
  readonly type: string;
  readonly size?: number;
  /** The server has it already. */
  readonly preUploaded?: true;
  readonly content?: Blob;
  /** Of one that was removed: how many of its name stay. The contract may hold several. */
  readonly left?: number;
}

const TEXT_FIELDS = [
  'gstNumber',
  'companyName',
  'contactName',
  'contactNumber',
  'contactEmail',
  'siteAddress',
] as const;
export type TextField = (typeof TEXT_FIELDS)[number];

type DocumentTexts = { readonly [Field in TextField]: string };

export interface DocumentsForm extends DocumentTexts {
  /** The chosen kinds; each may still be without documents. */
  readonly documentTypes: readonly string[];
  /** Those of the contract, then those picked since, whatever their kinds. */
  readonly documents: readonly StepDocument[];
  /** What its user has changed of them: another phone may change the rest. */
  readonly added: readonly StepDocument[];
  readonly removed: readonly StepDocument[];
  readonly documentsUpdated: boolean;
}

export const DOCUMENTS = { name: 'documents', drafts: createDrafts<Partial<DocumentsForm>>({}) };

/** The form as the contract fills it, and where that has nothing yet, what the account knows. */
export const documentsForm = (
  contract: Partial<ContractDetail> = {},
  info: AppUserInfo = {},
): DocumentsForm => {
  const documents = (contract.documents ?? []).map(
    ({ name = '', type = '', size }): StepDocument => ({ name, type, size, preUploaded: true }),
  );
  return {
    gstNumber: contract.gstNumber || info.gstNumber || '',
    companyName: contract.companyName || info.companyName || '',
    contactName: contract.contactName || info.name || '',
    contactNumber: contract.contactNumber || numberOf(info.mobile),
    contactEmail: contract.contactEmail || info.email || '',
    siteAddress: contract.siteAddress ?? '',
    documentTypes: [...new Set(documents.map(({ type }) => type))],
    documents,
    added: [],
    removed: [],
    documentsUpdated: false,
  };
};

const namedLike = (list: readonly StepDocument[], { type, name }: StepDocument) =>
  list.filter((other) => other.type === type && other.name === name);

/** A name counts once in each kind. */
const isIn = (list: readonly StepDocument[], document: StepDocument): boolean =>
  namedLike(list, document).length > 0;

/** The form with what its user has changed. */
export const changedDocuments = (
  stored: DocumentsForm,
  changes: Partial<DocumentsForm>,
): DocumentsForm => {
  const form = { ...stored, ...changes };
  const { added, removed } = form;
  // Of several with one name, the first ones.
  const isLeft = (one: StepDocument, place: number) => {
    const [last] = namedLike(removed, one).slice(-1);
    return !last || namedLike(stored.documents.slice(0, place), one).length < (last.left ?? 0);
  };
  const kept = stored.documents.filter((one, place) => !isIn(added, one) && isLeft(one, place));
  const documents = [...kept, ...added];
  const types = documents.map(({ type }) => type);
  return { ...form, documents, documentTypes: [...new Set([...form.documentTypes, ...types])] };
};

export const documentsOfType = (
  { documents }: Pick<DocumentsForm, 'documents'>,
  wanted: string,
): readonly StepDocument[] => documents.filter(({ type }) => type === wanted);

type Changes = Partial<DocumentsForm>;

export const addType = ({ documentTypes }: DocumentsForm, type: string): Changes =>
  documentTypes.includes(type)
    ? {}
    : { documentTypes: [...documentTypes, type], documentsUpdated: true };

const without = (
  { added, removed }: DocumentsForm,
  documents: readonly StepDocument[],
): Changes => ({
  added: added.filter((document) => !isIn(documents, document)),
  removed: [...removed, ...documents],
  documentsUpdated: true,
});

export const removeType = (form: DocumentsForm, removed: string): Changes => ({
  ...without(form, documentsOfType(form, removed)),
  documentTypes: form.documentTypes.filter((type) => type !== removed),
});

/** Gives nothing when that kind has a document of the same name. */
export const addDocument = (
  form: DocumentsForm,
  type: string,
  picked: PickedDocument,
): Changes | undefined =>
  isIn(form.documents, { ...picked, type })
    ? undefined
    : { added: [...form.added, { ...picked, type }], documentsUpdated: true };

export const removeDocument = (form: DocumentsForm, removed: StepDocument): Changes =>
  without(form, [{ ...removed, left: namedLike(form.documents, removed).length - 1 }]);

/**
 * The request that saves the step. Its files come kind by kind; the list in its model keeps the
 * order of the form.
 */
export const documentsRequest = (
  { documentTypes, documents, documentsUpdated, added: _a, removed: _r, ...texts }: DocumentsForm,
  contractId?: string,
): FormData => {
  const model = {
    contractId,
    ...(documents.length > 0 && {
      documentTypes: documentTypes.map((type) => `${type}, `).join(''),
    }),
    ...texts,
    documentsUpdated,
    documents: documents.map(({ content, ...listed }) => listed),
    formStage: FORM_STAGES.DOCUMENTS,
  };
  const files = documentTypes.flatMap((type) => documentsOfType({ documents }, type));
  return stageForm(model, files);
};

const CHECKED = ['gstNumber', 'contactName', 'contactNumber', 'contactEmail'] as const;

export const isNeeded = (field: TextField): boolean => CHECKED.some((checked) => checked === field);

export type TextErrors = { readonly [Field in TextField]?: string };

export const textErrors = (texts: DocumentTexts, isGstKnown: boolean): TextErrors =>
  Object.fromEntries(
    CHECKED.flatMap((field) => {
      const rule = DocumentValidationHelper[field];
      const isUnknown = field === 'gstNumber' && !isGstKnown;
      const error = problemOf(rule, texts[field]) ?? (isUnknown ? rule.error : undefined);
      return error === undefined ? [] : [[field, error]];
    }),
  );
