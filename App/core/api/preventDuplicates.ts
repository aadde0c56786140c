import { memoryOwner } from '../store/processSlots';
import { type ApiResponse, isRefusal, withPayload } from './reply';

interface Rules<Wish, Held> {
  /** The user still asks for the same; what is wanted of it may have changed. */
  readonly isSame: (one: Wish, other: Wish) => boolean;
  /**
   * The user has seen it since. It is theirs then, and no longer what they are asking for: who goes
   * on asking wants another one.
   */
  readonly isSeen: (held: Held) => boolean;
}

interface Request<Wish, Held, Payload> {
  /** All that the server holds of earlier wishes that it hasn't answered. */
  readonly find: (lost: readonly Wish[]) => Promise<ApiResponse<readonly Held[]>>;
  /** Goes on with what was found. */
  readonly ask: (held?: Held) => Promise<ApiResponse<Payload>>;
}

/** A connection or a gateway that failed on the way leaves open what became of the request. */
const isGranted = (reply: ApiResponse): boolean =>
  reply.ok && !isRefusal(reply) && reply.data?.data !== undefined;

/**
 * Keeps things from being made twice when the answer to a request was lost and the user asks again.
 * The next request for the same looks first what the server holds, and changes that, unless the
 * user has seen it.
 *
 *     const once = preventDuplicates<Contact, Contact>({
 *       isSame: (one, other) => one.name === other.name,
 *       isSeen: ({ id }) => isListed(id),
 *     });
 *     ask: once(contact, {
 *       find: (lost) => findContacts(lost),
 *       ask: (held) => api.saveContact({ ...contact, id: held?.id }),
 *     })
 */
export const preventDuplicates = <Wish, Held>({ isSame, isSeen }: Rules<Wish, Held>) => {
  let unanswered: readonly { readonly wish: Wish; readonly owner?: number | string }[] = [];
  return <Payload>(wish: Wish, { find, ask }: Request<Wish, Held, Payload>) =>
    async (): Promise<ApiResponse<Payload>> => {
      const asked = { wish, owner: memoryOwner() };
      const lost = unanswered.filter((one) => one.owner === asked.owner && isSame(one.wish, wish));
      const found = lost.length > 0 ? await find(lost.map((one) => one.wish)) : undefined;
      if (found && !found.ok) return withPayload(found);
      // What one person wished for is never sent for the next one.
      if (memoryOwner() !== asked.owner) return { ok: false };
      unanswered = [...unanswered, asked];
      const reply = await ask(found?.data?.data?.find((held) => !isSeen(held)));
      const settled = isGranted(reply) ? [...lost, asked] : isRefusal(reply) ? [asked] : [];
      unanswered = unanswered.filter((one) => !settled.includes(one));
      return reply;
    };
};

/** For what the server holds as it is wanted already. */
export const asHeld = async <Payload>(data: Payload): Promise<ApiResponse<Payload>> => ({
  ok: true,
  data: { success: true, data },
});

/** For what the server need not be asked. */
export const asRefused = async <Payload>(errorMessage: string): Promise<ApiResponse<Payload>> => ({
  ok: false,
  data: { success: false, errorMessage },
});
