/*
 * Draws a minimum and a maximum field, each inside a drop-down of usual amounts. The texts are
 * read from the filter entry at each drawing, so nothing is kept here and a change shows once the
 * store has it. Typing and picking take the same path: both texts become a value with its units,
 * which is validated and then dispatched.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { currencySign } from '../../tenders/filters/amounts/amountUnits';
import type { RangeValue } from '../../tenders/filters/filterTypes';
import { validateRange } from '../../tenders/filters/filterValidation';
import TendersActions from '../../tenders/slice/tendersSlice';
import { FormScroll } from '../../ui/form/scroll/FormScroll';
import { DropDown } from '../../ui/sheets/DropDown';
import { AmountField } from './AmountField';
import { type AmountChoice, amountChange, amountChoices, amountTexts } from './amountRange';
import type { EditorProps } from './editorProps';
import { RangeMessage } from './RangeMessage';

const LABELS = { first: 'Minimum', second: 'Maximum' };

const titleOf = ({ title }: AmountChoice): string => title;

/** Edits a range of amounts: typed, or picked from the usual ones. */
export const DoubleFilter = ({ name, filter, tenderMode }: EditorProps) => {
  const dispatch = useDispatch();
  const texts = amountTexts(filter);

  // The changed end is laid over both current texts: with 100 as the minimum, entering 500 as the
  // maximum passes 100 and 500 on. Value and misc are always made from both ends together, so
  // neither can go stale.
  const change = (end: keyof RangeValue, text: string) => {
    const { value, misc } = amountChange({ ...texts, [end]: text }, tenderMode);
    // Unlike days, amounts are validated along with their misc, which comes from the same
    // amountChange and so fits the value.
    const { errors } = validateRange(name, value, misc);
    // A side without an error of its own loses the one that it had.
    dispatch(
      TendersActions.updateFilterValueAndErrors(
        name,
        value,
        { first: '', second: '', ...errors },
        misc,
      ),
    );
  };
  // A picked value is turned into text first, because change works on texts for both ends.
  const field = (end: keyof RangeValue) => (
    <View>
      <DropDown
        items={amountChoices(end, texts[end], tenderMode)}
        onPick={({ value }) => change(end, String(value))}
        textOf={titleOf}
      >
        <AmountField
          hasError={Boolean(filter.errors?.[end])}
          label={LABELS[end]}
          onChange={(text) => change(end, text)}
          sign={currencySign(tenderMode)}
          tenderMode={tenderMode}
          text={texts[end]}
        />
      </DropDown>
      <RangeMessage filter={filter} text={filter.errors?.[end]} />
    </View>
  );
  return (
    <FormScroll contentContainerStyle={styles.editor}>
      {field('first')}
      {field('second')}
    </FormScroll>
  );
};

const styles = StyleSheet.create({
  editor: { gap: 18, padding: 16 },
});
