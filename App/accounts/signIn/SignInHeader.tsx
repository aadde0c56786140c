/*
 * Draws a header with a back button and the logo, and closes the keyboard when its empty space is
 * pressed. That outer area is kept out of accessibility and tab order, so only the button inside
 * is offered there.
 */
import { Keyboard, Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from '../../Themes/Colors';
import { Icon } from '../../ui/Icon';
import { IconButton } from '../../ui/IconButton';

export const SignInHeader = ({ onBack }: { readonly onBack: () => void }) => {
  // Added as padding, so the row starts below the status bar or notch.
  const { top } = useSafeAreaInsets();
  return (
    <Pressable
      accessible={false}
      onPress={Keyboard.dismiss}
      style={[styles.header, { paddingTop: top }]}
      tabIndex={-1}
    >
      <IconButton
        fill={Colors.white}
        label="Go back"
        name="BackArrowThick"
        onPress={onBack}
        size={20}
      />
      <Icon height={20} name="CorvaniteLogo" width={138} />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  header: { minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: 16, paddingLeft: 20 },
});
