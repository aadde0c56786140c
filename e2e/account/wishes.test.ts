/*
 * Checks that someone abroad who is asked to sign in halfway through an action gets that action
 * done afterwards. The two sign-in helpers take over once the sign-in is showing, so a test has to
 * press the button that calls for it first.
 */
import { openForPerson, type Person } from '../support/openForPerson';

let person: Person;
beforeEach(async () => {
  person = await openForPerson({ country: 'FRANCE' });
});
afterEach(() => person.close());

const byEmail = async () => {
  // A double click must lead to the e-mail form just as a single one does.
  await person.button('Login with Email Id').dblclick();
  await person.signInHere('claire.martin@example.com', 'Email Id');
};
const byIndianNumber = async () => {
  const { page } = person;
  await page.getByRole('button', { name: /^Country: / }).click();
  await page.getByRole('button', { name: 'India (+91)' }).click();
  // The country list has to be gone before the number is typed into the form beneath it.
  await page.getByRole('dialog', { name: 'Select Country' }).waitFor({ state: 'detached' });
  await person.signInHere('9800000002');
};

test.each([
  ['an account from there', byEmail],
  ['an Indian account', byIndianNumber],
])('abroad %s follows what it asked to, and goes on in the list of that', async (_, signIn) => {
  const { page, button } = person;
  await page.getByRole('combobox', { name: 'Search', exact: true }).fill('specimen everything');
  await page.keyboard.press('Enter');
  await page.getByText(/rooftop solar plant/).waitFor();
  await button('Follow').click();
  await signIn();
  // Follow is not pressed a second time; the sign-in alone has to complete it.
  await button('Followed').waitFor();
  await page.getByText(/rooftop solar plant/).waitFor();
});

test('abroad a contract is answered after the sign-in that it needs', async () => {
  await person.restart('/all-contracts/active');
  await person.button('Submit Interest').first().click();
  await byEmail();
  // The interest form must open by itself, without another press on Submit Interest.
  await person.button('SUBMIT').waitFor();
});
