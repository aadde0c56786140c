import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { announce } from '../../platform/input/announce';
import { goOnTyping } from '../../platform/input/leadFocus';
import type { FilterKey } from '../../tenders/filters/filterTypes';
import type { Suggestion } from '../../tenders/lists/suggestionPages';
import { Button } from '../../ui/buttons/Button';
import { useTypedField } from '../../ui/form/typedFields';
import { SearchField, type SearchFieldHandle } from '../../ui/SearchField';
import { DropDown, type DropDownHandle } from '../../ui/sheets/DropDown';
import { useFurtherRows } from '../../ui/useFurtherRows';
import { useSuggestions } from './useSuggestions';

interface Props {
  /** The filter whose keywords are suggested. */
  readonly name?: FilterKey;
  readonly placeholder: string;
  readonly onAdd: (keyword: string) => void;
  readonly onOpenChange?: (isOpen: boolean) => void;
  /** Says what is wrong with a text that can't be added. */
  readonly errorOf?: (text: string) => string;
  /** Suggests no more than these, and nothing before something is typed. */
  readonly most?: number;
  /** Shows the button that adds the typed text before there is one, too. */
  readonly keepsButton?: boolean;
}

const nameOf = ({ name }: Suggestion): string => name;
const nothing = (): void => {};
const nothingWrong = (): string => '';

/** Takes keywords, typed or picked from the suggestions under it. */
export const KeywordField = ({
  name = 'KEYWORD',
  placeholder,
  onAdd,
  onOpenChange = nothing,
  errorOf = nothingWrong,
  most,
  keepsButton = false,
}: Props) => {
  const { query, choices, state, ask, type, askNext } = useSuggestions(name);
  const [isOpen, setIsOpen] = useState(false);
  const canReadOn = isOpen && state === 'more' && most === undefined;
  // The same suggestions may come again, and then nothing moves.
  const reachEnd = useFurtherRows(choices, canReadOn ? askNext : undefined);
  const error = errorOf(query);
  const isAddable = query.trim() !== '' && !error;
  // Until then the whole line is for the placeholder.
  const hasButton = keepsButton || query !== '';
  const list = useRef<DropDownHandle>(null);
  const field = useRef<SearchFieldHandle>(null);
  const add = (keyword: string) => {
    onAdd(keyword);
    announce(`${keyword} added`);
    type('');
  };
  const addTyped = () => {
    if (!isAddable) return;
    add(query);
    // It would lie over what was just added.
    list.current?.close();
  };
  useTypedField(() => {
    addTyped();
    return error;
  });
  const offered = most === undefined ? choices : isAddable ? choices.slice(0, most) : [];
  return (
    <DropDown
      items={offered}
      onEndReached={reachEnd}
      onOpenChange={(opens) => {
        if (opens) ask({ query, startsWith: '' });
        setIsOpen(opens);
        onOpenChange(opens);
      }}
      onPick={(suggestion) => add(suggestion.name)}
      ref={list}
      textOf={nameOf}
    >
      <View style={styles.line}>
        <View style={styles.field}>
          <SearchField
            enterKeyHint="done"
            error={error}
            onChangeText={(text) => {
              type(text);
              list.current?.open();
            }}
            onSubmitEditing={addTyped}
            placeholder={placeholder}
            ref={field}
            value={query}
          />
        </View>
        {hasButton && (
          <Button
            isDisabled={!isAddable}
            onPress={() => {
              addTyped();
              // The button goes with the text.
              goOnTyping(field.current);
            }}
            text="Add"
          />
        )}
      </View>
    </DropDown>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  field: { flex: 1 },
});
