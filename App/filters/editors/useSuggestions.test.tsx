/*
 * Runs useSuggestions against a store without middleware, so a request is answered only when the
 * test dispatches the success action itself. That lets it hold a question open and see what
 * askNext does meanwhile.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import { rootReducer } from '../../root/store';
import TendersActions, { TendersTypes } from '../../tenders/slice/tendersSlice';
import { useSuggestions } from './useSuggestions';

test('what an earlier question has brought is not read on while it is asked anew', () => {
  const store = createStore(rootReducer);
  const dispatched = jest.spyOn(store, 'dispatch');
  const { result } = renderHook(() => useSuggestions('DISTRICT_LOCATION'), {
    wrapper: ({ children }: { readonly children: ReactNode }) => (
      <Provider store={store}>{children}</Provider>
    ),
  });
  const ask = () => act(() => result.current.ask({ query: '', startsWith: '' }));
  const answer = () => {
    // Not the last page, so there is something to read on.
    const page = { content: [{ name: 'Pune' }], last: false };
    act(() => {
      store.dispatch(TendersActions.fetchSuggestionsSuccess('DISTRICT_LOCATION', {}, page));
    });
  };
  ask();
  answer();
  ask();
  // The repeated question is still open, so this must send nothing: the last dispatch remains the
  // request for page 0.
  act(() => result.current.askNext());
  expect(dispatched.mock.lastCall).toMatchObject([{ queryObj: { pageNumber: 0 } }]);
  answer();
  act(() => result.current.askNext());
  const asked = dispatched.mock.calls.filter(
    ([{ type }]) => type === TendersTypes.FETCH_SUGGESTIONS,
  );
  // The two questions ask for page 0 each, and only the askNext after the second answer asks for
  // page 1.
  expect(asked).toMatchObject([0, 0, 1].map((pageNumber) => [{ queryObj: { pageNumber } }]));
});
