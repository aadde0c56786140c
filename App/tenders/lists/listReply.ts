import { call, cancelled, put } from 'typed-redux-saga';
import type { ApiResponse } from '../../core/api/reply';
import type { ListKind } from '../../core/Constants';
import type { Shaped } from '../../core/shapes';
import { echoedFilters } from '../filters/chips/echoedFilters';
import { correctMarks } from '../items/accountMarks';
import { tendersActions } from '../slice/tendersActions';
import type { tenderListReply } from './pageShapes';
import type { FilterEcho, SearchInfo, ServerPage } from './searchTypes';
import { tenderSearchRequest } from './tenderSearchRequest';

type ListAnswer =
  | { readonly page: ServerPage; readonly echo: FilterEcho }
  | { readonly page?: undefined; readonly error: string };

type Reply = ApiResponse<Shaped<typeof tenderListReply>>;

/**
 * Reads the answer to a list request. A successful answer without a page, one that was cut off
 * for example, is a failure like any other, and every failure has a text to show.
 */
const readListReply = (
  { ok, data: body }: Reply,
  search: SearchInfo,
  fallback: string,
): ListAnswer => {
  const { tenderData, filter, sort } = body?.data ?? {};
  return ok && tenderData
    ? {
        page: tenderData,
        echo: { filter: echoedFilters(filter, tenderSearchRequest(search).filter), sort },
      }
    : { error: body?.errorMessage || fallback };
};

type Ask = () => Promise<Reply>;

/** What the endpoint refuses to send is a failed answer with its reason. */
const answerTo = async (ask: Ask, search: SearchInfo, fallback: string): Promise<ListAnswer> => {
  try {
    return readListReply(await ask(), search, fallback);
  } catch (error) {
    return { error: (error instanceof Error && error.message) || fallback };
  }
};

/** Asks for a page of a list. While it does, and no longer, the list shows that it waits. */
export function* askForList(tenderType: ListKind, search: SearchInfo, ask: Ask, fallback: string) {
  const askedAt = Date.now();
  yield* put(tendersActions.tendersAsked(tenderType, search));
  try {
    const answer = yield* call(answerTo, ask, search, fallback);
    const { tenderMode = 'ALL_TENDERS' } = search;
    yield* correctMarks(answer.page?.content ?? [], tenderMode, askedAt);
    return answer;
  } finally {
    if (yield* cancelled()) yield* put(tendersActions.tendersAbandoned(tenderType, search));
  }
}
