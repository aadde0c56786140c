import { StyleSheet, View } from 'react-native';
import { CardDownload } from './CardDownload';
import { CardNotes } from './CardNotes';
import { FollowStrip } from './FollowStrip';
import type { ItemPlace } from './itemActions';

/** What can be done with a record from its card. */
export const CardFoot = (place: ItemPlace) => (
  <View style={styles.foot}>
    {place.item.userNotePresent && <CardNotes {...place} />}
    <FollowStrip {...place} />
    <CardDownload {...place} />
  </View>
);

const styles = StyleSheet.create({
  foot: {
    flexDirection: 'row',
    borderTopWidth: 1,
    borderTopColor: '#f1f5f9',
  },
});
