/*
 * Runs downloads in a launched app, from the start action to the state, the messages and the
 * opened file. The server's answers are prepared for each test, while the network check, the
 * viewer, the snackbar and the transfer itself are replaced. Each transfer that begins is added to
 * jobs in the order of the starts, and the test ends it by hand; the texts of the snackbar gather
 * in said. After ending a job a test calls app.pass, so that the sagas go on before the outcome is
 * compared.
 */
import LoginActions from '../../accounts/loginSlice';
import * as rootNavigation from '../../navigation/rootNavigation';
import * as device from '../../platform/device/deviceInfo';
import * as network from '../../platform/device/network';
import { onCloseOverlays } from '../../platform/layers/layers';
import {
  DownloadError,
  type DownloadProblem,
  type DownloadRequest,
} from '../../platform/storage/downloadJob';
import * as downloads from '../../platform/storage/downloads';
import * as snackbar from '../../platform/views/snackbar';
import { type Answers, launch, refusal, success } from '../../root/launchForTest';
import type { ListRecord } from '../../tenders/records/listRecords';
import type { TenderDocument } from '../../tenders/records/recordParts';
import type { TenderMode } from '../../tenders/tenderModes';
import DownloadActions, { downloadSelector, fileIdOf } from './downloadsSlice';

const LINKS = '/api/tender-listing/v4/documents/download/t1';
const [first, second] = [
  { ombrelDocumentId: 'd1', name: 'Notice.pdf' },
  { ombrelDocumentId: 'd2', name: 'BOQ.xlsx' },
];
const record = { tenderId: 't1', sourceTenderId: 'NIT/7', documents: [first, second] };

/**
 * A transfer under the test's control. It keeps the request, so a test can read its url and path
 * and call its onProgress.
 */
interface Job extends DownloadRequest {
  readonly finish: () => void;
  readonly fail: (problem: DownloadProblem) => void;
  readonly cancel: jest.Mock;
}

let jobs: Job[];
let said: string[];

beforeEach(() => {
  // The half second before a download shows that it waits runs on these timers, not in real time.
  jest.useFakeTimers();
  localStorage.clear();
  jobs = [];
  said = [];
  jest.spyOn(snackbar, 'showSnackbar').mockImplementation(({ text }) => said.push(text));
  jest.spyOn(network, 'isConnected').mockResolvedValue(true);
  jest.spyOn(downloads, 'openFile').mockClear().mockResolvedValue();
  jest.spyOn(downloads, 'startDownload').mockImplementation((request) => {
    const cancel = jest.fn();
    // The promise stays open until finish or fail is called, like a transfer on its way. A failure
    // must be a DownloadError, as that carries the problem from which the text is chosen.
    const done = new Promise<string>((resolve, reject) => {
      const fail = (problem: DownloadProblem) => reject(new DownloadError(problem));
      jobs.push({ ...request, finish: () => resolve(request.path), fail, cancel });
    });
    return { done, cancel };
  });
});
afterEach(() => jest.useRealTimers());

const open = async (answers: Answers) => {
  const app = await launch(answers);
  // Whatever was said during the launch doesn't count for the test.
  said = [];
  const stateOf = (document?: TenderDocument) =>
    downloadSelector(app.state(), fileIdOf(record, document));
  return {
    ...app,
    stateOf,
    // Without a document the archive of the whole record is wanted.
    want: (
      document?: TenderDocument,
      wanted: ListRecord = record,
      tenderMode: TenderMode = 'ALL_TENDERS',
    ) =>
      app.dispatch(
        DownloadActions.startDownload({
          record: wanted,
          document,
          tenderMode,
          tenderIndex: 0,
          screenName: '',
        }),
      ),
  };
};

