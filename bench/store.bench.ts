/*
 * Tells whether storing a page gets slower as its list grows, by running the reducer alone,
 * without screen or network. The ratio of late to early times goes into a file that bench/run.ts
 * reads.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { nextPageSearchSelector } from '../App/tenders/slice/tendersSelectors';
import actions, { reducer } from '../App/tenders/slice/tendersSlice';
import { INITIAL_STATE } from '../App/tenders/slice/tendersState';
import { median } from './measure';

const LIST = { tenderType: 'active', tenderMode: 'ALL_TENDERS' } as const;
const PAGES = 500;

const pageOf = (number: number) => ({
  number,
  content: Array.from({ length: 20 }, (_, row) => ({ tenderId: `${number}-${row}` })),
});

/** Fills a list page by page and tells how long each page took to store. */
const timesToStore = (): number[] => {
  let state = reducer(INITIAL_STATE, actions.warmFilters());
  const times: number[] = [];
  for (let number = 0; number <= PAGES; number++) {
    // Page 0 has no page before it, so its search is written by hand; the selector derives the
    // later ones from the state.
    const search = number
      ? nextPageSearchSelector({ tenders: state }, LIST)
      : { number, tenderMode: LIST.tenderMode };
    state = reducer(state, actions.tendersAsked('active', search));
    const store = number ? actions.tendersSuccessNext : actions.tendersSuccess;
    const action = store('active', search, pageOf(number), { sort: 'RELEVANCE:DESC' });
    // The tests' own clock counts whole milliseconds.
    const start = process.hrtime.bigint();
    state = reducer(state, action);
    times.push(Number(process.hrtime.bigint() - start));
  }
  // 501 pages of 20 make 10,020 rows. Fewer would mean that some pages were not stored, and their
  // times would say nothing.
  expect(state.tenders.ALL_TENDERS?.active).toHaveLength((PAGES + 1) * 20);
  return times;
};

test('storing page 500 against page 2', () => {
  // A first run whose times are dropped lets the engine compile the code.
  timesToStore();
  const runs = Array.from({ length: 15 }, timesToStore);
  // Takes a page and its two neighbours from all 15 runs, 45 times in all. Around 499 that is 498
  // to 500, the last three.
  const around = (page: number) => median(runs.flatMap((times) => times.slice(page - 1, page + 2)));
  mkdirSync('dist/bench', { recursive: true });
  writeFileSync('dist/bench/store-ratio', String(around(PAGES - 1) / around(2)));
});
