/*
 * Edits the business profile, its contacts and offerings and the personal details, under late,
 * refused and broken answers. A test signs in by itself, sets rules for the backend through
 * `control` or holds one request with `holdBack`, and then acts while the answer is outstanding.
 * What counts is that typed values outlive late answers and lost sessions, that a failed save can
 * be repeated in place, and that one save does not undo another.
 */
import { goBack } from '../support/goBack';
import { holdBack } from '../support/holdBack';
import { openForPerson, type Person } from '../support/openForPerson';
import { until } from '../support/until';
import { untilFocused } from '../support/untilFocused';

const UPDATE = 'POST /api/v1/login/account/profile';

let person: Person;
afterEach(() => person.close());

/**
 * Starts from a screen with the Account button and needs someone signed in. The heading is awaited
 * so that callers can press buttons of the profile at once.
 */
const openProfile = async () => {
  const { page, button } = person;
  await button('Account').click();
  await button('Edit').click();
  await page.getByText('Set Your Business Profile').waitFor();
};

test('a company is filled in from its GST number, through a late look-up and a lost session', async () => {
  person = await openForPerson();
  const { page, button, field, control } = person;
  const edit = async () => {
    await openProfile();
    await button('Update').click();
    await field('Company GST').waitFor();
  };
  const pick = async (label: string, name: string) => {
    await page.getByRole('button', { name: label }).click();
    await page.getByRole('checkbox', { name }).click();
    await button('Done').click();
    // Waits until the sheet has gone, so that the next press meets the form and not the sheet on
    // its way out.
    await button('Done').waitFor({ state: 'detached' });
  };
  await person.signIn('9800000002');
  // The form takes the name of the state from it.
  const states = page.waitForResponse((reply) => reply.url().includes('/api/v1/states'));
  // The listener for the states is set up before the form opens, because their answer may come as
  // soon as it does.
  await edit();
  await states;
  const answer = await holdBack(page, 'GET', '/fetch/gstDetails/');
  await field('Company GST').fill('27ABCFE1234F1Z5');
  await page.getByLabel('Verifying').waitFor();
  // Typed while the look-up is held. When the answer comes, it may fill other fields but must
  // leave this name alone.
  await field('Company Name').fill('Menon and Sons');
  answer();
  await page.getByText('Verified', { exact: true }).last().waitFor();
  expect(await field('Company Name').inputValue()).toBe('Menon and Sons');
  await pick('Operating Locations', 'Goa');
  await page.getByLabel('Turnover').selectOption('5 Cr to 10 Cr');
  await page.getByLabel('Year of Establishment').selectOption('1998');
  await field('Website Link (eg: www.example.com)').fill('www.menon.example');

  // The refusal counts once and takes the session from the app in the middle of the save.
  await control({ path: UPDATE, times: 1, status: 401 });
  await button('Submit').click();
  await button('Sign In').waitFor();
  await goBack(page, 2, () => button('Go back').last().click());
  await person.signInWithCode('Mobile Number', '9800000002');
  // The backend still knows the session that the app has lost.
  await button('Ok').click();
  await edit();
  // The form is opened anew after the sign-in and has to hold the name that was typed but not
  // saved before.
  expect(await field('Company Name').inputValue()).toBe('Menon and Sons');
  await button('Submit').click();
  await page.getByText('Profile completed!').last().waitFor();

  // After a restart nothing is left of the open form, so the texts below come from what was saved.
  const restarted = await person.restart();
  await restarted.getByRole('button', { name: 'Account' }).click();
  await restarted.getByRole('button', { name: 'Edit' }).click();
  // Partnership and Maharashtra were typed nowhere: they came with the look-up. Goa was picked by
  // hand and is added after Maharashtra.
  for (const text of [
    '27ABCFE1234F1Z5',
    'Partnership',
    'Menon and Sons',
    /^1998 - /,
    '5 Cr to 10 Cr',
    'Maharashtra, Goa',
    'www.menon.example',
  ])
    await restarted.getByText(text).last().waitFor();
});

