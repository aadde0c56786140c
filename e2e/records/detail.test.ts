/*
 * Opens records from the list and checks what their page shows, when it asks the server, and where
 * the way back leads. Every test starts with a fresh app that is not signed in, and signs in where
 * it needs to. The helpers read the shared app at the time of the call. Pages can follow one
 * another with the same headings and buttons, so tests wait for the old ones to be detached before
 * they go on.
 */
import { holdBack } from '../support/holdBack';
import { openForPerson, type Person } from '../support/openForPerson';
import { settled } from '../support/settled';
import { until } from '../support/until';

let app: Person;
beforeEach(async () => {
  app = await openForPerson();
});
afterEach(() => app.close());

const tab = (name: string, selected?: boolean) =>
  app.page.getByRole('tab', { name, selected, exact: true });
/**
 * The last of several matches, since a locator that finds two would make the wait fail.
 */
const heading = (name: string | RegExp) => app.page.getByRole('heading', { name }).last();
const goBack = () => app.button('Go back').last().click();
/** Without the banners between the rows. */
const row = (place: number) =>
  app.page
    .getByRole('listitem')
    .filter({ has: app.page.getByRole('link') })
    .nth(place);
const openRow = (place: number) => row(place).getByRole('link').click();

/**
 * Returns once a row with "Specimen" is there, so it suits only searches that find such a row.
 */
const search = async (text: string) => {
  const field = app.page.getByRole('combobox', { name: 'Search', exact: true });
  await field.click();
  await field.fill(text);
  await field.press('Enter');
  await app.page.getByRole('listitem').filter({ hasText: 'Specimen' }).first().waitFor();
};

test('the row shows at once, and the tabs lead to what follows it', async () => {
  const { page } = app;
  await search('specimen everything');
  // The reply is held from before the row is opened. What shows until answer() is called can
  // therefore come from the row alone.
  const answer = await holdBack(page, 'GET', '/api/tender-listings/meta');
  await openRow(0);
  await heading('Tender Details').waitFor();
  await heading('Summary').waitFor();
  await page.getByLabel('Loading the details').waitFor();
  answer();
  // A tab whose boxes aren't there yet leads to their place.
  await heading('BOQ Items').waitFor();

  await tab('Notes').click();
  await heading('Evaluation Notes').waitFor();
  // The heading has to come to rest just below the strip of tabs. With the strip at 50 and 48
  // high, a heading at 140 leaves 140 - 50 - 48 = 42, which is under 60 and will do.
  await until(async () => {
    const strip = await page.getByRole('tablist').last().boundingBox();
    const notes = await heading('Evaluation Notes').boundingBox();
    return (notes?.y ?? 0) - (strip?.y ?? 0) - (strip?.height ?? 0) < 60;
  });
  // Once it stands still: the way there would go on after a scroll by hand.
  await heading('Evaluation Notes').scrollIntoViewIfNeeded();
  await tab('Notes', true).waitFor();
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, -400);
  await tab('Documents', true).waitFor();
  // One turn of the wheel need not reach the top, so it is repeated until Overview is the selected
  // tab.
  await until(async () => {
    await page.mouse.wheel(0, -9000);
    return tab('Overview', true).isVisible();
  });
});

test('a record is asked for once, also when that fails, and again by hand', async () => {
  const { page, control } = app;
  await search('specimen everything');
  // Counts the GET requests for details. The listener is added before the row is opened, so the
  // first is counted too.
  let asked = 0;
  page.on('request', (request) => {
    if (request.method() === 'GET' && request.url().includes('/tender-listings/meta/')) asked += 1;
  });
  await control({ path: '/api/tender-listings/meta', status: 503, message: 'Busy', times: 1 });
  await openRow(0);
  await page.getByText('Busy').waitFor();
  // Counted after the page has settled, so that a repeat made by the app itself would show up as a
  // 2.
  await settled(page);
  expect(asked).toBe(1);
  await app.button('Try again').click();
  await heading('BOQ Items').waitFor();
  expect(asked).toBe(2);
  await goBack();
  await openRow(0);
  await heading('BOQ Items').waitFor();
  await settled(page);
  // One failed, one by hand, and one more for opening the record again: coming from the list asks
  // anew.
  expect(asked).toBe(3);
});

