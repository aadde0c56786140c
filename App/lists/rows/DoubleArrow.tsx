/*
 * Shows a seen icon on a card whose record the user has opened, and nothing otherwise. The
 * record's follow id is looked up in the login state, and isViewed weighs what is found there
 * together with the record's own viewed value.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { ownValue } from '../../core/textMap';
import { Colors } from '../../Themes/Colors';
import type { ListRecord } from '../../tenders/records/listRecords';
import { getFollowId, isViewed } from '../../tenders/records/recordHelpers';
import { isResultsMode, type TenderMode } from '../../tenders/tenderModes';
import { Icon } from '../../ui/Icon';
import { RowStyles } from './RowStyles';

interface Props {
  readonly item: ListRecord;
  readonly tenderMode?: TenderMode;
}

/** Marks a record that the user has opened, also while its card stands. */
export const DoubleArrow = ({ item, tenderMode }: Props) => {
  const id = getFollowId(item, tenderMode) ?? '';
  // Results have their marks apart from tenders, so tenderMode must fit the list that the record
  // came from.
  const marks = isResultsMode(tenderMode) ? 'viewedBidAwards' : 'viewedTenders';
  const isSeen = useSelector(({ login }: AppState) =>
    isViewed(ownValue(login[marks], id), item.viewed),
  );
  return isSeen ? (
    <View aria-label="Viewed" role="img" style={RowStyles.seen}>
      <Icon fill={Colors.accentBlue} name="Seen" width={18} />
    </View>
  ) : null;
};
