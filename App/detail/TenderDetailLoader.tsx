import { useSelector } from 'react-redux';
import type { AppState } from '../core/store/AppState';
import { Colors } from '../Themes/Colors';
import { Spinner } from '../ui/states/Spinner';

const isFetching = ({ tenders }: AppState): boolean =>
  Object.values(tenders.fetchingDetail).some(Boolean);

/** Shows in the header that a record is being fetched, also while an older copy of it is read. */
export const TenderDetailLoader = () =>
  useSelector(isFetching) ? (
    <Spinner accessibilityLabel="Updating" color={Colors.white} size={20} />
  ) : null;
