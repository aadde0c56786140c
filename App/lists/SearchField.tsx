/*
 * Draws a search box with a local draft of the text, which reaches the caller through `onSearch`
 * only on submitting or clearing. The draft starts from `searched` and is replaced whenever that
 * prop changes, so a search started elsewhere shows up here too. Between such changes, renders of
 * the parent leave the draft alone.
 */
import Search from 'lucide-react-native/icons/search';
import X from 'lucide-react-native/icons/x';
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, TextInput, View } from 'react-native';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { Metrics } from '../Themes/Metrics';

interface Props {
  /** What was searched for last. */
  readonly searched: string;
  readonly placeholder: string;
  /**
   * Gets the text just as typed, without trimming.
   */
  readonly onSearch: (text: string) => void;
}

/** Keeps what is being typed to itself, so that a key press draws this field alone. */
export const SearchField = ({ searched, placeholder, onSearch }: Props) => {
  const [text, setText] = useState(searched);
  const [lastSearched, setLastSearched] = useState(searched);
  // Setting state while rendering makes React render again before anything is drawn, so the old
  // text never flashes up as it would with an effect. `lastSearched` must be set as well, or the
  // condition would stay true and loop. If 'road' was searched and 'roads' is being typed, a
  // render with 'road' keeps 'roads'; one with 'bridge' replaces it.
  if (searched !== lastSearched) {
    setLastSearched(searched);
    setText(searched);
  }
  const [isFocused, setIsFocused] = useState(false);
  const input = useRef<TextInput>(null);
  const clear = () => {
    // Needed besides `onSearch`: if the typed text was never submitted, `searched` may not change
    // on clearing, and the comparison above would leave the text standing.
    setText('');
    input.current?.focus();
    onSearch('');
  };
  return (
    <View accessibilityRole="search" style={[styles.field, isFocused && styles.focused]}>
      <Search aria-hidden color={Colors.subText} size={20} />
      <TextInput
        accessibilityLabel={placeholder}
        autoCorrect={false}
        enterKeyHint="search"
        onBlur={() => setIsFocused(false)}
        onChangeText={setText}
        onFocus={() => setIsFocused(true)}
        onSubmitEditing={() => onSearch(text)}
        placeholder={placeholder}
        placeholderTextColor={Colors.subText}
        ref={input}
        style={styles.input}
        value={text}
      />
      {text ? (
        <Pressable aria-label="Clear search" onPress={clear} role="button" style={styles.clear}>
          <X color={Colors.subText} size={20} />
        </Pressable>
      ) : null}
    </View>
  );
};

/**
 * The resting border is as wide as the focused one, so taking the focus changes its colour and
 * moves nothing.
 */
const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 12,
    borderRadius: 8,
    borderWidth: 2,
    borderColor: Colors.white,
    backgroundColor: Colors.white,
  },
  focused: { borderColor: Colors.accentBlue },
  input: {
    ...Fonts.make({ size: 16 }),
    flex: 1,
    minWidth: 0,
    height: Metrics.touchTarget,
    paddingHorizontal: Metrics.basePadding,
    color: Colors.textBlack,
    // The whole field shows the focus, not the browser's frame around the text.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  clear: {
    width: Metrics.touchTarget,
    height: Metrics.touchTarget,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
