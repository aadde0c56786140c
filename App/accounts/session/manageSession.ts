import { keyValueStorage } from '../../core/keyValueStorage';
import { reportError } from '../../platform/services/crashReporting';

/** Counts a session. One that can't be counted is lost; nothing waits for it. */
export const manageSession = async (): Promise<void> => {
  try {
    const sessions = Number(await keyValueStorage.getValue('sessionCounter')) || 0;
    await keyValueStorage.setValue('sessionCounter', String(sessions + 1));
  } catch (error) {
    reportError(error);
  }
};
