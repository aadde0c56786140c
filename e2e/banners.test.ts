import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Locator } from 'playwright-core';
import { openForPerson, type Person } from './support/openForPerson';

const folder = mkdtempSync(join(tmpdir(), 'banners-'));
const realtimeFile = join(folder, 'values.json');
const setSeason = (status: boolean) => {
  const image = { imgMobile: 'http://api.moxlet.test/images/roads.png', url: '' };
  const data = { PROMOTION_LONG_IMAGES: { planSlotMap: { DEFAULT: [image] } } };
  writeFileSync(realtimeFile, JSON.stringify({ 'festive-elements': { status, data } }));
};

let person: Person;

beforeEach(async () => {
  setSeason(false);
  person = await openForPerson({ realtimeFile });
  await person.page.getByRole('listitem').first().waitFor();
});
afterEach(() => person.close());
afterAll(() => rmSync(folder, { recursive: true }));

const scrollTo = async (wanted: Locator) => {
  const { page } = person;
  await page.mouse.move(200, 500);
  while ((await wanted.count()) === 0) {
    await page.mouse.wheel(0, 300);
    await page.waitForTimeout(50);
  }
  await wanted.scrollIntoViewIfNeeded();
};

test('a seasonal banner stands in the open list as soon as it is switched on', async () => {
  setSeason(true);
  await scrollTo(person.page.getByLabel('Promotion'));
});

test('an answer in a banner changes the profile, and the next question follows', async () => {
  const { page, button, field, signIn } = person;
  await signIn('9811111111');
  await scrollTo(page.getByText('Which company do you bid for?'));
  await button('Save').click();
  await page.getByText('Please enter the name of your company').waitFor();
  await field('Company name').fill('  Menon   Road Works ');
  await button('Save').click();
  await field('Email id').waitFor();
  // The way to the account comes back with the top of the list.
  await page.mouse.wheel(0, -20_000);
  await button('Account').click();
  await page.getByText('Menon Road Works', { exact: true }).waitFor();
});
