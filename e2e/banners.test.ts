/*
 * Checks two kinds of banner in the tender list, a seasonal one switched on through a settings
 * file and one that asks for missing profile data. The file is shared by the tests and set back to
 * off before each opening, so no season carries over. The folder goes after the last test.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { openForPerson, type Person } from './support/openForPerson';
import { scrollListTo } from './support/scrollList';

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
  person = await openForPerson({ realtimeFile, demoToken: 'demo' });
  await person.page.getByRole('listitem').first().waitFor();
});
afterEach(() => person.close());
afterAll(() => rmSync(folder, { recursive: true }));

test('a seasonal banner stands in the open list as soon as it is switched on', async () => {
  setSeason(true);
  // Scrolling to the banner waits until it exists, which has to happen without a restart.
  await person.page.getByLabel('Promotion').scrollIntoViewIfNeeded();
});

test('an answer in a banner changes the profile, and the next question follows', async () => {
  const headers = { 'X-QDX-TOKEN': 'demo' };
  const body = JSON.stringify({ companyName: '' });
  // Empties the company name directly on the server. The restart after it lets the app load a
  // profile that gives the banner something to ask.
  await person.ask('/api/v1/login/account/profile', { method: 'POST', headers, body });

  const page = await person.restartSignedIn();
  const save = page.getByRole('button', { name: 'Save', exact: true });
  await scrollListTo(page.getByText('Which company do you bid for?'));
  await save.click();
  await page.getByText('Please enter the name of your company').waitFor();
  // The extra spaces are part of the test: "  Menon   Road Works " must be saved as "Menon Road
  // Works".
  await page.getByRole('textbox', { name: 'Company name' }).fill('  Menon   Road Works ');
  const message = 'Down for maintenance';
  await person.control({ path: 'POST /api/v1/login/account/', times: 1, status: 503, message });
  await save.click();
  await page.getByText(message).waitFor();
  // Nothing is typed again, so the answer must have stayed in the field after the refusal.
  await save.click();
  await page.getByText('What do you bid for?').waitFor();
  // Asks the server itself, as the next question on the screen does not show what was stored.
  const changed = await (await person.ask('/api/v1/login/account/roledetail', { headers })).json();
  expect(changed.data.appUserInfoDto.companyName).toBe('Menon Road Works');
});
