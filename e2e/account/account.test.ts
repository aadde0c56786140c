/*
 * Plays through what can happen to a signed-in account: a move to another number, a lost reply, a
 * session that ends midway, and deletion. Before each test a person is opened, signed in and
 * brought to the account screen, and the tests go on from there. Sensitive steps ask for a
 * one-time code, and control makes the backend fail once at a chosen point.
 */
import { openForPerson, type Person } from '../support/openForPerson';
import { untilFocused } from '../support/untilFocused';

let person: Person;

beforeEach(async () => {
  person = await openForPerson();
  await person.signIn('9800000002');
  await person.button('Account').click();
});
afterEach(() => person.close());

test('the account moves to another number, and the account that had it goes only if the user agrees', async () => {
  const { page, button, field } = person;
  await button('Edit').click();
  await button('Change Number').click();
  await button('Get OTP').click();
  await field('OTP').fill('000000');
  await button('Submit OTP').click();
  // The wrong code is refused in place, and the right one can then be entered in the same field.
  await page.getByRole('main').getByText('Otp does not match. Please try again.').waitFor();
  await person.enterCode();
  await field('OTP').press('Enter');

  const consent = page.getByRole('checkbox', { name: /will be erased/ });
  await field('New Mobile Number').fill('9800000001');
  // The consent belongs to the number it was given for. Typing another number and then the first
  // again clears it, so the next request is refused until the box is ticked once more.
  await consent.click();
  await field('New Mobile Number').fill('9811111111');
  await field('New Mobile Number').fill('9800000001');
  await button('Get OTP').click();
  await page.getByText('Please confirm whether to replace details').waitFor();
  await consent.click();
  await button('Get OTP').click();
  await person.enterCode();
  await button('Submit OTP').click();
  await page.getByText('Mobile number changed, logged In by new mobile number').waitFor();
  await page.getByText('9800000001').waitFor();

  // The session of the new number has to outlast a restart: the account is there without another
  // sign-in.
  const restarted = await person.restart();
  await restarted.getByRole('button', { name: 'Account' }).waitFor();
});

test('after a change of number whose answer was lost, the new number is offered for the sign-in', async () => {
  const { page, button, field } = person;
  await button('Personal Details').click();
  await page.getByRole('link', { name: 'Change Mobile Number' }).click();
  await button('Get OTP').click();
  await person.enterCode();
  await button('Submit OTP').click();
  await field('New Mobile Number').fill('9811111111');
  await button('Get OTP').click();
  await person.enterCode();
  const path = 'POST /api/v1/MobileChange';
  // The change is made, but its reply breaks off, so the app can't know whether it took place and
  // has to say so.
  await person.control({ path, breaksAfter: 5, bytesPerSecond: 1000, times: 1 });
  await button('Submit OTP').click();
  await page
    .getByText(/Your new number may be in force/)
    .last()
    .waitFor();
  await button('Sign In').first().click();
  expect(await field('Mobile Number').inputValue()).toBe('9811111111');
  await page.getByText('Your account may have this new number already').waitFor();
  await button('Get OTP').click();
  await person.enterCode();
  await button('Submit OTP').click();
  // The session of which the phone never heard is the account's own.
  await button('Ok').click();
  await page.getByText('Ravi Menon').first().waitFor();
});

test('a session that ends during a change of number or a deletion leads to a sign-in, and on from there', async () => {
  const { page, button, field } = person;
  // The next request for a code is refused with 401, which leads to a sign-in on the spot. The
  // refusal is used up by then, so the code for that sign-in can be sent.
  const endSession = async (next: string) => {
    await person.control({ path: '/otp', status: 401, times: 1 });
    await button('Get OTP').click();
    await button('Sign In').click();
    await person.signInHere(next);
  };
  await button('Personal Details').click();
  await page.getByRole('link', { name: 'Change Mobile Number' }).click();
  // Signing in with a different number here means that another account carries on.
  await endSession('9800000001');
  await page.getByText('Delete Account').click();
  await button('Delete').click();
  await endSession('9800000003');
  // Whoever it wasn't that pressed on is warned first, and then comes back to the same step.
  await button('Delete').click();
  await endSession('9800000003');
  // The backend still knows the session that the app has lost.
  await button('Ok').click();
  await button('Get OTP').click();
  await field('OTP').waitFor();
});

test('the account is deleted, with the keyboard alone', async () => {
  const { page, field, code, tabTo } = person;
  // Moves by Tab and presses Enter, so a control that the keyboard can't reach fails the test.
  const press = async (name: string) => {
    await tabTo(name);
    await page.keyboard.press('Enter');
  };
  await press('Delete Account');
  await press('Delete');
  await press('Get OTP');
  await untilFocused(field('OTP'));
  // Typed without choosing a field, which works because the focus is already in it.
  await page.keyboard.type(code());
  await press('Submit');
  await page.getByText('Account Deletion Request Received').waitFor();
  await person.signInButton.waitFor();
  // Read once the way to sign in is back, when the stored token must be gone.
  expect(await page.evaluate(() => localStorage.getItem('token'))).toBeNull();
});
