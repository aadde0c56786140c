import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { Colors } from '../Themes/Colors';
import { HeaderBar } from '../ui/HeaderBar';

/** The header of a screen that has its title in the table of screens. */
export const StackHeader = ({ navigation, options }: NativeStackHeaderProps) => (
  <HeaderBar
    onBack={navigation.goBack}
    right={options.headerRight?.({ canGoBack: true, tintColor: Colors.white })}
    title={options.title ?? ''}
  />
);
