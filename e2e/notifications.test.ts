/*
 * Checks what reaches a person from outside the lists: the inbox behind the bell, pushed messages
 * and the settings for alerts. Each test opens its own person, since some start with a demo token
 * and others sign in by number, and the shared variable is there for closing it afterwards. A
 * pushed message carries an actionUri, and the tests follow it from the page's own message and
 * from the address that starts the app.
 */
import { openForPerson, type Person } from './support/openForPerson';
import { push } from './support/push';
import { scrollListTo } from './support/scrollList';

let person: Person;

afterEach(() => person.close());

const LEADS_TO_TENDER = { actionUri: '/tender/detail/100000001' };

test('the bell counts until the inbox is opened, whose pages join; a message leads on and brings its document', async () => {
  person = await openForPerson();
  const { page, button, signIn, control } = person;
  await signIn('9800000001');
  const bell = page.getByRole('banner');
  await bell.getByText('3', { exact: true }).waitFor();
  await button('Notifications').click();
  await page.getByText('New tenders that match your preferences').first().waitFor();

  // The wait begins before the click, or a quick download would be over before anyone listened.
  const sheet = page.waitForEvent('download');
  await button('Download').first().click();
  expect((await sheet).suggestedFilename()).toBe('Bill_of_Quantities.xlsx');
  await button('View Now').nth(1).click();
  await page.getByRole('heading', { name: 'Summary' }).waitFor();
  await button('Go back').click();

  // One failure for the next request to the inbox: the scroll to the end meets it, and Try again
  // gets the entries.
  await control({ path: '/api/v1/notification', status: 500, message: 'Down', times: 1 });
  const failure = page.getByText('More entries could not be loaded.');
  await scrollListTo(failure);
  await button('Try again').click();
  await failure.waitFor({ state: 'detached' });
  // A list takes the place of the one at home, and leads back all the same.
  await button('View Now').first().click();
  await button('Account').waitFor();
  await page.goBack();
  await page.getByRole('heading', { name: 'Notifications' }).waitFor();
  await button('Go back').click();
  await button('Account').waitFor();
  // No text made of digits alone is left in the banner, so the count of 3 has gone and no other
  // number took its place.
  expect(await bell.getByText(/^\d+$/).count()).toBe(0);
});

test('a message shows in the page where the browser shows none, and its button opens its record', async () => {
  person = await openForPerson();
  const { page, button, signIn } = person;
  await signIn('9800000001');
  // The title holds markup, which must not keep the message or its button from showing.
  await push(person, { title: 'Look at <b>this</b>', ...LEADS_TO_TENDER });
  await button('Open').last().click();
  await page.getByText('Specimen with everything').first().waitFor();
});

test("a message shows as the browser's notification; one that starts the app opens after the start", async () => {
  person = await openForPerson({ demoToken: 'demo' });
  const { context, restartSignedIn } = person;
  await context.grantPermissions(['notifications']);
  const page = await restartSignedIn();
  const shown = () =>
    page.evaluate(() =>
      navigator.serviceWorker
        .getRegistration()
        .then((worker) => worker?.getNotifications())
        .then((notifications = []) => notifications.map(({ title }) => title)),
    );
  // A push may come before the page is ready to receive it, so it is sent again every half second
  // until a notification shows. Several may have piled up by then, which is why the first title
  // alone is compared.
  while ((await shown()).length === 0) {
    await push(person, { title: 'Look at this', ...LEADS_TO_TENDER });
    await page.waitForTimeout(500);
  }
  expect((await shown())[0]).toBe('Look at this');

  // A start from a message gets it as encoded JSON in the query. The app takes it out of the
  // address after reading it, so search ends up empty.
  const message = encodeURIComponent(JSON.stringify(LEADS_TO_TENDER));
  const started = await person.restart(`/?message=${message}`);
  await started.getByText('Specimen with everything').first().waitFor();
  expect(new URL(started.url()).search).toBe('');
});

test('the ways in which alerts come are kept, also when a save fails at first', async () => {
  person = await openForPerson({ demoToken: 'demo' });
  const { control, restartSignedIn, restart } = person;
  // The sign-in has to be through before the next restart, which opens a page that needs it.
  await (await restartSignedIn()).getByRole('button', { name: 'Account' }).waitFor();
  const page = await restart('/notification-settings');
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  await press('Remove Email');
  // A choice in this box adds the medium to those already there, so Email comes back and Whatsapp
  // joins it.
  for (const medium of ['EMAIL', 'WHATSAPP'])
    await page.getByRole('combobox', { name: 'Medium' }).selectOption(medium);
  await page.getByRole('combobox', { name: 'Frequency' }).selectOption('WEEKLY');
  await page.getByRole('textbox').fill('office@example.com');
  await press('+ Add');
  // The save takes along what is still in the field.
  await page.getByRole('textbox').fill('site@example.com');

  await control({ path: 'notificationChannel', status: 500, message: 'Not just now', times: 1 });
  await press('Save');
  await page.getByText('Not just now').waitFor();
  await press('Save');
  await page.getByText('Notification Settings successfully saved').waitFor();

  // A new start shows what was kept, not what the page still had in its fields.
  const again = await restart('/notification-settings');
  for (const name of ['Email', 'Whatsapp', 'office@example.com', 'site@example.com'])
    await again.getByRole('button', { name: `Remove ${name}` }).waitFor();
  expect(await again.getByRole('combobox', { name: 'Frequency' }).inputValue()).toBe('WEEKLY');
});
