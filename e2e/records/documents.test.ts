/*
 * Downloads the documents of a tender, and watches the progress, the files that arrive and the
 * reasons given when none does. Rules sent through control make the server slow, broken or
 * refusing. openTender first asks the real list for a tender with the wanted number of documents,
 * then has the list answer with that one alone, so the tests can open the first row without
 * knowing the data.
 */
import { readFile } from 'node:fs/promises';
import type { ListRecord } from '../../App/tenders/records/listRecords';
import { openForPerson, type Person } from '../support/openForPerson';

let person: Person;

beforeEach(async () => {
  person = await openForPerson();
});
afterEach(() => person.close());

const LIST = '/api/tender/v2?searchBar=false';
/** The drawings take half a minute, all others a moment. */
const SLOW = { path: '/files/', bytesPerSecond: 10_000 };

/** Opens the page of a tender with so many documents, the first of the list. */
const openTender = async (documentCount: number) => {
  const { page, ask, control } = person;
  // Asked before the rule below is set, as the same path would otherwise give back the replaced
  // list.
  const reply = await ask(LIST, {
    method: 'POST',
    body: JSON.stringify({ tenderEntity: 'TENDER_LISTING', pageSize: 200 }),
  });
  const rows: readonly ListRecord[] = (await reply.json()).data.tenderData.content;
  // There must be a tender with exactly this many documents among the 200. With none the list
  // would be empty, and openFirst would wait in vain.
  const content = rows.filter((row) => row.documentCount === documentCount).slice(0, 1);
  await control({ path: `POST ${LIST}`, data: { tenderData: { content, totalElements: 1 } } });
  // The list on the screen is from before the rule, so the page has to ask again.
  await page.reload();
  await openFirst();
};

const openFirst = async () => {
  const { page } = person;
  await page.getByRole('listitem').first().getByRole('link').click();
  await page.getByRole('heading', { name: 'Documents' }).waitFor();
};

/**
 * path() waits until the download is finished, so the length is that of the whole file.
 */
const sizeOf = async (saved: Promise<{ path: () => Promise<string> }>) =>
  (await readFile(await (await saved).path())).length;

test('a download lets others pass, goes on while its page is closed, stops, starts again and opens', async () => {
  const { page, button, control, signIn, context } = person;
  await signIn('9800000001');
  // Six documents, of which three are behind the button "3 More".
  await openTender(6);
  await button('3 More').click();
  await control(SLOW);
  await button('Download Scanned Drawings').click();
  const plan = page.waitForEvent('download');
  await button('Download Site Plan').click();
  expect((await plan).suggestedFilename()).toBe('Site_Plan.dxf');
  const progress = page.getByRole('progressbar', { name: 'Downloading Scanned Drawings' });
  // The bar has a value only once the progress is known, so the download is under way when the
  // page is left.
  await progress.and(page.locator('[aria-valuenow]')).waitFor();

  await page.getByRole('button', { name: 'Go back' }).click();
  await openFirst();
  await button('3 More').click();
  await progress.waitFor();
  await button('Stop Scanned Drawings').click();
  await progress.waitFor({ state: 'detached' });

  // Takes back all rules, the slow files among them, so that the second download comes at full
  // speed.
  await person.ask('/_control', { method: 'DELETE' });
  // One click leads to both a saved file and a new page that shows it, so both waits begin before
  // it.
  const [drawings, viewer] = [page.waitForEvent('download'), context.waitForEvent('page')];
  await button('Download Scanned Drawings').click();
  expect(await sizeOf(drawings)).toBeGreaterThan(400_000);
  expect((await viewer).url()).toMatch(/^blob:/);
});

test('a signed-out user signs in on the way, and gets all documents', async () => {
  const { page, button } = person;
  await openTender(3);
  await button('Download All').first().click();
  // The press above leads to the sign-in, and the download follows from that without a second
  // press.
  const archive = page.waitForEvent('download');
  await person.signInHere();
  expect((await archive).suggestedFilename()).toMatch(/\.zip$/);
  expect(await sizeOf(archive)).toBeGreaterThan(3000);
  await page.getByText('File download successfully, no app associated').waitFor();
});

test('a document that does not come says why, and can be asked for again', async () => {
  const { page, button, control, signIn } = person;
  await signIn('9800000001');
  await openTender(3);
  const row = page.getByRole('listitem').filter({ has: button('Download Bill of Quantities') });
  const message = 'This document was withdrawn by the authority.';
  // The first two fail when the download is asked for, the other four when the file itself is
  // fetched. The second carries its error in the data, with no failing status set. Two cases with
  // the same text must not stand next to each other: the text of the first could still be showing
  // and would pass for that of the second.
  const refusals = [
    [{ path: '/documents/download/', status: 404, message }, message],
    [{ path: '/documents/download/', data: { status: 'ERROR' } }, /Not able to download/],
    [{ path: '/files/', breaksAfter: 1000, bytesPerSecond: 10_000 }, /connection was lost/],
    [{ path: '/files/', status: 403 }, /download the file again/],
    [{ path: '/files/', status: 503 }, /Not able to download/],
    [{ path: '/files/', body: 'not JSON' }, /download the file again/],
  ] as const;
  for (const [rule, text] of refusals) {
    // Each rule is used up by one press, so the next press meets the next rule and the last one
    // gets the file.
    await control({ ...rule, times: 1 });
    await button('Download Bill of Quantities').click();
    await row.getByText(text).waitFor();
  }
  const sheet = page.waitForEvent('download');
  await button('Download Bill of Quantities').click();
  expect((await sheet).suggestedFilename()).toBe('Bill_of_Quantities.xlsx');
});
