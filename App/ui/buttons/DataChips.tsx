import type { ColorValue, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { ScrollView, StyleSheet } from 'react-native';
import { Metrics } from '../../Themes/Metrics';
import { DataChipsStyles } from '../../Themes/sharedStyles/DataChipsStyles';
import { Chip } from './Chip';

interface Props {
  readonly list?: readonly string[];
  /** A text may stand in the list twice, so its place comes with it. */
  readonly onCross?: (text: string, index: number) => void;
  readonly containerStyle?: StyleProp<ViewStyle>;
  readonly textStyle?: StyleProp<TextStyle>;
  readonly crossFillColor?: ColorValue;
  readonly disabled?: boolean;
}

export const DataChips = ({ list = [], onCross, containerStyle, ...chip }: Props) => (
  <ScrollView
    contentContainerStyle={DataChipsStyles.chipsWrapper}
    keyboardShouldPersistTaps="handled"
  >
    {list.map((text, index) => (
      <Chip
        containerStyle={[styles.chip, containerStyle]}
        // biome-ignore lint/suspicious/noArrayIndexKey: a text may stand in the list twice
        key={`${text}:${index}`}
        onCross={() => onCross?.(text, index)}
        text={text}
        {...chip}
      />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({ chip: { marginBottom: Metrics.baseMargin } });
