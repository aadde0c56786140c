/*
 * Opens indexes from the menu, such as those of states or cities, and follows their entries to the
 * lists behind them. The tests compare the counts they give, make their data fail or other answers
 * late, and go through them by keyboard, by the way back and by search. They share openIndex,
 * which ends once the index shows its heading.
 */
import { openForPerson, type Person } from './support/openForPerson';

let person: Person;

beforeEach(async () => {
  person = await openForPerson();
  await person.page.getByRole('listitem').first().waitFor();
});
afterEach(() => person.close());

/**
 * The page is the person's own unless the caller hands in another: after a restart, `{ ...person,
 * page }` passes on the new one.
 */
const openIndex = async (group: string, entry: string, { page } = person) => {
  await page.getByRole('button', { name: 'Menu' }).click();
  const entries = page.getByRole('group', { name: group, exact: true });
  await entries.getByRole('link', { name: entry }).click();
  await page.getByRole('heading', { name: /^All .* by / }).waitFor();
};

test('an index says how long the lists are that it opens', async () => {
  const { page } = person;
  for (const [group, entry] of [
    ['Indian Tenders', 'By States'],
    ['Indian Tenders', 'By Cities'],
    ['Tender Results', 'By Authorities'],
    ['Global Tenders', 'By Countries'],
    ['Global Tenders', 'By MFA'],
    ['Global Tender Results', 'By Political Regions'],
    ['Indian Tenders', 'By Keywords'],
  ] as const) {
    await openIndex(group, entry);
    // Takes the second entry that shows a count, since nth counts from 0.
    const value = page.getByRole('link', { name: / \(\d+\sTender/ }).nth(1);
    // An entry without a number gives NaN, which no list shows, so the wait below fails instead of
    // passing by chance.
    const count = Number(/\((\d+)/.exec((await value.textContent()) ?? '')?.[1]);
    await value.click();
    const counted = group.endsWith('Results') ? 'results' : 'active tenders';
    // The list writes its count with Indian grouping, so 123456 is looked for as 1,23,456.
    const shown = page.getByText(`${count.toLocaleString('en-IN')} ${counted}`);
    // Screens opened earlier in this loop may still be in the document, so only visible text
    // counts.
    await shown.filter({ visible: true }).waitFor();
  }
});

test('an index that could not be loaded comes when it is asked for again', async () => {
  const path = 'api/v1/aggregations/letterWiseData';
  // No number of times is given, so the fault stays until the DELETE below lifts it; the first Try
  // again after that must succeed.
  await person.control({ path, status: 503, message: 'Down for maintenance' });
  const page = await person.restart();
  await openIndex('Indian Tenders', 'By States', { ...person, page });
  await page.getByText('Down for maintenance').waitFor();
  await person.ask('/_control', { method: 'DELETE' });
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.getByRole('link', { name: /^Goa/ }).waitFor();
});

test('an index comes at once while the answer to something else is long in coming', async () => {
  await person.control({ path: '/api/internal/address', delayMs: 40_000 });
  // The restart makes the app ask again with the delay in place. An index that waited for that
  // answer would be forty seconds late.
  const page = await person.restart();
  await openIndex('Indian Tenders', 'By States', { ...person, page });
  await page.getByRole('link', { name: /^Goa/ }).waitFor();
});

test('the keyboard alone leads through an index to a record', async () => {
  const { page, tabTo } = person;
  for (const name of ['Menu', 'By States']) {
    await tabTo(name);
    await page.keyboard.press('Enter');
  }
  await page.getByRole('link', { name: /^Goa/ }).focus();
  await page.keyboard.press('Enter');
  const card = page.getByRole('listitem').filter({ hasText: ', Goa' }).first();
  await card.getByRole('link').focus();
  await page.keyboard.press('Enter');
  await page.getByRole('tab', { name: 'Overview', selected: true }).waitFor();
});

test('a list leads back to the index that opened it, and that to the list before', async () => {
  const { page } = person;
  const first = () => page.getByRole('listitem').first().textContent();
  const before = await first();
  await openIndex('Indian Tenders', 'By States');
  await page.getByRole('link', { name: /^Goa/ }).click();
  // The chip shows that the list of the entry is open, so the first step back starts from there.
  await page.getByRole('button', { name: 'Remove Goa' }).waitFor();
  await page.goBack();
  const heading = page.getByRole('heading', { name: /^All .* by / });
  await heading.waitFor();
  await page.goBack();
  await heading.waitFor({ state: 'detached' });
  // The list before has to show its old first card, without the filter that the index had set.
  expect(await first()).toBe(before);
});

test('a keyboard that leaves little room above it does not end the search', async () => {
  const { page } = person;
  await openIndex('Indian Tenders', 'By Cities');
  await page.getByRole('searchbox').or(page.getByRole('textbox')).last().fill('na');
  // The height is halved as an on-screen keyboard would do it. The field is not focused again, so
  // "gpur" completes "na" to "nagpur" only if the search kept both its focus and its text.
  await page.setViewportSize({ width: 400, height: 400 });
  await page.keyboard.type('gpur');
  await page.getByRole('link', { name: /^Nagpur/ }).waitFor();
  await page.setViewportSize({ width: 400, height: 800 });
  // The text is now "nagpurx", which Nagpur no longer matches; its going shows that the field
  // still takes keys at full height.
  await page.keyboard.type('x');
  await page.getByRole('link', { name: /^Nagpur/ }).waitFor({ state: 'detached' });
});
