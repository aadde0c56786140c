import { buildSetting } from '../../platform/device/buildSettings';
import { isIos, versionName } from '../../platform/device/deviceInfo';
import { reportError } from '../../platform/services/crashReporting';
import { keyValueStorage } from '../keyValueStorage';
import { readableReply } from './readableReply';
import { type ApiResponse, UNAUTHORISED } from './reply';
import { ask, type Question } from './transport';
import { createTurns } from './turns';

type Headers = { [name: string]: string };

/** The session token as every request carries it. */
export interface ApiSession {
  /** What every request carries; changes of the token show here at once. */
  readonly headers: Readonly<Headers>;
  setToken(token: string): void;
  removeToken(): void;
  getToken(): string | undefined;
}

interface RequestOptions {
  /** Asks past every cache on the way, for an answer that changes by itself. */
  readonly fresh?: boolean;
  /** Whether it changes what is answered later. A GET does only if it says so, all others do if not. */
  readonly changes?: boolean;
  /** Keeps the reply from the monitor. */
  readonly unmonitored?: boolean;
}

type Query = NonNullable<Question['query']>;

/**
 * One function for each method. They never fail: what goes wrong on the way is a reply with `ok`
 * false and a readable `errorMessage`.
 */
export interface ApiClient extends ApiSession {
  /** Comes once no request is on its way: what nobody waits for is asked then, one after another. */
  whenIdle(): Promise<void>;
  get<Payload>(
    path: string,
    query?: Query,
    options?: RequestOptions,
  ): Promise<ApiResponse<Payload>>;
  delete<Payload>(path: string, query?: Query): Promise<ApiResponse<Payload>>;
  post<Payload>(
    path: string,
    body?: object,
    options?: RequestOptions,
  ): Promise<ApiResponse<Payload>>;
  put<Payload>(path: string, body?: object): Promise<ApiResponse<Payload>>;
}

/** Told of every reply to a request that carried the token of the session that still runs. */
export type ReplyMonitor = (reply: ApiResponse) => void;

interface ClientSettings {
  readonly baseURL?: string;
  readonly headers?: Readonly<Headers>;
  readonly monitor?: ReplyMonitor;
}

interface Sending extends RequestOptions, Pick<Question, 'method' | 'query' | 'body'> {
  readonly path: string;
}

const TOKEN = 'X-QDX-TOKEN';
const TIMEOUT_MS = 60_000;
/** The time to send a request counts, too. */
const TIMEOUT_WITH_FILES_MS = 600_000;

const carriesFiles = (body?: object): boolean =>
  body instanceof FormData && [...body.values()].some((part) => typeof part !== 'string');

/** For a question that is posted because it is too long for an address. */
export const QUESTION = { changes: false } as const;

const CACHED_SECONDS = 60;
const OUTDATED_UNTIL = 'answersOutdatedUntil';

export const APP_TYPE = 'TENDER_APP';

export const createClient = ({
  baseURL = buildSetting('API_URL'),
  headers: extraHeaders,
  monitor,
}: ClientSettings = {}): ApiClient => {
  const turns = createTurns();
  const headers: Headers = {
    ...extraHeaders,
    'Cache-Control': `public, max-age=${CACHED_SECONDS}`,
    'X-BUILD-NUMBER': versionName(),
    'X-QDX-PLATFORM': 'APP',
    'X-CLIENT-NAME': APP_TYPE,
    'X-CLIENT-OS': isIos() ? 'ios' : 'android',
  };

  /** The session whose end the app has told last. */
  let endedToken: string | undefined;
  /** Until then a cache may hold what was answered before the last change, also after a restart. */
  let outdatedUntil = 0;
  const outdate = (): void => {
    outdatedUntil = Date.now() + CACHED_SECONDS * 1000;
    keyValueStorage.setValue(OUTDATED_UNTIL, String(outdatedUntil)).catch(() => {});
  };
  keyValueStorage
    .getValue(OUTDATED_UNTIL)
    .then((stored) => {
      outdatedUntil = Math.max(outdatedUntil, Number(stored ?? 0));
    })
    .catch(() => {});

  const exchange = async <Payload>({
    path,
    fresh,
    ...question
  }: Sending): Promise<ApiResponse<Payload>> => {
    const isCacheOutdated = question.method === 'get' && Date.now() < outdatedUntil;
    const sent =
      fresh || isCacheOutdated ? { ...headers, 'Cache-Control': 'no-cache' } : { ...headers };
    const url = `${baseURL}/${path.replace(/^\//, '')}`;
    const timeoutMs = carriesFiles(question.body) ? TIMEOUT_WITH_FILES_MS : TIMEOUT_MS;
    return readableReply(await ask<Payload>({ ...question, url, headers: sent }, timeoutMs));
  };

  const sendNow = async <Payload>(sending: Sending): Promise<ApiResponse<Payload>> => {
    const token = headers[TOKEN];
    const { method, changes = method !== 'get' } = sending;
    if (changes) outdate();
    const reply = await exchange<Payload>(sending);
    if (changes) outdate();
    // A late answer to an earlier session says nothing about the one that followed it.
    if (token && token === headers[TOKEN] && !sending.unmonitored) {
      try {
        monitor?.(reply);
      } catch (error) {
        // The caller gets the reply all the same.
        reportError(error);
      }
    }
    // A change of number replaces the token, and ends no session.
    const isEnded = token && [headers[TOKEN], endedToken].includes(token) && !sending.unmonitored;
    return isEnded && reply.status === UNAUTHORISED ? { ...reply, endsSession: true } : reply;
  };

  const send = <Payload>(sending: Sending): Promise<ApiResponse<Payload>> =>
    turns.awaited(() => sendNow<Payload>(sending));

  return {
    headers,
    setToken: (token) => {
      headers[TOKEN] = token;
    },
    removeToken: () => {
      endedToken = headers[TOKEN] ?? endedToken;
      delete headers[TOKEN];
      outdate();
    },
    getToken: () => headers[TOKEN],
    whenIdle: turns.whenIdle,
    get: (path, query, options) => send({ ...options, method: 'get', path, query }),
    delete: (path, query) => send({ method: 'delete', path, query }),
    post: (path, body, options) => send({ ...options, method: 'post', path, body }),
    put: (path, body) => send({ method: 'put', path, body }),
  };
};
