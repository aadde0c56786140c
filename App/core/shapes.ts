import { decoded } from './decoded';
import { isRecord, mapOf, ownValue, type TextMap } from './textMap';

/**
 * Brings a value from outside into its declared shape. What fits comes back as the same object,
 * the rest as what can be made of it; what means nothing is left out.
 */
export type Shape<T> = (value: unknown) => T | undefined;

/** The type of the values that a shape gives. */
export type Shaped<S> = S extends Shape<infer T> ? T : never;

export const text: Shape<string> = (value) => {
  if (typeof value === 'string') return value;
  return typeof value === 'number' ? String(value) : undefined;
};

/** A text that is only read, and never sent back as it came. */
export const shownText: Shape<string> = (value) => {
  const given = text(value);
  return given && decoded(given);
};

/** A name as people read it: source texts break their lines anywhere. */
export const shownName: Shape<string> = (value) => shownText(value)?.replace(/\s+/g, ' ').trim();

/** An empty id names nothing. */
export const id: Shape<string> = (value) => text(value) || undefined;

export const number: Shape<number> = (value) => {
  const read = typeof value === 'string' && value.trim() ? Number(value) : value;
  return typeof read === 'number' && Number.isFinite(read) ? read : undefined;
};

/** In epoch milliseconds. Servers write 0 where there is none. */
export const date: Shape<number> = (value) => number(value) || undefined;

export const flag: Shape<boolean> = (value) => (typeof value === 'boolean' ? value : undefined);

export const numberOrText: Shape<number | string> = (value) =>
  typeof value === 'string' ? value : number(value);

/** Whatever was sent, for a value that is only compared. */
export const anything: Shape<unknown> = (value) => value;

/** One of the texts that the app knows; others may follow with a later server. */
export const oneOf =
  <const Name extends string>(names: readonly Name[]): Shape<Name> =>
  (value) =>
    names.find((name) => name === value);

/** A single value stands for a list of one; items that mean nothing are dropped. */
export const listOf =
  <T>(item: Shape<T>): Shape<readonly T[]> =>
  (value) => {
    if (!Array.isArray(value)) {
      const only = item(value);
      return only === undefined ? undefined : [only];
    }
    const items: T[] = [];
    for (const given of value) {
      const read = item(given);
      if (read !== undefined) items.push(read);
    }
    const isKept =
      items.length === value.length && items.every((read, index) => read === value[index]);
    return isKept ? value : items;
  };

const texts = listOf(text);

/** Of several items that mean the same, only the first. */
export const withoutRepeats = <T>(
  items: readonly T[],
  meaningOf: (item: T) => string,
): readonly T[] => {
  const once = new Map<string, T>();
  for (const item of items) {
    const meaning = meaningOf(item);
    if (!once.has(meaning)) once.set(meaning, item);
  }
  return once.size < items.length ? [...once.values()] : items;
};

const eachOnce =
  (meaningOf: (text: string) => string): Shape<readonly string[]> =>
  (value) => {
    const given = texts(value);
    return given && withoutRepeats(given, meaningOf);
  };

/** What somebody chose or may choose: each once, however often and in whatever capitals it was sent. */
export const choices = eachOnce((text) => text.toLowerCase());

/** Words that somebody typed: each once, but "IT" isn't "it". */
export const words = eachOnce((text) => text);

/** The entries that differ from their shapes are mended; the record is copied only for those. */
const mend = (
  record: TextMap<unknown>,
  shapeOf: (key: string) => Shape<unknown> | undefined,
): TextMap<unknown> => {
  let mended: Map<string, unknown> | undefined;
  for (const key of Object.keys(record)) {
    const given = record[key];
    const shape = shapeOf(key);
    const read = shape ? shape(given) : given;
    if (read === given) continue;
    mended ??= new Map(Object.entries(record));
    if (read === undefined) mended.delete(key);
    else mended.set(key, read);
  }
  return mended ? mapOf(mended) : record;
};

/** Some keys may have a stricter shape than the others. */
export const mapTo =
  <T>(value: Shape<T>, stricter: TextMap<Shape<T>> = {}): Shape<TextMap<T>> =>
  (map) =>
    isRecord(map)
      ? (mend(map, (key) => ownValue(stricter, key) ?? value) as TextMap<T>)
      : undefined;

type Fields = { readonly [name: string]: Shape<unknown> };
/** A record of which any declared field may be missing. */
export type FieldsOf<F extends Fields> = { readonly [Name in keyof F]?: Shaped<F[Name]> };

/** Fields that aren't declared stay as they came. */
export const recordOf = <F extends Fields>(fields: F): Shape<FieldsOf<F>> => {
  const shapes = new Map<string, Shape<unknown>>(Object.entries(fields));
  return (record) =>
    // Every declared field has just been given its declared type.
    isRecord(record) ? (mend(record, (key) => shapes.get(key)) as FieldsOf<F>) : undefined;
};
