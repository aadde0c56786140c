import { type ApiResponse, withPayload } from './reply';

interface Request<Wish, Held, Payload> {
  /** What the server holds of earlier wishes that it hasn't answered; nothing if none arrived. */
  readonly find: (lost: readonly Wish[]) => Promise<ApiResponse<Held>>;
  /** Goes on with what was found. What is wanted may have changed since. */
  readonly ask: (held?: Held) => Promise<ApiResponse<Payload>>;
}

const isRefusal = ({ ok, status = 0, data }: ApiResponse): boolean =>
  data?.success === false || (!ok && status >= 400 && status < 500);

/** A connection or a gateway that failed on the way leaves open what became of the request. */
const isGranted = (reply: ApiResponse): boolean =>
  reply.ok && !isRefusal(reply) && reply.data?.data !== undefined;

/**
 * Keeps things from being made twice when the answer to a request was lost and the user asks again.
 * The next request for the same looks first what the server holds, and changes that.
 *
 *     const once = createOnce<Contact>((one, other) => one.name === other.name);
 *     ask: once(contact, {
 *       find: (lost) => findContact(lost),
 *       ask: (held) => api.saveContact({ ...contact, id: held?.id }),
 *     })
 */
export const createOnce = <Wish>(isSame: (one: Wish, other: Wish) => boolean) => {
  let unanswered: readonly Wish[] = [];
  return <Held, Payload>(wish: Wish, { find, ask }: Request<Wish, Held, Payload>) =>
    async (): Promise<ApiResponse<Payload>> => {
      const lost = unanswered.filter((one) => isSame(one, wish));
      const found = lost.length > 0 ? await find(lost) : undefined;
      if (found && !found.ok) return withPayload(found);
      unanswered = [...unanswered, wish];
      const reply = await ask(found?.data?.data);
      const settled = isGranted(reply) ? [...lost, wish] : isRefusal(reply) ? [wish] : [];
      unanswered = unanswered.filter((one) => !settled.includes(one));
      return reply;
    };
};

/** For what the server holds as it is wanted already. */
export const asHeld = async <Payload>(data: Payload): Promise<ApiResponse<Payload>> => ({
  ok: true,
  data: { success: true, data },
});
