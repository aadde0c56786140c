import { preference } from '../../accounts/loginSlice';
import { appStore } from '../../core/store/processSlots';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { mapOf, type TextMap, withoutKeys } from '../../core/textMap';
import type { ChoiceChange } from '../../ui/choices/tickRules';
import { sentAbout, whileSent } from '../../ui/form/drafts';
import { type Removals, rangeName } from '../overview/preferenceCards';
import { PREFERENCE_KINDS } from '../preferenceKinds';
import { draftOfNoRange } from '../range/rangeEdit';

/** What an editor changes in a list of names. Its draft holds what becomes of each. */
export const changeOfDraft = (draft: TextMap<string>): ChoiceChange => {
  const names = (fate: keyof ChoiceChange) =>
    Object.keys(draft).filter((name) => draft[name] === fate);
  return { add: names('add'), remove: names('remove') };
};

const draftOfChange = ({ add, remove }: ChoiceChange): TextMap<string> =>
  mapOf([
    ...add.map((name) => [name, 'add'] as const),
    ...remove.map((name) => [name, 'remove'] as const),
  ]);

/** A draft with one more change; the latest comes last. */
export const changedDraft = (draft: TextMap<string>, change: ChoiceChange): TextMap<string> => {
  const changed = draftOfChange(change);
  return { ...withoutKeys(draft, Object.keys(changed)), ...changed };
};

/** All that is followed of one kind, or of every kind, with the names that are being added. */
export const allFollowed = (only?: keyof Removals): Removals => {
  const stored = preference(appStore().getState());
  const fields = PREFERENCE_KINDS.map(({ field }) => field).filter(
    (field) => field === (only ?? field),
  );
  return Object.fromEntries(
    fields.map((field) => [
      field,
      field === 'value' || field === 'emd'
        ? [rangeName(stored[field] ?? {})]
        : [...(stored[field] ?? []), ...changeOfDraft(sentAbout(field)).add],
    ]),
  );
};

/** Awaits an action that removes these. An editor that opens meanwhile is without them. */
export const dispatchRemoval = (
  action: { readonly type: string },
  removals: Removals,
): Promise<unknown> =>
  PREFERENCE_KINDS.reduce(
    (send, { field }) => {
      const remove = removals[field];
      if (!remove?.length) return send;
      const removed =
        field === 'value' || field === 'emd'
          ? draftOfNoRange()
          : draftOfChange({ add: [], remove });
      return () => whileSent(field, removed, send);
    },
    () => asyncDispatch(action),
  )();
