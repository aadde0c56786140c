/*
 * Runs the profile forms against the app's store and a scripted server, then checks what they send
 * and what they show. `open` launches the app with a table of answers, signs in, renders one form
 * and hands back helpers that type, press, dispatch and list the requests made. Some tests replace
 * an entry of that table once the form is open: this is how a change made elsewhere, or a server
 * that begins to fail, is played. `settle` moves the clock, and `open` and `press` both end with
 * it, so a test can look at the result straight after awaiting them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import type { RoleDetail } from '../accounts/accountTypes';
import LoginActions from '../accounts/loginSlice';
import { CHANGED_ELSEWHERE } from '../core/api/reply';
import MiscActions from '../core/MiscSlice';
import { processSlots } from '../core/store/processSlots';
import { type Answers, launch, refusal, success } from '../root/launchForTest';
import { ContactForm } from './contacts/ContactForm';
import { ProfileDetails } from './details/ProfileDetails';
import { CompanyForm } from './editProfile/CompanyForm';
import { EditProfileModal } from './editProfile/EditProfileModal';
import { OfferingPicker } from './offerings/OfferingPicker';
import { MOST_OFFERINGS } from './offerings/offeringPicks';
import ProfileActions from './profileSlice';

// One needs a phone, the other a browser.
jest.mock('../platform/views/datePicker', () => ({}));
jest.mock('../platform/input/listPace', () => ({ drawRowsWhileBusy: () => {} }));
// The slow answers below wait on `setTimeout`. With fake timers their three or ten seconds go by
// only when the clock is moved.
jest.useFakeTimers();

const UPDATE = '/api/v1/login/account/profile';
const ACCOUNT_NOW = '/api/v1/login/account/roledetail';
const IN_USE = 'This email id is in use.';
const INFO = { name: 'Asha', email: 'a@b.in', companyName: 'Asha Roads', city: 'Pune' };
/**
 * The mobile stands beside the info and not in it, so the `mobile` expected from the personal
 * details has to come from the account itself.
 */
const ACCOUNT: RoleDetail = { accountId: 'a1', mobile: '9800000001', appUserInfoDto: INFO };

/**
 * The `email` is also the `loginEmail`, and there is no mobile. With an umlaut and no dot in its
 * domain, it shows that even an unusual address is sent unaltered.
 */
const BY_EMAIL: RoleDetail = {
  accountId: 'a2',
  appUserInfoDto: { ...INFO, email: 'asha@büro', loginEmail: 'asha@büro' },
};

/**
 * The order matters: the launch comes first, then the sign-in and the account, and the form is
 * rendered last, so that it opens on a filled store.
 */
const open = async (given: Answers, form: ReactElement, account = ACCOUNT) => {
  // `Object.assign` writes into `given` itself and returns it, so a test that keeps its table can
  // change an answer later. Spreading `given` last lets a test's own answer for the account win
  // over the default.
  const answers = Object.assign(given, { [ACCOUNT_NOW]: success(account), ...given });
  const phone = await launch(answers);
  phone.api.setToken('s1');
  await phone.dispatch(LoginActions.loginSuccess({ token: 's1' }));
  await phone.dispatch(LoginActions.setAccount(account));
  render(<Provider store={processSlots.store as Store}>{form}</Provider>);
  // Two seconds pass inside `act`, so that answers arrive and React has rendered them before the
  // next check. An answer slower than that needs further calls.
  const settle = () => act(() => phone.pass(2000));
  await settle();
  return {
    press: async (name: string) => {
      fireEvent.press(screen.getByRole('button', { name }));
      await settle();
    },
    // Typing doesn't move the clock. Whatever a form does with a delay after it needs a `settle`.
    type: (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text),
    dispatch: (action: { readonly type: string }) => act(() => phone.dispatch(action)),
    state: phone.state,
    settle,
    // Gives one entry for each request to exactly this address, in the order they were made. A
    // request without a body stays in the list as an empty entry, so a count includes it.
    sent: (address = UPDATE) =>
      phone.asked.flatMap(({ path, body }) => (path === address ? [body] : [])),
  };
};

const leave = (): void => {};
const LEAD = { companyLeadId: 7, name: 'Ravi', mobile: '9800000011' };
const CONTACTS = '/api/v1/companyLead/get';
const SAVE_CONTACT = '/api/v1/companyLead/save';

