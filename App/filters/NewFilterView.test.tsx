/*
 * Drives the rendered filter sheet in a launched app with faked replies and checks which requests
 * for the list follow when it is left. open sets all this up and returns the helpers of a test;
 * its show opens the sheet and marks the point from which asked counts. The tests share one
 * pattern: show, edit, leave, then compare what was asked. Time is faked, and press and tick move
 * it on after each touch.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import LoginActions from '../accounts/loginSlice';
import type { ApiResponse } from '../core/api/reply';
import MiscActions from '../core/MiscSlice';
import { processSlots } from '../core/store/processSlots';
import { launch, refusal, success } from '../root/launchForTest';
import { addDays } from '../tenders/filters/dayTimes';
import { preFetchedFilters } from '../tenders/filters/filterEntries';
import TendersActions from '../tenders/slice/tendersSlice';
import { appliedChips } from './appliedChips';
import { NewFilterView } from './NewFilterView';

// One needs a phone, the other a browser.
jest.mock('../platform/views/datePicker', () => ({}));
jest.mock('../platform/input/listPace', () => ({ drawRowsWhileBusy: () => {} }));
jest.useFakeTimers();

const LIST = '/api/tender/v2';
const VALUES = '/api/filter/tender-listing/data';
const FILTERS = '/api/filter/v3/tender-listing';

/**
 * Assigned when the filters are requested, and that reply stays pending until a test calls this.
 * Before the request it is undefined, so a test must have caused one first.
 */
let answerFilters: (reply: ApiResponse) => void;

interface Question {
  readonly filter?: { readonly [key: string]: readonly string[] };
  readonly sort?: string;
  readonly filterId?: string | null | false;
  readonly defaultFilter?: boolean;
}

const open = async () => {
  let refusals = 0;
  const phone = await launch({
    [LIST]: (body) => {
      // With refusals at 1 the next request is refused and leaves 0, so the one after it succeeds.
      // The counter then goes on below zero, which is why refuse sets it and doesn't add to it.
      if (refusals-- > 0) return refusal(503, 'Down for maintenance');
      const { filter, sort, filterId, defaultFilter }: Question = body ?? {};
      // Stands for a server that knows what is behind a saved filter or the preferences: an empty
      // filter with filterId 'saved' or with defaultFilter comes back as the keyword road. Any
      // other filter is echoed as it was sent.
      const isOpen = Object.keys(filter ?? {}).length === 0 && (filterId || defaultFilter);
      return success({
        tenderData: { content: [], totalElements: 12 },
        filter: isOpen ? { KEYWORD: ['road'] } : filter,
        sort,
      });
    },
    [FILTERS]: () =>
      new Promise((resolve) => {
        answerFilters = resolve;
      }),
    [VALUES]: success({ content: [{ name: 'Goa' }, { name: 'Kerala' }], totalPages: 1 }),
  });
  render(
    <Provider store={processSlots.store as Store}>
      <NewFilterView />
    </Provider>,
  );
  const lists = () =>
    phone.asked.flatMap(({ path, body }) => (path === LIST ? [body as Question] : []));
  // Requests made up to here, by the launch or the first rendering, don't count for asked.
  let before = lists().length;
  return {
    ...phone,
    show: async () => {
      // Counted before the dispatch, so a request caused by the opening itself would show up in
      // asked.
      before = lists().length;
      await act(() => phone.dispatch(MiscActions.setFiltersModalOpen(true, 'Filters & Sort')));
    },
    press: async (name: string | RegExp) => {
      fireEvent.press(screen.getByRole('button', { name }));
      // A second of fake time is more than the sheet's fade of 250 ms.
      await act(() => phone.pass(1000));
    },
    tick: async (name: string) => {
      fireEvent.press(screen.getByRole('checkbox', { name }));
      await act(() => phone.pass(100));
    },
    /** Lets the next request for the list fail. */
    refuse: () => {
      refusals = 1;
    },
    /** What the list was asked since the sheet opened. */
    asked: () => lists().slice(before),
  };
};

test('without filters the server is asked for them, and what was chosen by then stays', async () => {
  const sheet = await open();
  await sheet.dispatch(TendersActions.setStateExplicitly({ filters: {} }, true));
  await sheet.show();
  await sheet.press('State');
  await sheet.tick('Goa');
  // The reply lands after Goa was ticked. If it simply replaced the filters, the choice would be
  // missing from the request below.
  answerFilters(success(preFetchedFilters('ALL_TENDERS').slice(0, 2)));
  await sheet.press(/^Apply Now/);
  expect(sheet.asked()).toEqual([
    expect.objectContaining({ filter: { LOCATION_STRING: ['Goa'] } }),
  ]);
});

