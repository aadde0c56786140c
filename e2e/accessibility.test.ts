/*
 * Drives the app in a browser and checks that axe-core finds no faults on its screens, and that
 * the keyboard's focus lands where the user would go on. Each test gets a newly opened person,
 * shared through one variable and closed afterwards. The check looks at what is on the page at
 * that moment, so a test first brings up a screen or a message and then asks for its faults. Focus
 * is awaited rather than read once, because it may move after the press that causes it.
 */
import { type AxeResults, source as axe, type RunOptions } from 'axe-core';
import type { Locator } from 'playwright-core';
import { holdBack } from './support/holdBack';
import { openForPerson, type Person } from './support/openForPerson';
import { untilFocused } from './support/untilFocused';

const OPTIONS: RunOptions = {
  runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'],
  // The browser gives the focus to what scrolls by itself.
  rules: { 'scrollable-region-focusable': { enabled: false } },
};

const faultsNow = async ({ page }: Person): Promise<string[]> => {
  // The library's source goes into the page again for each check, since loading another page
  // throws away its globals.
  await page.evaluate(axe);
  // The call is a string because axe exists in the page and not here. The options travel as JSON,
  // and evaluate waits for the promise that comes back.
  const { violations } = await page.evaluate<AxeResults>(`axe.run(${JSON.stringify(OPTIONS)})`);
  // One line for each element: a rule broken by two elements gives two lines, so a failed
  // comparison with an empty list prints where to look.
  return violations.flatMap(({ id, nodes }) =>
    nodes.map(({ html, failureSummary }) => `${id}: ${html} ${failureSummary}`),
  );
};

/**
 * What is hard for people who see badly, hear the screen or use no mouse. What still fades or slides
 * in seems to have faults, which go.
 */
const faults = async (person: Person): Promise<string[]> => {
  let found: string[] = [];
  // A screen without faults is done after one wait of 600 ms. A lasting fault takes all ten, at
  // least six seconds, and what the last try found is returned.
  for (let tries = 0; tries < 10; tries++) {
    await person.page.waitForTimeout(600);
    found = await faultsNow(person);
    if (found.length === 0) break;
  }
  return found;
};

let person: Person;
beforeEach(async () => {
  person = await openForPerson();
});
afterEach(() => person.close());

test('every piece of the screens can be read, and has a name', async () => {
  const { page, button } = person;
  await page.setViewportSize({ width: 360, height: 2600 });
  // Resolving against the current address keeps the host and port and replaces the path and query.
  await page.goto(new URL('/?gallery', page.url()).href);
  for (const name of ['Pieces', 'Fields', 'Form', 'Overlays']) {
    await page.getByRole('tab', { name }).click();
    // Pressed before the check, so that what the form shows in answer is checked as well.
    if (name === 'Form') await button('Report').click();
    expect(await faults(person)).toEqual([]);
  }
  for (const name of ['Action card', 'Status card']) {
    await button(name).click();
    expect(await faults(person)).toEqual([]);
    await page.keyboard.press('Escape');
    // An overlay that is still there could lie over the button that opens the next one.
    await page.getByRole('dialog').waitFor({ state: 'detached' });
  }
});

test('so can the editors of filters', async () => {
  const { page, button } = person;
  await page.getByRole('button', { name: /^Filters & Sort/ }).click();
  // Searched within the dialog, so that a button of the same name on the page behind it doesn't
  // match.
  const row = (name: string) => page.getByRole('dialog').getByRole('button', { name });
  for (const name of ['Keyword', 'Category', 'City', 'Tender Amount', 'Sort By']) {
    await row(name).click();
    expect(await faults(person)).toEqual([]);
    await button('Back').click();
  }
  // The two rows behind this one are opened in turn without going back, unlike those above.
  await row('More Filters').click();
  for (const name of ['Created Date', 'Procurement Type']) {
    await row(name).click();
    expect(await faults(person)).toEqual([]);
  }
});

test('so can the way into an account', async () => {
  const { button, field } = person;
  await person.signInButton.click();
  await field('Mobile Number').waitFor();
  expect(await faults(person)).toEqual([]);
  // Two digits are too few for a number, so the press brings up a refusal, and that state is
  // checked before the full number goes in.
  await field('Mobile Number').fill('98');
  await button('Get OTP').click();
  expect(await faults(person)).toEqual([]);
  await field('Mobile Number').fill('9800000001');
  await button('Get OTP').click();
  await field('OTP').waitFor();
  expect(await faults(person)).toEqual([]);
});

test('so can notifications, their settings and reminders', async () => {
  const { page, button, signIn } = person;
  const open = (path: string) => page.goto(new URL(path, page.url()).href);
  await signIn('9800000001');
  await button('Notifications').click();
  // Without this wait the check could pass on a list that is still empty.
  await button('View Now').first().waitFor();
  expect(await faults(person)).toEqual([]);
  await open('/notification-settings');
  await button('Save').waitFor();
  expect(await faults(person)).toEqual([]);
  await open('/tender/detail/100000001');
  await button('More actions').click();
  expect(await faults(person)).toEqual([]);
  // The menu is checked while open, then the form for the reminder, and last the page with the
  // switch that appears after saving.
  await page.getByRole('menuitem', { name: 'Set reminder' }).click();
  await button('SAVE').waitFor();
  expect(await faults(person)).toEqual([]);
  await button('SAVE').click();
  await page.getByRole('switch').waitFor();
  expect(await faults(person)).toEqual([]);
});