describe.each<[string, ReactElement, [string, string, string], string, object, object]>([
  [
    'the personal details',
    <ProfileDetails account={ACCOUNT} key="details" mode="profile" onLeave={leave} />,
    ['Name', 'Asha Rao', 'Save'],
    UPDATE,
    { ...ACCOUNT, appUserInfoDto: { ...INFO, email: 'verified@b.in' } },
    { ...INFO, mobile: ACCOUNT.mobile, name: 'Asha Rao', email: 'verified@b.in' },
  ],
  [
    'the own contact',
    <ContactForm contact={{}} isNext={false} key="own" onAddMore={leave} onClose={leave} />,
    ['Designation', 'Owner', 'SUBMIT'],
    UPDATE,
    { appUserInfoDto: { ...INFO, mobile: '9800000001', email: 'verified@b.in' } },
    {
      name: 'Asha',
      mobile: '9800000001',
      email: 'verified@b.in',
      designation: 'Owner',
      countryCode: '+91',
    },
  ],
  [
    'the company',
    <CompanyForm key="company" onClose={leave} />,
    ['Website Link (eg: www.example.com)', 'asha.in', 'Submit'],
    UPDATE,
    { appUserInfoDto: { ...INFO, businessTypes: ['DEALER'], yearOfEstablishment: '1990' } },
    { website: 'asha.in', businessTypes: ['DEALER'], yearOfEstablishment: '1990' },
  ],
  [
    'another contact',
    <ContactForm
      contact={{ isSecondary: true, companyLeadId: 7 }}
      isNext={false}
      key="other"
      onAddMore={leave}
      onClose={leave}
    />,
    ['Designation', 'Engineer', 'SUBMIT'],
    SAVE_CONTACT,
    { companyLeadDtoList: [{ ...LEAD, name: 'Ravi Rao' }] },
    { ...LEAD, name: 'Ravi Rao', designation: 'Engineer' },
  ],
])('%s', (_, form, [label, text, button], address, storedByThen, expected) => {
  // Opens the form on the old data and types one change, but leaves the button to the test, which
  // first decides what the server says next.
  const begin = async () => {
    const answers: Answers = { [CONTACTS]: success({ companyLeadDtoList: [LEAD] }) };
    const phone = await open(answers, form, { ...ACCOUNT, appUserInfoDto: INFO });
    // Puts contact 7 into the store, where the form for another contact finds its name and mobile.
    // The other forms run through the same step.
    await phone.dispatch(ProfileActions.getCompanyLead());
    phone.type(label, text);
    // The address that a form reads again at the press: the list of contacts for another contact,
    // the account for the rest.
    const held = address === SAVE_CONTACT ? CONTACTS : ACCOUNT_NOW;
    return { ...phone, answers, held };
  };

  // The answer is replaced after the form has opened, so the form still shows the old value. The
  // new one can be in the request only if it was fetched again at the press.
  test('are saved with what changed elsewhere since', async () => {
    const { answers, held, press, sent } = await begin();
    answers[held] = success(storedByThen);
    await press(button);
    expect(sent(address)).toEqual([expect.objectContaining(expected)]);
  });

  // Without the stored data a form can't tell what it would overwrite, so nothing may be sent. The
  // last answer has neither `appUserInfoDto` nor `companyLeadDtoList`, so one row serves both
  // addresses.
  test.each([
    ['a refusal', refusal(503, 'Down for now'), 'Down for now'],
    ['an empty answer', success(), CHANGED_ELSEWHERE],
    ['an answer without what is changed', success({ accountId: 'a1' }), CHANGED_ELSEWHERE],
  ])('are not saved after %s', async (_reply, answer, message) => {
    const { answers, held, press, sent } = await begin();
    answers[held] = answer;
    await press(button);
    expect(sent(address)).toEqual([]);
    screen.getByText(message);
    // What was typed has to survive the failure, or the user would have to enter it again.
    expect(screen.getByLabelText(label).props.value).toBe(text);
  });
});

// An empty screen is opened first, so that the contact is in the store before its form is
// rendered. After the removal the form falls back to 'Ravi', the name it opened with, and not to
// the later 'Ravi Rao'.
test('a contact shows as others have changed it, and stays in its form where they have removed it', async () => {
  const { dispatch } = await open({}, <View />);
  await dispatch(ProfileActions.setCompanyLead([LEAD]));
  const contact = { isSecondary: true, companyLeadId: 7 };
  const form = <ContactForm contact={contact} isNext={false} onAddMore={leave} onClose={leave} />;
  screen.rerender(<Provider store={processSlots.store as Store}>{form}</Provider>);
  const nameShown = () => screen.getByLabelText('Name').props.value;
  await dispatch(ProfileActions.setCompanyLead([{ ...LEAD, name: 'Ravi Rao' }]));
  expect(nameShown()).toBe('Ravi Rao');
  await dispatch(ProfileActions.setCompanyLead([]));
  expect(nameShown()).toBe('Ravi');
});

test.each([
  ['can be sent again where the answer that filled the list was lost', ['Pumps'], 2],
  ['are not sent where they are too many', ['Pumps', 'Paint'], 0],
])('offerings %s', async (_, picked, times) => {
  const OFFERINGS = '/api/v1/userOffering';
  const found = ['Pumps', 'Paint'].map((offeringName) => ({
    offeringId: offeringName,
    offeringName,
  }));
  // One short of the limit: picking 'Pumps' just fills the list, while 'Pumps' and 'Paint'
  // together exceed it by one.
  const others = Array.from({ length: MOST_OFFERINGS - 1 }, (_one, offeringId) => ({ offeringId }));
  const answers: Answers = {
    // The same address adds and lists, told apart by the body. Adding fails, yet the list then
    // holds 'Pumps', as if the server had saved it and its answer was lost. The list is now full,
    // and a second press must still send, since 'Pumps' takes no further place.
    [OFFERINGS]: (added) => (added ? { ok: false } : success([...others, found[0]])),
    [`${OFFERINGS}/searchMeta`]: success(found),
  };
  const { dispatch, press, settle, sent } = await open(answers, <OfferingPicker onClose={leave} />);
  await dispatch(ProfileActions.getUserOfferingsSuccess(others));
  fireEvent.changeText(screen.getByPlaceholderText('Enter Name Or Code'), 'any');
  await settle();
  for (const name of picked) await press(`Add ${name}`);
  await press('Submit');
  await press('Submit');
  // Requests for the list have no body. Filtering them out leaves the attempts to add.
  expect(sent(OFFERINGS).filter(Boolean)).toHaveLength(times);
});

