/** @jest-environment node */
import type { TextMap } from '../App/core/textMap';
import type { ListRecord } from '../App/tenders/records/listRecords';
import { getEffectiveId } from '../App/tenders/records/recordHelpers';
import type { ContractResponder } from '../App/tenders/records/recordParts';
import { asker } from './askBackend';
import { createBackend } from './createBackend';

const NOW = new Date(2026, 5, 15, 12).getTime();
const TOKEN = 'demo-session';

let now: number;
/**
 * Collects what the backend says aloud, such as one-time passwords and mails, so that tests can
 * read them back.
 */
let said: string[];
let backend: ReturnType<typeof createBackend>;

beforeEach(() => {
  now = NOW;
  said = [];
  backend = createBackend({ demoToken: TOKEN, now: () => now, say: (text) => said.push(text) });
  // The backend reads the time through a closure over this variable, so its clock now stands one
  // second after its creation.
  now += 1000;
});

/**
 * Uses the demo session unless a token is given. An empty string is no missing argument, so signIn
 * can pass one to ask without a session.
 */
const ask = <Payload>(method: string, path: string, body?: unknown, token: string = TOKEN) =>
  asker<Payload>(backend)(method, path, body, token);

/**
 * Asks for a one-time password, reads it from the last six characters of the latest message and
 * trades it for a token. Nothing else may be said between the two requests, or the wrong message
 * would be read.
 */
const signIn = async (mobile: string) => {
  const person = { mobile, countryCode: '+91' };
  await ask('POST', '/api/app/v1/otp', person, '');
  const otp = said.at(-1)?.slice(-6);
  const login = await ask<{ token: string }>(
    'POST',
    '/api/v2/login/otplogin',
    { ...person, otp },
    '',
  );
  return login.data.token;
};

/**
 * Indian and global records share an address, so the entity in the body or in the detail address
 * tells them apart.
 */
const LISTS = {
  TENDER_LISTING: '/api/tender/v2',
  GLOBAL_TENDER: '/api/tender/v2',
  TENDER_RESULT: '/api/bidaward/v2',
  GLOBAL_TENDER_RESULT: '/api/bidaward/v2',
  CONTRACT: '/api/v1/contract/search',
};
type Entity = keyof typeof LISTS;

/**
 * The request is spread last, so a test can override the entity and the page size. Without a page
 * number the first page comes, here with up to 200 rows.
 */
const rowsOf = async (tenderEntity: Entity, request: object = {}, path = LISTS[tenderEntity]) => {
  const { data } = await ask<{ tenderData: { content: readonly ListRecord[] } }>('POST', path, {
    tenderEntity,
    pageSize: 200,
    ...request,
  });
  return data.tenderData.content;
};

const DETAILS = {
  TENDER_LISTING: '/api/tender-listings/meta',
  GLOBAL_TENDER: '/api/tender-listings/meta',
  TENDER_RESULT: '/api/bid-awards/v2/meta',
  GLOBAL_TENDER_RESULT: '/api/bid-awards/v2/meta',
  CONTRACT: '/api/v1/contract/meta',
};
const detailOf = async (entity: Entity, id: string) =>
  (await ask<{ tender: ListRecord }>('GET', `${DETAILS[entity]}/${id}?matchMaking=false`)).data
    .tender;

const idOf = (row?: ListRecord) => getEffectiveId(row) ?? '';

