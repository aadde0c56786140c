import dayjs from 'dayjs';
import { isIos, modelId } from '../platform/device/deviceInfo';
import { openLink } from '../platform/services/linkOpener';
import { DATEPICKER_TYPE } from './Enums';
import { HTML_REGEX, MULTIPLE_SPACE_REGEX, SPECIAL_CHAR_REGEX } from './regexPatterns';

type Day = number | Date;
type RandomSource = () => number;

/** Runs a step once the current turn is over, before any timer. */
export const executeInNextRunloop = (step: () => void = () => {}): void => queueMicrotask(step);

/** A noun as it stands behind a number. */
export const nounFor = (count: number, noun: string): string => (count === 1 ? noun : `${noun}s`);

const ago = (count: number, unit: string): string => `${count} ${nounFor(count, unit)} ago`;

/** How far a day is from today, in either direction. */
export const getDaysAgo = (
  date: Day | null | undefined,
  daysOnly = false,
  now: Day = Date.now(),
): string | null => {
  if (date === null || date === undefined) return null;
  const [day, today] = [dayjs(date).startOf('day'), dayjs(now).startOf('day')];
  // A day on which the clocks change is not 24 hours long.
  const days = Math.round(Math.abs(today.diff(day, 'day', true)));
  if (daysOnly) return `${days} days ago`;
  if (days >= 365) return ago(Math.floor(days / 365), 'year');
  if (days >= 30) return ago(Math.floor(days / 30), 'month');
  if (days >= 7) return ago(Math.floor(days / 7), 'week');
  return days === 0 ? 'Today' : ago(days, 'day');
};

export const isSameDay = (a: Day, b: Day): boolean => dayjs(a).isSame(b, 'day');

const { EMPTY_DATE } = DATEPICKER_TYPE;

/** The open end of a range stays the empty text. */
export const formateDate = (date: Day | typeof EMPTY_DATE, pattern = 'DD MMM YYYY'): string =>
  date === EMPTY_DATE ? EMPTY_DATE : dayjs(date).format(pattern);

export const DATE_NUMBER = (value: string | number): number | typeof EMPTY_DATE =>
  value === EMPTY_DATE ? EMPTY_DATE : Number(value);

/** "5.12.1" gives 5120100; a piece that is no number makes the whole no number. */
export const convertVersionToInt = (version: string | number = '0.0.0'): number => {
  const [major = 0, minor = 0, patch = 0] = String(version)
    .toLowerCase()
    .replace('-', '')
    .split('.')
    .map(Number);
  return major * 1_000_000 + minor * 10_000 + patch * 100;
};

/** Whether two lists hold the same elements, in whatever order. */
export const areArraysEqual = <T>(
  a: readonly T[] | null | undefined,
  b: readonly T[] | null | undefined,
): boolean => {
  if (a === b || (!a && !b)) return true;
  if (!a || !b || a.length !== b.length) return false;
  const sorted = [...b].sort();
  return [...a].sort().every((element, index) => element === sorted[index]);
};

export const textToSlug = (text?: string | null): string =>
  (text ?? '')
    .trim()
    .replace(SPECIAL_CHAR_REGEX, '')
    .replace(MULTIPLE_SPACE_REGEX, '-')
    .toLowerCase();

export const toUpperCaseFirstChar = (text: string): string =>
  text.charAt(0).toUpperCase() + text.slice(1);

/** An empty "<>" is no tag. */
export const stripHTMLTags = (text = ''): string =>
  text.replace(HTML_REGEX, (tag) => (tag === '<>' ? tag : ''));

/** Android cuts the ends of header titles off; the blanks give it something to cut. */
export const renderTextForCrossPlatform = <Absent extends null | undefined>(
  text: string | Absent,
): string | Absent => (text && !isIos() ? `  ${text}  ` : text);

const iphoneSeries = Number(/^iPhone(\d+),\d+$/.exec(modelId())?.[1]);

/** Never true on other devices. */
export const isiPhoneIdOlderThenSeries = (series: number): boolean => iphoneSeries < series;

/**
 * Opens a website as people write it: "example.com", or "-" where there is none. A link of another
 * kind could make the phone do anything.
 */
export const openWebsiteLink = (address?: string | null): void => {
  if (!address || address === '-') return;
  const link = address.includes('://') ? address.trim() : `http://${address}`;
  if (!/^https?:/i.test(link)) return;
  openLink(link).catch(() => {
    // The address came from a record; nothing here can mend it.
  });
};

/** Placeholder rows. */
export const getEmptyObjectArray = (length: number): Record<string, never>[] =>
  Array.from({ length }, () => ({}));

/** A whole number above `min` and up to `max`. */
export const generateRealPositiveRandomNumber = (
  { min = 0, max = Number.MAX_VALUE }: { readonly min?: number; readonly max?: number } = {},
  random: RandomSource = Math.random,
): number => Math.ceil((random() || 1) * (max - min)) + min;

export const getRandomItem = <T>(
  list: readonly T[],
  random: RandomSource = Math.random,
): T | null => list[Math.round(random() * (list.length - 1))] ?? null;

/** Draws a key by weight; null when the weights fall short of 1 and the draw lies beyond them. */
export const getWeightedRandomItem = <Key extends string>(
  weights: { readonly [K in Key]?: number } = {},
  random: RandomSource = Math.random,
): Key | null => {
  const drawn = random();
  let sum = 0;
  for (const key of Object.keys(weights) as Key[]) {
    sum += weights[key] ?? 0;
    if (drawn <= sum) return key;
  }
  return null;
};
