import { appStore } from './processSlots';
import type { AnswerTo } from './slices';

/** Dispatches an action and waits for what its worker makes of it. */
export const asyncDispatch = <Action extends { readonly type: string }>(
  action: Action,
): Promise<AnswerTo<Action> | undefined> =>
  new Promise((resolve, reject) => {
    appStore().dispatch({ ...action, resolve, reject });
  });
