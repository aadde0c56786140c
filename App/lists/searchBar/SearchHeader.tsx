import { type RefObject, useState } from 'react';
import { Pressable, StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { SearchItem } from '../../search/lists/searchTypes';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { Icon } from '../../ui/Icon';
import { appliedSearch } from './appliedSearch';

interface Props extends Pick<TextInputProps, 'onKeyPress'> {
  readonly input: RefObject<TextInput | null>;
  readonly isOpen: boolean;
  /** The list under the field, and the row of it that the arrow keys have reached. */
  readonly listId: string;
  readonly activeRow: string | undefined;
  readonly onOpen: () => void;
  /** Says whether the text may be searched for. */
  readonly onType: (text: string) => boolean;
  readonly onSearch: (item: SearchItem) => void;
}

const NOTHING: SearchItem = { searchString: '' };

/**
 * The field of the home screen's search box. It keeps what is typed to itself, so that a key press
 * draws this field alone. Without any text it names the search behind the list, which the search
 * key then repeats.
 */
export const SearchHeader = ({
  input,
  isOpen,
  listId,
  activeRow,
  onOpen,
  onType,
  onSearch,
  onKeyPress,
}: Props) => {
  const applied = useSelector(appliedSearch);
  const [text, setText] = useState('');
  const [accepted, setAccepted] = useState<SearchItem>();
  const [wasOpen, setWasOpen] = useState(isOpen);
  if (isOpen !== wasOpen) {
    setWasOpen(isOpen);
    if (!isOpen) {
      setText('');
      setAccepted(undefined);
    }
  }
  const item = accepted ?? applied;
  const type = (typed: string) => {
    setText(typed);
    if (onType(typed)) setAccepted({ searchString: typed });
  };
  const clear = () => {
    if (!isOpen) return onSearch(NOTHING);
    type('');
    input.current?.focus();
  };
  return (
    <View accessibilityRole="search" style={styles.field}>
      <Pressable
        aria-label={isOpen ? 'Search' : 'Open search'}
        onPress={() => (isOpen ? onSearch(item) : input.current?.focus())}
        role="button"
        style={styles.button}
      >
        <Icon fill={Colors.accentBlue} name="NewSearchIcon" width={20} />
      </Pressable>
      <TextInput
        aria-activedescendant={activeRow}
        aria-autocomplete="list"
        aria-controls={listId}
        aria-expanded={isOpen}
        aria-label="Search"
        autoCorrect={false}
        enterKeyHint="search"
        onChangeText={type}
        onFocus={onOpen}
        onKeyPress={onKeyPress}
        onSubmitEditing={() => onSearch(item)}
        placeholder={item.searchString || 'Search'}
        placeholderTextColor={!isOpen && item.searchString ? Colors.textBlack : Colors.subText}
        ref={input}
        role="combobox"
        style={styles.input}
        value={text}
      />
      {text || item.searchString ? (
        <Pressable aria-label="Clear search" onPress={clear} role="button" style={styles.button}>
          <Icon fill={Colors.subText} name="Cross" width={12} />
        </Pressable>
      ) : null}
    </View>
  );
};

const HEIGHT = 42;

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: HEIGHT,
    borderRadius: HEIGHT / 2,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 6px rgba(16, 24, 40, 0.16)',
  },
  button: {
    width: Metrics.touchTarget,
    height: HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
  input: {
    ...Fonts.make({ size: 14 }),
    flex: 1,
    minWidth: 0,
    height: HEIGHT,
    paddingVertical: 0,
    color: Colors.textBlack,
    // The whole box shows the focus, not the browser's frame around the text.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
