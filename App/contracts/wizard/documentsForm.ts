import type { AppUserInfo } from '../../accounts/accountTypes';
import type { PickedDocument } from '../../platform/storage/documentPicker';
import { numberOf } from '../../profile/page/contactRows';
import type { ContractDetail } from '../../tenders/records/detailRecords';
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
  readonly documentsUpdated: boolean;
}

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
    documentsUpdated: false,
  };
};

export const documentsOfType = (
  { documents }: Pick<DocumentsForm, 'documents'>,
  wanted: string,
): readonly StepDocument[] => documents.filter(({ type }) => type === wanted);

export const addType = (form: DocumentsForm, type: string): DocumentsForm =>
  form.documentTypes.includes(type)
    ? form
    : { ...form, documentTypes: [...form.documentTypes, type], documentsUpdated: true };

export const removeType = (form: DocumentsForm, removed: string): DocumentsForm => ({
  ...form,
  documentTypes: form.documentTypes.filter((type) => type !== removed),
  documents: form.documents.filter(({ type }) => type !== removed),
  documentsUpdated: true,
});

/** Gives nothing when that kind has a document of the same name. */
export const addDocument = (
  form: DocumentsForm,
  type: string,
  picked: PickedDocument,
): DocumentsForm | undefined =>
  documentsOfType(form, type).some(({ name }) => name === picked.name)
    ? undefined
    : { ...form, documents: [...form.documents, { ...picked, type }], documentsUpdated: true };

export const removeDocument = (form: DocumentsForm, removed: StepDocument): DocumentsForm => ({
  ...form,
  documents: form.documents.filter((document) => document !== removed),
  documentsUpdated: true,
});

/**
 * The request that saves the step. Its files come kind by kind; the list in its model keeps the
 * order of the form.
 */
export const documentsRequest = (
  { documentTypes, documents, documentsUpdated, ...texts }: DocumentsForm,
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
