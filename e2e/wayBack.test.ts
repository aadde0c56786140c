/*
 * Checks that going back finds a screen as it was left, rather than one made anew. The first test
 * goes round between a record and a list, counts the requests for first pages on the way, and then
 * takes the whole path back. The second lets a pushed message lead away from a form that isn't
 * saved.
 */
import { openForPerson, type Person } from './support/openForPerson';
import { push } from './support/push';

let person: Person;

afterEach(() => person.close());

test('a list leads back to the screen that opened it, which has stayed as it was', async () => {
  person = await openForPerson();
  const { page, button, field } = person;
  // Screens left open underneath keep their lists in the document. The filter picks the one on
  // show, and is applied anew at each use, so this stands for different lists as the test goes on.
  const list = page.getByRole('list').filter({ visible: true });
  await list.waitFor();
  await button('Menu').click();
  const entries = page.getByRole('group', { name: 'Indian Tenders', exact: true });
  await entries.getByRole('link', { name: 'By Cities' }).click();
  const search = field('Search by your City');
  await search.fill('nand');
  const asked: string[] = [];
  // Listening has to begin before the city is pressed, or its first request would be missed. Only
  // page 0 counts, since further pages of a list already open don't mean that it was made again.
  page.on('request', (request) => {
    const question = request.postData() ?? '';
    if (question.includes('"Nanded"') && question.includes('"pageNumber":0')) asked.push(question);
  });
  await page.getByRole('link', { name: /^Nanded/ }).click();

  await list.getByRole('link').first().click();
  const overview = page.getByRole('tab', { name: 'Overview', selected: true });
  const place = page.getByRole('link', { name: 'Nanded, Maharashtra', exact: true });
  // Each way back would count as another record, if it opened the page anew.
  for (let round = 0; round < 6; round++) {
    await overview.waitFor();
    await place.click();
    await list.waitFor();
    if (round === 0) {
      // Narrowing the list isn't leaving it.
      await page.getByRole('tab', { name: 'Archived' }).click();
      await list.waitFor();
    }
    // One step is enough in the first round too, although a tab was chosen there: the next round
    // begins by waiting for the record.
    await page.goBack();
  }
  await overview.waitFor();
  // The list of the index is that of the record, too; the other one is its archive.
  expect(asked).toHaveLength(2);
  await button('Share').waitFor();
  // The path is undone in order: from the record to the city's list, to the index with its search,
  // and to the list that the app began with.
  await page.goBack();
  await list.waitFor();
  await page.goBack();
  await search.waitFor();
  expect(await search.inputValue()).toBe('nand');
  await page.goBack();
  // The number is that of the list come back to.
  await button('Filters & Sort (0)').waitFor();
});

test('what is typed and not yet saved is there again after a message has led to a list', async () => {
  person = await openForPerson();
  const { page, button, signIn } = person;
  await signIn('9800000001');
  await button('Account').click();
  await button('Preferences').click();
  await button('Add Keyword').click();
  await page.getByRole('textbox').filter({ visible: true }).fill('lighthouse');
  await button('ADD').click();
  // This sends again until an app has received it, so the test needn't know when the app is ready
  // for messages.
  await push(person, { title: 'New tenders', actionUri: '/goa-tenders/active' });
  await button('Open').last().click();
  await page.getByText('Goa', { exact: true }).first().waitFor();
  await page.goBack();
  await page.getByText('lighthouse', { exact: true }).waitFor();
});
