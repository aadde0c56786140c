import type { ApiResponse } from './reply';

type Ask<Payload> = () => Promise<ApiResponse<Payload>>;
/** Gives nothing where the server doesn't hold it. */
type Find<Payload> = () => Promise<ApiResponse<Payload> | undefined>;

/**
 * Whether the reply tells what became of the request. A connection or a gateway that failed on the
 * way doesn't.
 */
const isAnswer = ({ ok, status = 0, data }: ApiResponse): boolean =>
  data?.success === false || (ok ? data?.data !== undefined : status >= 400 && status < 500);

/**
 * Keeps things from being made twice when the answer to a request was lost and the user asks again.
 * The next request for the same looks first what the server holds, and answers with that.
 *
 *     const once = createOnce<Contacts>();
 *     ask: once(`contact ${name}`, { ask: () => api.saveContact(name), find: () => findContact(name) })
 */
export const createOnce = <Payload>() => {
  /** How to find what was asked for without an answer. */
  const unanswered = new Map<string, Find<Payload>>();
  return (
    what: string,
    { ask, find }: { readonly ask: Ask<Payload>; readonly find: Find<Payload> },
  ): Ask<Payload> => {
    const make = async () => {
      unanswered.set(what, find);
      const reply = await ask();
      if (isAnswer(reply)) unanswered.delete(what);
      return reply;
    };
    return async () => {
      const look = unanswered.get(what);
      if (!look) return make();
      const found = await look();
      if (found?.ok) unanswered.delete(what);
      return found ?? make();
    };
  };
};

/** For finding something in what the server answers with, which is then the answer itself. */
export const ifHeld = async <Payload>(
  asked: Promise<ApiResponse<Payload>>,
  isThere: (payload: Payload | undefined) => boolean,
): Promise<ApiResponse<Payload> | undefined> => {
  const reply = await asked;
  return reply.ok && !isThere(reply.data?.data) ? undefined : reply;
};
