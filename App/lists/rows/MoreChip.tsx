/*
 * Shows a chip such as +3 more and, after a tap, a bubble with the full text. useAnchor joins the
 * two: its ref sits on the chip, and the bubble is drawn only while there is a spot to place it
 * at.
 */
import { Pressable } from 'react-native';
import { Bubble } from '../../ui/buttons/Bubble';
import { useAnchor } from '../../ui/sheets/anchor';
import { Text } from '../../ui/text/Text';
import { RowStyles } from './RowStyles';

const chipStyle = [RowStyles.categoryNameTitleHolder, RowStyles.categoryNameTitleHolderExtra];
const DISTANCE = 16;

interface Props {
  readonly count: number;
  readonly all: string;
}

/** Stands for the names that have no room, and tells them all when it is tapped. */
export const MoreChip = ({ count, all }: Props) => {
  const { anchor, spot, open, close } = useAnchor();
  return (
    <>
      <Pressable hitSlop={12} onPress={open} ref={anchor} role="button" style={chipStyle}>
        <Text style={RowStyles.categoryNameTitle}>+{count} more</Text>
      </Pressable>
      {spot && <Bubble distance={DISTANCE} onClose={close} spot={spot} text={all} />}
    </>
  );
};
