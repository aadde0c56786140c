import type { Context } from 'hono';
import { HTTPException } from 'hono/http-exception';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import type { ReplyBody } from '../App/core/api/reply';
import { isRecord, mapOf, type TextMap } from '../App/core/textMap';

/** Ends a request with a status and a message for the user. */
export const refuse = (status: 400 | 401 | 404, message: string): never => {
  throw new HTTPException(status, { message });
};

/**
 * What a record lacks is null in some records and left out in others, as with servers whose parts
 * were written apart.
 */
const mixedAbsence = () => {
  let records = 0;
  return (_: string, value: unknown): unknown => {
    if (!isRecord(value)) return value;
    records += 1;
    return records % 2 === 0
      ? value
      : mapOf(Object.entries(value).map(([name, field]) => [name, field ?? null]));
  };
};

/** Writes the reply's outer shape, which is the same for every endpoint. */
export const reply = (c: Context, body: ReplyBody, status: ContentfulStatusCode = 200) =>
  c.body(JSON.stringify({ errorMessage: undefined, ...body }, mixedAbsence()), status, {
    'Content-Type': 'application/json',
  });

export const succeed = (c: Context, data: unknown): Response => reply(c, { success: true, data });

/** The body, which may be any JSON; undefined when the request has none. */
export const readJson = async (c: Context): Promise<unknown> => {
  const text = await c.req.text();
  if (text === '') return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return refuse(400, 'The body must be JSON.');
  }
};

export const readBody = async (c: Context): Promise<TextMap<unknown>> => {
  const body = await readJson(c);
  return isRecord(body) ? body : refuse(400, 'The body must be a JSON object.');
};

/** A whole number from a query or a body; the fallback when it is left out. */
export const wholeNumber = (name: string, value: unknown, fallback: number): number => {
  if (value === undefined || value === null || value === '') return fallback;
  const number = Number(value);
  return Number.isInteger(number) && number >= 0
    ? number
    : refuse(400, `"${name}" must be a whole number.`);
};

export const textList = (name: string, value: unknown): readonly string[] =>
  Array.isArray(value) && value.every((text) => typeof text === 'string')
    ? value
    : refuse(400, `"${name}" must be a list of texts.`);

/** A page without rows has none instead of an empty list. */
export const contentOf = <T>(rows: readonly T[]): readonly T[] | null =>
  rows.length ? rows : null;

export const pageOf = <T>(all: readonly T[], number: number, size: number) => {
  const content = all.slice(number * size, (number + 1) * size);
  const totalPages = Math.ceil(all.length / size);
  return {
    content: contentOf(content),
    first: number === 0,
    last: number + 1 >= totalPages,
    number,
    numberOfElements: content.length,
    size,
    totalElements: all.length,
    totalPages,
  };
};
