/*
 * Shows the filters as an accordion in a panel and, for a row marked as full view, gives the whole
 * panel to its editor. useOpenFilter holds the open row as local state, once for the panel and
 * once more for the nested list, and puts the name of the chosen filter in the store. A change of
 * row first takes over the typed text. The numbers on the buttons are read from the store, and
 * onLeave is passed down so that the panel can be left from each level.
 */
import { memo, useContext, useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { getIsLoggedIn } from '../accounts/session/sessionSelectors';
import type { AppState } from '../core/store/AppState';
import { countView, listStatus } from '../lists/tenderListView';
import { leadFocus } from '../platform/input/leadFocus';
import { Colors } from '../Themes/Colors';
import { columns } from '../Themes/columns';
import { format } from '../tenders/filters/amounts/amountUnits';
import { isFilterChanged } from '../tenders/filters/filterEntries';
import type { FilterKey } from '../tenders/filters/filterTypes';
import {
  currentList,
  getFilters,
  getSafeData,
  tenderModeSelector,
} from '../tenders/slice/tendersSelectors';
import TendersActions from '../tenders/slice/tendersSlice';
import { easeLayout } from '../ui/easeLayout';
import { FootBar } from '../ui/FootBar';
import { TypedFieldsContext, takeTyped } from '../ui/form/typedFields';
import { SheetHeader } from '../ui/sheets/SheetHeader';
import { useAfterFrame } from '../ui/useAfterFrame';
import { FilterAccordion } from './FilterAccordion';
import { FilterCues } from './FilterCues';
import { FilterDetail } from './FilterDetail';
import { choicesBehind, type FilterRow, resetWith } from './filterRows';
import { savedCount, savedFiltersSelector } from './saved/useSavedFilters';

/**
 * Links two places that must agree: EditorHeader puts this id on its title, and useOpenFilter
 * leads the focus to it. For KEYWORD it is "title of KEYWORD".
 */
const titleId = (name: FilterKey): string => `title of ${name}`;

/** Opens the editors of a list of filters, one at a time. */
const useOpenFilter = () => {
  const dispatch = useDispatch();
  // Undefined while all rows are closed. The row is kept and not just its name, because isFullView
  // decides which layout is rendered.
  const [open, setOpen] = useState<FilterRow>();
  const typed = useContext(TypedFieldsContext);
  const change = (row?: FilterRow) => {
    // Has to come before the dispatch, so that the text is taken while its own filter is still the
    // selected one.
    takeTyped(typed);
    Keyboard.dismiss();
    easeLayout();
    if (row) dispatch(TendersActions.setSelectedTenderFilterName(row.name));
    // A press on the open row closes it: with KEYWORD open, KEYWORD gives undefined and VALUE
    // gives the row of VALUE. Without a row the result is undefined in either case, which is how
    // close works.
    setOpen(row?.name === open?.name ? undefined : row);
  };
  useEffect(() => {
    // A row that unfolds in place stays where it is, so the focus needn't move.
    if (!open?.isFullView) return;
    // The editor takes the place of the row that led to it, and leads back there.
    leadFocus(titleId(open.name));
    // Runs when the open row changes or the component unmounts. The id is the bare filter name
    // here, that of the row and not of the title.
    return () => leadFocus(open.name);
  }, [open]);
  // The wrapper drops any argument that a press handler passes, which change would otherwise take
  // for a row.
  return { open, change, close: () => change() };
};

const totalOnScreen = (state: AppState): number | undefined => {
  const list = currentList(state.tenders);
  // While other rows are on their way, the earlier total answers another question.
  return countView(listStatus(state, list)) === 'shown'
    ? getSafeData(state.tenders, list).totalElements
    : undefined;
};
/** Nothing while it isn't known. */
const totalText = (total?: number): string => (total === undefined ? '' : ` (${format(total)})`);
/**
 * Undefined until there is something saved to count, and the button then shows no number.
 */
const savedTotal = (state: AppState): number | undefined => {
  const saved = savedFiltersSelector(state);
  return saved && savedCount(saved);
};

interface Props {
  /** Leaves the filters, and applies what was changed in them. */
  readonly onLeave: () => void;
  readonly onResetAll: () => void;
  readonly onShowSaved: () => void;
}

interface EditorHeaderProps {
  readonly name: FilterKey;
  readonly onBack: () => void;
}

/** Names the filter whose editor is open, and takes back what was chosen in it. */
const EditorHeader = ({ name, onBack }: EditorHeaderProps) => {
  const { dispatch, getState } = useStore<AppState>();
  const label = useSelector(({ tenders }: AppState) => tenders.filters[name]?.labelName ?? '');
  // Asks about the same filters that reset clears, through the same resetWith, so the button is
  // enabled as soon as one of them differs.
  const isResettable = useSelector((state: AppState) => {
    const filters = getFilters(state);
    return resetWith(filters, tenderModeSelector(state), name).some((other) =>
      isFilterChanged(filters[other]),
    );
  });
  const reset = () => {
    Keyboard.dismiss();
    // Read at the press, and resetWith runs once before the loop, so the names to clear are
    // settled before the first dispatch changes the store.
    const { filters, tenderMode } = getState().tenders;
    for (const other of resetWith(filters, tenderMode, name)) {
      dispatch(TendersActions.clearFilterValues(other));
    }
  };
  return (
    <SheetHeader
      action={{ text: 'Reset', onPress: reset, isDisabled: !isResettable }}
      id={titleId(name)}
      onBack={onBack}
      title={label}
    />
  );
};

interface EditorFootProps extends Pick<Props, 'onLeave'> {
  readonly name: FilterKey;
}

interface ApplyProps extends Pick<Props, 'onLeave'> {
  readonly count: number;
}

/**
 * Renders again just for a new count or a new onLeave. EditorFoot renders at once when the count
 * changes, and the bar follows when useAfterFrame hands the new count over.
 */
const ApplyBar = memo(({ count, onLeave }: ApplyProps) => (
  <FootBar buttons={[{ text: `Apply Now (${count})`, onPress: onLeave }]} />
));

const EditorFoot = ({ name, onLeave }: EditorFootProps) => {
  const count = useSelector((state: AppState) =>
    choicesBehind(getFilters(state), tenderModeSelector(state), name),
  );
  return <ApplyBar count={useAfterFrame(count)} onLeave={onLeave} />;
};

interface EditorProps extends EditorFootProps {
  readonly onBack: () => void;
}

/** An editor that takes the whole panel. */
const Editor = ({ name, onBack, onLeave }: EditorProps) => (
  <>
    <EditorHeader name={name} onBack={onBack} />
    <View style={styles.body}>
      <FilterDetail />
    </View>
    <EditorFoot name={name} onLeave={onLeave} />
  </>
);

/** The less usual filters. */
const NestedFilters = ({ name, onBack, onLeave }: EditorProps) => {
  // A second open row, apart from that of the outer panel, which stays on MORE_FILTERS meanwhile.
  const { open, change, close } = useOpenFilter();
  // close leads back to this nested list, whereas onBack below leads out to the outer one.
  if (open?.isFullView) return <Editor name={open.name} onBack={close} onLeave={onLeave} />;
  // The header follows the unfolded row, so Reset then works on that row and its companions from
  // resetWith. The count in the foot stays that of the whole group.
  return (
    <>
      <EditorHeader name={open?.name ?? name} onBack={onBack} />
      <View style={styles.body}>
        <FilterAccordion isMore onPress={change} openName={open?.name} />
      </View>
      <EditorFoot name={name} onLeave={onLeave} />
    </>
  );
};

/** All filters and the sort of the mode. What is changed here counts once it is left. */
export const MoreFilters = ({ onLeave, onResetAll, onShowSaved }: Props) => {
  const { open, change, close } = useOpenFilter();
  const total = useSelector(totalOnScreen);
  const saved = useSelector(savedTotal);
  const hasSaved = useSelector(getIsLoggedIn);
  // Both components take the same props. The choice matters just when the open row is a full view;
  // otherwise neither is rendered.
  const FullView = open?.name === 'MORE_FILTERS' ? NestedFilters : Editor;
  // React Native may flatten a view that serves layout alone, so collapsable={false} below keeps a
  // native view behind this ref for FilterCues.
  const list = useRef<View>(null);
  const view = { text: `View Tenders${totalText(total)}`, onPress: onLeave };
  return (
    <View style={[columns.list, styles.panel]}>
      {open?.isFullView ? (
        <FullView name={open.name} onBack={close} onLeave={onLeave} />
      ) : (
        <>
          <SheetHeader
            action={{ text: 'Reset All', onPress: onResetAll }}
            onBack={onLeave}
            title="Filters & Sort"
          />
          <View collapsable={false} ref={list} style={styles.body}>
            <FilterAccordion isMore={false} onPress={change} openName={open?.name} />
          </View>
          <FootBar
            buttons={
              hasSaved
                ? [
                    {
                      text: `Saved Filters${totalText(saved)}`,
                      onPress: onShowSaved,
                      isOutlined: true,
                    },
                    view,
                  ]
                : [view]
            }
          />
          <FilterCues list={list} />
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  panel: { flex: 1, backgroundColor: Colors.white },
  body: { flex: 1 },
});
