/*
 * Draws the current choice in a framed box with the platform's menu over it, and keeps a sheet
 * ready as a second way to choose. The menu asks for the sheet through onLong. Both offer the same
 * list and report through the same pick, so the caller can't tell which was used. The value stays
 * with the caller; only focus and the sheet's visibility are kept here.
 */
import { type Ref, useId, useImperativeHandle, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import type { Focusable } from '../../platform/input/takeFocus';
import { ChoiceMenu } from '../../platform/views/choiceMenu';
import { Colors } from '../../Themes/Colors';
import { Icon, type IconName } from '../Icon';
import { ChoiceSheet } from '../sheets/ChoiceSheet';
import { Text } from '../text/Text';
import { FieldFrame } from './FieldFrame';
import type { FieldProps, LabelSettings, SelectChoice } from './fieldProps';
import { BOX_PADDING, boxStyle, formStylesheet } from './formStylesheet';

interface Props extends FieldProps<string>, LabelSettings {
  readonly choices: readonly SelectChoice[];
  readonly placeholder?: string;
  readonly editable?: boolean;
  /** Also offers to choose nothing. */
  readonly canBeEmpty?: boolean;
  /** Stands before the choice. */
  readonly icon?: IconName;
  readonly ref?: Ref<Focusable>;
}

/**
 * Its value '' is what the caller receives when the user takes a choice back.
 */
const NONE: SelectChoice = { value: '', label: 'Not specified' };

/** A choice in a box; the platform's own menu lies over it. */
export const CustomSelect = ({
  help,
  mandatory,
  label,
  value,
  onChange,
  hasError = false,
  error,
  choices,
  placeholder = '',
  editable: isEditable = true,
  canBeEmpty = false,
  icon,
  ref,
}: Props) => {
  const messageId = useId();
  const control = useRef<Focusable>(null);
  // The handle is made once and looks up the menu only when focus is called, so it stays valid
  // when the menu's ref is set again.
  useImperativeHandle(ref, () => ({ focus: () => control.current?.focus() }), []);
  const [isFocused, setIsFocused] = useState(false);
  const [isListed, setIsListed] = useState(false);
  // Searched without NONE, so an empty value shows the placeholder and not 'Not specified'.
  const chosen = choices.find((choice) => choice.value === value);
  // The empty entry heads the list, which moves each real choice down by one position.
  const menu = { choices: canBeEmpty ? [NONE, ...choices] : choices, value };
  const pick = (picked: string) => {
    // Other fields may depend on it, and be emptied.
    if (picked !== value) onChange(picked);
  };
  return (
    <FieldFrame {...{ label, help, mandatory, hasError, error, messageId, control }}>
      <View style={[boxStyle({ hasError, isEditable, isFocused }), styles.box]}>
        {icon && <Icon fill={Colors.subText} name={icon} width={16} />}
        <Text
          aria-hidden
          numberOfLines={1}
          style={[formStylesheet.text, styles.text, !chosen && formStylesheet.placeholder]}
        >
          {chosen?.label ?? placeholder}
        </Text>
        <Icon fill={Colors.darkSlateBlueAlpha70} name="ArrowDropDown" width={24} />
        <ChoiceMenu
          {...menu}
          error={hasError ? error : undefined}
          isDisabled={!isEditable}
          isRequired={mandatory}
          label={label ?? placeholder}
          messageId={messageId}
          onBlur={() => setIsFocused(false)}
          onChange={pick}
          onFocus={() => setIsFocused(true)}
          onLong={() => {
            // The keyboard may still be open from another field and would take room from the
            // sheet.
            Keyboard.dismiss();
            setIsListed(true);
          }}
          placeholder={placeholder}
          ref={(menu) => {
            // As a new function at each drawing, it is called with null and then with the menu
            // again. FieldFrame holds the same control object, so it too reaches the current menu.
            control.current = menu;
          }}
        />
      </View>
      <ChoiceSheet
        {...menu}
        isVisible={isListed}
        onClose={() => setIsListed(false)}
        onPick={pick}
        title={label ?? placeholder}
      />
    </FieldFrame>
  );
};

const styles = StyleSheet.create({
  box: { gap: 8, paddingLeft: BOX_PADDING, paddingRight: 8 },
  text: { flex: 1 },
});
