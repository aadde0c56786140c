import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import type { AppState } from '../core/AppState';
import MiscActions from '../core/MiscSlice';
import SnackBarActions from '../core/SnackBarSlice';
import { MORE_FILTERS } from '../search/filters/filterTables';
import { tenderModeSelector } from '../search/slice/tendersSelectors';
import TendersActions from '../search/slice/tendersSlice';
import { Colors } from '../Themes/Colors';
import { Modal } from '../ui/Modal';
import { asksForEverything, isSameChoice, wrongFilter } from './closeRule';
import { SAVED_FILTERS_MODE } from './filterSheetModes';
import { MoreFilters } from './MoreFilters';
import { SavedFilters } from './saved/SavedFilters';

/** The sheet has gone by then. */
const APPLIED_AFTER_MS = 300;
const FADE_MS = 250;

type Content = 'filters' | 'save' | 'browse';

const isFiltersOpen = ({ misc }: AppState): boolean => misc.filtersModalOpen;
const isSaving = ({ misc }: AppState): boolean => misc.filtersModalMode === SAVED_FILTERS_MODE;

/**
 * What the sheet does with the filters. They are edited in place; the list follows when the sheet
 * is left, and only if it would show anything else.
 */
const useFilterEdits = (isOpen: boolean) => {
  const { dispatch, getState } = useStore<AppState>();
  const wasReset = useRef(false);
  const tenderMode = useSelector(tenderModeSelector);

  useEffect(() => {
    // Another mode has other filters, which nobody has changed yet.
    if (!isOpen || !tenderMode) return;
    wasReset.current = false;
    dispatch(TendersActions.warmFilters());
    dispatch(TendersActions.takeFilterSnapshot());
  }, [isOpen, tenderMode, dispatch]);

  const close = () => {
    Keyboard.dismiss();
    dispatch(MiscActions.setFiltersModalOpen(false, MORE_FILTERS.labelName));
  };

  const apply = (mode: string) => {
    const { filters, tenderMode: current } = getState().tenders;
    // The filters went along to the new mode, whose list has been asked for with them.
    if (current !== mode) return;
    if (wasReset.current || asksForEverything(filters)) dispatch(TendersActions.removeFilterId());
    dispatch(TendersActions.applyFiltersWithoutFormation());
  };

  return {
    close,
    leave: () => {
      if (!isFiltersOpen(getState())) return;
      const { filters, filterSnapshot, tenderMode: mode } = getState().tenders;
      const label = wrongFilter(filters);
      if (label) {
        Keyboard.dismiss();
        dispatch(SnackBarActions.showErrorShort(`Error in filter: ${label}`));
        return;
      }
      close();
      if (!isSameChoice(filterSnapshot, filters)) setTimeout(apply, APPLIED_AFTER_MS, mode);
    },
    resetAll: () => {
      wasReset.current = true;
      dispatch(TendersActions.clearFilters());
    },
    forgetEdits: () => {
      wasReset.current = false;
      dispatch(TendersActions.applyFilterSnapshot());
      dispatch(TendersActions.takeFilterSnapshot());
    },
  };
};

/** The sheet over the whole screen in which the list on it is filtered and sorted. */
export const NewFilterView = () => {
  const { getState } = useStore<AppState>();
  const isOpen = useSelector(isFiltersOpen);
  const [wasOpen, setWasOpen] = useState(false);
  const [content, setContent] = useState<Content>('filters');
  const { close, leave, resetAll, forgetEdits } = useFilterEdits(isOpen);
  if (isOpen !== wasOpen) {
    setWasOpen(isOpen);
    // It keeps what it shows while it fades.
    if (isOpen) setContent(isSaving(getState()) ? 'save' : 'filters');
  }
  const showSaved = () => {
    setContent('browse');
    forgetEdits();
  };
  return (
    <Modal
      animationInTiming={FADE_MS}
      animationOutTiming={FADE_MS}
      animationType="fade"
      applyAppGradient={false}
      avoidKeyboard={false}
      backdropColor={Colors.white}
      height="100%"
      isSafeArea
      label={MORE_FILTERS.labelName}
      onBackButtonPress={leave}
      visible={isOpen}
      width="100%"
    >
      {content !== 'filters' ? (
        <SavedFilters closeSaveFilter={close} isSaveFilter={content === 'save'} />
      ) : (
        <MoreFilters onLeave={leave} onResetAll={resetAll} onShowSaved={showSaved} />
      )}
    </Modal>
  );
};
