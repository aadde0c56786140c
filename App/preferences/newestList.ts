import { select } from 'typed-redux-saga';
import { preference } from '../accounts/loginSlice';
import type { NAME_FIELDS } from './preferenceKinds';

const NONE: readonly string[] = [];

/**
 * The list that a form wants saved, which it made from the one that it opened with. What an earlier
 * change has added to that or taken from it meanwhile stays so.
 */
export function* newestList(
  field: (typeof NAME_FIELDS)[number],
  wanted: readonly string[],
  opened?: readonly string[],
) {
  const now = (yield* select(preference))[field] ?? NONE;
  if (!opened) return wanted;
  const isOld = new Set(opened);
  return [
    ...wanted.filter((name) => !isOld.has(name) || now.includes(name)),
    ...now.filter((name) => !isOld.has(name) && !wanted.includes(name)),
  ];
}
