import type { ComponentType } from 'react';

/** The sheet's mode in which it shows them. */
export const SAVED_FILTERS_MODE = 'SAVED_FILTERS';

export interface SavedFiltersProps {
  /** Saves what the list is filtered by; else a saved filter is chosen for the list. */
  readonly isSaveFilter: boolean;
  readonly closeSaveFilter: () => void;
}

/** The screen of the saved filters. Until there is one, nothing offers to open it. */
export const SavedFilters: ComponentType<SavedFiltersProps> | undefined = undefined;
