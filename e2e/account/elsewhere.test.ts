/*
 * Checks that saving a form sends on what the user changed in it and leaves alone what was changed
 * elsewhere meanwhile. One long test repeats the same round for several forms: open and edit one,
 * change the same record by a direct request, save, and compare what the backend then holds.
 */
import { openForPerson, type Person } from '../support/openForPerson';

const PROFILE = '/api/v1/login/account/profile';
const CONTACT = '/api/v1/companyLead/save';
const SETTINGS = '/api/v1/user-preference/notificationChannel';

let person: Person;
afterEach(() => person.close());

test('a save keeps what was changed elsewhere since its form was opened', async () => {
  // The direct requests below carry this same token, and so act as a second device.
  person = await openForPerson({ demoToken: 'demo' });
  const { field, button } = person;
  const page = await person.restartSignedIn();
  const press = (name: string) => button(name).last().click();
  /** On another phone; it answers with the whole record. */
  const change = async (path: string, body: object) => {
    const headers = { 'X-QDX-TOKEN': 'demo', 'Content-Type': 'application/json' };
    const reply = await person.ask(path, { method: 'POST', headers, body: JSON.stringify(body) });
    return (await reply.json()).data;
  };

  await press('Account');
  await press('Personal Details');
  await field('Name').fill('Asha Menon');
  await change(PROFILE, { email: 'verified@example.com' });
  await press('Save');
  await page.getByText('Profile updated!').waitFor();

  await press('Edit');
  await press('Edit Contact');
  await field('Designation').fill('Owner');
  await change(PROFILE, { name: 'Asha Rao' });
  await press('SUBMIT');
  await field('Designation').waitFor({ state: 'detached' });

  await press('Update');
  await page.getByRole('button', { name: 'Operating Locations' }).click();
  await page.getByRole('checkbox', { name: 'Assam' }).click();
  await press('Done');
  // An empty change alters nothing but still answers with the record, so it serves as a way to
  // read it.
  const { operatingLocations } = (await change(PROFILE, {})).appUserInfoDto;
  // The form was opened before BIHAR was added. Saving must add ASSAM to the newer list and not
  // put back the older one.
  await change(PROFILE, { operatingLocations: [...operatingLocations, 'BIHAR'] });
  await press('Submit');
  await field('Company Name').waitFor({ state: 'detached' });
  // Brings the rounds together: the email and the name came from elsewhere, the designation from
  // the form.
  expect((await change(PROFILE, {})).appUserInfoDto).toMatchObject({
    name: 'Asha Rao',
    designation: 'Owner',
    email: 'verified@example.com',
    operatingLocations: [...operatingLocations, 'BIHAR', 'ASSAM'],
  });

  // The dot asks for something after the space, so the user's own button, plain "Edit Contact",
  // doesn't match.
  const other = page.getByRole('button', { name: /^Edit Contact ./ }).first();
  await other.click();
  await field('Designation').fill('Engineer');
  const contacts = async () =>
    (
      await (
        await person.ask('/api/v1/companyLead/get', { headers: { 'X-QDX-TOKEN': 'demo' } })
      ).json()
    ).data.companyLeadDtoList;
  // Read before either change, as the base for both the request and the comparison.
  const [contact] = await contacts();
  await change(CONTACT, { ...contact, email: 'theirs@example.com' });
  await press('SUBMIT');
  await field('Designation').waitFor({ state: 'detached' });
  expect((await contacts())[0]).toEqual({
    ...contact,
    designation: 'Engineer',
    email: 'theirs@example.com',
  });

  await press('Go back');
  await press('Notification Settings');
  await page.getByRole('combobox', { name: 'Frequency' }).selectOption('WEEKLY');
  // Touches other settings than the frequency chosen in the open form, so both changes have to
  // survive.
  const theirs = { otherEmailIds: ['theirs@example.com'], notificationChannels: ['EMAIL', 'SMS'] };
  await change(SETTINGS, theirs);
  await press('Save');
  await page.getByText('Notification Settings successfully saved').waitFor();
  // Asks past any cache, since a stored reply could be older than the save.
  const headers = { 'X-QDX-TOKEN': 'demo', 'Cache-Control': 'no-cache' };
  const settings = await (await person.ask('/api/v1/user-preference', { headers })).json();
  expect(settings.data).toMatchObject({ ...theirs, notificationFrequency: 'WEEKLY' });
});
