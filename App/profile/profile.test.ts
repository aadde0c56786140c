/*
 * Runs the profile, location and GST look-up actions through the launched app, with the server
 * replaced by a table of answers per path. A test signs in, dispatches actions, moves the fake
 * clock forward and then looks at the store, the requests sent, localStorage and the snackbar
 * texts. The answers object is shared with the running app, so a test changes the server's
 * behaviour midway by assigning another entry. Most of the cases concern order and loss: saves
 * that overlap, replies that come late and requests that get no answer.
 */
import LoginActions from '../accounts/loginSlice';
import { signInSlots } from '../accounts/signInSlots';
import MiscActions from '../core/MiscSlice';
import { asyncDispatch } from '../core/store/StoreUtil';
import { SUPERSEDED } from '../core/store/watchers';
import { type Answers, launch, refusal, success } from '../root/launchForTest';
import LocationActions from './location/locationSlice';
import ProfileActions, { type ProfileRequestMode } from './profileSlice';
import type { CompanyLead } from './profileTypes';

/**
 * Jest lets a mock factory refer to an outer variable when its name starts with "mock", so the
 * prefix has to stay.
 */
const mockShow = jest.fn();
jest.mock('../platform/views/snackbar', () => ({
  showSnackbar: ({ text }: { text: string }) => mockShow(text),
}));

const UPDATE = '/api/v1/login/account/profile';
const saved = { accountId: 'a1', appUserInfoDto: { name: 'Asha', email: 'a@b.in' } };
const FALLBACK = 'Some error occured, please try after some time';

/**
 * Tests assign entries of this object after the launch too. Replacing the whole object at that
 * point would leave the app with the old one.
 */
let answers: Answers;

// The storage and the recorded messages outlive a single test, so both are emptied here; otherwise
// a token or text from one case could satisfy the next.
beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
  mockShow.mockClear();
  answers = { [UPDATE]: success(saved), '/api/filters/filter': success({}) };
});
afterEach(() => jest.useRealTimers());

/** A session of which the phone has stored nothing yet, as after a first sign-in. */
const signedIn = async () => {
  const app = await launch(answers);
  app.api.setToken('new');
  await app.dispatch(LoginActions.loginSuccess({ token: 'new' }));
  await app.dispatch(LoginActions.setAccount({ accountId: 'a1' }));
  // Drops whatever the sign-in itself displayed, so that a test sees the messages of its own
  // actions.
  mockShow.mockClear();
  // Resolves to 'done' or to the reason of the rejection, so tests compare outcomes without try
  // and catch. Both handlers are attached before the clock moves, which keeps an early rejection
  // from going unhandled. Awaiting the outcome first would hang whenever the action needs a timer,
  // because fake time stands still until it is passed.
  const wait = async (action: { readonly type: string }) => {
    const outcome = asyncDispatch(action).then(
      () => 'done',
      (reason) => reason,
    );
    await app.pass(1000);
    return outcome;
  };
  return { ...app, wait };
};

// The last column tells whether the token ends up in localStorage. The session starts with nothing
// stored, so null means that this save didn't store it.
test.each<[ProfileRequestMode | undefined, string, boolean]>([
  ['registration', 'Registration completed!', true],
  ['profileIncomplete', 'Profile completed!', true],
  ['gstOverlay', 'Profile updated!', false],
  [undefined, 'Profile updated!', false],
])('a save in mode %s', async (mode, message, keepsSession) => {
  const app = await signedIn();
  expect(await app.wait(ProfileActions.profileRequest({ name: 'Asha' }, mode))).toBe('done');
  expect(mockShow).toHaveBeenCalledWith(message);
  expect(app.state().login.account).toEqual(saved);
  expect(localStorage.getItem('token')).toBe(keepsSession ? 'new' : null);
});

