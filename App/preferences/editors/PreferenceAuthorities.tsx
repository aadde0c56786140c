/*
 * Lets the user tick authorities in a list that the server searches and pages. Typed text becomes
 * a server search, and the rows that return take the names under which the account already follows
 * them. They are then put in order and handed to PickerScreen, while ticks collect in the draft of
 * useFollowedNames until Save.
 */
import { useCallback, useMemo } from 'react';
import type { ChoicesState } from '../../ui/choices/ChoiceList';
import type { Choice } from '../../ui/choices/ChoiceRow';
import { pressChoice } from '../../ui/choices/tickRules';
import { NothingFound } from '../../ui/states/NothingFound';
import { useTypedText } from '../../ui/text/useTypedText';
import { PREFERENCES_MAP } from '../preferenceKinds';
import PreferencesActions from '../preferencesSlice';
import { useAuthorities } from '../useAuthorities';
import { WithPreference } from '../WithPreference';
import { PickerScreen } from './PickerScreen';
import { authorityRows, useChoiceForOrder } from './rowOrder';
import { useFollowedNames } from './useFollowedNames';

const EDITOR = {
  kind: PREFERENCES_MAP.AUTHORITY,
  screen: 'Authority',
  property: 'Authority',
  save: PreferencesActions.saveAuthorities,
} as const;

const isSearch = (text: string): boolean => text.trim() !== '';

/**
 * One shared array keeps the found list identical between renders during a fetch, so the memo and
 * the order built on it are not worked out again.
 */
const NONE: readonly Choice[] = [];

/** The authorities as the server finds them, and how far their list has come. */
const useFound = (nameOf: (name: string) => string) => {
  const list = useAuthorities('ALL_TENDERS', 'PURCHASER');
  const { text, type } = useTypedText(list.search);
  const { rows, isFetching, error, nextError, hasMore } = list;
  // The name is what ticks are matched by, so a row without one is dropped.
  const found = useMemo(
    () =>
      // The rows on their way out answer another search.
      isFetching
        ? NONE
        : rows.flatMap(({ name }): Choice[] => (name ? [{ name: nameOf(name) }] : [])),
    [rows, isFetching, nameOf],
  );
  const stateOf = (): ChoicesState => {
    // What is ticked shows before the first page comes.
    if (isFetching) return isSearch(text) ? 'loading' : 'more';
    // A failed first page and a failed later page look the same on screen; retry tells them apart.
    if (error || nextError) return 'failed';
    return hasMore ? 'more' : 'complete';
  };
  return {
    text,
    type,
    found,
    state: stateOf(),
    // While the list waits for its first page, its end is on screen.
    onEndReached: isFetching ? undefined : list.onEndReached,
    // After a failed search the same text is searched again; otherwise only the next page is asked
    // for.
    retry: () => (error ? list.search(text) : list.fetchNext()),
  };
};

const Editor = () => {
  const editor = useFollowedNames(EDITOR);
  const { chosen, edit, nameOf } = editor;
  const { text, type, found, state, onEndReached, retry } = useFound(nameOf);
  // These are the ticks as of the last change in the listed rows. Ordering by the live ones would
  // move a row as it is pressed.
  const order = useChoiceForOrder(found, chosen);
  // With B ticked and A and B found, an empty search box gives B, A. A search that finds only A
  // gives A alone.
  const choices = useMemo(() => authorityRows(found, order, isSearch(text)), [found, order, text]);
  // The ticks come from edit at the time of the press, so this callback need not change with each
  // tick.
  const press = useCallback(
    ({ name }: Choice) => edit((before) => pressChoice(before, name)),
    [edit],
  );
  return (
    <PickerScreen
      choices={choices}
      editor={editor}
      header={
        state === 'complete' && found.length === 0 && choices.length > 0 ? <NothingFound /> : null
      }
      onEndReached={onEndReached}
      onPress={press}
      onRetry={retry}
      onType={type}
      placeholder="Search by your Authority"
      state={state}
      text={text}
    />
  );
};

/** Edits the authorities that the account follows. */
export const PreferenceAuthorities = () => (
  <WithPreference>
    <Editor />
  </WithPreference>
);
