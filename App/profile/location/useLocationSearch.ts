/*
 * Links a search field to the store: typing dispatches a search, the saga files the names under
 * their text, and the selector picks those of the current text.
 */
import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { ownValue } from '../../core/textMap';
import type { ChoicesState } from '../../ui/choices/ChoiceList';
import LocationActions from './locationSlice';

const NONE: readonly string[] = [];

/** The names for the text in the search field. A text that was searched before has them at once. */
export const useLocationSearch = () => {
  const [text, setText] = useState('');
  const [failedText, setFailedText] = useState<string>();
  const found = useSelector(({ location }: AppState) => ownValue(location.locationsMap, text));

  const ask = async (wanted: string): Promise<void> => {
    setFailedText(undefined);
    try {
      await asyncDispatch(LocationActions.fetchLocations(wanted));
    } catch {
      // Keeps which text failed, not merely that one did. A late failure for "pu" doesn't mark the
      // search for "pune" as failed.
      setFailedText(wanted);
    }
  };
  // Found names win over a failure, so a text with a stored answer stays complete even if asking
  // again fails.
  const state: ChoicesState = found ? 'complete' : failedText === text ? 'failed' : 'loading';
  return {
    text,
    state,
    choices: useMemo(() => (found ?? NONE).map((name) => ({ name })), [found]),
    type: (typed: string): void => {
      setText(typed);
      if (typed) void ask(typed);
    },
    retry: () => void ask(text),
  };
};
