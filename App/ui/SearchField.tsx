import { memo, type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { Metrics } from '../Themes/Metrics';
import { IconButton } from './buttons/IconButton';
import { Icon } from './Icon';
import { Text } from './text/Text';

export type SearchFieldHandle = Pick<TextInput, 'focus' | 'blur'>;

interface Props
  extends Pick<
    TextInputProps,
    'autoFocus' | 'selectTextOnFocus' | 'onFocus' | 'onBlur' | 'onSubmitEditing' | 'enterKeyHint'
  > {
  readonly value: string;
  readonly onChangeText: (text: string) => void;
  /** Also what screen readers call the field. */
  readonly placeholder: string;
  /** What is wrong with the text; stands under the field. */
  readonly error?: string;
  readonly ref?: Ref<SearchFieldHandle>;
}

const Field = ({ value, onChangeText, placeholder, error, ref, ...input }: Props) => {
  const field = useRef<TextInput>(null);
  useImperativeHandle(ref, () => ({
    focus: () => field.current?.focus(),
    blur: () => field.current?.blur(),
  }));
  const clear = () => {
    onChangeText('');
    field.current?.focus();
  };
  return (
    <View>
      <View
        accessibilityRole="search"
        aria-label={placeholder}
        style={[styles.box, error ? styles.wrong : undefined]}
      >
        <Icon fill={Colors.subText} name="SearchIconNew" width={18} />
        <TextInput
          {...input}
          aria-label={placeholder}
          autoCapitalize="none"
          autoCorrect={false}
          onChangeText={onChangeText}
          placeholder={placeholder}
          placeholderTextColor={Colors.subText}
          ref={field}
          style={styles.input}
          submitBehavior="submit"
          value={value}
        />
        {value ? (
          <IconButton
            fill={Colors.subText}
            label={`Clear ${placeholder}`}
            name="Cross"
            onPress={clear}
            size={12}
          />
        ) : null}
      </View>
      {error ? (
        <Text role="alert" style={styles.error}>
          {error}
        </Text>
      ) : null}
    </View>
  );
};

/** The field in which a list is searched. Ticks in that list don't draw it again. */
export const SearchField = memo(Field);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: Colors.formBorderColorGrey,
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
  wrong: { borderColor: Colors.secondaryRed },
  input: {
    ...Fonts.make({ size: 15 }),
    flex: 1,
    minWidth: 0,
    minHeight: Metrics.touchTarget,
    paddingHorizontal: 10,
    color: Colors.textBlack,
    // The caret shows the focus: the field has it as long as somebody types.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  error: {
    ...Fonts.make({ weight: 'Medium', size: 12 }),
    marginTop: 6,
    color: Colors.secondaryRed,
  },
});
