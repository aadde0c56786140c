import { useCallback, useId, useMemo, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { ChoiceList } from '../choices/ChoiceList';
import type { Choice } from '../choices/ChoiceRow';
import { pressChoice, withChange } from '../choices/tickRules';
import { Icon } from '../Icon';
import { SearchField } from '../SearchField';
import { Modal } from '../sheets/Modal';
import { SheetHeader } from '../sheets/SheetHeader';
import { Text } from '../text/Text';
import { FieldFrame } from './FieldFrame';
import type { FieldProps, LabelSettings } from './fieldProps';
import { boxStyle } from './formStylesheet';

interface Props extends FieldProps<readonly string[]>, LabelSettings {
  /** Without any, the list is still to come or has failed. */
  readonly choices: readonly Choice[];
  readonly isLoading: boolean;
  readonly onRetry: () => void;
  readonly placeholder?: string;
  readonly editable?: boolean;
}

type ListProps = Required<
  Pick<Props, 'value' | 'onChange' | 'choices' | 'isLoading' | 'onRetry'>
> & {
  readonly label: string;
  readonly onClose: () => void;
};

/** Each tap counts at once; closing the list is all there is to do. */
const ChoiceSheet = ({ label, value, onChange, choices, onClose, ...list }: ListProps) => {
  const missing = list.isLoading ? 'loading' : 'failed';
  const [text, setText] = useState('');
  const chosen = useMemo(() => new Set(value), [value]);
  const wanted = text.trim().toLowerCase();
  const found = useMemo(
    () => choices.filter(({ name, label: shown = name }) => shown.toLowerCase().includes(wanted)),
    [choices, wanted],
  );
  const press = useCallback(
    ({ name }: Choice) => onChange([...withChange(chosen, pressChoice(chosen, name))]),
    [chosen, onChange],
  );
  return (
    <View style={styles.sheet}>
      <SheetHeader action={{ text: 'Done', onPress: onClose }} title={label} />
      <View style={styles.search}>
        <SearchField onChangeText={setText} placeholder={`Search ${label}`} value={text} />
      </View>
      <ChoiceList
        choices={found}
        chosen={chosen}
        onPress={press}
        onRetry={list.onRetry}
        state={choices.length ? 'complete' : missing}
      />
    </View>
  );
};

/** Several choices out of a list, in a box. */
export const MultiSelectBox = ({ choices, placeholder = '', help, mandatory, ...field }: Props) => {
  const messageId = useId();
  const [isOpen, setIsOpen] = useState(false);
  const { label = '', value, hasError, error, editable: isEditable = true } = field;
  const names = value.map((name) => choices.find((choice) => choice.name === name)?.label ?? name);
  const open = () => {
    Keyboard.dismiss();
    setIsOpen(true);
  };
  const close = () => setIsOpen(false);
  return (
    <FieldFrame {...{ label, help, mandatory, hasError, error, messageId }}>
      <Pressable
        aria-label={`${label}: ${names.join(', ') || placeholder}`}
        disabled={!isEditable}
        onPress={open}
        role="button"
        style={[boxStyle({ hasError, isEditable }), styles.box]}
      >
        <Text style={[styles.text, names.length === 0 && styles.placeholder]}>
          {names.join(', ') || placeholder}
        </Text>
        <Icon fill={Colors.darkSlateBlueAlpha70} name="ArrowDropDown" width={24} />
      </Pressable>
      <Modal
        applyAppGradient={false}
        height="80%"
        label={label}
        onBackButtonPress={close}
        onBackdropPress={close}
        visible={isOpen}
      >
        <ChoiceSheet
          choices={choices}
          isLoading={field.isLoading}
          label={label}
          onRetry={field.onRetry}
          onChange={field.onChange}
          onClose={close}
          value={value}
        />
      </Modal>
    </FieldFrame>
  );
};

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8 },
  text: { ...Fonts.make({ size: 14 }), flex: 1, lineHeight: 20, color: Colors.darkSlateBlue },
  placeholder: { color: Colors.subText },
  sheet: { flex: 1, backgroundColor: Colors.white },
  search: { padding: 12 },
});
