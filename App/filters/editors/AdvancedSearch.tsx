/*
 * Draws a framed box with its title on the border, then whatever the parent passes as children,
 * then a checkbox for each fixed value of the ADVANCED_SEARCH filter. The filter entry is read
 * straight from the store, so the parent need not hand it over. A press goes through changeValues,
 * which gives pressOption the values chosen so far, and the boxes are drawn anew from the entry
 * that results.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { getFixedFilterValue } from '../../tenders/filters/fixedValues';
import { CheckBox } from '../../ui/buttons/CheckBox';
import { type ChoiceChange, type Chosen, pressChoice } from '../../ui/choices/tickRules';
import { Text } from '../../ui/text/Text';
import { changeValues, chosenOf } from './changeValues';

/** To search in the bill of quantities too and to search only there rule each other out. */
const OPPOSITES = new Map([
  ['ENABLE_BOQ_SEARCH', 'ONLY_BOQ_SEARCH'],
  ['ONLY_BOQ_SEARCH', 'ENABLE_BOQ_SEARCH'],
]);

/**
 * When the press adds one of the two opposites, the other is removed in the same change: pressing
 * ONLY_BOQ_SEARCH also removes ENABLE_BOQ_SEARCH. A press that adds nothing, or an option without
 * an opposite, keeps the change from pressChoice as it is.
 */
const pressOption = (chosen: Chosen, option: string): ChoiceChange => {
  const change = pressChoice(chosen, option);
  const opposite = OPPOSITES.get(option);
  return change.add.length && opposite ? { ...change, remove: [opposite] } : change;
};

const optionsOf = ({ tenders }: AppState) => tenders.filters.ADVANCED_SEARCH;

/** Words that must not occur, and how the keywords are looked for. */
export const AdvancedSearch = ({ children }: { readonly children: ReactNode }) => {
  const filter = useSelector(optionsOf);
  const chosen = chosenOf(filter);
  return (
    <View style={styles.box}>
      <Text role="heading" style={styles.title}>
        Advanced Search
      </Text>
      {children}
      <View>
        {filter?.fixedValue?.map((label) => {
          // The label is only shown; what is stored and compared is the value made from it.
          const option = getFixedFilterValue(label);
          return (
            <CheckBox
              isChecked={chosen.has(option)}
              key={option}
              label={label}
              onChange={() =>
                changeValues('ADVANCED_SEARCH', (before) => pressOption(before, option))
              }
            >
              <Text style={styles.option}>{label}</Text>
            </CheckBox>
          );
        })}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    gap: 8,
    marginTop: 10,
    paddingTop: 18,
    paddingBottom: 6,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: Colors.colorBorder,
    borderRadius: 8,
  },
  // On the border.
  title: {
    ...Fonts.make({ weight: 'SemiBold', size: 13 }),
    position: 'absolute',
    top: -10,
    left: 8,
    paddingHorizontal: 6,
    color: Colors.textBlack,
    backgroundColor: Colors.white,
  },
  option: { ...Fonts.make({ size: 14 }), color: Colors.textBlack },
});
