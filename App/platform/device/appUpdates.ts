import * as Updates from 'expo-updates';
import { AppState } from 'react-native';

export interface RunningUpdate {
  readonly id: string;
  readonly label: string;
  readonly description: string;
}

const textOf = (record: object | undefined, key: string): string => {
  const value: unknown = record && Object.entries(record).find(([name]) => name === key)?.[1];
  return typeof value === 'string' ? value : '';
};

/** The update whose code is running; absent while it is the code that the app came with. */
export const runningUpdate = (): RunningUpdate | undefined => {
  if (!Updates.isEnabled || Updates.isEmbeddedLaunch || !Updates.updateId) return undefined;
  const { manifest } = Updates;
  const metadata = 'metadata' in manifest ? manifest.metadata : undefined;
  return {
    id: Updates.updateId,
    label: textOf(metadata, 'label') || Updates.updateId,
    description: textOf(metadata, 'description'),
  };
};

/**
 * Asks for updates now and whenever the app resumes. What is found is downloaded, and runs from
 * the next start on. Gives the step that stops it.
 */
export const watchForUpdates = (onUpToDate: () => void): (() => void) => {
  if (!Updates.isEnabled) return () => {};
  const check = async () => {
    try {
      const { isAvailable } = await Updates.checkForUpdateAsync();
      if (isAvailable) await Updates.fetchUpdateAsync();
      else onUpToDate();
    } catch {
      // Without a connection the app stays as it is until it resumes again.
    }
  };
  void check();
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active') void check();
  });
  return () => subscription.remove();
};
