/*
 * Draws groups of values with their items indented below, each with a tick of its own. groupsOf
 * reads the groups from the filter, and a press on a row lets pressWhole or pressItem work out
 * what to add and remove. Every such change also empties the filter of cities.
 */
import { memo, useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { appStore } from '../../../core/store/processSlots';
import type { FilterKey } from '../../../tenders/filters/filterTypes';
import TendersActions from '../../../tenders/slice/tendersSlice';
import { ChoiceList } from '../../../ui/choices/ChoiceList';
import { TickRow } from '../../../ui/choices/ChoiceRow';
import { useChosen } from '../../../ui/choices/chosenContext';
import {
  type ChoiceChange,
  type ChoiceGroup,
  type Chosen,
  tickOf,
} from '../../../ui/choices/tickRules';
import { changeValues, chosenOf } from '../changeValues';
import type { EditorProps } from '../editorProps';
import { groupsOf, pressItem, pressWhole } from './nestedTicks';

/** Cities were chosen within what changes here. */
const change = (name: FilterKey, press: (chosen: Chosen) => ChoiceChange): void => {
  // changeValues clears a dependent filter just for the names in its own table, so the cities are
  // cleared here whatever the name of the edited filter.
  changeValues(name, press);
  appStore().dispatch(TendersActions.clearFilterValues('DISTRICT_LOCATION'));
};

/**
 * Groups and items lie in one flat set of names, so the same row and the same lookup serve both.
 */
const Item = ({ name, onPress }: { readonly name: string; readonly onPress: () => void }) => (
  <TickRow name={name} onPress={onPress} tick={useChosen((chosen) => tickOf(chosen, name))} />
);

interface GroupProps {
  readonly filterName: FilterKey;
  readonly group: ChoiceGroup;
}

/**
 * What a press does is worked out from the choice in the store at that moment. With Goa ticked in
 * a group of Goa and Gujarat, a tap on Gujarat ticks the group too; a later tap on Goa unticks Goa
 * and the group, but leaves Gujarat.
 */
const Group = memo(({ filterName, group }: GroupProps) => (
  <View>
    <Item
      name={group.name}
      onPress={() => change(filterName, (chosen) => pressWhole(chosen, group))}
    />
    <View style={styles.items}>
      {group.subItems.map((item) => (
        <Item
          key={item}
          name={item}
          onPress={() => change(filterName, (chosen) => pressItem(chosen, group, item))}
        />
      ))}
    </View>
  </View>
));

/**
 * The rows handle their own presses, so the list gets a handler that does nothing.
 */
const nothing = (): void => {};

/** Edits a list in two levels, which the server sends with the filter. */
export const StringNestedFilter = ({ name, filter }: EditorProps) => {
  const groups = useMemo(() => groupsOf(filter), [filter]);
  const chosen = useMemo(() => chosenOf(filter), [filter]);
  const renderRow = useCallback(
    (group: ChoiceGroup) => <Group filterName={name} group={group} />,
    [name],
  );
  return (
    <ChoiceList
      choices={groups}
      chosen={chosen}
      isInline={!filter.fullView}
      onPress={nothing}
      renderRow={renderRow}
    />
  );
};

const styles = StyleSheet.create({ items: { marginLeft: 24 } });
