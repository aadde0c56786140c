import { type RefObject, useState } from 'react';
import { Pressable, StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { useSelector } from 'react-redux';
import { decoded } from '../../core/decoded';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import type { SearchItem } from '../../tenders/lists/searchTypes';
import { searchItemSelector } from '../../tenders/slice/tendersSelectors';
import { Icon } from '../../ui/Icon';
import { MOST_BAR_GROWTH } from '../../ui/text/BarText';

interface Props extends Pick<TextInputProps, 'onKeyPress'> {
  readonly input: RefObject<TextInput | null>;
  readonly isOpen: boolean;
  /** Shows only the magnifier as long as nothing is searched for. */
  readonly isFolded: boolean;
  /** The search that is about to begin. */
  readonly sought: SearchItem | undefined;
  /** The list under the field, and the row of it that the arrow keys have reached. */
  readonly listId: string;
  readonly activeRow: string | undefined;
  readonly onOpen: () => void;
  /** Says whether the text may be searched for. */
  readonly onType: (text: string) => boolean;
  readonly onSearch: (item: SearchItem) => void;
}

/** What was typed, and the search that it stands for: the one before it when it is refused. */
interface Edit {
  readonly text: string;
  readonly item: SearchItem;
}

const NOTHING: SearchItem = { searchString: '' };

/**
 * The field of the home screen's search box. It shows the search behind the list, and offers it
 * for change. What is typed it keeps to itself, so that a key press draws this field alone.
 */
export const SearchHeader = ({
  input,
  isOpen,
  isFolded,
  sought,
  listId,
  activeRow,
  onOpen,
  onType,
  onSearch,
  onKeyPress,
}: Props) => {
  const applied = useSelector(searchItemSelector);
  const [edit, setEdit] = useState<Edit>();
  const [wasOpen, setWasOpen] = useState(isOpen);
  if (isOpen !== wasOpen) {
    setWasOpen(isOpen);
    if (!isOpen) setEdit(undefined);
  }
  const present = sought ?? applied;
  const { text, item } = edit ?? { text: decoded(present.searchString ?? ''), item: present };
  const type = (typed: string) =>
    setEdit({ text: typed, item: onType(typed) ? { searchString: typed } : item });
  const clear = () => {
    if (!isOpen) return onSearch(NOTHING);
    type('');
    input.current?.focus();
  };
  return (
    <View
      accessibilityRole="search"
      style={[styles.field, isFolded && !isOpen && (text ? styles.short : styles.folded)]}
    >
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
        maxFontSizeMultiplier={MOST_BAR_GROWTH}
        onChangeText={type}
        onFocus={onOpen}
        onKeyPress={onKeyPress}
        onSubmitEditing={() => onSearch(item)}
        placeholder="Search"
        placeholderTextColor={Colors.subText}
        ref={input}
        role="combobox"
        selectTextOnFocus={!edit}
        style={styles.input}
        value={text}
      />
      {text ? (
        <Pressable aria-label="Clear search" onPress={clear} role="button" style={styles.button}>
          <Icon fill={Colors.subText} name="Cross" width={12} />
        </Pressable>
      ) : null}
    </View>
  );
};

const HEIGHT = 40;

const styles = StyleSheet.create({
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: HEIGHT,
    borderRadius: HEIGHT / 2,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 6px rgba(16, 24, 40, 0.16)',
  },
  short: { flex: 0, flexBasis: 170 },
  folded: { flex: 0, flexBasis: HEIGHT, flexShrink: 0, overflow: 'hidden' },
  button: {
    width: HEIGHT,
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
