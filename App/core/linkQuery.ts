import { isRecord, mapOf, ownValue, type TextMap } from './textMap';

/** The query of a link: its filters by key, and every other field as text. */
export type LinkQuery = TextMap<string | TextMap<string> | undefined> & {
  readonly filter: TextMap<string>;
};

/** Links are written by people and other programs; a broken escape stays as it stands. */
export const decodePart = (text: string): string => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

const withoutFrame = (query: string): string => query.replace(/^\?/, '').split('#', 1)[0] ?? '';

/** Cuts at the first separator; the rest is undefined where there is none. */
const cut = (text: string, separator: string): [string, string | undefined] => {
  const at = text.indexOf(separator);
  return at < 0 ? [text, undefined] : [text.slice(0, at), text.slice(at + 1)];
};

/**
 * Old links hold their values encoded twice, and so the "|" between two of them. What else is still
 * encoded in a value is read with it.
 */
const decodeValues = (raw: string): string => {
  const text = decodePart(raw);
  return /^[\w.!~*'()%-]+$/.test(text) ? text.replace(/%7C/gi, '|') : text;
};

/** "KEYWORD:roads" as an entry of a map. The separator may be encoded itself. */
const readPair = (raw: string): readonly [string, string] => {
  const [name, value] = cut(raw, ':');
  if (value !== undefined) return [decodePart(name), decodeValues(value)];
  const [decodedName, decodedValue = ''] = cut(decodePart(raw), ':');
  return [decodedName, decodedValue];
};

/**
 * Reads a link's query. "filter" fields make a map, and so does any other field that comes
 * more than once. Some senders encode the query as a whole.
 */
export const makeQueryFilter = (query: string): LinkQuery => {
  const framed = withoutFrame(query);
  const text = framed.includes('=') ? framed : withoutFrame(decodePart(framed));
  const fields = new Map<string, (string | undefined)[]>();
  for (const part of text.split('&').filter(Boolean)) {
    const [name, value] = cut(part, '=');
    const key = decodePart(name);
    const values = fields.get(key);
    if (values) values.push(value);
    else fields.set(key, [value]);
  }
  const readMap = (values: readonly (string | undefined)[] = []): TextMap<string> =>
    mapOf(values.flatMap((value) => (value ? [readPair(value)] : [])));
  const filter = readMap(fields.get('filter'));
  fields.delete('filter');
  const others = mapOf(
    [...fields].map(
      ([key, values]) =>
        [key, values.length > 1 ? readMap(values) : values[0] && decodePart(values[0])] as const,
    ),
  );
  return Object.assign(others, { filter });
};

type LinkValue = string | readonly string[] | TextMap<string>;

const valueText = (value: LinkValue): string => {
  if (typeof value === 'string') return value;
  return isRecord(value)
    ? Object.keys(value)
        .map((key) => `${ownValue(value, key)}|`)
        .join('')
    : Object.values(value).join('|');
};

/** Writes filters as the fields that `makeQueryFilter` reads. */
export const makeFilterString = (filters: TextMap<LinkValue>): string =>
  Object.entries(filters)
    .filter(([key, value]) => key !== 'sort' && value !== '')
    .map(
      ([key, value]) =>
        `&filter=${encodeURIComponent(key)}:${encodeURIComponent(valueText(value))}`,
    )
    .join('');
