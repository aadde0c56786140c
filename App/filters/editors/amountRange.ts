import {
  absoluteAmount,
  getUnitAndNumberMap,
  isAmount,
  type ScaledAmount,
  UNITS,
} from '../../tenders/filters/amounts/amountUnits';
import { FILTER_MODE } from '../../tenders/filters/amounts/rangePresets';
import type { Bound, FilterEntry, RangeValue } from '../../tenders/filters/filterTypes';
import { rangeOf } from '../../tenders/filters/filterValues';
import { isGlobalMode, type TenderMode } from '../../tenders/tenderModes';

/** The two ends of an amount as their fields show them: whole, without separators. */
type AmountTexts = { readonly [End in keyof RangeValue]: string };

/** What isn't a number stays as it was pasted, so that it can be mended. */
const shown = (bound: Bound, unitTitle?: string): string =>
  bound === '' ? '' : (absoluteAmount(bound, unitTitle)?.toFixed(0) ?? String(bound));

export const amountTexts = (filter: FilterEntry): AmountTexts => {
  const { first, second } = rangeOf(filter);
  return {
    first: shown(first, filter.misc?.firstUnit),
    second: shown(second, filter.misc?.secondUnit),
  };
};

const NO_PART_OF_AMOUNTS = /[-₹\s#*;<>{}[\]\\/]/g;

/**
 * A single point parts decimals, but thousands between up to three digits and just three: "500.000". A
 * single comma parts decimals only behind a thousand or more, as "10,00" may have been "10,000" before.
 */
const DECIMALS = /^(?![1-9]\d{0,2}\.\d{3}$)([^.]*)\.\d*$|^([\d.]{4,}),\d{0,2}$/;

/** Amounts are typed in whole units of money. What isn't one stays as it was typed. */
export const cleanAmount = (text: string): string => {
  const amount = text
    .replace(NO_PART_OF_AMOUNTS, '')
    .replace(DECIMALS, '$1$2')
    .replace(/[.,]/g, '')
    .replace(/^0+(?=\d)/, '');
  return /^\d*$/.test(amount) ? amount : text;
};

/** Whether an amount has more digits than a number can hold exactly. */
export const isTooLong = (amount: string): boolean => /^\d{16,}$/.test(amount);

const scaled = (
  amount: string,
  tenderMode: TenderMode,
): Pick<ScaledAmount, 'unit'> & { number: Bound } =>
  amount === '' || isAmount(amount)
    ? getUnitAndNumberMap({ amount, tenderMode, isScaleDown: false })
    : { number: amount, unit: { ...UNITS.NO_UNIT, title: '' } };

/** The range as its filter keeps it, each end in the unit that suits it. */
export const amountChange = ({ first, second }: AmountTexts, tenderMode: TenderMode) => {
  const from = scaled(first, tenderMode);
  const to = scaled(second, tenderMode);
  return {
    value: { first: from.number, second: to.number },
    misc: {
      selectedMode: first || second ? FILTER_MODE.RANGE : undefined,
      firstUnit: from.unit.title,
      secondUnit: to.unit.title,
    },
  };
};

/** An amount in its unit, beside the digits that were typed: "1.5 Lac". */
export const amountBadge = (text: string, tenderMode: TenderMode): string => {
  if (text === '' || !isAmount(text)) return '';
  const { number, unit } = getUnitAndNumberMap({ amount: text, tenderMode });
  return `${number} ${unit.suffix}`.trim();
};

export interface AmountChoice {
  readonly title: string;
  readonly value: number;
}

const scale = (title: string, divisor: number, ...amounts: readonly number[]) =>
  amounts.map((amount) => ({ title: `${amount}${title}`, value: amount * divisor }));

const INDIAN: { readonly [End in keyof RangeValue]: readonly AmountChoice[] } = {
  first: [
    ...scale('', 1, 0),
    ...scale('K', 1e3, 1, 50),
    ...scale(' Lakh', 1e5, 1, 5, 10, 20, 25, 50),
    ...scale(' Crore', 1e7, 1, 5, 10, 50, 100),
  ],
  second: [
    ...scale(' Lakh', 1e5, 5, 10, 50),
    ...scale(' Crore', 1e7, 1, 2, 5, 10, 20, 25, 50, 100, 500, 1000, 10_000, 100_000),
  ],
};

const MILLIONS = scale(' million', 1e6, 1, 5, 10, 25, 50, 100, 500);

const GLOBAL: typeof INDIAN = {
  first: [
    ...scale('', 1, 0),
    ...scale(' thousand', 1e3, 100),
    ...MILLIONS,
    ...scale(' billion', 1e9, 1),
  ],
  second: [...scale(' thousand', 1e3, 100), ...MILLIONS, ...scale(' billion', 1e9, 1, 2, 5, 100)],
};

/** The usual amounts whose digits begin as the typed ones do. */
export const amountChoices = (
  end: keyof RangeValue,
  typed: string,
  tenderMode: TenderMode,
): readonly AmountChoice[] =>
  (isGlobalMode(tenderMode) ? GLOBAL : INDIAN)[end].filter(({ value }) =>
    String(value).startsWith(typed),
  );
