/*
 * Turns forms sent to the support team into printed messages. Each route pairs a subject with a
 * check of its own, and one shared handler reads the body, runs the check, prints the fields and
 * answers with null. Reports also need a signed-in account, while a question can come from anyone.
 */
import { type Context, Hono } from 'hono';
import type { TextMap } from '../../App/core/textMap';
import { type Env, signedIn } from '../accounts/session';
import type { Catalogue } from '../data/catalogue';
import type { Say } from '../mail';
import { readBody, refuse, succeed } from '../replies';

/** Prints what reaches the people behind the app, as it was sent. */
const tell = (say: Say, subject: string, body: TextMap<unknown>): void =>
  say(
    [
      `Mail to the support team: ${subject}`,
      ...Object.entries(body).map(([field, value]) => `${field}: ${JSON.stringify(value)}`),
    ].join('\n  '),
  );

const need = (body: TextMap<unknown>, ...fields: readonly string[]): void => {
  // Finds the first field, in the order given, that isn't a non-empty string. With "name" filled
  // in and "company" empty, the refusal names "company"; a number is refused too, but a lone space
  // passes.
  const missing = fields.find((field) => typeof body[field] !== 'string' || body[field] === '');
  if (missing) refuse(400, `Please fill in "${missing}".`);
};

/** Takes questions, and reports of what is wrong or missing. */
export const supportRoutes = (catalogue: Catalogue, say: Say): Hono<Env> => {
  const take =
    (subject: string, check: (body: TextMap<unknown>) => void) => async (c: Context<Env>) => {
      // The check has to come before the message is printed: it returns nothing and stops a bad
      // form by having refuse throw.
      const body = await readBody(c);
      check(body);
      tell(say, subject, body);
      return succeed(c, null);
    };
  const fromAccount =
    (...settings: Parameters<typeof take>) =>
    (c: Context<Env>) => {
      // Runs before the body is read. The account it returns is dropped, so the message holds just
      // what the form sent.
      signedIn(c);
      return take(...settings)(c);
    };
  const needRecord = (id: unknown): void => {
    // The id comes unchecked from the body, so it is looked up as text: 12 becomes "12", and a
    // missing id "undefined".
    if (!catalogue.find(String(id))) refuse(404, 'This record is no longer available.');
  };

  return new Hono<Env>()
    .post(
      '/api/v1/contactUs',
      take('A question', (body) => need(body, 'name', 'company', 'query', 'countryCode')),
    )
    .post(
      '/api/v1/missing-tenders/tenders',
      fromAccount('A missing tender', (body) =>
        body.tenderEntity === 'GLOBAL_TENDER'
          ? need(body, 'tenderDescription')
          : need(body, 'authorityName', 'tenderId', 'tenderEntity'),
      ),
    )
    .post(
      '/api/v1/missing-tenders/tender-results',
      fromAccount('A missing result', (body) =>
        need(body, 'authorityName', 'tenderId', 'bidAwardId', 'tenderEntity'),
      ),
    )
    .post(
      '/api/v1/missing-tenders/errorTender',
      fromAccount('Errors in a tender', (body) => {
        // Empty fields are reported first, with a 400, before an unknown record gets its 404.
        need(body, 'authorityName', 'sourceTenderId');
        needRecord(body.tenderId);
      }),
    )
    .post(
      '/api/tender-listings/missing-document',
      fromAccount('A missing document', (body) => {
        need(body, 'comment', 'tenderEntity');
        needRecord(body.entityId);
      }),
    );
};