test.each([
  ['Save', <ProfileDetails account={BY_EMAIL} key="details" mode="profile" onLeave={leave} />],
  [
    'SUBMIT',
    <ContactForm contact={{}} isNext={false} key="own" onAddMore={leave} onClose={leave} />,
  ],
])('what the account signs in with stays as it is, whatever it is: %s', async (button, form) => {
  const { press, type, sent } = await open({ [UPDATE]: success(BY_EMAIL) }, form, BY_EMAIL);
  expect(screen.getByLabelText('Email').props.editable).toBe(false);
  type('Name', 'Asha Rao');
  await press(button);
  expect(sent()).toEqual([expect.objectContaining({ name: 'Asha Rao', email: 'asha@büro' })]);
});

// Going back calls `leave` once and sends nothing more, so the refused change remains the only
// request.
test('who goes back from a refusal has given up what was refused', async () => {
  const leave = jest.fn();
  const form = <ProfileDetails account={ACCOUNT} mode="profile" onLeave={leave} />;
  const { press, type, sent } = await open({ [UPDATE]: refusal(400, IN_USE) }, form);
  type('Email', 'other@b.in');
  await press('Save');
  screen.getByText(IN_USE);
  await press('Go back');
  expect(leave).toHaveBeenCalledTimes(1);
  expect(sent()).toHaveLength(1);
});

// The city takes three seconds. Detecting it uses up two and saving two more, so it arrives after
// the save was pressed, and both texts must be there at four. Only typing in the refused field
// clears the message.
test('a city that is found late leaves a refusal to be read', async () => {
  const answers: Answers = {
    [UPDATE]: refusal(400, IN_USE),
    '/api/v1/user-preference/city': async () => {
      await new Promise((resolve) => setTimeout(resolve, 3000));
      return success('Nashik');
    },
  };
  const form = <ProfileDetails account={ACCOUNT} mode="profile" onLeave={leave} />;
  const { press, type } = await open(answers, form);
  type('Email', 'other@b.in');
  await press('Detect my city');
  await press('Save');
  screen.getByText('Nashik');
  screen.getByText(IN_USE);
  type('Email', 'new@b.in');
  expect(screen.queryByText(IN_USE)).toBeNull();
});

describe('the registration', () => {
  // The first submit happens in here, with whatever answer the test gave. Both tests give a
  // refusal, which leaves the form open.
  const begin = async (answers: Answers) => {
    const account = { ...ACCOUNT, email: 'a@b.fr', appUserInfoDto: {} };
    const phone = await open(answers, <EditProfileModal />, account);
    await phone.dispatch(LoginActions.setUserIpLocation({ countryInfo: { abbreviation: 'FR' } }));
    await phone.dispatch(MiscActions.setEditProfileModalOpen(true, 'registration'));
    await phone.settle();
    phone.type('Company Name', 'Asha Roads');
    await phone.press('Submit Profile');
    return phone;
  };

  // This form has no email field to put the message under, so the message must still be shown
  // somewhere.
  test('says at its foot what is wrong with a field that it lacks', async () => {
    await begin({ [UPDATE]: refusal(400, IN_USE) });
    expect(screen.queryByLabelText('Email')).toBeNull();
    screen.getByText(IN_USE);
  });

  // The second submit is skipped while its answer is ten seconds away, and the form is opened
  // again for another purpose. The late success must end the submitting without closing the newly
  // opened form.
  test('closes nothing but itself, however late it is saved', async () => {
    const answers: Answers = { [UPDATE]: refusal(503, 'Down for now') };
    const { press, dispatch, settle, state } = await begin(answers);
    answers[UPDATE] = async () => {
      await new Promise((resolve) => setTimeout(resolve, 10_000));
      return success({ ...ACCOUNT });
    };
    await press('Submit Profile');
    await press('Skip Now');
    await dispatch(MiscActions.setEditProfileModalOpen(true));
    expect(state().profile.isSubmitting).toBe(true);
    // Five rounds of two seconds. With the time already spent on the two presses, this goes past
    // the ten seconds.
    for (let second = 0; second < 10; second += 2) await settle();
    expect(state().profile.isSubmitting).toBe(false);
    screen.getByText('Add Company Overview');
    expect(state().misc.editProfileModalOpen).toBe(true);
  });
});