test.each<[Entity, readonly (keyof ListRecord)[]]>([
  ['TENDER_LISTING', ['purchaser', 'boqItems', 'contactPersonInfoDto', 'internalTenderId']],
  ['GLOBAL_TENDER', ['purchaser', 'evaluationCriteria', 'mfa', 'emdInUsd']],
  ['TENDER_RESULT', ['purchaser', 'sectors', 'bidderDetails', 'resultStages', 'sourceTenderId']],
  ['GLOBAL_TENDER_RESULT', ['purchaser', 'bidderDetails', 'currency']],
  ['CONTRACT', ['sectors', 'contractRequirements', 'contactName', 'contactCount', 'siteAddress']],
])('the details of a %s keep what its row says, and add to it', async (entity, fields) => {
  // Gathers the expected fields that turn up in at least one of the first 30 records; a single
  // record need not have them all.
  const found = new Set<string>();
  for (const row of (await rowsOf(entity)).slice(0, 30)) {
    const detail = await detailOf(entity, idOf(row));
    const shown = ({ tenderDescription, contractAmount, saved }: ListRecord) => [
      tenderDescription,
      contractAmount,
      saved,
    ];
    // A list row and its details are read by separate requests, and these three values must not
    // differ between them.
    expect(shown(detail)).toEqual(shown(row));
    expect(detail.documents).toHaveLength(row.documentCount ?? 0);
    for (const field of fields) if (detail[field]) found.add(field);
  }
  // Both sides are sorted because the set keeps the order in which fields were found.
  expect([...found].sort()).toEqual([...fields].sort());
});

// The last column gives the expected length of each named list in the details. An empty object
// checks only that exactly one record is found and that its details can be read.
test.each<[Entity, string, string, object]>([
  ['TENDER_LISTING', 'ACTIVE', 'everything', { boqItems: 12, tenderChangeTimelineList: 25 }],
  ['TENDER_LISTING', 'ACTIVE', 'huge bill', { boqItems: 2000, documents: 2 }],
  ['TENDER_LISTING', 'ARCHIVED', 'awarded', { documents: 3 }],
  ['GLOBAL_TENDER', 'ACTIVE', 'everything', { documents: 9, packageSummaries: 6 }],
  ['TENDER_RESULT', 'ACTIVE', 'awarded', { bidderDetails: 40 }],
  ['GLOBAL_TENDER_RESULT', 'ACTIVE', 'awarded', { bidderDetails: 40 }],
  ['CONTRACT', 'ACTIVE', 'everything', { secondaryLocations: 0 }],
  ['CONTRACT', 'ACTIVE', 'title only', {}],
  ['TENDER_RESULT', 'ACTIVE', 'title only', {}],
])('a %s in %s is found as the "specimen %s"', async (entity, tenderType, words, sizes) => {
  const filter = { KEYWORD: [`specimen ${words}`] };
  const rows = await rowsOf(entity, { tenderType, year: 2026, filter });
  expect(rows).toHaveLength(1);
  const detail: TextMap<unknown> = await detailOf(entity, idOf(rows[0]));
  // Object() turns a missing list into an empty object without a length, so the expected 0 for
  // secondaryLocations demands a real, empty list instead of an absent one.
  const lengths = Object.keys(sizes).map((key) => [key, Object(detail[key]).length]);
  expect(Object.fromEntries(lengths)).toEqual(sizes);
});

test.each<[Entity, string]>([
  ['TENDER_LISTING', 'saved-tenders/v2/'],
  ['GLOBAL_TENDER', 'saved-tenders/v2/'],
  ['TENDER_RESULT', 'userEntityActivity/'],
  ['GLOBAL_TENDER_RESULT', 'userEntityActivity/'],
  ['CONTRACT', 'userEntityActivity/'],
])('a followed %s stands first in its list until it is unfollowed', async (entity, path) => {
  // Starts from a record that isn't saved yet, so that its place at the head of the list can only
  // come from the request below.
  const id = idOf((await rowsOf(entity)).find(({ saved }) => !saved));
  const follow = (add: boolean) =>
    ask('POST', `/api/v1/user-preference/${path}${id}?tenderEntity=${entity}&add=${add}`);
  const followed = { tenderType: 'FOLLOWED' };
  await follow(true);
  expect((await rowsOf(entity, followed))[0]).toMatchObject({ saved: true });
  expect(idOf((await rowsOf(entity, followed))[0])).toBe(id);
  await follow(false);
  // Compares ids of the whole page, as other followed records may remain in the list.
  expect((await rowsOf(entity, followed)).map(idOf)).not.toContain(id);
});

