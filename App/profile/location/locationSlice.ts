/*
 * Keeps the state of three separate requests: detecting the current city, searching for places and
 * saving preferred ones. Each has a start action that raises its flag, and a success and a failure
 * action that lower it again. The sagas do the requests and put the outcomes; the reducer only
 * records them. Found names stay here by search text, so that a repeated search can show them
 * without waiting.
 */
import {
  type ActionsOf,
  type Awaited,
  createActions,
  createReducer,
  storeFields,
} from '../../core/store/slices';
import { type TextMap, withValue } from '../../core/textMap';
import type { ChoiceChange } from '../../ui/choices/tickRules';

/**
 * Adds this slice to the type of the whole store, so selectors can read `location` with its type.
 */
declare module '../../core/store/AppState' {
  interface AppState {
    location: LocationState;
  }
}

/** Where the user is, and the places that forms offer. */
interface LocationState {
  /**
   * Shared by all three requests: the last failure stands here. Neither a new start nor a success
   * clears it, only a reset.
   */
  readonly error?: string;
  readonly isFetchingCity: boolean;
  /** The city last detected or picked. */
  readonly currentCity?: string;
  readonly isFetching: boolean;
  /** The names found, by the text that was searched. */
  readonly locationsMap: TextMap<readonly string[]>;
  readonly isSubmitting: boolean;
}

export const INITIAL_STATE: LocationState = {
  isFetchingCity: false,
  isFetching: false,
  locationsMap: {},
  isSubmitting: false,
};

/**
 * `Awaited` lets the action carry callbacks for a caller that waits for the outcome.
 */
interface FetchLocations extends Awaited {
  readonly text: string;
}

interface SaveLocations extends Awaited {
  readonly change: ChoiceChange;
}

const { creators, types } = createActions(
  'location',
  {
    setCurrentCity: (currentCity?: string) => ({ currentCity }),
    fetchCurrentCity: (): Awaited<string> => ({}),
    fetchSuccess: () => ({}),
    fetchFailure: (error: string) => ({ error }),
    fetchLocations: (text: string): FetchLocations => ({ text }),
    // Carries the searched text along with the names, because the reducer files them under it.
    locationSuccess: (text: string, response: readonly string[]) => ({ text, response }),
    locationFailure: (error: string) => ({ error }),
    /** Changes those that the user's alerts are about. */
    saveLocations: (change: ChoiceChange): SaveLocations => ({ change }),
    saveSuccess: () => ({}),
    saveFailure: (error: string) => ({ error }),
    restore: () => ({}),
  },
  // Other slices fetch, save and start anew, too.
  {
    fetchSuccess: 'LOCATION_FETCH_SUCCESS',
    fetchFailure: 'LOCATION_FETCH_FAILURE',
    saveSuccess: 'LOCATION_SAVE_SUCCESS',
    saveFailure: 'LOCATION_SAVE_FAILURE',
    restore: 'LOCATION_RESTORE',
  },
);

export const LocationTypes = types;
type LocationAction = ActionsOf<typeof creators>;
export default creators;

/**
 * The keys are the action types: `saveLocations` becomes `SAVE_LOCATIONS`, while the renamed ones
 * go by the second map above, so `restore` is handled as `LOCATION_RESTORE`.
 */
export const reducer = createReducer<LocationState, LocationAction>(
  INITIAL_STATE,
  {
    SET_CURRENT_CITY: storeFields('currentCity'),
    FETCH_CURRENT_CITY: (state) => ({ ...state, isFetchingCity: true }),
    LOCATION_FETCH_SUCCESS: (state) => ({ ...state, isFetchingCity: false }),
    LOCATION_FETCH_FAILURE: (state, { error }) => ({ ...state, isFetchingCity: false, error }),
    FETCH_LOCATIONS: (state) => ({ ...state, isFetching: true }),
    // Adds to the map instead of replacing it: after searches for "pu" and "pune" both lists are
    // there, each under its own text.
    LOCATION_SUCCESS: (state, { text, response }) => ({
      ...state,
      isFetching: false,
      locationsMap: withValue(state.locationsMap, text, response),
    }),
    LOCATION_FAILURE: (state, { error }) => ({ ...state, isFetching: false, error }),
    SAVE_LOCATIONS: (state) => ({ ...state, isSubmitting: true }),
    LOCATION_SAVE_SUCCESS: (state) => ({ ...state, isSubmitting: false }),
    LOCATION_SAVE_FAILURE: (state, { error }) => ({ ...state, isSubmitting: false, error }),
    // Drops the found names and lowers all flags, even if a request is still under way.
    LOCATION_RESTORE: () => INITIAL_STATE,
  },
  { onSignOut: 'reset' },
);