test('the keyboard goes past the search into the list, and comes back to the record it left', async () => {
  const { page, tabTo } = person;
  const records = page.getByRole('listitem').getByRole('link');
  await records.first().waitFor();
  await tabTo('Search');
  await tabTo('Archived');

  // Counted from 0, so this is the fourth record. One that isn't the first shows that the focus
  // returns to the record itself and not just to the top of the list.
  const record = records.nth(3);
  await record.focus();
  await page.keyboard.press('Enter');
  await page.getByRole('heading', { name: 'Tender Details' }).waitFor();
  await page.goBack();
  await untilFocused(record);

  // Upwards, too, no bar covers what has the focus.
  for (let steps = 0; steps < 8; steps++) {
    await page.keyboard.press('Shift+Tab');
    // Asks what lies at the middle of the focused element: a box at 10, 100 that measures 200 by
    // 40 is probed at 110, 120. A bar on top would be found there instead, and the wait would run
    // out. A point outside the window finds nothing, which doesn't pass either.
    await page.waitForFunction(() => {
      const focused = document.activeElement;
      const { left, top, width, height } = focused?.getBoundingClientRect() ?? new DOMRect();
      const seen = document.elementFromPoint(left + width / 2, top + height / 2);
      return focused?.contains(seen);
    });
  }
});

test('the keyboard goes on where the user works when what had the focus goes', async () => {
  const { page, button, field, control } = person;
  const { keyboard } = page;
  const tabLeadsTo = async (control: Locator) => {
    await keyboard.press('Tab');
    await untilFocused(control);
  };
  await page.getByRole('listitem').first().waitFor();
  await keyboard.press('Tab');
  await page.getByRole('combobox', { name: 'Search' }).fill('solar');
  // The part that will show them has the focus before the first of them comes.
  await control({ path: '/api/tender/v2', delayMs: 1000, times: 1 });
  // Listens before the key is pressed, so the reply can't be missed. It is awaited only after the
  // focus was seen on the main part, which therefore had it while the reply was on its way.
  const found = page.waitForResponse(/tender\/v2/);
  await keyboard.press('Enter');
  await untilFocused(page.getByRole('main'));
  await found;
  await page.getByText(/solar/i).first().waitFor();
  // One Tab from the main part has to reach the first record, without passing the search again.
  await tabLeadsTo(page.getByRole('listitem').first().getByRole('link'));

  // The search for solar counts as one filter, under Keyword, which is why both labels carry a 1.
  await button('Filters & Sort (1)').press('Enter');
  await button('Keyword 1').press('Enter');
  await field('Search Keyword').fill('pump');
  await keyboard.press('Enter');
  // The field keeps the focus after a word is added, so that the next can be typed at once.
  await untilFocused(field('Search Keyword'));
  // Nothing lies over what was added until the typing goes on.
  await page.getByRole('menuitem').first().waitFor({ state: 'detached' });
  await keyboard.type('p');
  await page.getByRole('menuitem').first().waitFor();
  await keyboard.press('Backspace');
  // The answer to the shorter text replaces the rows, and one that had the focus with them.
  await page.getByRole('menuitem', { name: 'railway' }).first().waitFor();
  await keyboard.press('ArrowDown');
  await untilFocused(page.getByRole('menuitem').first());
  // Tab leaves the suggestions for the chosen words, now two: solar and pump.
  await keyboard.press('Tab');
  await untilFocused(button('Selected Keywords (2)'));
  // The pressed button goes with its chip, so the focus moves to the chip that is left. Once that
  // is removed as well, it falls back to the field.
  await button('Remove pump').press('Enter');
  await untilFocused(button('Remove solar'));
  // Without a chip left, what follows would ask for other words.
  await keyboard.press('Enter');
  await untilFocused(field('Search Keyword'));
  await button('Back').press('Enter');
  // The row has lost its count, since no keyword is left, and gets the focus because it opened the
  // editor.
  await untilFocused(button('Keyword'));
  await keyboard.press('Enter');
  await untilFocused(page.getByRole('heading', { name: 'Keyword' }));
  await tabLeadsTo(field('Search Keyword'));
  await button('Back').press('Enter');
  await untilFocused(button('Keyword'));
  await keyboard.press('Escape');
  // Escape closes the sheet, and the focus returns to the button that opened it, now with a count
  // of 0.
  await untilFocused(button('Filters & Sort (0)'));
});

