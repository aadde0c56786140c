import { Pressable, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { ListKind } from '../core/Constants';
import type { AppState } from '../core/store/AppState';
import { leavingStyle } from '../lists/leavingStyle';
import { showKind } from '../lists/switchList';
import { countView, listStatus } from '../lists/tenderListView';
import { ChoiceMenu } from '../platform/views/choiceMenu';
import { format } from '../search/filters/amountUnits';
import { homeKinds } from '../search/lists/homeKinds';
import { archivedYearSelector, tendersTotalItemSelector } from '../search/slice/tendersSelectors';
import TendersActions from '../search/slice/tendersSlice';
import type { TenderMode } from '../search/tenderModes';
import { Colors } from '../Themes/Colors';
import { columns } from '../Themes/columns';
import { Fonts } from '../Themes/Fonts';
import { Icon } from '../ui/Icon';
import { Text } from '../ui/text/Text';
import { getTabTitle, getYearList } from './homeTabs';

interface Props {
  readonly tenderMode: TenderMode;
  readonly kind: ListKind;
}

/** Names the year of the archive, and offers the others. */
const YearTab = () => {
  const dispatch = useDispatch();
  const archivedYear = useSelector(archivedYearSelector);
  const year = String(archivedYear);
  const years = getYearList(new Date().getFullYear(), archivedYear);
  return (
    <View style={[styles.tab, styles.selected]}>
      <Text aria-hidden numberOfLines={1} style={styles.current}>
        {years.find(({ value }) => value === year)?.label}
      </Text>
      <Icon fill={Colors.white} height={6} name="DownArrow" width={10} />
      <ChoiceMenu
        choices={years}
        label="Archive of"
        onChange={(chosen) => {
          if (chosen) dispatch(TendersActions.setArchivedYear(Number(chosen)));
        }}
        value={year}
      />
    </View>
  );
};

/** How many records the list has, once that is known. */
const Count = ({ tenderMode, kind }: Props) => {
  const total = useSelector((state: AppState) => tendersTotalItemSelector(state, kind));
  const view = useSelector((state: AppState) =>
    countView(listStatus(state, { tenderMode, tenderType: kind })),
  );
  return (
    <Text
      aria-live="polite"
      numberOfLines={1}
      style={[columns.list, styles.count, view === 'leaving' && leavingStyle]}
    >
      {view !== 'none' && (
        <>
          <Text style={styles.total}>{format(total)}</Text> - {kind} tenders
        </>
      )}
    </Text>
  );
};

/** What the list holds, and the kinds of list of this mode. */
export const TenderTypeBar = ({ tenderMode, kind }: Props) => {
  return (
    <View style={styles.bar}>
      <Count kind={kind} tenderMode={tenderMode} />
      <View role="tablist" style={[columns.list, styles.tabs]}>
        {homeKinds(tenderMode).map((tab) => {
          const isSelected = tab === kind;
          if (isSelected && tab === 'archived') return <YearTab key={tab} />;
          return (
            <Pressable
              aria-selected={isSelected}
              key={tab}
              onPress={() => showKind(tab)}
              role="tab"
              style={[styles.tab, isSelected && styles.selected]}
            >
              <Text style={isSelected ? styles.current : styles.label}>
                {getTabTitle(tenderMode, tab)}
              </Text>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
};

export const KIND_BAR_HEIGHT = 80;

const styles = StyleSheet.create({
  bar: {
    height: KIND_BAR_HEIGHT,
    gap: 6,
    paddingTop: 10,
    backgroundColor: Colors.white,
    boxShadow: '0 1px 3px rgba(16, 24, 40, 0.08)',
  },
  count: {
    ...Fonts.make({ size: 12 }),
    height: 16,
    lineHeight: 16,
    paddingHorizontal: 12,
    color: Colors.subText,
  },
  total: { ...Fonts.make({ weight: 'SemiBold', size: 12 }), color: Colors.textBlack },
  tabs: { flexDirection: 'row', gap: 8, paddingHorizontal: 12 },
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minWidth: 88,
    height: 36,
    paddingHorizontal: 14,
    borderRadius: 18,
  },
  selected: { backgroundColor: '#3b82f6' },
  label: { ...Fonts.make({ weight: 'Regular', size: 14 }), color: Colors.subText },
  current: { ...Fonts.make({ weight: 'SemiBold', size: 14 }), color: Colors.white },
});