test('the answer about alerts goes with each save until one succeeds', async () => {
  const app = await signedIn();
  // The pending answer is false, not absent: it must be sent as false and not be dropped as if
  // nobody had answered.
  signInSlots.whatsAppAlertsIntentPending = false;
  const sent = async (answer: Answers[string]) => {
    answers[UPDATE] = answer;
    await app.wait(ProfileActions.profileRequest({ name: 'A' }));
    // Looks at the latest request to this path, as the earlier saves remain in the list.
    return app.asked.filter(({ path }) => path === UPDATE).at(-1)?.body;
  };
  expect(await sent(refusal(500, ''))).toEqual({ name: 'A', whatsAppAlerts: false });
  expect(await sent(success(saved))).toEqual({ name: 'A', whatsAppAlerts: false });
  expect(await sent(success(saved))).toEqual({ name: 'A' });
});

test('a refusal is told once: by the form that waits, or else by the app', async () => {
  // The transport succeeds but the body reports a failure without a text, so the fallback message
  // is expected.
  answers[UPDATE] = { ok: true, data: { success: false } };
  const app = await signedIn();
  const request = ProfileActions.profileRequest({ name: 'A' });
  // Sent through asyncDispatch, the refusal reaches the caller as a rejection and no snackbar
  // appears. The plain dispatch further down has nobody waiting, so there the snackbar tells it.
  expect(await app.wait(request)).toBe(FALLBACK);
  expect(mockShow).not.toHaveBeenCalled();
  await app.dispatch(request);
  expect(mockShow).toHaveBeenCalledWith(FALLBACK);
  expect(app.state()).toMatchObject({
    profile: { isSubmitting: false, error: FALLBACK },
    login: { account: { accountId: 'a1' } },
  });
});

test('what waits for a complete profile runs with the save that completes it', async () => {
  const app = await signedIn();
  // Returns the account as it stands at the moment of the call. The recorded result thus proves
  // that the new account was in the store before the callback ran.
  const step = jest.fn(() => app.state().login.account);
  signInSlots.profileCompleteCallback = step;
  const complete = ProfileActions.profileRequest({ name: 'Asha' }, 'profileIncomplete');
  // This reply still marks the profile as incomplete, so the callback has to stay pending.
  answers[UPDATE] = success({ appUserInfoDto: { profileIncomplete: true } });
  await app.dispatch(complete);
  expect(step).not.toHaveBeenCalled();
  answers[UPDATE] = success(saved);
  await app.dispatch(complete);
  await app.dispatch(complete);
  // A single result, although two completing saves were sent: the callback is used up by the
  // first.
  expect(step.mock.results).toEqual([{ type: 'return', value: saved }]);
});

test('who closes a form whose save still waits for an earlier one is not asked for more', async () => {
  const app = await signedIn();
  // Each save takes five seconds, so the second is still held back by the first when the form is
  // closed.
  answers[UPDATE] = async () => {
    await new Promise((resolve) => setTimeout(resolve, 5000));
    return success(saved);
  };
  await app.dispatch(ProfileActions.profileRequest({ name: 'Asha' }, 'profile', true));
  await app.dispatch(MiscActions.setEditProfileModalOpen(true));
  await app.dispatch(ProfileActions.profileRequest({ name: 'Asha' }, 'profileIncomplete'));
  await app.dispatch(MiscActions.setEditProfileModalOpen(false));
  // Counted while the first save is unanswered, so that one is excluded. Twenty seconds are enough
  // for both answers, and the one request that may follow is the second save.
  const before = app.asked.length;
  await app.pass(20_000);
  expect(app.asked.slice(before).map(({ path }) => path)).toEqual([UPDATE]);
});

