import { keyValueStorage } from '../../core/keyValueStorage';
import { processSlots } from '../../core/store/processSlots';
import { runningUpdate } from '../../platform/device/appUpdates';
import { showAlert } from '../../platform/views/alert';

/** The update that was announced last, so that each is announced on its first run only. */
const ANNOUNCED = 'announcedUpdate';

/** Remembers which update runs, and says once what it brought. */
export const announceUpdate = async (): Promise<void> => {
  const update = runningUpdate();
  if (!update) return;
  processSlots.otaUpdateLabel = update.label;
  if (processSlots.updateDialogShown) return;
  if ((await keyValueStorage.getValue(ANNOUNCED)) === update.id) return;
  await keyValueStorage.setValue(ANNOUNCED, update.id);
  if (!update.description) return;
  processSlots.updateDialogShown = true;
  showAlert('App updated', update.description);
};
