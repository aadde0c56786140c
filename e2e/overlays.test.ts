/*
 * Tries the overlays and the date field on the app's gallery page. One app and one page serve all
 * tests here, opened once, so openPage loads the gallery anew at the start of each and nothing
 * left open by one test reaches the next.
 */
import type { Locator, Page } from 'playwright-core';
import { type OpenApp, openApp } from './support/openApp';

let app: OpenApp;
let page: Page;

const openPage = async (name: string) => {
  await page.goto(new URL('/?gallery', page.url()).href);
  await page.getByRole('tab', { name }).click();
};

beforeAll(async () => {
  app = await openApp();
  page = app.page;
});
afterAll(() => app.close());

/**
 * A node contains itself, so this holds for the element as well as for anything within it.
 */
const hasFocus = (element: Locator) =>
  element.evaluate((node) => node.contains(document.activeElement));

// The table is built before beforeAll has run, so page is read inside functions that are called
// later.
test.each([
  ['Escape', () => page.keyboard.press('Escape')],
  ["the browser's back button", () => page.goBack()],
  ['a tap beside it', () => page.touchscreen.tap(200, 20)],
  ['its own button', () => page.getByRole('button', { name: 'Close' }).click()],
])('a sheet keeps the focus until %s closes it', async (_, close) => {
  await openPage('Overlays');
  const opener = page.getByRole('button', { name: 'Bottom sheet' });
  // Opened from the keyboard, which puts the focus on the opener; it has to be there again after
  // the sheet closes.
  await opener.press('Enter');
  const sheet = page.getByRole('dialog', { name: 'Bottom sheet' });
  await sheet.waitFor();
  await page.keyboard.press('Tab');
  expect(await hasFocus(sheet.getByLabel('Keyword'))).toBe(true);
  // A click waits until its target can receive it. The sheet lies over the opener, so the click
  // runs out of time.
  await expect(opener.click({ timeout: 500 })).rejects.toThrow();
  // What is reported meanwhile shows over the sheet, whose button takes the tap through it.
  await sheet.getByRole('button', { name: 'Show a snackbar' }).click();
  await sheet.getByText('Saved').waitFor();

  await close();
  await sheet.waitFor({ state: 'detached' });
  expect(await hasFocus(opener)).toBe(true);
});

test('dialogs and alerts wait for their own buttons', async () => {
  await openPage('Overlays');
  for (const [name, role, answer] of [
    ['Dialog', 'dialog', 'OK'],
    ['Alert', 'alertdialog', 'Sign In'],
  ] as const) {
    await page.getByRole('button', { name }).click();
    await page.getByRole(role).waitFor();
    await page.waitForTimeout(400);
    await page.keyboard.press('Escape');
    await page.keyboard.press('Escape');
    await page.touchscreen.tap(200, 20);
    // Closing can take a moment. Without the pause, a dialog wrongly on its way out could still
    // take the click on its button.
    await page.waitForTimeout(400);
    await page.getByRole('button', { name: answer }).click();
    await page.getByRole(role).waitFor({ state: 'detached' });
  }
});

test('a date is picked, or left as it was', async () => {
  await openPage('Pieces');
  const field = page.getByRole('button', { name: /^Closing date/ });
  const pick = async (date: string, answer: string) => {
    await field.click();
    await page.getByLabel('Select date').last().fill(date);
    await page.getByRole('button', { name: answer, exact: true }).last().click();
    // The text is read after the dialog is gone, when the answer has taken effect: Cancel leaves
    // "Enter date", Confirm turns 2026-03-09 into "09 Mar 2026".
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    return field.textContent();
  };
  expect(await pick('2026-03-09', 'Cancel')).toBe('Enter date');
  expect(await pick('2026-03-09', 'Confirm')).toBe('09 Mar 2026');
});
