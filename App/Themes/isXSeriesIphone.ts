import { modelId } from '../platform/device/deviceInfo';

/** The iPhones whose screens need extra room at the top and the bottom. */
const X_SERIES: ReadonlySet<string> = new Set([
  'iPhone10,3',
  'iPhone10,6',
  'iPhone11,2',
  'iPhone11,4',
  'iPhone11,6',
  'iPhone11,8',
  'iPhone12,1',
  'iPhone12,3',
  'iPhone12,5',
  'iPhone12,8',
  'iPhone13,1',
  'iPhone13,2',
  'iPhone13,3',
  'iPhone13,4',
  'iPhone14,2',
  'iPhone14,3',
  'iPhone14,4',
  'iPhone14,5',
  'iPhone14,6',
  'iPhone14,7',
  'iPhone14,8',
  'iPhone15,2',
  'iPhone15,3',
]);

let answer: boolean | undefined;

/** Asked for on many drawing paths, so the platform is asked only once. */
export const isXSeriesIphone = (): boolean => {
  answer ??= X_SERIES.has(modelId());
  return answer;
};
