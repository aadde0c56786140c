/*
 * Holds whether the rating prompt is open and which event led to it. One action sets both, and
 * signing out resets them.
 */
import { type ActionsOf, createActions, createReducer } from '../../core/store/slices';

declare module '../../core/store/AppState' {
  interface AppState {
    rating: RatingState;
  }
}

interface RatingState {
  readonly ratePopupVisible: boolean;
  /** What made the app ask for a rating; it is sent with the answer. */
  readonly ratingEvent?: string;
}

export const INITIAL_STATE: RatingState = { ratePopupVisible: false, ratingEvent: '' };

const { creators } = createActions('rating', {
  setRatePopupVisibility: (ratePopupVisible: boolean, ratingEvent?: string): RatingState => ({
    ratePopupVisible,
    ratingEvent,
  }),
});

type RatingAction = ActionsOf<typeof creators>;
export default creators;

export const reducer = createReducer<RatingState, RatingAction>(
  INITIAL_STATE,
  {
    // Replaces the whole state. Opening with 'TENDER_VIEWED' and then closing without an event
    // leaves `ratingEvent` undefined, so whoever opens the prompt has to name the event anew.
    SET_RATE_POPUP_VISIBILITY: (_state, { ratePopupVisible, ratingEvent }) => ({
      ratePopupVisible,
      ratingEvent,
    }),
  },
  { onSignOut: 'reset' },
);
