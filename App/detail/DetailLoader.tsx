import { useSelector } from 'react-redux';
import type { AppState } from '../core/AppState';
import { Colors } from '../Themes/Colors';
import { Spinner } from '../ui/Spinner';
import { isFetchingDetail } from './useDetail';

/** Shows in the header that the record is on its way, while its row can be read. */
export const DetailLoader = ({ id }: { readonly id: string }) =>
  useSelector((state: AppState) => isFetchingDetail(state, id)) ? (
    <Spinner color={Colors.white} size={20} />
  ) : null;
