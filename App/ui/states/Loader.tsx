/*
 * Lays a spinner over its parent with a shared style; `containerStyle` comes later in the array
 * and so wins where both set the same property.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { LoaderStyles } from '../../Themes/sharedStyles/LoaderStyles';
import { Spinner } from './Spinner';

interface Props {
  readonly size?: 'small' | 'large';
  readonly containerStyle?: StyleProp<ViewStyle>;
}

/** An activity indicator over the whole of its parent. */
export const Loader = ({ size = 'small', containerStyle }: Props) => (
  <View style={[LoaderStyles.floatingLoader, containerStyle]}>
    <Spinner size={size} />
  </View>
);
