import { put } from 'typed-redux-saga';
import { apiCall } from '../../core/api/apiCall';
import MiscActions from '../../core/MiscSlice';
import type { SearchEndpoints } from '../../search/searchEndpoints';

/** Loads what most tenders have in common, for the steps that capture keywords and filters. */
export function* fetchPopular(
  api: SearchEndpoints,
  { apiKey, filterType }: ReturnType<typeof MiscActions.fetchPopular>,
) {
  yield* put(MiscActions.setIsFetchingPopularEntries(true));
  const reply = yield* apiCall(api.getPopular, apiKey);
  const content = reply.data?.data?.content;
  if (!reply.ok || !reply.data?.success || !content) {
    yield* put(MiscActions.setIsFetchingPopularEntries(false));
    return;
  }
  yield* put(MiscActions.setPopular(content, false));
  if (filterType) yield* put(MiscActions.setPopularFilterEntries(content, filterType, false));
}
