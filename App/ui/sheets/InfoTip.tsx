/*
 * Puts a small icon button behind a value and opens a bubble with the explanation beside it. A
 * press measures the wrapping view, which sets `spot` and so mounts the bubble; closing clears
 * `spot` and unmounts it.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Bubble } from '../buttons/Bubble';
import { IconButton } from '../buttons/IconButton';
import { useAnchor } from './anchor';

/**
 * Serves both as the icon's size and as the distance passed to the bubble.
 */
const ICON = 12;

/** A small button behind a value that needs an explanation, and the explanation. */
export const InfoTip = ({ text }: { readonly text: string }) => {
  const { anchor, spot, open, close } = useAnchor();
  return (
    <>
      <View collapsable={false} ref={anchor} style={styles.icon}>
        <IconButton fill={Colors.subText} label={text} name="InfoIcon" onPress={open} size={ICON} />
      </View>
      {spot && <Bubble distance={ICON} onClose={close} spot={spot} text={text} />}
    </>
  );
};

const styles = StyleSheet.create({ icon: { marginLeft: 4 } });
