import { ALL_LIST_KINDS, LIST_KINDS, type ListKind } from '../../core/listKinds';
import { isManageContractMode, isResultsMode, type TenderMode } from '../tenderModes';

const KINDS = ALL_LIST_KINDS.filter((kind) => LIST_KINDS[kind].isHomeTab);
const RESULT_KINDS = KINDS.filter((kind) => kind !== 'archived');
const OWN_KINDS: readonly ListKind[] = ['active'];

/**
 * The lists that the home screen shows in a tender mode. Results never close: they are all active.
 * The account's own contracts stand in one list, whatever became of them.
 */
export const homeKinds = (mode: TenderMode): readonly ListKind[] => {
  if (isManageContractMode(mode)) return OWN_KINDS;
  return isResultsMode(mode) ? RESULT_KINDS : KINDS;
};
