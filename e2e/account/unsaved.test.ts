/*
 * Checks that edits survive a refused save, a slow save or a message that leads away from the
 * form. open() signs a person in, goes to the account and starts a fresh record of the finished
 * profile saves, which the tests use both to wait and to check the order. followMessage() leaves a
 * form without saving it, and the tests then return to see what was kept. The last test does its
 * own sign-in, as it has to catch a reply on the way.
 */
import type { Page } from 'playwright-core';
import { goBack } from '../support/goBack';
import { holdBack } from '../support/holdBack';
import { openForPerson, type Person } from '../support/openForPerson';
import { push } from '../support/push';
import { until } from '../support/until';

const UPDATE = 'POST /api/v1/login/account/profile';

let person: Person;
let page: Page;
/** What the server was asked to save of the company, one save after the other. */
let saved: { readonly companyName?: string; readonly gstNumber?: string }[];

const open = async (mobile: string) => {
  person = await openForPerson();
  page = person.page;
  saved = [];
  // The event comes once a reply is complete, whatever its status. A save refused with 503 is
  // therefore recorded too, and the length of the list tells how many have been answered.
  page.on('requestfinished', (request) => {
    if (request.method() === 'POST' && request.url().includes('account/profile'))
      saved.push(request.postDataJSON());
  });
  await person.signIn(mobile);
  await press('Account');
};
afterEach(() => person.close());

/**
 * Screens and sheets underneath can hold a button of the same name. The last one in the document
 * is taken as the one on top.
 */
const press = (name: string) => person.button(name).last().click();
/** Opens the list that a message tells of. */
const followMessage = async () => {
  await push(person, { title: 'New tenders', actionUri: '/goa-tenders/active' });
  // It lies over the screen, and over a sheet as well.
  await page.getByRole('button', { name: 'Open', exact: true }).first().click();
  await person.button('Remove Goa').waitFor();
};
const gone = () => page.getByRole('dialog').waitFor({ state: 'detached' });

describe('a company that waits for the tax registry', () => {
  const rename = async (name: string) => {
    await person.field('Company Name').fill(name);
    await press('Submit');
  };
  const leave = async () => {
    await press('Close');
    await gone();
  };
  // Leaves each test with a company that was submitted and whose sheet is closed while the
  // registry's reply was still held. The hold is set up before the GST number is typed, so that no
  // lookup can slip through ahead of it.
  beforeEach(async () => {
    await open('9800000002');
    await person.control({ path: 'gstDetails', delayMs: 1000 });
    const answer = await holdBack(page, 'GET', 'gstDetails');
    await press('Edit');
    await press('Update');
    await person.field('Company GST').fill('29ABCDE1234F1Z5');
    await rename('First Roads');
    await leave();
    answer();
  });

  test('is saved before the next one, which is there again when it is refused', async () => {
    // The refusal is arranged when the second save passes by. Arranged earlier, its single use
    // would go to First Roads, which is sent first. The request continues after control has
    // returned, so the server already knows the rule.
    await page.route(/account\/profile/, async (route) => {
      if (route.request().postDataJSON()?.companyName === 'Second Roads')
        await person.control({ path: UPDATE, times: 1, status: 503, message: 'Try later.' });
      await route.continue();
    });
    await press('Update');
    await rename('Second Roads');
    await page.getByText('Try later.').waitFor();
    // Comparing the whole list checks the order and that there were exactly two saves.
    expect(saved).toMatchObject([
      { companyName: 'First Roads', gstNumber: '29ABCDE1234F1Z5' },
      { companyName: 'Second Roads', gstNumber: '29ABCDE1234F1Z5' },
    ]);
    // The registry's details must have gone out with the first save, not been skipped to send it
    // sooner.
    expect(saved[0]).toHaveProperty('gstInfo');
    expect(await person.field('Company Name').inputValue()).toBe('Second Roads');
  });

  test('gives way to a name that is saved in the personal details after it', async () => {
    await press('Go back');
    await press('Personal Details');
    await person.field('Company Name').fill('Second Roads');
    await press('Save');
    await until(async () => saved.length === 2);
    // The order matters because the later save wins: with First Roads last, the older name would
    // replace the newer one.
    expect(saved.map(({ companyName }) => companyName)).toEqual(['First Roads', 'Second Roads']);
  });
});

