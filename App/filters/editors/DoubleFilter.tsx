import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { currencySign } from '../../search/filters/amountUnits';
import type { RangeValue } from '../../search/filters/filterTypes';
import { validateRange } from '../../search/filters/filterValidation';
import TendersActions from '../../search/slice/tendersSlice';
import { AmountField } from './AmountField';
import { amountChange, amountChoices, amountTexts } from './amountRange';
import type { EditorProps } from './editorProps';
import { RangeMessage } from './RangeMessage';

/** Edits a range of amounts. */
export const DoubleFilter = ({ name, filter, tenderMode }: EditorProps) => {
  const dispatch = useDispatch();
  const texts = amountTexts(filter);

  const change = (end: keyof RangeValue, text: string) => {
    const { value, misc } = amountChange({ ...texts, [end]: text }, tenderMode);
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
  const field = (end: keyof RangeValue, label: string) => (
    <View style={end === 'first' && styles.above}>
      <AmountField
        choices={amountChoices(end, texts[end], tenderMode)}
        hasError={Boolean(filter.errors?.[end])}
        label={label}
        onChange={(text) => change(end, text)}
        sign={currencySign(tenderMode)}
        tenderMode={tenderMode}
        text={texts[end]}
      />
      <RangeMessage filter={filter} text={filter.errors?.[end]} />
    </View>
  );
  return (
    <View style={styles.editor}>
      {field('first', 'Minimum')}
      {field('second', 'Maximum')}
    </View>
  );
};

const styles = StyleSheet.create({
  editor: { gap: 18, padding: 16 },
  // Its list lies over the second field.
  above: { zIndex: 1 },
});
