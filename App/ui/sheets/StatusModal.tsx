import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import MiscActions from '../../core/MiscSlice';
import type { AppState } from '../../core/store/AppState';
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
  useEffect(() => {
    if (isOpen) card.current?.open();
  }, [isOpen]);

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
          <Icon name="Thanks" style={styles.centred} width={80} />
          {title ? (
            <Text role="heading" style={styles.title}>
              {title}
            </Text>
          ) : null}
          {notes ? <Text style={styles.notes}>{notes}</Text> : null}
          <Button onPress={close} style={styles.button} text={actionButtonText || 'OK'} />
        </View>
      )}
    </CardModal>
  );
};

const styles = StyleSheet.create({
  cross: { alignSelf: 'flex-end' },
  centred: { alignSelf: 'center' },
  title: { ...Fonts.make({ size: 30 }), marginTop: 10, textAlign: 'center', color: '#00a63c' },
  notes: { ...Fonts.make({ size: 12 }), marginTop: 10, textAlign: 'center' },
  button: { marginTop: 'auto', marginBottom: 15 },
});
