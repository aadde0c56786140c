import type { ListKind } from '../core/Constants';
import { appStore } from '../core/store/processSlots';
import { offerHelp } from '../support/offerHelp';
import { setArchivedYear } from '../tenders/lists/searchTransformers';
import {
  setCurrentTenderType,
  setTenderModeAndSearchItem,
} from '../tenders/slice/modeTransformers';
import { currentSelectedTenderTypeSelector, isModeChosen } from '../tenders/slice/tendersSelectors';
import TendersActions from '../tenders/slice/tendersSlice';
import type { TendersState } from '../tenders/slice/tendersState';
import {
  isAnyContractMode,
  isIndianTendersMode,
  ownTendersMode,
  type TenderMode,
} from '../tenders/tenderModes';
import { renewOnReturn } from './listFetching';
import { showList } from './showList';

/**
 * The filters go along, and the search, so that it can be looked up in each mode. A list of the
 * preferences stays one, though they are others there, but a saved filter is one of its mode.
 */
export const withMode = (tenders: TendersState, tenderMode: TenderMode): TendersState => {
  if (tenderMode === tenders.tenderMode) return tenders;
  const { isPreference, searchItem } = tenders;
  return setTenderModeAndSearchItem(tenders, { tenderMode, isPreference, searchItem });
};

const switched = (tenders: TendersState, tenderMode: TenderMode, now: number): TendersState => {
  const { namedMode } = tenders;
  const inMode = {
    ...withMode(tenders, tenderMode),
    openedMode: undefined,
    namedMode: tenderMode === tenders.tenderMode ? namedMode : undefined,
  };
  return tenderMode === 'ALL_TENDERS'
    ? setArchivedYear(inMode, { archivedYear: new Date(now).getFullYear() })
    : inMode;
};

/** Shows the list of another tender mode. The mode on screen is fetched anew. */
export const onItemPress = (tenderMode: TenderMode, now = Date.now()): void => {
  const { getState, dispatch } = appStore();
  const { tenders } = getState();
  offerHelp(now);
  if (isAnyContractMode(tenderMode)) {
    dispatch(TendersActions.reFetchAllTendersTypes());
    return;
  }
  const isOnScreen = tenderMode === tenders.tenderMode;
  showList(switched(tenders, tenderMode, now), isOnScreen ? 'anew' : 'ifDue');
};

const ABROAD: { readonly [Mode in TenderMode]?: TenderMode } = {
  ALL_TENDERS: 'GLOBAL_TENDERS',
  TENDERS_RESULTS: 'GLOBAL_TENDERS_RESULTS',
};

/**
 * Goes to the tenders of the user's country: to users abroad only global modes are shown. A mode
 * that the user has chosen stays, or gives way to its like; one that was named with its list stays.
 */
export const showModeOfCountry = (isIndianUser: boolean): void => {
  const { tenders } = appStore().getState();
  const { tenderMode, namedMode } = tenders;
  const isChosen = isModeChosen(tenders);
  const kept =
    isIndianUser || tenderMode === namedMode ? tenderMode : (ABROAD[tenderMode] ?? tenderMode);
  const mode = isChosen ? kept : ownTendersMode(isIndianUser);
  if (mode !== tenderMode) {
    showList({ ...withMode(tenders, mode), openedMode: isChosen ? undefined : mode });
  } else renewOnReturn();
};

/** Asks for the list that the app opens with, before there is anything to show it. */
export const openFirstList = (): void => {
  const { login, tenders } = appStore().getState();
  if (!login.isIndianUser && isIndianTendersMode(tenders.tenderMode)) showModeOfCountry(false);
  else renewOnReturn();
};

/** Shows another list of the mode on screen. The list on screen is fetched anew. */
export const showKind = (visibleTenderType: ListKind, now = Date.now()): void => {
  const { tenders } = appStore().getState();
  offerHelp(now);
  const isOnScreen = currentSelectedTenderTypeSelector(tenders) === visibleTenderType;
  showList(setCurrentTenderType(tenders, { visibleTenderType }), isOnScreen ? 'anew' : 'ifDue');
};
