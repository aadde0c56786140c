import { type RefObject, useEffect, useState } from 'react';
import { useWindowDimensions, type View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import LoginActions from '../accounts/loginSlice';
import { getAccountId, getIsLoggedIn } from '../accounts/session/sessionSelectors';
import type { AppState } from '../core/store/AppState';
import { afterInteractions } from '../platform/input/afterInteractions';
import { isIndianTendersMode } from '../tenders/tenderModes';
import { TenderListCues } from '../ui/sheets/TenderListCues';
import { FILTER_ROW_HEIGHT } from './FilterAccordion';

const areDue = (state: AppState): boolean =>
  getIsLoggedIn(state) &&
  isIndianTendersMode(state.tenders.tenderMode) &&
  getAccountId(state) !== state.login.moreFilterCueViewer;

/** How many of the filters that the first tip names stand at the top of the list. */
const NAMED_ROWS = 6;

interface Place {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

interface Props {
  /** What holds the rows; the way back stands below it. */
  readonly list: RefObject<View | null>;
}

/** Explains the filters to an account that sees them for the first time. */
export const FilterCues = ({ list }: Props) => {
  const dispatch = useDispatch();
  const { getState } = useStore<AppState>();
  const window = useWindowDimensions();
  const [place, setPlace] = useState<Place>();
  useEffect(
    () =>
      // They lie over the sheet, which has to stand first.
      afterInteractions(() => {
        if (!areDue(getState())) return;
        list.current?.measureInWindow((x, y, width, height) => setPlace({ x, y, width, height }));
      }),
    [getState, list],
  );
  if (!place) return null;
  const end = () => {
    dispatch(LoginActions.setCopilotStatusFilter(getAccountId(getState()) ?? ''));
    setPlace(undefined);
  };
  const foot = place.y + place.height;
  return (
    <TenderListCues
      firstStepMessage="Use filters like Keyword, Category, Authority, State, City, Tender Amount, EMD to find tenders relevant for your business."
      firstStepTopOffest={place.y}
      firstStepWidth={NAMED_ROWS * FILTER_ROW_HEIGHT}
      firstStepX={place.x + 50}
      secondStepMessage="You can go back to Listing page by Clicking Here."
      secondStepOffest={foot}
      secondStepWidth={window.height - foot}
      // The way back is the second of the two buttons there.
      secondStepX={place.x + 0.75 * place.width}
      setCues={end}
    />
  );
};
