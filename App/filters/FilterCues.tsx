import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import LoginActions from '../accounts/loginSlice';
import { getAccountId, getIsLoggedIn } from '../accounts/sessionSelectors';
import type { AppState } from '../core/AppState';
import { isIos } from '../platform/deviceInfo';
import { isIndianTendersMode } from '../search/tenderModes';
import { TenderListCues } from '../ui/TenderListCues';

const areDue = (state: AppState): boolean =>
  getIsLoggedIn(state) &&
  isIndianTendersMode(state.tenders.tenderMode) &&
  getAccountId(state) !== state.login.moreFilterCueViewer;

/** Explains the filters to an account that sees them for the first time. */
export const FilterCues = () => {
  const dispatch = useDispatch();
  const { getState } = useStore<AppState>();
  const { height } = useWindowDimensions();
  const [isShown, setIsShown] = useState(() => areDue(getState()));
  if (!isShown) return null;
  const end = () => {
    dispatch(LoginActions.setCopilotStatusFilter(getAccountId(getState()) ?? ''));
    setIsShown(false);
  };
  return (
    <TenderListCues
      firstStepMessage="Use filters like Keyword, Category, Authority, State, City, Tender Amount, EMD to find tenders relevant for your business."
      firstStepTopOffest={height * (isIos() ? 0.18 : 0.16)}
      firstStepWidth={70}
      secondStepMessage="You can go back to Listing page by Clicking Here."
      secondStepOffest={height * 0.93}
      secondStepWidth={60}
      setCues={end}
    />
  );
};
