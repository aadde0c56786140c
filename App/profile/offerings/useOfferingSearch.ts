import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { SUPERSEDED } from '../../core/store/watchers';
import ProfileActions from '../profileSlice';

const SHORTEST = 3;

/** "idle" is a text that is too short to search for. */
type SearchState = 'idle' | 'loading' | 'failed' | 'done';

interface Settled {
  readonly text: string;
  readonly state: SearchState;
}

/** What the server knows by the name or code in the search field. */
export const useOfferingSearch = () => {
  const dispatch = useDispatch();
  const found = useSelector(({ profile }: AppState) => profile.searchedOfferings);
  const [text, setText] = useState('');
  const [settled, setSettled] = useState<Settled>();

  const ask = async (wanted: string): Promise<void> => {
    setSettled(undefined);
    try {
      await asyncDispatch(ProfileActions.getSearchOfferings({ query: wanted }));
      setSettled({ text: wanted, state: 'done' });
    } catch (reason) {
      if (reason !== SUPERSEDED) setSettled({ text: wanted, state: 'failed' });
    }
  };
  const stateOf = (): SearchState => {
    if (text.length < SHORTEST) return 'idle';
    return settled?.text === text ? settled.state : 'loading';
  };
  const state = stateOf();
  return {
    text,
    state,
    /** Those of the text before stay until there are new ones. */
    found: state === 'idle' || state === 'failed' ? [] : found,
    type: (typed: string): void => {
      setText(typed);
      if (typed.length < SHORTEST) dispatch(ProfileActions.resetSearchedOfferings());
      else void ask(typed);
    },
    retry: () => void ask(text),
  };
};
