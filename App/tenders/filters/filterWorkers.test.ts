/*
 * Launches the app with prepared replies for two paths and follows fetches from the action to the
 * state they leave. Time is faked, so the wait before a suggestion request passes only when a test
 * lets it.
 */
import type { ApiResponse } from '../../core/api/reply';
import { appStore } from '../../core/store/processSlots';
import { launch, refusal, success } from '../../root/launchForTest';
import actions from '../slice/tendersSlice';
import { preFetchedFilters } from './filterEntries';

beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
});
afterEach(() => jest.useRealTimers());

const FILTERS = '/api/filter/v3/tender-listing';
const VALUES = '/api/filter/tender-listing/data';

// Only the first reply is a refusal, and its own text is shown. The others succeed but hold no
// list of whole descriptors, so they get the general message.
test.each([
  [refusal(500, 'Busy'), 'Busy'],
  [success([]), 'Some error in fetching filters'],
  [success([null, 'KEYWORD']), 'Some error in fetching filters'],
  [success([{ tenderFilterName: 'KEYWORD' }]), 'Some error in fetching filters'],
])('filters that do not come whole leave those in use', async (reply, message) => {
  const app = await launch({ [FILTERS]: reply });
  const { filters } = app.state().tenders;
  await app.dispatch(actions.fetchFilters('ALL_TENDERS'));
  // The same object, so the bad reply didn't even cause a rebuild.
  expect(app.state().tenders.filters).toBe(filters);
  expect(app.state().tenders).toMatchObject({
    fetchFilters: false,
    fetchFiltersFailureError: message,
  });
});

test('only the last text is asked for, and no filter is left waiting', async () => {
  const app = await launch({ [VALUES]: success({ content: [{ name: 'Road' }] }) });
  const asked = () => app.asked.filter(({ path }) => path === VALUES);
  await app.dispatch(actions.addFilterValue('LOCATION_STRING', 'Goa'));
  // These two go straight to the store without a wait, so each question is overtaken by the next
  // while its delay still runs.
  appStore().dispatch(actions.fetchSuggestions('MFA', {}));
  appStore().dispatch(actions.fetchSuggestions('KEYWORD', { query: 'r' }));
  await app.pass(99);
  await app.dispatch(actions.fetchSuggestions('KEYWORD', { query: 'ro' }));
  // Three questions led to one request, and the chosen state narrows it.
  expect(asked()).toEqual([{ path: VALUES, body: { STATE: ['Goa'] } }]);
  const { fetchingSuggestions, suggestions } = app.state().tenders;
  // MFA never gets an answer; its flag goes because a new first-page question replaces the whole
  // map of flags.
  expect(Object.values(fetchingSuggestions)).not.toContain(true);
  expect(Object.keys(suggestions.KEYWORD?.byQuery ?? {})).toEqual(['ro']);
});

test('answers for the mode before change nothing in this one', async () => {
  const answers: ((reply: ApiResponse) => void)[] = [];
  // Leaves each request open and keeps its resolver, so the test decides when the answer comes:
  // filters first, values second.
  const late = () => new Promise<ApiResponse>((resolve) => answers.push(resolve));
  const app = await launch({ [FILTERS]: late, [VALUES]: late });
  await app.dispatch(actions.fetchFilters('ALL_TENDERS'));
  await app.dispatch(actions.fetchSuggestions('KEYWORD', {}));
  await app.dispatch(actions.setTenderMode('GLOBAL_TENDERS'));
  // Read after the switch, so the last check compares with the new mode's own filters.
  const { filters } = app.state().tenders;
  answers[0]?.(success(preFetchedFilters('ALL_TENDERS').slice(0, 2)));
  answers[1]?.(success({ content: [{ name: 'Road' }] }));
  await app.pass(0);
  // The late answers are dropped, yet both flags must have fallen, or the screens would wait
  // forever.
  expect(app.state().tenders).toMatchObject({
    fetchFilters: false,
    fetchingSuggestions: { KEYWORD: false },
    suggestions: {},
  });
  expect(app.state().tenders.filters).toBe(filters);
});
