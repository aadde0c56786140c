/*
 * Runs the contact form against a launched app with canned server answers, then checks the request
 * that a press on SUBMIT sends. The number is typed with its dialling code, and has to arrive
 * split into number and code.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import { processSlots } from '../../core/store/processSlots';
import { launch, success } from '../../root/launchForTest';
import TendersActions from '../../tenders/slice/tendersSlice';
import { BannerForm } from './BannerForm';

jest.mock('../../navigation/useLeave', () => ({ useLeave: () => () => {} }));
jest.useFakeTimers();

test('the support can be asked from a country in which nobody can sign in with a number', async () => {
  const phone = await launch({
    '/api/internal/address': success({
      countryInfo: { name: 'KENYA', abbreviation: 'KE', countryCode: '+254' },
    }),
    '/api/v1/contactUs': success({}),
  });
  // With no countries to pick from, the form has to find KENYA elsewhere among those it knows, or
  // it would fall back to India's code.
  await phone.dispatch(TendersActions.setAllCountries([]));
  render(
    <Provider store={processSlots.store as Store}>
      <BannerForm />
    </Provider>,
  );
  for (const [label, text] of [
    ['Name', 'Amina'],
    ['Mobile Number', '+254 712 345678'],
    ['Company', 'Nairobi Works'],
    ['Query', 'Where are my alerts?'],
  ] as const)
    fireEvent.changeText(screen.getByLabelText(label), text);
  fireEvent.press(screen.getByRole('button', { name: 'SUBMIT' }));
  await act(() => phone.pass(100));
  expect(phone.asked.at(-1)).toMatchObject({
    path: '/api/v1/contactUs',
    body: { phoneNumber: '712345678', countryCode: '+254' },
  });
});
