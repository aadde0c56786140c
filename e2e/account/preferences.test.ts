/*
 * Sets, changes, resets and clears the five kinds of tender preferences through their screen, and
 * compares chips, editors and the home list with what the backend holds. The tests run on the demo
 * account: `open` starts the app at a path and replaces `page`, the small helpers act on whatever
 * `page` is at that moment, and `kept` and `followStates` reach the backend directly. Several
 * tests refuse a save on purpose to see what stays on screen.
 */
import type { Page } from 'playwright-core';
import { openForPerson, type Person } from '../support/openForPerson';
import { scrollListTo } from '../support/scrollList';
import { settled } from '../support/settled';

let person: Person;
let page: Page;

beforeEach(async () => {
  person = await openForPerson({ demoToken: 'demo' });
  page = await person.restartSignedIn();
  await page.getByRole('button', { name: 'Account' }).waitFor();
});
afterEach(() => person.close());

/**
 * Replaces the shared `page`. A locator made earlier stays bound to the page it came from, so make
 * new ones after this call.
 */
const open = async (path: string) => {
  page = await person.restart(path);
};
const button = (name: string) => page.getByRole('button', { name, exact: true });
const press = (name: string) => button(name).click();
const said = (text: string) => page.getByText(text).first().waitFor();

/** What the backend holds of the five kinds. */
const kept = async () => {
  const reply = await person.ask('/api/v1/user-preference', { headers: { 'X-QDX-TOKEN': 'demo' } });
  const { locations, authorities, keywords, value, emd } = (await reply.json()).data;
  return { locations, authorities, keywords, value, emd };
};

/**
 * For a kind that is still empty, as it starts from the Add button.
 */
const choose = async (kind: string, names: readonly string[]) => {
  await press(`Add ${kind}`);
  for (const name of names) await page.getByRole('checkbox', { name, exact: true }).click();
  await press('Save');
  // The button changing from Add to Edit is the sign that the save has arrived. Without this wait
  // the next step could run ahead of it.
  await button(`Edit ${kind}`).waitFor();
};

test('each kind is set, changed, reset and cleared, and the list on the home screen follows', async () => {
  await open('/preferences');
  await choose('Location', ['Goa', 'Kerala']);
  await choose('Authority', ['GAIL India Limited']);
  await press('Add Keyword');
  await page.getByRole('textbox').fill('bridge');
  await press('ADD');
  // The save takes along what is still in the field.
  await page.getByRole('textbox').fill(' road   works ');
  await press('Save');
  await press('Add Tender Amount');
  // Saving without a choice must leave the sheet open with a hint, since the radio button is
  // clicked in it right after.
  await press('SAVE');
  await said('Please select any option above');
  await page.getByRole('radio', { name: 'Below 1 Lac' }).click();
  await press('SAVE');
  await press('Add EMD');
  // 4.35 Lac has to arrive as exactly 435,000. Plain multiplication of 4.35 by 100,000 in floating
  // point comes out a little below that, which the comparison further on would catch.
  await page.getByRole('textbox', { name: 'From' }).fill('4.35');
  await page.getByRole('combobox', { name: 'From unit' }).selectOption('Lac');
  await page.getByRole('textbox', { name: 'To' }).fill('0');
  await press('SAVE');
  const reversed = page.getByText('From value must not be greater than To value');
  // The message stands at both ends, so the second one is awaited here. Mending one end has to
  // take both away.
  await reversed.nth(1).waitFor();
  // Each end may mend it, for both.
  await page.getByRole('textbox', { name: 'To' }).fill('1000');
  await reversed.first().waitFor({ state: 'detached' });
  await press('SAVE');
  // The unit of To was not touched and counts as Cr: 1000 times 10,000,000 is the 1e10 expected
  // below.
  await said('₹ 4.35 Lac - ₹ 1000 Cr');
  expect(await kept()).toEqual({
    locations: ['GOA', 'KERALA'],
    authorities: ['GAIL India Limited'],
    keywords: ['road works', 'bridge'],
    value: { first: 0, second: 99_999 },
    emd: { first: 435_000, second: 1e10 },
  });

  for (const kind of ['Authority', 'Tender Amount', 'EMD']) {
    await press(`Reset ${kind}`);
    // Looked for inside the dialog, so that the press goes to the confirmation and not to a button
    // on the screen behind it.
    await page.getByRole('alertdialog').getByRole('button', { name: 'Reset' }).click();
  }
  await said('Start adding your EMD preferences!');
  // Crossing out only marks a chip. One Apply then sends the changes of both kinds.
  await press('Remove Goa');
  await press('Remove road works');
  await press('Apply');
  await said('Preference updated');
  expect(await kept()).toMatchObject({ locations: ['KERALA'], keywords: ['bridge'] });
  await press('Go back');
  await button('Remove Kerala').waitFor();
  await button('Remove bridge').waitFor();

  await open('/preferences');
  // The list under the screen has a button of that name, too, until it is covered.
  await button('Edit Location').waitFor();
  await button('Reset All').last().click();
  await press('OK');
  await said('Preference settings cleared');
  await press('Go back');
  // An item has to be there first, as a screen without a list would have no Remove Kerala either.
  await page.getByRole('listitem').first().waitFor();
  await button('Remove Kerala').waitFor({ state: 'detached' });
});

