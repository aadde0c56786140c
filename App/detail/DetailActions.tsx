import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SCREEN_NAMES } from '../core/Constants';
import { follow } from '../lists/rows/itemActions';
import { useIsFollowed } from '../lists/rows/useIsFollowed';
import { isContract } from '../search/recordHelpers';
import type { ListRecord } from '../search/records';
import { shareContract, shareTender } from '../search/sharing';
import { TENDER_ENTITY, type TenderMode } from '../search/tenderModes';
import { Colors } from '../Themes/Colors';
import { Metrics } from '../Themes/Metrics';
import { Button } from '../ui/Button';

interface Props {
  readonly item: ListRecord;
  readonly tenderMode: TenderMode;
  /** The record's place in its list, from 0. */
  readonly index: number;
}

/** What can be done with a record, at the foot of its page. */
export const DetailActions = ({ item, tenderMode, index }: Props) => {
  const { bottom } = useSafeAreaInsets();
  const isFollowed = useIsFollowed(item, tenderMode);
  const screenName = TENDER_ENTITY()[tenderMode].screenPrefix + SCREEN_NAMES.TENDER_DETAIL;
  const share = () =>
    isContract(item) ? shareContract(item, tenderMode) : shareTender(item, tenderMode, index);
  return (
    <View style={[styles.bar, { paddingBottom: Metrics.basePadding + bottom }]}>
      <Button isOutlined onPress={() => void share()} style={styles.action} text="Share" />
      <Button
        onPress={() => follow({ item, tenderMode, index, screenName }, !isFollowed)}
        style={styles.action}
        text={isFollowed ? 'Unfollow' : 'Follow'}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: Metrics.baseMargin,
    padding: Metrics.basePadding,
    borderTopWidth: 1,
    borderTopColor: Colors.colorBorder,
    backgroundColor: Colors.white,
  },
  action: { flex: 1 },
});
