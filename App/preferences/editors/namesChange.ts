import { preference } from '../../accounts/loginSlice';
import { appStore } from '../../core/store/processSlots';
import { asyncDispatch } from '../../core/store/StoreUtil';
import type { TextMap } from '../../core/textMap';
import { joinValues, splitValues } from '../../core/valueList';
import { type ChoiceChange, joinChanges } from '../../ui/choices/tickRules';
import { sentAbout, whileSent } from '../../ui/form/drafts';
import { type Removals, rangeName } from '../overview/preferenceCards';
import { PREFERENCE_KINDS } from '../preferenceKinds';
import { draftOfNoRange } from '../range/rangeEdit';

const namesIn = (text = ''): readonly string[] => splitValues(text).filter(Boolean);

/** What an editor changes in a list of names, out of its draft. */
export const changeOfDraft = ({ add, remove }: TextMap<string>): ChoiceChange => ({
  add: namesIn(add),
  remove: namesIn(remove),
});

export const draftOfChange = ({ add, remove }: ChoiceChange): TextMap<string> => ({
  add: joinValues(add),
  remove: joinValues(remove),
});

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
          : draftOfChange(joinChanges(changeOfDraft(sentAbout(field)), { add: [], remove }));
      return () => whileSent(field, removed, send);
    },
    () => asyncDispatch(action),
  )();
