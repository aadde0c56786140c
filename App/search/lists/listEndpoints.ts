/*
 * Turns typed requests for lists, counts and suggestions into paths and bodies, and passes them to
 * the given client. List and count requests take the mode from their caller, while filter values
 * and purchasers read it from the store at the moment of the call. Values enter a URL through the
 * address tag, and ready pieces of a query are joined on outside it.
 */
import { address } from '../../core/api/address';
import type { ApiClient } from '../../core/api/client';
import { type ListKind, PAGING_SIZE_TENDERS } from '../../core/Constants';
import type { TenderCountEntry } from '../../core/countEntry';
import { appStore } from '../../core/processSlots';
import type { TextMap } from '../../core/textMap';
import type { FilterInfo, FilterKey } from '../filters/filterTypes';
import { chosenValues } from '../filters/filterValues';
import type { ServerRecord } from '../slice/tendersState';
import { apiKeyOf, type TenderMode } from '../tenderModes';
import { DEFAULT_SORT } from './defaultSearch';
import type { PageData, SearchInfo, ServerPage } from './searchTypes';
import { tenderSearchRequest } from './tenderSearchRequest';

/** A page of one list, and the filters and sort that the server applied to it. */
export interface TenderListReply {
  /**
   * Can be absent even in a successful reply; readListReply then reports a failure.
   */
  readonly tenderData?: ServerPage;
  /**
   * The filters as the server writes them; readListReply converts them before they are used as an
   * echo.
   */
  readonly filter?: TextMap<readonly string[]>;
  readonly sort?: string;
}

export interface CountPage extends PageData {
  readonly content?: readonly TenderCountEntry[];
}

/**
 * Only the mode is required. countQuery fills in an empty query, page 0 and the usual page size.
 */
export interface CountQuery {
  readonly query?: string;
  readonly pageNumber?: number;
  readonly pageSize?: number;
  readonly tenderMode: TenderMode;
}

interface SuggestionRequest {
  readonly query?: string;
  readonly startsWith?: string;
  readonly pageNumber?: number;
  readonly pageSize?: number;
  /**
   * Spread over the chosen places in the request body, so a STATE given here replaces theirs.
   */
  readonly extraPayload?: object;
}

interface AccountListRequest {
  readonly tenderMode: TenderMode;
  /**
   * Sent in upper case; without one, 'downloaded' goes out as 'DOWNLOADED'.
   */
  readonly tenderType?: ListKind;
  readonly filter?: FilterInfo | null;
  readonly sort?: string;
  readonly pageNumber?: number;
  readonly pageSize?: number;
}

/**
 * Looked up on each call, because the mode can change after the endpoints were created.
 */
const currentMode = (): TenderMode => appStore().getState().tenders.tenderMode;

/** The places chosen in the filters being edited narrow most suggestions. */
const chosenPlaces = () => ({
  STATE: Object.values(chosenValues(appStore().getState().tenders.filters.LOCATION_STRING)),
});

const listPath = (tenderMode: TenderMode): string => {
  switch (tenderMode) {
    case 'ALL_TENDERS':
    case 'GLOBAL_TENDERS':
      return '/api/tender/v2';
    case 'TENDERS_RESULTS':
    case 'GLOBAL_TENDERS_RESULTS':
      return '/api/bidaward/v2';
    default:
      // Contract modes end here, before any request is sent. For CONTRACTS the text is
      // "Unsupported Tender Mode - CONTRACTS", which answerTo in listReply.ts can show as the
      // reason of a failed answer.
      throw new Error(`Unsupported Tender Mode - ${tenderMode}`);
  }
};

/**
 * Contract modes have fixed paths and ignore the search bar flag. They must be matched before
 * listPath, which throws for them. A search with neither field set goes to /api/tender/v2 with
 * searchBar false.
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
 * Gives the query without its leading question mark, which the callers add. The defaults replace
 * only undefined, so an explicit page or size is kept.
 */
const countQuery = (
  { query = '', pageNumber = 0, pageSize = PAGING_SIZE_TENDERS, tenderMode }: CountQuery,
  criteria: string,
): string =>
  address`query=${query}&pageNumber=${pageNumber}&pageSize=${pageSize}&tenderCountCriteria=${criteria}&tenderEntity=${apiKeyOf(tenderMode)}`;

/**
 * An absent or empty start adds nothing. Otherwise the piece begins with an ampersand, so it has
 * to follow another parameter.
 */
const startingWith = (startsWith?: string): string =>
  startsWith ? address`&startsWith=${startsWith}` : '';

