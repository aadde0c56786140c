import { useEffect, useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import MiscActions from '../core/MiscSlice';
import { afterInteractions } from '../platform/input/afterInteractions';
import { getAppliedFilters, tenderModeSelector } from '../search/slice/tendersSelectors';
import { type AppliedChips, appliedChips } from './appliedChips';

/** The chips of the list on screen. Their number goes to whatever else shows them. */
export const useAppliedChips = (): readonly AppliedChips[] => {
  const dispatch = useDispatch();
  const filters = useSelector(getAppliedFilters);
  const tenderMode = useSelector(tenderModeSelector);
  const groups = useMemo(() => appliedChips(filters, tenderMode), [filters, tenderMode]);
  useEffect(() => {
    const count = groups.reduce((sum, { chips }) => sum + chips.length, 0);
    return afterInteractions(() => dispatch(MiscActions.setFiltersCount(count)));
  }, [dispatch, groups]);
  return groups;
};
