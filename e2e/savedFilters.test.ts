/*
 * Saves, edits, applies and deletes filters of the tender list, including when replies fail, a
 * message interrupts or the user has yet to sign in. `person` and `page` are shared by the tests
 * and the helpers, and the locators read `page` at each call, so it has to be set before any of
 * them is used and again after a restart, which `arrive` does. Most paths run from `filterBy`,
 * which filters the list, through `create` or the save sheet to `openSaved`, where the stored
 * filters are picked and changed. The list and a sheet above it can hold controls of the same
 * name, which is why `first` and `last` matter here.
 */
import type { Page, Request } from 'playwright-core';
import { openForPerson, type Person } from './support/openForPerson';
import { push } from './support/push';
import { restartExplained } from './support/restartExplained';
import { scrollListTo } from './support/scrollList';
import { until } from './support/until';

let person: Person;
let page: Page;

/**
 * A string has to be the whole name, while a pattern decides for itself how much it matches.
 */
const button = (name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });
/**
 * The same name serves a chip above the list and one in the sheet of saved filters; where both are
 * there, the tests take the last for the sheet's.
 */
const chip = (name: string) => button(`Remove ${name}`);
/** Above the list; a card in it may have another. */
const openSave = () => button('Save Filter').first().click();
/** At the foot of the sheet. */
const save = () => button('Save Filter').last().click();
const filter = (name: string) => page.getByRole('radio', { name, exact: true });
const field = (name: string) => page.getByRole('textbox', { name, exact: true });
const sheet = (name: string) => page.getByRole('dialog', { name });
/**
 * Takes the first match, since a wait on a locator that finds several elements would fail.
 */
const told = (text: string) => page.getByText(text, { exact: true }).first().waitFor();

afterEach(() => person.close());

/**
 * Sets the shared `page` before anything is looked up. The Account button shows that the user is
 * signed in, and the first item that the list has come; counts read earlier could belong to
 * neither.
 */
const arrive = async (opened: Promise<Page>) => {
  page = await opened;
  await button('Account').waitFor();
  await page.getByRole('listitem').first().waitFor();
};

const openFilters = () => button(/^Filters & Sort/).click();

const start = async () => {
  person = await openForPerson({ demoToken: 'demo' });
  await arrive(restartExplained(person));
};

/**
 * Adds states to what the list is already filtered by and returns once the list shows the new
 * total. After `filterBy('Goa')`, a call with 'Kerala' leaves both in force. The total can
 * therefore be read right after it.
 */
const filterBy = async (...states: string[]) => {
  await openFilters();
  // The name may carry the number of states already chosen: 'State', 'State 1' and 'State2' all
  // match, 'States' does not.
  await button(/^State( ?\d+)?$/).click();
  for (const name of states) {
    await page.getByRole('checkbox', { name, exact: true }).click();
  }
  // Until the new list is there, the number is that of the list before.
  // Other questions name the chosen states, too.
  const found = page.waitForResponse(
    (reply) =>
      reply.url().includes('/api/tender/v2') &&
      states.every((name) => reply.request().postData()?.includes(`"${name}"`)),
  );
  // The wait for the reply is already set up, since the reply may come before the sheet has gone.
  await button(/^Apply Now/).click();
  await sheet('Filters & Sort').waitFor({ state: 'detached' });
  for (const name of states) await chip(name).waitFor();
  // The count in the reply is compared with the text on the page: for a `totalElements` of 42 the
  // wait ends once the text starts with '42'.
  const { data } = await (await found).json();
  await until(async () => Boolean((await total())?.startsWith(data.tenderData.totalElements)));
};

const openSaved = async () => {
  await openFilters();
  await button(/^Saved Filters/).click();
};

/**
 * Gives the text as it is at the moment, which may still be that of an older list; callers that
 * expect a change repeat the call through `until`.
 */
const total = () => page.getByText(/active tenders/).textContent();

/** Creates a filter of that name from what the list shows. */
const create = async (name: string) => {
  await openSave();
  await button('Create New Filter').click();
  await field('New Filter Name').fill(name);
  await button('Create').click();
};

