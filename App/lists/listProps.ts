import type { ListKind } from '../core/Constants';
import type { ListRecord } from '../search/records/listRecords';
import type { TenderMode } from '../search/tenderModes';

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
