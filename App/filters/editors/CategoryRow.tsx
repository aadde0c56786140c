/*
 * Draws a category as a tick row and, when it is unfolded, its sub-items in a short scrolling list
 * below. Ticks are worked out from the chosen values in the surrounding context, and presses go to
 * the CATEGORY filter through changeValues. Whether the row is unfolded belongs to the parent,
 * which learns of a press on the arrow through onToggle.
 */
import { memo } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Metrics } from '../../Themes/Metrics';
import type { Suggestion } from '../../tenders/lists/suggestionPages';
import { FoldArrow } from '../../ui/buttons/FoldArrow';
import { TickRow } from '../../ui/choices/ChoiceRow';
import { useChosen } from '../../ui/choices/chosenContext';
import {
  type ChoiceGroup,
  pressGroup,
  pressSubItem,
  tickOfGroup,
  tickOfSubItem,
} from '../../ui/choices/tickRules';
import { changeValues } from './changeValues';

const SubItem = ({ group, name }: { readonly group: ChoiceGroup; readonly name: string }) => {
  // The whole group goes along with the name, since both the tick and the press of a sub-item are
  // worked out from the group as well.
  const tick = useChosen((chosen) => tickOfSubItem(chosen, group, name));
  const press = () => changeValues('CATEGORY', (chosen) => pressSubItem(chosen, group, name));
  return <TickRow name={name} onPress={press} tick={tick} />;
};

/**
 * The row is memoized and compares these by identity. Unfolding shows only if the parent passes a
 * new category object, and a new onToggle at each drawing would draw every row again.
 */
interface Props {
  readonly category: Suggestion;
  readonly onToggle: (category: Suggestion) => void;
}

/** A category with those that lie in it, or one that was found by its name. */
export const CategoryRow = memo(({ category, onToggle }: Props) => {
  // There are three cases for expanded: undefined draws no arrow, false draws a closed one, and
  // true draws an open one with the sub-items.
  const { name, subItems = [], expanded, parentName } = category;
  const group = { name, subItems };
  const tick = useChosen((chosen) => tickOfGroup(chosen, group));
  return (
    <View style={expanded && styles.open}>
      <TickRow
        detail={parentName && `Within ${parentName}`}
        name={name}
        onPress={() => changeValues('CATEGORY', (chosen) => pressGroup(chosen, group))}
        tick={tick}
      >
        {expanded !== undefined && (
          <Pressable
            aria-expanded={expanded}
            aria-label={`Categories in ${name}`}
            onPress={() => onToggle(category)}
            role="button"
            style={styles.arrow}
          >
            <FoldArrow isOpen={expanded} />
          </Pressable>
        )}
      </TickRow>
      {expanded && (
        <ScrollView keyboardShouldPersistTaps="handled" nestedScrollEnabled style={styles.subItems}>
          {subItems.map((item) => (
            <SubItem group={group} key={item} name={item} />
          ))}
        </ScrollView>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  open: { backgroundColor: Colors.colorBackground },
  arrow: {
    width: 52,
    height: Metrics.touchTarget,
    marginRight: -16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // Half of a row more shows that there are others.
  subItems: { maxHeight: 3.5 * Metrics.touchTarget, marginLeft: 24 },
});