test('texts with HTML codes are read without them, and their names go back as they came', async () => {
  const { page } = app;
  const authority = "Roads & Buildings Department – Engineer's Office";
  const text = 'Specimen with codes – the "old" road';
  await app.signIn('9800000001');
  await search('specimen codes');
  await row(0).getByText(authority).waitFor();
  // Within the two lines that a card has for it.
  const subject = row(0).getByText(text);
  // Nothing is cut off when the height of the content is no more than the height that shows.
  expect(await subject.evaluate((shown) => shown.scrollHeight <= shown.clientHeight)).toBe(true);
  await openRow(0);
  await heading('BOQ Items').waitFor();
  await page
    .getByText(/old" road\s+wider < 5 m\.$/)
    .last()
    .waitFor();
  await page.getByRole('link', { name: authority }).last().click();
  await heading('BOQ Items').waitFor({ state: 'detached' });
  // The name is now a filter of the list. That the row is found with it shows that the server got
  // the name in the form it knows.
  await app.button(`Remove ${authority}`).waitFor();
  await row(0).getByText(text).waitFor();
  // Nowhere on the page may a code such as &amp; or &#39; be left as text.
  expect(await page.getByText(/&[#\w]+;/).count()).toBe(0);
});

test('the list of a place leads back to its record, and that to the list before', async () => {
  const { page } = app;
  await search('specimen everything');
  await openRow(0);
  await heading('Tender Details').waitFor();
  // A place reads as two names with a comma between, such as "Pune, Maharashtra".
  await page
    .getByRole('link', { name: /^[\w ]+, [\w ]+$/ })
    .first()
    .click();
  await page.getByText('Maharashtra', { exact: true }).first().waitFor();
  const field = page.getByRole('combobox', { name: 'Search', exact: true });
  // The list of the place starts without the earlier search words, which must be back after two
  // steps back.
  expect(await field.inputValue()).toBe('');
  await page.goBack();
  await heading('Tender Details').waitFor();
  await page.goBack();
  await page.getByRole('listitem').filter({ hasText: 'Specimen' }).first().waitFor();
  expect(await field.inputValue()).toBe('specimen everything');
});

test('a record that is come back to is whole, however many were read since', async () => {
  const { page } = app;
  await app.signIn('9800000001');
  await search('specimen everything');
  await openRow(0);
  await heading('BOQ Items').waitFor();
  await page
    .getByRole('link', { name: /^[\w ]+, [\w ]+$/ })
    .first()
    .click();
  await heading('BOQ Items').waitFor({ state: 'detached' });
  // Eleven other records are read in full, one after another, before the first is come back to.
  for (let place = 0; place < 11; place++) {
    await openRow(place);
    await heading('BOQ Items').waitFor();
    await goBack();
    // Without this wait the next round could take the heading of the record just left for that of
    // the new one.
    await heading('BOQ Items').waitFor({ state: 'detached' });
  }
  await page.goBack();
  await heading('BOQ Items').waitFor();
});

test('a result opens from its tender, and each page is left for the one before', async () => {
  const { page } = app;
  await tab('Archived').click();
  await search('specimen awarded');
  await openRow(0);
  await tab('Result').click();
  await page.getByText('View Details').click();
  await heading('Tender Result Details').waitFor();
  await tab('Bidders').last().waitFor();
  await goBack();
  await heading('Tender Details').waitFor();
  // Leads from the result to a further page, so that three pages have to be left in turn.
  await page.getByRole('listitem').last().getByRole('link').click();
  await page.getByText('View Details').waitFor({ state: 'hidden' });
  await goBack();
  await page.getByText('View Details').waitFor();
  await goBack();
  await page.getByRole('listitem').filter({ hasText: 'Specimen awarded' }).waitFor();
});

test('the sixth record asks for a sign-in, and shows everything after it', async () => {
  const { page, button } = app;
  // Places count from 0, so these are the first five records and place 5 below is the sixth.
  for (const place of [0, 1, 2, 3, 4]) {
    await openRow(place);
    await button('Share').last().waitFor();
    await goBack();
    await button('Share').waitFor({ state: 'detached' });
  }
  await openRow(5);
  await button('Subscribe now for FREE and See details').first().click();
  // Signs in at the point where the page asks for it, so the record stays open and must fill in
  // without being opened again.
  await app.signInHere();
  await button('Follow Tender').click();
  await button('Unfollow Tender').waitFor();
  await button('Share').last().waitFor();
  await page.getByText('Subscribe now').first().waitFor({ state: 'detached' });

  await goBack();
  // The list behind has to learn of the follow, which was made on the record's own page.
  await row(5).getByRole('button', { name: 'Followed', exact: true }).waitFor();
});