test('a company is saved with the number that a late look-up confirms, and unverified with any other', async () => {
  person = await openForPerson();
  const { page, button, field, control } = person;
  await person.signIn('9800000002');
  await openProfile();
  // Returns once the dialog has closed, which it does for a save that went through, whether or not
  // the number was verified.
  const save = async (gst: string) => {
    await button('Update').click();
    await field('Company GST').fill(gst);
    await button('Submit').click();
    await page.getByRole('dialog').waitFor({ state: 'detached' });
  };
  const shown = (text: string) => page.getByText(text, { exact: true }).first();
  // This rule and the next are good for one request each, so a second press of Submit is expected
  // to be enough.
  await control({ path: 'user/gstDetails', times: 1, status: 503 });
  await control({ path: UPDATE, times: 1, status: 400, message: 'This GST is taken.' });
  const answer = await holdBack(page, 'POST', 'account/profile');
  // In a window this low the form does not fit. Scrolling to the website link takes the GST field
  // out of view, which makes the way back to it something that can be checked.
  await page.setViewportSize({ width: 400, height: 420 });
  await button('Update').click();
  await field('Company GST').fill('29ABCDE1234F1Z5');
  await button('Submit').click();
  await field('Website Link (eg: www.example.com)').scrollIntoViewIfNeeded();
  answer();
  await page.getByText('This GST is taken.').first().waitFor();
  // Whoever has scrolled on meanwhile is led back to what is wrong.
  await untilFocused(field('Company GST'));
  // Without a box the number is NaN, and NaN > 0 is false, so `until` keeps asking until the field
  // is back in view.
  await until(async () => Number((await field('Company GST').boundingBox())?.y) > 0);
  await button('Submit').click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await shown('29ABCDE1234F1Z5').waitFor();
  // Nobody has this one.
  await save('27ABCFE1234F1Z0');
  await shown('27ABCFE1234F1Z0').waitFor();
  // The number is kept and shown, but the mark must not be carried over from an earlier one.
  expect(await page.getByText('Verified', { exact: true }).count()).toBe(0);

  await control({ path: '/fetch/gstDetails/', delayMs: 1000 });
  // Submitted within the second that the look-up takes, so the save has to wait for it to get
  // Partnership and Maharashtra. The blanks around the number are dropped.
  await save(' 27ABCFE1234F1Z5 ');
  for (const text of ['27ABCFE1234F1Z5', 'Verified', 'Partnership', 'Maharashtra'])
    await shown(text).waitFor();

  // A look-up of a minute is too long to wait for. The save has to go ahead with the bare number.
  await control({ path: '/fetch/gstDetails/', delayMs: 60_000 });
  await save('29ABCDE1234F1Z5');
  await shown('29ABCDE1234F1Z5').waitFor();
});

test('what was typed into the personal details is saved on the way back, unless it is wrong', async () => {
  person = await openForPerson();
  const { page, button, field } = person;
  let saves = 0;
  // Counts the requests themselves, because a needless save would leave no trace on the screen.
  page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().includes('account/profile')) saves += 1;
  });
  await person.signIn('9800000001');
  await button('Account').click();
  const open = async () => {
    await button('Personal Details').click();
    await field('Name').waitFor();
  };
  const back = () => button('Go back').last().click();
  await open();
  await back();
  await open();
  await field('Name').fill('Asha K');
  await back();
  await page.getByText('Asha K', { exact: true }).waitFor();
  // The first visit changed nothing and must not have saved, so the one request belongs to the new
  // name.
  expect(saves).toBe(1);

  await open();
  await field('Email').fill('asha@');
  await back();
  await page.getByText('Email address must be valid').waitFor();
  // The first press on Go back stays with the message about the address, and this second one
  // leaves. The wrong entry is dropped then, and the count remains at one.
  await back();
  await open();
  expect(await field('Email').inputValue()).toBe('asha.kulkarni@example.com');
  expect(saves).toBe(1);
});

