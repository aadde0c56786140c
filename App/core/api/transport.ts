import { formBody } from '../../platform/services/formBody';
import { isRecord, mapOf } from '../textMap';
import type { ApiResponse, ReplyBody } from './reply';

type Query = { readonly [name: string]: unknown };

export interface Question {
  readonly method: 'get' | 'delete' | 'post' | 'put';
  readonly url: string;
  readonly query?: Query;
  readonly headers: { readonly [name: string]: string };
  readonly body?: object;
}

const withQuery = (url: string, query: Query = {}): string => {
  const pairs = Object.entries(query).flatMap(([name, value]) =>
    value === undefined || value === null
      ? []
      : [`${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`],
  );
  return pairs.length ? `${url}${url.includes('?') ? '&' : '?'}${pairs.join('&')}` : url;
};

/** A server may write null for what it leaves out elsewhere. In lists null keeps its place. */
const withoutNulls = (_: string, value: unknown): unknown =>
  isRecord(value) && Object.values(value).includes(null)
    ? mapOf(Object.entries(value).filter(([, field]) => field !== null))
    : value;

/** Half a character as JSON writes it. The group takes what isn't one: a backslash, a whole character. */
const HALVES = /(\\\\|\\ud[89ab]..\\ud[c-f]..)|\\ud[89a-f]../gi;

/** Servers cut names anywhere, and no address can hold half a character. */
const withoutHalves = (json: string): string =>
  json.replace(HALVES, (_, whole?: string) => whole ?? '\\ufffd');

/** The caller knows what the backend sends; what isn't that is told apart later. */
export const readJson = <Payload>(text: string): ReplyBody<Payload> | undefined => {
  try {
    return JSON.parse(withoutHalves(text), withoutNulls);
  } catch {
    return undefined;
  }
};

/** A form brings its own type, with the boundary between its parts. */
const bodyOf = ({ body, headers }: Question): Pick<RequestInit, 'body' | 'headers'> => {
  if (body === undefined) return { headers: { ...headers } };
  return body instanceof FormData
    ? { body: formBody(body), headers: { ...headers } }
    : { body: JSON.stringify(body), headers: { ...headers, 'Content-Type': 'application/json' } };
};

const exchange = async <Payload>(
  question: Question,
  signal: AbortSignal,
): Promise<ApiResponse<Payload>> => {
  const reply = await fetch(withQuery(question.url, question.query), {
    method: question.method.toUpperCase(),
    signal,
    ...bodyOf(question),
  });
  const data = readJson<Payload>(await reply.text());
  return { ok: reply.ok, status: reply.status, data };
};

/** Sends one request with what every platform has; whatever goes wrong on the way is an answer. */
export const ask = async <Payload>(
  question: Question,
  timeoutMs: number,
): Promise<ApiResponse<Payload>> => {
  const patience = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  // iPhones never end the reading of a body whose connection broke, aborted or not.
  const timeout = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      patience.abort();
      reject(new Error('No whole answer in time'));
    }, timeoutMs);
  });
  try {
    return await Promise.race([exchange<Payload>(question, patience.signal), timeout]);
  } catch {
    return { ok: false, problem: patience.signal.aborted ? 'TIMEOUT_ERROR' : 'NETWORK_ERROR' };
  } finally {
    clearTimeout(timer);
  }
};
