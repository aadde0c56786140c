/*
 * Shows the chosen names in a box that opens a searchable list in a modal. A tap in the list works
 * out the new choice from the current value and hands it to onChange; the caller keeps it and
 * gives it back as value, from which both the box and the ticks are drawn. Only the search text
 * and whether the list is open are kept here.
 */
import { useCallback, useMemo, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { ChoiceList } from '../choices/ChoiceList';
import type { Choice } from '../choices/ChoiceRow';
import { pressChoice, withChange } from '../choices/tickRules';
import { Icon } from '../Icon';
import { SearchField } from '../SearchField';
import { Modal } from '../sheets/Modal';
import { SheetHeader } from '../sheets/SheetHeader';
import type { FieldProps, LabelSettings } from './fieldProps';
import { PickBox } from './PickBox';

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
const MultiChoiceSheet = ({ label, value, onChange, choices, onClose, ...list }: ListProps) => {
  // Counts only while there are no choices at all: an empty list that isn't loading is shown as
  // failed. A search that finds nothing leaves the state at complete, since that looks at choices
  // and not at found.
  const missing = list.isLoading ? 'loading' : 'failed';
  const [text, setText] = useState('');
  const chosen = useMemo(() => new Set(value), [value]);
  // Blanks around the text don't count, and an empty text finds every choice.
  const wanted = text.trim().toLowerCase();
  // Looks at the label that is shown, or at the name where there is no label: " Nor " finds a
  // choice labelled North, whatever its name is.
  const found = useMemo(
    () => choices.filter(({ name, label: shown = name }) => shown.toLowerCase().includes(wanted)),
    [choices, wanted],
  );
  // The change is made on the latest value, so press has to be made anew whenever that changes; an
  // old one would undo later taps.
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
export const MultiSelectBox = ({ choices, placeholder, help, mandatory, ...field }: Props) => {
  const [isOpen, setIsOpen] = useState(false);
  const { label = '', value, hasError, error, editable: isEditable = true } = field;
  // A name that isn't among the choices, as while they are loading, stands as it is, so nothing
  // chosen is hidden.
  const names = value.map((name) => choices.find((choice) => choice.name === name)?.label ?? name);
  // The keyboard of another field would otherwise take room from the list.
  const open = () => {
    Keyboard.dismiss();
    setIsOpen(true);
  };
  const close = () => setIsOpen(false);
  return (
    <>
      <PickBox
        {...{ label, help, mandatory, hasError, error, placeholder }}
        editable={isEditable}
        onPress={open}
        tail={<Icon fill={Colors.darkSlateBlueAlpha70} name="ArrowDropDown" width={24} />}
        value={names.join(', ')}
      />
      <Modal
        applyAppGradient={false}
        height="80%"
        label={label}
        onBackButtonPress={close}
        onBackdropPress={close}
        visible={isOpen}
      >
        <MultiChoiceSheet
          choices={choices}
          isLoading={field.isLoading}
          label={label}
          onRetry={field.onRetry}
          onChange={field.onChange}
          onClose={close}
          value={value}
        />
      </Modal>
    </>
  );
};

const styles = StyleSheet.create({
  sheet: { flex: 1, backgroundColor: Colors.white },
  search: { padding: 12 },
});
