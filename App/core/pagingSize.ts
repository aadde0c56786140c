/** The page size of every list request. It stands alone, since the search model runs off a phone too. */
export const PAGING_SIZE_TENDERS = 20;
