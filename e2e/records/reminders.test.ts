/*
 * Follows one reminder on a tender's page from setting it to turning it off, while the test moves
 * the backend's clock. The backend reads the time through `now`, which adds `ahead` at each call,
 * so a new value counts without a restart. `page` is replaced when the app is opened again, and
 * the helpers read it when they are called.
 */
import { openForPerson, type Person } from '../support/openForPerson';

const DAY = 24 * 60 * 60 * 1000;

let person: Person;
/** How far the backend's clock is ahead. */
let ahead: number;

beforeEach(async () => {
  ahead = 0;
  person = await openForPerson({ now: () => Date.now() + ahead });
});
afterEach(() => person.close());

test('a reminder is set after a sign-in, refused when it is too late, changed, comes due and is turned off', async () => {
  const { control } = person;
  const open = () => person.restart('/tender/detail/100000001');
  let page = await open();
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  const choose = async (name: string) => {
    await press('More actions');
    await page.getByRole('menuitem', { name }).click();
  };
  const pickDay = async (time: number) => {
    await page.getByRole('button', { name: /^Date/ }).click();
    // The field takes a day as yyyy-mm-dd, cut here from the time in UTC.
    await page.getByLabel('Select date').last().fill(new Date(time).toISOString().slice(0, 10));
    await press('Confirm');
    await page.getByRole('dialog', { name: 'Select date' }).waitFor({ state: 'detached' });
  };

  await choose('Set reminder');
  await person.signInHere();
  await page.getByRole('dialog', { name: 'Set reminder' }).waitFor();

  // Sixty days ahead lies past the tender's closing and is refused; five days ahead is accepted.
  await pickDay(Date.now() + 60 * DAY);
  await press('SAVE');
  await page.getByText('Reminder cannot be set after closing time').first().waitFor();
  await pickDay(Date.now() + 5 * DAY);
  await control({ path: 'POST /api/v1/user-preference/reminders', delayMs: 1000 });
  await press('SAVE');
  await page
    .getByText(/^Reminder set at, /)
    .first()
    .waitFor();
  page = await open();
  await page.getByRole('switch', { name: 'Reminder' }).waitFor();

  // The reminder was set for five days ahead, so six days bring it due on the page that is already
  // open.
  ahead = 6 * DAY;
  await page
    .getByText(/^Reminder: /)
    .first()
    .waitFor();
  await page.getByRole('switch', { name: 'Reminder' }).click();
  await page.getByText('Reminder turned off').waitFor();
  await press('More actions');
  await page.getByRole('menuitem', { name: 'Set reminder' }).waitFor();
});
