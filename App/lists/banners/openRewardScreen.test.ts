/*
 * Checks which navigation each server-sent pair of screen and action causes, if any.
 */
import { rootNavigation } from '../../navigation/rootNavigation';
import { openRewardScreen } from './openRewardScreen';

// The name "constructor" exists on every plain object, so a careless lookup would take it for a
// screen.
test.each([
  ['Notifications', undefined, [['Notifications']]],
  ['ContactUs', 'ANY', [['ContactUs']]],
  ['Preferences', 'EMD', [['Preferences', { action: 'EMD' }]]],
  ['Account', 'SHARE_US', [['Account', { action: 'SHARE_US' }]]],
  ['Account', 'UNKNOWN', [['Account', undefined]]],
  ['Detail', undefined, []],
  ['constructor', undefined, []],
])('a banner for %s with the action %s', (screen, action, opened) => {
  // Clearing drops the calls of earlier rows.
  const navigate = jest.spyOn(rootNavigation, 'navigate').mockClear();
  openRewardScreen(screen, action);
  expect(navigate.mock.calls).toEqual(opened);
});
