/*
 * Searches for tenders from the box above the list, with mouse and keyboard, signed in and signed
 * out. The hook opens the app and waits for its first card; tests that restart it go on with the
 * new page, which is why the locators take a page as argument. A search is judged by three things
 * that have to agree: the text in the box, the 'Remove …' chips and the first card of the list.
 */
import type { Page } from 'playwright-core';
import { holdBack } from './support/holdBack';
import { type OpenApp, openApp } from './support/openApp';
import { scrollUntil } from './support/scrollList';
import { until } from './support/until';
import { untilFocused } from './support/untilFocused';

let app: OpenApp;

beforeEach(async () => {
  app = await openApp({ demoToken: 'demo' });
  await app.page.getByRole('listitem').first().waitFor();
});
afterEach(() => app.close());

const field = (page: Page) => page.getByRole('combobox', { name: 'Search', exact: true });
const row = (page: Page, name: string) => page.getByRole('menuitem', { name });
const firstCard = (page: Page) => page.getByRole('listitem').first();
/**
 * Looks at the first card alone, and waits until the list has changed to one that starts with the
 * text.
 */
const cardsWith = (page: Page, text: string | RegExp) =>
  firstCard(page).filter({ hasText: text }).waitFor();

test('a signed-out user picks a suggestion, searches for something else and clears that', async () => {
  const { page } = app;
  // Kept to tell, after the search is cleared, that the list is back to what it was at the start.
  const newest = (await firstCard(page).textContent()) ?? '';

  await field(page).click();
  await field(page).fill('road');
  await row(page, 'road in All Tender Details').click();
  await cardsWith(page, /road/i);
  expect(await field(page).inputValue()).toBe('road');

  await field(page).fill('bridge');
  await field(page).press('Enter');
  await cardsWith(page, /bridge/i);

  await page.getByRole('button', { name: 'Clear search' }).click();
  await cardsWith(page, newest);
});

test('a late reply leaves alone who types the next search', async () => {
  const { page } = app;
  // Without a list this gives undefined, which `Number` turns into NaN; that is not above 0, so
  // the scrolling below goes on.
  const place = () => page.evaluate(() => document.querySelector('[role=list]')?.scrollTop);
  // Holds the reply to the search back until `answer` is called, so it has to be set up before
  // Enter is pressed.
  const answer = await holdBack(page, 'POST', '/api/tender/v2');
  await field(page).fill('bridge');
  await field(page).press('Enter');
  await page.mouse.move(200, 500);
  // The list must have left its top first; otherwise its return there could not show that the
  // reply has arrived.
  await until(async () => {
    await page.mouse.wheel(0, 600);
    return Number(await place()) > 0;
  });
  await field(page).click();
  await untilFocused(field(page));
  await page.keyboard.type('ro');
  answer();
  // The reply moves the list back to its top.
  await until(async () => (await place()) === 0);
  // Half of the word is typed before the reply and half after. Lost focus or a reset text would
  // leave something other than 'road'.
  await page.keyboard.type('ad');
  expect(await field(page).inputValue()).toBe('road');
});

test('a keyboard picks a suggestion, closes the box and takes a recent search up again', async () => {
  const page = await app.restartSignedIn();
  // The wait starts before the first card is awaited, as either may come first.
  const learned = page.waitForResponse(/user-preference/);
  await firstCard(page).waitFor();
  await learned;

  await field(page).fill('border');
  await row(page, 'Border Roads Organisation').waitFor();
  // The second step down reaches the organisation, as the cards below confirm.
  for (const key of ['ArrowDown', 'ArrowDown', 'Enter']) await field(page).press(key);
  await cardsWith(page, 'Border Roads Organisation');
  // A second search makes the organisation a recent one and no longer the current one.
  await field(page).fill('bridge');
  await field(page).press('Enter');
  await cardsWith(page, /bridge/i);

  // Kept as functions, so that each way of closing runs in its own turn, with the box open again.
  // Going back must close the box and stay on the list, where the next step looks for the field.
  const closes = [
    () => field(page).press('Escape'),
    () => field(page).press('Tab'),
    () => page.goBack(),
  ];
  for (const close of closes) {
    await field(page).click();
    await page.getByText('Recent Searches').waitFor();
    await field(page).press('End');
    await close();
    await page.getByText('Recent Searches').waitFor({ state: 'detached' });
  }
  await field(page).click();
  await row(page, 'Border Roads Organisation').click();
  await cardsWith(page, 'Border Roads Organisation');
});

