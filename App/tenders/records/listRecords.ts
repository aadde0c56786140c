import type { FieldsOf } from '../../core/shapes';
import { BID_AWARD_FIELDS, CONTRACT_FIELDS, TENDER_FIELDS } from './recordFields';

export const RECORD_FIELDS = { ...TENDER_FIELDS, ...BID_AWARD_FIELDS, ...CONTRACT_FIELDS } as const;

/**
 * A record of any kind, as rows, pages and actions pass it on: the row of a list, a full record, or
 * only the id of a link. Which fields it has depends on its kind, and any of them may be missing.
 */
export interface ListRecord extends FieldsOf<typeof RECORD_FIELDS> {}
