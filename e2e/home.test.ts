/*
 * Uses the home screen's lists without signing in, on an app opened for each test. Several tests
 * note the card at a fixed point of the screen, go to another tab, a record or the list of a
 * place, and expect the same card at the same height on return. The others cover the keyboard's
 * first stop, a list still scrolling after it was left, a lost connection and the archive.
 */
import { type OpenApp, openApp } from './support/openApp';
import { scrollList, scrollUntil } from './support/scrollList';
import { settled } from './support/settled';

let app: OpenApp;

beforeEach(async () => {
  app = await openApp();
  await app.page.getByRole('listitem').first().waitFor();
});
afterEach(() => app.close());

const tab = (name: string) => app.page.getByRole('tab', { name, exact: true });

/**
 * What the card in the middle of the screen says, and where it stands; the second point is for a
 * gap at the first. May open its record as soon as the list has scrolled there: the list reports a
 * scroll a moment after its end, when the record may cover it.
 */
const findCard = (opens: boolean) => {
  if (opens) document.querySelector('[role=list]')?.scrollBy(0, 10);
  const card = [500, 530]
    .map((y) => document.elementFromPoint(200, y)?.closest('[role=listitem]'))
    .find(Boolean);
  const link = card?.querySelector<HTMLElement>('[role=link]');
  // The click waits for the next frame, so the text and position returned below are read before
  // the record can open.
  if (opens) requestAnimationFrame(() => link?.click());
  // With the position in the text, the right card at a wrong height fails, too. A gap at both
  // points gives undefined.
  return card && `${card.textContent} at ${card.getBoundingClientRect().top}`;
};

const cardInView = () => app.page.evaluate(findCard, false);

/** The same, once the list has come to rest. */
const cardAtRest = async (): Promise<string> => {
  // Two readings, taken before and after a pause, must agree; otherwise it starts over. A gap
  // never counts as rest, and there is no limit of its own, so a list that keeps moving runs into
  // the test's timeout.
  const card = await cardInView();
  await settled(app.page, 500);
  return card && card === (await cardInView()) ? card : cardAtRest();
};

test('a signed-out user finds each list as it was left', async () => {
  const { page } = app;
  let last = 0;
  const asked: string[] = [];
  page.on('request', (request) => {
    // Only requests whose body has a page number are noted, by the first part of their path and
    // that number: page 10 from `/api/tender/v2` becomes "tender 10".
    const body: { pageNumber?: number } | null = request.postDataJSON();
    if (body?.pageNumber === undefined) return;
    asked.push(`${request.url().split('/api/')[1]?.split('/')[0]} ${body.pageNumber}`);
    last = body.pageNumber;
  });
  await scrollUntil(page, async () => last >= 10);
  const tender = await cardAtRest();
  expect(tender).toMatch(/Tender Amount/);

  await tab('Tender Results').click();
  await page.getByText('Contract Amount').first().waitFor();
  await scrollList(page, 1500);
  const result = await cardAtRest();
  await tab('Global Tenders').click();
  await page.getByText('Senegal').first().waitFor();

  const before = asked.length;
  await tab('Tender Results').click();
  // Read without waiting for rest: the list has to stand in its old place at once, not get there
  // after a moment.
  expect(await cardInView()).toBe(result);
  await tab('Indian Tenders').click();
  expect(await cardInView()).toBe(tender);
  // A late request would still show up in this pause; coming back to lists that were loaded before
  // must ask for nothing.
  await settled(page);
  expect(asked.slice(before)).toEqual([]);
});

const heading = () => app.page.getByRole('heading', { name: 'Details' });

/** Opens a record far down the list, and says what its card says. */
const openFarDown = async () => {
  const offset = () => app.page.evaluate(() => document.querySelector('[role=list]')?.scrollTop);
  // Without a list the offset becomes NaN, which is not above 12,000, so the scrolling goes on.
  await scrollUntil(app.page, async () => Number(await offset()) > 12_000);
  await cardAtRest();
  const card = await app.page.evaluate(findCard, true);
  await heading().waitFor();
  return card;
};

/**
 * Expects a single step back to reach the list. An undefined `card`, from a gap on the screen,
 * cannot pass, as cardAtRest answers only with a text.
 */
const expectBackAt = async (card?: string | null) => {
  await app.page.goBack();
  await heading().waitFor({ state: 'detached' });
  expect(await cardAtRest()).toBe(card);
};

test('a record that was opened as soon as it scrolled into view leads back to its card', async () => {
  await expectBackAt(await openFarDown());
});

test('so does one that led to the list of its place', async () => {
  const { page } = app;
  const card = await openFarDown();
  const place = page.getByRole('link', { name: /^[\w ]+, [\w &]+$/ });
  // Meanwhile the earlier rows stand under the chip of the place.
  await app.control({ path: '/api/tender/v2', delayMs: 700, times: 1 });
  await place.first().click();
  await page
    .getByRole('button', { name: /^Remove / })
    .first()
    .waitFor();
  // Leads from the place's list to the record; expectBackAt then takes the second step, to the
  // first list.
  await page.goBack();
  await heading().waitFor();
  await expectBackAt(card);
});

test('the keyboard comes to the header before the endless list', async () => {
  await app.page.keyboard.press('Tab');
  const first = await app.page.evaluate(() => document.activeElement?.getAttribute('aria-label'));
  expect(first).toBe('Menu');
});

test('a list that still glides when it has left the screen moves nothing there', async () => {
  const { page } = app;
  await page.evaluate(() => {
    const list = document.querySelector('[role=list]');
    // The interval keeps hold of the element it found first, so that list goes on scrolling after
    // the tab has changed.
    setInterval(() => list?.scrollBy(0, 100), 16);
  });
  await tab('Tender Results').click();
  await page.getByText('Contract Amount').first().waitFor();
  await settled(page);
  expect(await tab('Followed').isVisible()).toBe(true);
});

test('a list that was opened without a connection comes with the connection', async () => {
  // The first list has loaded by now, so only the one opened next lacks a connection. Nothing is
  // clicked after it returns: the list has to load by itself.
  await app.context.setOffline(true);
  await tab('Tender Results').click();
  await app.page.getByText('You are offline').waitFor();
  await app.context.setOffline(false);
  await app.page.getByText('Contract Amount').first().waitFor();
});

test('the archive is read year by year', async () => {
  const { page } = app;
  await tab('Archived').click();
  const year = new Date().getFullYear() - 4;
  // The wait is set up before the choice and awaited after it, as the request could otherwise be
  // gone before anyone listens.
  const asked = page.waitForRequest((request) => !!request.postData()?.includes(`"year":${year}`));
  await page.getByLabel('Archive of').selectOption(`${year} and before`);
  await asked;
  await page.getByText(`${year} and before`).first().waitFor();
});
