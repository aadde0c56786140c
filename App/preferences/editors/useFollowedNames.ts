import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { accountId, preference } from '../../accounts/loginSlice';
import { useEndOfDraft } from '../../accounts/session/useEndOfDraft';
import type { AppState } from '../../core/store/AppState';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { joinValues, splitValues } from '../../core/valueList';
import { useCloseScreen } from '../../navigation/useCloseScreen';
import {
  type ChoiceChange,
  type Chosen,
  joinChanges,
  withChange,
} from '../../ui/choices/tickRules';
import { draftName, draftOf, forgetDraft, keepDraft } from '../../ui/form/drafts';
import { useReadableState } from '../../ui/form/useReadableState';
import { useSubmit } from '../../ui/form/useSubmit';
import type { PREFERENCES_MAP } from '../preferenceKinds';
import { recordPreferenceStep } from '../recordPreferenceStep';
import { spelledLike } from './rowOrder';

type Kind = (typeof PREFERENCES_MAP)['LOCATION' | 'AUTHORITY' | 'KEYWORD'];

interface Editor {
  readonly kind: Kind;
  /** The editor's name in events, and that of the property that holds the names. */
  readonly screen: string;
  readonly property: string;
  readonly save: (names: readonly string[], opened: readonly string[]) => { readonly type: string };
  /** In which order the names are shown and kept; else the latest comes last. */
  readonly order?: (stored: readonly string[], change: ChoiceChange) => readonly string[];
}

const NONE: readonly string[] = [];

const kept = (text = ''): readonly string[] => splitValues(text).filter(Boolean);

/** The change, which is there again after a new sign-in if the session ended in the middle of it. */
const useChange = (field: string, isOnItsWay: boolean) => {
  const { getState } = useStore<AppState>();
  const [draft] = useState(() => draftName(field, accountId(getState().login)));
  const state = useReadableState((): ChoiceChange => {
    const { add, remove } = draftOf(draft);
    return { add: kept(add), remove: kept(remove) };
  });
  const change = state.value;
  useEffect(() => {
    keepDraft(draft, { add: joinValues(change.add), remove: joinValues(change.remove) });
  }, [draft, change]);
  useEndOfDraft(draft, isOnItsWay);
  return { ...state, forget: () => forgetDraft(draft) };
};

/**
 * A list of names that the account follows, while it is edited. What the user changes is kept
 * apart from the stored list, so that it stays when a newer one arrives.
 */
export const useFollowedNames = ({ kind, screen, property, save, order }: Editor) => {
  const stored = useSelector(preference)[kind.field] ?? NONE;
  const { isBusy, error, refuse, submit } = useSubmit();
  const { value: change, change: setChange, read, forget } = useChange(kind.field, isBusy);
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
  const names = useMemo(() => namesAfter(change), [namesAfter, change]);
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
        setChange((before) => joinChanges(before, press(withChange(new Set(stored), before))));
      },
      [isBusy, stored, setChange],
    ),
    submit: () => {
      Keyboard.dismiss();
      const saved = namesAfter(read());
      void submit(
        async () => {
          await asyncDispatch(save(saved, stored));
          forget();
        },
        () => {
          isSaved.current = true;
          close();
          recordPreferenceStep('Saved', kind.eventKey, {
            Screen: screen,
            [property]: saved.join(','),
          });
        },
      );
    },
  };
};
