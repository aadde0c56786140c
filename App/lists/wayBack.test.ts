import LoginActions from '../accounts/loginSlice';
import { navigationContainer } from '../navigation/rootNavigation';
import { launch } from '../root/launchForTest';
import type { TenderMode } from '../tenders/tenderModes';
import { openList } from './openList';
import { leaveList, openListAtHome } from './wayBack';

jest.useFakeTimers();
jest.mock('../navigation/rootNavigation', () => ({
  navigationContainer: {
    isReady: () => true,
    getRootState: () => ({ index: 1 }),
    dispatch: jest.fn(),
  },
  rootNavigation: { isOnTop: () => false, isOpen: () => true, popToTop: () => {} },
  whenReady: (step: () => void) => step(),
}));

const show = (tenderMode: TenderMode) => openList({ tenderMode, filters: {} });
const screensOpened = () => jest.mocked(navigationContainer.dispatch).mock.calls.length;

test('the way out of contracts leads through the records on it, and past the lists left before', async () => {
  const phone = await launch({});
  const mode = () => phone.state().tenders.tenderMode;
  show('TENDERS_RESULTS');
  show('CONTRACTS');
  // From a tender that was opened over them.
  openListAtHome({ tenderMode: 'ALL_TENDERS', filters: { STATE: 'Goa' } });
  expect(mode()).toBe('ALL_TENDERS');
  expect(leaveList()).toBe(true);
  expect([mode(), screensOpened()]).toEqual(['CONTRACTS', 1]);
  expect(leaveList()).toBe(true);
  expect([mode(), screensOpened()]).toEqual(['TENDERS_RESULTS', 1]);
  expect(leaveList()).toBe(false);
});

test('nothing leads back to the lists of an account that has signed out, but out of contracts', async () => {
  const phone = await launch({});
  show('TENDERS_RESULTS');
  show('CONTRACTS');
  await phone.dispatch(LoginActions.logoutSuccess());
  expect(leaveList()).toBe(true);
  expect(phone.state().tenders).toMatchObject({ tenderMode: 'ALL_TENDERS', leftLists: [] });
});

test('the way back has an end, since each list on it holds its rows', async () => {
  const phone = await launch({});
  for (let step = 0; step < 50; step++) {
    openListAtHome({ tenderMode: 'ALL_TENDERS', filters: { STATE: step % 2 ? 'Goa' : 'Assam' } });
  }
  const { leftLists } = phone.state().tenders;
  expect(leftLists.length).toBeLessThan(50);
  expect(leftLists.every(({ before }) => before.leftLists.length === 0)).toBe(true);
});
