/*
 * Opens records in a launched app whose server is a map from path to answer, and checks what the
 * store holds afterwards. An answer may be a fixed reply, or a function that gives one now, later
 * or never, and a test may swap it while the app runs. Most tests go through one helper that
 * starts the fetch and hands back its end as a promise, so that replies can be held back or
 * reordered in between. Time is faked, and moves only as the tests pass it on.
 */
import LoginActions from '../../accounts/loginSlice';
import type { ApiResponse } from '../../core/api/reply';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { SUPERSEDED } from '../../core/store/watchers';
import { type Answers, launch, refusal, success } from '../../root/launchForTest';
import type { ListRecord } from '../records/listRecords';
import { isTender } from '../records/recordHelpers';
import actions from '../slice/tendersSlice';
import type { TenderMode } from '../tenderModes';
import { isNoted } from './accountMarks';
import { modeToOpen } from './detailWorkers';

// The store of the browser outlives a test, so it is emptied before the next app launches. Fake
// timers let replies that take seconds, and repeated polls, run without real waiting.
beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
});
afterEach(() => jest.useRealTimers());

const TENDER = '/api/tender-listings/meta/t1';
const RESULT = '/api/bid-awards/v2/meta/b1';
const LOOKUP = '/api/requestTenderStatus';
const POLL = '/api/trackTenderStatusRequest';

/**
 * Wraps a tender as the detail endpoints do: the worker reads the record from `tender` and its
 * banners from `seoInfo.promotionArtifactsData`.
 */
const record = (tender: object, banners = {}) =>
  success({ tender, seoInfo: { promotionArtifactsData: banners } });

/** Opens a record as a detail screen does, and tells how that ended. */
const open = async (answers: Answers, tender: ListRecord, mode?: TenderMode) => {
  const phone = await launch(answers);
  if (mode) await phone.dispatch(actions.setTenderMode(mode, true, 'saved filter'));
  const banners = new Set<unknown>();
  // Looks after each change of the store, so an image that shows only for a moment is caught too.
  // The set keeps the order in which values were first seen and drops repeats of the same one.
  phone.subscribe(() => {
    for (const { detailBanners } of Object.values(phone.state().tenders.detail))
      if (detailBanners) banners.add(detailBanners.PROMOTION_LONG_IMAGES_1);
  });
  // A rejection becomes a plain value, so tests compare the reason as they compare 'shown'. It is
  // not awaited here, because some tests answer the request only after this helper has returned.
  const outcome = asyncDispatch(actions.fetchDetail(tender)).then(
    () => 'shown',
    (reason) => reason,
  );
  await phone.pass(0);
  return { ...phone, outcome, banners, tenders: () => phone.state().tenders };
};

// The record is asked for and stored under t1, but its related items are found only under own-1,
// the id inside the reply.
test('a tender shows with what stands around it, and leaves the search alone', async () => {
  // The link that opened it knows another id.
  const tenderId = 'own-1';
  const related = { sectionText: 'More of this' };
  const slot = (url: string) => ({ planSlotMap: { DEFAULT: [{ url }] } });
  // All of CONFIG1 to CONFIG6 are answered alike, since the worker draws the number at random.
  const app = await open(
    {
      [TENDER]: record(
        { tenderId },
        {
          PROMOTION_LONG_IMAGES_1: slot('old'),
          OTHER: slot('kept'),
        },
      ),
      '/api/v1/promotionArtifacts': success({
        promotionArtifactsData: { PROMOTION_LONG_IMAGES_1: slot('new'), OTHER: slot('ignored') },
      }),
      ...Object.fromEntries(
        [1, 2, 3, 4, 5, 6].map((n) => [
          `/api/tender/v2/relatedTenders/${tenderId}/CONFIG${n}`,
          success(related),
        ]),
      ),
    },
    { tenderId: 't1' },
    'GLOBAL_TENDERS',
  );
  expect(await app.outcome).toBe('shown');
  // Of the separate promotion only the one long-image slot is taken, so 'new' replaces 'old'
  // there, while OTHER stays 'kept' and 'ignored' is dropped. The record itself is first stored
  // without that slot, which is why 'old' is never seen below.
  expect(app.tenders().detail.t1).toEqual({
    tenderId,
    detailBanners: { PROMOTION_LONG_IMAGES_1: slot('new'), OTHER: slot('kept') },
    relatedTenders: related,
    isForAccount: false,
  });
  // A page keeps the first image that it gets.
  expect([...app.banners]).toEqual([undefined, slot('new')]);
  // The mode that is worked out for the record serves its marks only. The search keeps the mode
  // and the preference flag that it had before.
  expect(app.tenders()).toMatchObject({
    tenderMode: 'GLOBAL_TENDERS',
    isPreference: true,
    fetchingDetail: {},
  });
});

