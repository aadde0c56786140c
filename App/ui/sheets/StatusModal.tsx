/*
 * Turns a flag in the Redux store into a call on the card's handle. When `statusModalOpen` becomes
 * true, an effect opens the card, which shows what `statusObject` holds. The cross and the button
 * both call the `close` that the card passes to its content, and the card's `onClose` then
 * dispatches the action that resets the flag, ready for the next time.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import MiscActions from '../../core/MiscSlice';
import type { AppState } from '../../core/store/AppState';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { ActionModalStyles } from '../../Themes/sharedStyles/ActionModalStyles';
import { Button } from '../buttons/Button';
import { IconButton } from '../buttons/IconButton';
import { Icon } from '../Icon';
import { Text } from '../text/Text';
import { type CardHandle, CardModal } from './CardModal';

/** Shows how something ended; any part of the app calls it up with `openStatusModal`. */
export const StatusModal = () => {
  const dispatch = useDispatch();
  const isOpen = useSelector((state: AppState) => state.misc.statusModalOpen);
  const { title, notes, actionButtonText } = useSelector(
    (state: AppState) => state.misc.statusObject,
  );
  const card = useRef<CardHandle>(null);
  // Acts on the change to true. The way back needs no step here, because the card is closed
  // through its own `close` and the store learns of it afterwards. The effect runs after the
  // commit, when the ref to the card is set.
  useEffect(() => {
    if (isOpen) card.current?.open();
  }, [isOpen]);

  // An empty title or note draws nothing, and an empty button text becomes "OK" through `||`. The
  // ternaries matter: with `&&` an empty string would itself become a child of the `View`, where
  // React Native expects text inside a text component. The `top` is a fifth of the screen's
  // height, so 160 points of 800.
  return (
    <CardModal
      label={title}
      onClose={() => dispatch(MiscActions.closeStatusModal())}
      position="flex-start"
      ref={card}
      top={0.2 * Metrics.screenHeight}
    >
      {(close) => (
        <View style={ActionModalStyles.statusModalContent}>
          <View style={styles.cross}>
            <IconButton label="Close" name="Cross" onPress={close} size={16} />
          </View>
          <View style={styles.message}>
            <Icon name="Thanks" width={80} />
            {title ? (
              <Text role="heading" style={styles.title}>
                {title}
              </Text>
            ) : null}
            {notes ? <Text style={styles.notes}>{notes}</Text> : null}
          </View>
          <Button onPress={close} style={styles.button} text={actionButtonText || 'OK'} />
        </View>
      )}
    </CardModal>
  );
};

const styles = StyleSheet.create({
  cross: { alignSelf: 'flex-end' },
  message: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  title: {
    ...Fonts.make({ weight: 'SemiBold', size: 24 }),
    textAlign: 'center',
    color: Colors.greenDarkColor,
  },
  notes: {
    ...Fonts.make({ size: 14 }),
    lineHeight: 20,
    textAlign: 'center',
    color: Colors.textBlack,
  },
  button: { marginVertical: 15 },
});
