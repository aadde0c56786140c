/*
 * Draws the 26 letters as one radio group and hands the pressed letter to the callback. It keeps
 * no state: the mark moves only when the parent passes the new letter back as activeChar. The
 * window's shape decides between one row and two.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useIsWindowWide } from '../../platform/device/windowShape';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Text } from '../../ui/text/Text';

interface Props {
  readonly activeChar: string;
  readonly callback: (letter: string) => void;
}

const LETTERS = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'];

/** The first letters of names, to go through a long list by. */
export const Alphabets = ({ activeChar, callback }: Props) => {
  const isWide = useIsWindowWide();
  return (
    <View aria-label="First letter" role="radiogroup" style={styles.letters}>
      {LETTERS.map((letter) => {
        // An exact comparison, so an empty text or a small letter marks none.
        const isActive = letter === activeChar;
        return (
          <Pressable
            aria-checked={isActive}
            aria-label={`Names with ${letter}`}
            key={letter}
            onPress={() => callback(letter)}
            role="radio"
            style={[styles.target, isWide && styles.inOneRow]}
          >
            <View style={[styles.cell, isActive && styles.active]}>
              <Text style={[styles.letter, isActive && styles.activeLetter]}>{letter}</Text>
            </View>
          </Pressable>
        );
      })}
    </View>
  );
};

/**
 * The widths are rounded down on purpose: 13 × 7.69% is 99.97% and 26 × 3.84% is 99.84%. With 7.7%
 * the thirteen would come to 100.1%, and the last would wrap into another row.
 */
const styles = StyleSheet.create({
  letters: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  // Two rows, with no gap between the targets.
  target: { width: '7.69%', height: 38, alignItems: 'center', justifyContent: 'center' },
  inOneRow: { width: '3.84%' },
  cell: {
    width: 22,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: Colors.white,
    boxShadow: '0 1px 3px rgba(16, 24, 40, 0.2)',
  },
  active: { backgroundColor: Colors.accentBlue },
  letter: { ...Fonts.make({ weight: 'Medium', size: 13 }), color: Colors.textBlack },
  activeLetter: { color: Colors.white },
});