test('related tenders stay while their record is fetched anew, but not those of a visitor', async () => {
  // Counts the requests for related items. Its value becomes the heading, so a heading tells which
  // request it came from.
  let asked = 0;
  const related = () => {
    asked += 1;
    return asked === 1
      ? refusal(500, 'Busy')
      : success({ sectionText: `${asked}`, tenderPage: {} });
  };
  // The related items depend on a random number, so each path leads to the same counting answer.
  const path = (n: number) => `/api/tender/v2/relatedTenders/t1/CONFIG${n}`;
  const phone = await launch({
    [TENDER]: record({ tenderId: 't1' }),
    ...Object.fromEntries([1, 2, 3, 4, 5, 6].map((n) => [path(n), related])),
  });
  const shown = async () => {
    await phone.dispatch(actions.fetchDetail({ tenderId: 't1' }));
    return phone.state().tenders.detail.t1?.relatedTenders?.sectionText;
  };
  // The first request is refused and leaves an empty object without a `tenderPage`, so the second
  // fetch asks again and gets '2'. That one has a page, and the third fetch keeps it without
  // asking.
  expect([await shown(), await shown(), await shown()]).toEqual([undefined, '2', '2']);
  await phone.dispatch(LoginActions.loginSuccess({ token: 's1' }));
  // What a visitor was shown has `isForAccount` false, which no longer matches after signing in,
  // so request 3 is made. The next fetch is for the same account and keeps '3'.
  expect([await shown(), await shown()]).toEqual(['3', '3']);
});

test('the rows of a record show what its page was told of the account', async () => {
  // The reply is the same before and after signing in. Only the one read for an account may change
  // the marks on rows.
  const marks = { saved: true, userNotePresent: true };
  const phone = await launch({ [TENDER]: record({ tenderId: 't1', ...marks }) });
  const shown = async () => {
    await phone.dispatch(actions.fetchDetail({ tenderId: 't1' }));
    const state = phone.state();
    return [state.login.savedTenders.t1, isNoted(state, { tenderId: 't1' })];
  };
  expect(await shown()).toEqual([undefined, false]);
  await phone.dispatch(LoginActions.loginSuccess({ token: 's1' }));
  expect(await shown()).toEqual([true, true]);
});

// No answer is set up for related items or the promotion. The worker doesn't ask for the former
// with a result, and without the latter the record's own banners stay, here an empty object.
test('a result shows without related items, and leaves the list behind it alone', async () => {
  const app = await open({ [RESULT]: record({ bidAwardId: 'b1' }) }, { bidAwardId: 'b1' });
  expect(await app.outcome).toBe('shown');
  expect(app.tenders().detail.b1).toMatchObject({ bidAwardId: 'b1', detailBanners: {} });
  expect(app.tenders().tenderMode).toBe('ALL_TENDERS');
});

// Each row gives the record, the answers, the text that the caller hears, and the text that is
// stored where the two differ. The last row names a tender entity but has only a result's id, so
// no id is found: the caller hears of a blank tenderId, the store of a blank bidAwardId.
test.each<[string, ListRecord, Answers, string, string?]>([
  ['refused', { tenderId: 't1' }, { [TENDER]: refusal(404, 'Gone') }, 'Gone'],
  [
    'empty',
    { tenderId: 't1' },
    { [TENDER]: success({}) },
    'Some error, please try after some time',
  ],
  [
    'without an id',
    { tenderEntity: 'TENDER_LISTING', bidAwardId: 'b1' },
    {},
    'Blank tenderId',
    'Blank bidAwardId',
  ],
])('a record that is %s fails with a text', async (_, tender, answers, told, stored = told) => {
  const app = await open(answers, tender);
  expect(await app.outcome).toBe(told);
  // Only the texts are compared, since a record without an id has no key of its own to look under.
  expect(Object.values(app.tenders().fetchingDetailError)).toEqual([stored]);
  expect(app.tenders().fetchingDetail).toEqual({});
});

