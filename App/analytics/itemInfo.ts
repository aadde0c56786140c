import { CONTRACTS_CLASSIFICATION, SCREEN_NAMES } from '../core/Constants';
import { currentVisibleScreenSelector } from '../core/MiscSlice';
import { type AppState, appStore } from '../core/processSlots';
import { ownValue } from '../core/records';
import {
  getClosingDate,
  getContractDate,
  getLocationInfo,
  getPurchaserName,
  getSectorString,
} from '../search/recordHelpers';
import type { ListRecord } from '../search/records';
import {
  isAnyContractMode,
  isGlobalMode,
  isManageContractMode,
  isResultsMode,
  type TenderMode,
} from '../search/tenderModes';
import type { EventProperties } from './recordEvent';
import { getScreenName, getSubScreenName } from './screenNames';

const placeOf = (record: ListRecord, mode: TenderMode): string => {
  const { city, state, country = '' } = getLocationInfo(record);
  return isGlobalMode(mode) ? country : [city, state].filter(Boolean).join(', ');
};

const contractInfo = (
  contract: ListRecord,
  mode: TenderMode,
  subScreen: string,
  state: AppState,
): EventProperties => {
  const { contractClassification = '' } = contract;
  const screen = currentVisibleScreenSelector(state).includes(SCREEN_NAMES.TENDER_LIST)
    ? SCREEN_NAMES.TENDER_LIST
    : SCREEN_NAMES.TENDER_DETAIL;
  return {
    'Contract id': contract.contractId,
    'Contract amount': contract.contractAmount ?? '',
    'Company Name': contract.contractorName,
    Sector: getSectorString(contract),
    Location: placeOf(contract, mode),
    'Opening date': contract.startDate ?? '',
    'Closing date': contract.endDate ?? '',
    Source: 'CV',
    Screen: isManageContractMode(mode) ? `manage-${screen}` : screen,
    'Contract classification': contractClassification,
    'Sub screen': subScreen,
    'Work Requirements':
      ownValue<{ readonly cleverTapLabel: string }>(
        CONTRACTS_CLASSIFICATION,
        contractClassification,
      )?.cleverTapLabel ?? '',
  };
};

/** What an event tells about a tender, or about a contract in the modes of contracts. */
export const getTenderInfo = (
  item: ListRecord,
  mode: TenderMode = 'ALL_TENDERS',
  subScreen?: string,
  state = appStore().getState(),
): EventProperties => {
  const shownList = getSubScreenName(state, state.tenders.archivedYear);
  if (isAnyContractMode(mode)) {
    return contractInfo(item, mode, subScreen || shownList, state);
  }
  return {
    'Tender id': isResultsMode(mode) ? item.bidAwardId : item.tenderId,
    'Tender amount': item.value ?? '',
    'Tender emd': item.emd ?? '',
    Authority: getPurchaserName(item),
    Sector: getSectorString(item),
    Location: placeOf(item, mode),
    'Opening date': item.postingDate ?? '',
    'Closing date': getClosingDate(item) ?? '',
    Source: item.source,
    Screen: getScreenName(state),
    'Sub screen': shownList,
  };
};

export const getTenderResultInfo = (
  item: ListRecord,
  state = appStore().getState(),
): EventProperties => ({
  'Award id': item.bidAwardId,
  'Contract amount': item.contractAmount || item.value || '',
  'Awarding Authority': getPurchaserName(item),
  Sector: getSectorString(item),
  Location: placeOf(item, 'TENDERS_RESULTS'),
  'Contract Date': getContractDate(item) ?? '',
  'Contract Period': item.contractPeriod,
  Screen: getScreenName(state),
  'Sub screen': getSubScreenName(state),
});

export const getItemInfo = (item: ListRecord, mode: TenderMode): EventProperties =>
  isResultsMode(mode) ? getTenderResultInfo(item) : getTenderInfo(item, mode);
