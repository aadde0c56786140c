/*
 * Drives the notes tab of a tender in a browser page, against a backend whose replies the tests
 * can bend. The hooks open a fresh `app` for each test, and the test restarts it to get the page
 * it works on. Refusals and delays are ordered through `app.control` just before the press that is
 * to meet them, with `times: 1` so that a later press goes through. Waits for a reply are set up
 * before the action that causes it and awaited after, since a reply that comes earlier would be
 * missed.
 */
import type { Page } from 'playwright-core';
import { openForPerson, type Person } from '../support/openForPerson';
import { until } from '../support/until';

let app: Person;
beforeEach(async () => {
  app = await openForPerson({ demoToken: 'demo' });
});
afterEach(() => app.close());

/**
 * Without `exact`, a name would also match longer names that contain it, in whatever capitals. The
 * locators look nothing up until they are used, so a test can make them before the controls are on
 * the page.
 */
const controls = (page: Page) => ({
  button: (name: string) => page.getByRole('button', { name, exact: true }),
  field: (name: string) => page.getByRole('textbox', { name, exact: true }),
});

/**
 * The pointer is moved first, as the wheel turns whatever lies under it. The turn is part of the
 * repeated check, so one that comes to nothing is made up for by the next. A selected Overview tab
 * is the sign of being back at the top.
 */
const scrollUp = async (page: Page) => {
  await page.mouse.move(200, 500);
  await until(async () => {
    await page.mouse.wheel(0, -20_000);
    return page.getByRole('tab', { name: 'Overview', selected: true }).isVisible();
  });
};

/** As a finger does for a refresh. */
const pullDown = async (page: Page) => {
  // Raw touches go through a DevTools session, which ties this helper to Chromium. A touch without
  // `y` sends no points, as the end of a touch needs.
  const session = await app.context.newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: y === undefined ? [] : [{ x: 200, y }],
    });
  // The finger goes down by 200 pixels in three moves, from 200 to 400, so the page sees a drag
  // and not a tap.
  await touch('touchStart', 200);
  for (const y of [250, 320, 400]) await touch('touchMove', y);
  await touch('touchEnd');
};

test('notes survive scrolling, a refresh and a refusal, and show in the list', async () => {
  const page = await app.restartSignedIn();
  const { button, field } = controls(page);
  const card = page.getByRole('listitem').filter({ has: button('Follow') });
  await card.first().waitFor();
  // The link's text is kept to find this tender again: once it is followed, its button reads
  // 'Followed' and the filter on 'Follow' no longer matches its card.
  const text = (await card.first().getByRole('link').textContent()) ?? '';
  await card.first().getByRole('link').click();

  await page.getByRole('tab', { name: 'Notes' }).click();
  await field('Partners').fill('Ask Ravi');
  await scrollUp(page);
  const refreshed = page.waitForResponse(/tender-listings\/meta/);
  await pullDown(page);
  await refreshed;

  const refusal = 'Closed for the night.';
  const refused = { path: 'POST /api/v1/userNote', status: 503, message: refusal, times: 1 };
  await app.control(refused);
  await button('Save Notes').click();
  await page.getByText(refusal).waitFor();
  // The refused press must leave the text in the field; the next press sends it without filling it
  // in again.
  expect(await field('Partners').inputValue()).toBe('Ask Ravi');
  await button('Save Notes').click();
  await page.getByText('We have followed this tender').waitFor();
  await button('Close').first().click();
  await page.getByText('Ask Ravi').waitFor();

  await button('Go back').click();
  const same = page.getByRole('listitem').filter({ hasText: text }).first();
  await same.getByRole('button', { name: 'Your notes' }).waitFor();
  await same.getByRole('button', { name: 'Followed', exact: true }).waitFor();

  // A user who goes while they are being saved finds them saved.
  await same.getByRole('link').click();
  await page.getByRole('tab', { name: 'Notes' }).click();
  await button('Update').click();
  await field('Partners').fill('Ask Meera');
  await app.control({ path: 'POST /api/v1/userNote', delayMs: 1000, times: 1 });
  const saved = page.waitForResponse(/userNote/);
  await button('Save Notes').click();
  // The save takes a second longer, which leaves time to go back while it is still under way. The
  // tender is opened again after the reply, and has to show the new text.
  await button('Go back').click();
  await saved;
  await same.getByRole('link').click();
  await page.getByText('Ask Meera').waitFor();
  await button('Update').waitFor();
});

test('a list that is come back to shows the notes taken since', async () => {
  const page = await app.restartSignedIn();
  const { button, field } = controls(page);
  const cards = page.getByRole('listitem').filter({ has: button('Follow') });
  const text = (await cards.first().getByRole('link').textContent()) ?? '';
  // Joining the cards with all list items keeps this one within reach after it is followed and has
  // lost its 'Follow' button.
  const same = cards.or(page.getByRole('listitem')).filter({ hasText: text }).first();
  await same.getByRole('link').click();
  // Takes the first link made of two parts around one comma, such as 'Margao, Goa'; a second comma
  // would not match. It leads to a screen without a Notes tab.
  await page
    .getByRole('link', { name: /^[\w ]+, [\w ]+$/ })
    .first()
    .click();
  const record = page.getByRole('tab', { name: 'Notes' });
  await record.waitFor({ state: 'detached' });
  await same.getByRole('link').click();
  await record.click();
  await field('Partners').fill('Ask Ravi');
  await button('Save Notes').click();
  await page.getByText('We have followed this tender').waitFor();
  await button('Close').first().click();
  await page.getByText('We have followed this tender').waitFor({ state: 'detached' });
  // Three steps back pass the second list, the tender and then the first list, so the Notes tab is
  // gone, there and gone again. Awaiting each state keeps the next step from running ahead.
  for (const state of ['detached', 'visible', 'detached'] as const) {
    await page.goBack();
    await record.waitFor({ state });
  }
  await same.getByRole('button', { name: 'Your notes' }).waitFor();
});

test('notes that a lost session refused are there again after the next sign-in', async () => {
  const page = await app.restartSignedIn();
  const { button, field } = controls(page);
  await page.getByRole('listitem').first().getByRole('link').click();
  await page.getByRole('tab', { name: 'Notes' }).click();
  await field('Partners').fill('Ask Ravi');
  await app.control({ path: 'POST /api/v1/userNote', status: 401, times: 1 });
  await button('Save Notes').click();

  await button('Sign In').last().click();
  await app.signInHere();
  // The server still knows the session that it refused.
  await button('Ok').click();
  // Nothing is typed again after the sign-in, so the text that is saved is the one the app kept.
  await button('Save Notes').click();
  await page.getByText('Notes Saved').waitFor();
  await page.getByText('Ask Ravi').waitFor();
});

test('notes typed right after the sign-in stay when the account arrives', async () => {
  const page = await app.restart('/tender/detail/100000001');
  const { button, field } = controls(page);
  await page.getByRole('tab', { name: 'Notes' }).click();
  const account = '/api/v1/login/account/roledetail';
  await app.control({ path: account, delayMs: 8000, times: 1 });
  await button('Sign In').last().click();
  // The account's reply is held for eight seconds, so that the sign-in is over and the field
  // filled before it arrives. Saving after `arrived` shows that the late account has not wiped the
  // text.
  const arrived = page.waitForResponse((reply) => reply.url().includes(account));
  await app.signInHere();
  // The server knows of the session that the tests begin with.
  await button('Ok').click();
  await field('Partners').fill('Ask Ravi');
  await arrived;
  await button('Save Notes').click();
  await page.getByText('Notes Saved').waitFor();
  await page.getByText('Ask Ravi').waitFor();
});