test('a record shows before what stands around it, and an older reply changes nothing', async () => {
  // Each request leaves its resolver here, in the order of asking, so the test can answer the
  // second one first.
  const answers: ((reply: ApiResponse) => void)[] = [];
  const late = () => new Promise<ApiResponse>((resolve) => answers.push(resolve));
  // The promotion never comes, so the step that stores what stands around the record is never
  // reached. The record must show all the same.
  const never = () => new Promise<ApiResponse>(() => {});
  const app = await open(
    { [TENDER]: late, '/api/v1/promotionArtifacts': never },
    { tenderId: 't1' },
  );
  await app.dispatch(actions.fetchDetail({ tenderId: 't1' }));
  // The first resolver belongs to the fetch in the helper, the second to the one just dispatched,
  // which is now the newest for t1.
  const [signedOut, signedIn] = answers;
  signedIn?.(record({ tenderId: 't1', userNotePresent: true }));
  await app.pass(0);
  expect(app.tenders()).toMatchObject({ detail: { t1: { userNotePresent: true } } });
  // The second reply has taken t1 out of the map of newest requests, so this one matches nothing
  // there. It is dropped, yet its caller is resolved, which is why the outcome is still 'shown'.
  signedOut?.(record({ tenderId: 't1' }));
  expect(await app.outcome).toBe('shown');
  expect(app.tenders()).toMatchObject({
    detail: { t1: { userNotePresent: true } },
    fetchingDetail: {},
  });
});

test('notes that were saved while the record was on its way stay in it', async () => {
  const old = { tenderId: 't1', userNote: { text: 'Old' }, userNotePresent: true };
  const answers: Answers = { [TENDER]: record(old), '/api/v1/userNote': success() };
  // This first fetch stores the old notes. The worker compares the notes before and after a
  // request, and needs a stored record for that.
  const app = await open(answers, { tenderId: 't1' });
  // Swapped only now, so that the first fetch was quick. The fetch below and the reading of held
  // notes before saving use the same path, and both wait five seconds.
  answers[TENDER] = async () => {
    await new Promise((resolve) => setTimeout(resolve, 5000));
    return record(old);
  };
  await app.dispatch(actions.fetchDetail({ tenderId: 't1' }));
  await app.dispatch(actions.setUserNote({ tenderId: 't1', text: 'New' }));
  // Ten seconds cover the slow replies. The record that arrives still says 'Old' and must not win.
  await app.pass(10_000);
  expect(app.tenders().detail.t1).toMatchObject({ userNote: { text: 'New' } });
});

test('notes keep what another phone has written since, and are not saved where that isn’t known', async () => {
  const notes = (userNote: object) => record({ tenderId: 't1', userNote });
  const answers: Answers = {
    [TENDER]: notes({ partners: 'A' }),
    '/api/v1/userNote': success(),
  };
  const app = await open(answers, { tenderId: 't1' });
  // Picks the bodies sent to the notes path in order, so an empty list means that nothing was
  // saved.
  const sent = () =>
    app.asked.flatMap(({ path, body }) => (path === '/api/v1/userNote' ? [body] : []));
  const change = { tenderId: 't1', remarks: 'Mine' };
  // The reply succeeds but holds no record, so what the server has of the notes is unknown.
  // Sending the change alone would wipe the partners, as notes are replaced as a whole.
  answers[TENDER] = success({});
  await app.dispatch(actions.setUserNote(change));
  expect(sent()).toEqual([]);
  answers[TENDER] = notes({ partners: 'A and B' });
  await app.dispatch(actions.setUserNote(change));
  // The held notes come first and the change is laid over them: `partners` is the server's 'A and
  // B', not the 'A' of the open record, and `remarks` is the user's.
  expect(sent()).toEqual([{ ...change, partners: 'A and B' }]);
  expect(app.tenders().detail.t1).toMatchObject({ userNote: { partners: 'A and B' } });
});

test('a record that arrives after signing out is not kept', async () => {
  // A placeholder until the app asks. The request then puts its own resolver here, which has
  // happened by the time the helper returns.
  let answer = (_: ApiResponse): void => {};
  const late = () => new Promise<ApiResponse>((resolve) => (answer = resolve));
  const app = await open({ [TENDER]: late }, { tenderId: 't1' });
  await app.dispatch(LoginActions.logout(false, false));
  answer(record({ tenderId: 't1', userNote: { text: 'secret' } }));
  // Signing out ends the wait with this reason instead of 'shown', and the reply that follows
  // finds no one to store it.
  expect(await app.outcome).toBe(SUPERSEDED);
  expect(app.tenders()).toMatchObject({ detail: {}, fetchingDetail: {} });
});

