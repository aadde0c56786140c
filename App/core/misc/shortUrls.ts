/*
 * Tracks the shortening of many addresses at once, each under its own long address, so that
 * requests do not disturb one another. A request marks its address as busy, and either answer goes
 * through one helper that settles all three maps.
 */
import { type ActionsOf, createActions, createReducer } from '../slices';
import { type TextMap, withValue } from '../textMap';

/** All by long address. */
export interface ShortUrlsState {
  /** The empty text after a failure. */
  readonly shortUrls: TextMap<string>;
  readonly shortUrlError: TextMap<string>;
  readonly isShortningUrl: TextMap<boolean>;
}

export const INITIAL_STATE: ShortUrlsState = {
  shortUrls: {},
  shortUrlError: {},
  isShortningUrl: {},
};

export const { creators, types } = createActions('misc', {
  getShortUrl: (longUrl: string) => ({ longUrl }),
  getShortUrlSuccess: (longUrl: string, shortUrl: string) => ({ longUrl, shortUrl }),
  getShortUrlFailure: (longUrl: string, shortUrlError: string) => ({ longUrl, shortUrlError }),
});

/**
 * Writes all three maps together so they cannot disagree. For a failure "timeout" on address A,
 * the short address becomes empty, the error "timeout" and the busy flag false. The state is not
 * spread, so a new field must be added here too.
 */
const answered = (
  state: ShortUrlsState,
  longUrl: string,
  shortUrl: string,
  error: string,
): ShortUrlsState => ({
  shortUrls: withValue(state.shortUrls, longUrl, shortUrl),
  shortUrlError: withValue(state.shortUrlError, longUrl, error),
  isShortningUrl: withValue(state.isShortningUrl, longUrl, false),
});

export const reducer = createReducer<ShortUrlsState, ActionsOf<typeof creators>>(
  INITIAL_STATE,
  {
    // Clears the old error but keeps a short address found earlier, which stays usable during a
    // repeat request.
    GET_SHORT_URL: (state, { longUrl }) => ({
      ...state,
      shortUrlError: withValue(state.shortUrlError, longUrl, ''),
      isShortningUrl: withValue(state.isShortningUrl, longUrl, true),
    }),
    GET_SHORT_URL_SUCCESS: (state, { longUrl, shortUrl }) => answered(state, longUrl, shortUrl, ''),
    GET_SHORT_URL_FAILURE: (state, { longUrl, shortUrlError }) =>
      answered(state, longUrl, '', shortUrlError),
  },
  { onSignOut: 'keep' },
);
