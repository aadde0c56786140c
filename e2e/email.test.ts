/*
 * Checks that a signed-in person can have one tender or the whole list mailed, with a mobile
 * number whose mail goes out and one that gets a verification link first. Each case works on a
 * person opened for it alone.
 */
import { openForPerson, type Person } from './support/openForPerson';

let person: Person;

beforeEach(async () => {
  person = await openForPerson();
});
afterEach(() => person.close());

test.each([
  ['a tender', '9800000001', /^Tender detail sent successfully on your Email Id \S+@/],
  ['a tender', '9800000002', /^Verification link has been sent to your email id \S+@/],
  ['a list', '9800000001', /^Tender list sent successfully on your Email Id \S+@/],
  ['a list', '9800000002', /^Verification link has been sent to your email id \S+@/],
])('%s is mailed once the address is verified: %s', async (what, mobile, told) => {
  const { page, button, signIn } = person;
  await signIn(mobile);
  if (what === 'a list') {
    await button('Email Tenders').click();
  } else {
    await page.getByRole('listitem').first().getByRole('link').click();
    await button('Email').click();
  }
  const verify = button('Verify');
  const outcome = page.getByText(told);
  // Either may show first, so the wait takes whichever comes; only an offer to verify needs the
  // click.
  await verify.or(outcome).waitFor();
  if (await verify.isVisible()) await verify.click();
  await outcome.waitFor();
});
