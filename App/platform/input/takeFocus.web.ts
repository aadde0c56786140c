/*
 * Passes the focus straight to the control; without one, nothing happens.
 */
import type { View } from 'react-native';
import type { Focusable } from './takeFocus';

export const takeFocus = (_field: View, control: Focusable | null): void => control?.focus();
