/*
 * Draws a search box with an icon, a text input, a cross that empties it and an error line
 * beneath. The text lives with the parent: the field shows value and reports changes through
 * onChangeText, keeping just the focus state for itself. Callers reach the input through a handle
 * that can focus and blur it.
 */
import { memo, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { Colors } from '../Themes/Colors';
import { Metrics } from '../Themes/Metrics';
import { IconButton } from './buttons/IconButton';
import { BOX_PADDING, boxStyle, formStylesheet } from './form/formStylesheet';
import { useWrongField } from './form/scroll/wrongFields';
import { Icon } from './Icon';
import { Text } from './text/Text';

export type SearchFieldHandle = Pick<TextInput, 'focus' | 'blur'>;

interface Props
  extends Pick<
    TextInputProps,
    'autoFocus' | 'selectTextOnFocus' | 'onFocus' | 'onBlur' | 'onSubmitEditing' | 'enterKeyHint'
  > {
  readonly value: string;
  /**
   * The field is memoised, so a new function on each render of the parent would draw it again each
   * time.
   */
  readonly onChangeText: (text: string) => void;
  /** Also what screen readers call the field. */
  readonly placeholder: string;
  /** What is wrong with the text; stands under the field. */
  readonly error?: string;
  readonly ref?: Ref<SearchFieldHandle>;
}

/**
 * The remaining props are spread on the TextInput before the field's own, so the caller's onFocus
 * and onBlur are replaced there. The handlers below must pass those events on by hand.
 */
const Field = ({ value, onChangeText, placeholder, error, ref, ...input }: Props) => {
  const frame = useRef<View>(null);
  const field = useRef<TextInput>(null);
  // An empty error text counts as no error, here as well as in the box's style and the line
  // beneath.
  useWrongField(frame, field, Boolean(error));
  const [isFocused, setIsFocused] = useState(false);
  // field.current is read when a method is called, not when the handle is made. While no input is
  // mounted, the call does nothing.
  useImperativeHandle(ref, () => ({
    focus: () => field.current?.focus(),
    blur: () => field.current?.blur(),
  }));
  const clear = () => {
    onChangeText('');
    // The cross disappears once the value is empty, so the focus goes to the input, where the user
    // can type on.
    field.current?.focus();
  };
  return (
    <View ref={frame}>
      <View
        accessibilityRole="search"
        aria-label={placeholder}
        style={[boxStyle({ hasError: Boolean(error), isFocused }), styles.box]}
      >
        <Icon fill={Colors.subText} name="SearchIconNew" width={18} />
        <TextInput
          {...input}
          aria-label={placeholder}
          autoCapitalize="none"
          autoCorrect={false}
          onBlur={(event) => {
            setIsFocused(false);
            input.onBlur?.(event);
          }}
          onChangeText={onChangeText}
          onFocus={(event) => {
            setIsFocused(true);
            input.onFocus?.(event);
          }}
          placeholder={placeholder}
          placeholderTextColor={Colors.subText}
          ref={field}
          style={[formStylesheet.text, styles.input]}
          blurOnSubmit={false}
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
        <Text role="alert" style={formStylesheet.errorBlock}>
          {error}
        </Text>
      ) : null}
    </View>
  );
};

/** The field in which a list is searched. Ticks in that list don't draw it again. */
export const SearchField = memo(Field);

const styles = StyleSheet.create({
  box: { paddingHorizontal: BOX_PADDING },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: Metrics.touchTarget,
    paddingLeft: 10,
    paddingRight: 0,
    // The box shows the focus, not the browser's frame.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
