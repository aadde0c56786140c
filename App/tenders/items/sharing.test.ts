/*
 * Checks what sharing reports to analytics and how it falls back when WhatsApp can't be reached.
 * The platform services are mocked while the store and the event recording are real, so events are
 * read where the web engagement service collects them. Timers are faked, and sharedSteps has to
 * run them before it looks.
 */
import { legacy_createStore as createStore } from 'redux';
import { processSlots } from '../../core/store/processSlots';
import { sentToEngagement } from '../../platform/services/engagement.web';
import { openLink } from '../../platform/services/linkOpener';
import { isPackageInstalled, openShareSheet, shareInto } from '../../platform/services/share';
import { showAlert } from '../../platform/views/alert';
import { rootReducer } from '../../root/store';
import { shareOnWhatsApp, shareTender } from './sharing';

jest.mock('../../platform/views/alert');
jest.mock('../../platform/services/linkOpener');
jest.mock('../../platform/services/share');

beforeEach(() => {
  jest.resetAllMocks();
  jest.useFakeTimers();
  // Sharing reads its settings from the store, so each test gets a fresh one in its initial state.
  processSlots.store = createStore(rootReducer);
});

afterEach(() => {
  jest.useRealTimers();
});

const sharedSteps = async () => {
  // Events are recorded without being awaited, so pending timers and promises are run first.
  await jest.runAllTimersAsync();
  // Empties the shared array while reading it, so one case doesn't see the events of the case
  // before.
  return sentToEngagement
    .splice(0)
    .filter(({ name }) => name === 'Tender shared')
    .map(({ properties }) => 'Flow action' in properties && properties['Flow action']);
};

// A sheet that fails looks the same as one that is dismissed: in both cases 'Shared' is missing
// and shareTender doesn't reject.
test.each([
  ['shared', () => Promise.resolve(true), ['Initiated', 'Shared']],
  ['dismissed', () => Promise.resolve(false), ['Initiated']],
  ['broken', () => Promise.reject(new Error('No activity')), ['Initiated']],
])('a sheet that is %s', async (_outcome, sheet, steps) => {
  jest.mocked(openShareSheet).mockImplementation(sheet);
  await shareTender({ tenderId: 't1' }, 'ALL_TENDERS', 2);
  expect(await sharedSteps()).toEqual(steps);
});

test('WhatsApp gets the text, or its store page opens, or the user is told', async () => {
  const text = { title: 'Hi', message: 'A contract', url: 'https://fe.test/c' };
  // The first check finds the app and all later ones don't.
  jest.mocked(isPackageInstalled).mockResolvedValueOnce(true).mockResolvedValue(false);
  await shareOnWhatsApp(text);
  expect(shareInto).toHaveBeenCalledWith('WHATSAPP', text);

  await shareOnWhatsApp(text);
  expect(openLink).toHaveBeenCalledWith('market://details?id=com.whatsapp');
  expect(showAlert).not.toHaveBeenCalled();

  // With the store page failing too, the alert is the last resort.
  jest.mocked(openLink).mockRejectedValue(new Error('No store'));
  await shareOnWhatsApp(text);
  expect(showAlert).toHaveBeenCalledWith('Corvanite', 'WhatsApp app required for this action.', [
    { text: 'Ok' },
  ]);
});
