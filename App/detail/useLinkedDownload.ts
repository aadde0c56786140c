import {
  type NavigationProp,
  type RouteProp,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useEffect } from 'react';
import type { WantedFile } from '../documents/downloads/downloadsSlice';
import { requestDownload } from '../documents/downloads/requestDownload';
import type { RootParams } from '../navigation/routes';
import { checkIfDocumentsAvailable } from '../tenders/records/recordHelpers';
import { isAnyContractMode } from '../tenders/tenderModes';

const DOWNLOAD = 'DOWNLOAD';

/** A link may ask for all documents of its record. They come as soon as the record is there. */
export const useLinkedDownload = (wanted: WantedFile, isReady: boolean): void => {
  const { setParams } = useNavigation<NavigationProp<RootParams, 'Detail'>>();
  const action = useRoute<RouteProp<RootParams, 'Detail'>>().params.query?.action;
  const isDue =
    typeof action === 'string' &&
    action.toUpperCase() === DOWNLOAD &&
    isReady &&
    !isAnyContractMode(wanted.tenderMode) &&
    checkIfDocumentsAvailable(wanted.record);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, whatever of the record changes
  useEffect(() => {
    if (!isDue) return;
    // The record may go and come again, and so may its page: the link has asked by then.
    setParams({ query: undefined });
    requestDownload(wanted);
  }, [isDue]);
};
