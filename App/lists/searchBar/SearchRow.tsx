/*
 * Draws one search item as a menu row: an icon that tells recent searches from others, the text
 * with the typed part set apart, and the tag below it. It holds no state, and the focus stays out
 * of it, since the field refers to the row by id.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { SEARCH_TYPE } from '../../core/Constants';
import { decoded } from '../../core/decoded';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import type { SearchItem } from '../../tenders/lists/searchTypes';
import { Icon } from '../../ui/Icon';
import { Text } from '../../ui/text/Text';
import { markTyped, tagText } from './searchRows';

interface Props {
  readonly item: SearchItem;
  /**
   * Must equal what rowId gives for this row, because the field names its active row by that id.
   */
  readonly id: string;
  /** What was typed; the rest of the text stands out from it. */
  readonly query: string;
  /** The arrow keys stand on this row. */
  readonly isActive: boolean;
  readonly onPick: (item: SearchItem) => void;
}

/**
 * With memo, moving the arrow keys redraws just the rows whose isActive changes. That holds only
 * while the caller passes the same onPick and item objects.
 */
export const SearchRow = memo(({ item, id, query, isActive, onPick }: Props) => {
  // What stands before and after the match is set in the heavier font. "Border Roads" with the
  // query "road" gives "Border ", "Road" and "s"; without a match the whole text comes back as
  // typed and stays in the normal weight.
  const { before, typed, after } = markTyped(decoded(item.searchString ?? ''), query);
  return (
    <Pressable
      android_ripple={RIPPLE}
      tabIndex={-1}
      id={id}
      onPress={() => onPick(item)}
      role="menuitem"
      style={[styles.row, isActive && styles.active]}
    >
      <Icon
        fill={Colors.subText}
        name={item.searchType === SEARCH_TYPE.RECENT ? 'Recent' : 'SearchIcon'}
        width={20}
      />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.text}>
          {before ? <Text style={styles.rest}>{before}</Text> : null}
          {typed}
          {after ? <Text style={styles.rest}>{after}</Text> : null}
        </Text>
        <Text numberOfLines={1} style={styles.tag}>
          {tagText(item)}
        </Text>
      </View>
    </Pressable>
  );
});

/**
 * One object shared by all rows. It can stand below the component because it is read only when a
 * row is rendered, after the module has loaded.
 */
const RIPPLE = { color: Colors.accentBlueAlpha01 };

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 56,
    paddingHorizontal: 16,
    paddingVertical: Metrics.smallMargin,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.colorBorder,
    backgroundColor: Colors.white,
  },
  // As what has the focus, which stays in the field.
  active: {
    outlineColor: Colors.darkSlateBlue,
    outlineOffset: -2,
    outlineStyle: 'solid',
    outlineWidth: 2,
    backgroundColor: Colors.colorBackground,
  },
  texts: { flex: 1, gap: 2 },
  text: { ...Fonts.make({ size: 14 }), color: Colors.textBlack },
  rest: Fonts.make({ weight: 'SemiBold', size: 14 }),
  tag: { ...Fonts.make({ size: 12 }), color: Colors.subText },
});
