/*
 * Shows the system's own alert through React Native, with a single OK button where the caller
 * passes none.
 */
import { Alert } from 'react-native';

export interface AlertButton {
  readonly text: string;
  readonly style?: 'default' | 'cancel' | 'destructive';
  readonly onPress?: () => void;
}

export const showAlert = (
  title: string,
  message: string,
  buttons: readonly AlertButton[] = [{ text: 'OK' }],
): void => Alert.alert(title, message, [...buttons]);
