/*
 * Draws the head of the search screen: a way to close it, a menu of modes, and a text field that
 * acts as the combobox of the list named by listId. The typed text lives here in state, seeded
 * once from the store, and goes to onType on each change and again when the field gets the focus.
 * Running a search and changing the mode are left to the callbacks, which get the text as it
 * stands. The field's ref belongs to the caller, and clearing the text or leaving the menu leads
 * the focus back through it.
 */
import { type RefObject, useState } from 'react';
import { Pressable, StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'react-redux';
import { decoded } from '../../core/decoded';
import type { AppState } from '../../core/store/AppState';
import { ChoiceMenu } from '../../platform/views/choiceMenu';
import { Colors } from '../../Themes/Colors';
import { columns } from '../../Themes/columns';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import type { SearchItem } from '../../tenders/lists/searchTypes';
import { isContractMode, TENDER_ENTITY, type TenderMode } from '../../tenders/tenderModes';
import { BarGround } from '../../ui/BarGround';
import { Icon } from '../../ui/Icon';
import { BarText, MOST_BAR_GROWTH } from '../../ui/text/BarText';
import { SEARCH_MODES } from './searchModes';
import { useSearchBarState } from './useSearchBarState';

interface Props extends Pick<TextInputProps, 'onKeyPress'> {
  /**
   * Made by the caller and attached to the field here, so its current value is null until the
   * field is mounted.
   */
  readonly input: RefObject<TextInput | null>;
  /** The mode in which the search will run. */
  readonly mode: TenderMode;
  /** The list under the field, and the row of it that the arrow keys have reached. */
  readonly listId: string;
  readonly activeRow: string | undefined;
  /**
   * Gets the text that is in the field as well, so that a change of mode need not lose what hasn't
   * been sent yet.
   */
  readonly onChooseMode: (mode: TenderMode, text: string) => void;
  readonly onType: (text: string) => void;
  readonly onSearch: (item: SearchItem) => void;
}

/**
 * A query held in the login state wins. When it is empty, the text of the tenders' search item is
 * decoded and used, with an empty string in place of a missing one.
 */
const firstText = ({ login, tenders }: AppState): string =>
  login.currentSearchQuery || decoded(tenders.searchItem.searchString ?? '');

/** The head of the search screen: its way out, the mode to search in, and the field. */
export const SearchBar = (props: Props) => {
  const { input, mode, listId, activeRow, onChooseMode, onType, onSearch, onKeyPress } = props;
  const { top } = useSafeAreaInsets();
  // Gives access to the store without subscribing to it, so a later change of the query there
  // can't overwrite what is being typed.
  const { getState } = useStore<AppState>();
  // The mode's name in the bar depends on isIndianUser, whereas the choices in SEARCH_MODES are
  // built once without it.
  const { tenderMode, isIndianUser } = useSearchBarState();
  // Has no setter, so it keeps the text of the first render. As long as the field still holds that
  // text, a focus selects it whole and the first key replaces it.
  const [offered] = useState(() => firstText(getState()));
  const [text, setText] = useState(offered);
  const type = (typed: string) => {
    setText(typed);
    onType(typed);
  };
  // Goes through type, so that the caller hears of the empty text too, and then returns the focus
  // that the press may have taken from the field.
  const clear = () => {
    type('');
    input.current?.focus();
  };
  // The menu hands back a plain string. Looking it up in SEARCH_MODES gives a typed mode, and a
  // value that isn't among them is ignored.
  const choose = (chosen: string) => {
    const option = SEARCH_MODES.find(({ value }) => value === chosen);
    if (option) onChooseMode(option.value, text);
  };
  return (
    <BarGround style={[styles.bar, { paddingTop: top }]}>
      <View style={[columns.list, styles.row]}>
        <Pressable
          aria-label="Close search"
          onPress={() => onSearch({ searchString: '' })}
          role="button"
          style={styles.button}
        >
          <Icon fill={Colors.white} name="Cross" width={16} />
        </Pressable>
        <View style={styles.mode}>
          <BarText aria-hidden numberOfLines={1} style={styles.modeName}>
            {TENDER_ENTITY(isIndianUser)[mode].plural}
          </BarText>
          <Icon fill={Colors.white} name="ArrowDropDown" width={24} />
          <ChoiceMenu
            choices={SEARCH_MODES}
            label="Search in"
            onBlur={() => input.current?.focus()}
            onChange={choose}
            value={mode}
          />
        </View>
      </View>
      <View accessibilityRole="search" style={[columns.list, styles.row]}>
        <TextInput
          aria-activedescendant={activeRow}
          aria-autocomplete="list"
          aria-controls={listId}
          aria-expanded
          aria-label="Search"
          autoCorrect={false}
          autoFocus
          blurOnSubmit={false}
          enterKeyHint="search"
          maxFontSizeMultiplier={MOST_BAR_GROWTH}
          onChangeText={type}
          onFocus={() => onType(text)}
          onKeyPress={onKeyPress}
          onSubmitEditing={() => onSearch({ searchString: text })}
          placeholder={
            isContractMode(tenderMode)
              ? 'Search Contracts by keywords'
              : 'Search by Tender Name & Authority'
          }
          placeholderTextColor="rgba(255, 255, 255, 0.75)"
          ref={input}
          role="combobox"
          selectTextOnFocus={text === offered}
          style={styles.input}
          value={text}
        />
        {text ? (
          <Pressable aria-label="Clear search" onPress={clear} role="button" style={styles.button}>
            <Icon fill={Colors.white} name="Cross" width={12} />
          </Pressable>
        ) : null}
      </View>
    </BarGround>
  );
};

/**
 * The field's minWidth of 0 lets it shrink below its content in a browser, which leaves the clear
 * button its room.
 */
const styles = StyleSheet.create({
  bar: { paddingBottom: Metrics.smallMargin },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: Metrics.touchTarget },
  button: {
    width: 48,
    height: Metrics.touchTarget,
    alignItems: 'center',
    justifyContent: 'center',
  },
  mode: { flexDirection: 'row', alignItems: 'center', height: Metrics.touchTarget, flexShrink: 1 },
  modeName: { ...Fonts.make({ weight: 'SemiBold', size: 17 }), color: Colors.white },
  input: {
    ...Fonts.make({ weight: 'SemiBold', size: 16 }),
    flex: 1,
    minWidth: 0,
    height: Metrics.touchTarget,
    paddingVertical: 0,
    paddingHorizontal: 16,
    color: Colors.white,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
