/*
 * Tests that action types have one owner each, and what a sign-out leaves of a slice's state.
 */
import { createActions, createReducer } from './slices';

test('a second slice can not answer the actions of a first one by accident', () => {
  const table = { save: () => ({}), reset: () => ({}) };
  createActions('one', table);
  expect(() => createActions('two', table)).toThrow('two and one both declare SAVE');
  // RESET is declared twice here without an error, since it is among the shared types; only SAVE
  // needs another name.
  expect(() => createActions('two', table, { save: 'TWO_SAVE' })).not.toThrow();
});

test.each([
  ['reset', 0],
  ['keep', 5],
  [(count: number) => count - 1, 4],
] as const)('a sign-out does to a slice what it says: %s', (onSignOut, left) => {
  // Starting from 0 and set to 5, the three policies end in different numbers.
  const reducer = createReducer<number, { type: 'SET' }>(0, { SET: () => 5 }, { onSignOut });
  const state = reducer(undefined, { type: 'SET' });
  expect(reducer(state, { type: 'LOGOUT_SUCCESS' })).toBe(left);
});
