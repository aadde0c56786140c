/*
 * Joins the stored download of a record's archive to a control: the state in the store becomes a
 * phase, and the phase decides whether a press requests the archive or stops it.
 */
import { useSelector } from 'react-redux';
import type { AppState } from '../core/store/AppState';
import { appStore } from '../core/store/processSlots';
import { checkIfDocumentsAvailable } from '../tenders/records/recordHelpers';
import { isRunning } from './downloads/downloadMachine';
import DownloadActions, {
  downloadSelector,
  fileIdOf,
  type WantedFile,
} from './downloads/downloadsSlice';
import { requestDownloadWithEmail } from './downloads/requestDownload';

type Phase = 'none' | 'ready' | 'starting' | 'running';

/** For each control that downloads all documents of a record: what it shows, and what a press does. */
export const useAllDocuments = (wanted: Omit<WantedFile, 'document'>) => {
  const file = fileIdOf(wanted.record);
  // Only the state string is selected, so other changes to the download don't render the control
  // again.
  const state = useSelector((app: AppState) => downloadSelector(app, file).state);
  const phaseOf = (): Phase => {
    if (!checkIfDocumentsAvailable(wanted.record)) return 'none';
    if (!isRunning({ state })) return 'ready';
    return state === 'INITIATED_PRE' ? 'starting' : 'running';
  };
  const phase = phaseOf();
  return {
    phase,
    file,
    // In the phases none and starting a press does nothing, so a second tap can't ask twice once
    // the start shows.
    press: () => {
      if (phase === 'ready') requestDownloadWithEmail(wanted);
      if (phase === 'running') appStore().dispatch(DownloadActions.stopDownload(file));
    },
  };
};
