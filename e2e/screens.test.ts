/*
 * Checks when the code of screens and fields is loaded, and what the user meets when it cannot be.
 * The tests act on the browser context, by aborting or inspecting script requests and by going
 * offline, and then open a record from the list.
 */
import { openForPerson, type Person } from './support/openForPerson';

let app: Person;
beforeEach(async () => {
  app = await openForPerson();
  await app.page.getByRole('listitem').first().waitFor();
});
afterEach(() => app.close());

/**
 * Looked up at each call, so that the helpers follow a page which a restart has put in place.
 */
const currentPage = () => app.context.pages()[0] ?? app.page;
const openRecord = () => currentPage().getByRole('listitem').getByRole('link').first().click();
/**
 * The Share button stands for a record whose screen has loaded.
 */
const buttonsOfRecord = () => currentPage().getByRole('button', { name: 'Share' }).last();

test('a screen that could not be loaded comes with the connection, or is left', async () => {
  const { context } = app;
  // Its code comes ahead of its need, sooner or later.
  await context.route(/\/Detail-/, (route) => route.abort());
  // The route is in place before the restart, so that an early load of the screen is caught too.
  const page = await app.restart();
  await page.getByRole('listitem').first().waitFor();
  await context.setOffline(true);
  await openRecord();
  await page.getByText('You are offline').waitFor();
  await page.getByRole('button', { name: 'Go back' }).last().click();
  await page.getByText('You are offline').waitFor({ state: 'detached' });
  await openRecord();
  await page.getByText('You are offline').waitFor();
  // Lifted before the connection returns, or the new attempt would be aborted as well.
  await context.unroute(/\/Detail-/);
  await context.setOffline(false);
  await buttonsOfRecord().waitFor();
});

test('a while after the start every screen opens without a connection', async () => {
  const { page, context } = app;
  // They come one after the other, and this one is the last.
  await page.waitForFunction(() =>
    performance.getEntriesByType('resource').some(({ name }) => name.includes('/AddContractDoc-')),
  );
  await context.setOffline(true);
  await openRecord();
  await buttonsOfRecord().waitFor();
});

test('only a field for a number asks for the tables of all numbers, and does without them', async () => {
  const { page, context } = app;
  let isAsked = false;
  await context.route(/\.js$/, async (route) => {
    const response = await route.fetch();
    // The script with the tables is known by a piece of its text; it is aborted, and the others
    // are passed on as fetched.
    const hasTables = (await response.text()).includes('AC:["247"');
    isAsked ||= hasTables;
    await (hasTables ? route.abort() : route.fulfill({ response }));
  });
  await openRecord();
  await buttonsOfRecord().waitFor();
  await page.getByRole('button', { name: 'Go back' }).last().click();
  expect(isAsked).toBe(false);
  // The sign-in has to succeed although the tables it asks for never arrive.
  await app.signIn('9800000001');
  expect(isAsked).toBe(true);
});
