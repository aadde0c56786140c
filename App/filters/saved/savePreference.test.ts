/*
 * Runs the signed-in path of savePreference against an app launched with set answers, and checks
 * which error messages it shows when the server refuses. Saved filters have to be fetched and the
 * keyword applied first, because the save gives up without a request while the account's
 * preference is unknown.
 */
import LoginActions from '../../accounts/loginSlice';
import { appStore } from '../../core/store/processSlots';
import SnackBarActions from '../../core/store/SnackBarSlice';
import { type Answers, launch, refusal, success } from '../../root/launchForTest';
import { MY_PREFERNCE_FILTER } from '../../tenders/filters/filterTables';
import TendersActions from '../../tenders/slice/tendersSlice';
import SaveFilterActions from './saveFilterSlice';
import { savePreference } from './savePreference';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const missing = refusal(400, 'Company missing');

test.each([
  ['the reason', refusal(400, 'No more room'), [SnackBarActions.showErrorShort('No more room')]],
  [
    'nothing where the app asks for the company',
    { ...missing, data: { ...missing.data, errorCode: 'MISSING_COMPANY_NAME_OR_GST' } },
    [],
  ],
])('a list that may not become the preferences is refused with %s', async (_, reply, told) => {
  // A preference that holds nothing is the one kind that may be replaced; one that narrowed the
  // list would stop the save before it asks.
  const saved = { savedFilters: { [MY_PREFERNCE_FILTER]: {} } };
  const answers: Answers = {
    '/api/filters': success(saved),
    '/api/filters/tender-listing': reply,
  };
  const phone = await launch(answers);
  phone.api.setToken('token');
  await phone.dispatch(LoginActions.loginSuccess({ token: 'token' }));
  await phone.dispatch(SaveFilterActions.fetchSavedFilters('ALL_TENDERS'));
  await phone.dispatch(TendersActions.addFilterValues('KEYWORD', ['dam']));
  await phone.dispatch(TendersActions.applyFilters(false));
  // Spied on before the save starts, since save takes dispatch from the store when it is called.
  const dispatched = jest.spyOn(appStore(), 'dispatch');
  savePreference();
  await phone.pass(1000);
  // Without this, the case that expects no message would also pass if nothing had been sent.
  expect(phone.asked.map(({ path }) => path)).toContain('/api/filters/tender-listing');
  const said = dispatched.mock.calls.flat().filter(({ type }) => type.startsWith('SHOW_ERROR'));
  expect(said).toEqual(told);
});
