import dayjs from 'dayjs';
import type { FilterKey } from '../../App/tenders/filters/filterTypes';
import type { ContractDetail } from '../../App/tenders/records/detailRecords';
import type { ListRecord } from '../../App/tenders/records/listRecords';
import type { TenderEntityKey } from '../../App/tenders/tenderModes';
import type { StoredDocument } from '../documents/storedDocument';

/** A contract as its owner wrote it. */
export interface WrittenContract {
  readonly detail: ContractDetail;
  readonly documents: readonly StoredDocument[];
}

/** The names under which one record is found by the list filters. */
export type Facets = { readonly [K in FilterKey]?: readonly string[] };

/** The dates and amounts by which one record is found and sorted. */
export type Measures = {
  readonly [K in FilterKey | 'RELEVANCE' | 'RESPONSE_COUNT']?: number;
};

/** How much a record's page holds, where that isn't left to chance. */
export interface Sizes {
  readonly boqItems?: number;
  readonly changes?: number;
  readonly documents?: number;
  readonly packaged?: number;
  readonly bidders?: number;
  /** How often the lookup of the tender's result answers that it is still looking. */
  readonly polls?: number;
}

/** A record as lists send it, with what search needs to know about it. */
export interface Entry<R extends ListRecord = ListRecord> {
  readonly id: string;
  readonly entity: TenderEntityKey;
  readonly record: R;
  /** Everyone may see it; drafts and the like belong to their owner. */
  readonly published: boolean;
  /** After that day it belongs to the archive. */
  readonly closes: number;
  /** Lower case: what the row shows, everything that can be searched, and the bill of quantities. */
  readonly title: string;
  readonly text: string;
  readonly items: string;
  readonly facets: Facets;
  readonly measures: Measures;
  readonly sizes?: Sizes;
  /** Its page tells no more than its row. */
  readonly isBare?: boolean;
  /** What its page holds where that was written by a user, not made up. */
  readonly written?: WrittenContract;
}

/** Web pages of tenders go by an id of their own. */
export const pageIdOf = (tenderId: string): string => `7${tenderId}`;

const DAY = 24 * 60 * 60 * 1000;

export const startOfDay = (time: number): number => new Date(time).setHours(0, 0, 0, 0);

/** An office hour of the day so many days after the given one. */
export const officeHour = (time: number, days: number, hour: number): number =>
  startOfDay(time + days * DAY) + hour * 60 * 60 * 1000;

export const daysBetween = (from: number, to: number): number => (to - from) / DAY;

/** The names that a record has; it may lack any of them. */
export const listOf = (...names: readonly (string | undefined)[]): readonly string[] =>
  names.filter((name): name is string => name !== undefined);

/** A date as notices write it, such as "05 Mar 2026". */
export const writeDate = (time: number): string => dayjs(time).format('DD MMM YYYY');
