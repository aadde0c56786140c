/*
 * Feeds raw push messages to the three readers of their payload and checks texts, link and badge.
 * Messages come in several forms, so the rows settle which field wins, what differs on iOS and
 * what happens to values of the wrong type.
 */
import { badgeOf, linkOf, localNotificationOf } from './pushPayload';

/**
 * Holds both sets of texts, so the result tells which was read. Tags and entities in the first set
 * come out as plain text.
 */
const ENGAGEMENT = {
  data: {
    wzrk_pn: 'true',
    nt: '<b>New</b> tenders',
    nm: 'In Pune&nbsp;&amp; Nashik',
    wzrk_dl: '/dl',
  },
  notification: { title: 'Generic', body: 'Text' },
};

test.each([
  ['an engagement message', ENGAGEMENT, false, ['New tenders', '', 'In Pune & Nashik']],
  ['an engagement message on iOS', ENGAGEMENT, true, ['Generic', '', 'Text']],
  [
    'the first text that says something',
    { title: '', data: { title: 'Data', subtitle: 'Sub' }, notification: { body: 'Body' } },
    false,
    ['Data', 'Sub', 'Body'],
  ],
  ['fields of other types', { title: 7, data: 'x', notification: [] }, false, ['', '', '']],
])('of %s the phone shows its texts', (_, message, isOnIos, texts) => {
  const { title, subText, bigText, userInfo } = localNotificationOf(message, isOnIos);
  expect([title, subText, bigText]).toEqual(texts);
  // `toBe` asks for the very same `data` object, not a copy.
  if (message === ENGAGEMENT) expect(userInfo).toBe(message.data);
});

// `wzrk_dl` counts only beside the `wzrk_pn` mark, and only after the platform's own field. The
// last row would throw if the object were turned into text.
test.each([
  [{ actionUri: '/android', a: '/ios' }, '/android', '/ios'],
  [{ wzrk_dl: '/dl' }, '', ''],
  [{ wzrk_pn: true, wzrk_dl: '/dl' }, '/dl', '/dl'],
  [{ wzrk_pn: true, wzrk_dl: '/dl', a: '/ios' }, '/dl', '/ios'],
  [{ actionUri: { toString: 'x' } }, '', ''],
])('a tap on %j leads to "%s", on iOS to "%s"', (data, link, iosLink) => {
  expect([linkOf({ data }, false), linkOf({ data }, true)]).toEqual([link, iosLink]);
});

// No badge at all means 0, while a badge that isn't a number gives undefined, and `onMessage` then
// leaves the icon alone.
test.each([
  [{ ios: { badge: 3 }, notification: { badge: 4 } }, 3],
  [{ notification: { badge: 4 } }, 4],
  [{}, 0],
  [{ notification: { badge: 'many' } }, undefined],
])('%j puts %s on the icon of the app', (message, badge) => {
  expect(badgeOf(message)).toBe(badge);
});
