/** Local calendar days, as epoch milliseconds. No time, and the time 0, mean now. */
export const getStartOfDayTimestamp = (time?: number | Date): number =>
  new Date(time || Date.now()).setHours(0, 0, 0, 0);

/** The last millisecond of the day, also on a day that the clock change makes longer or shorter. */
export const getEndOfDayTimestamp = (time?: number | Date): number =>
  new Date(time || Date.now()).setHours(23, 59, 59, 999);

/** The same clock time, so many calendar days later. */
export const addDays = (time: number | Date, days: number): number => {
  const date = new Date(time);
  return date.setDate(date.getDate() + days);
};
