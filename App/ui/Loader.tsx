/*
 * Draws a spinner in a view with the shared floatingLoader style. containerStyle comes later in
 * the list, so it wins where both set the same property.
 */
import { ActivityIndicator, type StyleProp, View, type ViewStyle } from 'react-native';
import { Colors } from '../Themes/Colors';
import { LoaderStyles } from '../Themes/sharedStyles/LoaderStyles';

interface Props {
  readonly size?: 'small' | 'large';
  readonly containerStyle?: StyleProp<ViewStyle>;
}

/** An activity indicator over the whole of its parent. */
export const Loader = ({ size = 'small', containerStyle }: Props) => (
  <View style={[LoaderStyles.floatingLoader, containerStyle]}>
    <ActivityIndicator accessibilityLabel="Loading" color={Colors.accentBlue} size={size} />
  </View>
);
