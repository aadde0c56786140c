import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { getStartOfDayTimestamp } from '../tenders/filters/dayTimes';

const onReturn = (look: () => void): (() => void) => {
  const subscription = AppState.addEventListener('change', look);
  return () => subscription.remove();
};

/** The start of the current day, also when the app has lain in the background overnight. */
export const useToday = (): number =>
  useSyncExternalStore(onReturn, () => getStartOfDayTimestamp());
