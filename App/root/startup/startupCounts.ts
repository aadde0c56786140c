import type { TenderMode } from '../../tenders/tenderModes';

/** The count lists that index screens and capture steps open with, the most used ones first. */
export const STARTUP_COUNTS: readonly (readonly [criterion: string, tenderMode: TenderMode])[] = [
  ['DISTRICT', 'ALL_TENDERS'],
  ['STATE', 'ALL_TENDERS'],
  ['KEYWORDS', 'ALL_TENDERS'],
  ['CATEGORIES', 'ALL_TENDERS'],
  ['KEYWORDS', 'TENDERS_RESULTS'],
  ['CATEGORIES', 'TENDERS_RESULTS'],
  ['CATEGORIES', 'GLOBAL_TENDERS'],
  ['KEYWORDS', 'GLOBAL_TENDERS'],
  ['COUNTRY', 'GLOBAL_TENDERS'],
  ['MFA', 'GLOBAL_TENDERS'],
  ['GEO_REGION', 'GLOBAL_TENDERS'],
  ['POLITICAL_REGION', 'GLOBAL_TENDERS'],
  ['DISTRICT', 'TENDERS_RESULTS'],
  ['STATE', 'TENDERS_RESULTS'],
  ['POLITICAL_REGION', 'GLOBAL_TENDERS_RESULTS'],
  ['COUNTRY', 'GLOBAL_TENDERS_RESULTS'],
  ['GEO_REGION', 'GLOBAL_TENDERS_RESULTS'],
  ['MFA', 'GLOBAL_TENDERS_RESULTS'],
  ['KEYWORDS', 'GLOBAL_TENDERS_RESULTS'],
  ['CATEGORIES', 'GLOBAL_TENDERS_RESULTS'],
];
