/*
 * Draws the tabs for the kinds of list and, in the bar of its own, the count of records beside
 * them. The tabs can also stand alone in the top row, in other colours and without the count. A
 * press on a tab goes through showKind, and the selection follows the kind that comes back as a
 * prop. The archive is special: while selected it shows its year instead of its title, and a menu
 * placed over the tab changes that year in the store.
 */
import { useState } from 'react';
import {
  type LayoutRectangle,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { ListKind } from '../core/Constants';
import type { AppState } from '../core/store/AppState';
import { leavingStyle } from '../lists/leavingStyle';
import { showKind } from '../lists/switchList';
import { countView, listStatus } from '../lists/tenderListView';
import { ChoiceMenu } from '../platform/views/choiceMenu';
import { Colors } from '../Themes/Colors';
import { columns } from '../Themes/columns';
import { Fonts } from '../Themes/Fonts';
import { format } from '../tenders/filters/amounts/amountUnits';
import { homeKinds } from '../tenders/lists/homeKinds';
import { archivedYearSelector, tendersPageDataSelector } from '../tenders/slice/tendersSelectors';
import TendersActions from '../tenders/slice/tendersSlice';
import type { TenderMode } from '../tenders/tenderModes';
import { Icon } from '../ui/Icon';
import { BarText, MOST_BAR_GROWTH } from '../ui/text/BarText';
import { Text } from '../ui/text/Text';
import { countedRecords, getTabTitle, getYearList } from './homeTabs';

interface Props {
  readonly tenderMode: TenderMode;
  readonly kind: ListKind;
}

interface TabsProps extends Props {
  /** They stand on the colours of the top row. */
  readonly isOnBar?: boolean;
}

/** Offers the years of the archive. It lies over their tab, since a list of tabs holds no menu. */
const YearMenu = ({ x: left, width }: LayoutRectangle) => {
  // The place comes from the tab's measured layout. Left and width are enough, as the style
  // stretches the menu from top to bottom.
  const dispatch = useDispatch();
  const year = useSelector(archivedYearSelector);
  return (
    <View style={[styles.yearMenu, { left, width }]}>
      <ChoiceMenu
        choices={getYearList(new Date().getFullYear(), year)}
        label="Archive of"
        onChange={(chosen) => {
          // An empty choice is dropped, because Number('') is 0 and would be stored as the year.
          if (chosen) dispatch(TendersActions.setArchivedYear(Number(chosen)));
        }}
        value={String(year)}
      />
    </View>
  );
};

/**
 * Looks the year up in a list built from the same arguments as the menu's, so the tab reads like
 * the choice that was made. A year that isn't in the list gives an empty text.
 */
const yearOnScreen = (state: AppState): string => {
  const year = archivedYearSelector(state);
  const years = getYearList(new Date().getFullYear(), year);
  return years.find(({ value }) => value === String(year))?.label ?? '';
};

/** Narrower windows have no room for the count's words beside the kinds, but below its number. */
const ONE_LINE_FROM = 440;
/** There they have room for more than one word from this width on, which grows with the letters. */
const MORE_WORDS_FROM = 330;
/** Larger words would be cut there. */
const MOST_COUNT_GROWTH = 1.1;

/** How many records the list has, once that is known. */
const Count = ({ tenderMode, kind }: Props) => {
  // Undefined means not known yet and shows nothing, whereas a total of 0 is a result and is
  // shown.
  const total = useSelector(
    (state: AppState) => tendersPageDataSelector(state, kind).totalElements,
  );
  const view = useSelector((state: AppState) =>
    countView(listStatus(state, { tenderMode, tenderType: kind })),
  );
  const { width, fontScale } = useWindowDimensions();
  // At normal letter size the limit is 330: a window 320 wide gets the short words, one of 360
  // doesn't. At a scale of 1.2, if MOST_BAR_GROWTH allows it, the limit is 396 and 360 is short as
  // well. The cap is there because the tabs' letters grow no further than that.
  const isShort = width < MORE_WORDS_FROM * Math.min(fontScale, MOST_BAR_GROWTH);
  // The text element stays even when it is empty. Screen readers announce changes inside a live
  // region they already know, and could miss one that arrives together with its content.
  return (
    <BarText
      aria-live="polite"
      maxFontSizeMultiplier={MOST_COUNT_GROWTH}
      numberOfLines={2}
      style={[styles.count, view === 'leaving' && leavingStyle]}
    >
      {view !== 'none' && total !== undefined && (
        <>
          <Text style={styles.total}>{format(total)}</Text>
          {width < ONE_LINE_FROM ? '\n' : ' - '}
          {countedRecords(tenderMode, kind, total, isShort)}
        </>
      )}
    </BarText>
  );
};

/** The kinds of list of this mode. That of the archive names its year while it is selected. */
export const KindTabs = ({ tenderMode, kind, isOnBar = false }: TabsProps) => {
  // The selected pill and its text change together: white on blue in the bar, blue on white in the
  // top row.
  const selected = isOnBar ? styles.selectedOnBar : styles.selected;
  const current = isOnBar ? styles.currentOnBar : styles.current;
  const label = isOnBar ? styles.labelOnBar : styles.label;
  // Worked out on each render but used just for the selected archive tab. As a string it causes no
  // new render while it stays equal.
  const year = useSelector(yearOnScreen);
  // Unknown until the archive tab has been laid out, and the year menu waits for it. The layout is
  // relative to the row of tabs, which starts at the same corner as the view around it, so the
  // menu can take it over unchanged.
  const [yearPlace, setYearPlace] = useState<LayoutRectangle>();
  return (
    <View>
      <View role="tablist" style={styles.tabs}>
        {homeKinds(tenderMode).map((tab) => {
          const isSelected = tab === kind;
          // True for the archive tab while it is selected. The year then replaces the title on
          // screen, so the label for screen readers joins the two.
          const isYear = isSelected && tab === 'archived';
          const title = getTabTitle(tenderMode, tab);
          return (
            <Pressable
              aria-label={isYear ? `${title} ${year}` : title}
              aria-selected={isSelected}
              key={tab}
              onLayout={({ nativeEvent }) => tab === 'archived' && setYearPlace(nativeEvent.layout)}
              onPress={() => showKind(tab)}
              role="tab"
              style={styles.tab}
            >
              <View style={[styles.pill, isSelected && selected]}>
                <BarText
                  numberOfLines={isYear ? 2 : undefined}
                  style={[isSelected ? current : label, isYear && styles.year]}
                >
                  {isYear ? year : title}
                </BarText>
                {isYear && (
                  <Icon
                    fill={isOnBar ? Colors.accentBlue : Colors.white}
                    height={6}
                    name="DownArrow"
                    width={10}
                  />
                )}
              </View>
            </Pressable>
          );
        })}
      </View>
      {kind === 'archived' && yearPlace && <YearMenu {...yearPlace} />}
    </View>
  );
};

/** The kinds, and what the list on screen holds. */
export const TenderTypeBar = ({ tenderMode, kind }: Props) => (
  <View style={styles.bar}>
    <View style={[columns.cards, styles.line]}>
      <KindTabs kind={kind} tenderMode={tenderMode} />
      <Count kind={kind} tenderMode={tenderMode} />
    </View>
  </View>
);

/**
 * Counted by barsHeight, and also by how far the bars slide away. The two lines of the count, 16
 * each and at most 1.1 times as large, need about 35 of it.
 */
export const KIND_BAR_HEIGHT = 46;

/**
 * Half of it is the radius, which makes the ends round. The year's two lines of 15 take 30 and fit
 * in.
 */
const PILL_HEIGHT = 34;

const label = { size: 13 } as const;
/**
 * Shared by both selected styles, so they differ in nothing but colour.
 */
const current = Fonts.make({ weight: 'SemiBold', ...label });

const styles = StyleSheet.create({
  bar: {
    height: KIND_BAR_HEIGHT,
    backgroundColor: Colors.white,
    boxShadow: '0 1px 3px rgba(16, 24, 40, 0.08)',
  },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 4,
    height: '100%',
    paddingHorizontal: 12,
  },
  count: {
    ...Fonts.make({ size: 12 }),
    flexShrink: 1,
    lineHeight: 16,
    color: Colors.subText,
    textAlign: 'right',
  },
  total: { ...Fonts.make({ weight: 'SemiBold', size: 12 }), color: Colors.textBlack },
  tabs: { flexDirection: 'row' },
  // A finger finds it at any height of the bar.
  tab: { justifyContent: 'center', height: KIND_BAR_HEIGHT },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: PILL_HEIGHT,
    paddingHorizontal: 10,
    borderRadius: PILL_HEIGHT / 2,
  },
  selected: { backgroundColor: '#3b82f6' },
  label: { ...Fonts.make({ weight: 'Regular', ...label }), color: Colors.subText },
  current: { ...current, color: Colors.white },
  selectedOnBar: { backgroundColor: Colors.white },
  labelOnBar: { ...Fonts.make({ weight: 'Medium', ...label }), color: Colors.white },
  currentOnBar: { ...current, color: Colors.accentBlue },
  yearMenu: { position: 'absolute', top: 0, bottom: 0 },
  // "2022 and before" takes two lines.
  year: { maxWidth: 60, fontSize: 12, lineHeight: 15 },
});