// Each row gives the record, the mode on screen and the mode expected. An entity with a mode of
// its own wins over the screen. Otherwise the current mode stays if it suits the kind of record,
// and if not the one at home is taken: a tender opened from CONTRACTS is read in ALL_TENDERS.
// CONTRACT has no entry in the map of modes, so the last row is decided by kind.
test.each<[ListRecord, TenderMode, TenderMode]>([
  [{ tenderEntity: 'GLOBAL_TENDER' }, 'ALL_TENDERS', 'GLOBAL_TENDERS'],
  [{ tenderEntity: 'TENDER_LISTING' }, 'GLOBAL_TENDERS', 'ALL_TENDERS'],
  [{ tenderEntity: 'GLOBAL_TENDER_RESULT' }, 'GLOBAL_TENDERS', 'GLOBAL_TENDERS_RESULTS'],
  [{ tenderId: 't' }, 'GLOBAL_TENDERS', 'GLOBAL_TENDERS'],
  [{ tenderId: 't' }, 'CONTRACTS', 'ALL_TENDERS'],
  [{ bidAwardId: 'b' }, 'GLOBAL_TENDERS_RESULTS', 'GLOBAL_TENDERS_RESULTS'],
  [{ bidAwardId: 'b' }, 'GLOBAL_TENDERS', 'TENDERS_RESULTS'],
  [{ contractId: 'c' }, 'MANAGE_CONTRACTS', 'MANAGE_CONTRACTS'],
  [{ contractId: 'c', tenderEntity: 'CONTRACT' }, 'ALL_TENDERS', 'CONTRACTS'],
])('%j opened from %s is read in %s', (tender, current, expected) => {
  expect(modeToOpen(tender, current)).toBe(expected);
});

describe('the result of an archived tender', () => {
  // The status stands in `meta`, beside the data, so a reply can be unfinished and yet carry a
  // result.
  const poll = (requestStatus: string, data?: object): ApiResponse => ({
    ok: true,
    data: { success: true, data, meta: { requestStatus } },
  });
  const pending = poll('PENDING');
  const winner = { winner: 'A' };
  const ERROR = 'Some error in getting tender result details';
  const TOO_LONG = 'Tender result status is pending for too long';
  // `second` is what polling depends on: the row whose lookup succeeds without it expects no poll
  // at all.
  const registered = success({ second: 'r1' });

  /** The last answer is repeated for as long as the app asks. */
  test.each<[string, ApiResponse, ApiResponse[], number, object | string]>([
    ['is there at once', registered, [poll('COMPLETED', winner)], 1, winner],
    [
      'comes later',
      registered,
      [pending, poll('UPDATEPENDING'), poll('COMPLETED', winner)],
      3,
      winner,
    ],
    ['stays unfinished', registered, [poll('PENDING', winner)], 11, winner],
    ['never comes', registered, [pending], 11, TOO_LONG],
    ['can not be found', registered, [pending, poll('FAILED')], 2, ERROR],
    ['is lost on the way', registered, [pending, refusal(500, 'Busy')], 2, 'Busy'],
    ['is not looked for', success({}), [], 0, ERROR],
    ['is refused', refusal(403, 'Not yours'), [], 0, 'Not yours'],
  ])('%s', async (_, registration, polls, asked, outcome) => {
    // Copied because answers are shifted out below, which would otherwise empty the array in the
    // table.
    const left = [...polls];
    // The archived status makes the worker go on to the result as soon as the record has arrived,
    // with the ids t1 and a1.
    const archived = { tenderId: 't1', awardId: 'a1', workflowStatus: 'ARCHIVED' };
    const app = await open(
      {
        [TENDER]: record(archived),
        [LOOKUP]: registration,
        // Answers are used up until one is left, and that one is repeated. A row without polls has
        // none, so an unexpected poll is refused.
        [POLL]: () => (left.length > 1 ? left.shift() : left[0]) ?? refusal(500, 'Not expected'),
      },
      archived,
    );
    const times = () => app.asked.filter(({ path }) => path === POLL).length;
    // The first poll falls within the opening and the others follow a second apart, so 3 polls
    // need 2000 ms and 11 need 10000. With none expected, no time passes.
    await app.pass(Math.max(0, asked - 1) * 1000);
    expect(times()).toBe(asked);
    // Five more seconds would bring further polls if the asking had not ended.
    await app.pass(5000);
    expect(times()).toBe(asked);
    const { gettingResultDetails, gettingResultDetailsError, detail } = app.tenders();
    expect(gettingResultDetails).toEqual({});
    const tender = isTender(detail.t1) ? detail.t1 : undefined;
    // A result is compared with the outcome directly, an error under the tender's id. After 11
    // unfinished polls the data that came with them counts as the result, and without data the
    // error says that it took too long.
    expect(tender?.result ?? gettingResultDetailsError).toEqual(
      tender?.result ? outcome : { t1: outcome },
    );
  });
});
