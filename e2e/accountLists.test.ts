/*
 * Opens the lists of viewed and of downloaded tenders from the account in turn, filters each by
 * yesterday, and checks that the entries left all carry that day.
 */
import { openForPerson, type Person } from './support/openForPerson';

let person: Person;

beforeEach(async () => {
  person = await openForPerson();
});
afterEach(() => person.close());

test('what was viewed and downloaded is listed by the days on which it was', async () => {
  const { page, button, signIn } = person;
  await signIn('9800000001');
  await button('Account').click();
  for (const [name, label] of [
    ['Viewed Tenders', 'Viewed On: '],
    ['Downloaded Tenders', 'Downloaded On: '],
  ] as const) {
    await button(name).click();
    await page.getByRole('tab', { name: /^Indian Tenders \(\d+\)$/ }).waitFor();
    await button('Date Filter').click();
    await page.getByRole('radio', { name: 'Yesterday' }).click();
    await button('Apply').click();
    await button('Yesterday').waitFor();
    // allTextContents() does not wait, so today's entries must have left and one entry must be
    // there before the labels are read.
    await page.getByText(`${label}Today`).first().waitFor({ state: 'detached' });
    await page.getByText(label).first().waitFor();
    const days = await page.getByText(label).allTextContents();
    // The set folds any number of rows into their distinct labels, so a single row of another day
    // is enough to fail.
    expect(new Set(days)).toEqual(new Set([`${label}1 day ago`]));
    // Returns to the account, where the next round looks for its button.
    await button('Go back').last().click();
  }
});
