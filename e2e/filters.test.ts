/*
 * Drives the filter sheet of the tender lists: filters are chosen, applied and taken away again by
 * mouse, keyboard or typed text. The small helpers find rows, checkboxes, tabs and chips by their
 * accessible names, in the sheet or on the page behind it. They read `page` when called, and it is
 * set anew before each test, so they work only inside one. The first test compares what the list
 * loads with its own filtering of the backend's open tenders; the others follow single filters and
 * their chips.
 */
import type { Page, Response } from 'playwright-core';
import type { ListRecord } from '../App/tenders/records/listRecords';
import { openForPerson, type Person } from './support/openForPerson';
import { scrollUntil } from './support/scrollList';
import { until } from './support/until';

let person: Person;
let page: Page;

beforeEach(async () => {
  person = await openForPerson();
  page = person.page;
  await page.getByRole('listitem').first().waitFor();
});
afterEach(() => person.close());

const openFilters = () => page.getByRole('button', { name: /^Filters & Sort/ }).click();
const sheet = () => page.getByRole('dialog', { name: 'Filters & Sort' });
const row = (name: string) => sheet().getByRole('button', { name });
const tick = (name: string) => sheet().getByRole('checkbox', { name, exact: true }).click();
/**
 * Works only from the screen of a single filter, as it takes one step back to reach the button
 * that closes the sheet. The last wait keeps later steps from meeting a sheet that is still there.
 */
const leave = async () => {
  await row('Back').click();
  await row('View Tenders').click();
  await sheet().waitFor({ state: 'detached' });
};
const tab = (name: string) => page.getByRole('tab', { name, exact: true });
const chip = (name: string) => page.getByRole('button', { name: `Remove ${name}`, exact: true });

interface ListReply {
  readonly data: {
    readonly tenderData: { readonly content: readonly ListRecord[]; readonly last: boolean };
  };
}

const pageOf = async (reply: Response): Promise<ListReply['data']['tenderData']> =>
  ((await reply.json()) as ListReply).data.tenderData;

const isListReply = (reply: Response): boolean =>
  reply.url().includes('/api/tender/v2') && reply.request().method() === 'POST';

/** Every open tender of the backend, past the app. */
const allTenders = async (): Promise<readonly ListRecord[]> => {
  // The comparison below holds only while the open tenders fit into this one page, since `last` is
  // not looked at here.
  const body = { tenderEntity: 'TENDER_LISTING', tenderType: 'ACTIVE', pageSize: 20_000 };
  const reply = await person.ask('/api/tender/v2', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });
  return ((await reply.json()) as ListReply).data.tenderData.content;
};

const STATES = ['Maharashtra', 'Uttar Pradesh', 'Tamil Nadu'];
const CATEGORY = 'Electrical';
const TYPES = ['Goods', 'Works'];
const SOURCES = ['GEM', 'Eprocure', 'IREPS'];

test('ten values of five kinds show the records that match, to the last page', async () => {
  await openFilters();
  await row('State').click();
  for (const name of STATES) await tick(name);
  await row('Back').click();
  await row('Tender Amount').click();
  await sheet().getByRole('textbox', { name: 'Minimum' }).fill('1000000');
  // The amounts on offer leave the second field free.
  await sheet().getByRole('menuitem', { name: '10 Lakh' }).waitFor();
  // The click is a check in itself: Playwright waits until the field can receive it, so a menu
  // lying over the field would end the test. Nothing is typed, which leaves the amount with a
  // lower bound only.
  await sheet().getByRole('textbox', { name: 'Maximum' }).click();
  await row('Back').click();
  await row('Category').click();
  await tick(CATEGORY);
  await row('Back').click();
  await row('More Filters').click();
  await row('Procurement Type').click();
  for (const name of TYPES) await tick(name);
  // Both kinds are reached from More Filters with no step back between them.
  await row('Procurement Source').click();
  for (const name of SOURCES) await tick(name);

  const replies: Response[] = [];
  // Listening starts just before the filters are applied: later, the first reply could be missed,
  // and earlier, replies for the unfiltered list could be counted.
  page.on('response', (reply) => {
    if (isListReply(reply)) replies.push(reply);
  });
  // The button counts kinds, not values: 3 states, 1 amount, 1 category, 2 types and 3 sources are
  // ten values, but five kinds.
  await row('Apply Now (5)').click();
  await sheet().waitFor({ state: 'detached' });
  await until(async () => replies.length > 0);
  const shown: ListRecord[] = [];
  // An array's iterator sees what is added while it runs, so the loop also reaches replies that
  // scrolling brings. After the reply at index 0, unless it is the last page, the list is scrolled
  // until there are 2 replies, and so on; the last page adds none, which ends the loop.
  for (const [index, reply] of replies.entries()) {
    const { content, last } = await pageOf(reply);
    shown.push(...content);
    if (!last) await scrollUntil(page, async () => replies.length > index + 1);
  }

  // Upper and lower case count as the same, and a missing text matches nothing.
  const isIn = (list: readonly string[], text?: string | null) =>
    list.some((name) => name.toUpperCase() === text?.toUpperCase());
  // Within a kind one matching value is enough, but all five kinds must match. A secondary
  // location counts as much as the first, and a tender without an amount counts as 0, so it drops
  // out.
  const expected = (await allTenders()).filter(
    ({ location, secondaryLocations, value, sectorNames, typeOfContract, procurementSource }) =>
      [location, ...(secondaryLocations ?? [])].some((place) => isIn(STATES, place?.state)) &&
      Number(value ?? 0) >= 1_000_000 &&
      isIn(sectorNames ?? [], CATEGORY) &&
      isIn(TYPES, typeOfContract) &&
      isIn(SOURCES, procurementSource),
  );
  // Sorting takes the order out of the comparison but keeps duplicates, so a record that was
  // loaded twice makes it fail.
  const ids = (records: readonly ListRecord[]) => records.map(({ tenderId }) => tenderId).sort();
  // Two empty lists would be equal as well; this floor makes sure that there is something to
  // compare.
  expect(expected.length).toBeGreaterThan(40);
  expect(ids(shown)).toEqual(ids(expected));
});