test('a note follows its tender, and comes back with it', async () => {
  // The tender must not be saved beforehand; otherwise "saved" at the end would not show that the
  // note followed it.
  const id = idOf((await rowsOf('TENDER_LISTING')).find(({ saved }) => !saved));
  // A note of blanks only is refused.
  expect((await ask('POST', '/api/v1/userNote', { tenderId: id, remarks: ' ' })).success).toBe(
    false,
  );
  await ask('POST', '/api/v1/userNote', { tenderId: id, remarks: 'Ask Ravi' });
  const note = { tenderId: id, remarks: 'Ask Ravi' };
  expect(await detailOf('TENDER_LISTING', id)).toMatchObject({ userNote: note, saved: true });
});

test('the result of a closed tender is looked for a while; some have none', async () => {
  const closed = await rowsOf('TENDER_LISTING', { tenderType: 'ARCHIVED', year: 2026 });
  const outcomes = new Set<string>();
  // Up to 60 tenders are tried so that both outcomes turn up; a single one settles as either
  // COMPLETED or FAILED.
  for (const { tenderId } of closed.slice(0, 60)) {
    const request = await ask<{ second: string }>(
      'GET',
      `/api/requestTenderStatus?tenderId=${tenderId}&bidAwardId=`,
    );
    const states = [];
    // Polls run one after another, since the answer depends on how often was asked: three times
    // PENDING, then the outcome.
    for (let polls = 0; polls < 4; polls += 1) {
      const path = `/api/trackTenderStatusRequest?requestId=${request.data.second}`;
      states.push((await ask('GET', path)).meta.requestStatus);
    }
    expect(states.slice(0, 3)).toEqual(['PENDING', 'PENDING', 'PENDING']);
    outcomes.add(String(states[3]));
  }
  expect(outcomes).toEqual(new Set(['COMPLETED', 'FAILED']));
});

describe('documents', () => {
  // With a document's id in the path the link is for that document, with the tender's id alone for
  // the archive of all.
  const linkTo = (path: string) =>
    ask<{ status: string; data?: string }>(
      'GET',
      `/api/tender-listing/v4/documents/download/${path}`,
    );

  test('each opens from its link, and all of them as one archive', async () => {
    // The count picks a tender whose archive is ready at once; the tests below use larger ones
    // that have to wait or come by mail.
    const row = (await rowsOf('TENDER_LISTING')).find(({ documentCount }) => documentCount === 4);
    const { documents = [] } = await detailOf('TENDER_LISTING', idOf(row));
    const starts = [];
    for (const { ombrelDocumentId, size } of documents) {
      const { data } = await linkTo(`${idOf(row)}/${ombrelDocumentId}?tenderEntity=TENDER_LISTING`);
      const file = await (await backend.request(data.data ?? '')).text();
      starts.push(file.slice(0, 4));
      expect(size).toBeGreaterThan(100);
    }
    // The first four characters tell the format: "%PDF" for a PDF, and "PK" with the bytes 3 and 4
    // for a ZIP package.
    expect(starts).toEqual(['%PDF', 'PK\x03\x04', '%PDF', '%PDF']);

    const { data } = await linkTo(idOf(row));
    expect(new URL(data.data ?? '').pathname).toMatch(/\.zip$/);
    const archive = await (await backend.request(data.data ?? '')).text();
    // A ZIP keeps the names of its entries uncompressed, so they can be found in the raw text.
    for (const { name } of documents) expect(archive).toContain(name);
    // Swaps the last character of the link, a "0" for "1" and another for "0", so that the link
    // differs in one place and must be answered with 400.
    const forged = data.data?.replace(/.$/, (digit) => (digit === '0' ? '1' : '0')) ?? '';
    expect((await backend.request(forged)).status).toBe(400);
    // Downloading has also put the tender at the head of the account's DOWNLOADED list.
    expect(idOf((await rowsOf('TENDER_LISTING', { tenderType: 'DOWNLOADED' }))[0])).toBe(idOf(row));
  });

  test('some archives are ready only after a while', async () => {
    const row = (await rowsOf('TENDER_LISTING')).find(({ documentCount }) => documentCount === 6);
    const states = [];
    // Each request moves the archive on, so they are awaited in turn: the third one gets the link.
    for (let times = 0; times < 3; times += 1) states.push((await linkTo(idOf(row))).data.status);
    expect(states).toEqual(['PENDING', 'PENDING', 'SUCCESS']);
  });

  test('an archive of many comes by mail', async () => {
    // A row without a count is taken as having no documents.
    const row = (await rowsOf('TENDER_LISTING')).find(({ documentCount = 0 }) => documentCount > 7);
    expect((await linkTo(idOf(row))).data).toEqual({ status: 'ACCEPTED' });
    expect(said.at(-1)).toMatch(/Mail to asha\.kulkarni@example\.com.*\n.*\.zip\?/);
  });
});

