/**
 * Maps whose keys are texts typed by people or sent by others. Such a key may be "__proto__" or
 * "constructor", so they are read and written through these functions only.
 */
export type TextMap<V> = { readonly [key: string]: V };

export const isRecord = (value: unknown): value is TextMap<unknown> => {
  if (typeof value !== 'object' || value === null) return false;
  const prototype: unknown = Object.getPrototypeOf(value);
  return prototype === Object.prototype || prototype === null;
};

/** The value under a key of the map's own; never an inherited one. */
export const ownValue = <V>(map: TextMap<V> | null | undefined, key: string): V | undefined =>
  map && Object.hasOwn(map, key) ? map[key] : undefined;

/** `Object.fromEntries` keeps "__proto__" as an ordinary key. */
export const mapOf = <V>(entries: Iterable<readonly [string, V]>): TextMap<V> =>
  Object.fromEntries(entries);

export const withValue = <V>(map: TextMap<V>, key: string, value: V): TextMap<V> =>
  ownValue(map, key) === value && Object.hasOwn(map, key)
    ? map
    : mapOf([...Object.entries(map), [key, value]]);

export const withoutKeys = <V>(map: TextMap<V>, keys: readonly string[]): TextMap<V> =>
  keys.some((key) => Object.hasOwn(map, key))
    ? mapOf(Object.entries(map).filter(([key]) => !keys.includes(key)))
    : map;

export const isEmptyRecord = (value: object | null | undefined): boolean =>
  !value || Object.keys(value).length === 0;

type DeepPartial<T> = T extends readonly unknown[]
  ? T
  : T extends object
    ? { readonly [K in keyof T]?: DeepPartial<T[K]> }
    : T;

const mergeRecords = (old: TextMap<unknown>, patch: TextMap<unknown>): TextMap<unknown> => {
  let entries: Map<string, unknown> | undefined;
  for (const key of Object.keys(patch)) {
    const before = ownValue(old, key);
    const given = patch[key];
    const after = isRecord(before) && isRecord(given) ? mergeRecords(before, given) : given;
    if (after === before && Object.hasOwn(old, key)) continue;
    entries ??= new Map(Object.entries(old));
    entries.set(key, after);
  }
  return entries ? mapOf(entries) : old;
};

/**
 * Merges maps key by key, all the way down; lists and plain values replace what stood there.
 * What the patch doesn't change keeps its identity, so selectors and rows see no change.
 */
export const mergeDeep = <T extends object>(old: T, patch: DeepPartial<T>): T =>
  mergeRecords(old as TextMap<unknown>, patch as TextMap<unknown>) as T;