test('a save that is answered after the sign-out changes nothing', async () => {
  // Starts as an empty function and is swapped for the real resolver once the request is made, so
  // the test chooses when the server replies.
  let answer = (_: ReturnType<typeof success>): void => {};
  answers[UPDATE] = () =>
    new Promise((resolve) => {
      answer = resolve;
    });
  const app = await signedIn();
  const request = ProfileActions.profileRequest({ name: 'Asha' }, 'profileIncomplete');
  await app.dispatch(request);
  // Turns the rejection into a value at once, since the sign-out rejects this waiting save before
  // the test awaits it.
  const next = asyncDispatch(request).catch((reason) => reason);
  await app.dispatch(LoginActions.logout(false));
  expect(await next).toBe(SUPERSEDED);
  // The reply to the first save arrives after the session has ended; it must bring back neither
  // the account nor the token.
  answer(success(saved));
  await app.pass(1000);
  expect(app.state().login.account).toBeNull();
  expect(localStorage.getItem('token')).toBeNull();

  // Nothing of it holds up the next session.
  answers[UPDATE] = success(saved);
  await app.dispatch(LoginActions.loginSuccess({ token: 'next' }));
  expect(await app.wait(request)).toBe('done');
});

test('contacts are those that the server answers with; without an answer only a removal shows', async () => {
  const first = { companyLeadId: '1', name: 'Ravi' };
  const second = { companyLeadId: '2', name: 'Meera' };
  const app = await signedIn();
  const SAVE = '/api/v1/companyLead/save';
  const save = (...request: Parameters<typeof ProfileActions.saveCompanyLead>) =>
    app.wait(ProfileActions.saveCompanyLead(...request));
  const contacts = () => app.state().profile.companyLeadDtoList;

  answers[SAVE] = success({ companyLeadDtoList: [first, second] });
  await save({ name: 'Meera' }, 'ADD');
  expect(contacts()).toEqual([first, second]);
  answers[SAVE] = refusal(400, 'No such name');
  expect(await save({ ...first, name: '' }, 'SECONDARY_EDIT')).toBe('No such name');
  // A successful save without a list makes the app fetch the contacts. The fetched list has the
  // reverse order, which shows that it was taken from there and not patched together locally.
  answers[SAVE] = success();
  answers['/api/v1/companyLead/get'] = success({ companyLeadDtoList: [second, first] });
  await save(first, 'SECONDARY_EDIT');
  expect(contacts()).toEqual([second, first]);
  // Here the list is null, so the removed contact is taken out of the contacts already in the
  // store.
  answers['/api/v1/companyLead/delete'] = success({ companyLeadDtoList: null });
  await save(first, 'DELETE_SECONDARY');
  expect(contacts()).toEqual([second]);
});

test('of two contacts added at once both are there, though the first takes longer', async () => {
  const SAVE = '/api/v1/companyLead/save';
  let held: readonly object[] = [];
  const keep = async (lead?: object) => {
    // The wait applies while nothing is held yet, which makes the first save the slow one. The
    // list is extended after the wait, from what is held by then.
    if (held.length === 0) await new Promise((resolve) => setTimeout(resolve, 3000));
    held = [...held, lead ?? {}];
    return success({ companyLeadDtoList: held });
  };
  answers[SAVE] = keep;
  const app = await signedIn();
  const add = (name: string) =>
    asyncDispatch(ProfileActions.saveCompanyLead({ name, mobile: name }, 'ADD'));
  // Both actions are dispatched before the clock moves, so they really overlap; the ten seconds
  // then cover the delay.
  const added = Promise.all([add('Ravi'), add('Meera')]);
  await app.pass(10_000);
  await added;
  expect(app.state().profile.companyLeadDtoList).toMatchObject([
    { name: 'Ravi' },
    { name: 'Meera' },
  ]);
});

