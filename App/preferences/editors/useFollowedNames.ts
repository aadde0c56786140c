import { useCallback, useEffect, useMemo, useRef } from 'react';
import { Keyboard } from 'react-native';
import { useSelector } from 'react-redux';
import { preference } from '../../accounts/loginSlice';
import { nameFinder } from '../../core/names';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { useCloseScreen } from '../../navigation/useCloseScreen';
import {
  type ChoiceChange,
  type Chosen,
  joinChanges,
  withChange,
} from '../../ui/choices/tickRules';
import { createDrafts } from '../../ui/form/drafts';
import { useDraftIn } from '../../ui/form/useDraft';
import { PREFERENCES, type PREFERENCES_MAP } from '../preferenceKinds';
import { recordPreferenceStep } from '../recordPreferenceStep';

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
const NO_CHANGE: ChoiceChange = { add: NONE, remove: NONE };

const drafts = createDrafts<{ readonly [Field in Kind['field']]?: ChoiceChange }>({});

/**
 * A list of names that the account follows, while it is edited. What the user changes is kept
 * apart from the stored list, so that it stays when a newer one arrives.
 */
export const useFollowedNames = ({ kind, screen, property, save, order }: Editor) => {
  const { field } = kind;
  const stored = useSelector(preference)[field] ?? NONE;
  const { isBusy, isWaiting, error, refuse, changes, read, type, submit } = useDraftIn(drafts, {
    name: field,
    about: PREFERENCES,
    endsWithForm: true,
  });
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
  const followed = useMemo(() => nameFinder(stored), [stored]);
  const change = changes[field] ?? NO_CHANGE;
  const names = useMemo(() => namesAfter(change), [namesAfter, change]);
  return {
    names,
    chosen: useMemo((): Chosen => new Set(names), [names]),
    /** The name by which a row of the server's list is chosen: as the account follows it already. */
    nameOf: useCallback((name: string) => followed(name) ?? name, [followed]),
    isBusy,
    isWaiting,
    error,
    refuse,
    edit: useCallback(
      (press: (chosen: Chosen) => ChoiceChange) => {
        type((typed) => {
          const before = typed[field] ?? NO_CHANGE;
          const pressed = press(withChange(new Set(stored), before));
          return { [field]: joinChanges(before, pressed) };
        });
      },
      [field, stored, type],
    ),
    submit: () => {
      Keyboard.dismiss();
      const wanted = read()[field] ?? NO_CHANGE;
      void submit(
        () => asyncDispatch(save(wanted)),
        () => {
          isSaved.current = true;
          close();
          recordPreferenceStep('Saved', kind.eventKey, {
            Screen: screen,
            [property]: namesAfter(wanted).join(','),
          });
        },
      );
    },
  };
};
