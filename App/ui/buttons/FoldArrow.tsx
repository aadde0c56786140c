import { StyleSheet } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Icon } from '../Icon';

interface Props {
  readonly isOpen: boolean;
  readonly color?: string;
}

/** Points to where what can be folded away will go: up while it is open. */
export const FoldArrow = ({ isOpen, color = Colors.subText }: Props) => (
  <Icon fill={color} name="RightArrow" style={isOpen ? styles.up : styles.down} width={14} />
);

const styles = StyleSheet.create({
  up: { transform: [{ rotate: '270deg' }] },
  down: { transform: [{ rotate: '90deg' }] },
});
