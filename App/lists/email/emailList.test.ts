/*
 * Launches the app with canned server answers and follows emailList from the call to its outcome:
 * a mail request, an alert, or a sheet that asks for an address. The first table varies the mode,
 * the number of records and the address; the second has the server refuse an unverified address,
 * with and without the user moving to another list.
 */
import LoginActions from '../../accounts/loginSlice';
import { launch, refusal, success } from '../../root/launchForTest';
import TendersActions from '../../tenders/slice/tendersSlice';
import type { TenderMode } from '../../tenders/tenderModes';
import { emailList, mailedListPage } from './emailList';

/**
 * The mock prefix lets Jest's hoisted factory refer to this variable. The arrow function in the
 * factory reads it only when an alert is shown, by which time it has been assigned.
 */
const mockAlert = jest.fn();
jest.mock('../../platform/views/alert', () => ({
  showAlert: (title: string, text: string) => mockAlert(`${title}: ${text}`),
}));

beforeEach(() => {
  jest.useFakeTimers();
  // Keeps anything stored by one case from reaching the next.
  localStorage.clear();
  mockAlert.mockClear();
});
afterEach(() => jest.useRealTimers());

const listOf = (totalElements?: number) =>
  success({ tenderData: { content: [], totalElements }, filter: {}, sort: 'RELEVANCE:DESC' });

const TENDERS = '/api/tender-listings/v2/multiple-email';
const RESULTS = '/api/bid-awards/v2/multiple-email';

// Columns: name, mode, total in the list, account address, expected mail requests, expected sheet
// titles. Only a total of exactly 0 stops the mail; an undefined one lets it through.
test.each<[string, TenderMode, number | undefined, string, string[], string[]]>([
  ['tenders', 'ALL_TENDERS', 7, 'me@a.co', [TENDERS], []],
  ['results', 'GLOBAL_TENDERS_RESULTS', 7, 'me@a.co', [RESULTS], []],
  ['tenders of an unknown number', 'ALL_TENDERS', undefined, 'me@a.co', [TENDERS], []],
  ['tenders without an address', 'ALL_TENDERS', 7, '', [], ['ADD_EMAIL']],
  ['no tenders', 'GLOBAL_TENDERS', 0, 'me@a.co', [], []],
])('a list of %s', async (_, tenderMode, total, email, mails, asked) => {
  const app = await launch({
    '/api/tender/v2': listOf(total),
    '/api/bidaward/v2': listOf(total),
    [TENDERS]: success({}),
    [RESULTS]: success({}),
  });
  await app.dispatch(TendersActions.setTenderMode(tenderMode));
  // Loads the lists first, since emailList looks at the total held in the store.
  await app.dispatch(TendersActions.reFetchAllTendersTypes());
  await app.dispatch(LoginActions.loginSuccess({ token: 'demo' }));
  await app.dispatch(LoginActions.setAccount({ accountId: 'a1', appUserInfoDto: { email } }));
  emailList();
  await app.pass(1000);
  const { question } = app.state().emailSheet;
  // Of all requests, keeps the paths of mail requests; the empty arrays vanish in flatMap.
  const sent = app.asked.flatMap(({ path }) => (path.endsWith('multiple-email') ? path : []));
  expect(sent).toEqual(mails);
  expect(question ? [question.title] : []).toEqual(asked);
  expect(mockAlert.mock.calls.flat()).toEqual(
    total === 0 ? ['Email Tenders: No tenders matching your search found.'] : [],
  );
  // The callback has to come last, after at least one question mark, and unencoded at this stage.
  expect(mailedListPage()).toMatch(
    /\?.*&callbackObj=\{"operation":"EMAIL_ALL","authReferrer":"Email_tender"\}$/,
  );
});

test.each([
  ['who waits for it', 'VERIFY_EMAIL', undefined],
  [
    'not who has gone on to another list',
    undefined,
    TendersActions.setTenderMode('TENDERS_RESULTS'),
  ],
])('an address that is not verified is asked for: %s', async (_, title, step) => {
  const app = await launch({
    '/api/tender/v2': listOf(7),
    [TENDERS]: refusal(400, 'EMAIL_ID_NOT_VERIFIED'),
  });
  await app.dispatch(LoginActions.loginSuccess({ token: 'demo' }));
  await app.dispatch(LoginActions.setAccount({ appUserInfoDto: { email: 'me@a.co' } }));
  emailList();
  // Dispatched after the mail request has set out but before time passes, so the refusal finds the
  // user on another list and no sheet may open.
  if (step) app.dispatch(step);
  await app.pass(1000);
  expect(app.state().emailSheet.question?.title).toBe(title);
});
