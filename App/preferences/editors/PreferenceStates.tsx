/*
 * Lets the user tick states from a list that is fetched as a whole and then filtered on the phone.
 * The store supplies the states, the typed text narrows them, and ticks collect in the draft of
 * useFollowedNames until Save. Select All works on the full list, not on the narrowed one.
 */
import { useCallback, useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { useRequest } from '../../core/useRequest';
import LocationActions from '../../profile/location/locationSlice';
import { type Choice, TickRow } from '../../ui/choices/ChoiceRow';
import { pressChoice } from '../../ui/choices/tickRules';
import { PREFERENCES_MAP } from '../preferenceKinds';
import PreferencesActions from '../preferencesSlice';
import { WithPreference } from '../WithPreference';
import { PickerScreen } from './PickerScreen';
import { tickedFirst, useChoiceForOrder } from './rowOrder';
import { useFollowedNames } from './useFollowedNames';

const EDITOR = {
  kind: PREFERENCES_MAP.LOCATION,
  screen: 'Location',
  property: 'Location',
  save: LocationActions.saveLocations,
} as const;

/** The states that the server knows, and those of them whose name holds the text. */
const useStates = (text: string, nameOf: (name: string) => string) => {
  const { state, ask } = useRequest(PreferencesActions.getStatesList);
  const known = useSelector(({ preferences }: AppState) => preferences.statesList);
  // The name identifies a state in the ticks, while the label is only shown and searched.
  const states = useMemo(
    () =>
      known.flatMap(({ name, displayName }): Choice[] =>
        name ? [{ name: nameOf(name), label: displayName }] : [],
      ),
    [known, nameOf],
  );
  // Case and outer spaces are ignored, and a state without a label is searched by its name. An
  // empty text is part of any label, so it keeps the whole list.
  const found = useMemo(() => {
    const wanted = text.trim().toLowerCase();
    return states.filter(({ name, label = name }) => label.toLowerCase().includes(wanted));
  }, [states, text]);
  // States already in the store count as complete whatever the request is doing, so a failed
  // request does not hide them. An empty list is complete only once the request is done.
  const isKnown = states.length > 0 || state === 'done';
  return { states, found, state: isKnown ? 'complete' : state, ask } as const;
};

const Editor = () => {
  const editor = useFollowedNames(EDITOR);
  const { chosen, edit, nameOf } = editor;
  const [text, setText] = useState('');
  const { states, found, state, ask } = useStates(text, nameOf);
  const order = useChoiceForOrder(found, chosen);
  // The account may follow others, which the server no longer lists.
  const isAll = states.every(({ name }) => chosen.has(name));

  const press = useCallback(
    ({ name }: Choice) => edit((before) => pressChoice(before, name)),
    [edit],
  );
  // With Goa and Kerala listed and a third, unlisted name followed as well, pressing while both
  // are ticked removes all three. If one is unticked, the press only adds, and the unlisted name
  // stays. Clearing the search then brings the whole list into view.
  const pressAll = () => {
    edit((before) =>
      isAll
        ? { add: [], remove: [...before] }
        : { add: states.map(({ name }) => name), remove: [] },
    );
    setText('');
  };

  // Select All is left out when nothing is found. That also covers an empty list of states, for
  // which isAll is true.
  return (
    <PickerScreen
      choices={useMemo(() => tickedFirst(found, order), [found, order])}
      editor={editor}
      header={
        found.length > 0 ? (
          <TickRow name="Select All" onPress={pressAll} tick={isAll ? 'on' : 'off'} />
        ) : null
      }
      onPress={press}
      onRetry={ask}
      onType={setText}
      placeholder="Search your state"
      state={state}
      text={text}
    />
  );
};

/** Edits the states that the account follows. */
export const PreferenceStates = () => (
  <WithPreference>
    <Editor />
  </WithPreference>
);
