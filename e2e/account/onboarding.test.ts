/*
 * Takes new users through the questions that follow their first sign-in, at home, abroad and on
 * the single page that asks for everything, and checks that the list on the home screen is then
 * narrowed to the answers. The tests sign in with a code, fill in what the steps ask for, provoke
 * refusals on the way and read the result from the Remove buttons of the list. Since country and
 * earlier use of the list differ, a test opens its own `person`, which `afterEach` closes.
 */
import type { Locator } from 'playwright-core';
import { openForPerson, type Person } from '../support/openForPerson';

const SAVE = 'POST /api/filters/*';

let person: Person;
afterEach(() => person.close());

const register = async () => {
  await person.field('Email').fill('asha@example.com');
  await person.field('Company Name').fill('Kulkarni Roads');
  await person.button('Submit').click();
};

/** What the list on screen is narrowed to. */
const isListedBy = (value: string) => person.button(`Remove ${value}`).waitFor();

/**
 * Passes when the lower edge of the row lies above the top of Submit: y 100 and height 40 against
 * a button at 150 give 140 < 150. Without a Submit button on view the limit is 0, and such a row
 * fails.
 */
const expectInView = async (row: Locator) => {
  const { y = 0, height = 0 } = (await row.boundingBox()) ?? {};
  const foot = (await person.button('Submit').boundingBox())?.y;
  expect(y + height).toBeLessThan(foot ?? 0);
};

test('a new user at home says what to look for, also after refusals, and sees a list of that', async () => {
  person = await openForPerson();
  const { page, button, field, control } = person;
  await person.signInWithCode('Mobile Number', '9811122231');
  await register();
  // Nothing is picked yet, so the press has to bring up the hint and leave the step open.
  await button('Save the Keywords').click();
  await page.getByText('Please select atlease one Keywords').first().waitFor();

  await field('Search By Keywords').pressSequentially('road');
  await page.getByRole('menuitem', { name: 'road marking' }).click();
  // The unfinished word is there to bring up suggestions. `exact` then takes canteen itself and
  // not a longer suggestion that contains it.
  await field('Search By Keywords').fill('cantee');
  await page.getByRole('menuitem', { name: 'canteen', exact: true }).click();
  await page.getByText('Selected Keywords (2)').waitFor();
  // The save takes along what is still in the field.
  await field('Search By Keywords').fill('culvert, steel');

  // The first rule refuses a single save. The second slows the saves by a second, so that the
  // double click further down lands its second click while a save is still running.
  await control({ path: SAVE, times: 1, status: 500, message: 'Down for maintenance' });
  await control({ path: SAVE, delayMs: 1000 });
  await button('Save the Keywords').click();
  await page.getByText('Down for maintenance').waitFor();
  // The comma makes two keywords of 'culvert, steel', so the two picked before become four. They
  // have to be there after the refusal too, ready for the next try.
  await page.getByText('Selected Keywords (4)').waitFor();
  await button('Save the Keywords').dblclick();
  await page.getByText('Keywords added to your Preference').last().waitFor();
  // The field goes away when the step is done, so the chips awaited next are those of the list.
  await field('Search By Keywords').waitFor({ state: 'detached' });
  await isListedBy('road marking');
  await isListedBy('canteen');
  await isListedBy('culvert');
  await isListedBy('steel');
});

test('a visitor keeps the filter of the list, and a search made there is no keyword', async () => {
  person = await openForPerson();
  const { page, button, control } = person;
  await page.getByRole('button', { name: /^Filters & Sort/ }).click();
  await page.getByRole('button', { name: /^State( ?\d+)?$/ }).click();
  await page.getByRole('checkbox', { name: 'Goa', exact: true }).click();
  await page.getByRole('button', { name: /^Apply Now/ }).click();
  // The sheet names it, too, and holds the focus until it has gone.
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await isListedBy('Goa');
  // The search is made before the sign-in. That the save without a pick is turned down further on
  // shows that it was not taken for a keyword.
  await page.getByRole('combobox', { name: 'Search', exact: true }).fill('bord');
  await page.getByRole('menuitem').first().click();

  await person.signInWithCode('Mobile Number', '9811122231');
  await register();
  await button('Save the Keywords').click();
  await page.getByText('Please select atlease one Keywords').first().waitFor();
  await page
    .getByRole('button', { name: /^Add railway/ })
    .first()
    .click();
  await control({ path: SAVE, status: 503, message: 'Down for maintenance', times: 1 });
  await button('Save the Keywords').click();
  // After the refusal the step can be skipped, but the test tries again. The rule was good for one
  // request, so this save goes through.
  await button('Skip Now').waitFor();
  await button('Save the Keywords').click();
  await page.getByText('Keywords added to your Preference').last().waitFor();
  // Goa was set by the visitor before there was an account, and has to narrow the list still.
  await isListedBy('Goa');
});