export const listEndpoints = (client: ApiClient) => ({
  // Path and body are formed from the same search, so both speak of the same mode.
  getTenders: (search: SearchInfo) =>
    client.post<TenderListReply>(searchPath(search), tenderSearchRequest(search)),

  // Unlike getTenders this has no path for contract modes, and listPath throws for them.
  getUserTenders: ({
    sort = DEFAULT_SORT,
    pageNumber = 0,
    pageSize = PAGING_SIZE_TENDERS,
    tenderType = 'downloaded',
    filter = null,
    tenderMode,
  }: AccountListRequest) =>
    client.post<TenderListReply>(listPath(tenderMode), {
      sort,
      pageNumber,
      pageSize,
      tenderType: tenderType.toUpperCase(),
      filter,
      tenderEntity: apiKeyOf(tenderMode),
    }),

  getTenderCountList: (request: {
    readonly tenderCountCriteria: string;
    readonly tenderMode: TenderMode;
  }) =>
    client.get<readonly ServerRecord[]>(
      address`api/v1/aggregations/letterWiseData?tenderCountCriteria=${request.tenderCountCriteria}&tenderEntity=${apiKeyOf(request.tenderMode)}`,
      undefined,
      { background: true },
    ),

  tenderCountByPurchaser: (query: CountQuery, criteria = 'PURCHASER') =>
    client.get<CountPage>(`api/tenderCountByPurchaser?${countQuery(query, criteria)}`),

  bidAwardCountByPurchaser: (query: CountQuery, criteria = 'PURCHASER') =>
    client.get<CountPage>(`api/bidAwardCountByPurchaser?${countQuery(query, criteria)}`),

  // Goes by the user, not by the mode on screen: Indian users get entries for ALL_TENDERS and
  // others for GLOBAL_TENDERS.
  getPopular: (criteria: string) => {
    const { isIndianUser } = appStore().getState().login;
    const entity = apiKeyOf(isIndianUser ? 'ALL_TENDERS' : 'GLOBAL_TENDERS');
    return client.get<CountPage>(
      address`/api/tenderCountByPurchaser?pageSize=10&tenderCountCriteria=${criteria}&tenderEntity=${entity}&tag=POPULAR&sort=COUNT:DESC`,
    );
  },

  /** Suggestions for a typed text; by count they come as a count list. */
  searchMeta: (query: string, tenderMode: TenderMode, byCount = false, criteria = '') => {
    const entity = apiKeyOf(tenderMode);
    // By count, the criteria are sent and up to 400 entries are asked for at once, without the
    // chosen places. Otherwise the places go in the body and the criteria are ignored.
    return byCount
      ? client.get<SuggestionReply>(
          address`api/tenderCountByPurchaser?query=${query}&pageNumber=0&pageSize=400&tenderEntity=${entity}&tenderCountCriteria=${criteria}`,
        )
      : client.post<SuggestionReply>(
          address`api/v1/type-ahead/completion?query=${query}&tenderEntity=${entity}`,
          chosenPlaces(),
        );
  },

  /** Values for one filter. */
  tenderListing: (
    filterName: FilterKey,
    { query = '', startsWith, pageNumber = 0, pageSize = 50, extraPayload }: SuggestionRequest,
  ) => {
    // The key comes from the filters being edited. A filter that isn't there, or has no key, sends
    // an empty criterion.
    const criterion = appStore().getState().tenders.filters[filterName]?.apiKey ?? '';
    return client.post<CountPage>(
      address`/api/filter/tender-listing/data?tenderCountCriteria=${criterion}&query=${query}` +
        startingWith(startsWith) +
        address`&tenderEntity=${apiKeyOf(currentMode())}&pageNumber=${pageNumber}&pageSize=${pageSize}`,
      { ...chosenPlaces(), ...extraPayload },
    );
  },

  fetchPurchasers: ({ query }: { readonly query: string }) =>
    client.post<unknown>(
      address`/api/filter/searchPurchasers?query=${query}&tenderEntity=${apiKeyOf(currentMode())}`,
    ),

  fetchCountrySuggestions: (request: { readonly query: string; readonly startsWith?: string }) =>
    client.get<unknown>(
      address`/api/tender/tender-listings/countriesAndRegions?searchText=${request.query}` +
        startingWith(request.startsWith),
    ),
});

/** The two forms of a suggestion reply. */
export interface SuggestionReply {
  /**
   * Both fields are optional, so a reader has to check which form has come.
   */
  readonly content?: readonly TenderCountEntry[];
  readonly searchSlotList?: readonly ServerRecord[];
}
