/*
 * Checks screens that lie beneath others: what they show, ask for and keep while they are covered,
 * and after the way back to them. Before each test a demo account is signed in and the app started
 * anew, which leads to a list. A typical test covers a screen, changes something above it, goes
 * back and looks at the lower one. The number of steps back has to match the screens that were
 * opened, and the helpers need the set-up, which fills the shared person and page.
 */
import type { Page } from 'playwright-core';
import { goBack } from './support/goBack';
import { openForPerson, type Person } from './support/openForPerson';
import { push } from './support/push';
import { scrollList } from './support/scrollList';
import { settled } from './support/settled';
import { until } from './support/until';

let person: Person;
let page: Page;

beforeEach(async () => {
  person = await openForPerson({ demoToken: 'demo' });
  page = await person.restartSignedIn();
  await person.button('Account').waitFor();
});
afterEach(() => person.close());

const press = (name: string) => person.button(name).click();
const firstRow = () =>
  page.getByRole('main').getByRole('listitem').first().getByRole('link').first();
/**
 * Finds a place by the form of its name, two parts with a comma, such as Pune, Maharashtra or Leh,
 * Jammu & Kashmir. Its list then covers the current screen.
 */
const openPlace = () =>
  page
    .getByRole('link', { name: /^[\w ]+, [\w &]+$/ })
    .first()
    .click();
const openIndex = async (mode: string, name: string) => {
  await press('Menu');
  await page.getByRole('group', { name: mode, exact: true }).getByRole('link', { name }).click();
  await page.getByRole('heading', { name: new RegExp(name, 'i') }).waitFor();
};
/**
 * The search has been taken over once it can be removed by its own button; only then may a caller
 * look at the rows.
 */
const search = async (text: string) => {
  const box = page.getByRole('combobox', { name: 'Search' });
  await box.fill(text);
  await box.press('Enter');
  await person.button(`Remove ${text}`).waitFor();
};
const openSpecimen = async () => {
  await search('specimen everything');
  await page.getByRole('listitem').filter({ hasText: 'everything' }).getByRole('link').click();
};
const back = (steps: number) => goBack(page, steps);

test('a list of another mode above the first asks once for its saved filters', async () => {
  await press('Account');
  // Listening begins after the first list has loaded, so that just the requests of the second are
  // counted.
  const asked: string[] = [];
  page.on('request', (request) => {
    if (request.method() === 'GET' && request.url().includes('/api/filters?'))
      asked.push(request.url());
  });
  await press('Contracts');
  await firstRow().waitFor();
  await settled(page);
  expect(asked).toHaveLength(1);
});

test('a list stays where it was while its user changes their own contact', async () => {
  const place = () => page.evaluate(() => document.querySelector('[role=list]')?.scrollTop);
  await firstRow().waitFor();
  await scrollList(page, 2000);
  const before = await place();
  await press('Account');
  await press('Edit');
  await press('Edit Contact');
  await person.field('Designation').fill('Partner');
  await press('SUBMIT');
  await page.getByText('Profile completed!').last().waitFor();
  await settled(page);
  await back(2);
  // Makes sure that the list really was scrolled. With 0 before and after, the next comparison
  // would say nothing.
  expect(before).toBeGreaterThan(1000);
  expect(await place()).toBe(before);
});

test('an index that one comes back to shows its own entries', async () => {
  await openIndex('Global Tenders', 'By MFA');
  const entries = page.getByRole('main').getByRole('link');
  // Kept as text, since the locator would mean the first entry of whichever index is shown later.
  const first = (await entries.first().textContent()) ?? '';
  await entries.first().click();
  await openIndex('Global Tenders', 'By Authorities');
  await entries.first().waitFor();
  await back(2);
  await entries.filter({ hasText: first }).waitFor();
});

test('so do the viewed tenders, by the days that were chosen there', async () => {
  const today = page.getByRole('listitem').filter({ hasText: 'Viewed On: Today' });
  const older = page.getByRole('listitem').filter({ hasText: /Viewed On: \d+ days ago/ });
  await press('Account');
  await press('Viewed Tenders');
  await press('Date Filter');
  await page.getByRole('radio', { name: 'Yesterday' }).click();
  await press('Apply');
  // An entry of yesterday fits neither pattern, so none may be left that does.
  await until(async () => (await today.or(older).count()) === 0);
  await firstRow().click();
  await openPlace();
  await press('Account');
  await press('Viewed Tenders');
  await today.first().waitFor();
  // Four screens lie above the first list of viewed tenders: a record, a place, the account and
  // the second such list, which shows all days.
  await back(4);
  await person.button('Yesterday').waitFor();
  await until(async () => (await today.or(older).count()) === 0);
});

