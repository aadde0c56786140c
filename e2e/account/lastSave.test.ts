/*
 * Drives the account screens while a save is still under way, and checks that whatever is opened
 * in the meantime ends up with the result of that save. Before each test a demo session is opened,
 * restarted signed in and taken to the Account screen; the helpers share `person` and `page` from
 * there. The usual course is to hold a POST back, save, leave, open a form again, let the POST
 * through, and then compare the screen or what the backend holds.
 */
import type { Page } from 'playwright-core';
import { holdBack } from '../support/holdBack';
import { openForPerson, type Person } from '../support/openForPerson';
import { push } from '../support/push';
import { until } from '../support/until';

let person: Person;
let page: Page;

beforeEach(async () => {
  person = await openForPerson({ demoToken: 'demo' });
  page = await person.restartSignedIn();
  await press('Account');
});
afterEach(() => person.close());

/**
 * Takes the last match in document order, since a screen that lies over another can repeat the
 * names of its buttons.
 */
const press = (name: string) => person.button(name).last().click();
const tick = (name: string) => page.getByRole('checkbox', { name, exact: true }).click();
/**
 * Asks the backend past the page and unwraps `data`. The headers stand after the spread, so they
 * replace any that `init` brings along.
 */
const held = async (path: string, init?: RequestInit) =>
  (await (await person.ask(path, { ...init, headers: { 'X-QDX-TOKEN': 'demo' } })).json()).data;
const preference = () => held('/api/v1/user-preference');

/** Holds a save back until the form that is open by then has waited for it. */
const holdSave = async (path: string) => {
  // The hold has to be in place before the press that saves, so a test calls this first and keeps
  // the returned function for later.
  const letThrough = await holdBack(page, 'POST', path);
  return async () => {
    // A loading indicator is the proof that the open form is waiting for the save. Letting the
    // POST through without it could answer before the form had anything to wait for.
    await page.getByRole('progressbar', { name: 'Loading' }).last().waitFor();
    letThrough();
  };
};

test('the details wait for what is saved in them, and so does the contact, and can be left', async () => {
  const { field } = person;
  await press('Personal Details');
  // Read before anything is changed: the end of the test puts these two back and compares the
  // backend with them.
  const [name, email] = [await field('Name').inputValue(), await field('Email').inputValue()];
  const answer = await holdSave('account/profile');
  await field('Name').fill('Wrong Name');
  await field('Email').fill('wrong@example.com');
  await press('Save');
  await press('Go back');
  await press('Personal Details');
  // The form is left while it still loads, so the buttons after this have to work although the
  // save has no answer yet.
  await page.getByRole('progressbar', { name: 'Loading' }).last().waitFor();
  await press('Go back');
  await press('Edit');
  await person.button('Edit Contact').click();
  await answer();
  // The contact form was opened during the hold, and must show the name from the save instead of
  // the one read at the start.
  expect(await field('Name').inputValue()).toBe('Wrong Name');
  await field('Name').fill(name);
  await field('Email').fill(email);
  await press('SUBMIT');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  expect(await held('/api/v1/login/account/profile', { method: 'POST', body: '{}' })).toMatchObject(
    { appUserInfoDto: { name, email } },
  );
});

test.each([
  ['granted', {}],
  ['refused', { status: 503, message: 'Not now' }],
])('a state that is unticked again stays so when the first save is %s', async (outcome, rule) => {
  await press('Preferences');
  // `times: 1` confines the rule to the first save, so the one that carries the correction is
  // answered as usual in both runs.
  await person.control({ path: 'user-preference/location', times: 1, ...rule });
  const answer = await holdSave('user-preference/location');
  await press('Add Location');
  for (const state of ['Goa', 'Kerala']) await tick(state);
  await press('Save');
  await press('Go back');
  await press('Add Location');
  await answer();
  // Both states were ticked in the first save, and a refusal must not lose those ticks. One click
  // therefore takes Kerala off in either run, which leaves Goa alone.
  await tick('Kerala');
  expect(await page.getByText('Not now').count()).toBe(outcome === 'refused' ? 2 : 0);
  await press('Save');
  await person.button('Remove Goa').waitFor();
  expect((await preference()).locations).toEqual(['GOA']);
});

test('a keyword that is crossed out and added again stays', async () => {
  const add = async () => {
    // The button is called Edit Keyword once a keyword is kept. One pattern serves the first
    // addition and the one made while the removal is held.
    await page.getByRole('button', { name: /^(Add|Edit) Keyword$/ }).click();
    await page.getByRole('textbox').fill('bridge');
    await press('Save');
  };
  await press('Preferences');
  await add();
  await person.button('Edit Keyword').waitFor();
  const answer = await holdSave('user-preference');
  await press('Remove bridge');
  await press('Apply');
  // These two need each other: the editor waits for the held save, and `answer` waits for the
  // loading indicator of that editor. Awaiting one before starting the other would stall.
  await Promise.all([add(), answer()]);
  await until(async () => (await preference()).keywords.includes('bridge'));
});

test('the settings open with what was on its way', async () => {
  const change = async (name: string, value: string) => {
    await press('Notification Settings');
    await page.getByRole('combobox', { name }).selectOption(value);
    await press('Save');
  };
  const answer = await holdSave('notificationChannel');
  await change('Frequency', 'WEEKLY');
  await press('Go back');
  await Promise.all([change('Medium', 'SMS'), answer()]);
  await until(async () => (await preference()).notificationChannels.includes('SMS'));
  // The second save was made in a form opened before the first had its answer, and must not put
  // the earlier frequency back.
  expect((await preference()).notificationFrequency).toBe('WEEKLY');
});

test('so do the categories of a contract', async () => {
  await press('My Contracts');
  const answer = await holdSave('contract/update');
  const edit = () => person.button('Edit Contract').first().click();
  await edit();
  const title = await page.getByText(/^Edit Contract - /).textContent();
  // The second piece between the dashes is the id: 'Edit Contract - 12 - Roads' would give '12'.
  const contractId = title?.split(' - ')[1];
  const sectors = async (): Promise<readonly { sectorName: string }[]> =>
    (await held(`/api/v1/contract/meta/${contractId}`)).contract.sectors;
  // The sectors are fetched once, before the first removal. With their chips gone, Electrical is
  // the only one in the held save.
  for (const { sectorName } of await sectors()) await press(`Remove ${sectorName}`);
  await tick('Electrical');
  await press('Continue');
  await press('Go back');
  await edit();
  await answer();
  await tick('Machinery');
  await press('Continue');
  await person.button('Next').waitFor();
  // Machinery is added to what the held save contained. `toEqual` compares the order too, and the
  // sector ticked later comes first.
  expect(await sectors()).toEqual([{ sectorName: 'Machinery' }, { sectorName: 'Electrical' }]);
});

test('an offering that was picked is there again after a message has closed its sheet', async () => {
  await press('Edit');
  await press('Add Offering');
  await person.field('Enter Name Or Code').fill('pump');
  await press('Add Water Pumps');
  // Opening the message leads to another list and closes the sheet, with the offering picked but
  // not yet saved.
  await push(person, { title: 'New tenders', actionUri: '/goa-tenders/active' });
  await page.getByRole('dialog').getByRole('button', { name: 'Open' }).click();
  await person.button('Remove Goa').waitFor();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await page.goBack();
  await press('Add Offering');
  await person.button('Remove Water Pumps').waitFor();
});