// Each step is a small command. 'Ravi 1 lost' saves name Ravi with mobile 1, and the server keeps
// it but its reply is lost; 'list' loads the contacts; 'new form' changes the form key of later
// saves. In the first case 'Asha 2' comes from the same form as the lost 'Ravi 1' and must replace
// it, so one contact remains. In the fourth the list has shown Ravi 1 before a new form opens, so
// 'Ravi 2' is a contact of its own.
test.each([
  ['all of it is corrected in its form', ['Ravi 1 lost', 'Asha 2', 'list'], ['Asha 2']],
  [
    'another one follows from a new form',
    ['Ravi 1 lost', 'new form', 'Meera 1'],
    ['Ravi 1', 'Meera 1'],
  ],
  ['it is added again from a new form', ['Ravi 1 lost', 'new form', 'Ravi 2'], ['Ravi 2']],
  [
    'it is seen, and another of the name added',
    ['Ravi 1 lost', 'list', 'new form', 'Ravi 2'],
    ['Ravi 1', 'Ravi 2'],
  ],
  ['it is seen, and sent again as it is', ['Ravi 1 lost', 'list', 'Ravi 1'], ['Ravi 1']],
])('a contact that was added without an answer: %s', async (_, steps, expected) => {
  // What the server holds, independent of what the app believes after a lost reply.
  let held: readonly CompanyLead[] = [];
  const list = () => success({ companyLeadDtoList: held });
  const app = await signedIn();
  answers['/api/v1/companyLead/get'] = list;
  let form = 1;
  for (const step of steps) {
    const [name = '', mobile, isLost] = step.split(' ');
    // A contact sent with an id replaces the held one and moves to the end; one without gets the
    // next number. Duplicates therefore show up when the app fails to send the id of a contact it
    // had already added.
    answers['/api/v1/companyLead/save'] = (lead: CompanyLead = {}) => {
      const companyLeadId = lead.companyLeadId ?? String(held.length + 1);
      held = [
        ...held.filter((one) => one.companyLeadId !== companyLeadId),
        { ...lead, companyLeadId },
      ];
      return isLost ? { ok: false } : list();
    };
    if (step === 'new form') form += 1;
    else if (step === 'list') await app.wait(ProfileActions.getCompanyLead());
    else await app.wait(ProfileActions.saveCompanyLead({ name, mobile }, 'ADD', `form ${form}`));
  }
  const names = app.state().profile.companyLeadDtoList.map((lead) => `${lead.name} ${lead.mobile}`);
  expect(names).toEqual(expected);
});

const PUMPS = { offeringId: 1, offeringName: 'Water Pumps' };
const PAINT = { offeringId: 2, offeringName: 'Paint' };
// The store starts with the pumps while the server lists the paint. Expecting the paint therefore
// means that the list was fetched again, and expecting the pumps means that a plain refusal left
// the store alone.
test.each([
  ['were added without an answer', ProfileActions.addUserOfferings([PAINT]), { ok: false }, PAINT],
  ['went without an answer', ProfileActions.deleteUserOffering(PUMPS), { ok: false }, PAINT],
  ['were refused', ProfileActions.addUserOfferings([PAINT]), refusal(503, 'Not now'), PUMPS],
])('offerings that %s show as the server has them', async (_, action, reply, expected) => {
  const app = await signedIn();
  await app.dispatch(ProfileActions.getUserOfferingsSuccess([PUMPS]));
  // One path serves both uses: a request with a body adds offerings and gets the reply under test,
  // one without reads the list.
  answers['/api/v1/userOffering'] = (added) => (added ? reply : success([PAINT]));
  answers['/api/v1/userOffering/delete'] = reply;
  await app.wait(action);
  expect(app.state().profile.userOfferings).toEqual([expected]);
});

