/*
 * Runs EmailSheet on the real root reducer to check which address it proposes for verification.
 * The steps build on each other in one store, and the sheet is mounted anew for each look at it.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import LoginActions from '../../accounts/loginSlice';
import { rootReducer } from '../../root/store';
import { EmailSheet } from './EmailSheet';
import EmailSheetActions from './emailSheetSlice';

jest.useFakeTimers();

test('the address to verify is the one typed last, until the account gets another', () => {
  const store = createStore(rootReducer);
  const save = (email: string) =>
    store.dispatch(LoginActions.setAccount({ accountId: 'a1', appUserInfoDto: { email } }));
  // Unmounts after reading, so each call sees a fresh field filled from the store and not text
  // kept from an earlier mount.
  const shown = () => {
    render(
      <Provider store={store}>
        <EmailSheet />
      </Provider>,
    );
    act(() => jest.advanceTimersByTime(1000));
    const { value } = screen.getByLabelText('Email id').props;
    screen.unmount();
    return value;
  };
  save('first@a.in');
  store.dispatch(EmailSheetActions.askForEmail({ title: 'VERIFY_EMAIL', page: 'list' }));
  expect(shown()).toBe('first@a.in');
  store.dispatch(EmailSheetActions.verificationSent('typed@a.in', 'first@a.in'));
  expect(shown()).toBe('typed@a.in');
  save('second@a.in');
  expect(shown()).toBe('second@a.in');
});
