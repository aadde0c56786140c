/*
 * Pins down where an inbox message leads, as rows of event, `meta` and expected target. A change
 * to a followed tender takes the id from the end of the web address, or falls back to the saved
 * list. Other kinds follow a link, the platform's own before the shared one.
 */
import { targetOf } from './notificationTarget';

// The rows rest on these hosts: a link counts as shortened only if its whole host equals
// `short.test`, so `short.test.other.com` is followed as it stands.
jest.mock('../../platform/device/buildSettings', () => ({
  buildSetting: (name: string) =>
    ({ FE_URL: 'https://fe.test', LINK_SHORTENER_HOST: 'short.test' })[name] ?? '',
}));

const FOLLOWED = 'https://fe.test/all-tenders/saved';
const CHANGED = 'TENDER_CHANGE_NOTIFICATION_EVENT';

test.each([
  [CHANGED, { actionUrl: 'https://www.example.com/tender/detail/T1' }, 'tender/detail/T1'],
  [CHANGED, { actionUrl: 'https://x.com/goa-tenders/port/detail-T1' }, 'tender/detail/T1'],
  [CHANGED, { actionUrl: 'https://www.example.com/tender/' }, FOLLOWED],
  [CHANGED, { actionUrl: 'T1' }, FOLLOWED],
  [CHANGED, {}, FOLLOWED],
  ['MATCH_MAKING', { actionUrl: '/settings', iosUrl: '/profile' }, '/settings'],
  ['MATCH_MAKING', { actionUrl: '/settings', androidUrl: '/profile' }, '/profile'],
  ['MATCH_MAKING', { actionUrl: 'https://short.test/abc' }, undefined],
  ['MATCH_MAKING', { actionUrl: 'https://short.test.other.com/' }, 'https://short.test.other.com/'],
  ['MATCH_MAKING', { actionUrl: 'javascript:alert(1)' }, '/'],
  [undefined, undefined, '/'],
])('%s with %j leads to %s', (notificationEvent, meta, target) => {
  // With `false` for iOS, `iosUrl` is passed over and `/settings` wins in the row that has both.
  expect(targetOf({ notificationEvent, meta }, false)).toBe(target);
});

test('on iOS its own link comes first', () => {
  expect(targetOf({ meta: { actionUrl: '/settings', iosUrl: '/profile' } }, true)).toBe('/profile');
});
