import type { FilterEntry, FilterKey } from '../../tenders/filters/filterTypes';
import type { TenderMode } from '../../tenders/tenderModes';

/** What every editor is given. It writes each change into the filters being edited at once. */
export interface EditorProps {
  readonly name: FilterKey;
  readonly filter: FilterEntry;
  readonly tenderMode: TenderMode;
}
