/*
 * Drives the personal details form from a press, through the store and a scripted server, to the
 * callback. The shared set-up launches the app with those answers, puts an account in the store,
 * renders the modal and hands back what a test needs to press, look at the requests and withdraw
 * the modal. A press must be awaited, since the clock moves on only inside it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import LoginActions from '../../accounts/loginSlice';
import { processSlots } from '../../core/store/processSlots';
import { launch, refusal, success } from '../../root/launchForTest';
import { ProfileModal } from './ProfileModal';

// One needs a phone, the other a browser.
jest.mock('../../platform/views/datePicker', () => ({}));
jest.mock('../../platform/input/listPace', () => ({ drawRowsWhileBusy: () => {} }));
jest.useFakeTimers();

const UPDATE = '/api/v1/login/account/profile';
const INFO = { name: 'Asha', email: 'a@b.in', companyName: 'BHEL', city: 'Pune' };

const open = async () => {
  // The object stays in the test's hands: the first test replaces an entry between two presses to
  // turn the refusal into a success.
  const answers = {
    [UPDATE]: refusal(503, 'Down for now'),
    '/api/v1/login/account/roledetail': success({ appUserInfoDto: INFO }),
  };
  const phone = await launch(answers);
  // The account has to be stored before the render, as the modal shows nothing without one.
  await phone.dispatch(LoginActions.setAccount({ mobile: '9800000001', appUserInfoDto: INFO }));
  const callback = jest.fn();
  const modal = (isWanted: boolean) => (
    <Provider store={processSlots.store as Store}>
      <ProfileModal callback={callback} showProfileModal={isWanted} />
    </Provider>
  );
  const { rerender } = render(modal(true));
  const press = async (name: string) => {
    fireEvent.press(screen.getByRole('button', { name }));
    await act(() => phone.pass(1000));
  };
  const sent = () => phone.asked.filter(({ path }) => path === UPDATE);
  return { answers, callback, press, sent, withdraw: () => rerender(modal(false)) };
};

test('a step goes on once the profile is saved, not after a refusal', async () => {
  const { answers, callback, press, sent } = await open();
  await press('Save');
  screen.getByText('Down for now');
  expect(callback).not.toHaveBeenCalled();
  answers[UPDATE] = success({ appUserInfoDto: INFO });
  await press('Save');
  expect(sent().at(-1)?.body).toMatchObject(INFO);
  expect(callback).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Save')).toBeNull();
});

test('who closes the form or leaves the step sends nothing', async () => {
  const { callback, press, sent, withdraw } = await open();
  await press('Close');
  // The form is closed by now, so withdrawing it must not run the callback a second time.
  withdraw();
  expect(callback).toHaveBeenCalledTimes(1);
  expect(sent()).toEqual([]);
});
