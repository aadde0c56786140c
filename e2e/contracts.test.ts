/*
 * Drives the three steps in which a contract is written, from its categories over its details to
 * its documents, and compares what the page shows with what the backend has stored. The opener
 * signs a demo account in, restarts the app at a path and leaves person and page in shared
 * variables, so it has to run before the helpers that look for elements or ask the backend. Some
 * tests also save through the API, as if from another phone; others delay, break or refuse chosen
 * requests, to see what becomes of drafts and typed values.
 */
import type { Locator, Page } from 'playwright-core';
import type { ListRecord } from '../App/tenders/records/listRecords';
import { goBack } from './support/goBack';
import { holdBack } from './support/holdBack';
import { openForPerson, type Person } from './support/openForPerson';
import { push } from './support/push';
import { until } from './support/until';
import { untilFocused } from './support/untilFocused';

let app: Person;
/**
 * Each restart gives a new value. The helpers below read it when they are called, so they look at
 * the page that is current then.
 */
let page: Page;
/** How far the backend's clock is ahead. */
let ahead: number;

/**
 * Exact names are compared as a whole and with their case, so Edit doesn't find Edit Contract. The
 * helpers below do the same.
 */
const button = (name: string) => page.getByRole('button', { name, exact: true });
const field = (name: string) => page.getByRole('textbox', { name, exact: true });
const choice = (name: string) => page.getByRole('combobox', { name, exact: true });
const category = (name: string) => page.getByRole('checkbox', { name, exact: true });
/**
 * Where several buttons bear one name, the last in the document is meant. Playwright refuses to
 * click a locator that fits more than one element, so the plain helper would fail there.
 */
const foot = (name: string): Locator => button(name).last();
const heading = (name: string) => page.getByRole('heading', { name, exact: true });

/**
 * The token is read from the page's storage at each call and not kept, because several tests lose
 * the session and sign in again.
 */
const session = async () => ({
  headers: { 'X-QDX-TOKEN': await page.evaluate(() => localStorage.getItem('token') ?? '') },
});

/** The demo account's contracts, the latest first. */
const ownContracts = async (): Promise<readonly ListRecord[]> => {
  const reply = await app.ask('/api/v1/contract/search/user', {
    ...(await session()),
    method: 'POST',
    body: JSON.stringify({ tenderEntity: 'CONTRACT' }),
  });
  return (await reply.json()).data.tenderData.content;
};
const detailOf = async (id?: string): Promise<ListRecord> =>
  (await (await app.ask(`/api/v1/contract/meta/${id}`, await session())).json()).data.contract;

/**
 * The variable outlives a test, so the clock is set back here; the publishing test ends with it
 * six seconds ahead. The backend gets a function, not a number, so that a later change counts
 * without a restart. The second start opens the path with the session already there.
 */
const open = async (path: string) => {
  ahead = 0;
  app = await openForPerson({ demoToken: 'demo', now: () => Date.now() + ahead });
  page = await app.restartSignedIn();
  await button('Account').waitFor();
  page = await app.restart(path);
};

/**
 * Here the name isn't exact: it may be a part of the button's name, which can go on with a hint or
 * the chosen day.
 */
const pickDay = async (name: string, day: string) => {
  await page.getByRole('button', { name }).click();
  await page.getByRole('dialog').locator('input').fill(day);
  await button('Confirm').click();
};
/**
 * Waits for the message but doesn't open it. The caller picks the moment, and one test presses
 * another button first while the message is there.
 */
const sendEditLink = async (id?: string) => {
  await push(app, { title: 'Edit it', actionUri: `/account/contracts/${id}/edit` });
  await button('Open').last().waitFor();
};
/**
 * The chooser is waited for from before the press, or its event could be missed. The file's
 * content is just its name.
 */
const upload = async (name: string) => {
  const chooser = page.waitForEvent('filechooser');
  await button('Upload').last().click();
  await (await chooser).setFiles({ name, mimeType: 'text/plain', buffer: Buffer.from(name) });
};

afterEach(() => app.close());

