import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useSelector } from 'react-redux';
import { preference } from '../../accounts/loginSlice';
import { asyncDispatch } from '../../core/StoreUtil';
import { useCloseScreen } from '../../navigation/useCloseScreen';
import {
  type ChoiceChange,
  type Chosen,
  joinChanges,
  withChange,
} from '../../ui/choices/tickRules';
import { useSubmit } from '../../ui/form/useSubmit';
import type { PREFERENCES_MAP } from '../preferenceKinds';
import { recordPreferenceStep } from '../recordPreferenceStep';

type Kind = (typeof PREFERENCES_MAP)['LOCATION' | 'AUTHORITY' | 'KEYWORD'];

interface Editor {
  readonly kind: Kind;
  /** The editor's name in events, and that of the property that holds the names. */
  readonly screen: string;
  readonly property: string;
  readonly save: (names: readonly string[]) => { readonly type: string };
  /** In which order the names are shown and kept; else the latest comes last. */
  readonly order?: (stored: readonly string[], change: ChoiceChange) => readonly string[];
}

const NONE: readonly string[] = [];
const NO_CHANGE: ChoiceChange = { add: NONE, remove: NONE };

/**
 * A list of names that the account follows, while it is edited. What the user changes is kept
 * apart from the stored list, so that it stays when a newer one arrives.
 */
export const useFollowedNames = ({ kind, screen, property, save, order }: Editor) => {
  const stored = useSelector(preference)[kind.field] ?? NONE;
  const [change, setChange] = useState(NO_CHANGE);
  const { isBusy, error, submit } = useSubmit();
  const close = useCloseScreen();
  const isSaved = useRef(false);

  useEffect(
    () => () => {
      if (!isSaved.current) recordPreferenceStep('Cancelled', kind.eventKey, { Screen: screen });
    },
    [kind, screen],
  );

  const names = useMemo(
    () => order?.(stored, change) ?? [...withChange(new Set(stored), change)],
    [order, stored, change],
  );
  return {
    names,
    chosen: useMemo((): Chosen => new Set(names), [names]),
    isBusy,
    error,
    edit: useCallback(
      (press: (chosen: Chosen) => ChoiceChange) => {
        // The save doesn't take it along any more.
        if (isBusy) return;
        setChange((before) => joinChanges(before, press(withChange(new Set(stored), before))));
      },
      [isBusy, stored],
    ),
    submit: () => {
      Keyboard.dismiss();
      void submit(
        () => asyncDispatch(save(names)),
        () => {
          isSaved.current = true;
          close();
          recordPreferenceStep('Saved', kind.eventKey, {
            Screen: screen,
            [property]: names.join(','),
          });
        },
      );
    },
  };
};
