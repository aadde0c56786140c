import { type RouteProp, useRoute } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import type { AppState } from '../core/store/AppState';
import type { RootParams } from '../navigation/routes';
import { Colors } from '../Themes/Colors';
import { isRecordComing } from '../tenders/items/askForRecord';
import { getEffectiveId } from '../tenders/records/recordHelpers';
import { Spinner } from '../ui/states/Spinner';

/** Shows in the header that its record is being fetched, also while an older copy of it is read. */
export const TenderDetailLoader = () => {
  const { params } = useRoute<RouteProp<RootParams, 'Detail'>>();
  const id = getEffectiveId(params.tender) ?? '';
  return useSelector((state: AppState) => isRecordComing(state, id)) ? (
    <Spinner accessibilityLabel="Updating" color={Colors.white} size={20} />
  ) : null;
};
