/*
 * Signs one person in on the page of a tender, leaves a bid and an email address there, has the
 * session refused and signs a second person in on the spot. Neither the bid nor the address may be
 * left for the second.
 */
import { openForPerson, type Person } from '../support/openForPerson';

let person: Person;
beforeEach(async () => {
  person = await openForPerson();
});
afterEach(() => person.close());

test('who signs in on the page of a tender finds nothing there of the account before', async () => {
  const { page, button, field, control, signIn } = person;
  await signIn('9800000002');
  const search = page.getByRole('combobox', { name: 'Search' });
  await search.fill('specimen everything');
  await search.press('Enter');
  await page.getByRole('listitem').filter({ hasText: 'everything' }).getByRole('link').click();
  const bid = field('Quoted Amount in per cent above or below the total');
  await bid.fill('-5');
  await button('Email').click();
  await field('Email id').fill('ravi.private@example.com');
  await button('Verify').click();
  await page.getByText(/sent to your email id ravi\.private@/).waitFor();
  await button('Close').last().click();

  // One 401 is enough to make the page ask for a sign-in, so the account changes without the
  // tender being left.
  await control({ path: 'POST /api/tender-listings/v2/email', status: 401, times: 1 });
  await button('Email').click();
  await button('Sign In').first().click();
  await person.signInHere('9800000001');
  // Refusing the address as unverified brings the email field up again, where its content can be
  // read.
  await control({
    path: 'POST /api/tender-listings/v2/email',
    status: 400,
    message: 'EMAIL_ID_NOT_VERIFIED',
  });
  await button('Sign In').first().waitFor({ state: 'detached' });
  expect(await bid.inputValue()).toBe('');
  await button('Email').click();
  await field('Email id').waitFor();
  // The look-ahead turns down a value that starts with ravi, and `\S+@` asks for some other
  // address, so an empty field fails as well.
  expect(await field('Email id').inputValue()).toMatch(/^(?!ravi)\S+@/);
});
