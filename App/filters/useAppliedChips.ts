import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import MiscActions from '../core/MiscSlice';
import type { AppState } from '../core/store/AppState';
import { afterInteractions } from '../platform/input/afterInteractions';
import { deepCompareEntities } from '../tenders/records/deepCompareEntities';
import { getAppliedFilters, tenderModeSelector } from '../tenders/slice/tendersSelectors';
import { type AppliedChips, appliedChips } from './appliedChips';

const chipsOnScreen = (state: AppState): readonly AppliedChips[] =>
  appliedChips(getAppliedFilters(state), tenderModeSelector(state));

/** The chips of the list on screen. Their number goes to whatever else shows them. */
export const useAppliedChips = (): readonly AppliedChips[] => {
  const dispatch = useDispatch();
  // Every reply names the filters anew. While they say the same, the bars needn't be drawn again.
  const groups = useSelector(chipsOnScreen, deepCompareEntities);
  const count = groups.reduce((sum, { chips }) => sum + chips.length, 0);
  const typeCount = groups.length;
  // A list that lay above this one has told its own.
  const isTold = useSelector(
    ({ misc }: AppState) =>
      misc.appliedFiltersCount === count && misc.appliedFiltersTypeCount === typeCount,
  );
  useEffect(() => {
    if (isTold) return;
    return afterInteractions(() => dispatch(MiscActions.setFiltersCount(count, typeCount)));
  }, [dispatch, count, typeCount, isTold]);
  return groups;
};
