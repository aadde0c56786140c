/*
 * Checks how an action's own fields and the defaults of its type merge into what the platform's
 * snackbar is given.
 */
import SnackBar, { type SnackBarFields } from './SnackBarSlice';
import { SNACKBAR_DEFAULTS, show } from './SnackBarWorkers';

const mockShow = jest.fn();
// Jest lifts this call above the constants, so `mockShow` is read only when a snackbar is shown.
jest.mock('../../platform/views/snackbar', () => ({
  showSnackbar: (fields: object) => mockShow(fields),
}));

// This comparison ignores undefined properties, so 'Saved' alone matches although duration and
// colour are passed as undefined.
test.each<[string, SnackBarFields | undefined, SnackBarFields, object]>([
  ['title alone', undefined, SnackBar.show('Saved'), { text: 'Saved' }],
  [
    'own fields over the defaults',
    SNACKBAR_DEFAULTS.SHOW_ERROR_SHORT,
    { ...SnackBar.showErrorShort('No'), duration: 'long' },
    { text: 'No', duration: 'long', backgroundColor: '#df4f2c' },
  ],
  [
    'an action without a text',
    SNACKBAR_DEFAULTS.CLEAR_FILTERS,
    {},
    { text: 'Filters cleared', duration: 'short', backgroundColor: 'rgba(22, 50, 92, 0.8)' },
  ],
])('a snackbar shows %s', (_name, defaults, action, shown) => {
  show(defaults, action);
  expect(mockShow).toHaveBeenLastCalledWith(shown);
});
