import type { ListKind } from '../../core/Constants';
import type { ListRecord } from '../../tenders/records/listRecords';
import type { TenderMode } from '../../tenders/tenderModes';

/**
 * What a list gives each of its cards. A card is drawn again when one of these changes, so the
 * list hands every card the same `onRowPress`.
 */
export interface RowProps {
  readonly item: ListRecord;
  /** The record's place in its list, from 0. */
  readonly index: number;
  readonly tenderMode: TenderMode;
  readonly tenderType?: ListKind;
  /** The start of the current day: what is due soon, and how long ago something was. */
  readonly today: number;
  readonly onRowPress?: (item: ListRecord, index: number) => void;
}
