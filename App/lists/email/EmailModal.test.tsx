/*
 * Renders EmailModal against a minimal store that holds just an account address, and checks which
 * address each kind of modal starts from and what it hands to its callbacks. Both tests go through
 * one helper, which mounts the modal and returns the mocks.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { EmailModal } from './EmailModal';

// Has to be in place before the helper below moves the clock by hand.
jest.useFakeTimers();

const store = createStore(() => ({
  login: { account: { appUserInfoDto: { email: 'me@account.co' } } },
}));

const open = (props: Pick<ComponentProps<typeof EmailModal>, 'modalTitle' | 'userEmail'>) => {
  const answers = { onClose: jest.fn(), onSubmit: jest.fn(), onResend: jest.fn() };
  render(
    <Provider store={store}>
      <EmailModal {...props} {...answers} />
    </Provider>,
  );
  // Lets whatever the modal delays on opening finish, inside act so that React applies the updates
  // before the queries run.
  act(() => jest.advanceTimersByTime(1000));
  return answers;
};

test('an address is taken only once it reads as one', () => {
  const { onSubmit } = open({ modalTitle: 'ADD_EMAIL', userEmail: 'old@a.co' });
  const field = screen.getByLabelText('Email id');
  expect(field.props.value).toBe('');
  fireEvent.changeText(field, 'me@company');
  fireEvent.press(screen.getByRole('button', { name: 'Verify' }));
  // An assertion as well: getByText throws when the message is not there.
  screen.getByText('Invalid email, please enter valid email id');
  expect(onSubmit).not.toHaveBeenCalled();
  fireEvent.changeText(field, 'me@company.in');
  fireEvent.press(screen.getByRole('button', { name: 'Verify' }));
  expect(onSubmit).toHaveBeenCalledWith({ email: 'me@company.in', title: 'ADD_EMAIL' });
});

test('the address to verify is that of the account unless another is given', () => {
  // The empty string counts as no address, so the account's own is shown.
  open({ modalTitle: 'VERIFY_EMAIL', userEmail: '' });
  expect(screen.getByLabelText('Email id').props.value).toBe('me@account.co');
  // Takes the first modal away, so that the queries below find only the second.
  screen.unmount();
  const { onResend } = open({ modalTitle: 'VERIFIED_EMAIL', userEmail: 'new@a.co' });
  screen.getByText(/sent to your email id new@a\.co\./);
  fireEvent.press(screen.getByRole('button', { name: 'Resend' }));
  expect(onResend).toHaveBeenCalledWith({ email: 'new@a.co' });
});
