/*
 * Finds out whether a range runs upwards. `validateRange` picks the check by filter key; dates are
 * compared as plain numbers, amounts only after both ends prove readable and are brought to one
 * scale. Equal ends are fine.
 */
import { absoluteAmount, isAmount } from './amounts/amountUnits';
import type { FilterKey, FilterMisc, RangeErrors, RangeValue, Validation } from './filterTypes';

type Units = Pick<FilterMisc, 'firstUnit' | 'secondUnit'>;
type RangeValidator = (value: RangeValue, units?: Units) => Validation;

/**
 * One object shared by all good results, so callers must not change it. Its empty texts replace
 * earlier messages when merged into an entry.
 */
const valid: Validation = { isError: false, errors: { first: '', second: '' } };
const invalid = (errors: RangeErrors): Validation => ({ isError: true, errors });

/**
 * Compares only when both ends are numbers; an open end, being a text, passes.
 */
export const fromToDateErrorHandling = ({ first, second }: RangeValue): Validation =>
  typeof first === 'number' && typeof second === 'number' && first > second
    ? invalid({ first: 'From value must not be greater than to value' })
    : valid;

const NOT_NUMERIC = 'Please enter numeric values only';
const FROM_ABOVE_TO = 'From value must not be greater than To value';

export const fromToAmountErrorHandling: RangeValidator = ({ first, second }, units) => {
  const isUnreadable = (bound: typeof first) => bound !== '' && !isAmount(bound);
  // Comes before any conversion, and reports each unreadable end by itself.
  if (isUnreadable(first) || isUnreadable(second)) {
    return invalid({
      ...(isUnreadable(first) && { first: NOT_NUMERIC }),
      ...(isUnreadable(second) && { second: NOT_NUMERIC }),
    });
  }
  const from = absoluteAmount(first, units?.firstUnit);
  const to = absoluteAmount(second, units?.secondUnit);
  // An open end has no amount, so there is nothing to compare. An amount of zero is still an
  // object and takes part.
  return from && to && from.gt(to)
    ? invalid({ first: FROM_ABOVE_TO, second: FROM_ABOVE_TO })
    : valid;
};

/** The filters whose values can be wrong. */
export const FILTER_ERROR_MAP: { readonly [Key in FilterKey]?: RangeValidator } = {
  CONTRACT_DATE: fromToDateErrorHandling,
  POSTING_DATE: fromToDateErrorHandling,
  START_DATE: fromToDateErrorHandling,
  END_DATE: fromToDateErrorHandling,
  BID_DEADLINE: fromToDateErrorHandling,
  DATE_CREATED: fromToDateErrorHandling,
  DATE_PUBLISHED: fromToDateErrorHandling,
  CONTRACT_VALUE: fromToAmountErrorHandling,
  VALUE: fromToAmountErrorHandling,
  EMD: fromToAmountErrorHandling,
};

/** Checks a filter's new range, an amount range together with its units. */
export const validateRange = (key: FilterKey, value: RangeValue, units?: Units): Validation =>
  FILTER_ERROR_MAP[key]?.(value, units) ?? { isError: false, errors: {} };
