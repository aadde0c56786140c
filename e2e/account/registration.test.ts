/*
 * Signs a new user in by code and works through the registration form that follows. Server replies
 * to the profile update are arranged before the button that sends it is pressed. A message on the
 * screen, or the Email field leaving the page, then tells how the form ended. Two of the tests
 * finish with a restart, where the Account button shows that the session was kept.
 */
import { openForPerson, type Person } from '../support/openForPerson';
import { untilFocused } from '../support/untilFocused';

const UPDATE = 'POST /api/v1/login/account/profile';

let person: Person;
afterEach(() => person.close());

test('a new user at home registers after a refusal, and is still signed in after a restart', async () => {
  person = await openForPerson();
  const { page, button, field, control } = person;
  await person.signInWithCode('Mobile Number', '9811122233');
  await field('Email').fill('asha@example.com');
  await button('Submit').click();
  await page.getByText('Enter a company name').waitFor();
  await field('Company Name').fill('Kulkarni Roads');
  await page.getByText('Enter a company name').waitFor({ state: 'detached' });

  // The refusal is spent on one request, while the delay has no such limit. The later double click
  // therefore meets a slow save, and its second click lands while the first is still under way.
  await control({ path: UPDATE, times: 1, status: 400, message: 'This email id is in use.' });
  await control({ path: UPDATE, delayMs: 1000 });
  await button('Submit').click();
  await page.getByText('This email id is in use.').waitFor();
  expect(await field('Company Name').inputValue()).toBe('Kulkarni Roads');
  await field('Email').fill('asha.k@example.com');
  await button('Submit').dblclick();
  // Playwright will not wait on a locator that finds two elements, so last() keeps this valid if
  // the message is shown twice.
  await page.getByText('Profile completed!').last().waitFor();
  await field('Email').waitFor({ state: 'detached' });

  const restarted = await person.restart();
  await restarted.getByRole('button', { name: 'Account' }).waitFor();
});

test('a registration that can’t be saved is left, and the app works, also after a restart', async () => {
  person = await openForPerson();
  const { page, button, field, control } = person;
  await person.signInWithCode('Mobile Number', '9811122234');
  // Without a times limit the refusal stands for the rest of the test, so leaving the form cannot
  // depend on a save that worked.
  await control({ path: UPDATE, status: 503, message: 'Down for maintenance' });
  await field('Email').fill('asha@example.com');
  await field('Company Name').fill('Kulkarni Roads');
  await button('Submit').click();
  await page.getByText('Down for maintenance').waitFor();
  await button('Skip Now').click();
  await field('Email').waitFor({ state: 'detached' });
  await button('Follow').first().click();
  await button('Followed').first().waitFor();

  const restarted = await person.restart();
  await restarted.getByRole('button', { name: 'Account' }).waitFor();
});

test('a new user abroad skips the registration with an e-mail address alone', async () => {
  person = await openForPerson({ country: 'FRANCE' });
  const { page, button, field } = person;
  await person.signInWithCode('Mobile Number', '612345678');
  await button('Save Geographies').click();
  await untilFocused(page.getByRole('dialog', { name: 'Set Your Keywords' }));
  await page.getByRole('button', { name: /^Add road/ }).click();
  await button('Save the Keywords').click();
  // The sheet may still be moving under a click.
  await button('Skip Now').press('Enter');
  await page.getByText('Enter an email id').waitFor();
  // count() does not wait. It means something here because the e-mail message, which the same
  // press brings up, has already been seen.
  expect(await page.getByText('Enter a company name').count()).toBe(0);
  await field('Company Name').fill('12');
  await field('Email').fill('paul@example.com');
  await button('Skip Now').click();
  await field('Email').waitFor({ state: 'detached' });
  // The keyword picked before the form must still be in effect after it was skipped.
  await button('Remove road').waitFor();
});
