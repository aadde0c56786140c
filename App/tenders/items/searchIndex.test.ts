/*
 * Checks the order of changes to the phone's search index and the choice of rows that get into it.
 * The phone service is mocked, and the tests read back the identifiers passed to indexItems. The
 * functions under test return nothing to wait for, so each test awaits settled before it looks.
 */
import { deleteAllItems, indexItems } from '../../platform/services/phoneSearch';
import { addViewedAndSavedTenders, removeAllTenders } from './searchIndex';

jest.mock('../../platform/services/phoneSearch');

/**
 * A timer fires after the promise callbacks already queued, so the job queue has moved as far as
 * it can by then.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));
const indexed = () =>
  jest
    .mocked(indexItems)
    .mock.calls.map(([items]) => items.map(({ uniqueIdentifier }) => uniqueIdentifier));

beforeEach(() => {
  jest.resetAllMocks();
});

test('changes wait for the one before, and go on when it fails', async () => {
  let failDelete = (_reason: Error) => {};
  jest.mocked(deleteAllItems).mockReturnValue(
    new Promise((_resolve, reject) => {
      failDelete = reject;
    }),
  );
  // Throws at once instead of returning a rejected promise; the queue has to survive that too.
  jest.mocked(indexItems).mockImplementationOnce(() => {
    throw new Error('The index is busy');
  });
  removeAllTenders();
  addViewedAndSavedTenders([{ tenderId: 'a' }], 'viewed');
  addViewedAndSavedTenders([{ tenderId: 'b' }], 'saved');
  await settled();
  expect(deleteAllItems).toHaveBeenCalledTimes(1);
  // The deletion is still pending here, so neither addition may have started.
  expect(indexed()).toEqual([]);

  failDelete(new Error('No index'));
  await settled();
  expect(indexed()).toEqual([['a@ALL_TENDERS'], ['b@ALL_TENDERS']]);
});

test('only rows that a tap can open are found, and only those of the own lists', async () => {
  addViewedAndSavedTenders([{ tenderId: 'a' }], 'active');
  addViewedAndSavedTenders(
    [{ tenderId: 'a', bidAwardId: 'r' }, { contractId: 'c', tenderId: 'a' }, {}],
    'interested',
  );
  await settled();
  // The 'active' list isn't a personal one, and the contract and the row without ids are dropped,
  // which leaves the bid award.
  expect(indexed()).toEqual([['r@TENDERS_RESULTS']]);
});
