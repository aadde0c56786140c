import LoginActions from '../../accounts/loginSlice';
import type { ApiResponse } from '../../core/api/reply';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { sentToEngagement } from '../../platform/services/engagement.web';
import { launch, refusal, success } from '../../root/launchForTest';
import actions from '../slice/tendersSlice';

const mockShow = jest.fn();
jest.mock('../../platform/views/snackbar', () => ({
  showSnackbar: ({ text }: { text: string }) => mockShow(text),
}));

const ONE_TENDER = '/api/tender-listings/v2/email';
const ONE_RESULT = '/api/bid-awards/v2/email';
const TENDERS = '/api/tender-listings/v2/multiple-email';
const RESULTS = '/api/bid-awards/v2/multiple-email';

const open = async (reply: ApiResponse) => {
  const phone = await launch(
    Object.fromEntries([ONE_TENDER, ONE_RESULT, TENDERS, RESULTS].map((path) => [path, reply])),
  );
  mockShow.mockClear();
  sentToEngagement.length = 0;
  return { ...phone, mails: () => phone.asked.filter(({ path }) => path.endsWith('email')) };
};

beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
});
afterEach(() => jest.useRealTimers());

const steps = (...names: string[]) =>
  names.map((name) => ({ properties: { 'Flow action': name } }));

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
  await app.dispatch(actions.emailBidAwards());
  expect(app.mails()[0]?.body).toEqual({
    sort: 'RELEVANCE:DESC',
    filter: { COUNTRY: ['Kenya'] },
    tenderEntity: 'GLOBAL_TENDER_RESULT',
    tenderType: 'ACTIVE',
    removeUnavailableEmdCards: false,
    removeUnavailableTenderAmountCards: false,
  });
});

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
  expect(await answer).toBe(message);
  expect(mockShow.mock.calls.flat()).toEqual(told);
  expect(sentToEngagement).toMatchObject(steps('Initiated', 'Failed'));
  expect(app.state().tenders).toMatchObject({
    isEmailingTender: { t1: false },
    emailTenderError: message,
  });
});
