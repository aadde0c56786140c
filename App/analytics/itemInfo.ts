/*
 * Translates a list record into event properties, choosing the shape by tender mode. getItemInfo
 * sends results to getTenderResultInfo and the rest to getTenderInfo, which in turn hands contract
 * modes to getContractInfo. The state defaults to the store's current one at the time of the call
 * and is passed down, so one description draws on a single state. Fields the record lacks may stay
 * undefined; recordEvent loses them on the way through JSON.
 */
import { CONTRACTS_CLASSIFICATION, SCREEN_NAMES } from '../core/Constants';
import { appStore } from '../core/store/processSlots';
import { ownValue, type TextMap } from '../core/textMap';
import type { ListRecord } from '../tenders/records/listRecords';
import {
  getClosingDate,
  getContractDate,
  getLocationString,
  getPurchaserName,
  getSectorString,
} from '../tenders/records/recordHelpers';
import { archivedYearSelector } from '../tenders/slice/tendersSelectors';
import {
  isAnyContractMode,
  isManageContractMode,
  isResultsMode,
  type TenderMode,
} from '../tenders/tenderModes';
import { dateOf, type EventProperties, wholeAmount } from './eventValues';
import { currentVisibleScreenSelector, getScreenName, getSubScreenName } from './screenNames';

/** An amount of 0 says that none was published. */
const publishedAmount = (amount?: number): number | '' => wholeAmount(amount || '');

/**
 * Typed as a map of texts so that a record's classification, which may be missing or unknown, can
 * be looked up by ownValue. 'SERVICES', for example, leads to the label 'service needed'.
 */
const CLASSIFICATIONS: TextMap<{ readonly cleverTapLabel: string }> = CONTRACTS_CLASSIFICATION;

/**
 * Reached through getTenderInfo, which has already established that the mode is a contract mode. A
 * given subScreen such as 'CALLED' outweighs the name worked out from the state; an empty one does
 * not.
 */
const getContractInfo = (
  item: ListRecord,
  mode: TenderMode,
  subScreen: string | undefined,
  state = appStore().getState(),
): EventProperties => {
  const { TENDER_LIST, TENDER_DETAIL } = SCREEN_NAMES;
  // There are just two outcomes: whatever is not a list screen is reported as the detail screen.
  const isList = currentVisibleScreenSelector(state).includes(TENDER_LIST);
  // The screen is put together from mode and page: MANAGE_CONTRACTS on a list gives
  // 'manage-listing', CONTRACTS gives 'listing'. An amount of 0 or none becomes an empty text, and
  // so do the work requirements when no label is found.
  return {
    'Contract id': item.contractId,
    'Contract amount': publishedAmount(item.contractAmount),
    'Company Name': item.contractorName,
    Sector: getSectorString(item),
    Location: getLocationString(item, mode),
    'Opening date': dateOf(item.startDate),
    'Closing date': dateOf(item.endDate),
    Source: 'CV',
    Screen: (isManageContractMode(mode) ? 'manage-' : '') + (isList ? TENDER_LIST : TENDER_DETAIL),
    'Contract classification': item.contractClassification,
    'Sub screen': subScreen || getSubScreenName(archivedYearSelector(state), state),
    'Work Requirements':
      ownValue(CLASSIFICATIONS, item.contractClassification ?? '')?.cleverTapLabel ?? '',
  };
};

/** What an event tells about a tender, or in the contract modes about a contract. */
export const getTenderInfo = (
  item: ListRecord,
  mode: TenderMode = 'ALL_TENDERS',
  subScreen?: string,
  state = appStore().getState(),
): EventProperties =>
  isAnyContractMode(mode)
    ? getContractInfo(item, mode, subScreen, state)
    : {
        'Tender id': isResultsMode(mode) ? item.bidAwardId : item.tenderId,
        'Tender amount': publishedAmount(item.value),
        'Tender emd': publishedAmount(item.emd),
        Authority: getPurchaserName(item),
        Sector: getSectorString(item),
        Location: getLocationString(item, mode),
        'Opening date': dateOf(item.postingDate),
        'Closing date': dateOf(getClosingDate(item)),
        Source: item.source,
        Screen: getScreenName(undefined, state),
        'Sub screen': getSubScreenName(archivedYearSelector(state), state),
      };

/** What an event tells about the result of a tender. */
export const getTenderResultInfo = (
  item: ListRecord,
  state = appStore().getState(),
): EventProperties => ({
  'Award id': item.bidAwardId,
  'Contract amount': publishedAmount(item.contractAmount || item.value),
  'Awarding Authority': getPurchaserName(item),
  Sector: getSectorString(item),
  Location: getLocationString(item, 'TENDERS_RESULTS'),
  'Contract Date': dateOf(getContractDate(item)),
  'Contract Period': item.contractPeriod,
  Screen: getScreenName(undefined, state),
  'Sub screen': getSubScreenName(null, state),
});

/** What an event tells about a row of any list. */
export const getItemInfo = (
  item: ListRecord,
  mode: TenderMode,
  state = appStore().getState(),
): EventProperties =>
  isResultsMode(mode)
    ? getTenderResultInfo(item, state)
    : getTenderInfo(item, mode, undefined, state);