test('the keyboard stays near a control that goes with its press, and people hear what changed', async () => {
  const { page, button, field } = person;
  const { keyboard } = page;
  const open = (path: string) => page.goto(new URL(path, page.url()).href);
  // Waits for the text in a region that screen readers announce when it changes. Finding the words
  // elsewhere on the screen would not be enough.
  const isTold = (text: string) =>
    page.locator('[aria-live=polite]').filter({ hasText: text }).first().waitFor();
  // Matches the tab only while it is selected, so waiting for its focus also proves that the press
  // chose it.
  const archived = page.getByRole('tab', { name: 'Archived', selected: true });
  await page.getByRole('tab', { name: 'Archived' }).press('Enter');
  await untilFocused(archived);
  await person.tabTo('Archive of');
  expect(await faults(person)).toEqual([]);

  await button('Filters & Sort (0)').press('Enter');
  // A frame around the whole window would mark nothing.
  const sheet = page.getByRole('dialog', { name: 'Filters & Sort' });
  await untilFocused(sheet);
  const frame = await sheet.evaluate((element) => {
    const { boxShadow, outlineStyle } = getComputedStyle(element);
    return { boxShadow, outlineStyle };
  });
  expect(frame).toEqual({ boxShadow: 'none', outlineStyle: 'none' });
  await button('Keyword').press('Enter');
  await field('Search Keyword').pressSequentially('pump');
  await isTold('suggestions: pump');
  await keyboard.press('Enter');
  await isTold('pump added');
  await page.getByRole('button', { name: /^Apply Now/ }).press('Enter');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await page.getByRole('button', { name: /^Reset All/ }).press('Enter');
  // Reset All goes once there is nothing to reset, and the focus must not be lost with it.
  await untilFocused(page.getByRole('tab', { name: 'Active' }));

  await person.signIn('9800000001');
  await page.getByRole('button', { name: /^Filters & Sort/ }).press('Enter');
  await button('Skip').press('Enter');
  await page.getByRole('button', { name: /^Saved Filters/ }).press('Enter');
  await untilFocused(page.getByRole('heading', { name: /^Saved Filters/ }));
  await keyboard.press('Escape');
  await untilFocused(page.getByRole('button', { name: /^Filters & Sort/ }));

  await open('/tender/detail/100000001');
  // Holds the request until answer is called. Otherwise the sign of sending could be gone before
  // the test sees it.
  const answer = await holdBack(page, 'POST', '/api/tender-listings/v2/email');
  await button('Email').press('Enter');
  await page.getByLabel('Sending the email').waitFor();
  answer();
  await untilFocused(button('Email'));

  await open('/notification-settings');
  // The label has a curved apostrophe; a straight one would not match.
  const address = field('Other Email ID’s');
  await address.fill('site@example.com');
  await keyboard.press('Enter');
  await isTold('site@example.com added');
  await untilFocused(address);

  await button('Go back').press('Enter');
  await button('Account').press('Enter');
  await button('Logout').press('Enter');
  await button('OK').press('Enter');
  // Logging out takes the pressed controls away, so the focus goes to the way back in.
  await untilFocused(button('Sign In'));
});

test('the keyboard reaches all of a record, and goes on where more of a list begins', async () => {
  const { page, button, signIn, tabTo } = person;
  await signIn('9800000001');
  const search = page.getByRole('combobox', { name: 'Search' });
  await search.focus();
  await untilFocused(search);
  await page.keyboard.type('pump');
  const told = page.locator('[aria-live=polite]').filter({ hasText: 'suggestions: pump' });
  // Waits until the suggestions are announced before leaving the page.
  await told.waitFor();
  await page.goto(new URL('/tender/detail/100000001', page.url()).href);
  await tabTo('6 More');
  await page.keyboard.press('Enter');
  // The button for more goes with its press, and the focus lands on the first entry that it
  // brought.
  await untilFocused(page.getByRole('button', { name: /^Technical Specifications/ }));
  for (const name of ['Download All', 'Follow Tender', 'Chat with us']) await tabTo(name);

  // Each screen that opens says its name, and so does a list.
  await page.getByRole('link', { name: 'Mumbai, Maharashtra', exact: true }).press('Enter');
  await untilFocused(page.getByRole('main', { name: 'Tenders' }));
  await button('Account').press('Enter');
  await untilFocused(page.getByRole('heading', { name: 'Account' }));
  await button('Notification Settings').press('Enter');
  await untilFocused(page.getByRole('heading', { name: 'Notification Settings' }));
  expect(await faults(person)).toEqual([]);

  // Letters choose from a closed menu; other keys open it and choose nothing that they pass.
  await page.getByRole('combobox', { name: 'Medium' }).press('s');
  // Email is taken out first, so that its coming back would betray a key that chooses in passing.
  await button('Remove Email').press('Enter');
  await page.getByRole('combobox', { name: 'Medium' }).focus();
  // Home and Escape must leave the choice alone, and the arrows pass entries until Enter takes
  // Whatsapp.
  for (const key of ['Home', 'Escape', 'ArrowDown', 'ArrowDown', 'ArrowDown', 'Enter'])
    await page.keyboard.press(key);
  await button('Remove Whatsapp').waitFor();
  // count doesn't wait, so it is read after the new entry has appeared. A 0 shows that no key
  // chose Email on the way.
  expect(await button('Remove Email').count()).toBe(0);
});
