/*
 * Serves single records in full, together with promotions, related records, images and the
 * progress of a status request. One generic handler covers tenders, results and contracts; each
 * route gives it the entities it accepts and a function that writes the full record. No sign-in is
 * needed to read, but an account adds its own fields to what it gets. The status of a tender takes
 * two calls: the first starts a lookup and answers with its id, the second is repeated with that
 * id until the lookup has completed or failed.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { type Context, Hono } from 'hono';
import type {
  BidAwardDetail,
  ContractDetail,
  TenderDetail,
} from '../../App/tenders/records/detailRecords';
import type { ListRecord } from '../../App/tenders/records/listRecords';
import type { TenderEntityKey } from '../../App/tenders/tenderModes';
import { ownFields } from '../accounts/ownFields';
import type { Env } from '../accounts/session';
import type { Catalogue } from '../data/catalogue';
import type { Entry } from '../data/entries';
import { contractDetail } from '../details/contractDetail';
import type { ContractResponses } from '../details/contractResponses';
import { promotionsAt } from '../details/promotions';
import { relatedTo } from '../details/relatedTenders';
import { resultDetail } from '../details/resultDetail';
import type { ResultLookups } from '../details/resultLookups';
import { tenderDetail } from '../details/tenderDetail';
import { CONTRACTS, RESULTS, TENDERS } from '../lists/entities';
import { refuse, reply, succeed } from '../replies';

const IMAGES = join(__dirname, '../images');

/** Full records with what stands around them on their pages. */
export const detailRoutes = (
  catalogue: Catalogue,
  responses: ContractResponses,
  lookups: ResultLookups,
  now: () => number,
): Hono<Env> => {
  // Promotions get the origin of the request itself, so their addresses follow the host under
  // which the caller reached the server.
  const originOf = (c: Context) => new URL(c.req.url).origin;

  const detail =
    <Kind extends ListRecord>(
      entities: readonly TenderEntityKey[],
      write: (entry: Entry<Kind>) => object,
    ) =>
    (c: Context<Env>) => {
      // The compiler takes this check at its word: Kind is inferred from nothing at run time, so
      // the entities and the type argument of a route must be changed together.
      const isOfKind = (entry: Entry): entry is Entry<Kind> => entities.includes(entry.entity);
      const id = c.req.param('id') ?? '';
      // The id in the path may be that of an entry or that of a page; the entry's own id is tried
      // first.
      const entry = catalogue.find(id) ?? catalogue.findPage(id);
      const account = c.get('account');
      const isVisible = entry?.published || entry?.record.accountId === account?.accountId;
      if (!entry || !isVisible || !isOfKind(entry))
        return refuse(404, 'This record is no longer available.');
      const slots = ['PROMOTION_LONG_IMAGES', 'PROMOTION_LONG_IMAGES_1'];
      // A bare entry goes out as it is, without write. The account's own fields are spread last
      // and win over those of the same name; without an account the spread adds nothing.
      const record = {
        ...(entry.isBare ? entry.record : write(entry)),
        ...(account && ownFields(account, entry.id)),
      };
      return succeed(c, {
        tender: record,
        // Its owner edits it under this name.
        ...(entry.entity === 'CONTRACT' && { contract: record }),
        seoInfo: { promotionArtifactsData: promotionsAt(originOf(c), slots) },
      });
    };

  return new Hono<Env>()
    .get(
      '/api/tender-listings/meta/:id',
      detail<TenderDetail>(TENDERS, (entry) => tenderDetail(entry, catalogue)),
    )
    .get(
      '/api/bid-awards/v2/meta/:id',
      detail<BidAwardDetail>(RESULTS, (entry) => resultDetail(entry, catalogue)),
    )
    .get(
      '/api/v1/contract/meta/:id',
      detail<ContractDetail>(CONTRACTS, (entry) => ({
        ...contractDetail(entry),
        ...responses.countsOf(entry),
      })),
    )
    .get('/api/tender/v2/relatedTenders/:id/:config', (c) => {
      // Unlike the handler above, this one accepts an entity of any kind, but not the id of a
      // page.
      const entry = catalogue.find(c.req.param('id'));
      if (!entry) return refuse(404, 'This record is no longer available.');
      const account = c.get('account');
      // The related entries are taken out of the result and sent under tenderPage.content;
      // whatever else relatedTo gives is passed on at the top level.
      const { related, ...page } = relatedTo(entry, c.req.param('config'), catalogue, now());
      const content = related.map(({ id, record }) => ({
        ...record,
        ...(account && ownFields(account, id)),
      }));
      return succeed(c, { ...page, tenderPage: { content } });
    })
    .get('/api/v1/promotionArtifacts', (c) =>
      succeed(c, {
        promotionArtifactsData: promotionsAt(originOf(c), ['PROMOTION_LONG_IMAGES_1']),
      }),
    )
    .get('/images/:name{[a-z]+\\.png}', async (c) => {
      // The pattern of the route allows only lowercase letters before ".png", so a name can't hold
      // a slash and lead out of the folder. A file that can't be read becomes undefined and ends
      // as not found.
      const image = await readFile(join(IMAGES, c.req.param('name'))).catch(() => undefined);
      return image
        ? c.body(new Uint8Array(image), 200, { 'Content-Type': 'image/png' })
        : c.notFound();
    })
    .get('/api/requestTenderStatus', (c) =>
      succeed(c, { first: 'PENDING', second: lookups.start(c.req.query('tenderId') ?? '') }),
    )
    .get('/api/trackTenderStatusRequest', (c) => {
      const lookup = lookups.ask(c.req.query('requestId') ?? '');
      const meta = { requestStatus: lookup.status };
      if (lookup.status === 'FAILED')
        return reply(c, { success: false, errorMessage: 'No result was published yet.', meta });
      // A lookup that is still running also answers with success, only with empty data. The caller
      // has to read requestStatus in meta to tell it from a finished one.
      return reply(c, {
        success: true,
        data: lookup.status === 'COMPLETED' ? lookup.result : {},
        meta,
      });
    });
};