test('mail goes to a verified address only', async () => {
  // Signing in with another number gives an account whose address isn't verified yet, so the first
  // mail is refused.
  const token = await signIn('9800000002');
  const [row] = await rowsOf('TENDER_LISTING');
  const email = () => ask('POST', '/api/tender-listings/v2/email', { tenderId: idOf(row) }, token);
  expect((await email()).errorMessage).toBe('EMAIL_ID_NOT_VERIFIED');

  const address = 'ravi@example.com';
  await ask('POST', '/api/v1/user/send/verification/link', { email: address }, token);
  // Opens the link found in the latest message, as the user would from the mail. Only after this
  // does the same request for a mail succeed.
  await backend.request(said.at(-1)?.match(/http\S+/)?.[0] ?? '');
  expect((await email()).data).toEqual({ email: address });
  expect(said.at(-1)).toContain(row?.tenderDescription);

  // Goes out with the demo session again, as no token is passed, and asks for a whole list instead
  // of one tender.
  const list = { tenderEntity: 'TENDER_RESULT', tenderType: 'SAVED', sort: 'RELEVANCE:DESC' };
  expect((await ask('POST', '/api/bid-awards/v2/multiple-email', list)).success).toBe(true);
});

test('the owner of a contract sees who answered it', async () => {
  // This address lists the contracts of the account that asks, here the demo account; the answers
  // below come from a second one.
  const [own] = await rowsOf('CONTRACT', {}, '/api/v1/contract/search/user');
  const token = await signIn('9800000002');
  const contact = { contractId: own?.contractId, contactName: 'Ravi', contactNumber: '9800000002' };
  // Read before the answers, since the contract may already have some; the counts are compared
  // with these.
  const before = await detailOf('CONTRACT', idOf(own));
  await ask(
    'POST',
    '/api/v1/contract/interest',
    { ...contact, isInterest: true, accountId: 40010002 },
    token,
  );
  await ask('POST', '/api/v1/contract/contact', contact, token);

  const after = await detailOf('CONTRACT', idOf(own));
  // Each kind of answer must put the newcomer first in its list, and raise its count by exactly
  // one in step with the list's length.
  for (const [path, count, earlier] of [
    ['contacts', after.contactCount, before.contactCount],
    ['interests', after.interestCount, before.interestCount],
  ] as const) {
    const { data } = await ask<{ content: readonly ContractResponder[] }>(
      'GET',
      `/api/v1/contract/${path}/${own?.contractId}`,
    );
    expect(data.content[0]?.contactName).toBe('Ravi');
    expect(data.content).toHaveLength(count ?? 0);
    expect(count).toBe((earlier ?? 0) + 1);
  }
  const path = `/api/v1/contract/interests/${own?.contractId}`;
  // The second account doesn't own the contract, so the same address answers it with 404.
  expect((await ask('GET', path, undefined, token)).status).toBe(404);
});
