/*
 * Checks what several tabs of one browser do to each other. The tabs are pages of one context and
 * so share its storage, where the session's token lies. Each test makes its own person, which is
 * closed after it, and openTab adds a page at the address of the person's first page.
 */
import { openForPerson, type Person } from './support/openForPerson';

let person: Person;

afterEach(() => person.close());

const openTab = async () => {
  const tab = await person.context.newPage();
  await tab.goto(person.page.url());
  return tab;
};

test('four tabs load at once, and each goes on', async () => {
  person = await openForPerson({ demoToken: 'demo' });
  // The restart closes the page that person still holds, so the test has to go on with the one
  // returned here.
  const first = await person.restartSignedIn();
  await first.getByRole('button', { name: 'Account' }).waitFor();
  const tabs = [first, ...(await Promise.all([1, 2, 3].map(openTab)))];
  for (const tab of tabs) await tab.getByRole('listitem').first().waitFor();
  // By then each listens to what the backend has to tell.
  await first.waitForTimeout(3000);
  await Promise.all(
    tabs.map(async (tab) => {
      await tab.getByRole('button', { name: 'Notifications' }).click();
      await tab.getByText('New tenders that match your preferences').first().waitFor();
    }),
  );
});

test('a session that ends in one tab leaves alone who has signed in since in another', async () => {
  person = await openForPerson();
  const { page, button, signIn } = person;
  await signIn('9800000001');
  const other = await openTab();
  await other.getByRole('button', { name: 'Account' }).waitFor();

  await button('Account').click();
  await button('Logout').click();
  await button('OK').click();
  await page.getByRole('main').getByRole('button', { name: 'Sign In' }).waitFor();
  await button('Go back').last().click();
  // The helpers of the person act on the oldest open page, so this signs in the first tab and
  // leaves the other alone.
  await signIn('9800000002');
  // The other tab still shows the first account.
  await other.getByRole('button', { name: 'Notifications' }).click();
  await other.getByText('Your session has ended. Please sign in again.').waitFor();

  // The reload starts from what the storage holds now: had the other tab cleared the newer
  // session, no account would be there to open.
  await page.reload();
  await button('Account').click();
  await page.getByText('9800000002').waitFor();
});
