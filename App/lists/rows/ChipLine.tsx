/*
 * Lays out the chips of a card: the type, then the names, then a mark for the names left out. With
 * all given, that mark is a MoreChip at the end; without it, the count goes inside the last name's
 * chip, so Roads with a rest of 1 reads Roads +1.
 */
import { View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Icon } from '../../ui/Icon';
import { Text } from '../../ui/text/Text';
import type { Chips } from './cardTexts';
import { MoreChip } from './MoreChip';
import { RowStyles } from './RowStyles';

const chipStyle = [RowStyles.categoryNameTitleHolder, RowStyles.categoryNameTitleHolderExtra];

/**
 * The count does not shrink, so a long name is cut before it.
 */
const restStyle = [RowStyles.categoryNameTitle, RowStyles.restOfNames];

/** What a record is about, in a few words each. */
export const ChipLine = ({ type, names, rest, all }: Chips) => (
  <View style={RowStyles.categoryHolder}>
    {type && (
      <View style={chipStyle}>
        {type.icon && <Icon fill={Colors.subText} name={type.icon} width={14} />}
        <Text style={RowStyles.categoryNameTitle}>{type.name}</Text>
      </View>
    )}
    {names.map((name, place) => (
      <View key={name} style={chipStyle}>
        <Text numberOfLines={1} style={RowStyles.categoryNameTitle}>
          {name}
        </Text>
        {rest > 0 && !all && place === names.length - 1 && <Text style={restStyle}>+{rest}</Text>}
      </View>
    ))}
    {rest > 0 && all ? <MoreChip all={all} count={rest} /> : null}
  </View>
);
