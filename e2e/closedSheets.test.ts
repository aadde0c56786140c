/*
 * Checks in a browser what becomes of a sheet whose user closes it while its request is still
 * under way. The tests sign somebody in, fill a form and leave the press, the closing and the late
 * answer to one helper; then they look at the page. A success mustn't open a dialog again or go on
 * with what the sheet was asked for, and a refusal must leave the entered values in the form. The
 * helper and the clean-up read the person from a shared variable, so a test has to open one first.
 */
import { holdBack } from './support/holdBack';
import { openForPerson, type Person } from './support/openForPerson';
import { settled } from './support/settled';

let person: Person;
afterEach(() => person.close());

/** Presses a button, leaves the sheet before the answer comes, and waits for that. */
const leaveWhileSending = async (name: string, path: string, refusal?: object) => {
  const { page, button, control } = person;
  if (refusal) await control({ path: `POST *${path}`, times: 1, ...refusal });
  const answer = await holdBack(page, 'POST', path);
  // The wait begins before the press, since a response that came earlier would be missed. The
  // method is compared too: another kind of request to the same path must not end the wait.
  const answered = page.waitForResponse(
    (reply) => reply.url().includes(path) && reply.request().method() === 'POST',
  );
  await button(name).click();
  await button('Close').last().click();
  // Only once the sheet has gone may the answer come; otherwise it would find the sheet open and
  // the test would prove nothing.
  await button(name).waitFor({ state: 'detached' });
  answer();
  await answered;
};

test('a verification that was closed stays closed when its answer comes', async () => {
  person = await openForPerson();
  const { page, button } = person;
  await person.signIn('9800000002');
  await page.getByRole('listitem').first().getByRole('link').click();
  await button('Email').click();
  await leaveWhileSending('Verify', 'verification/link');
  // The message shows that the page has dealt with the answer. Counting dialogs before it would
  // succeed too soon.
  await page.getByText('Verification Link Sent on Email').first().waitFor();
  await settled(page);
  expect(await page.getByRole('dialog').count()).toBe(0);
});

test('a download ends with the sheet for the address that it needs; the address is kept', async () => {
  person = await openForPerson({ country: 'FRANCE' });
  const { page, field } = person;
  await person.signInWithCode('Mobile Number', '612345678');
  const question = page.getByRole('dialog', { name: 'Set Your Geographies' });
  await question.waitFor();
  await page.keyboard.press('Escape');
  await question.waitFor({ state: 'detached' });
  await page.getByRole('listitem').first().getByRole('link').click();
  let downloads = 0;
  // Counted from before the first press, so that a download started by the late answer would show.
  page.on('download', () => {
    downloads += 1;
  });
  const download = page.getByRole('button', { name: /^Download/ }).first();
  await download.click();
  await field('Email id').fill('paul@example.com');
  await leaveWhileSending('Submit', 'login/account/profile');
  await page.getByText('Profile updated!').first().waitFor();
  await settled(page);
  expect(downloads).toBe(0);
  const file = page.waitForEvent('download');
  await download.click();
  await file;
});

test('a contact and an offering that the server refuses after their forms were closed are there again', async () => {
  person = await openForPerson();
  const { page, button, field } = person;
  await person.signIn('9800000001');
  await button('Account').click();
  await button('Edit').click();
  await button('Add More').click();
  await field('Name').fill('Zoya Khan');
  await field('Mobile Number').fill('9812345678');
  const refusal = 'Closed for the night.';
  await leaveWhileSending('SUBMIT', 'companyLead/save', { status: 503, message: refusal });
  await page.getByText(refusal).first().waitFor();
  await button('Add More').click();
  expect(await field('Name').inputValue()).toBe('Zoya Khan');
  await button('Close').last().click();

  await button('Add Offering').click();
  await field('Enter Name Or Code').fill('pump');
  await button('Add Water Pumps').click();
  await leaveWhileSending('Submit', 'userOffering', { status: 503, message: 'Out of order.' });
  await page.getByText('Out of order.').first().waitFor();
  // This dialog has a Close of its own, and is shut before the page's button is pressed again.
  const welcome = page.getByRole('dialog', { name: 'Welcome to the SME Network!' });
  await welcome.getByRole('button', { name: 'Close' }).click();
  await welcome.waitFor({ state: 'detached' });
  await button('Add Offering').click();
  await page.getByRole('heading', { name: 'Selected Offerings' }).waitFor();
});

test('so is a range of amounts', async () => {
  person = await openForPerson();
  const { page, button, field } = person;
  await person.signIn('9800000002');
  await button('Account').click();
  await button('Preferences').click();
  await button('Add EMD').click();
  await field('From').fill('4.35');
  const refusal = 'Closed for the night.';
  await leaveWhileSending('SAVE', 'user-preference/emd', { status: 503, message: refusal });
  await page.getByText(refusal).first().waitFor();
  await button('Add EMD').click();
  expect(await field('From').inputValue()).toBe('4.35');
});
