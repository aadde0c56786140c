/*
 * Shows the error of a range, and reports the same text through useTypedField.
 */
import { View } from 'react-native';
import { FILTER_MODE } from '../../tenders/filters/amounts/rangePresets';
import type { FilterEntry } from '../../tenders/filters/filterTypes';
import { formStylesheet } from '../../ui/form/formStylesheet';
import { useTypedField } from '../../ui/form/typedFields';
import { Text } from '../../ui/text/Text';

interface Props {
  readonly filter: FilterEntry;
  readonly text?: string;
}

/** What is wrong with a range that was entered by hand. */
export const RangeMessage = ({ filter, text = '' }: Props) => {
  // Under a ready-made range, or with no mode set, an error left in the entry stays silent.
  const message = filter.misc?.selectedMode === FILTER_MODE.RANGE ? text : '';
  useTypedField(() => message);
  // The live region stays in place while empty, so a message that appears is a change within it.
  return (
    <View aria-live="polite">
      {message ? <Text style={formStylesheet.errorBlock}>{message}</Text> : null}
    </View>
  );
};
