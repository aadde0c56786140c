/** The query of an address: signatures, one-time passwords and whatever else was asked with. */
const QUERY = /\?[^\s"'<>]+/g;
/** Blanks stand only in a number that begins with its dialling code; a date has them, too. */
const PHONE_NUMBER = /(?<!\w)(?:(?:\+|%2B)?\d{7,15}|\+\d[\d -]{6,18}\d)(?!\w)/gi;
/** Where an iPhone notes the query beside the address. */
const QUERY_FIELDS = ['http.query', 'http.fragment'];
/** A report is less deep; a value that holds itself would have no end. */
const DEEPEST = 8;

const withoutSecrets = (value: unknown, depth = 0): unknown => {
  if (typeof value === 'string') return value.replace(QUERY, '').replace(PHONE_NUMBER, '(number)');
  if (value instanceof Error) return withoutSecrets(String(value));
  if (typeof value !== 'object' || value === null) return value;
  if (depth === DEEPEST) return undefined;
  if (Array.isArray(value)) return value.map((part) => withoutSecrets(part, depth + 1));
  if (Object.getPrototypeOf(value) !== Object.prototype) return undefined;
  return Object.fromEntries(
    Object.entries(value)
      .filter(([name]) => !QUERY_FIELDS.includes(name))
      .map(([name, part]) => [name, withoutSecrets(part, depth + 1)]),
  );
};

const cleanFields = <Whole extends object>(
  whole: Whole,
  fields: readonly (keyof Whole)[],
): Whole => {
  const cleaned = { ...whole };
  for (const field of fields) {
    // Only texts change, and what no report could hold.
    if (whole[field]) cleaned[field] = withoutSecrets(whole[field]) as Whole[typeof field];
  }
  return cleaned;
};

interface Breadcrumb {
  category?: string;
  message?: string;
  data?: { [name: string]: unknown };
}

interface Report {
  message?: string;
  transaction?: string;
  request?: object;
  exception?: object;
  breadcrumbs?: object[];
  extra?: object;
  tags?: object;
}

/**
 * Keep secrets out of what the crash-reporting service gets. Breadcrumbs are cleaned as they are
 * made, since a crash of the phone's own code sends them without asking; reports are cleaned again,
 * since the phone adds breadcrumbs of its own.
 */
export const crashFilters = {
  beforeBreadcrumb: <Made extends Breadcrumb>(made: Made): Made =>
    // What is written to the console stands in the message, too.
    cleanFields(made.category === 'console' ? { ...made, data: undefined } : made, [
      'message',
      'data',
    ]),
  beforeSend: <Sent extends Report>(sent: Sent): Sent =>
    cleanFields(sent, [
      'message',
      'transaction',
      'request',
      'exception',
      'breadcrumbs',
      'extra',
      'tags',
    ]),
};