test('notes that were saved on a second page of their tender are those of the first, too', async () => {
  const bid = person.field('Partners');
  await openSpecimen();
  await bid.fill('bid 10');
  await openPlace();
  await openSpecimen();
  // The second page takes over even what the first hasn't saved.
  expect(await bid.inputValue()).toBe('bid 10');
  await bid.fill('bid 10 lakh');
  await press('Save Notes');
  await page.getByRole('dialog').waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await back(2);
  await until(async () => (await bid.inputValue()) === 'bid 10 lakh');
});

test('settings keep what was changed in them, and take what their twin has saved', async () => {
  const frequency = page.getByRole('combobox', { name: 'Frequency' });
  const openSettings = async () => {
    await press('Account');
    await press('Notification Settings');
  };
  await openSettings();
  await page.getByRole('combobox', { name: 'Medium' }).selectOption('WHATSAPP');
  await push(person, { title: 'New tenders', actionUri: '/goa-tenders/active' });
  await person.button('Open').last().click();
  await openSettings();
  await frequency.selectOption('WEEKLY');
  await press('Save');
  await page.getByText('Notification Settings successfully saved').first().waitFor();
  // Three steps lead over the second settings, the account and the Goa list to the first settings.
  // Their unsaved Whatsapp has to be there still, next to the weekly frequency that was saved
  // above.
  await back(3);
  await until(async () => (await frequency.inputValue()) === 'WEEKLY');
  await person.button('Remove Whatsapp').waitFor();
});

test('the next account inherits no search of a list that was covered when the session ended', async () => {
  await openSpecimen();
  await openPlace();
  await person.button('Follow').first().waitFor();
  // The refusal comes when Follow is pressed, while the searched list lies two screens below. It
  // ends the session there, too.
  await person.control({ path: 'saved-tenders', status: 401, times: 1 });
  await person.button('Follow').first().click();
  await person.button('Sign In').first().waitFor();
  await back(2);
  await person.button('Remove specimen everything').waitFor();
  await person.button('Sign In').first().click();
  await person.signInHere('9800000002');
  // One of its own preferences.
  await person.button('Remove bridge').waitFor();
  expect(await page.getByRole('combobox', { name: 'Search' }).inputValue()).toBe('');
});

test('who signs out above a record leaves a list without a heading', async () => {
  await firstRow().click();
  await openPlace();
  await press('Account');
  await press('Logout');
  await press('OK');
  await person.button('Sign In').waitFor();
  await press('Go back');
  await person.button('Filters & Sort (0)').waitFor();
  expect(await page.getByText('By Preferences').count()).toBe(0);
});

test('screens that the way back no longer leads to are freed', async () => {
  // The protocol of Chromium is used, since a page can't count its freed nodes or force a
  // collection itself.
  const session = await person.context.newCDPSession(page);
  const nodesAfter = async (rounds: number) => {
    for (let round = 0; round < rounds; round++) {
      await firstRow().press('Enter');
      await openPlace();
      await page.getByRole('button', { name: /^Reset All/ }).click();
      await until(async () => (await page.getByTestId('Detail').count()) === 0);
    }
    // Nodes that nothing refers to any more would still be counted before a collection.
    await session.send('HeapProfiler.collectGarbage');
    return (await session.send('Memory.getDOMCounters')).nodes;
  };
  // Two rounds set the measure, six more follow. From 1000 nodes the count has to stay below 2000;
  // screens that were kept would add up with each round.
  const atFirst = await nodesAfter(2);
  expect(await nodesAfter(6)).toBeLessThan(2 * atFirst);
});

test('a list that failed without a connection asks again once it has one and is on top', async () => {
  let asked = 0;
  page.on('request', (request) => {
    if (request.url().includes('/api/bidaward/v2')) asked += 1;
  });
  // The code of the next screen has to be there before the connection goes.
  await press('Account');
  await person.button('Preferences').waitFor();
  await back(1);
  await person.context.setOffline(true);
  await page.getByRole('tab', { name: 'Tender Results', exact: true }).click();
  await person.button('Try again').waitFor();
  await press('Account');
  await person.context.setOffline(false);
  await settled(page);
  // Still the one request that failed: although the connection is back, the covered list waits
  // until it is on top.
  expect(asked).toBe(1);
  await back(1);
  await firstRow().waitFor();
});
