/*
 * Exercises the business profile: contacts, the company's name, offerings, and the form shown to
 * users who have no company yet. Each test opens its own person, and most reach the profile
 * through openProfile. Replies are refused once, delayed or held back, to show that the forms keep
 * what was typed and that late answers do no harm.
 */
import { holdBack } from '../support/holdBack';
import { openForPerson, type Person } from '../support/openForPerson';
import { until } from '../support/until';
import { untilFocused } from '../support/untilFocused';

let person: Person;
afterEach(() => person.close());

/**
 * Uses the shared person, so a test has to assign it first. It returns when the profile is on the
 * screen.
 */
const openProfile = async (mobile = '9800000001') => {
  const { page, button } = person;
  await person.signIn(mobile);
  await button('Account').click();
  await button('Edit').click();
  await page.getByText('Set Your Business Profile').waitFor();
};

test('contacts are added one after the other and changed, after a refusal and a closed sheet', async () => {
  person = await openForPerson();
  const { page, button, field, control } = person;
  const dialog = page.getByRole('dialog');
  const fill = async (name: string, mobile: string) => {
    await field('Name').fill(name);
    await field('Mobile Number').fill(mobile);
  };
  await openProfile();
  await button('Add More').click();
  await fill('Meera Iyer', '98');
  await button('SUBMIT').click();
  await page.getByText('Invalid Mobile number').waitFor();
  // Just the number is typed again; the name has stayed in the form after the refusal.
  await field('Mobile Number').fill('9800000012');
  const SAVE = '/companyLead/save';
  // The refusal is spent on the first press, so the second one saves the same, untouched form.
  await control({ path: SAVE, times: 1, status: 400, message: 'This number is in use.' });
  await button('Save and Add More').click();
  await page.getByText('This number is in use.').waitFor();
  await button('Save and Add More').click();
  await page.getByText('Meera Iyer').waitFor();
  // After this kind of save the sheet stays open and is emptied for the next contact.
  expect(await field('Name').inputValue()).toBe('');

  // The sheet that is closed while its save runs doesn't close the one that follows it.
  await fill('Dev Anand', '9800000013');
  const answer = await holdBack(page, 'POST', SAVE);
  await button('SUBMIT').click();
  await button('Close').click();
  await dialog.waitFor({ state: 'detached' });
  await button('Edit Contact Nikhil Joshi').click();
  answer();
  await page.getByText('Dev Anand').waitFor();
  // The late answer to the closed sheet has arrived by now, and neither closed the open one nor
  // changed what is in it.
  expect(await field('Name').inputValue()).toBe('Nikhil Joshi');
  await field('Designation').fill('Partner');
  await button('SUBMIT').click();
  await dialog.waitFor({ state: 'detached' });
  await page.getByText('Partner', { exact: true }).waitFor();
});

test('a company that is saved again keeps the later name, however long the registry takes for the first', async () => {
  person = await openForPerson();
  const { page, button, field, control } = person;
  const saved: unknown[] = [];
  // The event comes when a reply is complete, so the list shows the order in which the saves
  // ended, not that in which they were pressed.
  page.on('requestfinished', (request) => {
    if (request.url().includes('account/profile') && request.method() === 'POST')
      saved.push(request.postDataJSON()?.companyName);
  });
  await openProfile('9800000002');
  const save = async (gst: string, name: string) => {
    await button('Update').click();
    await field('Company GST').fill(gst);
    await field('Company Name').fill(name);
    await button('Submit').click();
  };
  await control({ path: 'gstDetails', delayMs: 1000 });
  // The first lookup of a GST number is held until its sheet is closed, and the second save starts
  // right after it is let go.
  const answer = await holdBack(page, 'GET', 'gstDetails');
  await save('29ABCDE1234F1Z5', 'First Roads');
  await button('Close').click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  answer();
  await save('27ABCFE1234F1Z5', 'Second Roads');
  await until(async () => saved.length === 2);
  // If the second save had overtaken the first, the names would stand the other way round and the
  // older one would remain.
  expect(saved).toEqual(['First Roads', 'Second Roads']);
});

test('offerings are picked and added up to the limit', async () => {
  person = await openForPerson();
  const { page, button, field, control } = person;
  // 24 held and two picked make 26, one over the limit of 25. Removing one of the picked brings it
  // to exactly 25, which is accepted.
  const held = Array.from({ length: 24 }, (_, index) => ({
    offeringId: String(index),
    offeringName: `Offering ${index}`,
  }));
  // Set before the profile opens, so that its first reading of the offerings gets this list.
  await control({ path: 'GET /api/v1/userOffering', times: 1, data: held });
  await openProfile();
  await button('Add Offering').click();
  // The search fails once, and trying again repeats it without typing the word anew.
  await control({ path: 'searchMeta', times: 1, status: 500 });
  await field('Enter Name Or Code').fill('cement');
  await button('Try again').click();
  await button('Add Portland Cement').click();
  await button('Add Refractory Cements').click();
  await button('Submit').click();
  await page.getByText("You can't enter more than 25 offerings").waitFor();
  await button('Remove Refractory Cements').click();

  await control({
    path: 'POST /api/v1/userOffering',
    times: 1,
    status: 503,
    message: 'Try later.',
  });
  await button('Submit').click();
  await page.getByText('Try later.').waitFor();
  // The same choice is sent again, so the refusal must not have cleared it.
  await button('Submit').click();
  await page.getByText('Welcome to the SME Network!').waitFor();
  await page.keyboard.press('Escape');
  await button('Delete Portland Cement').waitFor();
});

test('who is asked for the company goes on searching, and can do what else was refused', async () => {
  person = await openForPerson();
  const { page, button, field } = person;
  await person.signIn('9800000003');
  await button('Follow').first().click();
  await field('Company Name').fill('Shaikh Traders');
  await field('GST No.').fill('27ABC');
  await button('Submit').click();
  await page.getByText('Please enter a valid GST number.').waitFor();
  await button('Close').click();
  // Closing the form gives up the follow: nothing may be marked as followed.
  expect(await button('Followed').count()).toBe(0);

  const search = page.getByRole('combobox', { name: 'Search' });
  await search.click();
  await untilFocused(search);
  await page.keyboard.type('dam');
  await page.keyboard.press('Enter');
  // The search brings up the same form, still with the name typed before it was closed, so just
  // the number is missing.
  await field('GST No.').fill('27ABCDE1234F1Z5');
  expect(await field('Company Name').inputValue()).toBe('Shaikh Traders');
  await button('Submit').click();
  // The search that the form interrupted goes on by itself once the company is saved.
  await page.getByRole('listitem').filter({ hasText: 'dam' }).first().waitFor();
  // With a company known, following works at once, without the form.
  await button('Follow').first().click();
  await button('Followed').first().waitFor();
});
