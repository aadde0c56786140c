import { nounFor } from '../../core/CommonUtils';
import { LIST_KINDS, type ListKind } from '../../core/listKinds';
import { ownValue } from '../../core/textMap';
import { getAmountString, getCurrency } from '../../tenders/filters/amounts/amountTexts';
import { getFixedDisplayName } from '../../tenders/filters/fixedValues';
import type { ListRecord } from '../../tenders/records/listRecords';
import {
  checkIfDocumentsAvailable,
  getLocationString,
  getSecondaryLocationsCount,
  getSectors,
} from '../../tenders/records/recordHelpers';
import type { TenderMode } from '../../tenders/tenderModes';
import type { IconName } from '../../ui/Icon';
import type { Count } from './CountsLine';

/** What the colour of a value says. */
export type FactTone = 'open' | 'alarming' | 'waiting' | 'unfinished';

/** A date or an amount under its title. */
export interface Fact {
  readonly title: string;
  readonly value: string;
  /** Follows the value, in a quieter tone. */
  readonly aside?: string;
  readonly isTitleUrgent?: boolean;
  readonly tone?: FactTone;
  /** Explains that the value is only an estimate. */
  readonly estimate?: string;
}

/** What a card says, whatever kind of record it shows. */
export interface CardTexts {
  /** The news across the top of the card. */
  readonly strip?: { readonly icon: IconName; readonly text: string; readonly age?: string };
  readonly purchaser: string;
  /** The record has changed since it was published. */
  readonly isUpdated?: boolean;
  readonly chips?: Chips;
  readonly place: string;
  readonly counts?: readonly Count[];
  /** Of which record it is one, where the user has several alike. */
  readonly state?: readonly Fact[];
  readonly facts: readonly Fact[];
  /** May hold markup, with the words that a search found between <mark> and </mark>. */
  readonly description?: string | null;
}

export interface Chips {
  readonly type?: { readonly name: string; readonly icon?: IconName };
  readonly names: readonly string[];
  /** How many more names there are. */
  readonly rest: number;
  /** The names that a tap on that number tells. */
  readonly all?: string;
}

const SHOWN_NAMES = 2;

const TYPE_ICONS: { readonly [type: string]: IconName | undefined } = {
  GOODS: 'GoodsProcurementType',
  WORKS: 'WorksProcurementType',
  SERVICES: 'ServicesProcurementType',
  AUCTION: 'AuctionProcurementType',
};

/** A portal or type that the app doesn't know yet goes by the server's name for it. */
const nameOf = (value: string): string => getFixedDisplayName(value) ?? value;

const namesOf = (record: ListRecord): readonly string[] => {
  const { procurementSource: source } = record;
  const sectors = getSectors(record);
  return source ? [nameOf(source), ...sectors] : sectors;
};

export const chipsOf = (record: ListRecord): Chips => {
  const { typeOfContract: type } = record;
  const names = namesOf(record);
  return {
    ...(type && { type: { name: nameOf(type), icon: ownValue(TYPE_ICONS, type) } }),
    names: names.slice(0, SHOWN_NAMES),
    rest: Math.max(0, names.length - SHOWN_NAMES),
  };
};

/** On a tender's own page a tap tells all the names; on its card a tap opens that page. */
export const tenderPageChips = (record: ListRecord): Chips => ({
  ...chipsOf(record),
  all: namesOf(record).join(', '),
});

/**
 * A result's own page has room for them all. The portal alone has no line there, and codes that the
 * app doesn't know have none either.
 */
export const resultPageChips = (record: ListRecord): Chips => {
  const { typeOfContract, procurementSource } = record;
  const known = {
    ...record,
    typeOfContract: getFixedDisplayName(typeOfContract) && typeOfContract,
    procurementSource: getFixedDisplayName(procurementSource) && procurementSource,
  };
  const { type } = chipsOf(known);
  const names = typeOfContract || getSectors(record).length ? namesOf(known) : [];
  return { type, names, rest: 0 };
};

export const placeOf = (record: ListRecord, tenderMode: TenderMode): string => {
  const others = getSecondaryLocationsCount(record);
  const place = getLocationString(record, tenderMode) || 'NA';
  return others > 0 ? `${place} + ${others}` : place;
};

/** An amount that isn't told may stand in the documents, if there are any. */
export const amountOf = (record: ListRecord, tenderMode: TenderMode): string =>
  getAmountString(
    record.value,
    tenderMode,
    getCurrency(record),
    false,
    checkIfDocumentsAvailable(record) ? undefined : 'NA',
  ) ?? '';

/** Stays in one piece where the line is too short for it. */
export const usdOf = ({ valueInUsd }: ListRecord, tenderMode: TenderMode): string | undefined =>
  valueInUsd
    ? ` (${getAmountString(valueInUsd, tenderMode, 'USD')?.replaceAll(' ', '\u00a0')})`
    : undefined;

/** From some number on nobody counts. */
const cappedCount = (count = 0, most: number): string =>
  count > most ? `${most}+` : String(count);

/** How many others have opened a record and its documents; nothing where nobody has. */
export const visitCounts = (
  { viewCount, documentDownloadCount }: ListRecord,
  downloads: string,
): readonly Count[] =>
  viewCount || documentDownloadCount
    ? [
        {
          icon: 'Star',
          value: cappedCount(viewCount, 1000),
          label: nounFor(viewCount ?? 0, 'View'),
        },
        { icon: 'DownloadIcon', value: cappedCount(documentDownloadCount, 250), label: downloads },
      ]
    : [];

export const ESTIMATED_AMOUNT = 'This is an estimated amount, exact amount may vary.';

/** The label of the line that tells when the user viewed or downloaded a record. */
export const activityLabel = (tenderType?: ListKind): string | undefined =>
  tenderType && LIST_KINDS[tenderType].activityLabel;
