/*
 * Tests the onboarding form inside a launched app whose server answers are given by each test.
 * Time is faked, so delays pass only when a test lets them. The tests press, type and read as a
 * user would, and look at the requests to see what was saved.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import type { CaptureKind } from '../../core/misc/onboardingCapture';
import { processSlots } from '../../core/store/processSlots';
import { launch, success } from '../../root/launchForTest';
import { FiltersForm } from './FiltersForm';

// It needs a browser.
jest.mock('../../platform/input/listPace', () => ({ drawRowsWhileBusy: () => {} }));
jest.useFakeTimers();

const EMPTY = 'Please choose what you look for.';

const submit = () => fireEvent.press(screen.getByRole('button', { name: 'Submit' }));

/**
 * The app has to be launched before the form is rendered, because the provider takes the store
 * that the launch leaves in its slot.
 */
const open = async (name: CaptureKind['name'], ...answers: Parameters<typeof launch>) => {
  const app = await launch(...answers);
  render(
    <Provider store={processSlots.store as Store}>
      <FiltersForm kinds={[{ name }]} onClose={() => {}} />
    </Provider>,
  );
  return app;
};

// Nobody picks India here, the form proposes it. The presses come at 0, 500 and 1000 milliseconds,
// and only the third may save.
test('what the app proposes is saved by no second press for the step before', async () => {
  const record = { filterName: 'My Preference' };
  const { asked, pass } = await open('GEOGRAPHY', { '/api/filters/filter': success(record) });
  const saves = () => asked.filter(({ path }) => path === '/api/filters/tender-listing');
  const press = async () => {
    submit();
    await act(() => pass(500));
  };
  await press();
  await press();
  expect(saves()).toEqual([]);
  await press();
  expect(saves()).toMatchObject([{ body: { filter: { GEO_REGION: ['India'] } } }]);
});

test('what the form refuses is said until it is mended', async () => {
  const { pass } = await open('KEYWORD', {});
  // Gets past the time in which a press right after opening doesn't count.
  await act(() => pass(2000));
  const field = screen.getByPlaceholderText('Search Keywords');
  submit();
  screen.getByText(EMPTY);

  fireEvent.changeText(field, '***');
  submit();
  screen.getByText(/^Allows special characters/);
  fireEvent.changeText(field, 'railway');
  expect(screen.queryByText(/^Allows special characters/)).toBeNull();
  // The keyboard's key adds the keyword as a pick, and that change is what withdraws the form's
  // own message.
  fireEvent(field, 'submitEditing');
  expect(screen.queryByText(EMPTY)).toBeNull();
});

// The second name begins with the first, so the typed text must match a whole name, though not its
// capitals.
test('names read as people write them, and can be typed so', async () => {
  const content = ['Roads &amp; Buildings', 'Roads &amp; Buildings Division'].map((name) => ({
    name,
  }));
  const { pass } = await open('AUTHORITY', { '/api/tenderCountByPurchaser': success({ content }) });
  await act(() => pass(2000));
  screen.getByRole('button', { name: 'Add Roads & Buildings' });
  const field = screen.getByPlaceholderText(/^Search/);
  fireEvent.changeText(field, 'roads & buildings');
  await act(() => pass(2000));
  fireEvent(field, 'submitEditing');
  // The pattern is bound at both ends, so picking the longer name would fail the test.
  screen.getByRole('button', { name: /^Remove Roads & Buildings$/ });
});
