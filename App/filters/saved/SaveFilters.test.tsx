/*
 * Renders the sheet with one saved filter, selects it, then takes it out of the props to check
 * that a press asks for a choice instead of saving.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import { processSlots } from '../../core/store/processSlots';
import { launch } from '../../root/launchForTest';
import type { SavedFilters } from '../../tenders/filters/savedFilter';
import { SaveFilters } from './SaveFilters';

jest.useFakeTimers();

test('nothing is saved into a filter that has gone since it was chosen', async () => {
  await launch({});
  const sheet = (savedFilters: SavedFilters['savedFilters']) => (
    <Provider store={processSlots.store as Store}>
      <SaveFilters onClose={jest.fn()} saved={{ savedFilters }} tenderMode="ALL_TENDERS" />
    </Provider>
  );
  render(sheet({ Coast: {} }));
  fireEvent.press(screen.getByRole('radio', { name: 'Coast' }));
  // The element types stay the same, so the sheet keeps its state and just the saved filters
  // differ.
  screen.rerender(sheet({}));
  fireEvent.press(screen.getByRole('button', { name: 'Save Filter' }));
  screen.getByText('Please add new filter or choose from existing filters');
});
