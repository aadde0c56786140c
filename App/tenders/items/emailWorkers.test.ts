/*
 * Asks a launched app to mail items and lists, and checks the request, the text shown to the user,
 * the events and the flags in the store. The snackbar is replaced by a mock and events are read
 * from the array that the web version fills. Both are emptied once the app is up, so they hold
 * only what the test itself caused. For lists, the body of the mail is held against that of a
 * further page, as both must describe the same list.
 */
import LoginActions from '../../accounts/loginSlice';
import type { ApiResponse } from '../../core/api/reply';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { openList } from '../../lists/openList';
import { showKind } from '../../lists/switchList';
import { sentToEngagement } from '../../platform/services/engagement.web';
import { launch, refusal, success } from '../../root/launchForTest';
import actions from '../slice/tendersSlice';

/**
 * Jest moves `jest.mock` above the imports and lets its factory use only outer variables whose
 * names start with "mock". The arrow function reads this one when a text is shown, by which time
 * it exists.
 */
const mockShow = jest.fn();
jest.mock('../../platform/views/snackbar', () => ({
  showSnackbar: ({ text }: { text: string }) => mockShow(text),
}));

const ONE_TENDER = '/api/tender-listings/v2/email';
const ONE_RESULT = '/api/bid-awards/v2/email';
const TENDERS = '/api/tender-listings/v2/multiple-email';
const LISTS = '/api/tender/v2';
const RESULTS = '/api/bid-awards/v2/multiple-email';

const open = async (reply: ApiResponse) => {
  const phone = await launch(
    Object.fromEntries([ONE_TENDER, ONE_RESULT, TENDERS, RESULTS].map((path) => [path, reply])),
  );
  mockShow.mockClear();
  sentToEngagement.length = 0;
  // The ending fits both the paths for one item and those for many, so a second mail sent by
  // mistake would be counted too.
  return { ...phone, mails: () => phone.asked.filter(({ path }) => path.endsWith('email')) };
};

beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
});
afterEach(() => jest.useRealTimers());

/**
 * Partial events for `toMatchObject`: the order and number of steps are checked, their other
 * properties are not.
 */
const steps = (...names: string[]) =>
  names.map((name) => ({ properties: { 'Flow action': name } }));

// A result's id travels as `tenderId`, and the entity tells the two apart. The empty body of the
// last row accepts whatever is sent.
test.each([
  [
    'a tender',
    actions.emailTender({ tenderId: 't1' }, 'GLOBAL_TENDERS', 0),
    ONE_TENDER,
    { tenderId: 't1', tenderEntity: 'GLOBAL_TENDER', subscribeTenderAlerts: false },
    'Tender detail',
  ],
  [
    'a result',
    actions.emailBidAward({ bidAwardId: 'b1' }, 0),
    ONE_RESULT,
    { tenderId: 'b1', tenderEntity: 'TENDER_RESULT', subscribeTenderAlerts: false },
    'Tender detail',
  ],
  [
    'a list of tenders',
    actions.emailTenders(),
    TENDERS,
    { email: 'me@a.co', label: null, tenderType: 'ACTIVE', tenderEntity: 'TENDER_LISTING' },
    'Tender list',
  ],
  ['a list of results', actions.emailBidAwards(), RESULTS, {}, 'Tender results list'],
])('%s is mailed to the user', async (_, action, path, body, what) => {
  const app = await open(success({ email: 'me@a.co' }));
  const appUserInfoDto = { email: 'me@a.co' };
  // The list of tenders puts the account's address into its request. The text on screen takes the
  // address from the reply.
  await app.dispatch(LoginActions.setAccount({ accountId: 'a1', appUserInfoDto }));
  await app.dispatch(action);
  expect(app.mails()).toMatchObject([{ path, body }]);
  expect(mockShow.mock.calls).toEqual([[`${what} sent successfully on your Email Id me@a.co`]]);
  expect(sentToEngagement).toMatchObject(steps('Initiated', 'Success'));
  const { isEmailingTender, isEmailingTenders } = app.state().tenders;
  expect([...Object.values(isEmailingTender), isEmailingTenders]).not.toContain(true);
});

