import type { ListKind } from '../../core/Constants';
import type { TenderMode } from '../../tenders/tenderModes';

export interface ListCardProps {
  readonly tenderMode: TenderMode;
  readonly kind: ListKind;
  /** The cell in which the card stands, from 0. */
  readonly index: number;
}