test('a contract that was begun without an answer is gone on with, not begun again', async () => {
  await open('/account/add-contract');
  await foot('Continue').click();
  await category('Civil Works').click();
  const before = (await ownContracts()).length;
  // The answer breaks off after it has begun, so the page can't tell that the backend already has
  // the contract.
  await app.control({ path: 'contract/create', breaksAfter: 5, bytesPerSecond: 1000, times: 1 });
  await foot('Continue').click();
  await page.getByText('Some error').first().waitFor();
  await category('Electrical').click();
  await foot('Continue').click();
  await heading('Provide Contract Details').waitFor();
  // One entry more than before is right. A second press that began another contract would leave
  // one too many in the rest, and the two categories show that the later choice went into the
  // first draft.
  const [latest, ...others] = await ownContracts();
  expect(others).toHaveLength(before);
  expect(latest?.sectorNames).toHaveLength(2);
});

test('a draft that its author has seen is left alone by the next contract', async () => {
  await open('/account/add-contract');
  const begin = async (name: string) => {
    await foot('Continue').click();
    await category(name).click();
    await foot('Continue').click();
  };
  await app.control({ path: 'contract/create', breaksAfter: 5, bytesPerSecond: 1000, times: 1 });
  await begin('Civil Works');
  await page.getByText('Some error').first().waitFor();
  // The way leads to the list of the author's contracts, where the unanswered draft is seen. That
  // is the difference from the test above, in which it is gone on with.
  await goBack(page, 2);
  await button('Account').click();
  await button('My Contracts').click();
  await button('Edit Contract').first().waitFor();
  await button('Add Contract').click();
  await begin('Electrical');
  await heading('Provide Contract Details').waitFor();
  // Both drafts stand at the head of the list, the later first, each with the one category that
  // was chosen for it. A reused draft would hold both.
  const drafts = (await ownContracts()).slice(0, 2);
  expect(drafts.map(({ sectorNames }) => sectorNames)).toEqual([['Electrical'], ['Civil Works']]);
});

