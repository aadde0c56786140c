import { Pressable, StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { Icon } from '../Icon';
import { Spinner } from '../states/Spinner';
import { Text } from '../text/Text';
import { busyPress } from './busyPress';

interface Props {
  /** How many entries of a list are still hidden. */
  readonly count: number;
  /** The list's entries are so short that the number alone will do. */
  readonly isBare?: boolean;
  /** More of them are being drawn. */
  readonly isBusy?: boolean;
  readonly onPress: () => void;
}

/** Shows more of a long list, below its head; nothing where all of it shows. */
export const MoreButton = ({ count, isBare = false, isBusy = false, onPress }: Props) =>
  count > 0 || isBusy ? (
    <Pressable
      {...busyPress({ isBusy, onPress })}
      aria-label={isBare && !isBusy ? `${count} More` : undefined}
      role="button"
      style={styles.more}
    >
      {isBusy ? (
        <Spinner size={20} />
      ) : (
        <>
          <View style={styles.tile}>
            <Icon fill={Colors.white} name="MoreIcon" width={14} />
          </View>
          <Text style={styles.text}>{isBare ? count : `${count} More`}</Text>
        </>
      )}
    </Pressable>
  ) : null;

const styles = StyleSheet.create({
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 12,
    minHeight: Metrics.touchTarget,
    paddingRight: Metrics.basePadding,
  },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 5,
    backgroundColor: Colors.colorBorderDark,
  },
  text: { ...Fonts.make({ weight: 'SemiBold', size: 14 }), color: Colors.darkSlateBlue },
});
