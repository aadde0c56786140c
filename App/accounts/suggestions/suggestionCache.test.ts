/*
 * Replays login actions through the real reducer to pin down how suggestions are kept: how many
 * fit, what a full cache drops and what a failure leaves behind.
 */
import LoginActions, { INITIAL_STATE, reducer } from '../loginSlice';

const found = (query: string) => LoginActions.getSuggestionsSuccess(query, [query]);
const after = (...actions: { type: string }[]) => actions.reduce(reducer, INITIAL_STATE);
/**
 * Nine answers are enough to reach ten entries, because the initial state already holds one.
 */
const NINE = Array.from({ length: 9 }, (_, index) => found(`q${index}`));

test('suggestions for ten texts are kept, and the next text starts over', () => {
  expect(Object.keys(after(...NINE).suggestions)).toHaveLength(10);
  // The limit is checked before the text is looked up, so even q0, which is already kept, empties
  // the full cache.
  expect(after(...NINE, found('q0')).suggestions).toEqual({ q0: ['q0'] });
});

test('a failed request passes for no answer', () => {
  const failed = after(
    LoginActions.getSuggestions('road'),
    LoginActions.getSuggestionsFailure('road', 'Down'),
  );
  // Neither the message nor an entry for road may remain, so the text can't be mistaken for one
  // without suggestions.
  expect(failed).toEqual(INITIAL_STATE);
});

test('captured filters keep their suggestions by type until one type is full', () => {
  const captured = (type: string, query: string) =>
    LoginActions.getFilterCaptureSuggestionsSuccess(query, type, [query]);
  const ten = Array.from({ length: 10 }, (_, index) => captured('KEYWORD', `q${index}`));
  const { filterCaptureSearchSuggestions: kept } = after(captured('LOCATION', 'goa'), ...ten);
  expect(kept.LOCATION).toEqual({ goa: ['goa'] });
  expect(Object.keys(kept.KEYWORD ?? {})).toHaveLength(10);
  // The eleventh KEYWORD text finds ten entries and clears the caches of all types, so goa goes
  // too, though LOCATION held just one.
  const next = after(captured('LOCATION', 'goa'), ...ten, captured('KEYWORD', 'road'));
  expect(next.filterCaptureSearchSuggestions).toEqual({ KEYWORD: { road: ['road'] } });
});
