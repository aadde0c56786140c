/*
 * Starts a contract as a draft, fills it with later updates, and serves the tables that its forms
 * need. Creating saves a record under a new id and answers with it. An update must bring that id
 * back inside the form's model; the stored version, the model and the uploaded files are then
 * combined by withStage and saved. The popular categories are counted from tender listings, not
 * from contracts.
 */
import { Hono } from 'hono';
import { listOf, text } from '../../App/core/shapes';
import { type Env, signedIn } from '../accounts/session';
import { contractModel, sectorsOf, withStage } from '../contracts/stages';
import { LABOUR_SKILLS, LABOURERS, MATERIALS, SERVICE_CATEGORIES } from '../contracts/workLists';
import type { WrittenContracts } from '../contracts/writtenContracts';
import type { Counts } from '../lists/counts';
import { readBody, refuse, succeed } from '../replies';

const POPULAR_CATEGORIES = 15;

/**
 * Broken JSON gives undefined instead of an exception. A form without the field gives null:
 * String(null) is the text "null", which JSON.parse reads as null, so contractModel has to cope
 * with both.
 */
const parse = (json: unknown): unknown => {
  try {
    return JSON.parse(String(json));
  } catch {
    return undefined;
  }
};

/** Publishing a contract stage by stage, and what its forms offer to choose from. */
export const contractWritingRoutes = (
  contracts: WrittenContracts,
  counts: Counts,
  now: () => number,
): Hono<Env> =>
  new Hono<Env>()
    .post('/api/v1/contract/create', async (c) => {
      const { accountId, userInfo } = signedIn(c);
      const { sectors } = await readBody(c);
      // The sectors are spread first, so the fields below win over any of the same name. The owner
      // and company come from the session, not from the body.
      const detail = contracts.save({
        detail: {
          ...sectorsOf(listOf(text)(sectors)),
          contractId: contracts.newId(),
          accountId,
          companyName: userInfo.companyName,
          workflowStatus: 'DRAFT',
          dateCreated: now(),
          viewCount: 0,
          documentDownloadCount: 0,
        },
        documents: [],
      });
      return succeed(c, detail);
    })
    .post('/api/v1/contract/update', async (c) => {
      const { accountId } = signedIn(c);
      const form = await c.req.formData().catch(() => refuse(400, 'The body must be a form.'));
      const model =
        contractModel(parse(form.get('model'))) ?? refuse(400, 'The form has no model.');
      // The account id comes from the session and not from the model. A model without an id is
      // looked up as an empty string.
      const before =
        contracts.ownedBy(accountId, model.contractId ?? '') ??
        refuse(404, 'This contract is no longer available.');
      return succeed(c, contracts.save(await withStage(before, model, form.getAll('file'))));
    })
    .get('/api/v1/contract/labourSkills', (c) =>
      succeed(c, { first: LABOUR_SKILLS, second: LABOURERS }),
    )
    .get('/api/v1/contract/materials', (c) => succeed(c, MATERIALS))
    .get('/api/v1/contract/serviceCategories', (c) => succeed(c, SERVICE_CATEGORIES))
    .get('/api/v1/documentConfig/CONTRACT', (c) => succeed(c, []))
    .get('/api/v1/aggregations/popularCategories', (c) => {
      const found = counts({ entity: 'TENDER_LISTING', criterion: 'CATEGORIES' });
      // Keeps the order in which counts gives them, so the cut drops whatever stands after the
      // fifteenth.
      return succeed(c, { content: found.slice(0, POPULAR_CATEGORIES) });
    });
