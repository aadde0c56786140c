import { Image, StyleSheet, View } from 'react-native';
import { ownValue } from '../../core/textMap';
import { Colors } from '../../Themes/Colors';
import { countryFlags } from './countryFlags';

interface Props {
  /** The ISO code of the country; without a flag of that code the place stays empty. */
  readonly country?: string;
}

/** A country's flag. The country's name or code stands beside it, so it has no name of its own. */
export const Flag = ({ country = '' }: Props) => {
  const flag = ownValue(countryFlags, country);
  return (
    <View aria-hidden style={styles.flag}>
      {flag ? <Image resizeMode="contain" source={flag()} style={styles.image} /> : null}
    </View>
  );
};

const styles = StyleSheet.create({
  flag: { width: 20, height: 15 },
  image: {
    width: 20,
    height: 15,
    // Many flags have a white edge.
    outlineColor: Colors.blackAlpha20,
    outlineStyle: 'solid',
    outlineWidth: StyleSheet.hairlineWidth,
  },
});