test('a draft holds nothing of what another form was saving when it was opened', async () => {
  await open('9800000001');
  const rename = async (name: string) => {
    await press('Personal Details');
    await person.field('Name').fill(name);
    await press('Save');
  };
  // Four seconds keep the save of First Name open while the contact form is opened and a draft is
  // begun in it.
  await person.control({ path: UPDATE, times: 1, delayMs: 4000 });
  await rename('First Name');
  await press('Go back');
  await press('Edit');
  await press('Edit Contact');
  // The form already shows the name that is still being saved. That makes it possible for the
  // draft to pick it up by mistake.
  expect(await person.field('Name').inputValue()).toBe('First Name');
  await person.field('Designation').fill('Partner');
  await followMessage();
  await until(async () => saved.length === 1);
  await press('Account');
  await rename('Second Name');
  await until(async () => saved.length === 2);
  await press('Edit');
  await press('Edit Contact');
  expect(await person.field('Designation').inputValue()).toBe('Partner');
  // The draft may bring back Partner, which was typed in this form, but not First Name, which
  // merely stood there. The name has to be the one saved since.
  expect(await person.field('Name').inputValue()).toBe('Second Name');
});

test('settings that were refused stay, also when a message has led to another form with them', async () => {
  await open('9800000001');
  const frequency = page.getByRole('combobox', { name: 'Frequency' });
  await press('Notification Settings');
  await frequency.selectOption('WEEKLY');
  await person.control({ path: 'notificationChannel', times: 1, status: 503, message: 'Later.' });
  await press('Save');
  await page.getByText('Later.').waitFor();
  await followMessage();
  await press('Account');
  await press('Notification Settings');
  await until(async () => (await frequency.inputValue()) === 'WEEKLY');
  // Three steps back lead from the second settings form over the account and the Goa list to the
  // first form, which must still show the refused choice.
  await goBack(page, 3);
  await until(async () => (await frequency.inputValue()) === 'WEEKLY');
});

test('a message leaves the comment with a rating and the date of a reminder', async () => {
  person = await openForPerson();
  page = person.page;
  // The wait is set up before the sign-in that causes the reply, and awaited before the
  // notifications are opened.
  const preferences = page.waitForResponse((reply) => reply.url().endsWith('/user-preference'));
  await person.signIn('9800000002');
  await preferences;
  await press('Notifications');
  await page.getByRole('radio', { name: 'Bad', exact: true }).click();
  await person.field('Comment').fill('The list jumps.');
  await followMessage();
  await press('Notifications');
  await until(async () => (await person.field('Comment').inputValue()) === 'The list jumps.');
  await press('Maybe next time');

  // The path is resolved against the current address, which keeps the origin the app is served
  // from.
  await page.goto(new URL('/tender/detail/100000001', page.url()).href);
  const setReminder = async () => {
    await press('More actions');
    await page.getByRole('menuitem', { name: 'Set reminder' }).click();
  };
  const date = page.getByRole('button', { name: /^Date/ });
  await setReminder();
  const offered = await date.textContent();
  await date.click();
  // The first ten characters of the ISO string are the day in the form that a date input accepts.
  const tomorrow = new Date(Date.now() + 24 * 60 * 60 * 1000).toISOString().slice(0, 10);
  await page.getByLabel('Select date').last().fill(tomorrow);
  await press('Confirm');
  const chosen = await date.textContent();
  // Without this the last check would prove nothing, since a lost date would fall back to the
  // offered one and still match.
  expect(chosen).not.toBe(offered);
  await followMessage();
  // What is still leaving takes the back key.
  await until(async () => (await page.getByRole('dialog').count()) === 0);
  await page.goBack();
  await setReminder();
  expect(await date.textContent()).toBe(chosen);
});