test('a contract is published in three steps, and found by everybody', async () => {
  await open('/account/add-contract');
  await foot('Continue').click();
  await category('Civil Works').click();
  await category('Electrical').click();
  const before = (await ownContracts()).length;

  // Slow, and pressed twice.
  await app.control({ path: 'contract/create', delayMs: 1000, times: 1 });
  await foot('Continue').dblclick();
  await heading('Provide Contract Details').waitFor();
  // The answer takes a second, so the second click falls into the wait. Two more contracts would
  // mean that it sent a request of its own.
  expect(await ownContracts()).toHaveLength(before + 1);

  await foot('Next').click();
  for (const text of ['Enter start date', 'Enter an amount', 'Select a skill'])
    await page.getByText(text).waitFor();
  // The first of them is brought into sight.
  await field('Work Description').scrollIntoViewIfNeeded();
  await foot('Next').click();
  await untilFocused(page.getByRole('button', { name: /^Start Date/ }));
  // Scrolling takes time, so the place is asked for repeatedly until the message lies more than 50
  // pixels below the upper edge. Without a box the value is NaN, which is never greater, and the
  // wait goes on.
  await until(async () => Number((await page.getByText('Enter start date').boundingBox())?.y) > 50);
  await page.getByRole('radio', { name: 'Material' }).click();
  await choice('Material needed').selectOption('Cement');
  await choice('Unit').selectOption('Bags');
  await field('Quantity').fill('5');
  await field('Rate (per unit)').fill('1350');
  // A touch on a kind takes nothing away.
  for (const name of ['Labour', 'Material', 'Material'])
    await page.getByRole('radio', { name }).click();
  await field('Contract Amount').fill('250000');

  // Back to the categories and on again: what was entered is there, though nobody saved it.
  await button('Go back').click();
  await foot('Continue').click();
  expect(await field('Contract Amount').inputValue()).toBe('250000');
  await button('Contract City: Enter contract city').click();
  await field('Search location').fill('Pune');
  await page.getByText('Pune', { exact: true }).first().click();
  await pickDay('Start Date', '2040-01-05');
  await pickDay('End Date', '2040-03-05');
  // The description is put together from the chosen row, the place and the categories. The
  // category chosen last stands first: Civil Works was pressed before Electrical, yet the text
  // names Electrical first.
  const description = field('Work Description');
  expect(await description.innerText()).toContain(
    'Looking for 5 Bags of Cement at ₹ 1350 per unit at location Pune for a contract of ' +
      'categories Electrical, Civil Works',
  );
  await button('Go back').click();
  // This press takes the category away again. As nobody has written in the description yet, it has
  // to follow, and the end of the pattern makes sure that nothing stands after Civil Works.
  await category('Electrical').click();
  await foot('Continue').click();
  await page.getByText(/contract of categories Civil Works$/).waitFor();
  await description.click();
  await page.keyboard.press('Control+End');
  // Whoever takes back what they typed has written nothing.
  await page.keyboard.type('x');
  await page.keyboard.press('Backspace');
  // Changing the kind shows whether the description still follows the form: it turns to labourers,
  // and back to the cement with its earlier numbers.
  await page.getByRole('radio', { name: 'Labour' }).click();
  await page.getByText(/^Looking for labourers/).waitFor();
  await page.getByRole('radio', { name: 'Material' }).click();
  await page.getByText(/^Looking for 5 Bags of Cement/).waitFor();
  await description.click();
  await page.keyboard.press('Control+End');
  // The brackets are typed to see them stored as text and not as markup. The next paragraph begins
  // like a numbered list, and has to remain a paragraph.
  await page.keyboard.type(' <b>at once</b>');
  await page.keyboard.press('Enter');
  await page.keyboard.type('5. floor');
  // What somebody has written stays, whatever is chosen after it.
  await choice('Unit').selectOption('Tonnes');

  // A refused save leaves the step open, so the next press can send the same values again.
  await app.control({ path: 'contract/update', times: 1, status: 503, message: 'Down for now' });
  await foot('Next').click();
  await page.getByText('Down for now').waitFor();
  // The session ends; the step goes on after a new sign-in.
  await app.control({ path: 'contract/update', times: 1, status: 401 });
  await foot('Next').click();
  await page.waitForFunction(() => !localStorage.getItem('token'));
  await choice('Unit').waitFor();
  // Held back before the press, so that the third step is sure to open while the registry still
  // owes its answer.
  const answer = await holdBack(page, 'GET', 'fetch/gstDetails');
  await foot('Next').click();
  // The session is gone, so the press leads to the sign-in. After Ok the step is saved without
  // another press.
  await app.signInHere();
  await button('Ok').click();

  await heading('Contract Documents').waitFor();
  // What is missing is said before the registry has answered.
  expect(await field('Contact Email').inputValue()).toMatch(/@/);
  await field('Contact Name').fill('');
  await foot('Publish').click();
  await page.getByText('Please enter contact name').waitFor();
  answer();
  await button('Enter document types').click();
  await button('BOQ').click();
  await upload('bill.xlsx');
  // The same name again must be refused. The stored documents are compared below as a list of two,
  // in which a second bill would show.
  await upload('bill.xlsx');
  await page.getByText('File bill.xlsx already exists').waitFor();
  await button('Enter document types').click();
  await button('Project Images').click();
  await upload('site.png');
  await field('Contact Name').fill('Asha');
  // Entered with country code and spaces, but stored as the ten digits alone: 9800000001, as the
  // comparison below expects.
  await field('Contact Number').fill('+91 98000 00001');
  await field('Contact Email').fill('asha@example.com');
  await foot('Publish').click();
  await page.getByText('Congratulations').waitFor();
  // The review takes five seconds, the way to the list perhaps more.
  ahead = -60_000;

  const [published] = await ownContracts();
  const contract = await detailOf(published?.contractId);
  // Objects may have more fields than are named here, but the list of documents has to agree in
  // length as well. The start is midnight of the picked day at the offset +05:30, whatever the
  // time zone of the test's own process.
  expect(contract).toMatchObject({
    contractAmount: 250000,
    contractClassification: 'MATERIAL',
    contactNumber: '9800000001',
    documents: [{ name: 'bill.xlsx' }, { name: 'site.png' }],
    startDate: new Date('2040-01-05T00:00+05:30').getTime(),
  });
  // What was typed as brackets has come back escaped, and Enter has closed one paragraph and begun
  // the next.
  expect(contract.workDescription).toContain('&lt;b&gt;at once&lt;/b&gt;</p><p>5. floor</p>');

  // The way back from the published contract isn't to the beginning of a new one.
  await button('Edit Contract').click();
  await button('Remove Civil Works').waitFor();
  await button('Go back').click();
  await button('Account').click();
  await button('My Contracts').click();
  await button('Add Contract').waitFor();
  await page
    .getByText(/5 Bags of Cement/)
    .first()
    .waitFor();
  // They stand in one list, whatever became of them.
  expect(await page.getByRole('tab', { name: 'Followed' }).count()).toBe(0);
  await page.getByRole('tab', { name: 'All', exact: true }).waitFor();
  // A locator is looked up anew at each use, so this one also serves after the way to the contract
  // and back, when the card has changed.
  const card = page.getByRole('listitem').filter({ hasText: '5 Bags of Cement' }).first();
  await card.getByText('Review', { exact: true }).waitFor();
  // Until the review is over.
  ahead = 6000;
  await card.getByRole('link').click();
  await page.getByText('Live', { exact: true }).last().waitFor();
  await button('Go back').last().click();
  // The contract's own page said Live first; the card in the list beneath has to agree with it
  // after the way back.
  await card.getByText('Live', { exact: true }).waitFor();
  // A new context has storage of its own, so the guest brings no session and sees the list as a
  // stranger would.
  const other = await page.context().browser()?.newContext();
  const guest = await other?.newPage();
  await guest?.goto(`${new URL(page.url()).origin}/all-contracts/active`);
  await guest
    ?.getByText(/5 Bags of Cement/)
    .first()
    .waitFor();
});

