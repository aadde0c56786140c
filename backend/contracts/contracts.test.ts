/** @jest-environment node */
import type { ListRecord } from '../../App/tenders/records/listRecords';
import { DEMO } from '../accounts/seededAccounts';
import { asker } from '../askBackend';
import { createBackend } from '../createBackend';

/**
 * A variable, so that a test can move the backend's clock forward without waiting. Months count
 * from 0, which makes this the 15th of June at noon.
 */
let now = new Date(2026, 5, 15, 12).getTime();
const OWNER = 'demo-session';
const backend = createBackend({ demoToken: OWNER, now: () => now });
const DAY = 24 * 60 * 60 * 1000;

/**
 * Joins the shapes of several replies in one type; a given reply has only the fields that its
 * address sends.
 */
interface Payload extends ListRecord {
  readonly contract: ListRecord;
  readonly tenderData: { readonly content: readonly ListRecord[] };
  readonly data: string;
}
const ask = (method: string, path: string, body?: unknown, token = OWNER) =>
  asker<Payload>(backend)(method, path, body, token);

/** Sends a stage as the app does; a text stands for a file, nothing for one that is stored. */
const update = async (model: object, files: readonly (readonly [string, string] | null)[] = []) => {
  // The helper for JSON requests can't be used here, since it would turn the form into JSON text.
  // No content type is set either, because the platform must write it with the boundary of the
  // form.
  const form = new FormData();
  // Files are matched by their position, so a stored document still needs an empty part to hold
  // its place.
  for (const file of files)
    if (file) form.append('file', new File([file[1]], file[0]));
    else form.append('file', '');
  form.append('model', JSON.stringify(model));
  const response = await backend.request('/api/v1/contract/update', {
    method: 'POST',
    headers: { 'X-QDX-TOKEN': OWNER },
    body: form,
  });
  return response.json();
};

/**
 * With an empty token the header is left out, so this is the list as somebody without a session
 * sees it.
 */
const publicList = async () => {
  const { data } = await ask('POST', '/api/v1/contract/search', { tenderEntity: 'CONTRACT' }, '');
  return data.tenderData.content;
};

const CONTACT = {
  gstNumber: '27ABCDE1234F1Z5',
  companyName: 'Kulkarni Infra Projects',
  contactName: 'Asha',
  contactNumber: '9800000001',
  contactEmail: 'asha@example.com',
};

test('a contract is written in stages, reviewed, and then found by everybody', async () => {
  const { data: draft } = await ask('POST', '/api/v1/contract/create', { sectors: ['Roads'] });
  const { contractId } = draft;
  const detail = {
    contractId,
    formStage: 'DETAIL',
    startDate: now,
    endDate: now + 30 * DAY,
    contractAmount: '250000',
    rawLocation: 'Pune',
    contractRequirements: [{ labourSkill: 'Mason', expectedLabour: '1-10' }],
    workDescription: '<p>Masons wanted</p>',
    contractClassification: 'LABOUR',
  };
  // The empty town is refused and nothing is saved. The same stage with a town passes, and its
  // amount, sent as a text, comes back as a number.
  expect(await update({ ...detail, rawLocation: '' })).toMatchObject({ success: false });
  expect(await update(detail)).toMatchObject({ data: { contractAmount: 250000 } });
  expect((await publicList()).map((row) => row.contractId)).not.toContain(contractId);

  // Both files have the same name, so only the kind tells them apart. The model lists the EOI
  // first, but the files go in the order of "documentTypes", the BOQ first.
  const a = { name: 'a.xls', type: 'BOQ', size: 1 };
  const b = { name: 'a.xls', type: 'EOI', size: 1 };
  const last = { contractId, formStage: 'DOCUMENTS', documentTypes: 'BOQ, EOI, ', ...CONTACT };
  await update({ ...last, documents: [b, a] }, [
    ['a.xls', 'bill'],
    ['a.xls', 'interest'],
  ]);

  // One that is stored already, and a new one of the kind before it.
  const c = { name: 'c.xls', type: 'BOQ', size: 1 };
  // The BOQ is expected first, so an empty part in that place is refused. Once the two parts are
  // swapped the update passes, and the reply lists the documents in the order of the model, the
  // EOI first.
  const kept = { ...b, preUploaded: true };
  const unordered = await update({ ...last, documents: [kept, c] }, [null, ['c.xls', 'new']]);
  expect(unordered.success).toBe(false);
  const { data } = await update({ ...last, documents: [kept, c] }, [['c.xls', 'new'], null]);
  expect(data).toMatchObject({
    workflowStatus: 'REVIEW',
    documents: [{ type: 'EOI' }, { name: 'c.xls' }],
  });

  // A review takes 5 seconds, so 10 are enough for the contract to be published at the next look.
  now += 10_000;
  expect((await publicList())[0]).toMatchObject({ contractId, documentCount: 2 });
  const documentId = data.documents[0].ombrelDocumentId;
  const path = `/api/documents/download?entityId=${contractId}&ombrelDocumentId=${documentId}`;
  // The text "interest" shows that the EOI kept its own content through the second update, and not
  // that of the BOQ with the same name.
  const { data: link } = await ask('GET', path);
  expect(await (await backend.request(link.data)).text()).toBe('interest');
});

test('the contract of another account can be read, not changed', async () => {
  // Reading is open to this account, but the update must fail although the model itself is a valid
  // stage.
  const other = (await publicList()).find(({ accountId }) => accountId !== DEMO.accountId);
  const contractId = other?.contractId;
  const { data } = await ask('GET', `/api/v1/contract/meta/${contractId}`);
  expect(data.contract).toMatchObject({ contractId });
  const model = { contractId, formStage: 'RELEVANT_CATEGORIES', sectors: ['Mine'] };
  expect(await update(model)).toMatchObject({ success: false });
});
