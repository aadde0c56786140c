/*
 * Leaves links to the system; openLink rejects when the opening fails.
 */
import { Linking } from 'react-native';

export const canOpenLink = (address: string): Promise<boolean> => Linking.canOpenURL(address);

export const openLink = async (address: string): Promise<void> => {
  await Linking.openURL(address);
};