/**
 * A complete details step as the API takes it. Tests spread it first and put their changes after
 * it, since the later of two equal keys wins. Months count from 0, so the contract runs from 5
 * January to 5 March 2040.
 */
const DETAILS = {
  formStage: 'DETAIL',
  startDate: new Date(2040, 0, 5).getTime(),
  endDate: new Date(2040, 2, 5).getTime(),
  contractAmount: 250000,
  rawLocation: 'Pune',
  contractRequirements: [{ labourSkill: 'Masonry', expectedLabour: '10' }],
  workDescription: '<p>A wall</p>',
  contractClassification: 'LABOUR',
};

/**
 * Kept apart from the company because one test expects just these three fields in the contract
 * that was published.
 */
const CONTACT = { contactName: 'Ravi', contactNumber: '9800000002', contactEmail: 'r@b.in' };
const COMPANY = { gstNumber: '27ABCDE1234F1Z5', ...CONTACT };

/** Saves a step on another phone, with files by their names. */
const saveElsewhere = async (model: object, files: readonly string[] = []): Promise<void> => {
  const form = new FormData();
  // A file's content is its own name, so its size in bytes is the length of that name.
  for (const name of files) form.append('file', new File([name], name));
  form.append('model', JSON.stringify(model));
  const request = { ...(await session()), method: 'POST', body: form };
  const reply = await (await app.ask('/api/v1/contract/update', request)).json();
  // Checked at once, since a save that failed here would otherwise show only much later, as a
  // wrong comparison.
  expect(reply).toMatchObject({ success: true });
};

/** Opens the steps of a new contract with its details, and no company yet. */
const openWritten = async (): Promise<string> => {
  // Opened for the session that the requests below need. The contract itself is made through the
  // API, not on this screen.
  await open('/account/add-contract');
  const body = JSON.stringify({ sectors: ['Civil Works'] });
  const request = { ...(await session()), method: 'POST', body };
  const reply = await app.ask('/api/v1/contract/create', request);
  const { contractId } = (await reply.json()).data;
  await saveElsewhere({ ...DETAILS, contractId });
  // The restart makes the app fetch the contract as it is stored. The button for its category
  // shows that it has arrived.
  page = await app.restart(`/account/contracts/${contractId}/edit`);
  await button('Remove Civil Works').waitFor();
  return contractId;
};

