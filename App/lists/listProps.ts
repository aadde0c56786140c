import type { ListKind } from '../core/Constants';
import type { ListRecord } from '../tenders/records/listRecords';
import type { TenderMode } from '../tenders/tenderModes';

/** What every part of a list is given. */
export interface ListProps {
  readonly tenderMode: TenderMode;
  readonly kind: ListKind;
  readonly isCurrent: boolean;
  readonly isIndianUser: boolean;
  /** How much of its top lies under the bars of the home screen. */
  readonly topInset: number;
  readonly rows: readonly ListRecord[];
}
