import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { Metrics } from '../Themes/Metrics';
import { Text } from '../ui/Text';

/** The header of a stacked screen: a way back, the title in the middle, the screen's own action. */
export const StackHeader = ({ navigation, options }: NativeStackHeaderProps) => {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <View style={styles.side}>
        <Pressable
          aria-label="Go back"
          onPress={navigation.goBack}
          role="button"
          style={styles.back}
        >
          <ArrowLeft color={Colors.white} size={24} />
        </Pressable>
      </View>
      <Text aria-level={1} numberOfLines={1} role="heading" style={styles.title}>
        {options.title}
      </Text>
      <View style={[styles.side, styles.right]}>
        {options.headerRight?.({ canGoBack: true, tintColor: Colors.white })}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', backgroundColor: Colors.darkSlateBlue },
  side: { minWidth: Metrics.touchTarget, minHeight: 50, justifyContent: 'center' },
  right: { alignItems: 'flex-end' },
  back: {
    width: Metrics.touchTarget,
    height: Metrics.touchTarget,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: {
    ...Fonts.make({ weight: 'SemiBold', size: 18 }),
    flex: 1,
    textAlign: 'center',
    color: Colors.white,
  },
});
