import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SCREEN_NAMES } from '../core/Constants';
import { ActionBar } from '../lists/rows/ActionBar';
import { useEmailModal } from '../lists/useEmailModal';
import type { ListRecord } from '../search/records/listRecords';
import { TENDER_ENTITY, type TenderMode } from '../search/tenderModes';
import { Colors } from '../Themes/Colors';
import { useClearFoot } from '../ui/useClearFoot';

interface Props {
  readonly item: ListRecord;
  readonly tenderMode: TenderMode;
  /** The record's place in its list, from 0. */
  readonly index: number;
}

/** The record's page, on which it is mailed at once. */
const mailedPage = (tenderId: string): string => {
  const callback = JSON.stringify({ entityId: tenderId, operation: 'EMAIL' });
  return `/tender/detail/${tenderId}?callbackObj=${callback}`;
};

/** What can be done with a record, at the foot of its page. */
export const DetailActions = ({ item, tenderMode, index }: Props) => {
  const { bottom } = useSafeAreaInsets();
  const { ask, modal } = useEmailModal(() => mailedPage(item.tenderId ?? ''));
  const screenName = TENDER_ENTITY()[tenderMode].screenPrefix + SCREEN_NAMES.TENDER_DETAIL;
  return (
    <View onLayout={useClearFoot()} style={[styles.foot, { paddingBottom: bottom }]}>
      <ActionBar
        index={index}
        item={item}
        onEmailTender={ask}
        screenName={screenName}
        tenderMode={tenderMode}
      />
      {modal}
    </View>
  );
};

const styles = StyleSheet.create({ foot: { backgroundColor: Colors.white } });
