import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch, useStore } from 'react-redux';
import LoginActions from '../accounts/loginSlice';
import { getAccountId, getIsLoggedIn } from '../accounts/session/sessionSelectors';
import type { AppState } from '../core/store/AppState';
import { afterInteractions } from '../platform/input/afterInteractions';
import { columnWidths } from '../Themes/columns';
import { isIndianTendersMode } from '../tenders/tenderModes';
import { FOOT_BAR_HEIGHT } from '../ui/FootBar';
import { SHEET_HEADER_HEIGHT } from '../ui/sheets/SheetHeader';
import { TenderListCues } from '../ui/sheets/TenderListCues';
import { FILTER_ROW_HEIGHT } from './FilterAccordion';

const areDue = (state: AppState): boolean =>
  getIsLoggedIn(state) &&
  isIndianTendersMode(state.tenders.tenderMode) &&
  getAccountId(state) !== state.login.moreFilterCueViewer;

/** How many of the filters that the first tip names stand at the top of the list. */
const NAMED_ROWS = 6;

/** What the tip takes below them. */
const BUBBLE_ROOM = 180;

/** Explains the filters to an account that sees them for the first time. */
export const FilterCues = () => {
  const dispatch = useDispatch();
  const { getState } = useStore<AppState>();
  const window = useWindowDimensions();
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
  const width = Math.min(window.width, columnWidths.list);
  const left = (window.width - width) / 2;
  const rowsTop = top + SHEET_HEADER_HEIGHT;
  const roomForRows = window.height - rowsTop - bottom - BUBBLE_ROOM;
  const rows = Math.max(1, Math.min(NAMED_ROWS, Math.floor(roomForRows / FILTER_ROW_HEIGHT)));
  return (
    <TenderListCues
      firstStepMessage="Use filters like Keyword, Category, Authority, State, City, Tender Amount, EMD to find tenders relevant for your business."
      firstStepTopOffest={rowsTop}
      firstStepWidth={rows * FILTER_ROW_HEIGHT}
      firstStepX={left + 50}
      secondStepMessage="You can go back to Listing page by Clicking Here."
      secondStepOffest={window.height - bottom - FOOT_BAR_HEIGHT}
      secondStepWidth={FOOT_BAR_HEIGHT}
      // The way back is the second of the two buttons there.
      secondStepX={left + 0.75 * width}
      setCues={end}
    />
  );
};
