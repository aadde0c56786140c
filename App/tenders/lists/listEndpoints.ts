/*
 * Builds the list, count and suggestion requests on a given client and passes each answer through
 * shapedReply with the shape expected of it. The tender mode picks the path in getTenders and
 * getUserTenders, and apiKeyOf turns it into the tenderEntity value. Values enter a URL through
 * the address tag; pieces already built with it are joined as plain strings, so they don't pass
 * through it twice.
 */
import { address } from '../../core/api/address';
import { type ApiClient, QUESTION } from '../../core/api/client';
import { shapedReply } from '../../core/api/shapedReply';
import { type ListKind, PAGING_SIZE_TENDERS } from '../../core/Constants';
import type { TextMap } from '../../core/textMap';
import { apiKeyOf, type TenderMode } from '../tenderModes';
import { DEFAULT_SORT } from './defaultSearch';
import { countPage, countSections, suggestionReply, tenderListReply } from './pageShapes';
import type { SearchInfo } from './searchTypes';
import { tenderSearchRequest } from './tenderSearchRequest';

export interface CountQuery {
  readonly query?: string;
  readonly pageNumber?: number;
  readonly pageSize?: number;
  readonly tenderMode: TenderMode;
}

/** What has been typed to find a value, and the places that narrow what is offered. */
interface Typed {
  readonly query?: string;
  readonly tenderMode: TenderMode;
  readonly places?: readonly string[];
}

interface CompletionRequest extends Typed {
  /** With one, the suggestions of this kind come with their counts, wherever they lie. */
  readonly criterion?: string;
}

interface FilterValuesRequest extends Typed {
  readonly criterion?: string;
  readonly startsWith?: string;
  readonly pageNumber?: number;
  readonly pageSize?: number;
  /**
   * Spread into the body after STATE, so a STATE key in here replaces the places.
   */
  readonly extraPayload?: object;
}

interface AccountListRequest {
  readonly tenderMode: TenderMode;
  /**
   * Sent in upper case; without one, getUserTenders asks for DOWNLOADED.
   */
  readonly tenderType?: ListKind;
  readonly filter?: TextMap<readonly string[]> | null;
  readonly sort?: string;
  readonly pageNumber?: number;
  readonly pageSize?: number;
}

/**
 * Knows only the tender and result modes. The contract modes throw while the request is still
 * being built, so nothing is sent; searchPath therefore handles them before it comes here.
 */
const listPath = (tenderMode: TenderMode): string => {
  switch (tenderMode) {
    case 'ALL_TENDERS':
    case 'GLOBAL_TENDERS':
      return '/api/tender/v2';
    case 'TENDERS_RESULTS':
    case 'GLOBAL_TENDERS_RESULTS':
      return '/api/bidaward/v2';
    default:
      throw new Error(`Unsupported Tender Mode - ${tenderMode}`);
  }
};

/**
 * A search without a mode counts as ALL_TENDERS. The flag is written out even when it is false, as
 * in /api/tender/v2?searchBar=false, but the contract paths don't carry it.
 */
const searchPath = ({ tenderMode = 'ALL_TENDERS', searchBar = false }: SearchInfo): string => {
  switch (tenderMode) {
    case 'CONTRACTS':
      return '/api/v1/contract/search?meta=true&countRequired=true';
    case 'MANAGE_CONTRACTS':
      return '/api/v1/contract/search/user';
    default:
      return listPath(tenderMode) + address`?searchBar=${searchBar}`;
  }
};

/**
 * Returns the query without its question mark, which the callers put in front of it.
 */
const countQuery = (
  { query = '', pageNumber = 0, pageSize = PAGING_SIZE_TENDERS, tenderMode }: CountQuery,
  criteria: string,
): string =>
  address`query=${query}&pageNumber=${pageNumber}&pageSize=${pageSize}&tenderCountCriteria=${criteria}&tenderEntity=${apiKeyOf(tenderMode)}`;

