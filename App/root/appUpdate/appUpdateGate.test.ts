/*
 * Checks the version gate with two tables: one for the outcome of a version record, one for the
 * wait between soft offers. Rows of the first lay their changes over one common record, so what
 * differs from INFO is what decides. An undefined outcome means that the record has no say, which
 * is not the same as NONE.
 */
import { decideUpdate, isSoftUpdateDue, type VersionInfo } from './appUpdateGate';

const HARD = { title: 'You must' };
const SOFT = { title: 'You may' };
/**
 * Against this record 5.2.9 is HARD, 5.3.0 is SOFT because it is not below the lowest version, and
 * 5.4.0 is NONE.
 */
const INFO: VersionInfo = {
  disabled: 0,
  minVersion: '5.3.0',
  latestVersion: '5.4.0',
  minSupportedVersion: '21',
  hardMessage: HARD,
  softMessage: SOFT,
};

test.each<[string, string, Partial<VersionInfo>, number | undefined, string | undefined]>([
  ['an app below the lowest version', '5.2.9', {}, 30, 'HARD'],
  ['the lowest version', '5.3.0', {}, 30, 'SOFT'],
  ['the latest version', '5.4.0', {}, 30, 'NONE'],
  ['a newer version than the latest', '6.0.0', {}, 30, 'NONE'],
  ['a minor version of two digits', '5.10.0', { latestVersion: '5.9.0' }, 30, 'NONE'],
  ['a version with missing parts', '5', {}, 30, 'HARD'],
  ['a version that is no number', 'next', {}, 30, 'NONE'],
  ['a lowest version that is no number', '5.2.0', { minVersion: 'soon' }, 30, 'SOFT'],
  ['no lowest version', '5.2.0', { minVersion: undefined }, 30, 'SOFT'],
  ['a lowest version above the latest', '5.2.0', { minVersion: '5.5.0' }, 30, undefined],
  ['a system too old for newer versions', '5.2.0', {}, 19, undefined],
  ['a system that is not known', '5.2.0', {}, undefined, undefined],
  ['a record for every system', '5.2.0', { minSupportedVersion: undefined }, undefined, 'HARD'],
  ['a record that is switched off', '5.2.0', { disabled: 1 }, 30, undefined],
  ['a record that does not say whether it is on', '5.2.0', { disabled: undefined }, 30, undefined],
])('decides for %s', (_, appVersion, change, systemVersion, type) => {
  // For NONE and for no outcome this is undefined; toEqual treats an undefined messageInfo like a
  // missing one.
  const messageInfo = { HARD, SOFT }[type ?? ''];
  expect(decideUpdate({ ...INFO, ...change }, { appVersion, systemVersion })).toEqual(
    type && { type, messageInfo },
  );
});

test.each([
  ['a moment less than 72 hours ago', 1, false],
  ['72 hours ago', 0, true],
  ['later than now, on a clock set back since', 9e12, false],
])('offers an update that may wait, offered %s', (_, lastShown, isDue) => {
  // Now is 259,200,000 ms: a last offer at 1 is one millisecond short, 0 is exactly due, and 9e12
  // gives a negative difference.
  expect(isSoftUpdateDue(lastShown, 72 * 60 * 60 * 1000)).toBe(isDue);
});
