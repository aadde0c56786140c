import { openForPerson, type Person } from './support/openForPerson';

let person: Person;

beforeEach(async () => {
  person = await openForPerson();
});
afterEach(() => person.close());

test.each([
  ['9800000001', /^Tender detail sent successfully on your Email Id \S+@/],
  ['9800000002', /^Verification link has been sent to your email id \S+@/],
])('a tender is mailed from its page, once the address is verified: %s', async (mobile, told) => {
  const { page, button, signIn } = person;
  await signIn(mobile);
  await page.getByRole('listitem').first().getByRole('link').click();
  await button('Email').click();
  const verify = button('Verify');
  const outcome = page.getByText(told);
  await verify.or(outcome).waitFor();
  if (await verify.isVisible()) await verify.click();
  await outcome.waitFor();
});
