/*
 * Lets a loader cover its whole parent without moving its siblings, as it is positioned
 * absolutely.
 */
import { StyleSheet } from 'react-native';
import { ApplicationStyles } from '../ApplicationStyles';

export const LoaderStyles = {
  ...ApplicationStyles.screen,
  ...StyleSheet.create({
    floatingLoader: {
      position: 'absolute',
      width: '100%',
      height: '100%',
      justifyContent: 'center',
    },
  }),
};