test('a step keeps what another phone has changed of the contract since', async () => {
  const contractId = await openWritten();
  const formStage = 'RELEVANT_CATEGORIES';
  // The page still knows Civil Works alone. With its own choice of Electrical there are four
  // categories in all; once Roads is removed, the three remain that are expected at the end.
  await saveElsewhere({ contractId, formStage, sectors: ['Civil Works', 'Plumbing', 'Roads'] });
  await category('Electrical').click();
  await foot('Continue').click();
  // Together they are too many, so its author sees them first.
  await button('Remove Roads').click();
  await foot('Continue').click();

  await field('Contract Amount').fill('300000');
  await choice('Skill needed').selectOption('Plumber');
  // Each side changes something else: the page the amount and the skill of the first row, the
  // other phone the place, the end and a second row. Joined, they give 300000, Goa, and the rows
  // Plumber and Welder.
  const theirs = { rawLocation: 'Goa', endDate: new Date(2040, 5, 5).getTime() };
  const contractRequirements = [
    ...DETAILS.contractRequirements,
    { labourSkill: 'Welder', expectedLabour: '50+' },
  ];
  await saveElsewhere({ ...DETAILS, ...theirs, contractId, contractRequirements });
  await foot('Next').click();
  // Their row may be a change of the same one, so its author sees it first.
  await page.getByText('This has been changed elsewhere. Please look at it again.').waitFor();
  // The first press only showed the joined rows; the second one confirms and saves them.
  await foot('Next').click();

  await heading('Contract Documents').waitFor();
  await button('Enter document types').click();
  await button('BOQ').click();
  await upload('bill.xlsx');
  await page.getByText('Verified', { exact: true }).waitFor();
  // The size is 8 because the file holds its own name, and site.png has eight characters.
  const documents = [{ name: 'site.png', type: 'PROJECT_IMAGES', size: 8 }];
  const documentTypes = 'PROJECT_IMAGES, ';
  await saveElsewhere(
    { contractId, formStage: 'DOCUMENTS', documentTypes, documents, ...COMPANY },
    ['site.png'],
  );
  // This refusal meets the reading of the contract, not its saving. The next press has to start
  // over, with neither document lost or doubled.
  await app.control({ path: 'contract/meta', times: 1, status: 503, message: 'Down for now' });
  await foot('Publish').click();
  await page.getByText('Down for now').waitFor();
  await foot('Publish').click();
  await page.getByText('Congratulations').waitFor();
  // The other phone's place, end and contact have survived, next to the page's amount, skill and
  // bill. Its picture was saved earlier and stands first.
  expect(await detailOf(contractId)).toMatchObject({
    ...theirs,
    ...CONTACT,
    sectors: ['Electrical', 'Civil Works', 'Plumbing'].map((sectorName) => ({ sectorName })),
    contractAmount: 300000,
    contractRequirements: [{ labourSkill: 'Plumber' }, { labourSkill: 'Welder' }],
    workDescription: '<p>A wall</p>',
    documents: [{ name: 'site.png' }, { name: 'bill.xlsx' }],
  });
});

test('a draft is gone on with until it is published; then, whoever leaves its steps gives up what was changed', async () => {
  const contractId = await openWritten();
  const amount = field('Contract Amount');
  // Types an amount without saving it, and checks that the way to the first step and on again
  // keeps it. Then it leaves the steps altogether, by the app's own button.
  const leaveWith = async (typed: string) => {
    await amount.fill(typed);
    await button('Go back').click();
    await foot('Continue').click();
    expect(await amount.inputValue()).toBe(typed);
    await goBack(page, 2, () => button('Go back').click());
    await button('Account').waitFor();
  };
  // Returns through a link in a message, not through the history, so the amount comes from what
  // the app or the backend has kept.
  const openAgain = async () => {
    await sendEditLink(contractId);
    await button('Open').last().click();
    await foot('Continue').click();
    return amount.inputValue();
  };
  await foot('Continue').click();
  await leaveWith('10000');
  expect(await openAgain()).toBe('10000');
  await leaveWith('20000');
  // With the company and the last step saved elsewhere, the contract is no longer a draft. The
  // 20000 typed before is given up, and the stored 250000 is shown.
  await saveElsewhere({ contractId, formStage: 'DOCUMENTS', ...COMPANY });
  expect(await openAgain()).toBe('250000');
  await leaveWith('5000');
  // The 5000 was typed into a contract that was already published, and is dropped as soon as its
  // steps are left.
  expect(await openAgain()).toBe('250000');
});

