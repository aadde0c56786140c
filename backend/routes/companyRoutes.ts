/*
 * Keeps what a company tells of itself on the signed-in account: contacts, offerings and the check
 * of its GST number. Each change builds a new list and stores it after the limits have been
 * checked, so a refused request leaves the account as it was. Changes to contacts answer the whole
 * list, and those to offerings answer null. Empty lists go out as null.
 */
import { randomInt } from 'node:crypto';
import { type Context, Hono } from 'hono';
import { isRecord } from '../../App/core/textMap';
import { companyLead } from '../../App/profile/profileTypes';
import type { Account } from '../accounts/account';
import { type Env, signedIn } from '../accounts/session';
import { createGstRegistry, GST } from '../company/gstRegistry';
import { OFFERINGS, searchOfferings } from '../company/offerings';
import { readBody, readJson, refuse, succeed } from '../replies';

const MOST_CONTACTS = 20;
const MOST_OFFERINGS = 25;

/**
 * An element that isn't an object adds false to the set, which matches no offering. Ids are
 * compared without conversion.
 */
const idsOf = (body: unknown): ReadonlySet<unknown> =>
  Array.isArray(body)
    ? new Set(body.map((offering) => isRecord(offering) && offering.offeringId))
    : refuse(400, 'The body must be a list of offerings.');

/** What a contact lacks is null. */
const contactsOf = (c: Context, { contacts }: Account) =>
  succeed(c, {
    companyLeadDtoList:
      contacts.length > 0
        ? contacts.map((contact) => ({ designation: null, email: null, ...contact }))
        : null,
  });

/** What a company says of itself: its people, what it offers, its registration. */
export const companyRoutes = (): Hono<Env> => {
  // Starting and polling share this one registry, so a check begun in one request can be found by
  // a later one.
  const registry = createGstRegistry();

  return new Hono<Env>()
    .get('/api/v1/companyLead/get', (c) => contactsOf(c, signedIn(c)))
    .post('/api/v1/companyLead/save', async (c) => {
      const account = signedIn(c);
      // A body that gives no contact becomes an empty one, and is then refused for its missing
      // name.
      const given = companyLead(await readBody(c)) ?? {};
      if (!given.name?.trim()) return refuse(400, 'Please enter the name of the contact.');
      // A contact without an id is new and draws one from 1000 to 999,999, as the upper bound is
      // left out.
      const { companyLeadId = randomInt(1000, 1_000_000) } = given;
      const contact = { ...given, companyLeadId };
      const isKnown = account.contacts.some((one) => one.companyLeadId === companyLeadId);
      // An id that came with the request but isn't in the list belongs to a contact that went in
      // the meantime; it isn't added again.
      if (!isKnown && given.companyLeadId) return refuse(404, 'This contact was removed already.');
      // The limit holds for new contacts alone, so one of 20 can still be edited.
      if (!isKnown && account.contacts.length >= MOST_CONTACTS)
        return refuse(400, `You can't have more than ${MOST_CONTACTS} contacts.`);
      // An edited contact keeps its place in the list, and a new one goes to the end.
      account.contacts = isKnown
        ? account.contacts.map((one) => (one.companyLeadId === companyLeadId ? contact : one))
        : [...account.contacts, contact];
      return contactsOf(c, account);
    })
    .get('/api/v1/companyLead/delete', (c) => {
      const account = signedIn(c);
      const id = c.req.query('companyLeadId');
      // The query gives the id as text, hence the conversion. An id that matches nothing leaves
      // the list as it is, so deleting twice does no harm.
      account.contacts = account.contacts.filter(
        ({ companyLeadId }) => String(companyLeadId) !== id,
      );
      return contactsOf(c, account);
    })
    .get('/api/v1/userOffering', (c) => {
      const { offerings } = signedIn(c);
      return succeed(c, offerings.length > 0 ? offerings : null);
    })
    .get('/api/v1/userOffering/searchMeta', (c) =>
      succeed(c, searchOfferings(c.req.query('query') ?? '')),
    )
    .post('/api/v1/userOffering', async (c) => {
      const account = signedIn(c);
      const ids = idsOf(await readJson(c));
      // Stores the objects of OFFERINGS themselves, which is why includes can find those already
      // held. Unknown ids drop out without an error, and the order is that of OFFERINGS, not of
      // the request.
      const added = OFFERINGS.filter(
        (one) => ids.has(one.offeringId) && !account.offerings.includes(one),
      );
      const offerings = [...account.offerings, ...added];
      // Counts after the merge: 24 held and two new ones make 26 and are refused together, while
      // two that are held already add nothing.
      if (offerings.length > MOST_OFFERINGS)
        return refuse(400, `You can't enter more than ${MOST_OFFERINGS} offerings`);
      account.offerings = offerings;
      return succeed(c, null);
    })
    .post('/api/v1/userOffering/delete', async (c) => {
      const account = signedIn(c);
      const { offeringId } = await readBody(c);
      account.offerings = account.offerings.filter((one) => one.offeringId !== offeringId);
      return succeed(c, null);
    })
    .get('/api/v1/user/gstDetails/:gst', (c) => {
      const gst = c.req.param('gst');
      // The form of the number is tested first, so a malformed one never starts a check.
      return GST.test(gst)
        ? succeed(c, registry.start(gst))
        : refuse(400, 'Please enter a valid GST number.');
    })
    .get('/api/v1/user/fetch/gstDetails/:id', (c) =>
      succeed(c, registry.poll(c.req.param('id')) ?? refuse(404, 'This GST check is over.')),
    );
};
