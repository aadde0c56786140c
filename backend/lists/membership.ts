import type { Account } from '../accounts';
import { type Entry, startOfDay } from '../data/entries';
import { refuse } from '../replies';
import type { ListRequest } from './listRequest';

/** The years that the archive offers one by one; the last one stands for all before it, too. */
const ARCHIVE_YEARS = 5;

const isOpen = ({ entity, record }: Entry, today: number): boolean => {
  if (entity === 'CONTRACT') return (record.endDate ?? today) >= today;
  return (record.bidDeadLine ?? today) >= today;
};

const isPublic = ({ entity, record }: Entry): boolean =>
  entity !== 'CONTRACT' ||
  record.workflowStatus === 'PUBLISHED' ||
  record.workflowStatus === 'LIVE';

/** Results never close: all are active, and the archive shows them again by year. */
const isResult = ({ entity }: Entry): boolean =>
  entity === 'TENDER_RESULT' || entity === 'GLOBAL_TENDER_RESULT';

/** Which records belong to the list, before any filter. */
export const createMembership = (
  { type, year }: Pick<ListRequest, 'type' | 'year'>,
  account: Account | undefined,
  now: number,
): ((entry: Entry) => boolean) => {
  const today = startOfDay(now);
  if (type === 'ACTIVE')
    return (entry) => isPublic(entry) && (isResult(entry) || isOpen(entry, today));
  if (type === 'ARCHIVED') {
    const oldest = new Date(now).getFullYear() - ARCHIVE_YEARS + 1;
    return (entry) => {
      if (!isPublic(entry) || (!isResult(entry) && isOpen(entry, today))) return false;
      const { bidDeadLine, bidAwardStageDate, endDate } = entry.record;
      const closed = new Date(bidDeadLine ?? bidAwardStageDate ?? endDate ?? now).getFullYear();
      return closed === year || (year <= oldest && closed < year);
    };
  }
  if (!account) return refuse(401, 'Please sign in to see this list.');
  if (type === 'OWN') return ({ record }) => record.accountId === account.accountId;
  return ({ id }) => account.marks[type].has(id);
};
