/*
 * Follows a contract between two accounts: a business finds it, follows it and sends its interest,
 * then the owner signs in and reads the answer. A second test covers someone who had answered
 * already and signs in from the contract itself. Faults and delays set on the backend bring about
 * a refusal, a double click on a slow form and a record that comes late. The helpers look up the
 * open page at each call, so they go on working after a restart.
 */
import { openForPerson, type Person } from './support/openForPerson';

const OWNER = 'Kulkarni Infra Projects';

let person: Person;
beforeEach(async () => {
  person = await openForPerson({ demoToken: 'demo' });
});
afterEach(() => person.close());

/**
 * Takes the first page of the context, so a test must not leave another one open before the page
 * it means.
 */
const page = () => {
  const [open] = person.context.pages();
  if (!open) throw new Error('No page is open');
  return open;
};
const button = (name: string) => page().getByRole('button', { name, exact: true });
const card = () => page().getByRole('listitem').filter({ hasText: OWNER }).first();

test('a business finds, follows and answers a contract, and its owner sees that', async () => {
  await person.signIn('9800000002');
  // The page itself stays: the owner signs in from it.
  await page().goto(new URL('/all-contracts/active', page().url()).href);
  await page().getByRole('combobox', { name: 'Search', exact: true }).fill(OWNER);
  await page().keyboard.press('Enter');
  await button(`Remove ${OWNER}`).waitFor();
  // Nothing could open it again.
  expect(await button('Save Filter').count()).toBe(0);
  const link = card().getByRole('link');
  // Kept to find the same contract again later, in the owner's list.
  const text = (await link.textContent()) ?? '';
  await card().getByRole('button', { name: 'Follow' }).click();
  await card().getByRole('button', { name: 'Unfollow' }).waitFor();

  await link.click();
  await button('Submit Interest').first().click();
  await button('SUBMIT').click();
  // One message for each of the three selections made below. The count does not wait, so the
  // messages have to be there right after the click.
  expect(await page().getByText('Make a selection').count()).toBe(3);
  await page().getByRole('textbox', { name: 'GST (For Verification)' }).fill('27ABCDE1234F1Z5');
  await page().getByText('Verified', { exact: true }).waitFor();
  await page().getByRole('combobox', { name: 'No of Contracts Done' }).selectOption('6-10');
  await page().getByRole('combobox', { name: 'Experience in years' }).selectOption('50+');
  await page()
    .getByRole('combobox', { name: /^Size of/ })
    .selectOption('10 Crore+');
  const message = page().getByRole('textbox', { name: 'Message (optional)' });
  await message.fill('We can start on Monday.');

  const refusal = 'Down for maintenance';
  const path = 'POST /api/v1/contract/interest';
  // Only the first attempt is refused.
  await person.control({ path, status: 503, message: refusal, times: 1 });
  await button('SUBMIT').click();
  await page().getByText(refusal).waitFor();
  // What was typed outlasts the form.
  await button('Close').first().click();
  // The old form has to be gone first, or the field read below could still be the one that was
  // typed into.
  await message.waitFor({ state: 'detached' });
  await button('Submit Interest').first().click();
  expect(await message.inputValue()).toBe('We can start on Monday.');

  let sent = 0;
  // Counting begins after the refused attempt, so only what the double click sends is counted.
  page().on('request', (request) => {
    if (request.url().endsWith('/contract/interest') && request.method() === 'POST') sent += 1;
  });
  // For half a second the first request stays unanswered, so the second click falls while it is
  // under way and must not send another.
  await person.control({ path, delayMs: 500 });
  await button('SUBMIT').dblclick();
  await page().getByRole('heading', { name: 'Interest Form Submitted' }).waitFor();
  await button('OK').click();
  await button('Interest Submitted').waitFor();
  expect(sent).toBe(1);

  // The token is kept in this storage, so clearing it signs the business out before the owner
  // comes in.
  await page().evaluate(() => localStorage.clear());
  await person.restartSignedIn();
  await button('Account').waitFor();
  await person.restart('/account/contracts');
  const own = page()
    .getByRole('listitem')
    .filter({ hasText: text.slice(-40) });
  await own.getByRole('button', { name: /^View Responses/ }).click();
  await page()
    .getByRole('tab', { name: /^Interested \(\d+\)/ })
    .click();
  await button('View Contact').first().click();
  await page().getByText('We can start on Monday.').waitFor();
  await page().getByText('Ravi Menon').waitFor();
});

test.each([
  ['Sign In', 'interest'],
  ['Contact', 'contact'],
])(
  'who has answered a contract and signs in by its "%s" is not asked again',
  async (name, kind) => {
    const contractId = '500000001';
    await person.signIn('9800000002');
    // The answer is sent past the app, which needs the person's token for it and leaves the app
    // itself unaware of it.
    const token = await page().evaluate(() => localStorage.getItem('token') ?? '');
    const answer = { contractId, accountId: 40010002, contactName: 'Ravi', contactNumber: '98' };
    const answered = await person.ask(`/api/v1/contract/${kind}`, {
      method: 'POST',
      headers: { 'X-QDX-TOKEN': token },
      body: JSON.stringify(answer),
    });
    expect(answered.ok).toBe(true);
    await page().evaluate(() => localStorage.clear());
    await person.restart(`/contracts/detail/${contractId}`);

    await button(name).last().click();
    // The contract's data comes two seconds late after the sign-in, which leaves time for the form
    // to open before the app can know of the earlier answer.
    await person.control({ path: `contract/meta/${contractId}`, delayMs: 2000 });
    // Created before the sign-in that sets off the request, and awaited only after the dialog is
    // closed.
    const record = page().waitForResponse(/contract\/meta/);
    await person.signInHere('9800000002');
    await button('Ok').click();
    // The form opens meanwhile.
    await record;
    // Once the record tells of the answer, the form has to close by itself.
    await button('SUBMIT').waitFor({ state: 'detached' });
    // Only an interest changes this button; after a mere contact, interest can still be submitted.
    await button(kind === 'interest' ? 'Interest Submitted' : 'Submit Interest').waitFor();
  },
);
