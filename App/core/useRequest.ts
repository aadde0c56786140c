import { useCallback, useEffect, useRef, useState } from 'react';
import { useIsScreenInView } from '../platform/layers/modalLayer';
import { asyncDispatch } from './store/StoreUtil';
import { SUPERSEDED } from './store/watchers';

type RequestState = 'loading' | 'failed' | 'done';

/**
 * Asks the server for something that the store will hold, when the screen is first on top and
 * whenever `ask` is called, and says how far that has come.
 */
export const useRequest = (createAction: () => { readonly type: string }) => {
  const [state, setState] = useState<RequestState>('loading');
  const create = useRef(createAction);
  const isOpen = useRef(true);
  const latest = useRef(0);
  const ask = useCallback(async () => {
    latest.current += 1;
    const turn = latest.current;
    setState('loading');
    const outcome = await asyncDispatch(create.current()).then(
      (): RequestState => 'done',
      // What another screen asked in its place brings the same.
      (reason): RequestState => (reason === SUPERSEDED ? 'done' : 'failed'),
    );
    // An earlier request that this screen repeated has no say in how the repeated one ends.
    if (isOpen.current && turn === latest.current) setState(outcome);
  }, []);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  const isInView = useIsScreenInView();
  useEffect(() => {
    if (isInView && latest.current === 0) void ask();
  }, [ask, isInView]);
  return { state, ask };
};
