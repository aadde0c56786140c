/*
 * Starts the app at a given address and checks which screen comes up, what it asks the backend for
 * and where the way back leads. The addresses name records, lists, account screens and nothing at
 * all. Each test begins with a person who has not signed in; `restart` opens the address and gives
 * the page to go on with. One test puts another person into `app`, and afterEach closes whichever
 * is there last.
 */
import { openForPerson, type Person } from './support/openForPerson';

let app: Person;
beforeEach(async () => {
  app = await openForPerson();
});
afterEach(() => app.close());

/**
 * Asks the backend directly for one record and returns the named field of it, so that the
 * addresses are built from ids that exist. Fields in `body` win over the defaults, as they are
 * spread last. If nothing is found, reading the first record throws and ends the test.
 */
const idOf = async (path: string, field: string, body: object): Promise<string> => {
  const search = {
    tenderType: 'ACTIVE',
    pageNumber: 0,
    pageSize: 1,
    sort: 'RELEVANCE:DESC',
    ...body,
  };
  const reply = await app.ask(path, { method: 'POST', body: JSON.stringify(search) });
  const { data } = await reply.json();
  return data.tenderData.content[0][field];
};

test('the address of a record opens it in a fresh tab, and the way back leads home', async () => {
  const result = await idOf('/api/bidaward/v2', 'bidAwardId', {
    tenderEntity: 'GLOBAL_TENDER_RESULT',
  });
  const contract = await idOf('/api/v1/contract/search', 'contractId', {
    tenderEntity: 'CONTRACT',
  });
  for (const path of [
    `/global-tender-results/detail/${result}?utm_source=droid`,
    `/contracts/detail/${contract.toLowerCase()}`,
  ]) {
    const page = await app.restart(path);
    await page.getByRole('tab', { name: 'Overview', selected: true }).waitFor();
    // The address has to stay as it was given, with its query and the id in lower case.
    expect(page.url()).toContain(path);
    // Nothing came before this screen in the app, so the button has to lead to the home screen at
    // "/".
    await page.getByRole('button', { name: 'Go back' }).click();
    await page.getByRole('tab', { name: 'Indian Tenders', selected: true }).waitFor();
    await page.getByRole('listitem').first().waitFor();
    expect(new URL(page.url()).pathname).toBe('/');
  }
});

test('a link that asks for the documents does so once, also after a way through a list', async () => {
  const page = await app.restart('/tender/detail/100000001?action=download');
  const signIn = page.getByRole('textbox', { name: 'Mobile Number' });
  await signIn.waitFor();
  // Leaves the sign-in that the download asked for, and returns to the record.
  await page.goBack();
  await page.getByRole('link', { name: 'Nanded, Maharashtra', exact: true }).click();
  await page.getByRole('listitem').first().waitFor();
  await page.goBack();
  await page.getByRole('tab', { name: 'Documents' }).click();
  // The record has been shown a second time by now; had it asked for the documents again, the
  // sign-in would be back.
  expect(await signIn.count()).toBe(0);
});

test('the address of a list opens it, and its filters stay that the app has no editor for', async () => {
  const asked: string[] = [];
  // Listening on the context, not on a page, is possible before the restart and covers whichever
  // page comes out of it.
  app.context.on('request', (request) => {
    if (new URL(request.url()).pathname === '/api/tender/v2') asked.push(request.postData() ?? '');
  });
  const page = await app.restart('/goa-tenders/archived?filter=NEW_FILTER:x%20y&year=2024');
  await page.getByRole('listitem').filter({ hasText: ', Goa' }).first().waitFor();
  await page.getByText('2024', { exact: true }).first().waitFor();
  await page.getByRole('tab', { name: 'Active', exact: true }).click();
  await page.getByRole('listitem').filter({ hasText: ', Goa' }).first().waitFor();
  const filters = asked.map((body) => JSON.parse(body).filter);
  const filter = { LOCATION_STRING: ['Goa'], NEW_FILTER: ['x y'] };
  // The last two requests are those of the archived and the active list. Both carry the place from
  // the path and the unknown filter, with %20 read as a space, so changing the tab has dropped
  // neither.
  expect(filters.slice(-2)).toEqual([filter, filter]);
});

test('the address of an Indian list opens it abroad, too', async () => {
  // The person from beforeEach is closed by hand, because `app` is about to point to another one
  // and afterEach closes only that.
  await app.close();
  app = await openForPerson({ country: 'FRANCE' });
  const { page } = app;
  await page.getByRole('tab', { name: 'Tenders', exact: true, selected: true }).waitFor();
  for (const _launch of ['the country is known', 'it is asked for again']) {
    const opened = await app.restart('/goa-tenders/active');
    // What only users in India are offered goes once the country is known.
    await opened.getByRole('tab', { name: 'Indian Tenders', selected: true }).waitFor();
    await opened
      .getByRole('tab', { name: 'Tender Results', exact: true })
      .waitFor({ state: 'detached' });
    await opened.getByRole('listitem').filter({ hasText: ', Goa' }).first().waitFor();
    // Checked a second time because the tabs have changed since: losing some of them must not move
    // the selection.
    await opened.getByRole('tab', { name: 'Indian Tenders', selected: true }).waitFor();
    // Empties what the app has stored, so the second round starts without a known country.
    await opened.evaluate(() => localStorage.clear());
  }
});

test('a link that needs an account opens after the sign-in', async () => {
  const page = await app.restart('/account/change-mobile-number');
  // The screen comes before this answer, which the sign-in waits for, and stays.
  const COUNT = '/notification/unseen/count';
  await app.control({ path: COUNT, delayMs: 3000, times: 1 });
  // Set up before the sign-in, since the answer could otherwise pass unnoticed.
  const counted = page.waitForResponse((reply) => reply.url().includes(COUNT));
  await app.signInHere();
  await counted;
  await page.getByRole('heading', { name: 'Change Mobile Number' }).first().waitFor();
  expect(await page.getByRole('textbox').inputValue()).toBe('9800000001');
  // The person is signed in by now, so this address has to open without asking.
  await (await app.restart('/account/contracts'))
    .getByRole('tab', { name: 'Manage Contracts' })
    .waitFor();
});

test('an address that no screen knows ends on the home screen', async () => {
  // The first path ends in a broken percent sequence, on which decodeURIComponent throws; the
  // second, read as a URL, names another host; the third lacks the id of its record.
  for (const path of ['/nowhere/%E0%A4%A', '//evil.example/profile', '/tender/detail/']) {
    const page = await app.restart(path);
    await page.getByRole('listitem').first().waitFor();
    expect(new URL(page.url()).hostname).toBe('localhost');
  }
});