test('a refused change says so: crossed-out chips come back, an editor keeps its ticks', async () => {
  await open('/preferences');
  await choose('Location', ['Goa']);
  const refuse = (message: string) =>
    person.control({ path: 'POST /api/v1/user-preference', status: 500, message, times: 1 });
  await refuse('Not now');
  await press('Remove Goa');
  await press('Apply');
  await said('Not now');
  await button('Remove Goa').waitFor();
  // With the chip back there is no change left to send, so Apply has to be gone.
  expect(await button('Apply').count()).toBe(0);

  await refuse('Nor now');
  await press('Edit Location');
  await page.getByRole('checkbox', { name: 'Kerala' }).click();
  await press('Save');
  await said('Nor now');
  expect(await page.getByRole('checkbox', { name: 'Kerala' }).isChecked()).toBe(true);
  // Pressed without another click on Kerala: the tick that outlived the refusal is what gets saved
  // now.
  await press('Save');
  await button('Remove Kerala').waitFor();
});

/** Past the app. */
const followStates = (names: readonly string[]) =>
  person.ask('/api/v1/user-preference/location', {
    method: 'POST',
    headers: { 'X-QDX-TOKEN': 'demo', 'Content-Type': 'application/json' },
    body: JSON.stringify(names),
  });

test('all states are ticked and cleared at once, also beside one that is no longer listed', async () => {
  await followStates(['Uttaranchal']);
  await open('/preferences');
  await press('Edit Location');
  // The state is part of the query, so a click is also a check: `all(false)` finds the box only
  // while it is unticked, `all(true)` only while it is ticked.
  const all = (checked: boolean) => page.getByRole('checkbox', { name: 'Select All', checked });
  await all(false).click();
  await page.getByRole('checkbox', { name: 'Goa', checked: true }).waitFor();
  await all(true).click();
  await page.getByRole('checkbox', { name: 'Goa', checked: false }).waitFor();
});

test('a save that failed leaves what is ticked in its place', async () => {
  const address = '/api/v1/user-preference';
  await open('/preferences');
  await press('Add Location');
  const goa = page.getByRole('checkbox', { name: 'Goa', exact: true });
  await goa.click();
  const before = await goa.boundingBox();
  // An answer that cannot be read says nothing about whether the save was taken, so the app is
  // expected to fetch the preferences again.
  await person.control({ path: `POST ${address}`, status: 502, body: 'not JSON', times: 1 });
  // It may have been saved all the same.
  const asksAgain = page.waitForResponse(
    (answer) => answer.url().includes(address) && answer.request().method() === 'GET',
  );
  // The wait for that GET is set up before the press, because an answer that came earlier than the
  // listener would be missed.
  await press('Save');
  await said('Some error occurred');
  await asksAgain;
  await settled(page);
  // Position and size are compared, so a message or a reload that moved the list under the finger
  // would fail here.
  expect(await goa.boundingBox()).toEqual(before);
});

test('what was stored twice, in whatever capitals, is one choice, which goes as a whole', async () => {
  // GOA and Goa are one chip. Removing it takes both entries out and leaves KERALA and tamil_nadu,
  // the latter in the spelling in which it was stored.
  await followStates(['GOA', 'KERALA', 'Goa', 'tamil_nadu']);
  await open('/preferences');
  await press('Remove Goa');
  await press('Apply');
  await said('Preference updated');
  expect(await kept()).toMatchObject({ locations: ['KERALA', 'tamil_nadu'] });
  await button('Remove Kerala').waitFor();
  expect(await page.getByRole('button', { name: 'Remove Goa' }).count()).toBe(0);

  await press('Edit Location');
  // The stored 'tamil_nadu' has to be recognised as the listed Tamil Nadu, or this box would not
  // be ticked.
  await page.getByRole('checkbox', { name: 'Tamil Nadu', checked: true }).click();
  await press('Save');
  await button('Remove Kerala').waitFor();
  expect(await button('Remove Tamil Nadu').count()).toBe(0);
  expect(await kept()).toMatchObject({ locations: ['KERALA'] });
});

test('the steps on offer in the list lead to the right editors, one after the other', async () => {
  // Hides the outer `choose` within this test. Waiting for the title of the next step also makes
  // sure that the save before it has led on to that step.
  const choose = async (title: string) => {
    await page.getByText(title).waitFor();
    await press('Choose');
  };
  await scrollListTo(page.getByText('What do you bid for?'));
  await choose('What do you bid for?');
  await page.getByRole('textbox').fill('work');
  await press('ADD');
  await press('Save');
  await choose('Where do you work?');
  // Select All is one way to answer this step, and the save is enough to bring up the next
  // question.
  await page.getByRole('checkbox', { name: 'Select All' }).click();
  await press('Save');
  await choose('Whom do you work for?');
  await page.getByRole('checkbox').first().click();
  await press('Save');
  await choose('How large are your tenders?');
  await page.getByRole('dialog', { name: 'Tender Amount Preferences' }).waitFor();
});
