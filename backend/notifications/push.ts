import type { TextMap } from '../../App/core/textMap';
import type { Account } from '../accounts/account';
import type { Accounts } from '../accounts/accounts';

/** A message as the push service hands it to the app. */
type PushPayload = TextMap<unknown>;

type Hear = (message: PushPayload) => void;

/** Stands in for the push service: its messages reach the apps that are open. */
export const createPush = (accounts: Accounts) => {
  /** The session in which each phone told its address. */
  const sessions = new Map<string, string>();
  const open = new Map<Hear, string>();

  const ownerOf = (address: string): Account | undefined =>
    accounts.accountOf(sessions.get(address) ?? '');

  return {
    ownerOf,
    register: (address: string, session: string): void => {
      sessions.set(address, session);
    },
    /** Gives the step that ends it. */
    listen: (address: string, hear: Hear): (() => void) => {
      open.set(hear, address);
      return () => open.delete(hear);
    },
    /** Sends to one account, or to everybody who is signed in. Answers how many apps hear it. */
    send: (message: PushPayload, to?: Account): number => {
      const reached = [...open].filter(([, address]) => {
        const owner = ownerOf(address);
        return owner && (!to || owner === to);
      });
      for (const [hear] of reached) hear(message);
      return reached.length;
    },
  };
};

export type Push = ReturnType<typeof createPush>;