test('while the registry is asked before a contract is published, all stays open, and a change stops that', async () => {
  const contractId = await openWritten();
  await foot('Continue').click();
  await foot('Next').click();
  await heading('Contract Documents').waitFor();
  const isStopped = page.getByText('Contract not published, since you have changed it.');
  // It is asked four times.
  await app.control({ path: 'fetch/gstDetails', delayMs: 1500 });
  // Differs from the company's number above in the last character alone, and is the one that gets
  // refused.
  await field('GST (For verification)').fill('27ABCDE1234F1Z0');
  await foot('Publish').click();
  // Typed during the 1.5 seconds that an answer takes: the field has to be open, and the change
  // has to call the publishing off.
  await field('Site Address').fill('Plot 5');
  await isStopped.waitFor();
  await foot('Publish').click();
  // Going back changes nothing in the contract, so this attempt goes on and its refusal appears on
  // the step before.
  await button('Go back').click();
  // Its refusal is said everywhere.
  await page.getByText(/^Contract not published\. /).waitFor();

  await foot('Next').click();
  await field('GST (For verification)').fill('27ABCDE1234F1Z5');
  await foot('Publish').click();
  await button('Go back').click();
  // A change on another step than the one where Publish was pressed has to stop it as well.
  await field('Contract Amount').fill('300000');
  await isStopped.waitFor();
  await page.waitForResponse(/fetch\/gstDetails/);
  await foot('Next').click();
  await page.getByText('Verified', { exact: true }).waitFor();
  // Still a draft, although the number has been found good; only the new amount was saved, by
  // Next.
  expect(await detailOf(contractId)).toMatchObject({
    workflowStatus: 'DRAFT',
    contractAmount: 300000,
  });
});

test('a contract whose author loses the session keeps what was saved, and has what the account knows after the next sign-in', async () => {
  const contractId = await openWritten();
  // A button that needs a session leads to the sign-in, and after Ok its work goes on by itself.
  // The callers therefore wait for the result without pressing again.
  const signInFrom = async (name: string) => {
    await foot(name).click();
    await app.signInHere();
    await button('Ok').click();
  };
  await app.control({ path: `contract/meta/${contractId}`, times: 1, status: 401 });
  page = await app.restart(`/account/contracts/${contractId}/edit`);
  await signInFrom('Try again');
  await button('Remove Civil Works').waitFor();
  await foot('Continue').click();
  await field('Contract Amount').fill('300000');
  // Brings about nothing itself. It waits until the third step stands there and the refused
  // question to the registry has removed the token.
  const loseSession = async () => {
    await heading('Contract Documents').waitFor();
    await page.waitForFunction(() => !localStorage.getItem('token'));
  };
  // Two refusals, one for each arrival at the third step: the first after Next, the second after
  // the new sign-in from Next. The question that comes with Publish is answered again.
  await app.control({ path: 'fetch/gstDetails', times: 2, status: 401 });
  await foot('Next').click();
  await loseSession();
  await button('Go back').click();
  expect(await field('Contract Amount').inputValue()).toBe('300000');
  await signInFrom('Next');
  await loseSession();
  await signInFrom('Publish');
  await page.getByText('Congratulations').waitFor();
  await app.control({ path: `contract/meta/${contractId}`, times: 1, status: 401 });
  await foot('Edit Contract').click();
  await page.waitForFunction(() => !localStorage.getItem('token'));
  await signInFrom('Edit Contract');
  await button('Remove Civil Works').waitFor();
});