test('an amount stands as it is typed until its field is left, however fast that is', async () => {
  await openFilters();
  await row('Tender Amount').click();
  const minimum = sheet().getByRole('textbox', { name: 'Minimum' });
  await minimum.focus();
  await page.keyboard.type('1,23,45,678');
  // Home and ArrowRight put the caret behind the first 1, where 0 makes it 10,23,45,678; End and 9
  // then add the last digit. Regrouping the commas or moving the caret between two keys would give
  // another text.
  for (const key of ['Home', 'ArrowRight', '0', 'End', '9']) await minimum.press(key);
  expect(await minimum.inputValue()).toBe('10,23,45,6789');
  // 1,023,456,789 divided by 10,000,000 is 102.3456789, so the amount is cut after two decimals,
  // not rounded to 102.35.
  await sheet().getByText('102.34 Cr').waitFor();
  await minimum.blur();
  expect(await minimum.inputValue()).toBe('1023456789');
});

test('all categories come, page by page, also after one that failed', async () => {
  // The fault is used up by one request, so the retry below gets through. It has to be set before
  // the sheet asks for its categories.
  await person.control({ path: '*Criteria=CATEGORIES*pageNumber=1', times: 1, status: 503 });
  await openFilters();
  await row('Category').click();
  await row('Try again').click();
  const category = (name: string) => sheet().getByRole('checkbox', { name, exact: true });
  await category('Water and Sanitation').waitFor();
  await sheet().getByRole('progressbar').waitFor({ state: 'detached' });
  await row('Categories in Water and Sanitation').click();
  await category('Water Supply').waitFor();
});

test.each([
  ['Indian Tenders', 'Closing Date - Ascending', 'City', 'Mumbai'],
  ['Tender Results', 'Contract Amount - Highest First', 'Category', 'Plantation'],
  ['Global Tenders', 'Tender Amount - Lowest First', 'Country', 'Ethiopia'],
  ['Global Tender Results', 'Contract Date - Descending', 'Country', 'Egypt'],
])(
  '%s: what is chosen has a chip, which takes it away again',
  async (mode, sort, filter, value) => {
    await tab(mode).click();
    await page.getByRole('listitem').first().waitFor();
    await openFilters();
    await row('Sort By').click();
    await sheet().getByRole('radio', { name: sort }).click();
    await row('Back').click();
    await row(filter).click();
    await sheet()
      .getByRole('textbox', { name: /^Search/ })
      .fill(value);
    await tick(value);
    await leave();
    await chip(sort).click();
    await chip(sort).waitFor({ state: 'detached' });
    await chip(value).click();
    await chip(value).waitFor({ state: 'detached' });
    // The sort order and the filter are both gone, so the count has to be back at zero.
    await page.getByRole('button', { name: 'Filters & Sort (0)' }).waitFor();
  },
);

test('a mouse takes its time, and hits what lies below the suggestions', async () => {
  await openFilters();
  await row('Keyword').click();
  const field = sheet().getByRole('textbox', { name: 'Search Keyword' });
  await field.fill('pump');
  await row('Add').click();
  await field.click();
  await sheet().getByRole('menuitem').first().waitFor();
  // The button is held down for 600 ms while the suggestions are open. If the layout moved in that
  // time, the release would miss the button and nothing would be removed.
  await row('Remove pump').click({ delay: 600 });
  await row('Remove pump').waitFor({ state: 'detached' });
});

test('a keyword that was typed stays while another one is excluded', async () => {
  await openFilters();
  await row('Keyword').click();
  await sheet().getByRole('textbox', { name: 'Search Keyword' }).fill('road');
  await sheet().getByRole('textbox', { name: 'Search Exclude Keyword' }).fill('bridge');
  // Add was not pressed for either keyword, so applying has to take up what still stands in the
  // two fields.
  await row('Apply Now').click();
  await chip('road').waitFor();
  await chip('-bridge').waitFor();
});

test('a keyboard sets a filter', async () => {
  await person.tabTo('Filters & Sort (0)');
  await page.keyboard.press('Enter');
  await person.tabTo('State');
  await page.keyboard.press('Enter');
  // The options have to be there before the Tab key can reach one of them.
  await sheet().getByRole('checkbox').first().waitFor();
  await person.tabTo('Maharashtra');
  await page.keyboard.press('Space');
  await person.tabTo('Apply Now (1)');
  await page.keyboard.press('Enter');
  await chip('Maharashtra').waitFor();
});
