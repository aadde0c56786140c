/*
 * Changes the preferences and saved filters of the demo account from two sides at once and checks
 * that neither side undoes the other. The page edits through its screens, while `elsewhere` sends
 * requests with the same token, as another phone would. The order matters: an editor is opened and
 * changed first, then the other side writes, and only then the page saves. The merged result is
 * read back through `elsewhere` and `savedFilter`.
 */
import type { Page } from 'playwright-core';
import { goBack } from '../support/goBack';
import { openForPerson, type Person } from '../support/openForPerson';
import { restartExplained } from '../support/restartExplained';
import { scrollListTo } from '../support/scrollList';

let person: Person;
let page: Page;

const demo = async () => {
  person = await openForPerson({ demoToken: 'demo' });
  page = await restartExplained(person);
  await person.button('Account').waitFor();
};
afterEach(() => person.close());

/**
 * A string has to match the whole name, while a pattern leaves room for a changing count, as in
 * 'State 2'.
 */
const press = (name: string | RegExp) =>
  page
    .getByRole('button', { name, exact: typeof name === 'string' })
    .last()
    .click();
const tick = (name: string) => page.getByRole('checkbox', { name, exact: true }).click();
const said = (text: string) => page.getByText(text, { exact: true }).first().waitFor();
const closed = () => page.getByRole('dialog').waitFor({ state: 'detached' });

const typeKeyword = async (keyword: string) => {
  await press('Account');
  await press('Preferences');
  await press('Add Keyword');
  await page.getByRole('textbox').fill(keyword);
};

const PREFERENCE = '/api/v1/user-preference';
/**
 * The name is encoded since it may contain blanks: 'My Preference' becomes 'My%20Preference'.
 */
const filterAt = (name: string) =>
  `/api/filters/tender-listing?tenderEntity=TENDER_LISTING&filterName=${encodeURIComponent(name)}`;

/** What the other phone of the demo account sends, or is told. */
const elsewhere = async (path: string, body?: unknown) => {
  const headers = { 'X-QDX-TOKEN': 'demo', 'Content-Type': 'application/json' };
  const post = { method: 'POST', body: JSON.stringify(body) };
  // With a body this is a POST, without one the spread adds nothing and it stays a GET.
  return (await (await person.ask(path, { headers, ...(body ? post : {}) })).json()).data;
};
const savedFilter = async (name: string) =>
  (await elsewhere('/api/filters?tenderEntity=TENDER_LISTING')).savedFilters[name].filter;

test('the preferences keep what another phone has changed while they are edited', async () => {
  await demo();
  await typeKeyword('bridge');
  // Comes between typing and saving, so the editor knows nothing of canal. After the save there
  // have to be chips for both.
  await elsewhere(`${PREFERENCE}/keyword`, ['canal']);
  await press('Save');
  await person.button('Remove canal').waitFor();

  await press('Add Location');
  await tick('Goa');
  // Only the tick for Goa is a change made here. It is added to the Kerala of the other side,
  // which gives KERALA, GOA at the end.
  await elsewhere(`${PREFERENCE}/location`, ['KERALA']);
  await press('Save');
  await person.button('Remove Kerala').waitFor();

  await press('Remove bridge');
  await elsewhere(`${PREFERENCE}/keyword`, ['bridge', 'canal', 'dam']);
  // Apply reads the preferences before it writes them. With that reading refused it has to report
  // the refusal and change nothing.
  await person.control({ path: `GET ${PREFERENCE}`, times: 1, status: 503, message: 'Not now' });
  await press('Apply');
  await said('Not now');
  // The refusal has brought the chip back, so it is crossed out once more. Taking bridge from
  // bridge, canal, dam leaves canal and dam.
  await press('Remove bridge');
  await press('Apply');
  await said('Preference updated');
  expect(await elsewhere(PREFERENCE)).toMatchObject({
    keywords: ['canal', 'dam'],
    locations: ['KERALA', 'GOA'],
  });
});

const filterByGoa = async () => {
  await press(/^Filters & Sort/);
  await press(/^State( ?\d+)?$/);
  await tick('Goa');
  await press(/^Apply Now/);
  await closed();
  await person.button('Remove Goa').waitFor();
};

test('so do saved filters, and the card that makes a list the preferences', async () => {
  await demo();
  await elsewhere(filterAt('Coast'), {
    filter: { LOCATION_STRING: ['Kerala'], KEYWORD: ['port'] },
  });
  await filterByGoa();
  await page.getByRole('button', { name: 'Save Filter', exact: true }).first().click();
  // Picking a saved filter joins its content with the list on screen, so Goa from the list stands
  // beside Kerala and port.
  await page.getByRole('radio', { name: 'Coast' }).click();
  await press('Remove port');
  // The other side adds pier and World Bank while port is already crossed out here. The save has
  // to apply just the own changes, Goa added and port removed, to this newer content.
  await elsewhere(filterAt('Coast'), {
    filter: { LOCATION_STRING: ['Kerala'], KEYWORD: ['port', 'pier'], MFA: ['World Bank'] },
  });
  await press('Save Filter');
  await said('Coast details updated successfully');
  await closed();
  expect(await savedFilter('Coast')).toEqual({
    LOCATION_STRING: ['Goa', 'Kerala'],
    KEYWORD: ['pier'],
    MFA: ['World Bank'],
  });

  const card = page.getByText('Get Daily Tender alert on your Whatsapp');
  await scrollListTo(card);
  // Written after the card has come into view, so canal is not in the list on screen and has to be
  // picked up by the save itself.
  await elsewhere(`${PREFERENCE}/keyword`, ['canal']);
  await press('Save Filter');
  await said('My Preference details updated successfully');
  expect(await savedFilter('My Preference')).toEqual({
    KEYWORD: ['canal'],
    LOCATION_STRING: ['Goa'],
  });
  await card.waitFor({ state: 'detached' });
});

test('what is saved as preferences in one place is there in the other', async () => {
  await demo();
  await typeKeyword('bridge');
  await press('Save');
  // The editor has a chip of it, too.
  await person.button('Edit Keyword').waitFor();
  // Two steps lead from the preferences over the account back to the list.
  await goBack(page, 2);
  await filterByGoa();
  await page.getByRole('button', { name: 'Save Filter', exact: true }).first().click();
  await page.getByRole('radio', { name: 'My Preference' }).click();
  // The chip shows that the choice has brought in what the preferences screen saved. Saving
  // earlier could be done without it.
  await person.button('Remove bridge').last().waitFor();
  await press('Save Filter');
  await said('My Preference details updated successfully');
  await closed();
  await press('Account');
  await press('Preferences');
  await person.button('Remove Goa').waitFor();
  await person.button('Remove bridge').waitFor();
});
