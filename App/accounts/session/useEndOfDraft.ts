import { useEffect } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { forgetDraft } from '../../ui/form/drafts';
import { getIsLoggedIn } from './sessionSelectors';

/**
 * For a form that is given up by leaving it: what was typed is there again only after an end of the
 * session, which closes it too.
 */
export const useEndOfDraft = (name?: string): void => {
  const { getState } = useStore<AppState>();
  useEffect(
    () => () => {
      if (getIsLoggedIn(getState())) forgetDraft(name);
    },
    [name, getState],
  );
};
