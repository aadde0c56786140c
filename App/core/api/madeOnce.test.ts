/*
 * Plays a server that adds a name each time it is asked, and loses or replaces its answers on the
 * way back. Each `open()` has its own list and its own memory of unanswered wishes, so the rounds
 * of a loop don't touch each other. `made` shows how often the server really acted, whatever the
 * caller was told.
 */
import { createOnce, ifHeld } from './madeOnce';
import type { ApiResponse } from './reply';

/**
 * Without a status nobody knows whether the request arrived, while the 400 below says plainly that
 * nothing was made.
 */
const LOST: ApiResponse<string[]> = { ok: false, data: { errorMessage: 'No network' } };
const REFUSED: ApiResponse<string[]> = { ok: false, status: 400, data: { errorMessage: 'No' } };

/** A server that makes something whenever it is asked to. */
const open = () => {
  const made: string[] = [];
  // Hands out a copy, so a reply given earlier doesn't grow with later names.
  const all = (): ApiResponse<string[]> => ({ ok: true, data: { success: true, data: [...made] } });
  const once = createOnce<string[]>();
  const server = { look: all };
  /** On the way back the answer may be replaced by another one. */
  const press = (name: string, { arrives = true, reply = all } = {}) =>
    once(name, {
      ask: async () => {
        // With `arrives` false the server does nothing, yet the caller still gets the reply.
        if (arrives) made.push(name);
        return reply();
      },
      // `server.look` is read at the time of the call, so a test can break and mend it between
      // presses.
      find: () => ifHeld(Promise.resolve(server.look()), (held) => Boolean(held?.includes(name))),
    })();
  return { made, press, server };
};

test('what was made although its answer was lost is found by the next press', async () => {
  for (const reply of [
    () => LOST,
    () => ({ ...LOST, status: 502 }),
    // Cut off on the way, or without what was asked for.
    () => ({ ...LOST, status: 200 }),
    () => ({ ok: true, data: { success: true } }),
  ]) {
    const { made, press } = open();
    await press('Asha', { reply });
    // The name must come from the look at the server: `made` still has one entry.
    expect(await press('Asha')).toMatchObject({ ok: true, data: { data: ['Asha'] } });
    expect(made).toEqual(['Asha']);
    // Who asks once more wants another one.
    await press('Asha');
    expect(made).toEqual(['Asha', 'Asha']);
  }
});

test('what never arrived, or was refused, is asked for again', async () => {
  for (const reply of [() => LOST, () => REFUSED]) {
    const { made, press } = open();
    await press('Asha', { arrives: false, reply });
    expect((await press('Asha')).ok).toBe(true);
    expect(made).toEqual(['Asha']);
  }
});

test('nothing is asked for again until the server can tell what it holds', async () => {
  const { made, press, server } = open();
  const { look } = server;
  await press('Asha', { reply: () => LOST });
  server.look = () => LOST;
  // The failed look itself is handed back, and no second request goes out.
  expect(await press('Asha')).toBe(LOST);
  server.look = look;
  expect((await press('Asha')).ok).toBe(true);
  expect(made).toEqual(['Asha']);
});
