import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import type { RoleDetail } from '../accounts/accountTypes';
import LoginActions from '../accounts/loginSlice';
import MiscActions from '../core/MiscSlice';
import { processSlots } from '../core/store/processSlots';
import { type Answers, launch, refusal, success } from '../root/launchForTest';
import { ProfileDetails } from './details/ProfileDetails';
import { EditProfileModal } from './editProfile/EditProfileModal';

// One needs a phone, the other a browser.
jest.mock('../platform/views/datePicker', () => ({}));
jest.mock('../platform/input/listPace', () => ({ drawRowsWhileBusy: () => {} }));
jest.useFakeTimers();

const UPDATE = '/api/v1/login/account/profile';
const IN_USE = 'This email id is in use.';
const INFO = { name: 'Asha', email: 'a@b.in', companyName: 'Asha Roads', city: 'Pune' };
const ACCOUNT: RoleDetail = { accountId: 'a1', mobile: '9800000001', appUserInfoDto: INFO };

const open = async (answers: Answers, form: ReactElement, account = ACCOUNT) => {
  const phone = await launch(answers);
  phone.api.setToken('s1');
  await phone.dispatch(LoginActions.loginSuccess({ token: 's1' }));
  await phone.dispatch(LoginActions.setAccount(account));
  render(<Provider store={processSlots.store as Store}>{form}</Provider>);
  const settle = () => act(() => phone.pass(2000));
  await settle();
  return {
    press: async (name: string) => {
      fireEvent.press(screen.getByRole('button', { name }));
      await settle();
    },
    type: (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text),
    dispatch: (action: { readonly type: string }) => act(() => phone.dispatch(action)),
    state: phone.state,
    settle,
    sent: () => phone.asked.flatMap(({ path, body }) => (path === UPDATE ? [body] : [])),
  };
};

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

describe('the registration', () => {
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

  test('says at its foot what is wrong with a field that it lacks', async () => {
    await begin({ [UPDATE]: refusal(400, IN_USE) });
    expect(screen.queryByLabelText('Email')).toBeNull();
    screen.getByText(IN_USE);
  });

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
    for (let second = 0; second < 10; second += 2) await settle();
    expect(state().login.account).toMatchObject(ACCOUNT);
    screen.getByText('Add Company Overview');
    expect(state().misc.editProfileModalOpen).toBe(true);
  });
});
