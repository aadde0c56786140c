import { useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import type { TenderCountSection } from '../../core/countEntry';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Text } from '../../ui/text/Text';

interface Props {
  readonly sections: readonly TenderCountSection[];
  readonly onSectionSelect: (sectionIndex: number) => void;
}

/** The sections' headings at the edge of the list: a finger on one brings its section up. */
export const AlphabetListActionBar = ({ sections, onSectionSelect }: Props) => {
  const height = useRef(0);
  const selected = useRef<number>(undefined);
  const select = ({ nativeEvent }: GestureResponderEvent) => {
    if (!height.current) return;
    const index = Math.floor((nativeEvent.locationY / height.current) * sections.length);
    if (index === selected.current || !sections[index]?.data.length) return;
    selected.current = index;
    onSectionSelect(index);
  };
  const forget = () => {
    selected.current = undefined;
  };
  return (
    <View pointerEvents="box-none" style={styles.column}>
      <View
        aria-hidden
        onLayout={({ nativeEvent }) => {
          height.current = nativeEvent.layout.height;
        }}
        onMoveShouldSetResponder={always}
        onResponderGrant={select}
        onResponderMove={select}
        onResponderRelease={forget}
        onResponderTerminate={forget}
        onStartShouldSetResponder={always}
        pointerEvents="box-only"
        style={styles.letters}
      >
        {sections.map(({ title }) => (
          <Text key={title} numberOfLines={1} style={styles.letter}>
            {title}
          </Text>
        ))}
      </View>
    </View>
  );
};

const always = (): boolean => true;

const styles = StyleSheet.create({
  column: {
    position: 'absolute',
    top: 20,
    bottom: 50,
    right: 0,
    width: 30,
    justifyContent: 'center',
  },
  letters: { flexShrink: 1, overflow: 'hidden', userSelect: 'none' },
  letter: {
    ...Fonts.make({ weight: 'SemiBold', size: 10 }),
    flexShrink: 1,
    height: 16,
    lineHeight: 16,
    textAlign: 'center',
    color: Colors.accentBlue,
  },
});