test('a contact and an offering are removed, after a refusal; what did not load is asked for again', async () => {
  person = await openForPerson();
  const { page, button, control } = person;
  // The first request for the contacts fails, so the profile opens with Try again in place of
  // them.
  await control({ path: '/companyLead/get', times: 1, status: 500 });
  await person.signIn('9800000001');
  await openProfile();
  await button('Try again').click();
  const card = page.getByText('Nikhil Joshi');
  await card.waitFor();

  // Hands the sheet back, so that the caller can wait either for a message in it or for its
  // closing.
  const remove = async () => {
    const sheet = page.getByRole('dialog', { name: /^Delete/ });
    await sheet.getByRole('button', { name: 'Delete' }).click();
    return sheet;
  };
  await button('Delete Nikhil Joshi').click();
  await control({ path: '/companyLead/delete', times: 1, status: 503, message: 'Try later.' });
  const refused = await remove();
  await refused.getByText('Try later.').waitFor();
  // The refusal has left the sheet open. Delete is pressed in it again without opening it anew.
  await (await remove()).waitFor({ state: 'detached' });
  await card.waitFor({ state: 'detached' });
  // The button that opened the sheet went with the contact, and the keyboard stays near its place.
  await page.keyboard.press('Tab');
  // Matches only while Add More itself has the focus. Were the focus lost with the removed button,
  // Tab would start elsewhere.
  await button('Add More').and(page.locator(':focus')).waitFor();

  await button('Delete Road Construction').click();
  await (await remove()).waitFor({ state: 'detached' });
  await page.getByText('Add Company Offerings').waitFor();
});

test('a contact that was added without an answer is corrected, and left alone once it was seen', async () => {
  person = await openForPerson();
  const { page, button, field, control } = person;
  await person.signIn('9800000001');
  const fill = async (name: string, number: string) => {
    await field('Name').fill(name);
    await field('Mobile Number').fill(number);
    await button('SUBMIT').click();
  };
  const addInVain = async (name: string, number: string) => {
    await button('Add More').click();
    // The answer breaks off after five bytes, so the app learns neither that the contact was saved
    // nor that it was refused.
    await control({ path: 'companyLead/save', breaksAfter: 5, bytesPerSecond: 1000, times: 1 });
    await fill(name, number);
    await page
      .getByText(/^Some error/)
      .first()
      .waitFor();
  };
  await openProfile();
  await addInVain('Zoya Kan', '9812345678');
  // The form is still open, so this corrects the same contact although name and number both
  // differ. Asha Rao has to replace Zoya Kan, not join her.
  await fill('Asha Rao', '9812345670');
  await page.getByText('Asha Rao').waitFor();
  expect(await page.getByText('Zoya Kan').count()).toBe(0);

  await addInVain('Ravi Office', '9812345671');
  // Closing the form and seeing the contact in the list ends the correction. What is added after
  // that is a contact of its own.
  await button('Close').first().click();
  await button('Go back').click();
  await button('Edit').click();
  await page.getByText('Ravi Office').waitFor();
  await button('Add More').click();
  // The same number as Ravi Office, on purpose: a match by number alone would overwrite the
  // contact that was already seen.
  await fill('Meera Office', '9812345671');
  await page.getByText('Meera Office').waitFor();
  await page.getByText('Ravi Office').waitFor();
});

test('what one form saves slowly is not undone by the next save, nor by a form opened meanwhile', async () => {
  person = await openForPerson();
  const { page, button, field, control } = person;
  await person.signIn('9800000001');
  await button('Account').click();
  const rename = async (name: string, company: string) => {
    await button('Personal Details').click();
    await field('Name').fill(name);
    await field('Company Name').fill(company);
    await button('Save').click();
  };
  // Only the first save is slow. The second could overtake it and then be undone by it if the two
  // were not kept in order.
  await control({ path: UPDATE, delayMs: 6000, times: 1 });
  await rename('First', 'First Works');
  await button('Go back').last().click();
  await rename('Second', 'Second Works');
  // The business profile is opened while the personal details may still be on their way, and only
  // its website is filled in here.
  await button('Edit').click();
  await button('Update').click();
  await field('Website Link (eg: www.example.com)').fill('www.second.example');
  await button('Submit').click();
  await page.getByText('Profile completed!').last().waitFor();
  // The company name was not typed in this last form. A form that had started from older data
  // would have sent First Works or the name before it.
  await page.getByText('Second Works').last().waitFor();
  await page.getByText('www.second.example').last().waitFor();
  await page.getByText('Second', { exact: true }).last().waitFor();
});
