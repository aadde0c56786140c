import type { Suggestion } from '../../search/lists/suggestionPages';
import { DropDown } from '../../ui/DropDown';
import { SearchField } from '../../ui/SearchField';
import { useSuggestions } from './useSuggestions';

interface Props {
  readonly placeholder: string;
  readonly onAdd: (keyword: string) => void;
  readonly onOpenChange: (isOpen: boolean) => void;
  /** Says what is wrong with a text that can't be added. */
  readonly errorOf?: (text: string) => string;
}

const nameOf = ({ name }: Suggestion): string => name;
const nothingWrong = (): string => '';

/** Takes keywords, typed or picked from the suggestions under it. */
export const KeywordField = ({
  placeholder,
  onAdd,
  onOpenChange,
  errorOf = nothingWrong,
}: Props) => {
  const { query, choices, state, ask, type, askNext } = useSuggestions('KEYWORD');
  const error = errorOf(query);
  const add = (keyword: string) => {
    onAdd(keyword);
    type('');
  };
  return (
    <DropDown
      items={choices}
      onEndReached={state === 'more' ? askNext : undefined}
      onOpenChange={(isOpen) => {
        if (isOpen) ask({ query, startsWith: '' });
        onOpenChange(isOpen);
      }}
      onPick={({ name }) => add(name)}
      textOf={nameOf}
    >
      <SearchField
        enterKeyHint="done"
        error={error}
        onChangeText={type}
        onSubmitEditing={() => {
          if (query.trim() && !error) add(query);
        }}
        placeholder={placeholder}
        value={query}
      />
    </DropDown>
  );
};
