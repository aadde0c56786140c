import { type OpenApp, openApp } from './support/openApp';

let app: OpenApp;

beforeEach(async () => {
  app = await openApp();
});
afterEach(() => app.close());

const control = (rule: object) =>
  app.ask('/_control', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(rule),
  });

const LIST = '/api/tender/v2';

test('a search replaces the one before, and clearing it brings everything back', async () => {
  const { page } = app;
  const everything = await page.getByText(/^[\d,]+ tenders$/).textContent();
  const field = page.getByRole('textbox');
  for (const text of ['road', 'bridge']) {
    await field.fill(text);
    await field.press('Enter');
    await page.getByText(new RegExp(`^[\\d,]+ tenders for ${text}$`)).waitFor();
    expect(await page.getByRole('listitem').first().textContent()).toMatch(new RegExp(text, 'i'));
  }
  await page.getByRole('button', { name: 'Clear search' }).click();
  await page.getByText(everything ?? '', { exact: true }).waitFor();
});

test('a further page that failed comes when it is asked for again', async () => {
  const { page } = app;
  const rows = page.getByRole('listitem');
  await rows.first().waitFor();
  await control({ path: LIST, status: 500, times: 1 });
  const retry = page.getByRole('button', { name: 'Try again' });
  // Rows are drawn as they come near, so the end moves on while the list scrolls.
  while (!(await retry.isVisible())) await rows.last().scrollIntoViewIfNeeded();
  await retry.click();
  await retry.waitFor({ state: 'detached' });
  await rows.nth(20).waitFor();
});
