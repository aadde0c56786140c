/*
 * Draws the blocking update screen from the pending update in the store. It first shows an empty
 * view, and once interactions are over it mounts a modal that is visible while the type is HARD.
 * The button opens the store page and leaves the modal up. When the type changes, the modal hides
 * and the user is taken to Home.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { rootNavigation } from '../../navigation/rootNavigation';
import { afterInteractions } from '../../platform/input/afterInteractions';
import { goToAppStore } from '../../support/storePage';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { Button } from '../../ui/buttons/Button';
import { Modal } from '../../ui/sheets/Modal';
import { Text } from '../../ui/text/Text';
import { AppUpdateSelectors } from './appUpdateSlice';

/**
 * Measured once, when the module loads. A screen 400 wide gives 320, and the dialog is then at
 * least 0.55 * 320 = 176 high.
 */
const WIDTH = 0.8 * Metrics.screenWidth;

/** Stands in the way of a version that the server no longer serves, until that changes. */
export const AppUpdate = () => {
  const { type, messageInfo = {} } = useSelector(AppUpdateSelectors.pendingUpdate);
  const [isReady, setIsReady] = useState(false);
  // What afterInteractions returns becomes the effect's cleanup; the empty list makes it wait once
  // per mount.
  useEffect(() => afterInteractions(() => setIsReady(true)), []);
  if (!isReady) return <View style={styles.screen} />;

  // These defaults stand in for undefined only, while the button label below also replaces an
  // empty text.
  const { title = '', message = '', buttonTitle1 } = messageInfo;
  return (
    <View style={[styles.screen, styles.ground]}>
      <Modal
        applyAppGradient={false}
        backdropOpacity={0}
        height="auto"
        label={title}
        onBackButtonPress={rootNavigation.goBack}
        onModalHide={() => rootNavigation.navigate('Home')}
        style={styles.centred}
        visible={type === 'HARD'}
        width={WIDTH}
      >
        <View style={styles.dialog}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          <Text style={styles.message}>{message}</Text>
          <Button
            isOutlined
            onPress={() => void goToAppStore()}
            style={styles.button}
            text={buttonTitle1 || 'UPDATE'}
          />
        </View>
      </Modal>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  ground: { backgroundColor: Colors.lightGreen },
  centred: { justifyContent: 'center' },
  dialog: {
    minHeight: 0.55 * WIDTH,
    gap: Metrics.smallMargin,
    padding: Metrics.basePadding,
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
  title: { ...Fonts.make({ weight: 'SemiBold', size: 16 }), color: Colors.accentBlue },
  message: { ...Fonts.make({ weight: 'SemiBold', size: 14 }), color: Colors.darkSlateBlueAlpha70 },
  button: { alignSelf: 'flex-end', minWidth: 100, marginTop: 'auto', borderColor: Colors.white },
});
