/*
 * Checks single items from card to page: following, sharing, the search for a missing result, and
 * records with fields of the wrong kind. Every test starts signed in with a filled list. Several
 * then replace the server's answers through control, so that the page has known values to show.
 * The page is looked up at each use and not kept, because a restart can open another one.
 */
import type { ListRecord } from '../../App/tenders/records/listRecords';
import { type OpenApp, openApp } from '../support/openApp';

let app: OpenApp;

beforeEach(async () => {
  app = await openApp({ demoToken: 'demo' });
  await app.restartSignedIn();
  await button('Account').waitFor();
  await cards().first().waitFor();
});
afterEach(() => app.close());

/**
 * Takes the first page of the context and fails with a clear message if there is none.
 */
const page = () => {
  const [open] = app.context.pages();
  if (!open) throw new Error('No page is open');
  return open;
};
const button = (name: string) => page().getByRole('button', { name, exact: true });
const cards = () => page().getByRole('listitem');

test('a tender that is followed on its own page is still followed after a restart', async () => {
  const card = cards()
    .filter({ has: button('Follow') })
    .first();
  // Kept for after the restart, when the card has no Follow button to be found by.
  const text = (await card.getByRole('link').textContent()) ?? '';
  await card.getByRole('link').click();
  await button('Follow Tender').click();
  await button('Unfollow Tender').waitFor();

  await app.restart();
  const same = cards().filter({ hasText: text });
  await same.getByRole('button', { name: 'Followed', exact: true }).waitFor();
  await same.getByRole('link').click();
  await button('Unfollow Tender').waitFor();
});

test('what is shared of a tender', async () => {
  // Months count from 0, so day(31) is 31 January 2026. Six in the morning UTC is 11:30 in India,
  // the same date in both.
  const day = (date: number) => Date.UTC(2026, 0, date, 6);
  const tender: ListRecord = {
    tenderId: 't/1',
    tenderEntity: 'TENDER_LISTING',
    purchaserName: 'Roads & Buildings',
    location: { district: 'Pune', state: 'Maharashtra' },
    value: 2_700_000,
    postingDate: day(1),
    bidDeadLine: day(31),
  };
  // The details are replaced whichever tender is opened, so the first card will do.
  await app.control({ path: '/api/tender-listings/meta/', data: { tender } });
  await cards().first().getByRole('link').click();
  // Until the replaced details are in, the page shows the row's own values, and those would be
  // shared. The amount of 2,700,000 tells that they have come; here it is grouped as 27,00,000 and
  // in the shared text it is 27 Lac.
  await page().getByText('₹ 27,00,000').waitFor();
  await button('Share').click();
  // Compared as a whole, line breaks included. The slash of the id t/1 has to be written %2F, or
  // it would split the path of the link.
  expect(await page().getByRole('alertdialog').locator('p').textContent()).toBe(
    `View Roads & Buildings tender @Corvanite http://www.moxlet.test/tender/detail/t%2F1?utm_source=droid&utm_medium=app&utm_campaign=share&utm_content=share-tender

Location: Pune, Maharashtra
Tender Amount: ₹ 27 Lac
Opening Date: 01 Jan 2026
Closing Date: 31 Jan 2026
Get Corvanite- India’s platform to discover 10000+ business tenders/day from 7000+ State/Govt authorities. Download now https://moxlet.example/tender/android for free subscription`,
  );
  await page().keyboard.press('Escape');
  await page().getByRole('alertdialog').waitFor({ state: 'detached' });
  await button('Share').waitFor();
});

test('an archived tender says why it has no result, and shows the one that is found later', async () => {
  // Several lists may be loading, so the reply is picked by what its request posted. The wait
  // begins before the tab is pressed.
  const listed = page().waitForResponse((reply) =>
    Boolean(reply.request().postData()?.includes('"ARCHIVED"')),
  );
  await page().getByRole('tab', { name: 'Archived', exact: true }).click();
  const { data } = await (await listed).json();
  const tenders: readonly ListRecord[] = data.tenderData.content;
  // Asks for the details of the first eight tenders at once and notes which have an awardId. The
  // answers keep the order of the tenders, so the place of the first true is also the place of its
  // card. At least one of the eight must have one.
  const hasResult = await Promise.all(
    tenders.slice(0, 8).map(async ({ tenderId }) => {
      const reply = await app.ask(`/api/tender-listings/meta/${tenderId}`);
      return Boolean((await reply.json()).data.tender.awardId);
    }),
  );

  const message = 'The portal is closed for the night.';
  // Fails the first look for the result, and Look again then gets through.
  await app.control({ path: '/api/trackTenderStatusRequest', status: 503, message, times: 1 });
  await cards().nth(hasResult.indexOf(true)).getByRole('link').click();
  await page().getByText(message).waitFor();
  await button('Look again').click();
  await page().getByText('Looking for the result').waitFor();
  await page().getByText('Contract Period').waitFor();
});

test('records with fields of the wrong kind show what can be read of them', async () => {
  // Each field has a kind of value that the app does not expect: a number for a name, a text for a
  // list, a list for an object.
  const broken = {
    purchaserName: 108,
    displayPurchaserName: 108,
    sectorNames: 'Roads',
    location: [null, 'Pune'],
    secondaryLocations: {},
    documents: [null, 'plan.pdf'],
    updatedFields: { value: true },
    currency: ['INR'],
  };
  const tender = { ...broken, tenderId: 9, tenderDescription: 12, boqItems: ['one', null] };
  const result = { ...broken, bidAwardId: 'r1', resultStages: null, bidderDetails: 'none' };
  // A null stands beside the record, and the page number is a text. Neither may keep the record
  // from showing.
  const listOf = (record: object) => ({ tenderData: { content: [null, record], number: '0' } });
  // List and details are both replaced for either kind of record, so the broken fields are met on
  // the card and again on its page.
  await app.control({ path: 'POST /api/tender/v2', data: listOf(tender) });
  await app.control({ path: 'POST /api/bidaward/v2', data: listOf(result) });
  await app.control({ path: '/api/tender-listings/meta/9', data: { tender, seoInfo: [] } });
  await app.control({ path: '/api/bid-awards/v2/meta/r1', data: { tender: result, seoInfo: 5 } });
  await app.restart();
  for (const mode of ['Indian Tenders', 'Tender Results']) {
    await page().getByRole('tab', { name: mode, exact: true }).click();
    // The link's name must hold 108 and then Roads: the number is read as a text, and the single
    // text as a list of one.
    await cards()
      .getByRole('link', { name: /108.*Roads/ })
      .click();
    await page().getByRole('heading', { name: '108' }).waitFor();
    await button('Go back').click();
  }
});
