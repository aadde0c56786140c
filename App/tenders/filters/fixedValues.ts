import { mapOf, ownValue, type TextMap } from '../../core/textMap';

interface FixedValue {
  /** What the user sees. */
  readonly displayName: string;
  /** What a filter holds and the server receives; also the choice's key in the table. */
  readonly filterValue: string;
}

/** The choices of all filters that don't ask the server for values. */
export const FIXED_VALUES_FILTERS = {
  Labour: { displayName: 'Labour', filterValue: 'Labour' },
  Services: { displayName: 'Services', filterValue: 'Services' },
  Material: { displayName: 'Material', filterValue: 'Material' },
  'AOC Released': { displayName: 'AOC Released', filterValue: 'AOC Released' },
  'Under Evaluation': { displayName: 'Under Evaluation', filterValue: 'Under Evaluation' },
  PUBLISHED: { displayName: 'Live', filterValue: 'PUBLISHED' },
  DRAFT: { displayName: 'Draft', filterValue: 'DRAFT' },
  UNPUBLISHED: { displayName: 'Unpublished', filterValue: 'UNPUBLISHED' },
  REVIEW: { displayName: 'Review', filterValue: 'REVIEW' },
  ARCHIVED: { displayName: 'Archived', filterValue: 'ARCHIVED' },
  REJECTED: { displayName: 'Rejected', filterValue: 'REJECTED' },
  ENABLE_EXACT_SEARCH: { displayName: 'Enable Exact Search', filterValue: 'ENABLE_EXACT_SEARCH' },
  ENABLE_BOQ_SEARCH: { displayName: 'Enable in BOQ', filterValue: 'ENABLE_BOQ_SEARCH' },
  ONLY_BOQ_SEARCH: { displayName: 'Search Only in BOQ', filterValue: 'ONLY_BOQ_SEARCH' },
  STATE_GOVERNMENT: { displayName: 'State Government', filterValue: 'STATE_GOVERNMENT' },
  CENTRAL_GOVERNMENT: { displayName: 'Central Government', filterValue: 'CENTRAL_GOVERNMENT' },
  PRIVATE_SECTOR: { displayName: 'Private Sector', filterValue: 'PRIVATE_SECTOR' },
  PUBLIC_SECTOR_UNDERTAKINGS: {
    displayName: 'Public Sector Undertakings',
    filterValue: 'PUBLIC_SECTOR_UNDERTAKINGS',
  },
  GOODS: { displayName: 'Goods', filterValue: 'GOODS' },
  WORKS: { displayName: 'Works', filterValue: 'WORKS' },
  SERVICES: { displayName: 'Services', filterValue: 'SERVICES' },
  AUCTION: { displayName: 'Auction', filterValue: 'AUCTION' },
  ICB: { displayName: 'ICB', filterValue: 'ICB' },
  NCB: { displayName: 'NCB', filterValue: 'NCB' },
  GEM: { displayName: 'GEM', filterValue: 'GEM' },
  MSTC: { displayName: 'MSTC', filterValue: 'MSTC' },
  NPROCURE: { displayName: 'Nprocure', filterValue: 'NPROCURE' },
  EPROCURE: { displayName: 'Eprocure', filterValue: 'EPROCURE' },
  IREPS: { displayName: 'IREPS', filterValue: 'IREPS' },
} as const satisfies TextMap<FixedValue>;

/** The name of a stored choice; nothing for a value that is none, the empty text for no value. */
export const getFixedDisplayName = (value: unknown): string | undefined =>
  typeof value === 'string' && value !== ''
    ? ownValue<FixedValue>(FIXED_VALUES_FILTERS, value)?.displayName
    : '';

const VALUES_BY_NAME: TextMap<string> = mapOf(
  Object.values(FIXED_VALUES_FILTERS).map(
    ({ displayName, filterValue }) => [displayName, filterValue] as const,
  ),
);

/** What a choice is kept as. Where two have one name, the later in the table counts. */
export const getFixedFilterValue = (displayName: string): string =>
  ownValue(VALUES_BY_NAME, displayName) ?? '';
