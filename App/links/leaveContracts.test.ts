/*
 * Walks back through a chain of lists with leaveList, against a launched app whose navigation is
 * mocked. The subscription must start before the first list opens, because it notes a list by
 * comparing the state before and after a change of mode.
 */
import { openList } from '../lists/openList';
import { navigationContainer } from '../navigation/rootNavigation';
import { launch } from '../root/launchForTest';
import type { TenderMode } from '../tenders/tenderModes';
import { leaveList, noteListsBeforeContracts } from './leaveContracts';
import { openListFromRecord } from './wayBack';

jest.useFakeTimers();
jest.mock('../navigation/rootNavigation', () => ({
  navigationContainer: { getRootState: () => ({ index: 1 }), dispatch: jest.fn() },
  rootNavigation: { isOnTop: () => false, isOpen: () => true, popToTop: () => {} },
  whenReady: (step: () => void) => step(),
}));

test('the way out of contracts leads through the records on it, and past the lists left before', async () => {
  const phone = await launch({});
  const stop = noteListsBeforeContracts({ getState: phone.state, subscribe: phone.subscribe });
  const mode = () => phone.state().tenders.tenderMode;
  const show = (tenderMode: TenderMode) => openList({ tenderMode, filters: {} });
  // Counts returns to a record. Going from contracts to the list before them doesn't raise it.
  const returns = () => jest.mocked(navigationContainer.dispatch).mock.calls.length;

  show('TENDERS_RESULTS');
  show('CONTRACTS');
  // From a tender that was opened over them.
  openListFromRecord({ url: 'goa-tenders/active' });
  expect(mode()).toBe('ALL_TENDERS');
  expect(leaveList()).toBe(true);
  expect([mode(), returns()]).toEqual(['CONTRACTS', 1]);
  // This reaches the results only because leaveList put the noted lists back after the record's
  // return.
  expect(leaveList()).toBe(true);
  expect([mode(), returns()]).toEqual(['TENDERS_RESULTS', 1]);
  expect(leaveList()).toBe(false);
  stop();
});