test('a contract whose author lost the session is not gone on with by who signs in then', async () => {
  await open('/account/add-contract');
  await foot('Continue').click();
  await category('Civil Works').click();
  await app.control({ path: 'contract/create', times: 1, status: 401 });
  await foot('Continue').click();
  await page.waitForFunction(() => !localStorage.getItem('token'));
  await category('Electrical').waitFor();
  await foot('Continue').click();
  // Somebody else signs in here. What the first account has begun must not be created under the
  // second, so the app says whose it is and returns to the beginning.
  await app.signInHere('9800000002');
  await page.getByText('This contract belongs to another account.').waitFor();
  await heading('Welcome To Contracts').waitFor();
});

test('with the keyboard alone, the focus goes where the work goes on', async () => {
  await open('/account/add-contract');
  const { keyboard } = page;
  // Reaches the element by Tab and uses a key, never the mouse, since a click would move the focus
  // itself and hide where the app had put it.
  const press = async (name: string, key = 'Enter') => {
    await app.tabTo(name);
    await keyboard.press(key);
  };
  await press('Continue');
  await press('Civil Works', 'Space');
  await press('Continue');

  await press('Next');
  await untilFocused(page.getByRole('button', { name: /^Start Date/ }));
  await app.tabTo('Labour');
  // Two steps to the left from Labour and Space choose Material, as the material row that follows
  // shows.
  for (const key of ['ArrowLeft', 'ArrowLeft', 'Space']) await keyboard.press(key);
  await choice('Material needed').waitFor();
  await press('Add More Material');
  await untilFocused(choice('Material needed').last());
  await press('Remove');
  // No last one is picked here: with a single row left the locator is unambiguous, and the focus
  // has to be on that row.
  await untilFocused(choice('Material needed'));
});

test('the lists of contracts are opened from the account, and lead back through it to the list before them', async () => {
  await open('/karnataka-tenders/active');
  const tab = (name: string) => page.getByRole('tab', { name, selected: true });
  const place = page.getByText('Karnataka', { exact: true }).first();
  await place.waitFor();
  for (const [row, mode] of [
    ['Contracts', 'Contracts'],
    ['My Contracts', 'Manage Contracts'],
  ] as const) {
    await button('Account').click();
    await button(row).click();
    await tab(mode).waitFor();
  }
  // The same way backwards: from the managed contracts through the account to Contracts, then
  // through the account again to the tenders. The app's button and the browser's own step back
  // take turns, and both have to follow one history.
  for (const mode of ['Contracts', 'Indian Tenders']) {
    await button('Go back').click();
    await heading('Account').waitFor();
    await page.goBack();
    await tab(mode).waitFor();
  }
  await place.waitFor();
});

test('who goes back while a contract is being created, and begins anew, has one draft', async () => {
  await open('/account/add-contract');
  const before = (await ownContracts()).length;
  const answer = await holdBack(page, 'POST', 'contract/create');
  await foot('Continue').click();
  await category('Civil Works').click();
  await foot('Continue').click();
  await button('Go back').click();
  await heading('Welcome To Contracts').waitFor();
  await foot('Continue').click();
  // The answer to the abandoned attempt comes only after the new one has begun, so the app has to
  // take up that draft instead of creating a second.
  answer();
  await category('Electrical').click();
  await foot('Continue').click();
  await heading('Provide Contract Details').waitFor();
  const own = await ownContracts();
  expect(own).toHaveLength(before + 1);
  // Civil Works belonged to the attempt that was left, and must not come along into the new one.
  expect(own[0]?.sectorNames).toEqual(['Electrical']);
});

test('who edits another contract while one is being written finds that as it was', async () => {
  await open('/account/add-contract');
  // Taken before anything is begun, so this is an older contract and not the one written below.
  const [own] = await ownContracts();
  await foot('Continue').click();
  await category('Civil Works').click();
  await sendEditLink(own?.contractId);
  await button('Open').last().click();
  await page.getByText(`Edit Contract - ${own?.contractId}`).waitFor();
  await foot('Continue').click();
  await heading('Provide Contract Details').waitFor();
  // The first step back leads from the details to the categories of the older contract, the second
  // to the new one, where Civil Works must still be chosen.
  await button('Go back').click();
  await button('Go back').click();
  await button('Remove Civil Works').waitFor();
  await foot('Continue').click();
  await heading('Provide Contract Details').waitFor();
  const [latest] = await ownContracts();
  expect(latest?.sectorNames).toEqual(['Civil Works']);
});

