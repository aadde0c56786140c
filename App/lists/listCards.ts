import { isPersonalKind, type ListKind } from '../core/listKinds';
import { isAnyContractMode, type TenderMode } from '../tenders/tenderModes';

/** What stands between the rows of a list. */
export type ListCard =
  | 'saveFilter'
  | 'requestDemo'
  | 'longBanner'
  | 'materialQuotes'
  | 'reward'
  | 'reportMissing'
  | 'clearAll';

export interface ListFacts {
  readonly rowCount: number;
  readonly tenderMode: TenderMode;
  readonly kind: ListKind;
  readonly isIndianUser: boolean;
  /** The cards that have something to show right now. */
  readonly available: ReadonlySet<ListCard>;
}

/** The cards of one cell, above and below its row. */
interface CellCards {
  readonly above: readonly ListCard[];
  readonly below: readonly ListCard[];
}

/** No card stands further down, however long the list is. */
export const LAST_CELL_WITH_CARDS = 15;

const REPORTED_MODES: readonly TenderMode[] = ['ALL_TENDERS', 'GLOBAL_TENDERS', 'TENDERS_RESULTS'];

/** The place of each card in the list, counted with the cards before it that take a place. */
const slotsOf = ({ rowCount, tenderMode, kind, isIndianUser, available }: ListFacts) => {
  const last = rowCount - 1;
  const isPersonal = isPersonalKind(kind);
  // It saves what to look for among tenders.
  const isSavable = tenderMode !== 'GLOBAL_TENDERS' && !isAnyContractMode(tenderMode);
  const hasSaveFilter = available.has('saveFilter') && isSavable;
  const inIndia = (card: ListCard, ...slots: number[]) =>
    isIndianUser && available.has(card) ? slots : [];
  return {
    saveFilter: hasSaveFilter ? [3] : [],
    longBanner: inIndia('longBanner', hasSaveFilter ? 6 : 5),
    materialQuotes: isPersonal ? [] : inIndia('materialQuotes', 2),
    reward: inIndia('reward', hasSaveFilter ? 7 : 4),
    reportMissing:
      REPORTED_MODES.includes(tenderMode) && !isPersonal
        ? inIndia('reportMissing', Math.min(last, 9))
        : [],
    clearAll:
      isPersonal && !isAnyContractMode(tenderMode) && available.has('clearAll')
        ? [Math.min(last, 5), ...(rowCount > 10 ? [Math.min(last, LAST_CELL_WITH_CARDS)] : [])]
        : [],
  };
};

/**
 * Which cells of a list have cards. Most cards take a place of their own, which moves those after
 * them up by a cell; the material and demo banners take none.
 */
export const listCards = (facts: ListFacts): ReadonlyMap<number, CellCards> => {
  const slots = slotsOf(facts);
  const demoCell = facts.isIndianUser ? 8 : 1;
  const hasDemo = facts.kind === 'active' && facts.available.has('requestDemo');
  const cells = new Map<number, CellCards>();
  const taken = new Set<number>();
  let before = -1;
  for (let cell = 0; cell < Math.min(facts.rowCount, LAST_CELL_WITH_CARDS + 1); cell++) {
    const place = cell + [...taken].filter((other) => other < cell).length;
    const isHere = (card: keyof typeof slots) =>
      card === 'clearAll'
        ? // Nothing may push this one out: it is the only way to empty the list.
          slots.clearAll.some((slot) => slot > before && slot <= place)
        : slots[card].includes(place);
    const above: ListCard[] = [];
    if (isHere('saveFilter')) above.push('saveFilter');
    if (hasDemo && cell === demoCell) above.push('requestDemo');
    if (isHere('longBanner')) above.push('longBanner');
    if (isHere('materialQuotes')) above.push('materialQuotes');
    const below = (['reward', 'reportMissing', 'clearAll'] as const).filter(isHere);
    if (isHere('saveFilter')) taken.add(place);
    if (isHere('longBanner') || below.length > 0) taken.add(cell);
    if (above.length || below.length) cells.set(cell, { above, below });
    before = place;
  }
  return cells;
};

/** Where rows stand side by side, the cards stand above and below the whole line of their cell. */
export const cardsBetweenLines = (
  cells: ReadonlyMap<number, CellCards>,
  columnCount: number,
  rowCount: number,
): ReadonlyMap<number, CellCards> => {
  if (columnCount === 1) return cells;
  const moved = new Map<number, CellCards>();
  const add = (cell: number, { above = [], below = [] }: Partial<CellCards>) => {
    const there = moved.get(cell) ?? { above: [], below: [] };
    moved.set(cell, { above: [...there.above, ...above], below: [...there.below, ...below] });
  };
  for (const [cell, { above, below }] of cells) {
    const first = cell - (cell % columnCount);
    if (above.length) add(first, { above });
    if (below.length) add(Math.min(first + columnCount, rowCount) - 1, { below });
  }
  return moved;
};
