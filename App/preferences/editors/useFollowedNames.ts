import { useCallback, useEffect, useMemo, useRef } from 'react';
import { Keyboard } from 'react-native';
import { useSelector } from 'react-redux';
import { preference } from '../../accounts/loginSlice';
import { getAccountId } from '../../accounts/session/sessionSelectors';
import { useEndOfDraft } from '../../accounts/session/useEndOfDraft';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { useCloseScreen } from '../../navigation/useCloseScreen';
import { type ChoiceChange, type Chosen, withChange } from '../../ui/choices/tickRules';
import { draftName } from '../../ui/form/drafts';
import { useDraft } from '../../ui/form/useDraft';
import { useSubmit } from '../../ui/form/useSubmit';
import type { PREFERENCES_MAP } from '../preferenceKinds';
import { recordPreferenceStep } from '../recordPreferenceStep';
import { changedDraft, changeOfDraft } from './namesChange';
import { spelledLike } from './rowOrder';

type Kind = (typeof PREFERENCES_MAP)['LOCATION' | 'AUTHORITY' | 'KEYWORD'];

interface Editor {
  readonly kind: Kind;
  /** The editor's name in events, and that of the property that holds the names. */
  readonly screen: string;
  readonly property: string;
  readonly save: (change: ChoiceChange) => { readonly type: string };
  /** In which order the names are shown and kept; else the latest comes last. */
  readonly order?: (stored: readonly string[], change: ChoiceChange) => readonly string[];
}

const NONE: readonly string[] = [];

/**
 * A list of names that the account follows, while it is edited. What the user changes is kept
 * apart from the stored list, so that it stays when a newer one arrives.
 */
export const useFollowedNames = ({ kind, screen, property, save, order }: Editor) => {
  const stored = useSelector(preference)[kind.field] ?? NONE;
  const { isBusy, error, refuse, submit } = useSubmit();
  const draft = useDraft(draftName(kind.field, useSelector(getAccountId)), { about: kind.field });
  const { sent, changes, read, type, send } = draft;
  useEndOfDraft(draft);
  const close = useCloseScreen();
  const isSaved = useRef(false);

  useEffect(
    () => () => {
      if (!isSaved.current) recordPreferenceStep('Cancelled', kind.eventKey, { Screen: screen });
    },
    [kind, screen],
  );

  const namesAfter = useCallback(
    (made: ChoiceChange) => order?.(stored, made) ?? [...withChange(new Set(stored), made)],
    [order, stored],
  );
  const names = useMemo(() => namesAfter(changeOfDraft(changes)), [namesAfter, changes]);
  return {
    names,
    chosen: useMemo((): Chosen => new Set(names), [names]),
    /** The name by which a row of the server's list is chosen. */
    nameOf: useMemo(() => spelledLike(stored), [stored]),
    isBusy,
    error,
    refuse,
    edit: useCallback(
      (press: (chosen: Chosen) => ChoiceChange) => {
        // The save doesn't take it along any more.
        if (isBusy) return;
        type((typed) => {
          const before = changeOfDraft({ ...sent, ...typed });
          return changedDraft(typed, press(withChange(new Set(stored), before)));
        });
      },
      [isBusy, sent, stored, type],
    ),
    submit: () => {
      Keyboard.dismiss();
      const change = changeOfDraft(read());
      void submit(
        () => send(() => asyncDispatch(save(change))),
        () => {
          isSaved.current = true;
          close();
          recordPreferenceStep('Saved', kind.eventKey, {
            Screen: screen,
            [property]: namesAfter(change).join(','),
          });
        },
      );
    },
  };
};
