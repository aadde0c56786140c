import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { ownValue, type TextMap, withoutKeys, withValue } from '../../core/textMap';
import { PREFERENCES } from '../../preferences/preferenceKinds';
import type { SavedFilters } from '../../tenders/filters/savedFilter';
import { tenderModeSelector } from '../../tenders/slice/tendersSelectors';
import { createDrafts } from '../../ui/form/drafts';
import { type DraftRules, useDraftIn } from '../../ui/form/useDraft';
import { type Edit, type Values, valuesOf, withEdit, withoutValue } from './savedValues';
import type { SavedViewProps } from './savedViewProps';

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

/** What the user has changed of a saved filter. */
interface Edited {
  readonly name?: string;
  readonly values?: Edit<Values>;
}

const drafts = createDrafts<TextMap<Edited>>({});

interface EditRules
  extends Pick<SavedViewProps, 'saved' | 'tenderMode'>,
    Pick<DraftRules, 'stays'> {
  /** The form in which the filters are changed. */
  readonly name: string;
}

/**
 * The saved filters as the screen shows them: with what the user has changed, which the server learns
 * with the next save of each.
 */
export const useEditedFilters = ({ saved, tenderMode, name: form, stays }: EditRules) => {
  const filters = useSelector(offeredFilters);
  const draft = useDraftIn(drafts, {
    name: `${form} of ${tenderMode}`,
    about: `saved filters of ${tenderMode}`,
    // One of them is made of these.
    turn: PREFERENCES,
    endsWithForm: true,
    stays,
  });
  const editOf = (name: string): Edited => ownValue(draft.changes, name) ?? {};
  const edit = (name: string, changed: Edited) =>
    draft.type((before) => withValue(before, name, { ...ownValue(before, name), ...changed }));
  const seenIn = (name: string): Values => valuesOf(ownValue(saved.savedFilters, name) ?? {});
  const valuesOfName = (name: string): Values => {
    const { values } = editOf(name);
    return values ? withEdit(seenIn(name), values) : seenIn(name);
  };
  return {
    /** What the mode can be filtered by, for reading values and drawing them. */
    offered: useMemo(() => ({ filters, tenderMode }), [filters, tenderMode]),
    names: useMemo(() => orderedNames(saved), [saved]),
    valuesOf: valuesOfName,
    /** As the server has them, so that a save tells what has been changed. */
    seenIn,
    remove: (name: string) => (key: string, value: string) =>
      edit(name, {
        values: { seen: seenIn(name), made: withoutValue(valuesOfName(name), key, value) },
      }),
    /** What the user calls it from now on. */
    newNameOf: (name: string): string => editOf(name).name ?? name,
    rename: (name: string, newName: string) => edit(name, { name: newName }),
    /** It has gone, or holds nothing any more. */
    forget: (name: string) => draft.fill((before) => withoutKeys(before, [name])),
    draft,
  };
};

/** The one of `names` that the user has chosen, for as long as it is there. */
export const useSelectedName = (names: readonly string[]) => {
  const [selected, setSelected] = useState<string>();
  const isThere = selected !== undefined && names.includes(selected);
  return [isThere ? selected : undefined, setSelected] as const;
};
