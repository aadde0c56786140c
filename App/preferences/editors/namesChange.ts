import { preference } from '../../accounts/loginSlice';
import { appStore } from '../../core/store/processSlots';
import { asyncDispatch } from '../../core/store/StoreUtil';
import type { TextMap } from '../../core/textMap';
import { joinValues, splitValues } from '../../core/valueList';
import { type ChoiceChange, joinChanges } from '../../ui/choices/tickRules';
import { sentAbout, whileSent } from '../../ui/form/drafts';
import type { Removals } from '../overview/preferenceCards';
import { NAME_FIELDS } from '../preferenceKinds';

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

/** All names of one kind, or of every kind, with those that are being added. */
export const allNames = (only?: keyof Removals): Removals => {
  const stored = preference(appStore().getState());
  return Object.fromEntries(
    NAME_FIELDS.filter((field) => (only ?? field) === field).map((field) => [
      field,
      [...(stored[field] ?? []), ...changeOfDraft(sentAbout(field)).add],
    ]),
  );
};

/** Awaits an action that removes these names. An editor that opens meanwhile is without them. */
export const dispatchRemoval = (
  action: { readonly type: string },
  removals: Removals,
): Promise<unknown> =>
  NAME_FIELDS.reduce(
    (send, field) => {
      const remove = removals[field];
      if (!remove?.length) return send;
      const change = joinChanges(changeOfDraft(sentAbout(field)), { add: [], remove });
      return () => whileSent(field, draftOfChange(change), send);
    },
    () => asyncDispatch(action),
  )();
