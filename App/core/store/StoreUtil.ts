import { appStore } from './processSlots';
import type { Awaited } from './slices';

/** Dispatches an action and waits for what its worker makes of it. */
export const asyncDispatch = (action: { readonly type: string }): Promise<unknown> =>
  new Promise((resolve, reject) => {
    const awaited: Awaited & { readonly type: string } = { ...action, resolve, reject };
    appStore().dispatch(awaited);
  });
