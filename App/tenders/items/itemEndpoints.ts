/*
 * Turns calls about single items, and about mails and clearing for whole lists, into requests of
 * one `ApiClient`. Where the app reads the answer, `shapedReply` pairs the request with the shape
 * expected of it; saving, viewing, clearing and noting hand on the client's reply as `unknown`.
 * Tenders, results and contracts have different paths, so several methods choose one by the mode
 * or by a flag.
 */
import { address } from '../../core/api/address';
import type { ApiClient } from '../../core/api/client';
import { shapedReply } from '../../core/api/shapedReply';
import type { ListKind } from '../../core/Constants';
import { recordOf, type Shape, text } from '../../core/shapes';
import type { DetailRecord } from '../records/detailRecords';
import {
  bidAwardDetail,
  contractDetail,
  relatedTendersPage,
  tenderDetail,
} from '../records/readRecords';
import { promotionSlots, tenderResult } from '../records/recordParts';
import { apiKeyOf, isContractMode, isResultsMode, type TenderMode } from '../tenderModes';

/**
 * Serves both the `seoInfo` of a detail page and the separate request for promotions, so a change
 * here affects both.
 */
const promotions = recordOf({ promotionArtifactsData: promotionSlots });

/** A full record, and the promotions of its page. */
const detailReply = (tender: Shape<DetailRecord>) => recordOf({ tender, seoInfo: promotions });

const emailReply = recordOf({ email: text });
/**
 * The text in `second` is what names the lookup.
 */
const lookup = recordOf({ second: text });

export const itemEndpoints = (client: ApiClient) => ({
  // The `tenderDetail` called inside is the imported shape, not this method. It takes the id that
  // was asked for, and `fresh` is passed on to the client for callers that can't use a kept
  // answer.
  tenderDetail: (id: string, fresh = false) =>
    shapedReply(
      detailReply(tenderDetail(id)),
      client.get(address`/api/tender-listings/meta/${id}?matchMaking=false`, undefined, { fresh }),
    ),

  bidAwardDetail: (id: string) =>
    shapedReply(
      detailReply(bidAwardDetail(id)),
      client.get(address`/api/bid-awards/v2/meta/${id}?matchMaking=false`),
    ),

  contractDetail: (id: string) =>
    shapedReply(detailReply(contractDetail(id)), client.get(address`/api/v1/contract/meta/${id}`)),

  getRelatedTenders: (request: { readonly tenderId: string; readonly configId: string }) =>
    shapedReply(
      relatedTendersPage,
      client.get(
        address`/api/tender/v2/relatedTenders/${request.tenderId}/${request.configId}?allowFallback=true`,
      ),
    ),

  getPromotionArtifacts: () => shapedReply(promotions, client.get('/api/v1/promotionArtifacts')),

  /** Asks the server to look for a tender's result; the reply names the lookup. */
  registerTenderResult: (request: { readonly tenderId: string; readonly awardId?: string }) =>
    shapedReply(
      lookup,
      client.get(
        address`/api/requestTenderStatus?tenderId=${request.tenderId}&bidAwardId=${request.awardId ?? ''}`,
        undefined,
        { fresh: true },
      ),
    ),

  /** The state of a lookup. It is asked for again and again, so no cache may answer. */
  getResultDetails: (requestId: string) =>
    shapedReply(
      tenderResult,
      client.get(address`/api/trackTenderStatusRequest?requestId=${requestId}`, undefined, {
        fresh: true,
      }),
    ),

  // Results and contracts go through the general activity path, which needs the type `SAVED`;
  // other modes use the path for saved tenders. Following and unfollowing differ only in `add`, so
  // repeating a request after a lost answer asks for the same state again and doesn't flip it.
  toggleTenderSave: (id: string, add: boolean, mode: TenderMode) =>
    client.post<unknown>(
      isResultsMode(mode) || isContractMode(mode)
        ? address`/api/v1/user-preference/userEntityActivity/${id}?tenderEntity=${apiKeyOf(mode)}&add=${add}&userActivityType=SAVED&label=Favourites`
        : address`/api/v1/user-preference/saved-tenders/v2/${id}?tenderEntity=${apiKeyOf(mode)}&add=${add}&label=Favourites`,
    ),

  // There is no body; the `undefined` holds its place so that the options come third.
  markTenderAsViewed: (id: string, isBidAward: boolean) =>
    client.post<unknown>(
      isBidAward
        ? address`/api/v1/user-preference/viewed-bidAwards/${id}`
        : address`/api/v1/user-preference/viewed-tenders/${id}`,
      undefined,
      { changes: false },
    ),

  // The kind forms part of the last path segment, so its values have to match the server's
  // wording.
  clearAllTenders: (kind: ListKind) =>
    client.delete<unknown>(address`/api/v1/user-preference/${kind}-tenders`),

  clearAllBidAwards: (kind: ListKind) =>
    client.delete<unknown>(address`/api/v1/user-preference/${kind}-bidAwards`),

  // The mode picks the path and is also sent as `tenderEntity`. The id goes out as `tenderId` in
  // results modes too.
  emailTender: (tenderId: string, mode: TenderMode) =>
    shapedReply(
      emailReply,
      client.post(
        isResultsMode(mode) ? '/api/bid-awards/v2/email' : '/api/tender-listings/v2/email',
        { tenderId, tenderEntity: apiKeyOf(mode), subscribeTenderAlerts: false },
      ),
    ),

  // The caller builds the whole body, unlike for a single mail, where it is put together here.
  emailTenders: (body: object) =>
    shapedReply(emailReply, client.post('/api/tender-listings/v2/multiple-email', body)),

  emailBidAwards: (body: object) =>
    shapedReply(emailReply, client.post('/api/bid-awards/v2/multiple-email', body)),

  setUserNote: (userNote: object) => client.post<unknown>('api/v1/userNote', userNote),
});
