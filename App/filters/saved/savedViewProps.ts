import type { SavedFilters } from '../../search/filters/savedFilter';
import type { TenderMode } from '../../search/tenderModes';

export interface SavedViewProps {
  readonly saved: SavedFilters;
  readonly tenderMode: TenderMode;
  readonly onClose: () => void;
}