test('a filter is saved, extended, applied, renamed and deleted', async () => {
  await start();
  await filterBy('Goa');
  await create('Coast');
  await told('Coast created successfully');
  await sheet('Save Filters').waitFor({ state: 'detached' });

  await filterBy('Kerala');
  const both = await total();
  await openSave();
  await filter('Coast').click();
  // The list is filtered by Goa and Kerala, and Coast already holds Goa, so one filter is new.
  await told('Adding New Filters  (1)');
  await save();
  await told('Coast details updated successfully');
  await sheet('Save Filters').waitFor({ state: 'detached' });

  await arrive(person.restart());
  // The restarted list must not be filtered yet, or the same total after applying Coast would
  // prove nothing.
  expect(await total()).not.toBe(both);
  await openSaved();
  await filter('Coast').click();
  await button('Apply Filter').click();
  await chip('Goa').waitFor();
  await chip('Kerala').waitFor();
  await until(async () => (await total()) === both);

  await openSaved();
  await filter('Coast').click();
  await button('Edit Coast').click();
  await field('Filter Name').fill('South');
  // The list behind the sheet has a chip for Goa too; the last one belongs to the filter being
  // edited.
  await chip('Goa').last().click();
  await button('Update Filter').click();
  await filter('South').waitFor();
  await button('Delete Filter').click();
  await sheet('Delete Saved Filter').getByRole('button', { name: 'Delete', exact: true }).click();
  await told('South deleted successfully');
  await filter('South').waitFor({ state: 'detached' });
  // The list has followed its filter.
  await sheet('Delete Saved Filter').waitFor({ state: 'detached' });
  await button('Close').click();
  await sheet('Saved Filters').waitFor({ state: 'detached' });
  // Taking Goa out of the saved filter has reached the list, while deleting that filter has not
  // taken Kerala from it.
  await chip('Kerala').waitFor();
  await chip('Goa').waitFor({ state: 'detached' });
});

test('the default filter starts the list after a restart, until it is reset', async () => {
  await start();
  await filterBy('Goa');
  const filtered = await total();
  await openSave();
  // This filter is applied at the start without being picked: after the restart, the Goa chip is
  // awaited with no sheet opened.
  await filter('My Preference').click();
  await save();
  await told('My Preference details updated successfully');

  await arrive(person.restart());
  await chip('Goa').waitFor();
  await until(async () => (await total()) === filtered);
  await openSaved();
  await button('Edit My Preference').click();
  await button('Reset Filter').click();
  await button('Reset All').last().click();
  await told('My Preference reset successfully');

  await arrive(person.restart());
  expect(await total()).not.toBe(filtered);
});

test('what the server refuses stays as it was, and can be sent again', async () => {
  await start();
  await filterBy('Goa');
  // The half second before the refusal keeps the request under way for a while, as a slow server
  // would.
  const refuse = (path: string) =>
    person.control({ path, times: 1, status: 503, message: 'No more room', delayMs: 500 });
  await refuse('POST /api/filters/');
  const sent: string[] = [];
  // Counts the requests to create from here on: the refused one and a single one for the double
  // click make two. The listener belongs to this page and would not follow a restart.
  page.on('request', (request: Request) => {
    if (request.url().includes('/api/filters/') && request.method() === 'POST')
      sent.push(request.url());
  });
  await create('Coast');
  await told('No more room');
  expect(await field('New Filter Name').inputValue()).toBe('Coast');
  await button('Create').dblclick();
  await told('Coast created successfully');
  await sheet('Save Filters').waitFor({ state: 'detached' });
  expect(sent).toHaveLength(2);

  await openSaved();
  await button('Edit Coast').click();
  await button('Delete Filter').click();
  // Ordered just before the deletion is confirmed. The filter must still be listed after the
  // message.
  await refuse('DELETE /api/filters');
  await sheet('Delete Saved Filter').getByRole('button', { name: 'Delete', exact: true }).click();
  await told('No more room');
  await filter('Coast').waitFor();
});