test('a new user abroad is led from places to keywords and the company, and ends on tenders there', async () => {
  person = await openForPerson({ country: 'FRANCE' });
  const { page, button, field } = person;
  await person.signInWithCode('Email Id', 'paul.durand@example.com');
  // The country of this person is chosen beforehand, which makes one geography without a click.
  await page.getByText('Selected Geographies (1)').waitFor();
  await button('Remove France').waitFor();
  // The new place is added before France goes, so the choice passes from one to two and back to
  // one without being empty in between.
  await page.getByRole('button', { name: /^Add Western Africa/ }).click();
  await button('Remove France').click();
  await button('Save Geographies').click();
  await page.getByRole('button', { name: /^Add road/ }).click();
  await button('Save the Keywords').click();

  // The address is known from the sign-in.
  await field('Company Name').fill('Durand Routes');
  expect(await field('Email').count()).toBe(0);
  await button('Submit Profile').click();
  await page.getByText('Profile completed!').last().waitFor();
  await isListedBy('Western Africa');
  await isListedBy('road');
  expect(await button('Remove France').count()).toBe(0);

  // The preferences of a user abroad are that list.
  await button('Remove road').click();
  await button('Account').click();
  await button('Preferences').click();
  await page.getByRole('heading', { name: 'By Preferences' }).waitFor();
  // Road was taken off the list a moment ago and is here again, so that removal did not touch the
  // saved preferences. The editor that follows is what changes them.
  await isListedBy('road');
  await button('Edit Preferences').click();
  await button('Edit My Preference').click();
  // The list behind the editor has a button of the same name, hence the last one.
  await button('Remove road').last().click();
  await button('Update Filter').click();
  await page.getByText('My Preference details updated successfully').first().waitFor();
  await button('Close').first().click();
  await button('Remove road').waitFor({ state: 'detached' });
  await button('Go back').click();
  await page.getByText('Notification Settings').waitFor();

  // The app has to come up again with what was just saved.
  const restarted = await person.restart();
  await restarted.getByRole('button', { name: 'Account' }).waitFor();
});

test.each([
  ['at home', 'Indian Tenders', 'Search States', 'goa', 'Goa'],
  ['abroad', 'Global Tenders', 'Search Geographies', 'western af', 'Western Africa'],
])('one new user in ten is asked for everything at once, here about tenders %s', async (...row) => {
  // The first entry of a row only completes the title of the test. The others are the tab, the
  // label of the field for places, what is typed there and the suggestion to take.
  const [, mode, search, typed, place] = row;
  person = await openForPerson();
  const { page, button, field } = person;
  await page.getByRole('tab', { name: mode }).click();
  const searched = page.getByRole('combobox', { name: 'Search', exact: true });
  await searched.fill('bridge');
  await searched.press('Enter');
  await isListedBy('bridge');
  // This number gets the page with all fields at once, while the one used in the tests for the
  // steps is led from one to the next.
  await person.signInWithCode('Mobile Number', '9811122230');
  await register();
  await field(search).fill(typed);
  await page.getByRole('menuitem', { name: place }).click();
  // The last field of the page makes room for its suggestions.
  await field('Search Keywords').fill('railway');
  await expectInView(page.getByRole('menuitem', { name: 'railway', exact: true }));
  await page.getByRole('menuitem', { name: 'railway', exact: true }).click();
  // Nobody is that fast: a press in the first second is taken for one for the step before.
  await page.waitForTimeout(1000);
  await button('Submit').click();
  await page.getByText('Filters Saved Successfully').last().waitFor();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  // The search from before the sign-in still rules the list. The saved place and keyword come to
  // light once it is cleared.
  await isListedBy('bridge');
  await button('Clear search').click();
  await isListedBy(place);
  await isListedBy('railway');
});

test('who leaves a step has a working app, and is asked again after the next sign-in', async () => {
  person = await openForPerson();
  const { page, field } = person;
  await person.signInWithCode('Mobile Number', '9811122231');
  await register();
  await field('Search By Keywords').fill('road');
  await page.getByRole('menuitem').first().waitFor();
  // The first press is for the suggestions.
  await page.keyboard.press('Escape');
  await page.getByRole('menuitem').first().waitFor({ state: 'detached' });
  // The step must have outlived the first press, otherwise the second would prove nothing about
  // leaving it.
  await page.getByText('Set Your Keywords').waitFor();
  await page.keyboard.press('Escape');
  await page.getByText('Set Your Keywords').waitFor({ state: 'detached' });
  // Following a tender shows that the app underneath still responds after the step was left.
  await page.getByRole('button', { name: 'Follow' }).first().click();
  await page.getByRole('button', { name: 'Followed' }).first().waitFor();

  await person.button('Account').click();
  await person.button('Logout').click();
  await person.button('OK').click();
  await page.getByRole('main').getByRole('button', { name: 'Sign In' }).waitFor();
  await person.button('Go back').last().click();
  await person.signInWithCode('Mobile Number', '9811122231');
  // Leaving the step did not count as an answer, so the same number is asked once more.
  await page.getByText('Set Your Keywords').waitFor();
});
