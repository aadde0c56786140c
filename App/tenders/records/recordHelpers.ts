import dayjs from 'dayjs';
import { mapOf, type TextMap } from '../../core/textMap';
import { WORKFLOW_STATUS } from '../../core/workflowStatus';
import { addDays, getEndOfDayTimestamp } from '../filters/dayTimes';
import { isAnyContractMode, isGlobalMode, isResultsMode, type TenderMode } from '../tenderModes';
import type { BidAwardDetail, ContractDetail, TenderDetail } from './detailRecords';
import type { ListRecord } from './listRecords';
import type { RecordLocation } from './recordParts';

type Maybe<T> = T | null | undefined;
type DateValue = Maybe<number | string | Date>;

/** What kind a record is of, and so which fields it has. */
export const isBidAward = (record: Maybe<ListRecord>): record is BidAwardDetail =>
  Boolean(record?.bidAwardId);
export const isContract = (record: Maybe<ListRecord>): record is ContractDetail =>
  Boolean(record?.contractId) && !isBidAward(record);
export const isTender = (record: Maybe<ListRecord>): record is TenderDetail =>
  Boolean(record) && !isBidAward(record) && !isContract(record);

/** The id under which the app keeps everything about a record. */
export const getEffectiveId = (record: Maybe<ListRecord>): string | undefined => {
  switch (record?.tenderEntity || undefined) {
    case undefined:
      return record?.bidAwardId || record?.contractId || record?.tenderId;
    case 'TENDER_LISTING':
    case 'GLOBAL_TENDER':
      return record?.tenderId;
    case 'CONTRACT':
      return record?.contractId;
    default:
      return record?.bidAwardId;
  }
};

/** The id under which an account follows a record, and has viewed it. */
export const getFollowId = (record: Maybe<ListRecord>, mode?: TenderMode): string | undefined => {
  if (isResultsMode(mode)) return record?.bidAwardId;
  return record?.tenderId || (isAnyContractMode(mode) ? record?.contractId : undefined);
};

/** The id that the publishing source gave the record. */
export const getEffectiveSourceId = (record: Maybe<ListRecord>): string | undefined =>
  isBidAward(record) ? record?.sourceBidAwardId : record?.sourceTenderId;

/** A record expires when its last day is over, not at the hour of its deadline. */
export const isExpired = (record: Maybe<ListRecord>, now = Date.now()): boolean => {
  const deadline = getClosingDate(record) ?? record?.contractDate ?? record?.endDate;
  return typeof deadline === 'number' && getEndOfDayTimestamp(deadline) < getEndOfDayTimestamp(now);
};

/** What was called off neither closes soon nor can be bid for, whatever its dates say. */
export const isCancelled = (record: Maybe<ListRecord>): boolean =>
  record?.workflowStatus === WORKFLOW_STATUS.CANCELLED;

export const isExpiringInDays = (
  record: Maybe<ListRecord>,
  days: number,
  now = Date.now(),
): boolean => {
  const deadline = getClosingDate(record) ?? record?.endDate;
  if (typeof deadline !== 'number' || isCancelled(record)) return false;
  const lastDay = getEndOfDayTimestamp(deadline);
  return (
    lastDay >= getEndOfDayTimestamp(now) && lastDay <= getEndOfDayTimestamp(addDays(now, days))
  );
};

export const getClosingDate = (record: Maybe<ListRecord>): number | undefined =>
  record?.bidDeadLine ?? record?.bidDeadline;

export const getContractDate = (record: Maybe<ListRecord>): number | undefined =>
  record?.contractDate;

export const getStateString = (record: Maybe<ListRecord>): string => record?.location?.state || '-';

interface LocationInfo {
  readonly city?: string;
  readonly state?: string;
  readonly country?: string;
}

export const getLocationInfo = (record: Maybe<ListRecord>): LocationInfo => {
  const { district, state, country } = record?.location ?? {};
  return {
    ...(district && { city: district }),
    ...(state && { state }),
    ...(country?.name && { country: country.name }),
  };
};

/** Abroad a place is known by its country, in India by its district and state. */
export const getLocationString = (record: Maybe<ListRecord>, mode?: TenderMode): string => {
  const { district, state, country } = record?.location ?? {};
  return isGlobalMode(mode) ? (country?.name ?? '') : [district, state].filter(Boolean).join(', ');
};

const NONE: readonly never[] = [];

export const getSecondaryLocations = (record: Maybe<ListRecord>): readonly RecordLocation[] =>
  record?.secondaryLocations ?? NONE;

export const getSecondaryLocationsCount = (record: Maybe<ListRecord>): number =>
  getSecondaryLocations(record).length;

export const getCorrigendumString = (record: Maybe<ListRecord>): string =>
  `: ${record?.corrigendumInfo?.title || record?.latestChangedTenderField || ''}`;

const writeDate = (date: DateValue, pattern: string, fallback: string): string => {
  if (date === undefined || date === null || date === '') return fallback;
  const day = dayjs(date);
  return day.isValid() ? day.format(pattern) : fallback;
};

export const getDateString = (date: DateValue, fallback = '-'): string =>
  writeDate(date, 'DD MMM YYYY', fallback);

export const getDateAndTimeString = (date: DateValue): string =>
  writeDate(date, 'DD-MMM-YYYY hh:mm A', '-');

export const getBidAwardContractPeriodString = (record: Maybe<ListRecord>): string => {
  const period = record?.contractPeriod;
  if (typeof period !== 'number' || Number.isNaN(period)) return 'Not Specified';
  return `${period} ${period > 1 ? 'Days' : 'Day'}`;
};

/** Leaves the text between the tags, and a "<" that opens none. */
export const getSafeTextFromHtml = (html: string): string =>
  html.replace(/<(?:!--|[!/]?[a-z])[^<>]*>/gi, '');

export const getUpdatedFiledsMap = (record: Maybe<ListRecord>): TextMap<string> =>
  mapOf((record?.updatedFields ?? NONE).map((name) => [name, name] as const));

export const getPurchaserName = (record: Maybe<ListRecord>): string =>
  record?.purchaserName || record?.purchaser?.purchaserName || '';

/** The same record with its names as the server spells them, as which they go back to it. */
export const asSent = (record: ListRecord): ListRecord =>
  record.namesAsSent ? { ...record, ...record.namesAsSent } : record;

const sectorNamesOf = (record: Maybe<ListRecord>): readonly string[] =>
  record?.sectors?.flatMap(({ sectorName }) => (sectorName ? [sectorName] : [])) ?? NONE;

/** The categories of a contract, to be chosen among the server's and sent to it again. */
export const getSectorNames = (record: Maybe<ListRecord>): readonly string[] =>
  sectorNamesOf(record && asSent(record));

export const getSectors = (record: Maybe<ListRecord>): readonly string[] =>
  record?.sectorNames ?? sectorNamesOf(record);

export const getSectorString = (record: Maybe<ListRecord>, separator = ','): string =>
  getSectors(record).join(separator);

export const getPurchaserEmails = (record: Maybe<ListRecord>): readonly string[] =>
  record?.purchaserEmails?.length
    ? record.purchaserEmails
    : (record?.contactPersonInfoDto?.emails ?? NONE);

export const checkIfDocumentsAvailable = (record: Maybe<ListRecord>): boolean =>
  (record?.documentCount ?? record?.documents?.length ?? 0) > 0;

/** Whether a row shows as read: by the account's own mark, else as the server said. */
export const isViewed = (viewedMark: unknown, rowFlag?: boolean): boolean =>
  viewedMark === undefined || viewedMark === null ? Boolean(rowFlag) : true;