test('two documents come at the same time, each from its own link', async () => {
  const app = await open({
    [`${LINKS}/d1`]: success({ data: 'one' }),
    [`${LINKS}/d2`]: success({ data: 'two' }),
  });
  await app.want(first);
  await app.want(second);
  // The first is still on its way, so this must not add a third job.
  await app.want(first);
  expect(jobs.map(({ url, path }) => [url, path])).toEqual([
    ['one', 'Corvanite/t1/Notice.pdf'],
    ['two', 'Corvanite/t1/BOQ.xlsx'],
  ]);
  // 50 of 200 gives the fraction 0.25. The second file ends meanwhile, which must not touch the
  // state of the first.
  jobs[0]?.onProgress(50, 200);
  jobs[1]?.finish();
  await app.pass(0);
  expect(app.stateOf(first)).toMatchObject({ state: 'STARTED', fraction: 0.25 });
  expect(app.stateOf(second).state).toBe('OPENED');
  expect(downloads.openFile).toHaveBeenCalledWith('Corvanite/t1/BOQ.xlsx', expect.any(String));
  jobs[0]?.finish();
  await app.pass(0);
  expect(app.stateOf(first).state).toBe('OPENED');
});

test('a document without a name is stored under that of its signed link, and opens only where it was asked for', async () => {
  const screen = jest.spyOn(rootNavigation, 'screenOnTop').mockReturnValue('Detail-1');
  const nameless = { ombrelDocumentId: 'd3', s3Key: 'store/3f8a' };
  const app = await open({
    [`${LINKS}/d3`]: success({ data: 'https://files.example/Plan.pdf?signature=1' }),
  });
  await app.want(nameless);
  // The name is the last part of the link without its query. The folder d3 is there because the
  // record has other documents, and a name known only from a link can't be compared with theirs.
  expect(jobs.map(({ path }) => path)).toEqual(['Corvanite/t1/d3/Plan.pdf']);
  // The user moves to another screen before the file has come, so it stops at FINISHED and no
  // viewer opens.
  screen.mockReturnValue('Account-2');
  jobs[0]?.finish();
  await app.pass(0);
  expect(app.stateOf(nameless).state).toBe('FINISHED');
  expect(downloads.openFile).not.toHaveBeenCalled();
  screen.mockRestore();
});

test('an iPhone offers a document on the screen where its user is by then', async () => {
  const isIos = jest.spyOn(device, 'isIos').mockReturnValue(true);
  const screen = jest.spyOn(rootNavigation, 'screenOnTop').mockReturnValue('Detail-1');
  const app = await open({ [`${LINKS}/d1`]: success({ data: 'https://files.example/a' }) });
  await app.want(first);
  // The screen changes here too, but an iPhone then offers the file in a message and opens no
  // preview by itself.
  screen.mockReturnValue('Account-2');
  jobs[0]?.finish();
  await app.pass(0);
  expect(said).toEqual(['File Notice.pdf has been downloaded successfully']);
  expect(app.state().misc.showFilePreviewOverlay).toBe(false);
  const closeSheet = jest.fn();
  onCloseOverlays(closeSheet);
  // Pressing the message closes the overlays and shows the preview, which gets the link and not
  // the stored path.
  jest.mocked(snackbar.showSnackbar).mock.lastCall?.[0].onPress?.();
  expect(closeSheet).toHaveBeenCalled();
  expect(app.state().misc.filePreviewUrl).toBe('https://files.example/a');
  screen.mockRestore();
  isIos.mockRestore();
});

test('a download that was stopped says nothing more, whatever it still does', async () => {
  const app = await open({ [`${LINKS}/d1`]: success({ data: 'one' }) });
  await app.want(first);
  await app.dispatch(DownloadActions.stopDownload(fileIdOf(record, first)));
  expect(jobs[0]?.cancel).toHaveBeenCalled();
  await app.want(first);
  // The first job fails only after its attempt was stopped and a second began. Attempt 2 must keep
  // its state, nothing may be said, and its own transfer must go on.
  jobs[0]?.fail('UNKNOWN');
  await app.pass(0);
  expect(app.stateOf(first)).toMatchObject({ state: 'INITIATED', attempt: 2 });
  expect(said).toEqual([]);
  expect(jobs[1]?.cancel).not.toHaveBeenCalled();
});

