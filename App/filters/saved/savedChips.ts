import { ownValue } from '../../core/textMap';
import type { TendersState } from '../../tenders/slice/tendersState';
import { type AppliedChips, chipsOfFilter } from '../appliedChips';
import type { Values } from './savedValues';

/** The chips of saved values, in the order in which the mode lists its filters. */
export const savedChips = (
  { filter, sort }: Values,
  offered: Pick<TendersState, 'filters' | 'tenderMode'>,
): readonly AppliedChips[] =>
  Object.entries(offered.filters).flatMap(([key, entry]) =>
    chipsOfFilter(entry ?? {}, key === 'sort' ? [sort] : (ownValue(filter, key) ?? []), offered),
  );
