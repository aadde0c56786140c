import dayjs from 'dayjs';
import { formateDate } from '../../core/CommonUtils';

export const getReminderString = (time: number): string =>
  formateDate(time, 'hh:mm A, DD MMM YYYY');

interface Occasion {
  readonly now: number;
  /** When the tender closes, if that is known. */
  readonly closing?: number;
}

const atHour = (day: dayjs.Dayjs, hour: number): number =>
  day.hour(hour).minute(0).second(0).valueOf();

/** What is wrong with a time; nothing for one that can be set. */
export const timeProblem = (time: number, { now, closing }: Occasion): string | undefined => {
  if (time < now) return 'Reminder cannot be set before current time';
  return closing !== undefined && time > closing
    ? 'Reminder cannot be set after closing time'
    : undefined;
};

/** Whether a tender closes late enough for a reminder. */
export const hasTimeLeft = ({ now, closing }: Occasion): boolean =>
  closing === undefined || closing > now;

/**
 * The time that is offered: the first of the wanted ones that can still be set, else the morning two
 * days before the tender closes.
 */
export const offeredTime = (
  occasion: Occasion,
  wanted: readonly (number | undefined)[] = [],
): number => {
  const { now, closing } = occasion;
  const possible = wanted.find((time) => time !== undefined && !timeProblem(time, occasion));
  if (possible !== undefined) return possible;
  if (closing === undefined) return atHour(dayjs(now).add(1, 'day'), 12);
  const before = atHour(dayjs(closing).subtract(2, 'day'), 9);
  return before > now ? before : closing;
};
