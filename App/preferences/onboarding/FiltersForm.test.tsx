import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import { processSlots } from '../../core/store/processSlots';
import { launch, success } from '../../root/launchForTest';
import { FiltersForm } from './FiltersForm';

jest.useFakeTimers();

test('what the app proposes is saved by no second press for the step before', async () => {
  const record = { filterName: 'My Preference' };
  const { asked, pass } = await launch({ '/api/filters/filter': success(record) });
  render(
    <Provider store={processSlots.store as Store}>
      <FiltersForm kinds={[{ name: 'GEOGRAPHY' }]} onClose={() => {}} />
    </Provider>,
  );
  const saves = () => asked.filter(({ path }) => path === '/api/filters/tender-listing');
  const press = async () => {
    fireEvent.press(screen.getByRole('button', { name: 'Submit' }));
    await act(() => pass(500));
  };
  await press();
  await press();
  expect(saves()).toEqual([]);
  await press();
  expect(saves()).toMatchObject([{ body: { filter: { GEO_REGION: ['India'] } } }]);
});
