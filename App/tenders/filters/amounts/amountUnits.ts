import Decimal from 'decimal.js-light';
import { mapOf, ownValue, type TextMap } from '../../../core/textMap';
import { isGlobalMode, type TenderMode } from '../../tenderModes';
import type { Bound } from '../filterTypes';

export const ONE = 1;
export const ONE_THOUSAND = 1_000;
export const ONE_LAKH = 100_000;
export const ONE_CRORE = 10_000_000;
export const ONE_MILLION = 1_000_000;
export const ONE_BILLION = 1_000_000_000;
export const ONE_TRILLION = 1_000_000_000_000;

export interface AmountUnit {
  readonly key: string;
  /** The name under which a filter keeps the unit. */
  readonly title: string;
  /** What follows a number in a text; may be empty. */
  readonly suffix: string;
  readonly divisor: number;
}

export const UNITS = {
  NO_UNIT: { key: 'NO_UNIT', title: 'NoUnit', suffix: '', divisor: ONE },
  THOUSAND: { key: 'THOUSAND', title: 'Thousand', suffix: 'K', divisor: ONE_THOUSAND },
  LAKH: { key: 'LAKH', title: 'Lac', suffix: 'Lac', divisor: ONE_LAKH },
  CRORE: { key: 'CRORE', title: 'Crore', suffix: 'Cr', divisor: ONE_CRORE },
  MILLION: { key: 'MILLION', title: 'Million', suffix: 'Mn', divisor: ONE_MILLION },
  BILLION: { key: 'BILLION', title: 'Billion', suffix: 'Bn', divisor: ONE_BILLION },
  TRILLION: { key: 'TRILLION', title: 'Trillion', suffix: 'Tn', divisor: ONE_TRILLION },
} as const satisfies TextMap<AmountUnit>;

/** Stands for an amount that is shown without a unit. */
const PLAIN_UNIT: AmountUnit = { key: 'ONE', title: '', suffix: '', divisor: ONE };

const INDIAN_UNITS: readonly AmountUnit[] = [UNITS.CRORE, UNITS.LAKH, UNITS.THOUSAND];
const GLOBAL_UNITS: readonly AmountUnit[] = [
  UNITS.TRILLION,
  UNITS.BILLION,
  UNITS.MILLION,
  UNITS.THOUSAND,
];

export const UNIT_TITLE_AND_DIVISOR_MAP: TextMap<number> = mapOf(
  [...Object.values(UNITS), PLAIN_UNIT].map(({ title, divisor }) => [title, divisor] as const),
);

export const getDivisor = (title: string): number =>
  ownValue(UNIT_TITLE_AND_DIVISOR_MAP, title) ?? ONE;

/** The amount as an exact decimal; nothing when it is empty or doesn't read as a number. */
const readDecimal = (amount: Bound): Decimal | undefined => {
  const number = String(amount).trim() === '' ? Number.NaN : Number(amount);
  return Number.isFinite(number) ? new Decimal(number) : undefined;
};

export const isAmount = (amount: Bound): boolean => readDecimal(amount) !== undefined;

/**
 * The whole amount that a number in a unit stands for, without binary noise: 1.1 Lac is 110000.
 * Nothing when the number doesn't read as one or no unit has the title.
 */
export const absoluteAmount = (amount: Bound, unitTitle = ''): Decimal | undefined => {
  const divisor = ownValue(UNIT_TITLE_AND_DIVISOR_MAP, unitTitle);
  return divisor === undefined ? undefined : readDecimal(amount)?.times(divisor);
};

const unitOf = (amount: Decimal, mode?: TenderMode): AmountUnit => {
  const isGlobal = isGlobalMode(mode);
  if (amount.isZero() && !isGlobal) return UNITS.THOUSAND;
  const units = isGlobal ? GLOBAL_UNITS : INDIAN_UNITS;
  return units.find(({ divisor }) => amount.gte(divisor)) ?? PLAIN_UNIT;
};

interface AmountToScale {
  readonly amount?: Bound | null;
  /** How many decimals are kept; the rest is cut off, never rounded. */
  readonly scale?: number;
  readonly tenderMode?: TenderMode;
  /** False keeps every decimal, for amounts that are sent on and not only shown. */
  readonly isScaleDown?: boolean;
}

export interface ScaledAmount {
  readonly number: number | '';
  readonly unit: AmountUnit;
}

/** Chooses the unit of a whole amount and scales the amount into it. */
export const getUnitAndNumberMap = ({
  amount,
  scale = 2,
  tenderMode,
  isScaleDown = true,
}: AmountToScale): ScaledAmount => {
  if (amount === undefined || amount === null || amount === '') {
    return { number: '', unit: UNITS.NO_UNIT };
  }
  const exact = readDecimal(amount);
  if (!exact) throw new Error('Should be a valid number');
  const unit = unitOf(exact, tenderMode);
  const scaled = exact.div(unit.divisor);
  return {
    number: (isScaleDown ? scaled.toDecimalPlaces(scale, Decimal.ROUND_DOWN) : scaled).toNumber(),
    unit,
  };
};

/** Money is shown in its own currency; rupees by their sign where tenders are Indian. */
export const currencySign = (tenderMode?: TenderMode, currency?: string | null): string => {
  if (isGlobalMode(tenderMode)) return currency || 'USD';
  return !currency || currency === 'INR' ? '₹' : currency;
};

/** For example "₹ 1.56 Cr" or "USD 2.5 Bn". */
export const convertToUnit = ({
  currency,
  ...amount
}: Omit<AmountToScale, 'isScaleDown'> & { readonly currency?: string | null }): string => {
  const { number, unit } = getUnitAndNumberMap(amount);
  const text = `${currencySign(amount.tenderMode, currency)} ${number}`;
  return unit.suffix ? `${text} ${unit.suffix}` : text;
};

export const removeDigitsAfterTwoDecimal = (number: number): number =>
  readDecimal(number)?.toDecimalPlaces(2, Decimal.ROUND_HALF_UP).toNumber() ?? number;

/** Indian digit grouping, in every currency: 12,34,567.89. What is no number stays as it is. */
export const format = (amount: Bound): string => {
  const rounded = readDecimal(amount)?.toDecimalPlaces(2, Decimal.ROUND_HALF_UP);
  if (!rounded) return String(amount);
  const [whole = '', decimals] = rounded.toFixed().split('.');
  const grouped = whole.replace(/\d(?=(?:\d\d)+\d$)/g, '$&,');
  return decimals ? `${grouped}.${decimals}` : grouped;
};

export const numberWithCommas = (amount?: Bound | null): string | null | undefined =>
  amount === undefined || amount === null || amount === '' ? amount : format(amount);
