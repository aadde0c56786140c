import { type OpenApp, openApp } from './support/openApp';
import { scrollListTo } from './support/scrollList';

let app: OpenApp;

beforeEach(async () => {
  app = await openApp();
});
afterEach(() => app.close());

const LIST = '/api/tender/v2';

test('a further page that failed comes when it is asked for again', async () => {
  const { page } = app;
  const rows = page.getByRole('listitem');
  await rows.first().waitFor();
  await app.control({ path: LIST, status: 500, times: 1 });
  const retry = page.getByRole('button', { name: 'Try again' });
  await scrollListTo(retry);
  const last = await rows.last().textContent();
  await retry.click();
  await retry.waitFor({ state: 'detached' });
  // Only the rows near the screen are drawn, so more of them show as other last ones.
  await page.waitForFunction(
    (before) => [...document.querySelectorAll('[role=listitem]')].at(-1)?.textContent !== before,
    last,
  );
});
