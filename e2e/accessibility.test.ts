import { type AxeResults, source as axe, type RunOptions } from 'axe-core';
import type { Locator } from 'playwright-core';
import { openForPerson, type Person } from './support/openForPerson';

const OPTIONS: RunOptions = {
  runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'],
  // The browser gives the focus to what scrolls by itself.
  rules: { 'scrollable-region-focusable': { enabled: false } },
};

/** What is hard for people who see badly, hear the screen or use no mouse. */
const faults = async ({ page }: Person): Promise<string[]> => {
  // What fades or slides in has to stand first.
  await page.waitForTimeout(600);
  await page.evaluate(axe);
  const { violations } = await page.evaluate<AxeResults>(`axe.run(${JSON.stringify(OPTIONS)})`);
  return violations.flatMap(({ id, nodes }) =>
    nodes.map(({ html, failureSummary }) => `${id}: ${html} ${failureSummary}`),
  );
};

let person: Person;
beforeAll(async () => {
  person = await openForPerson();
});
afterAll(() => person.close());

test('every piece of the screens can be read, and has a name', async () => {
  const { page, button } = person;
  await page.setViewportSize({ width: 360, height: 2600 });
  await page.goto(new URL('/?gallery', page.url()).href);
  for (const name of ['Pieces', 'Fields', 'Form', 'Overlays']) {
    await page.getByRole('tab', { name }).click();
    if (name === 'Form') await button('Report').click();
    expect(await faults(person)).toEqual([]);
  }
  for (const name of ['Action card', 'Status card']) {
    await button(name).click();
    expect(await faults(person)).toEqual([]);
    await page.keyboard.press('Escape');
    await page.getByRole('dialog').waitFor({ state: 'detached' });
  }
});

test('so can the editors of filters', async () => {
  const { page, button } = person;
  await page.setViewportSize({ width: 400, height: 800 });
  await page.goto(new URL('/', page.url()).href);
  await page.getByRole('button', { name: /^Filters & Sort/ }).click();
  const row = (name: string) => page.getByRole('dialog').getByRole('button', { name });
  for (const name of ['Keyword', 'Category', 'City', 'Tender Amount', 'Sort By']) {
    await row(name).click();
    expect(await faults(person)).toEqual([]);
    await button('Back').click();
  }
  await row('More Filters').click();
  for (const name of ['Created Date', 'Procurement Type']) {
    await row(name).click();
    expect(await faults(person)).toEqual([]);
  }
});

test('so can the way into an account', async () => {
  const { page, button, field } = person;
  await page.setViewportSize({ width: 400, height: 800 });
  await page.goto(new URL('/', page.url()).href);
  await person.signInButton.click();
  await field('Mobile Number').waitFor();
  expect(await faults(person)).toEqual([]);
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
  await open('/');
  await signIn('9800000001');
  await button('Notifications').click();
  await button('View Now').first().waitFor();
  expect(await faults(person)).toEqual([]);
  await open('/notification-settings');
  await button('Save').waitFor();
  expect(await faults(person)).toEqual([]);
  await open('/tender/detail/100000001');
  await button('More actions').click();
  expect(await faults(person)).toEqual([]);
  await page.getByRole('menuitem', { name: 'Set reminder' }).click();
  await button('SAVE').waitFor();
  expect(await faults(person)).toEqual([]);
  await button('SAVE').click();
  await page.getByRole('switch').waitFor();
  expect(await faults(person)).toEqual([]);
});

test('the keyboard goes past the search into the list, and comes back to the record it left', async () => {
  const { page, tabTo } = person;
  await page.setViewportSize({ width: 400, height: 800 });
  await page.goto(new URL('/', page.url()).href);
  const records = page.getByRole('listitem').getByRole('link');
  await records.first().waitFor();
  await tabTo('Search');
  await tabTo('Archived');

  const record = records.nth(3);
  await record.focus();
  await page.keyboard.press('Enter');
  await page.getByRole('heading', { name: 'Tender Details' }).waitFor();
  await page.goBack();
  await record.and(page.locator(':focus')).waitFor();

  // Upwards, too, no bar covers what has the focus.
  for (let steps = 0; steps < 8; steps++) {
    await page.keyboard.press('Shift+Tab');
    await page.waitForTimeout(300);
    const isClear = await page.evaluate(() => {
      const focused = document.activeElement;
      const { left, top, width, height } = focused?.getBoundingClientRect() ?? new DOMRect();
      const seen = document.elementFromPoint(left + width / 2, top + height / 2);
      return focused?.contains(seen) ?? false;
    });
    expect(isClear).toBe(true);
  }
});

test('the keyboard goes on where the user works when what had the focus goes', async () => {
  const { page, button, field, control } = person;
  const { keyboard } = page;
  const hasFocus = (control: Locator) => control.and(page.locator(':focus')).waitFor();
  const tabLeadsTo = async (control: Locator) => {
    await keyboard.press('Tab');
    await hasFocus(control);
  };
  await page.goto(new URL('/', page.url()).href);
  await page.getByRole('listitem').first().waitFor();
  // The explanation of the filters comes once their sheet stands, and only the first time.
  await page.addLocatorHandler(button('Skip'), (skip) => skip.press('Enter'));
  await keyboard.press('Tab');
  await page.getByRole('combobox', { name: 'Search' }).fill('solar');
  // The part that will show them has the focus before the first of them comes.
  await control({ path: '/api/tender/v2', delayMs: 1000, times: 1 });
  const found = page.waitForResponse(/tender\/v2/);
  await keyboard.press('Enter');
  await hasFocus(page.getByRole('main'));
  await found;
  await page.getByText(/solar/i).first().waitFor();
  await tabLeadsTo(page.getByRole('listitem').first().getByRole('link'));

  await button('Filters & Sort (1)').press('Enter');
  await button('Keyword 1').press('Enter');
  await field('Search Keyword').fill('pump');
  await keyboard.press('Enter');
  await hasFocus(field('Search Keyword'));
  // Nothing lies over what was added until the typing goes on.
  await page.getByRole('menuitem').first().waitFor({ state: 'detached' });
  await keyboard.type('p');
  await page.getByRole('menuitem').first().waitFor();
  await keyboard.press('Backspace');
  await keyboard.press('ArrowDown');
  await hasFocus(page.getByRole('menuitem').first());
  await keyboard.press('Tab');
  await hasFocus(button('Selected Keywords (2)'));
  await button('Remove pump').press('Enter');
  await tabLeadsTo(button('Remove solar'));
  await button('Back').press('Enter');
  await hasFocus(button('Keyword 1'));
  await keyboard.press('Enter');
  await tabLeadsTo(button('Back'));
  await keyboard.press('Enter');
  await hasFocus(button('Keyword 1'));
  await keyboard.press('Escape');
  await hasFocus(button('Filters & Sort (1)'));
});
