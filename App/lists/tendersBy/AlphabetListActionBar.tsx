/*
 * Draws a strip of section headings and turns the place of a finger on it into a section index for
 * the parent. The measured room sets the height of the strip, and that height both spaces the
 * letters and divides the finger's position. The last index reported is kept until the finger
 * lifts, so a drag reports a section once as it enters it.
 */
import { useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import type { TenderCountSection } from '../../core/countEntry';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { BarText } from '../../ui/text/BarText';
import { LETTER_HEIGHT, lettersBetween } from './letterStrip';

interface Props {
  readonly sections: readonly TenderCountSection[];
  readonly onSectionSelect: (sectionIndex: number) => void;
}

/**
 * The sections' headings at the edge of the list: a finger on one brings its section up. Where they
 * don't all fit, points stand for some, which a finger finds between their neighbours.
 */
export const AlphabetListActionBar = ({ sections, onSectionSelect }: Props) => {
  // Stays 0 until the first layout, and so long no letters are drawn.
  const [room, setRoom] = useState(0);
  const height = Math.min(room, sections.length * LETTER_HEIGHT);
  const step = lettersBetween(room, sections.length);
  // A ref, since a change of it needs no new render.
  const selected = useRef<number>(undefined);
  const select = ({ nativeEvent }: GestureResponderEvent) => {
    if (!height) return;
    // In a strip 260 high with 26 sections, a finger at 35 gives 3.5 and so index 3. The strip
    // takes touches as one box, so the position counts from its top and not from that of a letter.
    const index = Math.floor((nativeEvent.locationY / height) * sections.length);
    // A finger dragged past either end finds no section, and one without entries has nothing to
    // bring up.
    if (index === selected.current || !sections[index]?.data.length) return;
    selected.current = index;
    onSectionSelect(index);
  };
  // Lets the next touch choose the same section again, as the list may have been scrolled since.
  const forget = () => {
    selected.current = undefined;
  };
  return (
    <View
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
      pointerEvents="box-none"
      style={styles.column}
    >
      <View
        aria-hidden
        onMoveShouldSetResponder={always}
        onResponderGrant={select}
        onResponderMove={select}
        onResponderRelease={forget}
        onResponderTerminate={forget}
        onStartShouldSetResponder={always}
        pointerEvents="box-only"
        style={[styles.letters, { height }]}
      >
        {height > 0 &&
          sections.map(({ title }, index) => (
            <View key={title} style={styles.place}>
              <BarText numberOfLines={1} style={styles.letter}>
                {index % step ? '·' : title}
              </BarText>
            </View>
          ))}
      </View>
    </View>
  );
};

const always = (): boolean => true;

const styles = StyleSheet.create({
  column: {
    position: 'absolute',
    top: 8,
    bottom: 8,
    right: 0,
    width: 30,
    justifyContent: 'center',
  },
  letters: { width: '100%', userSelect: 'none' },
  // Lower than a letter where points stand between them.
  place: { flex: 1, justifyContent: 'center' },
  letter: {
    ...Fonts.make({ weight: 'SemiBold', size: 10 }),
    flexShrink: 0,
    height: LETTER_HEIGHT,
    lineHeight: LETTER_HEIGHT,
    textAlign: 'center',
    color: Colors.accentBlue,
  },
});