test('a filter that was saved without an answer gets the name and values of the next press', async () => {
  await start();
  await filterBy('Goa', 'Kerala');
  // The reply breaks off on its way, so the app hears of an error although the server has saved
  // the filter. It holds for one request and is ordered again for the update.
  const lost = { path: 'POST /api/filters/', breaksAfter: 5, bytesPerSecond: 1000, times: 1 };
  await person.control(lost);
  await create('Cost');
  await told('Some error occurred, please try after some time');
  // The filter exists by now under the name 'Cost'. The next press must rename that one rather
  // than add another.
  await field('New Filter Name').fill('Coast');
  await button('Create').click();
  await sheet('Save Filters').waitFor({ state: 'detached' });
  await openSaved();
  await button('Edit Coast').click();
  await field('Filter Name').fill('South');
  await person.control(lost);
  await button('Update Filter').click();
  await page
    .getByText(/^Some error/)
    .first()
    .waitFor();
  // The name and the states both change after the lost reply, so the next press has to send what
  // the sheet holds now and not repeat the earlier request.
  await field('Filter Name').fill('Beaches');
  await chip('Goa').last().click();
  await button('Update Filter').click();
  await filter('Beaches').waitFor();
  // Beaches and My Preference make two; a press that had created another filter would make it
  // three.
  await told('Saved Filters (2)');
  await arrive(person.restart());
  await openSaved();
  await filter('Beaches').click();
  await button('Apply Filter').click();
  await chip('Kerala').waitFor();
  // `count` does not wait, so it is asked after the Kerala chip has shown that the filter is
  // applied.
  expect(await chip('Goa').count()).toBe(0);
});

test('a message leaves what was changed of a saved filter, until that is saved or given up', async () => {
  await start();
  await filterBy('Goa', 'Kerala');
  await create('Coast');
  await sheet('Save Filters').waitFor({ state: 'detached' });
  const edit = async () => {
    await openSaved();
    await button('Edit Coast').click();
  };
  const opened = sheet('Saved Filters');
  // Looked up within the sheet, because the list has a button of the same name.
  const goa = opened.getByRole('button', { name: 'Remove Goa' });
  await edit();
  await field('Filter Name').fill('South');
  await goa.click();
  // The message leads to another list in the middle of the edit. The Bihar chip shows that it has
  // opened, and the sheet must then come back with the name South and without Goa.
  await push(person, { title: 'New tenders', actionUri: '/bihar-tenders/active' });
  await button('Open').first().click();
  await chip('Bihar').waitFor();
  await edit();
  expect(await field('Filter Name').inputValue()).toBe('South');
  expect(await goa.count()).toBe(0);

  // Closing the sheet gives the changes up, so the next edit starts from what is saved: the name
  // Coast, with Goa.
  await button('Close').click();
  await opened.waitFor({ state: 'detached' });
  await edit();
  expect(await field('Filter Name').inputValue()).toBe('Coast');
  await goa.waitFor();
});

test('a signed-out user saves the filters of the list from a card in it, by signing in', async () => {
  person = await openForPerson();
  // Set by hand, because `arrive` waits for an Account button and this user is not signed in.
  page = person.page;
  await page.getByRole('listitem').first().waitFor();
  await filterBy('Goa');
  const card = page.getByText('Get Daily Tender alert on your Whatsapp');
  await scrollListTo(card);
  // The last button of this name is the one on the card here, as no sheet is open.
  await save();
  // What the list is filtered by may change before the answer that the save waits for.
  await person.control({ path: 'GET /api/filters?', delayMs: 5000, times: 1 });
  await person.signInHere();
  await button('Account').waitFor();
  await page.mouse.move(200, 500);
  // The list is where it was left, once the sign-in has gone from above it.
  await until(async () => {
    await page.mouse.wheel(0, -20_000);
    return chip('Goa').isVisible();
  });
  // Goa is taken off the list while the reply ordered above may still be on its way. The save that
  // was pressed before the sign-in must finish all the same, and the card then goes.
  await chip('Goa').click();
  await told('My Preference details updated successfully');
  await card.waitFor({ state: 'detached' });
});

test('the company is asked for over the sheet that needs it, and what that holds can then be saved', async () => {
  person = await openForPerson();
  await person.signIn('9800000003');
  // The page is open already, so it is wrapped in a promise to fit `arrive`.
  await arrive(Promise.resolve(person.page));
  await create('Roads');
  const company = sheet('Update Company Profile');
  await company.getByRole('textbox', { name: 'GST No.' }).fill('27ABCDE1234F1Z5');
  await company.getByRole('button', { name: 'Submit' }).click();
  await company.waitFor({ state: 'detached' });
  // The first press of Create led to the company sheet. The name has to be there still beneath it,
  // and a second press creates the filter.
  expect(await field('New Filter Name').inputValue()).toBe('Roads');
  await button('Create').click();
  await told('Roads created successfully');
});
