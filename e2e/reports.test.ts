/*
 * Reports a missing tender, errors in a tender and lacking documents through the app, then checks
 * the mails that come of it. Messages sent out by the opened app are gathered in `said`, which is
 * emptied before each test. `mail` picks those for the support team, and the sign-in code is read
 * from the same list. Refused and incomplete attempts come before the good ones, so the final look
 * at the mails also shows that they sent nothing.
 */
import { type OpenApp, openApp } from './support/openApp';
import { scrollListTo } from './support/scrollList';

let app: OpenApp;
/** What reached the support team. */
let said: string[];
beforeEach(async () => {
  said = [];
  app = await openApp({ demoToken: 'demo', say: (message) => said.push(message) });
});
afterEach(() => app.close());

const mail = () => said.filter((message) => message.startsWith('Mail to the support team'));

test('a missing tender is reported once, whatever happens on the way', async () => {
  const page = await app.restartSignedIn();
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const field = (name: string) => page.getByRole('textbox', { name, exact: true });
  await page.getByRole('listitem').first().waitFor();
  const card = button('Report a missing tender');
  await scrollListTo(card);
  await card.click();

  // Typed key by key, as a user would, so that the suggestions can follow the text.
  await field('Authority').pressSequentially('shimla');
  await button('Shimla Municipal Corporation').click();
  // Pressed while the Tender ID is still empty, to draw the message about it.
  await button('Report').click();
  await page.getByText('Tender Id must not be blank').waitFor();
  await field('Tender ID').fill('SMC/12');
  await field('Remarks').fill('Seen in the newspaper');

  const path = 'POST /api/v1/missing-tenders/tenders';
  await app.control({ path, status: 503, message: 'Down for maintenance', times: 1 });
  await button('Report').click();
  await page.getByText('Down for maintenance').waitFor();
  await app.control({ path, delayMs: 500 });
  // The reply takes half a second, so the second click falls while the first report is under way.
  // The single mail expected below shows that it sends no second report.
  await button('Report').dblclick();
  await page.getByRole('heading', { name: 'Thank you for Update' }).waitFor();
  await button('Close').last().click();
  await field('Remarks').waitFor({ state: 'detached' });
  expect(mail()).toHaveLength(1);
  for (const typed of ['Shimla Municipal Corporation', 'SMC/12', 'Seen in the newspaper'])
    expect(mail()[0]).toContain(typed);
});

test('errors of a tender and what its documents lack are told from its page', async () => {
  const page = await app.restartSignedIn();
  await page.getByRole('listitem').first().getByRole('link').click();
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await button('More actions').click();
  await page.getByRole('menuitem', { name: 'Report Error' }).click();
  await button('Report').click();
  await page.getByText(/^Please update the fields above/).waitFor();
  await button('Close').click();
  const remarks = page.getByRole('textbox', { name: 'Remarks' });
  await remarks.fill('The closing date has moved');

  // The session ends in the middle of it.
  const path = 'POST /api/v1/missing-tenders/errorTender';
  await app.control({ path, status: 401, times: 1 });
  await button('Report').click();
  await button('Sign In').last().click();
  await page.getByRole('textbox', { name: 'Mobile Number' }).fill('9800000001');
  await button('Get OTP').click();
  await page.getByRole('textbox', { name: 'OTP' }).waitFor();
  // The code is the last six characters of the newest message: one that ends in '123456' gives
  // '123456'. The field is awaited first, so that the list is read after the code was asked for.
  await page.getByRole('textbox', { name: 'OTP' }).fill(said.at(-1)?.slice(-6) ?? '');
  await button('Submit OTP').click();
  // The account is still in use elsewhere.
  await button('Ok').click();
  // The remarks have to outlast the whole sign-in, as the next press sends them without typing
  // them again.
  expect(await remarks.inputValue()).toBe('The closing date has moved');
  await button('Report').click();
  await page.getByText('Thanks for reporting error.').first().waitFor();
  await page.getByRole('heading', { name: 'Report Error' }).waitFor({ state: 'detached' });

  await page.getByText('Report Now').click();
  const comments = page.getByRole('textbox', { name: 'Comments' });
  // A lone space counts as empty.
  await comments.fill(' ');
  await button('Report').click();
  await page.getByText('Comments cannot be empty').waitFor();
  await comments.fill('The drawings');
  await button('Report').click();
  await page.getByRole('heading', { name: 'Thank you!' }).waitFor();
  await button('Okay').click();
  // Comparing the whole array asks for exactly two mails in this order, so neither the refused
  // report nor the blank comment may have left one.
  expect(mail()).toEqual([
    expect.stringContaining('The closing date has moved'),
    expect.stringContaining('The drawings'),
  ]);
});