test('the mailed list is the one on screen, with the filters of its own mode', async () => {
  const app = await open(success({}));
  await app.dispatch(actions.setTenderMode('GLOBAL_TENDERS_RESULTS'));
  await app.dispatch(actions.addFilterValue('COUNTRY', 'Kenya'));
  await app.dispatch(actions.applyFilters());
  // The search is not sent apart: its tag becomes one more filter, so 'Electrical' stands under
  // CATEGORY beside the chosen country.
  const searchItem = { searchString: 'Electrical', searchTag: 'CATEGORY' };
  await app.dispatch(actions.setSearchItem(searchItem));
  await app.dispatch(actions.emailBidAwards());
  expect(app.mails()[0]?.body).toEqual({
    sort: 'RELEVANCE:DESC',
    filter: { COUNTRY: ['Kenya'], CATEGORY: ['Electrical'] },
    year: new Date().getFullYear(),
    tenderEntity: 'GLOBAL_TENDER_RESULT',
    tenderType: 'ACTIVE',
    removeUnavailableEmdCards: false,
    removeUnavailableTenderAmountCards: false,
  });
});

/**
 * The bar separates values, so 'a|b' is expected as the list ['a', 'b'], and 'road' as a list of
 * one.
 */
const filters = { KEYWORD: 'road', OF_A_LINK: 'a|b' };

test.each<[string, () => void, object]>([
  [
    "an earlier year's archive, with a filter that only its link can name",
    () => openList({ tenderMode: 'ALL_TENDERS', kind: 'archived', year: 2023, filters }),
    { year: 2023, filter: { KEYWORD: ['road'], OF_A_LINK: ['a', 'b'] } },
  ],
  ['what the preferences come to', () => {}, { filter: { OF_THE_SERVER: ['x'] } }],
  ['all that the account follows', () => showKind('saved'), { filter: {} }],
])('the mail brings %s, as a further page would', async (_, go, expected) => {
  // Set before the launch, so that the app starts signed in.
  localStorage.setItem('token', 'own-token');
  const preferences = { OF_THE_SERVER: ['x'] };
  // Stands in for the server: it gives the preferences where the default filter is asked for, and
  // otherwise returns the filter it was sent. The mail must then carry what came back.
  const list = (body: { readonly defaultFilter?: boolean; readonly filter?: object } = {}) =>
    success({
      tenderData: { content: [{ tenderId: 't1' }], number: 0 },
      filter: body.defaultFilter ? preferences : (body.filter ?? {}),
    });
  const app = await launch({ [LISTS]: list, [TENDERS]: success({}) });
  go();
  await app.pass(1000);
  await app.dispatch(actions.emailTenders());
  // The last request counts, since the list was already fetched while it opened.
  const lastTo = (path: string) => app.asked.findLast((request) => request.path === path)?.body;
  expect(lastTo(TENDERS)).toEqual(expect.objectContaining(expected));
  const { tenderMode, selectedTenderType } = app.state().tenders;
  // The first page was number 0, so the next is 1. Apart from that it must ask for what the mail
  // asked for.
  await app.dispatch(actions.tendersRequestNext(selectedTenderType[tenderMode] ?? 'active'));
  expect(lastTo(LISTS)).toEqual(expect.objectContaining({ ...expected, pageNumber: 1 }));
});

// The first failure shows no text, because the unverified address is dealt with elsewhere. The
// second has an empty message, so the general text is used.
test.each([
  [
    'an unverified address',
    { ok: true, data: { success: false, errorMessage: 'EMAIL_ID_NOT_VERIFIED' } },
    'EMAIL_ID_NOT_VERIFIED',
    [],
  ],
  [
    'no reason',
    refusal(500, ''),
    'Some error in emailing tender details',
    ['Some error in emailing tender details'],
  ],
])('who asked for a mail hears that it failed with %s', async (_, reply, message, told) => {
  const app = await open(reply);
  const answer = asyncDispatch(actions.emailTender({ tenderId: 't1' }, 'ALL_TENDERS', 4));
  await app.pass(1000);
  // The promise is fulfilled with the message, not rejected, and the store keeps the same message
  // even where no text was shown.
  expect(await answer).toBe(message);
  expect(mockShow.mock.calls.flat()).toEqual(told);
  expect(sentToEngagement).toMatchObject(steps('Initiated', 'Failed'));
  expect(app.state().tenders).toMatchObject({
    isEmailingTender: { t1: false },
    emailTenderError: message,
  });
});
