import { useEffect, useState } from 'react';
import type { WantedFile } from '../documents/downloadsSlice';
import { requestDownload } from '../documents/requestDownload';
import type { RootParams } from '../navigation/routes';
import { checkIfDocumentsAvailable } from '../search/records/recordHelpers';
import { isAnyContractMode } from '../search/tenderModes';

const DOWNLOAD = 'DOWNLOAD';

/** A link may ask for all documents of its record. They come as soon as the record is there. */
export const useLinkedDownload = (
  query: RootParams['Detail']['query'],
  wanted: WantedFile,
  isReady: boolean,
): void => {
  const action = query?.action;
  const [isAsked] = useState(() => typeof action === 'string' && action.toUpperCase() === DOWNLOAD);
  const isDue =
    isAsked &&
    isReady &&
    !isAnyContractMode(wanted.tenderMode) &&
    checkIfDocumentsAvailable(wanted.record);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, whatever of the record changes
  useEffect(() => {
    if (isDue) requestDownload(wanted);
  }, [isDue]);
};
