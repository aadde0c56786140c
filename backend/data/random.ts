/** Repeatable chance: the same seed gives the same choices on every machine. */
export interface Random {
  /** From 0 up to, but without, 1. */
  readonly next: () => number;
  /** A whole number, both ends included. */
  readonly int: (from: number, to: number) => number;
  readonly chance: (share: number) => boolean;
  readonly pick: <const C extends readonly [unknown, ...unknown[]]>(choices: C) => C[number];
}

export const createRandom = (seed: number): Random => {
  let state = seed >>> 0;
  const next = () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
  return {
    next,
    int: (from, to) => from + Math.floor(next() * (to - from + 1)),
    chance: (share) => next() < share,
    pick: (choices) => choices[Math.floor(next() * choices.length)] ?? choices[0],
  };
};

/** Chance for what a record holds beyond its list row. */
export const randomOf = (id: string): Random => createRandom(Number.parseInt(id.slice(1), 16));

/** Small amounts are as common as large ones, as in real notices. */
export const amountBetween = (random: Random, low: number, high: number): number => {
  const amount = low * (high / low) ** random.next();
  const step = random.chance(0.5) ? 10 ** Math.max(2, Math.floor(Math.log10(amount)) - 1) : 1;
  return Math.round(amount / step) * step;
};

/** An id that looks like no counter; different numbers give different ids. */
export const idOf = (prefix: string, number: number): string =>
  prefix + (Math.imul(number + 1, 0x9e3779b1) >>> 0).toString(16).padStart(8, '0');
