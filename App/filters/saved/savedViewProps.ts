/*
 * Props for a view of one mode's saved filters, which its owner closes.
 */
import type { SavedFilters } from '../../tenders/filters/savedFilter';
import type { TenderMode } from '../../tenders/tenderModes';

export interface SavedViewProps {
  readonly saved: SavedFilters;
  readonly tenderMode: TenderMode;
  readonly onClose: () => void;
}
