/*
 * Takes one note through everything that could lose it: scrolling away, a pulled refresh and a
 * save that is refused. It is then saved, and the list has to show it. The card's text is read at
 * the start, because the Follow button that picked the card is gone once the note is saved.
 */
import type { Page } from 'playwright-core';
import { type OpenApp, openApp } from './support/openApp';

let app: OpenApp;
beforeEach(async () => {
  app = await openApp({ demoToken: 'demo' });
});
afterEach(() => app.close());

const scrollUp = async (page: Page) => {
  // The wheel acts on what lies under the pointer, so the pointer is put over the page first.
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, -20_000);
  await page.getByRole('tab', { name: 'Overview', selected: true }).waitFor();
};

/** As a finger does for a refresh. */
const pullDown = async (page: Page) => {
  const session = await app.context.newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: y === undefined ? [] : [{ x: 200, y }],
    });
  await touch('touchStart', 200);
  for (const y of [250, 320, 400]) await touch('touchMove', y);
  await touch('touchEnd');
};

test('notes survive scrolling, a refresh and a refusal, and show in the list', async () => {
  const page = await app.restartSignedIn();
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const field = (name: string) => page.getByRole('textbox', { name, exact: true });
  const card = page.getByRole('listitem').filter({ has: button('Follow') });
  await card.first().waitFor();
  const text = (await card.first().getByRole('link').textContent()) ?? '';
  await card.first().getByRole('link').click();

  await page.getByRole('tab', { name: 'Notes' }).click();
  await field('Partners').fill('Ask Ravi');
  await scrollUp(page);
  // Waits from before the pull, as a reply that came earlier than the wait would be missed.
  const refreshed = page.waitForResponse(/tender-listings\/meta/);
  await pullDown(page);
  await refreshed;

  const refusal = 'Closed for the night.';
  // Set for one request, so the first press of Save Notes is refused and the second goes through.
  const refused = { path: 'POST /api/v1/userNote', status: 503, message: refusal, times: 1 };
  await app.control(refused);
  await button('Save Notes').click();
  await page.getByText(refusal).waitFor();
  expect(await field('Partners').inputValue()).toBe('Ask Ravi');
  await button('Save Notes').click();
  await page.getByText('We have followed this tender').waitFor();
  await button('Close').first().click();
  await page.getByText('Ask Ravi').waitFor();

  await button('Go back').click();
  // Found by its text: a locator is looked up anew at each use, and one that asks for Follow would
  // now give another card.
  const same = page.getByRole('listitem').filter({ hasText: text }).first();
  await same.getByRole('button', { name: 'Your notes' }).waitFor();
  await same.getByRole('button', { name: 'Followed', exact: true }).waitFor();
});
