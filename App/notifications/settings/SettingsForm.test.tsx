import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import LoginActions from '../../accounts/loginSlice';
import { processSlots } from '../../core/store/processSlots';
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

test('what another phone has changed since stays, and nothing is saved where that isn’t known', async () => {
  const answers: Answers = { [HELD]: success(STORED), [SAVE]: success(STORED) };
  const phone = await launch(answers);
  phone.api.setToken('s1');
  await phone.dispatch(LoginActions.loginSuccess({ token: 's1' }));
  await phone.dispatch(LoginActions.setAccount(ACCOUNT));
  await phone.dispatch(LoginActions.fetchPrefsSuccess(STORED));
  render(
    <Provider store={processSlots.store as Store}>
      <SettingsForm account={ACCOUNT} />
    </Provider>,
  );
  const press = async (name: string) => {
    fireEvent.press(screen.getByRole('button', { name }));
    await act(() => phone.pass(1000));
  };
  screen.getByText('Daily', { includeHiddenElements: true });
  const sent = () => phone.asked.flatMap(({ path, body }) => (path === SAVE ? [body] : []));
  await press('Remove old@a.in');
  fireEvent.changeText(screen.getByLabelText('Other Email ID’s'), 'mine@a.in');

  answers[HELD] = refusal(503, 'Down for now');
  await press('Save');
  screen.getByText('Down for now');
  expect(sent()).toEqual([]);

  const changed = { notificationFrequency: 'WEEKLY', notificationChannels: ['EMAIL', 'SMS'] };
  const theirs = ['old@a.in', 'left@a.in', 'theirs@a.in'];
  answers[HELD] = success({ ...STORED, ...changed, otherEmailIds: theirs });
  await press('Save');
  expect(sent()).toEqual([
    { ...STORED, ...changed, otherEmailIds: ['left@a.in', 'theirs@a.in', 'mine@a.in'] },
  ]);
});
