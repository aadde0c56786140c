/*
 * Drives the renaming sheet against a launched app with prepared server answers. Three attempts
 * fail for different reasons and must leave the sheet open; the fourth succeeds, closes it and
 * updates the store.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import { processSlots } from '../../core/store/processSlots';
import { launch, refusal, success } from '../../root/launchForTest';
import { SaveFilterActionsModal } from './SaveFilterActionsModal';
import SaveFilterActions from './saveFilterSlice';

jest.useFakeTimers();

test('a new name is taken once it is one, no other filter has it, and the server agrees', async () => {
  // This object is changed later in the test, so that the same address first refuses and then
  // agrees.
  const answers = { '/api/filters/rename': refusal(500, 'Down') };
  const phone = await launch(answers);
  const saved = { savedFilters: { Roads: {}, Dams: {} } };
  await phone.dispatch(SaveFilterActions.fetchSavedFiltersSuccess(saved, 'ALL_TENDERS'));
  const close = jest.fn();
  render(
    <Provider store={processSlots.store as Store}>
      <SaveFilterActionsModal action={{ mode: 'Edit', editedFilter: 'Roads' }} onClose={close} />
    </Provider>,
  );
  const save = async (name: string) => {
    fireEvent.changeText(screen.getByLabelText('New Filter Name'), name);
    fireEvent.press(screen.getByRole('button', { name: 'Save' }));
    // Timers are faked, so the clock has to be moved by hand for an answer to arrive.
    await act(() => phone.pass(100));
  };
  await save(' ');
  screen.getByText('Please provide new filter name');
  // "dams" clashes with "Dams": names are compared without regard to case.
  await save('dams');
  screen.getByText('Filter with name dams already exists. Please choose a different name');
  await save('Highways');
  screen.getByText('Down');
  expect(close).not.toHaveBeenCalled();
  answers['/api/filters/rename'] = success({ savedFilters: { Highways: {}, Dams: {} } });
  await save('Highways');
  expect(close).toHaveBeenCalled();
  expect(phone.state().saveFilter.savedFiltersObj.savedFilters).toHaveProperty('Highways');
});
