/*
 * Checks that going back to a list of the account fetches it again once the user has acted, and
 * not otherwise. One app runs through the whole case: it signs in, opens the followed list, then
 * counts the requests for lists after each return. The steps build on each other, so their order
 * matters.
 */
import LoginActions from '../accounts/loginSlice';
import ContractActions from '../contracts/contractSlice';
import { launch, success } from '../root/launchForTest';
import TendersActions from '../tenders/slice/tendersSlice';
import { renewOnReturn } from './listFetching';
import { openList } from './openList';

jest.useFakeTimers();

const LISTS = '/api/tender/v2';
const contact = { contractId: 'c1', isInterest: true };

test.each([
  ['following', TendersActions.tendersToggleSaved({ tenderId: 't1' }, true, '', 0, 'ALL_TENDERS')],
  ['taking notes', TendersActions.setUserNote({ tenderId: 't1', remarks: 'Ask Ravi' })],
  ['answering a contract', TendersActions.submitContact(contact)],
  ['publishing', ContractActions.updateContractSuccess({ contractId: 'c1' })],
])('lists of an account that are gone back to are asked for again after %s', async (_, act) => {
  const app = await launch({
    [LISTS]: success({ tenderData: { content: [], number: 0 } }),
  });
  // Without a session `renewOnReturn` gives up on an account's list before it compares anything.
  app.api.setToken('s1');
  await app.dispatch(LoginActions.loginSuccess({ token: 's1' }));
  // Empties the log first, so that each count covers its own step alone.
  const asked = async (go: () => void) => {
    app.asked.length = 0;
    go();
    await app.pass(1000);
    return app.asked.filter(({ path }) => path === LISTS).length;
  };
  expect(
    await asked(() => openList({ tenderMode: 'ALL_TENDERS', kind: 'saved', filters: {} })),
  ).toBe(1);
  expect(await asked(renewOnReturn)).toBe(0);
  await app.dispatch(act);
  expect(await asked(renewOnReturn)).toBe(1);
  expect(await asked(renewOnReturn)).toBe(0);
  // Asked again, it would start at its top.
  await app.dispatch(TendersActions.tendersRequestNext('saved'));
  // Acts once more, so that the 0 below comes from having read on, not from a lack of changes.
  await app.dispatch(act);
  expect(await asked(renewOnReturn)).toBe(0);
});
