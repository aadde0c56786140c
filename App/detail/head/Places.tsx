/*
 * Lists the places of a record as links, the main one first and the secondary ones after it. Names
 * are worked out before anything is drawn, so that places without one drop out and a record with
 * none at all draws nothing.
 */
import { Pressable, type PressableStateCallbackType, StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import type { ListRecord } from '../../tenders/records/listRecords';
import { getLocationString, getSecondaryLocations } from '../../tenders/records/recordHelpers';
import type { TenderMode } from '../../tenders/tenderModes';
import { Icon } from '../../ui/Icon';
import { Text } from '../../ui/text/Text';
import { openPlace } from '../frame/recordLinks';

interface Props {
  readonly record: ListRecord;
  readonly tenderMode: TenderMode;
}

/** Where the work is. Each place leads to the list of its records. */
export const Places = ({ record, tenderMode }: Props) => {
  const places = [record.location, ...getSecondaryLocations(record)].flatMap((location) => {
    // The name is asked for a record that holds this location alone. A press hands openPlace the
    // same kind of record, so each link concerns its own place and not the main one.
    const name = getLocationString({ location }, tenderMode);
    return name ? [{ name, location }] : [];
  });
  if (places.length === 0) return null;
  return (
    <View>
      {places.map(({ name, location }) => (
        <Pressable
          key={name}
          onPress={() => openPlace({ location }, tenderMode)}
          role="link"
          style={({ pressed }: PressableStateCallbackType) => [
            styles.place,
            pressed && styles.pressed,
          ]}
        >
          <Icon fill={Colors.subText} name="LocationPin" width={15} />
          <Text style={styles.name}>{name}</Text>
        </Pressable>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  place: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 32 },
  pressed: { opacity: 0.6 },
  name: { ...Fonts.make({ weight: 'Medium', size: 14 }), flexShrink: 1, color: Colors.accentBlue },
});
