/*
 * Holds the ways to sort for each mode, and a lookup from the stored text of a sort back to its
 * option. The lists are put together from shared pieces, then looked up by mode or merged into one
 * table by text. A text such as CONTRACT_VALUE:DESC occurs in several lists but has one place in
 * that table, so its title has to be the same in each.
 */
import { mapOf, type TextMap } from '../../core/textMap';
import type { TenderMode } from '../tenderModes';

interface SortOption {
  readonly title: string;
  readonly key: string;
  readonly type: 'ASC' | 'DESC';
}

/** The text under which a sort is sent and stored. */
export const sortValue = ({ key, type }: SortOption): string => `${key}:${type}`;

const RELEVANCE: SortOption = { title: 'Relevance', key: 'RELEVANCE', type: 'DESC' };

/**
 * Descending comes first. For example, BID_DEADLINE gives "Closing Date - Descending", kept as
 * BID_DEADLINE:DESC, and then its ascending twin.
 */
const dates = (title: string, key: string): readonly SortOption[] => [
  { title: `${title} - Descending`, key, type: 'DESC' },
  { title: `${title} - Ascending`, key, type: 'ASC' },
];

const amounts = (title: string, key: string): readonly SortOption[] => [
  { title: `${title} - Highest First`, key, type: 'DESC' },
  { title: `${title} - Lowest First`, key, type: 'ASC' },
];

export const SORT_DATA_ALL_TENDERS: readonly SortOption[] = [
  RELEVANCE,
  ...dates('Opening Date', 'POSTING_DATE'),
  ...dates('Closing Date', 'BID_DEADLINE'),
  ...amounts('Tender Amount', 'VALUE'),
];

export const SORT_DATA_TENDER_RESULTS: readonly SortOption[] = [
  RELEVANCE,
  ...dates('Contract Date', 'CONTRACT_DATE'),
  ...amounts('Contract Amount', 'CONTRACT_VALUE'),
];

export const SORT_DATA_CONTRACTS: readonly SortOption[] = [
  RELEVANCE,
  ...dates('Opening Date', 'START_DATE'),
  ...dates('Closing Date', 'END_DATE'),
  ...amounts('Contract Amount', 'CONTRACT_VALUE'),
];

/**
 * The slice drops the relevance of the contracts, which is already listed above, and so relies on
 * it being first there. That makes 1 + 2 + 6 = 9 options.
 */
export const SORT_DATA_MANAGE_CONTRACTS: readonly SortOption[] = [
  RELEVANCE,
  ...dates('Responses Received', 'RESPONSE_COUNT'),
  ...SORT_DATA_CONTRACTS.slice(1),
];

/** The sort options by the text under which they are kept. */
export const SORT_DATA_KEY_MAPPING: TextMap<SortOption> = mapOf(
  [
    ...SORT_DATA_ALL_TENDERS,
    ...SORT_DATA_TENDER_RESULTS,
    ...SORT_DATA_CONTRACTS,
    ...SORT_DATA_MANAGE_CONTRACTS,
  ].map((option) => [sortValue(option), option] as const),
);

/**
 * The type asks for an entry per mode, so a new mode doesn't compile until it has a list.
 */
const SORT_DATA: { readonly [Mode in TenderMode]: readonly SortOption[] } = {
  ALL_TENDERS: SORT_DATA_ALL_TENDERS,
  GLOBAL_TENDERS: SORT_DATA_ALL_TENDERS,
  TENDERS_RESULTS: SORT_DATA_TENDER_RESULTS,
  GLOBAL_TENDERS_RESULTS: SORT_DATA_TENDER_RESULTS,
  CONTRACTS: SORT_DATA_CONTRACTS,
  MANAGE_CONTRACTS: SORT_DATA_MANAGE_CONTRACTS,
};

/** The sort options of a mode, in the order in which they are listed. */
export const getSortData = (mode: TenderMode): readonly SortOption[] => SORT_DATA[mode];
