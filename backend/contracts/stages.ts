/*
 * Turns one submitted stage of a contract form into a new version of the contract. The model is
 * first read by its shape, then the stage decides which fields must be there and which are
 * replaced; the others stay as they were. The last stage also pairs the uploaded files with the
 * listed documents, by position, and puts the contract under review. Bad input ends in a refusal
 * before a new version is returned, and saving that version is left to the caller.
 */
import {
  listOf,
  number,
  oneOf,
  recordOf,
  type Shape,
  type Shaped,
  text,
} from '../../App/core/shapes';
import type { ContractDetail } from '../../App/tenders/records/detailRecords';
import { contractRequirement, type RecordLocation } from '../../App/tenders/records/recordParts';
import type { WrittenContract } from '../data/entries';
import { INDIAN_STATES } from '../data/places';
import type { StoredDocument } from '../documents/storedDocument';
import { refuse } from '../replies';

const DOCUMENT_TYPES = ['BOQ', 'PROJECT_IMAGES', 'EOI', 'TERMS_AND_CONDITIONS'] as const;

const listedDocument = recordOf({
  name: text,
  type: oneOf(DOCUMENT_TYPES),
  size: number,
  // Only the boolean true marks a stored document; a text such as "true" makes it a new one, for
  // which a file must come.
  preUploaded: (value) => value === true,
});

/** The part "model" of an update, whichever stage it saves. */
export const contractModel = recordOf({
  formStage: oneOf(['RELEVANT_CATEGORIES', 'DETAIL', 'DOCUMENTS']),
  contractId: text,
  sectors: listOf(text),
  startDate: number,
  endDate: number,
  contractAmount: number,
  rawLocation: text,
  contractRequirements: listOf(contractRequirement),
  workDescription: text,
  contractClassification: oneOf(['LABOUR', 'MATERIAL', 'SERVICES']),
  documentTypes: text,
  gstNumber: text,
  companyName: text,
  contactName: text,
  contactNumber: text,
  contactEmail: text,
  siteAddress: text,
  documents: listOf(listedDocument),
});
type Model = Shaped<typeof contractModel>;

/** The named fields as they were sent; none of them may be missing or empty. */
const needed = <const Name extends keyof Model>(model: Model, names: readonly Name[]) => {
  // The first field that is missing, in the order of the names, is the one that the refusal
  // mentions.
  for (const name of names) {
    const value: unknown = model[name];
    if (value === undefined || value === '') refuse(400, `The contract lacks its ${name}.`);
  }
  return Object.fromEntries(names.map((name) => [name, model[name]])) as Pick<Model, Name>;
};

/**
 * Each name becomes an object, so ["Roads"] turns into [{ sectorName: "Roads" }]. A missing list
 * counts as an empty one, and both are refused.
 */
export const sectorsOf = (names: Shaped<Shape<readonly string[]>> = []) =>
  names.length > 0
    ? { sectors: names.map((sectorName) => ({ sectorName })) }
    : refuse(400, 'Please choose a category.');

/**
 * The name of a state gives that state without a district, and a listed town gives both. Any other
 * text is kept as the district with no state. The spelling must match exactly, capitals included.
 */
const locate = (town: string): RecordLocation => {
  const state = INDIAN_STATES.find(({ name, cities }) => name === town || cities.includes(town));
  return { district: state?.name === town ? undefined : town, state: state?.name };
};

/**
 * The files come kind by kind, in the order of "documentTypes". Within a kind an empty part stands
 * for each document that is stored already, then come the new ones.
 */
const fileDocuments = async (
  { documents: listed = [], documentTypes = '' }: Model,
  files: readonly (File | string)[],
  { detail, documents: stored }: WrittenContract,
): Promise<readonly StoredDocument[]> => {
  // The list may end with a separator: "BOQ, EOI, " splits into three parts, and the empty last
  // one is dropped.
  const types = documentTypes.split(', ').filter(Boolean);
  // Rebuilds the order in which the files were sent. If a stored EOI is listed before a new BOQ
  // and the types are "BOQ, EOI", the BOQ is expected first and the EOI second.
  const expected = types.flatMap((type) => {
    const ofType = listed.filter((document) => document.type === type);
    return [true, false].flatMap((isStored) =>
      ofType.filter(({ preUploaded = false }) => preUploaded === isStored),
    );
  });
  // The first count differs when a listed document has a kind that "documentTypes" leaves out, or
  // when a kind is named twice. Without this check the files would be paired with the wrong
  // entries.
  if (expected.length !== listed.length || expected.length !== files.length)
    return refuse(400, 'The files differ from the documents that are listed.');
  // The key is the listed entry itself, because two documents may share a name.
  const filed = new Map<(typeof listed)[number], StoredDocument>();
  for (const [index, entry] of expected.entries()) {
    const { name = '', type, preUploaded } = entry;
    const file = files[index];
    if (preUploaded) {
      // Name and kind must both match a document of this contract, and the part in its place must
      // be the empty text and not a file.
      const kept = stored.find((one) => one.name === name && one.document.type === type);
      if (!kept || file !== '') return refuse(400, `"${name}" was never uploaded.`);
      filed.set(entry, kept);
    } else {
      // The name has to agree too, which catches files that were sent in another order.
      if (!(file instanceof File) || file.name !== name)
        return refuse(400, `"${name}" is missing.`);
      const ombrelDocumentId = `doc-${detail.contractId}-${stored.length + index + 1}`;
      const data = Buffer.from(await file.arrayBuffer());
      filed.set(entry, {
        name,
        data,
        document: { ombrelDocumentId, name, title: name, type, size: data.length },
      });
    }
  }
  // Back to the order of the list, which can differ from the order of the files.
  return listed.flatMap((entry) => filed.get(entry) ?? []);
};

/** The contract with one stage of its form saved. */
export const withStage = async (
  before: WrittenContract,
  model: Model,
  files: readonly (File | string)[],
): Promise<WrittenContract> => {
  // Makes a new object and leaves the earlier contract as it was. Stages that pass no documents
  // keep the stored ones.
  const change = (changed: Partial<ContractDetail>, documents = before.documents) => ({
    detail: { ...before.detail, ...changed },
    documents,
  });
  switch (model.formStage) {
    case 'RELEVANT_CATEGORIES':
      return change(sectorsOf(model.sectors));
    case 'DETAIL': {
      const fields = needed(model, [
        'startDate',
        'endDate',
        'contractAmount',
        'rawLocation',
        'contractRequirements',
        'workDescription',
        'contractClassification',
      ]);
      return change({ ...fields, location: locate(fields.rawLocation ?? '') });
    }
    case 'DOCUMENTS': {
      // Checked before the files are read. The company name and the site address aren't among
      // these fields, so they may be absent.
      const fields = needed(model, ['gstNumber', 'contactName', 'contactNumber', 'contactEmail']);
      const documents = await fileDocuments(model, files, before);
      // The documents go to two places: the detail gets only their descriptions, and the second
      // argument keeps them with their content.
      return change(
        {
          ...fields,
          companyName: model.companyName,
          siteAddress: model.siteAddress,
          documents: documents.map(({ document }) => document),
          contactEnabled: true,
          workflowStatus: 'REVIEW',
        },
        documents,
      );
    }
    default:
      return refuse(400, 'There is no such "formStage".');
  }
};
