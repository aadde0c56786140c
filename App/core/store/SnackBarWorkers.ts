import { showSnackbar } from '../../platform/views/snackbar';
import { Colors } from '../../Themes/Colors';
import type { SnackBarFields } from './SnackBarSlice';

/** What the actions leave out, by action type; `SHOW` stands on its own fields. */
export const SNACKBAR_DEFAULTS = {
  SHOW: {},
  SHOW_ERROR_SHORT: { duration: 'short', backgroundColor: Colors.bloodOrange },
  SHOW_ERROR_LONG: { duration: 'long', backgroundColor: Colors.bloodOrange },
  SHOW_ERROR_INDEFINITE: { duration: 'indefinite', backgroundColor: Colors.bloodOrange },
  CLEAR_FILTERS: {
    title: 'Filters cleared',
    duration: 'short',
    backgroundColor: Colors.darkSlateBlueAlpha80,
  },
} as const satisfies { readonly [type: string]: SnackBarFields };

/** The worker of every action that shows a snackbar; it doesn't wait for it to disappear. */
export const show = (defaults: SnackBarFields | undefined, action: SnackBarFields): void => {
  showSnackbar({
    text: action.title ?? defaults?.title ?? '',
    duration: action.duration ?? defaults?.duration ?? undefined,
    backgroundColor: action.backgroundColor ?? defaults?.backgroundColor ?? undefined,
  });
};
