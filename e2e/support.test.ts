/*
 * Covers the prompt for a rating, the side menu and the late discovery of the user's country.
 * There is no common opening: each test sets `person` itself, as one of them needs a country of
 * its own, and the hook closes it. What the app asks of the backend is checked by waiting for the
 * request and reading its body, and such waits start before the press that sends it.
 */
import { openForPerson, type Person } from './support/openForPerson';
import { settled } from './support/settled';

const RATING = '/api/v1/admin/user-misc/submitRating';

let person: Person;
afterEach(() => person.close());

/** What the app sends to a path of the backend. */
const sentTo = async (path: string) => {
  // Sees requests sent from the call on, so it is called before the press and awaited after it.
  const request = await person.page.waitForRequest((sent) => sent.url().endsWith(path));
  return request.postDataJSON();
};

/** Signs in. Nobody is asked for a rating before the server has said who is to be spared. */
const signInToRate = async () => {
  const preferences = person.page.waitForResponse((reply) =>
    reply.url().endsWith('/api/v1/user-preference'),
  );
  await person.signIn('9800000002');
  await preferences;
};

test('a rating arrives with its comment, after a refusal; who refuses to rate is not asked again', async () => {
  person = await openForPerson();
  const { page, button, field, control } = person;
  const openInbox = async () => {
    await button('Notifications').click();
    await page.getByText('No notification found.').waitFor();
  };
  const prompt = page.getByRole('dialog', { name: 'Rate the app' });
  await signInToRate();
  await openInbox();
  await page.getByRole('radio', { name: 'Bad', exact: true }).click();
  await field('Comment').fill('The list jumps.');
  await control({ path: RATING, times: 1, status: 503, message: 'Try later.' });
  await button('Submit').click();
  await prompt.getByText('Try later.').waitFor();
  // Set up after the refusal has been shown, so that it catches the second attempt and not the
  // refused one.
  const sent = sentTo(RATING);
  await button('Submit').click();
  // 'Bad' is sent as a rating of 2. The comment typed before the refusal goes along without being
  // typed again, and further fields in the body are allowed.
  expect(await sent).toMatchObject({
    appPlatform: 'ANDROID',
    feedback: 'The list jumps.',
    rating: 2,
    ratingEvent: 'DAILY_NOTIFICATIONS_CLICKED',
  });
  await prompt.waitFor({ state: 'detached' });
});

test('who closes the prompt is not asked again, not even after another sign-in', async () => {
  person = await openForPerson();
  const { page, button } = person;
  const prompt = page.getByRole('dialog', { name: 'Rate the app' });
  await signInToRate();
  await button('Notifications').click();
  // A happy answer leads to the store, unless the user leaves before.
  await page.getByRole('radio', { name: 'Very good' }).click();
  await page.getByText(/^Redirecting in \d seconds$/).waitFor();
  // Leaves while the countdown is still running, before it can redirect.
  await page.keyboard.press('Escape');
  await prompt.waitFor({ state: 'detached' });
  await button('Go back').last().click();

  await button('Account').click();
  await button('Logout').click();
  await button('OK').click();
  await page.getByRole('main').getByRole('button', { name: 'Sign In' }).waitFor();
  expect(await button('Viewed Tenders').count()).toBe(0);
  await button('Go back').last().click();
  await signInToRate();
  await button('Notifications').click();
  await page.getByText('No notification found.').waitFor();
  // `count` does not wait, so the page is given time to bring up a prompt first; asked at once, it
  // could be 0 just for being early.
  await settled(page);
  expect(await prompt.count()).toBe(0);
});

test('every entry of the side menu leads where it says', async () => {
  person = await openForPerson();
  const { page, button, signIn } = person;
  await signIn('9800000001');
  const choose = async (group: string, entry: string) => {
    await button('Menu').click();
    const menu = page.getByRole('dialog', { name: 'Menu' });
    // An empty group name means that the entry is looked for in the whole menu.
    const entries = group ? menu.getByRole('group', { name: group, exact: true }) : menu;
    await entries.getByRole('link', { name: entry, exact: true }).click();
    await menu.waitFor({ state: 'detached' });
  };
  const searched = (wanted: object) =>
    page.waitForRequest((sent) => {
      // Requests other than POST give no body and so never match. Just the wanted keys are
      // compared: `{ tenderEntity: 'GLOBAL_TENDER' }` accepts a body whatever else it holds.
      const body = sent.method() === 'POST' ? sent.postDataJSON() : undefined;
      return Object.entries(wanted).every(([key, value]) => body?.[key] === value);
    });

  for (const [group, entry, wanted] of [
    ['Global Tenders', 'All Global Tenders', { tenderEntity: 'GLOBAL_TENDER' }],
    [
      'Indian Tenders',
      'All Indian Tenders',
      { tenderEntity: 'TENDER_LISTING', defaultFilter: false },
    ],
    ['Indian Tenders', 'By Preferences', { tenderEntity: 'TENDER_LISTING', defaultFilter: true }],
    ['Tender Results', 'GEM Tender Results', { tenderEntity: 'TENDER_RESULT' }],
  ] as const) {
    // The wait comes before the choice, so a search sent while the menu is closing is not missed.
    // The two Indian entries ask for the same `tenderEntity` and are told apart by
    // `defaultFilter`.
    const asked = searched(wanted);
    await choose(group, entry);
    await asked;
  }
  await page.getByText('GEM', { exact: true }).first().waitFor();

  await choose('', 'GEM & Bid Advisory');
  await page.getByRole('main', { name: 'Gem Register' }).waitFor();
});

test('a country that is found out late leaves open filters as they are', async () => {
  person = await openForPerson({ country: 'FRANCE' });
  await person.page.getByRole('tab', { name: 'Tenders', exact: true, selected: true }).waitFor();
  // Clears what the first start has stored, so that the restarted app has to ask for the country
  // again.
  await person.page.evaluate(() => localStorage.clear());
  await person.control({ path: '/api/internal/address', delayMs: 5000, times: 1 });
  const page = await person.restart();
  // The answer is delayed by five seconds, which leaves time to open the filters and tick Goa
  // before it arrives.
  const found = page.waitForResponse((reply) => reply.url().endsWith('/api/internal/address'));
  await page.getByRole('button', { name: /^Filters & Sort/ }).click();
  await page.getByRole('button', { name: /^State/ }).click();
  const goa = page.getByRole('checkbox', { name: 'Goa', exact: true });
  await goa.click();
  await found;
  // The tick is read after the answer has come and the page has had time to act on it; read
  // earlier, it would not show whether the country had changed anything.
  await settled(page);
  expect(await goa.isChecked()).toBe(true);
});