/**
 * An absent or empty prefix leaves the parameter out altogether; "A" gives &startsWith=A.
 */
const startingWith = (startsWith?: string): string =>
  startsWith ? address`&startsWith=${startsWith}` : '';

export const listEndpoints = (client: ApiClient) => ({
  // Path and body come from the same search, so the mode can't differ between them.
  getTenders: (search: SearchInfo) =>
    shapedReply(
      tenderListReply,
      client.post(searchPath(search), tenderSearchRequest(search), QUESTION),
    ),

  // The filter goes out as null when there is none, and the mode is named in the body because a
  // global mode shares its path with the other one.
  getUserTenders: ({
    sort = DEFAULT_SORT,
    pageNumber = 0,
    pageSize = PAGING_SIZE_TENDERS,
    tenderType = 'downloaded',
    filter = null,
    tenderMode,
  }: AccountListRequest) =>
    shapedReply(
      tenderListReply,
      client.post(
        listPath(tenderMode),
        {
          sort,
          pageNumber,
          pageSize,
          tenderType: tenderType.toUpperCase(),
          filter,
          tenderEntity: apiKeyOf(tenderMode),
        },
        QUESTION,
      ),
    ),

  getTenderCountList: (request: {
    readonly tenderCountCriteria: string;
    readonly tenderMode: TenderMode;
  }) =>
    shapedReply(
      countSections,
      client.get(
        address`api/v1/aggregations/letterWiseData?tenderCountCriteria=${request.tenderCountCriteria}&tenderEntity=${apiKeyOf(request.tenderMode)}`,
      ),
    ),

  tenderCountByPurchaser: (query: CountQuery, criteria = 'PURCHASER') =>
    shapedReply(countPage, client.get(`api/tenderCountByPurchaser?${countQuery(query, criteria)}`)),

  bidAwardCountByPurchaser: (query: CountQuery, criteria = 'PURCHASER') =>
    shapedReply(
      countPage,
      client.get(`api/bidAwardCountByPurchaser?${countQuery(query, criteria)}`),
    ),

  // Uses the path of tenderCountByPurchaser with a fixed size of 10, highest counts first.
  getPopular: (criteria: string, tenderMode: TenderMode) =>
    shapedReply(
      countPage,
      client.get(
        address`/api/tenderCountByPurchaser?pageSize=10&tenderCountCriteria=${criteria}&tenderEntity=${apiKeyOf(tenderMode)}&tag=POPULAR&sort=COUNT:DESC`,
      ),
    ),

  // Two requests lead to the same reply shape. Without a criterion, a POST sends the places to
  // narrow by; with one, a GET asks for up to 400 entries and the places are not sent. The check
  // is for undefined, so an empty criterion still takes the GET.
  searchMeta: ({ query = '', tenderMode, places = [], criterion }: CompletionRequest) =>
    shapedReply(
      suggestionReply,
      criterion === undefined
        ? client.post(
            address`api/v1/type-ahead/completion?query=${query}&tenderEntity=${apiKeyOf(tenderMode)}`,
            { STATE: places },
            QUESTION,
          )
        : client.get(
            address`api/tenderCountByPurchaser?query=${query}&pageNumber=0&pageSize=400&tenderEntity=${apiKeyOf(tenderMode)}&tenderCountCriteria=${criterion}`,
          ),
    ),

  /** Values for one filter. */
  tenderListing: ({
    criterion = '',
    query = '',
    startsWith,
    tenderMode,
    places = [],
    pageNumber = 0,
    pageSize = 50,
    extraPayload,
  }: FilterValuesRequest) =>
    shapedReply(
      countPage,
      client.post(
        address`/api/filter/tender-listing/data?tenderCountCriteria=${criterion}&query=${query}` +
          startingWith(startsWith) +
          address`&tenderEntity=${apiKeyOf(tenderMode)}&pageNumber=${pageNumber}&pageSize=${pageSize}`,
        { STATE: places, ...extraPayload },
        QUESTION,
      ),
    ),
});
