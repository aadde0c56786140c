/*
 * Shows one section of the onboarding form, with a search bar, the picked chips and the popular
 * ones for a single kind. The picks are kept in the store under the name of the kind, so the
 * component only reads them and dispatches a whole new list at each change. On mount it fills in
 * what is known from the account's state. The form is told of each change that the user makes, and
 * of the search list opening.
 */
import { useEffect, useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { toUpperCaseFirstChar } from '../../core/CommonUtils';
import MiscActions from '../../core/MiscSlice';
import type { CaptureKind } from '../../core/misc/onboardingCapture';
import type { AppState } from '../../core/store/AppState';
import { ownValue } from '../../core/textMap';
import { announce } from '../../platform/input/announce';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { FiltersMap } from '../../tenders/filters/captureFilters';
import { Icon } from '../../ui/Icon';
import { Text } from '../../ui/text/Text';
import { PickedChips, PopularChips } from './CaptureChips';
import { CaptureSearchBar } from './CaptureSearchBar';
import { type Entries, readableLabel } from './captureEntries';
import { preselectedEntries } from './preselectedEntries';

/**
 * One array for all renders: a new one made in the selector would differ at each change in the
 * store and render the section every time.
 */
const NONE: Entries = [];

interface Props extends CaptureKind {
  /**
   * Called for the user's own changes only; the proposal made on mount doesn't go through it.
   */
  readonly onChange: () => void;
  /** Is given the section when its suggestions need the room below. */
  readonly onOpen: (section: View) => void;
}

/** Takes one kind of interest. It starts with what the app knows of it already. */
export const FiltersCaptureSearch = ({ name, onChange, onOpen }: Props) => {
  const dispatch = useDispatch();
  const { getState } = useStore<AppState>();
  const kind = FiltersMap[name];
  const picked = useSelector(
    ({ misc }: AppState) => ownValue(misc.filtersCapturedData, name) ?? NONE,
  );
  const section = useRef<View>(null);

  // The state is read once for a name and not watched, so a later change in the store can't put
  // the proposal back over the user's picks.
  useEffect(() => {
    const known = preselectedEntries({ name }, getState());
    // Only a list that the user emptied is an empty one.
    if (known.length > 0) dispatch(MiscActions.setFiltersCapturedData(name, known));
  }, [dispatch, getState, name]);

  // Replaces the list of this kind, and an empty one is stored as such. The form hears of it first
  // and can withdraw its refusal.
  const change = (entries: Entries) => {
    Keyboard.dismiss();
    onChange();
    dispatch(MiscActions.setFiltersCapturedData(name, entries));
  };
  const add = (...entries: Entries) => {
    change([...picked, ...entries]);
    announce(`${entries.map((entry) => readableLabel(kind, entry)).join(', ')} added`);
  };
  return (
    <View ref={section} style={styles.section}>
      <View style={styles.head}>
        <Icon fill={Colors.accentBlue} name={kind.iconName} width={17} />
        <Text role="heading" style={styles.title}>{`Set your ${kind.displayName}`}</Text>
      </View>
      <CaptureSearchBar
        kind={kind}
        onOpenChange={(opens) => {
          // Only opening is passed on, as closing needs no room.
          if (opens && section.current) onOpen(section.current);
        }}
        onPick={add}
        opensAt={2}
        picked={picked}
        placeholder={kind.searchString}
      />
      {picked.length > 0 && (
        <PickedChips
          kind={kind}
          onRemove={(entry) => change(picked.filter((one) => one !== entry))}
          picked={picked}
        />
      )}
      <PopularChips
        kind={kind}
        onPick={add}
        picked={picked}
        title={`Popular ${toUpperCaseFirstChar(kind.displayName)}`}
      />
    </View>
  );
};

/**
 * The gap lies between the parts that are there, which is why an empty row of picked chips is left
 * out altogether and not drawn without content.
 */
const styles = StyleSheet.create({
  section: { gap: 14 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...Fonts.make({ weight: 'SemiBold', size: 16 }), color: Colors.accentBlue },
});
