import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import { processSlots } from '../../core/store/processSlots';
import { launch } from '../../root/launchForTest';
import { FiltersForm } from './FiltersForm';

// It needs a browser.
jest.mock('../../platform/input/listPace', () => ({ drawRowsWhileBusy: () => {} }));
jest.useFakeTimers();

const EMPTY = 'Please choose what you look for.';

test('what the form refuses is said until it is mended', async () => {
  const { pass } = await launch({});
  render(
    <Provider store={processSlots.store as Store}>
      <FiltersForm kinds={[{ name: 'KEYWORD' }]} onClose={() => {}} />
    </Provider>,
  );
  await act(() => pass(2000));
  const submit = () => fireEvent.press(screen.getByRole('button', { name: 'Submit' }));
  const field = screen.getByPlaceholderText('Search Keywords');
  submit();
  screen.getByText(EMPTY);

  fireEvent.changeText(field, '***');
  submit();
  screen.getByText(/^Allows special characters/);
  fireEvent.changeText(field, 'railway');
  expect(screen.queryByText(/^Allows special characters/)).toBeNull();
  fireEvent(field, 'submitEditing');
  expect(screen.queryByText(EMPTY)).toBeNull();
});