test('the list follows a changed choice once, and one that was taken back only on another day', async () => {
  const sheet = await open();
  await sheet.show();
  await sheet.press('State');
  await sheet.tick('Goa');
  // The second tick undoes the first, so the choice is again what it was at the opening and no
  // request is due.
  await sheet.tick('Goa');
  await sheet.press(/^Apply Now/);
  expect(sheet.asked()).toEqual([]);

  // Just the day differs now: the sheet is opened and left untouched, and still the list is asked
  // once.
  jest.setSystemTime(addDays(Date.now(), 1));
  await sheet.show();
  await sheet.press(/^View Tenders/);
  expect(sheet.asked()).toHaveLength(1);

  await sheet.show();
  await sheet.press('State');
  await sheet.tick('Kerala');
  // Pressed twice with no time in between, as by a double tap. The second press must not send
  // another request.
  fireEvent.press(screen.getByRole('button', { name: 'Apply Now (1)' }));
  await sheet.press('Apply Now (1)');
  expect(sheet.asked()).toEqual([
    expect.objectContaining({ filter: { LOCATION_STRING: ['Kerala'] } }),
  ]);
  // Reset belongs to the header of an editor, so its absence shows that no editor is left open.
  expect(screen.queryByText('Reset')).toBeNull();
});

test('a choice that did not reach the list is sent again, and one that did is not', async () => {
  const sheet = await open();
  await sheet.show();
  await sheet.press('State');
  // The refusal waits for the next request for the list. A tick sends none, so it hits that of
  // Apply Now.
  sheet.refuse();
  await sheet.tick('Goa');
  await sheet.press('Apply Now (1)');
  // In the first round the refused choice is still due, so leaving without an edit sends it once.
  // That request succeeds, so the second round expects an empty array.
  for (const requests of [1, 0]) {
    await sheet.show();
    await sheet.press(/^View Tenders/);
    expect(sheet.asked()).toEqual(
      Array(requests).fill(expect.objectContaining({ filter: { LOCATION_STRING: ['Goa'] } })),
    );
  }
});

test('keywords that were typed but not added count, and one that can’t be keeps the sheet open', async () => {
  const sheet = await open();
  await sheet.show();
  await sheet.press('Keyword');
  // No add button is pressed here: going back takes over the typed word, once in each round.
  for (const word of ['road', '2024']) {
    fireEvent.changeText(screen.getByPlaceholderText('Search Keyword'), word);
    await sheet.press('Back');
    await sheet.press('Keyword');
  }
  // Two fields are pending at once. The word to exclude is valid and becomes -dam, while a leading
  // minus in the ordinary field is refused.
  fireEvent.changeText(screen.getByPlaceholderText('Search Exclude Keyword'), 'dam');
  fireEvent.changeText(screen.getByPlaceholderText('Search Keyword'), '-canal');
  await sheet.press(/^Apply Now/);
  // One bad field holds back the whole request, so dam isn't sent either until the other field is
  // emptied.
  expect(sheet.asked()).toEqual([]);
  expect(screen.getAllByText('Use Advanced search Filter')).not.toHaveLength(0);

  fireEvent.changeText(screen.getByPlaceholderText('Search Keyword'), '');
  await sheet.press(/^Apply Now/);
  expect(sheet.asked()).toEqual([
    expect.objectContaining({ filter: { KEYWORD: ['road', '2024', '-dam'] } }),
  ]);
  const [keywords] = appliedChips(sheet.state().tenders.appliedFilters, 'ALL_TENDERS');
  expect(keywords?.chips.map(({ text }) => text)).toEqual(['road', '2024', '-dam']);
});

test('a range that ends before it begins keeps the sheet open until it is mended', async () => {
  const sheet = await open();
  await sheet.show();
  await sheet.press('Tender Amount');
  fireEvent.changeText(screen.getByLabelText('Minimum'), '5000000');
  fireEvent.changeText(screen.getByLabelText('Maximum'), '1000000');
  // Both fields carry the message, hence two.
  expect(screen.getAllByText('From value must not be greater than To value')).toHaveLength(2);
  await sheet.press(/^Apply Now/);
  // The fields say it already.
  expect(screen.queryByText('Error in filter: Tender Amount')).toBeNull();
  // The editor can be left with a wrong range, but the sheet can't. Its fields are out of sight by
  // then, so the message has to name the filter.
  await sheet.press('Back');
  await sheet.press(/^View Tenders/);
  screen.getByText('Error in filter: Tender Amount');
  expect(sheet.asked()).toEqual([]);
  // Matched by its beginning, since the row may say more than its label once it has a value.
  await sheet.press(/^Tender Amount/);

  fireEvent.changeText(screen.getByLabelText('Maximum'), '10000000');
  await sheet.press(/^Apply Now/);
  expect(sheet.asked()).toEqual([
    expect.objectContaining({ filter: { VALUE: ['5000000', '10000000'] } }),
  ]);
});

