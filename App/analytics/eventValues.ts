import { absoluteAmount } from '../tenders/filters/amounts/amountUnits';
import type { Bound } from '../tenders/filters/filterTypes';

export type EventValue = string | number | boolean | Date | null | undefined;
export type EventProperties = { readonly [name: string]: EventValue };

/** An amount as events carry it: whole, or the empty text where there is none. */
export const wholeAmount = (amount: Bound = '', unitTitle = ''): number | '' =>
  absoluteAmount(amount, unitTitle)?.toDecimalPlaces(0).toNumber() ?? '';

/** A day as events carry it, from epoch milliseconds or a date text; a schema turns it into a text. */
export const dateOf = (value?: Bound): Date | '' => (value ? new Date(Number(value) || value) : '');