test('signing out ends what is on its way', async () => {
  const app = await open({ [LINKS]: success({ data: 'https://files.example/all.zip' }) });
  await app.want();
  // The slash in NIT/7 is dropped, as it would make a folder, and the ending .zip comes from the
  // link.
  expect(jobs[0]?.path).toBe('Corvanite/NIT7.zip');
  await app.dispatch(LoginActions.logoutSuccess());
  expect(jobs[0]?.cancel).toHaveBeenCalled();
  // Signing out must also empty the states, not only cancel the transfer; else a file could still
  // be shown as running.
  expect(app.state().downloads.files).toEqual({});
});

test.each<[string, Answers[string], string]>([
  ['a refusal', refusal(404, 'It was withdrawn.'), 'It was withdrawn.'],
  [
    'a refusal in the answer',
    success({ status: 'error' }),
    'Not able to download, please after some time.',
  ],
  [
    'a code',
    refusal(400, 'EMAIL_ID_NOT_VERIFIED'),
    'Please verify your email id, then download the documents again.',
  ],
  ['an empty answer', success(), 'Some error, please try after some time'],
  [
    'an archive being made',
    success({ status: 'accepted' }),
    'We will soon send a link to download documents',
  ],
  [
    'a link without an address',
    success({ status: '' }),
    'We will soon send a link to download documents',
  ],
])('after %s the document can be asked for again', async (_, answer, text) => {
  const app = await open({ [`${LINKS}/d1`]: answer });
  await app.want(first);
  expect(said).toEqual([text]);
  // None of these answers brings a link, so no transfer begins. The text that was said also stays
  // in the state as its notice, and NOT_STARTED lets the next start through.
  expect(app.stateOf(first)).toMatchObject({ state: 'NOT_STARTED', notice: text });
  expect(jobs).toEqual([]);
});

test.each<[DownloadProblem, RegExp]>([
  ['NO_ROOM', /Free some space/],
  ['CONNECTION_LOST', /connection was lost/],
  ['LINK_REFUSED', /download the file again/],
])('%s on the way says what to do', async (problem, text) => {
  const app = await open({ [`${LINKS}/d1`]: success({ data: 'one' }) });
  await app.want(first);
  jobs[0]?.fail(problem);
  await app.pass(0);
  // One message for one failure: the problem chooses the text, and the matching words tell the
  // user what to do next.
  expect(said).toEqual([expect.stringMatching(text)]);
  expect(app.stateOf(first).state).toBe('NOT_STARTED');
});

test('a tender and a result that share an id keep a file each', async () => {
  const app = await open({
    [LINKS]: success({ data: 'tender.zip' }),
    '/api/bid-award/v4/documents/download/t1': success({ data: 'result.zip' }),
  });
  await app.want();
  jobs[0]?.finish();
  await app.pass(0);
  // This record has only a bidAwardId, which equals the tenderId of the first.
  await app.want(undefined, { bidAwardId: 't1' }, 'TENDERS_RESULTS');
  expect(jobs).toHaveLength(2);
  // The mode leads the key of a transfer: one begins with ALL_TENDERS/ and the other with
  // TENDERS_RESULTS/, so they differ although t1 is in both.
  expect(jobs[0]?.document).not.toBe(jobs[1]?.document);
});

test.each<[TenderMode, ListRecord, string]>([
  ['GLOBAL_TENDERS_RESULTS', { bidAwardId: 'b1' }, '/api/bid-award/v4/documents/download/b1'],
  ['CONTRACTS', { contractId: 'c1' }, '/api/documents/download'],
  ['MANAGE_CONTRACTS', { contractId: 'c1' }, '/api/tender-listing/v4/documents/download/c1'],
])('in %s the archive comes from its own place', async (mode, wanted, path) => {
  // The mode chooses the service, and the record bears just the one id that is needed there.
  const app = await open({ [path]: success({ data: 'url.zip' }) });
  await app.want(undefined, wanted, mode);
  expect(jobs.map(({ url }) => url)).toEqual(['url.zip']);
});
