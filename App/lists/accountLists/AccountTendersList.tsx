/*
 * Shows one list of an account: the records of one tender mode that were viewed or downloaded,
 * according to kind. The stored records and the status come from the store, under the same pair of
 * mode and kind; the status and the sign-in then decide whether rows or a message stand here. The
 * component never dispatches by itself: it hands its mode to the callbacks of the screen, which
 * ask for the first or the next records.
 */
import { memo, useCallback, useMemo } from 'react';
import {
  type ListRenderItemInfo,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
} from 'react-native';
import { shallowEqual, useSelector } from 'react-redux';
import { getIsLoggedIn } from '../../accounts/session/sessionSelectors';
import type { ListKind } from '../../core/listKinds';
import type { AppState } from '../../core/store/AppState';
import { rootNavigation } from '../../navigation/rootNavigation';
import type { ListRecord } from '../../tenders/records/listRecords';
import { getSafeTenders } from '../../tenders/slice/tendersSelectors';
import type { TenderMode } from '../../tenders/tenderModes';
import { Picture } from '../../ui/Picture';
import { inColumn, useCardColumns } from '../cardColumns';
import { ListMessage } from '../ListMessage';
import { RecordList } from '../RecordList';
import { getEffectiveRowComponent } from '../rows/rowComponents';
import { eachRowOnce, listStatus, tenderListView } from '../tenderListView';
import { useToday } from '../useToday';
import { WithoutRows } from '../WithoutRows';

interface Props {
  readonly tenderMode: TenderMode;
  readonly kind: ListKind;
  readonly topInset: number;
  readonly onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  readonly onFetch: (mode: TenderMode) => void;
  readonly onFetchNext: (mode: TenderMode) => void;
}

/**
 * Built once outside the component, since it depends on no prop.
 */
const EMPTY = (
  <ListMessage
    picture={<Picture name="noSearchResults" width={96} />}
    subtitle="No results found"
    title="Sorry!"
  />
);

/** What the user has viewed or downloaded in one tender mode. */
export const AccountTendersList = memo(
  ({ tenderMode, kind, topInset, onScroll, onFetch, onFetchNext }: Props) => {
    // Both selectors below look up by this pair, so mode and kind must be the same for the records
    // and for their status.
    const list = useMemo(() => ({ tenderMode, tenderType: kind }), [tenderMode, kind]);
    const stored = useSelector(({ tenders }: AppState) => getSafeTenders(tenders, list));
    // The status is compared field by field. A new object with equal fields therefore causes no
    // drawing, and the view below keeps its identity too.
    const status = useSelector((state: AppState) => listStatus(state, list), shallowEqual);
    const isSignedIn = useSelector(getIsLoggedIn);
    const rows = useMemo(() => eachRowOnce(stored), [stored]);
    const view = useMemo(() => tenderListView(status, !isSignedIn), [status, isSignedIn]);

    const fetch = useCallback(() => onFetch(tenderMode), [onFetch, tenderMode]);
    const fetchNext = useCallback(() => onFetchNext(tenderMode), [onFetchNext, tenderMode]);
    const open = useCallback(
      (tender: ListRecord, index: number) => {
        // The index is the place among the rows as drawn, after eachRowOnce, not the place in the
        // stored list.
        rootNavigation.navigate('Detail', { tender, index, accountTenderMode: tenderMode });
      },
      [tenderMode],
    );
    const columnCount = useCardColumns();
    const today = useToday();
    const Row = getEffectiveRowComponent(tenderMode);
    // Everything that a row shows besides its record must be among the dependencies. When the day
    // or the number of columns changes, the list gets a new function and with it a reason to draw
    // its rows again.
    const renderRow = useCallback(
      ({ item, index }: ListRenderItemInfo<ListRecord>) =>
        inColumn(
          <Row
            index={index}
            item={item}
            onRowPress={open}
            tenderMode={tenderMode}
            tenderType={kind}
            today={today}
          />,
          columnCount,
        ),
      [Row, columnCount, open, tenderMode, kind, today],
    );

    // Both branches keep topInset free, because the screen lays its bars over the list. Trying
    // again calls fetch in both, while fetchNext is of use only where there are rows.
    return view.show === 'rows' ? (
      <RecordList
        columnCount={columnCount}
        onFetchNext={fetchNext}
        onRetry={fetch}
        onScroll={onScroll}
        renderItem={renderRow}
        rows={rows}
        topInset={topInset}
        view={view}
      />
    ) : (
      <View style={[styles.body, { paddingTop: topInset }]}>
        <WithoutRows empty={EMPTY} kind={kind} onRetry={fetch} view={view} />
      </View>
    );
  },
);

const styles = StyleSheet.create({ body: { flex: 1 } });
