/*
 * Follows tenders from the list and checks that the Followed tab, the other lists and the server's
 * answer agree. Both tests work signed in with the demo token, and use the same token to change
 * that user's data directly. A card is remembered by its text, as its button changes between
 * Follow and Followed.
 */
import { holdBack } from '../support/holdBack';
import { type OpenApp, openApp } from '../support/openApp';

let app: OpenApp;

beforeEach(async () => {
  app = await openApp({ demoToken: 'demo' });
});
afterEach(() => app.close());

test('a followed tender stands in a list of its own until that is cleared', async () => {
  // It can be cleared where nothing is followed abroad.
  await app.ask('/api/v1/user-preference/saved-tenders', {
    method: 'DELETE',
    headers: { 'X-QDX-TOKEN': 'demo' },
  });
  const page = await app.restartSignedIn();
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  await button('Account').waitFor();

  const cards = page.getByRole('listitem');
  // Looked up anew at each use, this gives another card once the first is followed. So the text is
  // read now and tender is found by it.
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

  // No number of times is given, so the refusal stays in force. With the reply held back, the card
  // must show Follow at once, and return to Followed when the refusal arrives.
  await app.control({ path: '/saved-tenders/', status: 500 });
  const answer = await holdBack(page, 'POST', '/saved-tenders/');
  await followed.click();
  await follow.waitFor();
  answer();
  await page.getByText('Not able to unsave.').waitFor();
  await followed.waitFor();

  await button('Clear all followed tenders').first().click();
  await button('OK').click();
  await page.getByText('No results found').waitFor();
  await tab('Active').click();
  await follow.waitFor();
});

test('what one follows is found also where one prefers something else', async () => {
  let page = await app.restartSignedIn();
  await page.getByRole('button', { name: 'Account' }).waitFor();
  // Functions, because the restart below puts another page in the variable.
  const cards = () => page.getByRole('listitem');
  const follow = page.getByRole('button', { name: 'Follow', exact: true });
  const unfollowed = cards().filter({ has: follow }).first();
  const title = (await unfollowed.getByRole('link').textContent()) ?? '';
  const tender = () => cards().filter({ hasText: title });
  await tender().getByRole('button', { name: 'Follow', exact: true }).click();
  await tender().getByRole('button', { name: 'Followed', exact: true }).waitFor();
  // A preference that is set past the app, so it takes a restart to be read. The word is one that
  // the followed tender does not contain.
  await app.ask('/api/v1/user-preference/keyword', {
    method: 'POST',
    headers: { 'X-QDX-TOKEN': 'demo', 'Content-Type': 'application/json' },
    body: JSON.stringify(['zzzz']),
  });
  page = await app.restart();
  // Shows that the preference is in force. Without this wait the tender could be found simply
  // because nothing was filtered yet.
  await page.getByRole('button', { name: 'Remove zzzz' }).waitFor();
  await page.getByRole('tab', { name: 'Followed', exact: true }).click();
  await tender().waitFor();
});
