/*
 * Takes people through sign-in by number and by e-mail, and checks that they end up signed in or
 * back at what they were doing. The one-time password is read with code() at the moment it is
 * needed, since asking again replaces it. Time runs on two clocks, one handed to the opened app's
 * surroundings as now and one inside the page, and the first test moves them separately.
 */
import { holdBack } from '../support/holdBack';
import { openForPerson, type Person } from '../support/openForPerson';
import { scrollUntil } from '../support/scrollList';
import { untilFocused } from '../support/untilFocused';

const MINUTE = 60_000;

let person: Person;
afterEach(() => person.close());

test('a new user signs in with a number, after a wrong, an expired and a repeated password', async () => {
  let now = Date.now;
  // The wrapper looks up now at each call, so assigning a new function to the variable later takes
  // effect without opening the person again.
  person = await openForPerson({ now: () => now() });
  const { page, button, field, code } = person;
  await person.signInButton.click();
  // The page's clock has to be installed before the password is asked for. A countdown started
  // earlier would run on real timers, which fastForward does not move.
  await page.clock.install();
  await button('Get OTP').click();
  await page.getByText('Mobile number should not be empty').waitFor();
  await field('Mobile Number').fill('9811112222');
  await button('Get OTP').click();

  const refused = async (otp: string, reason: string) => {
    await field('OTP').fill(otp);
    await button('Submit OTP').click();
    await page.getByRole('main').getByText(reason).waitFor();
  };
  await field('OTP').waitFor();
  expect(await button('Resend OTP').isVisible()).toBe(false);
  const first = code();
  await refused('12345', 'Please enter a valid 6 digit otp.');
  // The wrong password must differ from the real one. If that happens to be 000000, 000001 is
  // sent, otherwise 000000.
  await refused(first === '000000' ? '000001' : '000000', 'Invalid OTP');
  // This clock stays 11 minutes ahead for the rest of the test, so the second password is issued
  // and checked on the same time and is not expired.
  now = () => Date.now() + 11 * MINUTE;
  await refused(first, 'The OTP has expired. Please ask for a new one.');

  // 31 seconds pass for the page alone, which brings out the resend button that was hidden before.
  await page.clock.fastForward(31_000);
  await button('Resend OTP').click();
  await page.getByText('OTP sent to your mobile number, Please enter OTP here.').waitFor();
  expect(await field('OTP').inputValue()).toBe('');
  // The first password now counts as wrong and no longer as expired, because a new one has taken
  // its place.
  await refused(first, 'Invalid OTP');
  await field('OTP').fill(code());
  await field('OTP').press('Enter');
  await button('Account').waitFor();
});

test.each([
  ['all results', 'All Tender Results'],
  ['the preferences, which the account has none of', ''],
])(
  'who follows something far down a list of %s, and signs in for it, goes on there',
  async (...[, link]) => {
    person = await openForPerson();
    const { page, button } = person;
    if (link) {
      await button('Menu').click();
      await page.getByRole('link', { name: link }).click();
    }
    // The heading count tells the two lists apart: "1,234 results" fits the first pattern and
    // "1,234 active tenders" the second.
    const kind = link ? /^[\d,]+\s*results/ : /^[\d,]+\s*active tenders/;
    const count = page.locator('[aria-live=polite]').filter({ hasText: kind });
    // The total is kept from before the sign-in. The same text afterwards shows that the list was
    // not exchanged for another selection.
    const all = await count.textContent();
    const rows = page.getByRole('main').getByRole('listitem');
    // The scroll position belongs to the list element around the rows, not to the window. A row
    // outside such a list counts as 0, which is not far down.
    const place = () => rows.first().evaluate((row) => row.closest('[role=list]')?.scrollTop ?? 0);
    const isFarDown = async () => (await place()) > 12_000;
    await scrollUntil(page, isFarDown);
    await button('Follow').last().click();
    await person.signInHere();
    await page.getByRole('main').getByRole('button', { name: 'Followed' }).first().waitFor();
    expect(await isFarDown()).toBe(true);
    expect(await count.textContent()).toBe(all);
  },
);

test('who is signed in elsewhere is asked, and then signs in here', async () => {
  person = await openForPerson({ demoToken: 'demo' });
  const { button, field, code, page } = person;
  await person.signInButton.click();
  await field('Mobile Number').fill('+91 98000 00001');
  await button('Get OTP').click();
  await field('OTP').waitFor();
  await field('OTP').fill(code());

  await button('Submit OTP').click();
  const dialog = page.getByRole('dialog', { name: 'Login Limit Reached' });
  await dialog.getByRole('button', { name: 'Close' }).click();
  await dialog.waitFor({ state: 'detached' });
  await button('Resend OTP').waitFor();

  // The password is not typed again: closing the dialog must leave it in the field, so that a
  // second submit brings the question back.
  await button('Submit OTP').click();
  await dialog.getByRole('button', { name: 'Ok' }).click();
  await button('Account').waitFor();
});

test('a user abroad signs in by e-mail, with the keyboard alone', async () => {
  person = await openForPerson({ country: 'GERMANY' });
  const { page, field, code, tabTo, button } = person;
  const { keyboard } = page;
  const press = async (name: string) => {
    await tabTo(name);
    await keyboard.press('Enter');
  };
  await person.signInButton.press('Enter');
  await press('Login with Email Id');
  await untilFocused(field('Email Id'));
  await press('Country: Germany');
  // No field is tabbed to first, so the letters arrive only if opening the country list has put
  // the focus in its search.
  await keyboard.type('fra');
  await press('France (+33)');
  await button('Country: France').waitFor();

  await tabTo('Email Id');
  await keyboard.type('claire.martin@example.com');
  // A password that is no longer wanted by the time it comes.
  const answer = await holdBack(page, 'POST', '/api/app/v1/otp');
  // The wait starts before the request is sent, or the reply could be missed. The reply is held
  // until Back has left the password step, and awaiting it then makes sure it has come in before
  // the sign-in goes on.
  const unwanted = page.waitForResponse(/\/otp/);
  await keyboard.press('Enter');
  await press('Back');
  answer();
  await unwanted;
  await tabTo('Email Id');
  await keyboard.press('Enter');
  await field('OTP').waitFor();
  // The box starts out ticked. This Space clears it, which gets the submit refused, and the next
  // one ticks it again.
  await tabTo('By signing in, you agree with our Terms of Use.');
  await keyboard.press('Space');
  await tabTo('OTP');
  await keyboard.type(code());
  await keyboard.press('Enter');
  await page.getByText('Please accept terms of use.').waitFor();
  await tabTo('By signing in, you agree with our Terms of Use.');
  await keyboard.press('Space');
  await press('Submit OTP');
  await button('Account').waitFor();
});
