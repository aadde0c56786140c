/*
 * Runs the document download actions through a launched app whose server answers are set per path,
 * and checks both what the caller's promise gets and what the store keeps. Delayed answers wait on
 * fake timers, so a test starts its requests first, then passes time in the app, and only then
 * awaits the outcome.
 */
import { asyncDispatch } from '../../core/StoreUtil';
import { type Answers, launch, refusal, success } from '../../root/launchForTest';
import actions from '../slice/tendersSlice';

beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
});
afterEach(() => jest.useRealTimers());

const ALL = '/api/tender-listing/v4/documents/download/t1';

/**
 * Turns a rejection into a plain value. A refused request can then be compared like a successful
 * one, and one refusal doesn't make Promise.all give up on the others.
 */
const outcome = (action: { type: string }) =>
  asyncDispatch(action).catch((reason) => ({ refused: reason }));

test('every row of documents gets its own link, whatever happens to the others', async () => {
  const later = (ms: number, url: string) => () =>
    new Promise<ReturnType<typeof success>>((resolve) =>
      setTimeout(() => resolve(success({ data: url })), ms),
    );
  const app = await launch({
    [`${ALL}/d1`]: later(300, 'one'),
    [`${ALL}/d2`]: refusal(404, 'No such file'),
    [`${ALL}/d3`]: later(100, 'three'),
    [`${ALL}/d4`]: success(),
  });
  // All four requests start before any is awaited. d1 is asked first but answered at 300 ms, after
  // d3 at 100 ms, so a link given to the wrong row would show.
  const links = ['d1', 'd2', 'd3', 'd4'].map((ombrelDocumentId) =>
    outcome(
      actions.fetchDocumentDownload({ tenderMode: 'ALL_TENDERS', itemId: 't1', ombrelDocumentId }),
    ),
  );
  await app.pass(1000);
  expect(await Promise.all(links)).toEqual([
    { itemId: 't1', response: { itemId: 't1', status: '', fileUrl: 'one' } },
    { refused: 'No such file' },
    { itemId: 't1', response: { itemId: 't1', status: '', fileUrl: 'three' } },
    { refused: 'Some error, please try after some time' },
  ]);
});

test('the archive of a record is remembered, ready or not', async () => {
  const answers: Answers = { [ALL]: success({ status: 'ACCEPTED' }) };
  const app = await launch(answers);
  const tender = { tenderId: 't1' };
  const ask = async () => {
    const answer = outcome(actions.fetchAllDocumentsZip(tender, 'ALL_TENDERS'));
    await app.pass(0);
    return answer;
  };
  const response = { itemId: 't1', status: 'ACCEPTED' };
  expect(await ask()).toEqual({ tender, response });
  // The same path now refuses. The archive from the first answer is expected to stay in the store
  // beside the new error.
  answers[ALL] = refusal(500, 'Busy');
  expect(await ask()).toEqual({ refused: 'Busy' });
  expect(app.state().tenders).toMatchObject({
    allDocumentsZips: { t1: response },
    fetchingAllDocumentsZip: { t1: false },
    fetchingAllDocumentsZipError: { t1: 'Busy' },
  });
});

test.each([
  ['GLOBAL_TENDERS_RESULTS', { bidAwardId: 'b1' }, '/api/bid-award/v4/documents/download/b1'],
  ['CONTRACTS', { contractId: 'c1' }, '/api/documents/download'],
  ['MANAGE_CONTRACTS', { contractId: 'c1' }, '/api/tender-listing/v4/documents/download/c1'],
] as const)('in %s the archive comes from its own place', async (mode, record, path) => {
  const app = await launch({ [path]: success({ data: 'url' }) });
  const answer = outcome(actions.fetchAllDocumentsZip(record, mode));
  await app.pass(0);
  expect(await answer).toMatchObject({ response: { fileUrl: 'url' } });
});
