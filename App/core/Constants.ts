/** The page size of every list request. */
export const PAGING_SIZE_TENDERS = 20;

/** The list kinds. Every list in the app is keyed by tender mode and list kind. */
export const TenderType = {
  ACTIVE: 'active',
  VIEWED: 'viewed',
  SAVED: 'saved',
  ARCHIVED: 'archived',
  INTERESTED: 'interested',
  FOLLOWED: 'followed',
  DOWNLOADED: 'downloaded',
} as const;

export type ListKind = (typeof TenderType)[keyof typeof TenderType];
