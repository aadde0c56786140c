import { Keyboard, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { keyboardOnDrag } from '../../platform/input/keyboardOnDrag';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { CustomTextBox, type TextBoxProps } from '../../ui/form/CustomTextBox';
import { Spinner } from '../../ui/states/Spinner';
import { Text } from '../../ui/text/Text';
import type { NameSearch } from './useNameSearch';

interface Props extends TextBoxProps {
  readonly search: NameSearch;
}

/** A name that may be typed, or picked from those that the server knows. */
export const NameField = ({ search, ...field }: Props) => {
  const { label, onChange } = field;
  const type = (text: string) => {
    onChange(text);
    search.ask(text);
  };
  const focus: TextBoxProps['onFocus'] = (event) => {
    field.onFocus?.(event);
    search.reopen();
  };
  const pick = (name: string) => {
    Keyboard.dismiss();
    onChange(name);
    search.forget();
  };
  return (
    <View>
      <CustomTextBox {...field} onChange={type} onFocus={focus} />
      {search.isLoading && <Spinner size={16} style={styles.loader} />}
      {search.names.length > 0 && (
        <ScrollView
          {...keyboardOnDrag}
          aria-label={`Suggestions for ${label}`}
          keyboardShouldPersistTaps="handled"
          nestedScrollEnabled
          role="group"
          style={styles.list}
        >
          {search.names.map((name) => (
            <Pressable key={name} onPress={() => pick(name)} role="button" style={styles.row}>
              <Text numberOfLines={1} style={styles.name}>
                {name}
              </Text>
            </Pressable>
          ))}
        </ScrollView>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  loader: { position: 'absolute', top: 40, right: 12 },
  list: {
    maxHeight: 4.5 * Metrics.touchTarget,
    borderWidth: 1,
    borderColor: Colors.colorBorder,
    borderRadius: 4,
    backgroundColor: Colors.white,
  },
  row: {
    minHeight: Metrics.touchTarget,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.colorBorder,
  },
  name: { ...Fonts.make({ size: 14 }), color: Colors.textBlack },
});
