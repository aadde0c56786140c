import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { ownValue, type TextMap, withoutKeys, withValue } from '../../core/textMap';
import type { SavedFilters } from '../../tenders/filters/savedFilter';
import { tenderModeSelector } from '../../tenders/slice/tendersSelectors';
import { type Edit, type Values, valuesOf, withEdit, withoutValue } from './savedValues';

/** The saved filters of the mode on screen, once they are known. */
export const savedFiltersSelector = (state: AppState): SavedFilters | undefined =>
  state.saveFilter.tenderMode === tenderModeSelector(state)
    ? state.saveFilter.savedFiltersObj
    : undefined;

export const savedCount = ({ savedFilters = {} }: SavedFilters): number =>
  Object.keys(savedFilters).length;

const orderedNames = ({ savedFilters = {} }: SavedFilters): readonly string[] =>
  Object.entries(savedFilters)
    .sort(([, one], [, other]) => (one.order ?? 0) - (other.order ?? 0))
    .map(([name]) => name);

const offeredFilters = ({ tenders }: AppState) => tenders.defaultFilters;

/**
 * The saved filters as the screen shows them: without the values that the user took away, which
 * the server learns with the next save.
 */
export const useEditedFilters = (saved: SavedFilters) => {
  const filters = useSelector(offeredFilters);
  const tenderMode = useSelector(tenderModeSelector);
  const [edits, setEdits] = useState<TextMap<Edit<Values>>>({});
  const seenIn = (name: string): Values => valuesOf(ownValue(saved.savedFilters, name) ?? {});
  const valuesOfName = (name: string): Values => {
    const edit = ownValue(edits, name);
    return edit ? withEdit(seenIn(name), edit) : seenIn(name);
  };
  return {
    /** What the mode can be filtered by, for reading values and drawing them. */
    offered: useMemo(() => ({ filters, tenderMode }), [filters, tenderMode]),
    names: useMemo(() => orderedNames(saved), [saved]),
    valuesOf: valuesOfName,
    /** As the server has them, so that a save tells what has been changed. */
    seenIn,
    remove: (name: string) => (key: string, value: string) => {
      const made = withoutValue(valuesOfName(name), key, value);
      setEdits((before) => withValue(before, name, { seen: seenIn(name), made }));
    },
    /** The server knows them now, or they are no longer wanted. */
    forget: (name: string) => setEdits((before) => withoutKeys(before, [name])),
  };
};
