import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch, useStore } from 'react-redux';
import LoginActions from '../accounts/loginSlice';
import { getAccountId, getIsLoggedIn } from '../accounts/sessionSelectors';
import type { AppState } from '../core/store/AppState';
import { afterInteractions } from '../platform/input/afterInteractions';
import { isIndianTendersMode } from '../search/tenderModes';
import { FOOT_BAR_HEIGHT } from '../ui/FootBar';
import { SHEET_HEADER_HEIGHT } from '../ui/sheets/SheetHeader';
import { TenderListCues } from '../ui/sheets/TenderListCues';
import { FILTER_ROW_HEIGHT } from './FilterAccordion';

const areDue = (state: AppState): boolean =>
  getIsLoggedIn(state) &&
  isIndianTendersMode(state.tenders.tenderMode) &&
  getAccountId(state) !== state.login.moreFilterCueViewer;

/** Explains the filters to an account that sees them for the first time. */
export const FilterCues = () => {
  const dispatch = useDispatch();
  const { getState } = useStore<AppState>();
  const { height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const [isShown, setIsShown] = useState(false);
  useEffect(
    () =>
      // They lie over the sheet, which has to stand first.
      afterInteractions(() => setIsShown(areDue(getState()))),
    [getState],
  );
  if (!isShown) return null;
  const end = () => {
    dispatch(LoginActions.setCopilotStatusFilter(getAccountId(getState()) ?? ''));
    setIsShown(false);
  };
  return (
    <TenderListCues
      firstStepMessage="Use filters like Keyword, Category, Authority, State, City, Tender Amount, EMD to find tenders relevant for your business."
      firstStepTopOffest={top + SHEET_HEADER_HEIGHT}
      firstStepWidth={2 * FILTER_ROW_HEIGHT}
      secondStepMessage="You can go back to Listing page by Clicking Here."
      secondStepOffest={height - bottom - FOOT_BAR_HEIGHT}
      secondStepWidth={FOOT_BAR_HEIGHT}
      setCues={end}
    />
  );
};
