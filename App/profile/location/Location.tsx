/*
 * Shows a full-screen sheet in which places are searched for by text, in one of two modes. With
 * `isSingleSelect` a press hands the name to the owner and closes the sheet at once. Otherwise
 * places are ticked in local state, and nothing reaches the store until Save sends the difference
 * from the stored preferences. Both modes take their names from `useLocationSearch` and show no
 * list while the search field is empty.
 */
import { type Ref, useCallback, useEffect, useImperativeHandle, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { preference } from '../../accounts/loginSlice';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { DataChips } from '../../ui/buttons/DataChips';
import { Column } from '../../ui/Column';
import { ChoiceList } from '../../ui/choices/ChoiceList';
import type { Choice } from '../../ui/choices/ChoiceRow';
import { type Chosen, pressChoice, withChange } from '../../ui/choices/tickRules';
import { FootBar } from '../../ui/FootBar';
import { formStylesheet } from '../../ui/form/formStylesheet';
import { useSubmit } from '../../ui/form/useSubmit';
import { HeaderBar } from '../../ui/HeaderBar';
import { SearchField } from '../../ui/SearchField';
import { Shake } from '../../ui/Shake';
import { Modal } from '../../ui/sheets/Modal';
import { Text } from '../../ui/text/Text';
import { LocationRow } from './LocationRow';
import LocationActions from './locationSlice';
import { useLocationSearch } from './useLocationSearch';

/**
 * The owner opens the sheet through this ref. Visibility is kept inside, so the owner has no flag
 * of its own to keep in step.
 */
export interface LocationHandle {
  setVisible(visible: boolean): void;
}

interface Props {
  /** Picks one place; else several are ticked and kept as those that the alerts are about. */
  readonly isSingleSelect?: boolean;
  /**
   * Called in single mode only; the other mode saves through the store and reports nothing to the
   * owner.
   */
  readonly onSelect?: (name: string) => void;
  readonly ref?: Ref<LocationHandle>;
}

interface SearchProps {
  readonly onClose: () => void;
}

const Search = ({ search }: { readonly search: ReturnType<typeof useLocationSearch> }) => (
  <View style={styles.search}>
    <SearchField
      autoFocus
      onChangeText={search.type}
      placeholder="Search location"
      value={search.text}
    />
  </View>
);

/**
 * A single pick closes the sheet, so no row is ever ticked. One shared empty set keeps the prop
 * the same between renders.
 */
const NOTHING: Chosen = new Set();

const OneLocation = ({ onSelect, onClose }: SearchProps & Required<Pick<Props, 'onSelect'>>) => {
  const search = useLocationSearch();
  const pick = useCallback(
    ({ name }: Choice) => {
      onSelect(name);
      onClose();
    },
    [onSelect, onClose],
  );
  // Stays the same function as long as `pick` does, which lets the memoised rows skip a redraw
  // while the user types.
  const row = useCallback(
    (choice: Choice) => <LocationRow choice={choice} onPress={pick} />,
    [pick],
  );
  return (
    <>
      <Search search={search} />
      {search.text !== '' && (
        <ChoiceList
          choices={search.choices}
          chosen={NOTHING}
          onPress={pick}
          onRetry={search.retry}
          renderRow={row}
          state={search.state}
        />
      )}
    </>
  );
};

const SeveralLocations = ({ onClose }: SearchProps) => {
  const search = useLocationSearch();
  const { locations: kept = [] } = useSelector(preference);
  // The stored places are read once, at mount. If the store changes later, the user's unsaved
  // ticks are not overwritten.
  const [chosen, setChosen] = useState<Chosen>(() => new Set(kept));
  const { isBusy, error, refusals, refuse, submit } = useSubmit();
  // Serves both the rows and the crosses on the chips. It works from the previous set, so two
  // quick presses both count, and it needs no dependencies.
  const press = useCallback(
    ({ name }: Choice) => setChosen((before) => withChange(before, pressChoice(before, name))),
    [],
  );
  const save = () => {
    Keyboard.dismiss();
    // At least one place has to stay ticked. An empty choice is refused here and no request goes
    // out.
    if (chosen.size === 0) {
      refuse();
      return;
    }
    // `add` carries every ticked place, also those already stored; `remove` carries only stored
    // ones that were unticked. With Pune and Goa stored and Goa and Delhi ticked, Goa and Delhi
    // are added and Pune is removed.
    const change = { add: [...chosen], remove: kept.filter((name) => !chosen.has(name)) };
    void submit(() => asyncDispatch(LocationActions.saveLocations(change)), onClose);
  };
  // The chip block appears only if places were stored before, but its chips are the current ticks,
  // so crossing one takes it away at once while the store still has it.
  return (
    <>
      <Search search={search} />
      {kept.length > 0 && (
        <View style={styles.chosen}>
          <Text role="heading" style={styles.heading}>
            Selected preferences
          </Text>
          <DataChips list={[...chosen]} onCross={(name) => press({ name })} />
        </View>
      )}
      <View style={styles.list}>
        {search.text !== '' && (
          <ChoiceList
            choices={search.choices}
            chosen={chosen}
            onPress={press}
            onRetry={search.retry}
            state={search.state}
          />
        )}
      </View>
      <Text aria-live="polite" style={[formStylesheet.errorBlock, styles.refusal]}>
        {error}
      </Text>
      <Shake refusals={refusals}>
        <FootBar buttons={[{ text: 'Save', isBusy, onPress: save }]} />
      </Shake>
    </>
  );
};

/**
 * A constant rather than an inline default, so that `pick` isn't made anew on every render when
 * the owner passes no handler.
 */
const nothing = (): void => {};

/** A sheet over the whole screen on which places are searched for. Its owner opens it. */
export const Location = ({ isSingleSelect = false, onSelect = nothing, ref }: Props) => {
  const dispatch = useDispatch();
  const [isVisible, setIsVisible] = useState(false);
  // The keyboard is dismissed on opening as well as on closing, so one that belongs to the screen
  // below doesn't stay over the sheet.
  const setVisible = useCallback((visible: boolean) => {
    Keyboard.dismiss();
    setIsVisible(visible);
  }, []);
  const close = useCallback(() => setVisible(false), [setVisible]);
  useImperativeHandle(ref, () => ({ setVisible }), [setVisible]);
  // Runs when the component mounts, not each time the sheet opens. It puts the whole location
  // state back to its start, so names found earlier and the current city are dropped as well.
  useEffect(() => {
    dispatch(LocationActions.restore());
  }, [dispatch]);
  return (
    <Modal
      applyAppGradient={false}
      backdropColor={Colors.white}
      height="100%"
      hideModalContentWhileAnimating
      label="Location"
      onBackButtonPress={close}
      onBackdropPress={close}
      visible={isVisible}
      width="100%"
    >
      <View style={styles.screen}>
        <HeaderBar onBack={close} title="Location" width="form" />
        <Column width="form">
          {isSingleSelect ? (
            <OneLocation onClose={close} onSelect={onSelect} />
          ) : (
            <SeveralLocations onClose={close} />
          )}
        </Column>
      </View>
    </Modal>
  );
};

/**
 * The chips take at most 40% of the height and scroll room is left to the results, which fill the
 * rest through `flex: 1`.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignSelf: 'stretch', backgroundColor: Colors.white },
  search: { padding: 12 },
  chosen: { maxHeight: '40%', paddingHorizontal: 12 },
  heading: {
    ...Fonts.make({ weight: 'SemiBold', size: 14 }),
    marginBottom: 8,
    color: Colors.darkSlateBlue,
  },
  list: { flex: 1 },
  refusal: { paddingHorizontal: 12 },
});