test('a search for several words goes on to further pages, and signs stay as they were typed', async () => {
  const { page } = app;
  const search = async (text: string) => {
    // Both searches go to the same path, so each sets up its own wait before it types.
    const reply = page.waitForResponse(/tender\/v2/);
    await field(page).fill(text);
    await field(page).press('Enter');
    await reply;
    await page.getByRole('button', { name: `Remove ${text}`, exact: true }).waitFor();
  };
  await search('C++');
  await search('road works');
  const rows: number[] = [];
  // Notes the number of rows in replies for page number 1 and passes over the rest. A request may
  // have no body, hence the `?.`. The number is added once the reply has been read, which is what
  // the scrolling waits for.
  page.on('response', async (reply) => {
    if (!reply.url().includes('tender/v2') || reply.request().postDataJSON()?.pageNumber !== 1)
      return;
    rows.push((await reply.json()).data.tenderData.content.length);
  });
  await scrollUntil(page, async () => rows.length > 0);
  expect(rows[0]).toBeGreaterThan(0);
});

test('a picked name with a comma is one filter, and a place is ticked in whatever capitals', async () => {
  const { page } = app;
  // Typed words are parted at a comma, as 'bridge, road' is in another test here. A picked name
  // must stay whole and give a single chip.
  const name = 'Public Works Department, Goa';
  await field(page).fill('public works department, g');
  await row(page, name).click();
  await cardsWith(page, name);
  await page.getByRole('button', { name: `Remove ${name}`, exact: true }).waitFor();

  // A place in other capitals is the same place.
  const opened = await app.restart('/all-tenders/active?filter=DISTRICT_LOCATION:vasco+da+gama');
  await opened.getByRole('button', { name: 'Remove Vasco Da Gama' }).waitFor();
  await opened.getByRole('button', { name: 'Filters & Sort (1)' }).click();
  await opened.getByRole('button', { name: /^City/ }).click();
  await opened.getByRole('searchbox').or(opened.getByRole('textbox')).last().fill('vasco');
  // The locator includes the ticked state, so the box no longer matches it after the click; the
  // next line looks for it unticked.
  await opened.getByRole('checkbox', { name: 'Vasco da Gama', checked: true }).click();
  await opened.getByRole('checkbox', { name: 'Vasco da Gama', checked: false }).waitFor();
});

test('a picked name is read without the HTML codes in which the server writes it', async () => {
  const { page } = app;
  // The name as a person reads it, with a plain ampersand, dash and apostrophe. The row, the chip
  // and the field all have to show this form.
  const name = "Roads & Buildings Department – Engineer's Office";
  await field(page).fill('roads &');
  await row(page, name).click();
  await page.getByRole('button', { name: `Remove ${name}`, exact: true }).waitFor();
  expect(await field(page).inputValue()).toBe(name);
});

test('a word whose chip is removed leaves the search, and nothing of it is there for the next person', async () => {
  const page = await app.restartSignedIn();
  await page.getByRole('button', { name: 'Account' }).waitFor();
  const chip = (name: string) => page.getByRole('button', { name: `Remove ${name}`, exact: true });
  // The comma makes two words with a chip each. Removing one chip has to take its word out of the
  // field as well.
  await field(page).fill('bridge, road');
  await field(page).press('Enter');
  await chip('bridge').click();
  await chip('bridge').waitFor({ state: 'detached' });
  expect(await field(page).inputValue()).toBe('road');
  // Searches with what is left; if the removed word lingered anywhere in the search, its chip
  // would come back.
  await field(page).press('Enter');
  await chip('road').waitFor();
  expect(await chip('bridge').count()).toBe(0);

  await page.getByRole('button', { name: 'Account' }).click();
  await page.getByRole('button', { name: 'Logout' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByRole('button', { name: 'Sign In' }).last().waitFor();
  await page.getByRole('button', { name: 'Go back' }).click();
  await field(page).waitFor();
  await chip('road').waitFor({ state: 'detached' });
  // After the logout, neither the chip nor the text may be left from the person before.
  expect(await field(page).inputValue()).toBe('');
});
