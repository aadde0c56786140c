/*
 * Checks when counts go stale, on both sides of eight in the morning and across midnight.
 */
import { isCountOutdated } from './countLists';

/**
 * Month 4 is May, as months count from 0.
 */
const NOON = new Date(2024, 4, 8, 12).getTime();

test.each([
  ['today before the new count', new Date(2024, 4, 8, 7, 59, 59, 999), true],
  ['today after it', new Date(2024, 4, 8, 8), false],
  ['yesterday', new Date(2024, 4, 7, 23), true],
])('a count list fetched %s', (_, fetchedAt, outdated) => {
  expect(isCountOutdated(fetchedAt.getTime(), NOON)).toBe(outdated);
});
