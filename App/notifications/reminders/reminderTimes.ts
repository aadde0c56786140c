import dayjs from 'dayjs';
import { formateDate } from '../../core/CommonUtils';

export const getReminderString = (time: number): string =>
  formateDate(time, 'hh:mm A, DD MMM YYYY');

interface Occasion {
  readonly now: number;
  /** When the tender closes, if that is known. */
  readonly closing?: number;
  /** The reminder that is set already. */
  readonly reminder?: number;
}

const atHour = (day: dayjs.Dayjs, hour: number): number =>
  day.hour(hour).minute(0).second(0).valueOf();

/** The time that is offered: the reminder's own, else the morning two days before the tender closes. */
export const offeredTime = ({ now, closing, reminder = 0 }: Occasion): number => {
  if (reminder > now) return reminder;
  if (closing === undefined) return atHour(dayjs(now).add(1, 'day'), 12);
  const before = atHour(dayjs(closing).subtract(2, 'day'), 9);
  return before > now ? before : closing;
};

/** What is wrong with a time; nothing for one that can be set. */
export const timeProblem = (
  time: number,
  { now, closing }: Omit<Occasion, 'reminder'>,
): string | undefined => {
  if (time < now) return 'Reminder cannot be set before current time';
  return closing !== undefined && time > closing
    ? 'Reminder cannot be set after closing time'
    : undefined;
};