test("a link to edit somebody else's contract says so, also before the account is known", async () => {
  await open('/account/add-contract');
  // Set before the restart, so that the link is opened while the account's details are still two
  // seconds away.
  await app.control({ path: 'roledetail', delayMs: 2000 });
  page = await app.restart('/account/contracts/500000001/edit');
  await heading('This contract belongs to another account.').waitFor();
});

test('a published contract is edited from a link, and keeps what stays', async () => {
  await open('/account/add-contract');
  const own = await ownContracts();
  // More than one document is needed, since one is deleted below and the rest compared. An entry
  // without a count is taken to have none.
  const withDocuments = own.find(
    ({ documentCount = 0, contractClassification }) =>
      documentCount > 1 && contractClassification === 'MATERIAL',
  );
  const id = withDocuments?.contractId;
  const before = await detailOf(id);

  await app.control({ path: `contract/meta/${id}`, times: 1, status: 503 });
  page = await app.restart(`/account/contracts/${id}/edit`);
  await button('Try again').click();
  await page.getByText(`Edit Contract - ${id}`).waitFor();
  for (const { sectorName } of before.sectors ?? []) await button(`Remove ${sectorName}`).waitFor();
  await category('Electrical').click();
  await foot('Continue').click();
  await heading('Provide Contract Details').waitFor();
  await foot('Next').click();
  await page.getByText('End date has passed').waitFor();
  await pickDay('End Date', '2040-03-05');
  // What an answer lacks is neither deleted nor asked for again.
  const pressTwice = async (name: string) => {
    // The contract comes back with its id and nothing else. The page asks its author to look
    // again, and the second press saves with the real answers.
    const data = { contract: { contractId: id } };
    await app.control({ path: `contract/meta/${id}`, times: 1, data });
    await foot(name).click();
    await page.getByText('This has been changed elsewhere. Please look at it again.').waitFor();
    await foot(name).click();
  };
  await pressTwice('Next');

  await heading('Contract Documents').waitFor();
  // The bill of quantities stands first.
  await button('Delete').first().click();
  await pressTwice('Publish');
  await page.getByText('Congratulations').waitFor();
  // Its card has the name that was just confirmed, not the one under which the company bids.
  await page.getByText('Kulkarni Infra Projects', { exact: true }).waitFor();
  const after = await detailOf(id);
  // The category that was added last stands first, as it does in the written description.
  expect(after.sectors?.[0]).toEqual({ sectorName: 'Electrical' });
  expect(after.documents).toEqual(before.documents?.filter(({ type }) => type !== 'BOQ'));
  // Numbers are still numbers.
  expect(after.contractRequirements).toEqual(before.contractRequirements);

  // Another one is opened meanwhile, and stays open.
  const other = own.find(({ contractId }) => contractId !== id);
  await sendEditLink(other?.contractId);
  await app.control({ path: `contract/meta/${id}`, times: 1, delayMs: 5000 });
  // Waited for from before the press, as the answer is delayed by five seconds and the other
  // contract is opened in between.
  const fetched = page.waitForResponse(new RegExp(`contract/meta/${id}`));
  // The message covers the button.
  await button('Edit Contract').press('Enter');
  await page.getByRole('dialog').getByRole('button', { name: 'Open' }).click();
  await fetched;
  // That something doesn't happen can't be waited for, so the late answer gets a second in which
  // it could wrongly take over the screen.
  await page.waitForTimeout(1000);
  await page.getByText(`Edit Contract - ${other?.contractId}`).waitFor();
  // Now the other way round: the save of the second contract is held back while its author returns
  // to the first. When its answer comes, the first one's categories have to stay on the screen.
  const answer = await holdBack(page, 'POST', 'contract/update');
  await foot('Continue').click();
  await button('Go back').click();
  await page.getByText(`Your Contract ID: ${id}`).waitFor();
  await button('Edit Contract').click();
  await page.getByText('Step 1 of 3').waitFor();
  answer();
  await button('Remove Electrical').waitFor();
});
