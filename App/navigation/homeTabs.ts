import { nounFor, toUpperCaseFirstChar } from '../core/CommonUtils';
import { kindWord, type ListKind } from '../core/listKinds';
import {
  isAnyContractMode,
  isGlobalMode,
  isManageContractMode,
  isResultsMode,
  type TenderMode,
} from '../tenders/tenderModes';

const MODES: readonly TenderMode[] = [
  'ALL_TENDERS',
  'TENDERS_RESULTS',
  'GLOBAL_TENDERS',
  'GLOBAL_TENDERS_RESULTS',
];
const MODES_ABROAD = MODES.slice(2);

/** The tender modes that the home screen offers. Contracts have it to themselves. */
export const modeTabs = (current: TenderMode, isIndianUser: boolean): readonly TenderMode[] => {
  if (isAnyContractMode(current)) return [current];
  if (isIndianUser) return MODES;
  // A link may lead to a list of India from anywhere.
  return isGlobalMode(current) ? MODES_ABROAD : [current, ...MODES_ABROAD];
};

/** The first list of results holds those of every age, and that of one's own contracts drafts, too. */
export const getTabTitle = (mode: TenderMode, kind: ListKind): string =>
  kind === 'active' && (mode === 'TENDERS_RESULTS' || isManageContractMode(mode))
    ? 'All'
    : toUpperCaseFirstChar(kindWord(kind));

const nounOf = (mode: TenderMode): string => {
  if (isResultsMode(mode)) return 'result';
  return isAnyContractMode(mode) ? 'contract' : 'tender';
};

/**
 * What the count above a list counts. All results are active ones, so the word says nothing there,
 * and of one's own contracts not all are. The selected tab says it, too, so it may be left out.
 */
export const countedRecords = (
  mode: TenderMode,
  kind: ListKind,
  count: number,
  isShort = false,
): string => {
  const isWhole = kind === 'active' && (isResultsMode(mode) || isManageContractMode(mode));
  const word = isWhole || isShort ? '' : `${kindWord(kind)} `;
  return `${word}${nounFor(count, nounOf(mode))}`;
};

const YEARS = 5;

/**
 * The years of the archive from the current one back; the last stands for all before it too. A link
 * may have led to another year: a menu without its own choice shows, and can't change to, its first.
 */
export const getYearList = (thisYear: number, chosen = thisYear) => {
  const years = Array.from({ length: YEARS }, (_, back) => {
    const year = String(thisYear - back);
    return { value: year, label: back === YEARS - 1 ? `${year} and before` : year };
  });
  const value = String(chosen);
  return years.some((year) => year.value === value) ? years : [...years, { value, label: value }];
};
