import { createClient } from '../core/api/client';
import { readableReply } from '../core/api/readableReply';
import type { ApiResponse } from '../core/api/reply';
import { processSlots } from '../core/store/processSlots';
import * as deviceInfo from '../platform/device/deviceInfo';
import * as push from '../platform/services/push';
import { type Api, apiOver } from './Api';
import { createAppStore } from './store';

// Their stream needs a phone or a browser.
jest.mock('./startup/remoteSettings', () => ({ listenFirebaseConfig: () => {} }));

type Answer = ApiResponse | ((body?: object) => ApiResponse | Promise<ApiResponse>);

/** What the backend answers, by the path without its query. Everything else fails. */
export type Answers = { [path: string]: Answer };

export const success = (data?: unknown): ApiResponse => ({
  ok: true,
  status: 200,
  data: { success: true, data },
});

export const refusal = (status: number, errorMessage: string): ApiResponse => ({
  ok: false,
  status,
  data: { success: false, errorMessage },
});

/** For tests: starts the app without its screens, on what the phone holds. */
export const startApp = (api: Api) => {
  jest.spyOn(deviceInfo, 'versionName').mockReturnValue('1.0.0');
  jest.spyOn(push, 'dismissNotifications').mockReturnValue();
  processSlots.token = undefined;
  const store = createAppStore(api);
  processSlots.store = store;
  return store;
};

/** Starts the app with fake timers over scripted answers. A second launch is a restart. */
export const launch = async (answers: Answers) => {
  const client = createClient();
  const asked: { readonly path: string; readonly body?: object }[] = [];
  const send = async <Payload>(address: string, body?: object) => {
    const path = `/${address.replace(/^\//, '').split('?')[0]}`;
    asked.push({ path, body });
    const answer = answers[path] ?? { ok: false, data: { errorMessage: 'No network' } };
    const reply = typeof answer === 'function' ? await answer(body) : answer;
    return readableReply(reply as ApiResponse<Payload>);
  };
  const api = apiOver({ ...client, get: send, post: send, put: send, delete: send });
  const store = startApp(api);
  const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);
  await pass(5000);
  return {
    api,
    asked,
    state: store.getState,
    subscribe: store.subscribe,
    pass,
    /** Dispatches, and lets everything happen that follows within a second. */
    dispatch: async (action: { readonly type: string }) => {
      store.dispatch(action);
      await pass(1000);
    },
  };
};
