import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { forgetDraft } from '../../ui/form/drafts';
import { getIsLoggedIn } from './sessionSelectors';

/**
 * For a form that is given up by leaving it: what was typed is there again only after an end of the
 * session, which closes it too, or when it was on its way to the server, which may refuse it.
 */
export const useEndOfDraft = (name?: string, isOnItsWay = false): void => {
  const { getState } = useStore<AppState>();
  const isGivenUp = useEffectEvent(() => !isOnItsWay && getIsLoggedIn(getState()));
  useEffect(
    () => () => {
      if (isGivenUp()) forgetDraft(name);
    },
    [name],
  );
};
