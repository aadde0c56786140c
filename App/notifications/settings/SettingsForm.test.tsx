/*
 * Drives the settings form in a launched app and checks which record it sends. The helper open
 * signs in, puts the account and the stored preference into the store and renders the form. It
 * returns press, which works a button and lets time pass, and sent, which lists the bodies that
 * went to an address. Tests change the answers object between presses to play a backend that fails
 * or has moved on.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import LoginActions from '../../accounts/loginSlice';
import { signInSlots } from '../../accounts/signInSlots';
import { processSlots } from '../../core/store/processSlots';
import ProfileActions from '../../profile/profileSlice';
import { type Answers, launch, refusal, success } from '../../root/launchForTest';
import { SettingsForm } from './SettingsForm';

// It needs a browser.
jest.mock('../../platform/input/listPace', () => ({ drawRowsWhileBusy: () => {} }));
jest.useFakeTimers();

const HELD = '/api/v1/user-preference';
const SAVE = '/api/v1/user-preference/notificationChannel';
const ACCOUNT = { accountId: 'a1', appUserInfoDto: { email: 'me@a.in' } };
const STORED = {
  notificationChannels: ['EMAIL'],
  notificationFrequency: 'Daily',
  otherEmailIds: ['old@a.in', 'left@a.in'],
  whatsAppAlerts: false,
};

/**
 * The stored preference is in the store before the render, so the form has its values from the
 * start.
 */
const open = async (stored = STORED) => {
  const answers: Answers = { [HELD]: success(stored), [SAVE]: success(stored) };
  const phone = await launch(answers);
  phone.api.setToken('s1');
  await phone.dispatch(LoginActions.loginSuccess({ token: 's1' }));
  await phone.dispatch(LoginActions.setAccount(ACCOUNT));
  await phone.dispatch(LoginActions.fetchPrefsSuccess(stored));
  render(
    <Provider store={processSlots.store as Store}>
      <SettingsForm account={ACCOUNT} />
    </Provider>,
  );
  const press = async (name: string) => {
    fireEvent.press(screen.getByRole('button', { name }));
    // The second passes inside act, so requests and the renders they cause are done before the
    // test looks at the screen.
    await act(() => phone.pass(1000));
  };
  // Bodies come in the order of sending, and an empty list means that nothing went to that
  // address.
  const sent = (address = SAVE) =>
    phone.asked.flatMap(({ path, body }) => (path === address ? [body] : []));
  return { ...phone, answers, press, sent };
};

test('WhatsApp alerts that a new user switches off stay off when the profile is changed', async () => {
  // Marks the alerts as still wanted from sign-in. The box starts ticked, so one press switches
  // them off, and the save must carry false.
  signInSlots.whatsAppAlertsIntentPending = true;
  const { press, sent, dispatch } = await open({ ...STORED, whatsAppAlerts: true });
  fireEvent.press(screen.getByRole('checkbox'));
  await press('Save');
  expect(sent()).toEqual([{ ...STORED, whatsAppAlerts: false }]);
  await act(() => dispatch(ProfileActions.profileRequest({ name: 'Asha' })));
  // The profile request carries the name alone; a WhatsApp setting in it could switch the alerts
  // on again.
  expect(sent('/api/v1/login/account/profile')).toEqual([{ name: 'Asha' }]);
});

test('an address that was added again in other capitals goes at once', async () => {
  const { press, sent } = await open();
  // Without an ending after the A this is no address, so Add must refuse it. Correcting the text
  // then takes the message away before Add is pressed again.
  fireEvent.changeText(screen.getByLabelText('Other Email ID’s'), 'Old@A');
  await press('+ Add');
  screen.getByText('Invalid email');
  fireEvent.changeText(screen.getByLabelText('Other Email ID’s'), 'Old@A.in');
  expect(screen.queryByText('Invalid email')).toBeNull();
  await press('+ Add');
  await press('Remove old@a.in');
  await press('Save');
  expect(sent()).toEqual([{ ...STORED, otherEmailIds: ['left@a.in'] }]);
});

test('what another phone has changed since stays, and nothing is saved where that isn’t known', async () => {
  const { answers, press, sent } = await open();
  screen.getByText('Daily', { includeHiddenElements: true });
  await press('Remove old@a.in');
  // This address is typed but never added; saving has to take it along.
  fireEvent.changeText(screen.getByLabelText('Other Email ID’s'), 'mine@a.in');

  // The form asks for the held record again before it saves. While that fails, it shows the reason
  // and sends nothing.
  answers[HELD] = refusal(503, 'Down for now');
  await press('Save');
  screen.getByText('Down for now');
  expect(sent()).toEqual([]);

  // Another phone has changed the frequency and the channels and added an address in the meantime.
  const changed = { notificationFrequency: 'WEEKLY', notificationChannels: ['EMAIL', 'SMS'] };
  const theirs = ['old@a.in', 'left@a.in', 'theirs@a.in'];
  answers[HELD] = success({ ...STORED, ...changed, otherEmailIds: theirs });
  await press('Save');
  expect(sent()).toEqual([
    { ...STORED, ...changed, otherEmailIds: ['left@a.in', 'theirs@a.in', 'mine@a.in'] },
  ]);
});

test('nothing is saved where the record comes without the frequency', async () => {
  const { answers, press, sent } = await open({
    ...STORED,
    notificationChannels: [],
    otherEmailIds: [],
  });
  // The fetch succeeds but its record is empty. Sending would mean making up a frequency, so the
  // save must stop here.
  answers[HELD] = success({});
  await press('Save');
  expect(sent()).toEqual([]);
});
