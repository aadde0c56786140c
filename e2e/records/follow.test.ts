import { type OpenApp, openApp } from '../support/openApp';

let app: OpenApp;

beforeEach(async () => {
  app = await openApp({ demoToken: 'demo' });
});
afterEach(() => app.close());

test('a followed tender stands in a list of its own until that is cleared', async () => {
  const page = await app.restartSignedIn();
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  await button('Account').waitFor();

  const cards = page.getByRole('listitem');
  const unfollowed = cards.filter({ has: button('Follow') }).first();
  const tender = cards.filter({
    hasText: (await unfollowed.getByRole('link').textContent()) ?? '',
  });
  const follow = tender.getByRole('button', { name: 'Follow', exact: true });
  const followed = tender.getByRole('button', { name: 'Followed', exact: true });
  await follow.click();
  await followed.waitFor();
  await tab('Followed').click();
  await followed.waitFor();

  await app.control({ path: '/saved-tenders/', status: 500, delayMs: 500 });
  await followed.click();
  await follow.waitFor();
  await page.getByText('Not able to unsave.').waitFor();
  await followed.waitFor();

  await button('Clear all followed tenders').first().click();
  await button('OK').click();
  await page.getByText('No results found').waitFor();
  await tab('Active').click();
  await follow.waitFor();
});
