import { ALL_LIST_KINDS, LIST_KINDS, type ListKind } from '../../core/listKinds';
import { isResultsMode, type TenderMode } from '../tenderModes';

const KINDS = ALL_LIST_KINDS.filter((kind) => LIST_KINDS[kind].isHomeTab);
const RESULT_KINDS = KINDS.filter((kind) => kind !== 'archived');

/** The lists that the home screen shows in a tender mode. Results never close: they are all active. */
export const homeKinds = (mode: TenderMode): readonly ListKind[] =>
  isResultsMode(mode) ? RESULT_KINDS : KINDS;
