import Search from 'lucide-react-native/icons/search';
import X from 'lucide-react-native/icons/x';
import { Pressable, StyleSheet, TextInput, View } from 'react-native';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { Metrics } from '../Themes/Metrics';

interface Props {
  readonly text: string;
  readonly placeholder: string;
  readonly onChange: (text: string) => void;
  readonly onSubmit: () => void;
  readonly onClear: () => void;
}

export const SearchField = ({ text, placeholder, onChange, onSubmit, onClear }: Props) => (
  <View accessibilityRole="search" style={styles.field}>
    <Search aria-hidden color={Colors.subText} size={20} />
    <TextInput
      accessibilityLabel={placeholder}
      autoCorrect={false}
      enterKeyHint="search"
      onChangeText={onChange}
      onSubmitEditing={onSubmit}
      placeholder={placeholder}
      placeholderTextColor={Colors.subText}
      style={styles.input}
      value={text}
    />
    {text ? (
      <Pressable aria-label="Clear search" onPress={onClear} role="button" style={styles.clear}>
        <X color={Colors.subText} size={20} />
      </Pressable>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 12,
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
  input: {
    ...Fonts.make({ size: 16 }),
    flex: 1,
    minWidth: 0,
    height: Metrics.touchTarget,
    paddingHorizontal: Metrics.basePadding,
    color: Colors.textBlack,
  },
  clear: {
    width: Metrics.touchTarget,
    height: Metrics.touchTarget,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
