import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { Metrics } from '../Themes/Metrics';
import { BarGround } from '../ui/BarGround';
import { IconButton } from '../ui/IconButton';
import { Text } from '../ui/Text';

/** Below the system's own bar. */
export const STACK_HEADER_HEIGHT = 50;

/** The header of a stacked screen: a way back, the title in the middle, the screen's own action. */
export const StackHeader = ({ navigation, options }: NativeStackHeaderProps) => {
  const { top } = useSafeAreaInsets();
  return (
    <BarGround style={[styles.header, { paddingTop: top }]}>
      <View style={styles.side}>
        <IconButton
          fill={Colors.white}
          label="Go back"
          name="BackArrow"
          onPress={navigation.goBack}
          size={20}
        />
      </View>
      <Text aria-level={1} numberOfLines={1} role="heading" style={styles.title}>
        {options.title}
      </Text>
      <View style={[styles.side, styles.right]}>
        {options.headerRight?.({ canGoBack: true, tintColor: Colors.white })}
      </View>
    </BarGround>
  );
};

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12 },
  side: { minWidth: Metrics.touchTarget, minHeight: STACK_HEADER_HEIGHT, justifyContent: 'center' },
  right: { alignItems: 'flex-end' },
  title: {
    ...Fonts.make({ weight: 'SemiBold', size: 18 }),
    flex: 1,
    textAlign: 'center',
    color: Colors.white,
  },
});
