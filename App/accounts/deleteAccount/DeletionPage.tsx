import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { BarGround } from '../../ui/BarGround';
import { Text } from '../../ui/Text';
import { useClearFoot } from '../../ui/useClearFoot';

export const DeletionTitle = () => (
  <Text aria-level={1} role="heading" style={styles.title}>
    Delete Account
  </Text>
);

interface Props {
  readonly header: ReactNode;
  readonly buttons: ReactNode;
  readonly isRounded?: boolean;
  readonly children: ReactNode;
}

/** What the pages of the deletion share: a bar on the app's colours, and the buttons below. */
export const DeletionPage = ({ header, buttons, isRounded = false, children }: Props) => {
  const { top } = useSafeAreaInsets();
  const onFootLayout = useClearFoot();
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      <BarGround>
        <View style={[styles.header, { paddingTop: top }]}>{header}</View>
        <View role="main" style={[styles.body, isRounded && styles.rounded]}>
          <ScrollView
            contentContainerStyle={styles.content}
            keyboardShouldPersistTaps="handled"
            style={styles.screen}
          >
            {children}
          </ScrollView>
          <View onLayout={onFootLayout} style={styles.buttons}>
            {buttons}
          </View>
        </View>
      </BarGround>
    </KeyboardAvoidingView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 20,
  },
  title: { ...Fonts.make({ weight: 'SemiBold', size: 18 }), flexShrink: 1, color: Colors.white },
  body: { flex: 1, overflow: 'hidden', backgroundColor: Colors.white },
  rounded: { borderTopLeftRadius: 25, borderTopRightRadius: 25 },
  content: { flexGrow: 1, padding: 20 },
  buttons: {
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: Colors.darkSlateBlueAlpha14,
  },
});
