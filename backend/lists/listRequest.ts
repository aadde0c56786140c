/*
 * Reads the body of a list request into a typed ListRequest and fills in what was left out. Kinds,
 * sorts and filters that can't be understood are refused with 400 here, so the search behind it
 * need not check them again.
 */
import { ALL_LIST_KINDS, LIST_KINDS, type ServerKind } from '../../App/core/listKinds';
import { isRecord, type TextMap } from '../../App/core/textMap';
import { DEFAULT_SORT } from '../../App/tenders/lists/defaultSearch';
import type { TenderEntityKey } from '../../App/tenders/tenderModes';
import type { SortKey } from '../data/catalogue';
import { refuse, textList, wholeNumber } from '../replies';
import type { RequestFilter } from './filters';

const SORT_KEYS: readonly string[] = [
  'RELEVANCE',
  'POSTING_DATE',
  'BID_DEADLINE',
  'VALUE',
  'CONTRACT_DATE',
  'CONTRACT_VALUE',
  'START_DATE',
  'END_DATE',
  'RESPONSE_COUNT',
] satisfies readonly SortKey[];

const isSortKey = (key: string | undefined): key is SortKey =>
  key !== undefined && SORT_KEYS.includes(key);

/** The app writes some kinds in capitals instead of by the server's name: "SAVED" for "FOLLOWED". */
const LIST_TYPES: ReadonlyMap<string, ServerKind> = new Map(
  ALL_LIST_KINDS.map((kind) => [kind.toUpperCase(), LIST_KINDS[kind].serverName]),
);

export interface ListRequest {
  readonly entity: TenderEntityKey;
  /**
   * "OWN" comes from the caller's argument, not from the body.
   */
  readonly type: ServerKind | 'OWN';
  readonly filter: RequestFilter;
  readonly sort: string;
  readonly sortKey: SortKey;
  readonly direction: 'ASC' | 'DESC';
  readonly pageNumber: number;
  readonly pageSize: number;
  /**
   * Read from the leading digits, so "2021 and older" gives 2021. A missing year, or one without
   * leading digits, becomes the current year.
   */
  readonly year: number;
}

/**
 * A missing or null filter is an empty one; anything else must be an object.
 */
const readFilter = (filter: unknown): RequestFilter => {
  if (filter === undefined || filter === null) return new Map();
  if (!isRecord(filter)) return refuse(400, '"filter" must be an object.');
  return new Map(Object.entries(filter).map(([key, texts]) => [key, textList(key, texts)]));
};

/** "VALUE:ASC" as its two halves. */
export const readSort = (sort: string): Pick<ListRequest, 'sort' | 'sortKey' | 'direction'> => {
  // Both halves are needed: "VALUE" alone leaves the direction undefined and is refused.
  const [sortKey, direction] = sort.split(':');
  return isSortKey(sortKey) && (direction === 'ASC' || direction === 'DESC')
    ? { sort, sortKey, direction }
    : refuse(400, `Lists can't be sorted by "${sort}".`);
};

/**
 * The entities are those that the address serves; another kind is refused even if it exists
 * elsewhere. With "own" set, the list type in the body is ignored. Defaults are the active list,
 * 20 rows and page 0.
 */
export const readListRequest = (
  body: TextMap<unknown>,
  entities: readonly TenderEntityKey[],
  own: boolean,
  now: number,
): ListRequest => {
  const entity = entities.find((name) => name === body.tenderEntity);
  const type = own ? 'OWN' : LIST_TYPES.get(String(body.tenderType ?? 'ACTIVE'));
  const pageSize = wholeNumber('pageSize', body.pageSize, 20);
  if (!entity) return refuse(400, `"tenderEntity" must be one of ${entities.join(', ')}.`);
  if (!type) return refuse(400, `There is no list "${body.tenderType}".`);
  if (pageSize === 0) return refuse(400, '"pageSize" must not be 0.');
  return {
    entity,
    type,
    filter: readFilter(body.filter),
    ...readSort(String(body.sort ?? DEFAULT_SORT)),
    pageNumber: wholeNumber('pageNumber', body.pageNumber, 0),
    pageSize,
    // The app's oldest choice is a year followed by words.
    year: Number.parseInt(String(body.year), 10) || new Date(now).getFullYear(),
  };
};