test('an amount is pasted with its separators, and one that no number can hold is not taken', async () => {
  const sheet = await open();
  await sheet.show();
  await sheet.press('Tender Amount');
  const minimum = screen.getByLabelText('Minimum');
  // The field keeps the symbol and the commas while it is edited. Blur reduces the text to its ten
  // digits, 1000000000.
  fireEvent.changeText(minimum, '₹ 1,00,00,00,000');
  expect(minimum.props.value).toBe('₹ 1,00,00,00,000');
  fireEvent(minimum, 'blur');
  expect(minimum.props.value).toBe('1000000000');
  // Sixteen digits are refused as a whole: the field keeps its former value and not a shortened
  // one.
  fireEvent.changeText(minimum, '1'.repeat(16));
  expect(minimum.props.value).toBe('1000000000');
  await sheet.press(/^Apply Now/);
  // The open end is sent as an empty string, so the value keeps two places, start first and end
  // second.
  expect(sheet.asked()).toEqual([
    expect.objectContaining({ filter: { VALUE: ['1000000000', ''] } }),
  ]);
});

type Sheet = Awaited<ReturnType<typeof open>>;
const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);

// Each edit ends where it began, so leaving must neither ask for the list nor cut its tie to the
// saved filter or the preferences.
test.each<[string, (sheet: Sheet) => Promise<void>]>([
  ['nothing was touched', async () => {}],
  [
    'states were ticked and unticked',
    async (sheet) => {
      await sheet.press('State');
      // Each name comes twice, so the last two ticks undo the first two.
      for (const name of ['Goa', 'Kerala', 'Goa', 'Kerala']) await sheet.tick(name);
    },
  ],
  [
    'a keyword was removed and added again',
    async (sheet) => {
      await sheet.press('Keyword');
      // The keyword road is there because the faked server answers with it for a saved filter and
      // for the preferences.
      await sheet.press('Remove road');
      fireEvent.changeText(screen.getByPlaceholderText('Search Keyword'), 'road');
      await sheet.press('Back');
    },
  ],
  [
    'an amount was typed and deleted',
    async (sheet) => {
      await sheet.press('Tender Amount');
      type('Minimum', '500000');
      type('Minimum', '');
    },
  ],
  [
    'an amount was typed and reset',
    async (sheet) => {
      await sheet.press('Tender Amount');
      type('Maximum', '500000');
      await sheet.press('Reset');
    },
  ],
  [
    'another ownership and closing date were tried',
    async (sheet) => {
      await sheet.press('More Filters');
      await sheet.press('Closing Date');
      fireEvent.press(screen.getByRole('radio', { name: 'Closing Soon' }));
      await sheet.press('Reset');
      await sheet.press('Authority Ownership');
      const [ownership] = screen.getAllByRole('checkbox');
      for (const box of [ownership, ownership]) if (box) fireEvent.press(box);
    },
  ],
  [
    'another order was tried',
    async (sheet) => {
      await sheet.press('Sort By');
      const [first, second] = screen.getAllByRole('radio');
      // Picks the second order and then the first, which has to be the one that was set at the
      // start for the edit to cancel out.
      for (const order of [second, first]) if (order) fireEvent.press(order);
    },
  ],
])('a list stays that of its saved filter or of the preferences after %s', async (_, edit) => {
  const sheet = await open();
  sheet.api.setToken('token');
  await act(() => sheet.dispatch(LoginActions.loginSuccess({ token: 'token' })));
  const editListOf = async (isPreference: boolean, filterId: string | null) => {
    // This asks for the list itself, which is why it comes before show, where the count starts.
    await act(() => sheet.dispatch(TendersActions.clearFiltersAndApply(isPreference, filterId)));
    await sheet.show();
    await edit(sheet);
    // The edits end on different levels: the panel offers View Tenders and an editor offers Apply
    // Now, so the pattern takes either.
    await sheet.press(/^(View Tenders|Apply Now)/);
    expect(sheet.asked()).toEqual([]);
  };
  await editListOf(false, 'saved');
  expect(sheet.state().tenders.filterId).toBe('saved');

  await editListOf(true, null);
  // Shows that the list still belongs to the preferences after the edits: a change of them asks
  // for it again, by defaultFilter and without a filter of its own.
  await act(() => sheet.dispatch(TendersActions.preferenceChanged()));
  expect(sheet.asked()).toEqual([expect.objectContaining({ defaultFilter: true, filter: null })]);
});

test.each([
  [
    'all filters are reset',
    async (sheet: Awaited<ReturnType<typeof open>>) => {
      await sheet.press('Reset All');
      await sheet.press(/^View Tenders/);
    },
  ],
  [
    'its last value is taken away',
    async (sheet: Awaited<ReturnType<typeof open>>) => {
      await sheet.press('Keyword');
      await sheet.press('Remove road');
      await sheet.press(/^Apply Now/);
    },
  ],
])('a saved filter ends when %s', async (_, leave) => {
  const sheet = await open();
  // The keyword is added before the list is tied to the saved filter, so both cases have a value
  // to take away.
  await act(() => sheet.dispatch(TendersActions.addFilterValue('KEYWORD', 'road')));
  await act(() => sheet.dispatch(TendersActions.applyFilters(false, 'saved')));
  await sheet.show();
  await leave(sheet);
  // The null matters as much as the missing keyword: the request no longer names the saved filter.
  expect(sheet.asked()).toEqual([expect.objectContaining({ filterId: null })]);
  expect(sheet.asked()[0]?.filter?.KEYWORD).toBeUndefined();
});
