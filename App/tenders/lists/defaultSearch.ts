import { PAGING_SIZE_TENDERS } from '../../core/pagingSize';
import type { TenderMode } from '../tenderModes';
import type { SearchInfo } from './searchTypes';

export const DEFAULT_SORT = 'RELEVANCE:DESC';

const DEFAULT_SEARCH = {
  number: 0,
  searchItem: { searchString: '' },
  sort: DEFAULT_SORT,
  size: PAGING_SIZE_TENDERS,
  filter: {},
} as const satisfies SearchInfo;

/** The search of an untouched list. Every mode starts from the same one. */
export const getDefaultSearchInfo = (_mode?: TenderMode): typeof DEFAULT_SEARCH => DEFAULT_SEARCH;
