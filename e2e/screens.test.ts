import { type OpenApp, openApp } from './support/openApp';

let app: OpenApp;
beforeEach(async () => {
  app = await openApp();
  await app.page.getByRole('listitem').first().waitFor();
});
afterEach(() => app.close());

const openRecord = () => app.page.getByRole('listitem').getByRole('link').first().click();
const buttonsOfRecord = () => app.page.getByRole('button', { name: 'Share' }).last();

test('a screen that could not be loaded comes with the connection, or is left', async () => {
  const { page, context } = app;
  await context.setOffline(true);
  await openRecord();
  await page.getByText('You are offline').waitFor();
  await page.getByRole('button', { name: 'Go back' }).last().click();
  await page.getByText('You are offline').waitFor({ state: 'detached' });
  await openRecord();
  await page.getByText('You are offline').waitFor();
  await context.setOffline(false);
  await buttonsOfRecord().waitFor();
});

test('a while after the start every screen opens without a connection', async () => {
  const { page, context } = app;
  // The screen itself has come before what it is rehearsed with.
  await page.waitForFunction(() =>
    performance.getEntriesByType('resource').some(({ name }) => name.includes('/DetailRehearsal-')),
  );
  await context.setOffline(true);
  await openRecord();
  await buttonsOfRecord().waitFor();
});
