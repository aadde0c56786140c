/*
 * Chooses the index screen from the route's parameters.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import type { RootParams } from '../../navigation/routes';
import { TenderByAuthorities } from './TenderByAuthorities';
import { TenderByList } from './TenderByList';
import { TenderByProcurement } from './TenderByProcurement';

/** One of the indexes through which the tenders of a mode can be browsed. */
export const TenderBy = () => {
  const {
    params: { mode, subMode },
  } = useRoute<RouteProp<RootParams, 'TenderBy'>>();
  switch (subMode) {
    case 'PROCUREMENT':
      return <TenderByProcurement mode={mode} />;
    // Both are lists that come page by page and are searched by request, unlike those below.
    case 'AUTHORITY':
    case 'MFA':
      return <TenderByAuthorities mode={mode} subMode={subMode} />;
    // The names left over here are the ones that `TenderByList` accepts.
    default:
      return <TenderByList mode={mode} subMode={subMode} />;
  }
};
