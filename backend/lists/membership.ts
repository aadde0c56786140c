import type { Account } from '../accounts/account';
import { type Entry, startOfDay } from '../data/entries';
import { refuse } from '../replies';
import type { ListRequest } from './listRequest';

/** The archive offers this many years one by one; the last one stands for all before it, too. */
const ARCHIVE_YEARS = 5;

const startOfYear = (year: number): number => new Date(year, 0, 1).getTime();

/** Which records belong to a list, before any filter. */
export const createMembership = (
  { entity, type, year }: Pick<ListRequest, 'entity' | 'type' | 'year'>,
  account: Account | undefined,
  now: number,
): ((entry: Entry) => boolean) => {
  const today = startOfDay(now);
  // Results never close: all are active, and the archive shows them again by year.
  const isResult = entity === 'TENDER_RESULT' || entity === 'GLOBAL_TENDER_RESULT';
  if (type === 'ACTIVE')
    return ({ published, closes }) => published && (isResult || closes >= today);
  if (type === 'ARCHIVED') {
    const oldest = new Date(now).getFullYear() - ARCHIVE_YEARS + 1;
    const from = year <= oldest ? Number.NEGATIVE_INFINITY : startOfYear(year);
    const to = isResult ? startOfYear(year + 1) : Math.min(startOfYear(year + 1), today);
    return ({ published, closes }) => published && closes >= from && closes < to;
  }
  if (!account) return refuse(401, 'Please sign in to see this list.');
  if (type === 'OWN') return ({ record }) => record.accountId === account.accountId;
  return ({ id }) => account.marks[type].has(id);
};
