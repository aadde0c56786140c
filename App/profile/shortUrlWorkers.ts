import { handleRequest } from '../core/api/handleRequest';
import MiscActions from '../core/MiscSlice';
import type { ProfileEndpoints } from './profileEndpoints';

/** Asks for the short form of an address, and keeps it under the long one. */
export function* getShortUrl(
  api: ProfileEndpoints,
  { longUrl }: ReturnType<typeof MiscActions.getShortUrl>,
) {
  yield* handleRequest(
    {},
    {
      ask: () => api.getShortUrl(longUrl),
      read: (shortUrl) => shortUrl ?? '',
      succeeded: (shortUrl) => MiscActions.getShortUrlSuccess(longUrl, shortUrl),
      failed: (message) => MiscActions.getShortUrlFailure(longUrl, message),
      fallback: 'Some error in getShortUrl',
    },
  );
}
