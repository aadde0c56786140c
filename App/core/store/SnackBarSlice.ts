import { createActions } from './slices';

/** A few words at the foot of the screen. The platform decides what is left out. */
export interface SnackBarFields {
  readonly title?: string | null;
  readonly duration?: 'short' | 'long' | 'indefinite' | null;
  readonly backgroundColor?: string | null;
}

type Duration = SnackBarFields['duration'];

/** These actions keep no state; the snackbar worker answers them. */
const { creators, types } = createActions('snackBar', {
  show: (title: string, duration?: Duration, backgroundColor?: string): SnackBarFields => ({
    title,
    duration,
    backgroundColor,
  }),
  showErrorShort: (title: string): SnackBarFields => ({ title }),
  showErrorLong: (title: string): SnackBarFields => ({ title }),
  showErrorIndefinite: (title: string): SnackBarFields => ({ title }),
});

export const SnackBarTypes = types;
export default creators;
