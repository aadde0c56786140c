/*
 * Lets a signed-in account answer a contract, and lets the contract's owner read the answers. Two
 * factories take the kind of answer and give back a handler, so the routes differ only in that
 * key. Both get the contract through the same lookup, which ends the request with a 404 for
 * anything that isn't a contract. An answer goes into the shared responses first and then leaves
 * its trace on the answering account.
 */
import { type Context, Hono } from 'hono';
import type { ContractResponder } from '../../App/tenders/records/recordParts';
import { expectOwnId } from '../accounts/account';
import { type Env, signedIn } from '../accounts/session';
import type { Catalogue } from '../data/catalogue';
import type { ContractResponses, Responses } from '../details/contractResponses';
import { readBody, refuse, succeed } from '../replies';

/**
 * Turns an empty string and every non-string into undefined, so that the ?? behind a call falls
 * through to a refusal or a default value.
 */
const text = (value: unknown): string | undefined =>
  typeof value === 'string' && value ? value : undefined;

/** Answering the contracts of others, and reading who answered one's own. */
export const contractRoutes = (
  catalogue: Catalogue,
  responses: ContractResponses,
  now: () => number,
): Hono<Env> => {
  // Callers get a contract or nothing at all: refuse doesn't return, so they need no check of
  // their own.
  const find = (id: unknown) => {
    const entry = catalogue.find(String(id));
    return entry?.entity === 'CONTRACT'
      ? entry
      : refuse(404, 'This contract is no longer available.');
  };

  const respond = (kind: keyof Responses) => async (c: Context<Env>) => {
    const account = signedIn(c);
    const body = await readBody(c);
    const entry = find(body.contractId);
    if (kind === 'interested') expectOwnId(account, body.accountId);
    if (entry.record.accountId === account.accountId)
      return refuse(400, 'This is your own contract.');
    // The two required fields are refused here, before anything is stored, so a rejected answer
    // leaves neither a responder nor a mark.
    const responder: ContractResponder = {
      contactName: text(body.contactName) ?? refuse(400, 'Please enter your name.'),
      contactNumber: text(body.contactNumber) ?? refuse(400, 'Please enter your mobile number.'),
      contactEmail: text(body.contactEmail),
      companyName: text(body.companyName) ?? account.userInfo.companyName,
      experienceInYears: text(body.experienceInYears),
      numberOfContractsDone: text(body.numberOfContractsDone),
      sizeOfLargestContract: text(body.sizeOfLargestContract),
      message: text(body.message),
      gstNumber: text(body.gstNumber),
      dateCreated: now(),
      verified: account.userInfo.gstNumber !== undefined,
    };
    responses.add(entry, kind, responder);
    // A call ends here: it doesn't mark the contract as INTERESTED and leaves the contract profile
    // alone.
    if (kind === 'called') {
      account.called.add(entry.id);
      return succeed(c, null);
    }
    account.marks.INTERESTED.set(entry.id, { entity: entry.entity, time: now() });
    const { experienceInYears, numberOfContractsDone, sizeOfLargestContract } = responder;
    // The three figures replace the whole contractProfile, so one that is missing from this answer
    // is undefined in the profile afterwards.
    account.userInfo = {
      ...account.userInfo,
      contractProfile: { experienceInYears, numberOfContractsDone, sizeOfLargestContract },
    };
    return succeed(c, null);
  };

  const read = (kind: keyof Responses) => (c: Context<Env>) => {
    const entry = find(c.req.param('id'));
    return entry.record.accountId === signedIn(c).accountId
      ? succeed(c, { content: responses.to(entry)[kind] })
      : refuse(404, 'Only the owner of a contract can see who answered it.');
  };

  return new Hono<Env>()
    .post('/api/v1/contract/contact', respond('called'))
    .post('/api/v1/contract/interest', respond('interested'))
    .get('/api/v1/contract/contacts/:id', read('called'))
    .get('/api/v1/contract/interests/:id', read('interested'));
};
