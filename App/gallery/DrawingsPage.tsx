/*
 * Lays out the icons and then the pictures, each in a tile with its name below. The names are the
 * keys of IconSet and Images, so a drawing added to either appears here by itself. The two guards
 * let through the names that Icon and Picture accept, and narrow the plain strings of Object.keys
 * to their types.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconSet } from '../Images/IconSet';
import { Images } from '../Images/Images';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { Icon, isIconName } from '../ui/Icon';
import { isPictureName, Picture } from '../ui/Picture';
import { Text } from '../ui/text/Text';

const Tile = ({ name, children }: { readonly name: string; readonly children: ReactNode }) => (
  <View style={styles.tile}>
    {children}
    <Text style={styles.name}>{name}</Text>
  </View>
);

/** White drawings need a dark ground to be seen, so all of them get a middle one. */
export const DrawingsPage = () => (
  <>
    <View style={styles.tiles}>
      {Object.keys(IconSet)
        .filter(isIconName)
        .map((name) => (
          <Tile key={name} name={name}>
            <Icon height={32} name={name} width={44} />
          </Tile>
        ))}
    </View>
    <View style={styles.tiles}>
      {Object.keys(Images)
        .filter(isPictureName)
        .map((name) => (
          <Tile key={name} name={name}>
            <Picture height={88} name={name} width={100} />
          </Tile>
        ))}
    </View>
  </>
);

/**
 * The height is only a minimum: a picture of 88 with its name below needs more than 80 and
 * stretches its tile.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  tile: {
    width: 88,
    minHeight: 80,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    backgroundColor: Colors.colorBorder,
  },
  name: { ...Fonts.make({ size: 9 }), textAlign: 'center' },
});
