/*
 * Runs sequences of actions through the tenders reducer, without workers or a server, and checks
 * the state they leave. Most tests concern the details kept under their ids: which are dropped,
 * what a second fetch preserves and how rows, results and notes follow them. The note test also
 * builds the state of the whole app, because `isNoted` reads more than the tenders.
 */
import { createStore } from 'redux';
import { rootReducer } from '../../root/store';
import type { DetailRecord } from '../records/detailRecords';
import actions, { reducer } from '../slice/tendersSlice';
import { INITIAL_STATE, type TendersState } from '../slice/tendersState';
import { isNoted } from './accountMarks';

type Action = Parameters<typeof reducer>[1];
const changed = (state: TendersState, ...steps: Action[]) => steps.reduce(reducer, state);

const detail = (tenderId: string) => actions.fetchDetailSuccess({ tenderId });
/**
 * Exactly as many as the cache holds. `__proto__` and `constructor` would collide with inherited
 * names in a careless lookup, and 17 stands before 5 because objects list whole-number keys first,
 * in ascending order.
 */
const TEN = ['__proto__', '17', '5', 'a', 'b', 'c', 'd', 'e', 'f', 'constructor'];

test('ten details are kept, and a refreshed one drops none', () => {
  const full = changed(INITIAL_STATE, ...TEN.map((id) => detail(id)));
  expect(Object.keys(changed(full, detail('17')).detail)).toHaveLength(10);
  const next = Object.keys(changed(full, detail('new')).detail);
  expect(next).toHaveLength(10);
  // By that order 5 is the first key, although `__proto__` and 17 were stored before it.
  expect(next).not.toContain('5');
  expect(next).toContain('new');
});

test('a detail that is fetched again shows no older error, and keeps its result', () => {
  // Tender 1 is kept under two ids, and its result has to reach both. The result for `gone` finds
  // no record and only ends its own loading flag. The last fetch brings no result and must not
  // erase the known one.
  const state = changed(
    INITIAL_STATE,
    detail('other'),
    actions.fetchDetail({ tenderId: '1' }),
    actions.fetchDetailFailure({ tenderId: '1' }, 'No'),
    detail('1'),
    actions.fetchDetailSuccess({ tenderId: '1' }, 'internal-1'),
    actions.getResultDetails('1'),
    actions.getResultDetailsSuccess('1', '', { contractPeriod: 90 }),
    actions.getResultDetails('gone'),
    actions.getResultDetailsSuccess('gone', '', {}),
    detail('1'),
  );
  expect(state.detail).toEqual({
    other: { tenderId: 'other' },
    1: { tenderId: '1', result: { contractPeriod: 90 } },
    'internal-1': { tenderId: '1', result: { contractPeriod: 90 } },
  });
  expect(state).toMatchObject({
    fetchingDetail: {},
    fetchingDetailError: {},
    gettingResultDetails: {},
  });
});

test('a page tells the rows of its record how far that has come', () => {
  const row = (contractId: string) => ({ contractId, workflowStatus: 'REVIEW', interestCount: 2 });
  // The third row shares the id 1 but is a tender, so the status of contract 1 must pass it by.
  const rows = [row('1'), row('2'), { tenderId: '1', workflowStatus: 'ARCHIVED' }];
  const listed = changed(
    INITIAL_STATE,
    actions.tendersSuccess('active', { number: 0 }, { content: rows }),
  );
  const rowsAfter = (record: DetailRecord) =>
    changed(listed, actions.fetchDetailSuccess(record)).tenders.ALL_TENDERS?.active;
  expect(rowsAfter({ contractId: '1', workflowStatus: 'PUBLISHED' })).toEqual([
    { ...row('1'), workflowStatus: 'PUBLISHED' },
    ...rows.slice(1),
  ]);
  // `toBe` asks for the very same array: a record without a status leaves the lists untouched.
  expect(rowsAfter({ contractId: '1' })).toBe(listed.tenders.ALL_TENDERS?.active);
});

test('of too many details those of open pages go last, from the lowest page up', () => {
  const ids = (open: readonly string[]) => {
    const full = changed(INITIAL_STATE, ...TEN.map((id) => detail(id)));
    return Object.keys(
      changed(full, actions.fetchDetailSuccess({ tenderId: 'new' }, 'new', open)).detail,
    );
  };
  // 5 would be the first to go, but its page is open, so a closed one goes instead.
  expect(ids(['5', '17'])).toEqual(expect.arrayContaining(['5', '17', 'new']));
  // Here all pages are open. `f` is the lowest, at index 0, and goes although its key comes late
  // in the cache.
  const all = ids(['f', ...TEN.filter((id) => id !== 'f'), 'new']);
  expect(all).toHaveLength(10);
  expect(all).not.toContain('f');
});

test('a saved note shows at once, on the page of its tender and in every list', () => {
  const userNote = { tenderId: '1', remarks: 'Ask Ravi' };
  const tenders = changed(
    INITIAL_STATE,
    actions.fetchDetailSuccess({ tenderId: '1', userNotePresent: false }, 'internal-1'),
    actions.setUserNoteSuccess(userNote),
  );
  const state = { ...createStore(rootReducer).getState(), tenders };
  expect(tenders.detail['internal-1']).toMatchObject({ userNote, userNotePresent: true });
  // The first row still says it has no note, yet the mark made by saving outweighs it. The third
  // relies on its own field. The last is a result, which the note of its tender doesn't cover.
  const noted = [
    { tenderId: '1', userNotePresent: false },
    { tenderId: '2' },
    { tenderId: '3', userNotePresent: true },
    { tenderId: '1', bidAwardId: 'result of 1' },
  ].map((row) => isNoted(state, row));
  expect(noted).toEqual([true, false, true, false]);
});

test('counts are kept for each mode and criterion, with the time of their arrival', () => {
  const counts = { title: 'K', data: [{ name: 'Kerala', count: 7 }] };
  // A success for one criterion and a failure for another in the same mode must not overwrite each
  // other.
  const state = changed(
    INITIAL_STATE,
    actions.getTenderCountListSuccess('STATE', 'ALL_TENDERS', [counts], 7),
    actions.getTenderCountList('MFA', 'ALL_TENDERS'),
    actions.getTenderCountListFailure('MFA', 'ALL_TENDERS', 'No'),
  );
  expect(state).toMatchObject({
    tenderCountList: { ALL_TENDERS: { STATE: [counts] } },
    tenderCountListLastFetchTime: { ALL_TENDERS: { STATE: 7 } },
    isFetchingTenderCountList: { ALL_TENDERS: { STATE: false, MFA: false } },
    tenderCountListError: { ALL_TENDERS: { MFA: 'No' } },
  });
});
