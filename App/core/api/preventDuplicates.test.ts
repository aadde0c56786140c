/*
 * Plays a server that keeps people by id, a user who presses save, and a connection that may lose
 * either the request or its answer. `made` is what the server holds and `seen` what the user has
 * been shown of it. The tests check when another press for the same name has to change the earlier
 * record and when it has to make a new one, which `names()` then shows in the server's order.
 */
import { processSlots } from '../store/processSlots';
import { preventDuplicates } from './preventDuplicates';
import { type ApiResponse, withPayload } from './reply';

interface Person {
  readonly name: string;
  readonly town?: string;
}
type Held = Person & { readonly id: number };

const LOST: ApiResponse<Held> = { ok: false, data: { errorMessage: 'No network' } };
const REFUSED: ApiResponse<Held> = { ok: false, status: 400, data: { errorMessage: 'No' } };
/**
 * The payload only makes the reply complete; `find` replaces it with the people that match.
 */
const GRANTED: ApiResponse<Held> = { ok: true, data: { success: true, data: { id: 0, name: '' } } };

/** A server that makes a new person whenever it isn't told which one is meant. */
const open = () => {
  let made: readonly Held[] = [];
  let seen: readonly Held[] = [];
  const once = preventDuplicates<Person, Held>({
    // Only the name counts, so Asha in Pune and Asha in Goa are the same wish with a changed
    // detail.
    isSame: (one, other) => one.name === other.name,
    isSeen: ({ id }) => seen.some((one) => one.id === id),
  });
  const server = { look: GRANTED };
  /** On the way back the answer may be replaced by another one. */
  const press = (person: Person, { arrives = true, reply = GRANTED } = {}) =>
    once(person, {
      // Looks for each lost wish exactly as it was sent, town included, since any of those
      // versions may be the one that arrived.
      find: async (lost) =>
        withPayload(
          server.look,
          made.filter((held) =>
            lost.some(({ name, town }) => name === held.name && town === held.town),
          ),
        ),
      ask: async (held) => {
        // A given id changes that person, otherwise a new one is made. Nobody is ever removed for
        // good, so the length is a free id: after 0 and 1 comes 2.
        const id = held?.id ?? made.length;
        // A changed person moves to the end, which is why Ravi comes before Asha in the lists
        // below although he was made later.
        if (arrives) made = [...made.filter((one) => one.id !== id), { ...person, id }];
        return reply;
      },
    })();
  const names = () => made.map(({ name, town }) => [name, town].filter(Boolean).join(' in '));
  const look = () => {
    // `made` is replaced and never altered in place, so this keeps the state of the moment, and
    // later people count as unseen.
    seen = made;
  };
  return { names, press, look, server };
};

test('what was made although its answer was lost is changed by the next press', async () => {
  for (const reply of [
    LOST,
    { ...LOST, status: 502 },
    // Cut off on the way, or without what was asked for.
    { ...LOST, status: 200 },
    { ok: true, data: { success: true } },
  ]) {
    const { names, press } = open();
    await press({ name: 'Asha' }, { reply });
    // Somebody else has nothing to do with it.
    await press({ name: 'Ravi' });
    await press({ name: 'Asha', town: 'Pune' }, { reply });
    // This refusal settles only its own press. The record left by the lost answers is still open,
    // so the next press turns Pune into Goa and makes no third person.
    await press({ name: 'Asha', town: '?' }, { arrives: false, reply: REFUSED });
    expect((await press({ name: 'Asha', town: 'Goa' })).ok).toBe(true);
    expect(names()).toEqual(['Ravi', 'Asha in Goa']);
    // A user who asks once more wants another one.
    await press({ name: 'Asha' });
    expect(names()).toEqual(['Ravi', 'Asha in Goa', 'Asha']);
  }
});

test('what the user has seen meanwhile is left alone: who asks again wants another one', async () => {
  const { names, press, look } = open();
  await press({ name: 'Asha' }, { reply: LOST });
  // Asha with id 0 is now seen, so the next press makes id 1 in Pune. Its answer is lost too, and
  // the last press changes that one to Goa.
  look();
  await press({ name: 'Asha', town: 'Pune' }, { reply: LOST });
  await press({ name: 'Asha', town: 'Goa' });
  expect(names()).toEqual(['Asha', 'Asha in Goa']);
});

test('another account makes its own, and nothing that was still being looked up', async () => {
  const { names, press } = open();
  const getState = jest.fn().mockReturnValue({ login: { account: { accountId: 'A' } } });
  processSlots.store = { getState, dispatch: jest.fn() };
  await press({ name: 'Asha' }, { reply: LOST });
  // Not awaited, so the account changes from A to B while the server is still being asked what it
  // holds. The press must then fail without sending Pune.
  const late = press({ name: 'Asha', town: 'Pune' });
  getState.mockReturnValue({ login: { account: { accountId: 'B' } } });
  expect((await late).ok).toBe(false);
  await press({ name: 'Asha', town: 'Goa' });
  expect(names()).toEqual(['Asha', 'Asha in Goa']);
  // The store is shared beyond this test, so it is taken away again for the tests that run without
  // an account.
  processSlots.store = undefined;
});

test('what never arrived, or was refused, is asked for again', async () => {
  for (const reply of [LOST, REFUSED]) {
    const { names, press } = open();
    await press({ name: 'Asha' }, { arrives: false, reply });
    expect((await press({ name: 'Asha' })).ok).toBe(true);
    expect(names()).toEqual(['Asha']);
  }
});

test('nothing is asked for again until the server can tell what it holds', async () => {
  const { names, press, server } = open();
  await press({ name: 'Asha' }, { reply: LOST });
  server.look = LOST;
  expect(await press({ name: 'Asha', town: 'Goa' })).toMatchObject(LOST);
  // Goa must not have been sent: without knowing what the server holds, the press could have made
  // a second Asha.
  expect(names()).toEqual(['Asha']);
  server.look = GRANTED;
  await press({ name: 'Asha', town: 'Goa' });
  expect(names()).toEqual(['Asha in Goa']);
});