describe('the look-up of a GST number', () => {
  const START = '/api/v1/user/gstDetails/';
  const POLL = '/api/v1/user/fetch/gstDetails/task';
  // The data is spread last, so a case can add fields to a finished task or override its status.
  const task = (data: object) => success({ taskStatus: 'COMPLETED_SUCCESS', ...data });
  const registered = (entry: object) => task({ responseDto: { responseData: { data: entry } } });
  const place = (address: object) => ({
    principalPlaceOfBusinessFields: { additionalPlaceOfBusinessAddress: address },
  });

  // The start request answers with the id 'task', which becomes the last part of the polled path.
  // The result includes the number of polls, so a case can tell an immediate stop from giving up.
  const lookUp = async (poll: Answers[string]) => {
    answers[`${START}GST`] = success('task');
    answers[POLL] = poll;
    const app = await signedIn();
    await app.dispatch(MiscActions.verifyGst('GST'));
    const polls = app.asked.filter(({ path }) => path === POLL).length;
    const { gstDetail, isGstValid, isVerifyingGst, isVerifyingGstError: error } = app.state().misc;
    expect(isVerifyingGst).toBe(false);
    return { polls, isGstValid, error, summary: gstDetail.gstBasic };
  };

  // A failed task, a refusal and a reply without a task end the look-up after one poll. Any status
  // that settles nothing, CANCELLED included, is polled again until the eleventh time.
  test.each([
    ['a failed task', success({ taskStatus: 'COMPLETED_FAILED' }), 1, 'GST does not look valid'],
    ['no end', success({ taskStatus: 'IN_PROGRESS' }), 11, 'Could not fetch gst details'],
    ['no clear end', success({ taskStatus: 'CANCELLED' }), 11, 'Could not fetch gst details'],
    ['a refusal', refusal(400, 'Registry closed'), 1, 'Registry closed'],
    ['an answer without a task', success(), 1, 'Some error occured'],
  ])('with %s', async (_, poll, polls, error) => {
    expect(await lookUp(poll)).toEqual({ polls, isGstValid: false, error, summary: undefined });
  });

  // A finished task without data still counts as valid. Address parts keep their trailing comma
  // and space; in the last case the district stands in the address and the city is given
  // separately.
  test.each([
    ['nothing', task({}), { address: '' }],
    [
      'a street and a city',
      registered({ gstin: 'GST', ...place({ street: 'Link Road', city: 'Pune' }) }),
      { address: 'Link Road, Pune, ', city: 'Pune', gstNumber: 'GST' },
    ],
    [
      'a district and a city',
      registered({ constitutionOfBusiness: 'LLP', ...place({ dst: 'Thane', city: 'Kalyan' }) }),
      { address: 'Thane, ', city: 'Kalyan', companyType: 'LLP' },
    ],
  ])('of which the registry knows %s', async (_, poll, summary) => {
    expect(await lookUp(poll)).toEqual({ polls: 1, isGstValid: true, error: null, summary });
  });

  test('is that of the number typed last, whatever is answered first', async () => {
    let answerFirst = (_: ReturnType<typeof success>): void => {};
    answers[`${START}1`] = () =>
      new Promise((resolve) => {
        answerFirst = resolve;
      });
    answers[`${START}2`] = success('task');
    answers[POLL] = registered({ gstin: '2' });
    const app = await signedIn();
    await app.dispatch(MiscActions.verifyGst('1'));
    await app.dispatch(MiscActions.verifyGst('2'));
    // The refusal of the first number comes when the second is already settled, so neither its
    // error nor an empty result may show.
    answerFirst(refusal(500, 'Late'));
    await app.pass(1000);
    expect(app.state().misc).toMatchObject({
      lookedUpGst: '2',
      isVerifyingGstError: null,
      gstDetail: { gstBasic: { gstNumber: '2' } },
    });
  });
});

test('each searched text keeps its own answer, whatever it is called', async () => {
  answers['/api/v1/locations'] = success(['Pune']);
  const app = await signedIn();
  // Writing to this key on an ordinary object would set its prototype and create no entry, so the
  // search would be lost from the map.
  await app.dispatch(LocationActions.fetchLocations('__proto__'));
  answers['/api/v1/locations'] = refusal(500, '');
  await app.dispatch(LocationActions.fetchLocations('Pu'));
  // The refused search leaves no entry behind, and the fetching flag is cleared even so.
  expect(Object.entries(app.state().location.locationsMap)).toEqual([['__proto__', ['Pune']]]);
  expect(app.state().location.isFetching).toBe(false);
});
