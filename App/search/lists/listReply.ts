import { call, cancelled, put } from 'typed-redux-saga';
import type { ApiResponse } from '../../core/api/reply';
import type { ListKind } from '../../core/Constants';
import { isRecord } from '../../core/textMap';
import { convertFilterObject } from '../filters/filterText';
import { tendersActions } from '../slice/tendersActions';
import type { TenderListReply } from './listEndpoints';
import type { FilterEcho, SearchInfo, ServerPage } from './searchTypes';

export type ListAnswer =
  | { readonly page: ServerPage; readonly echo: FilterEcho }
  | { readonly page?: undefined; readonly error: string };

const isPage = (page?: ServerPage): page is ServerPage =>
  isRecord(page) && (page.content === undefined || Array.isArray(page.content));

/**
 * Reads the answer to a list request. A successful answer without a page, one that was cut off
 * for example, is a failure like any other, and every failure has a text to show.
 */
export const readListReply = (
  { ok, data: body }: ApiResponse<TenderListReply>,
  fallback: string,
): ListAnswer => {
  const { tenderData, filter, sort } = body?.data ?? {};
  return ok && isPage(tenderData)
    ? { page: tenderData, echo: { filter: convertFilterObject(filter), sort } }
    : { error: body?.errorMessage || fallback };
};

type Ask = () => Promise<ApiResponse<TenderListReply>>;

/** What the endpoint refuses to send is a failed answer with its reason. */
const answerTo = async (ask: Ask, fallback: string): Promise<ListAnswer> => {
  let reply: ApiResponse<TenderListReply>;
  try {
    reply = await ask();
  } catch (error) {
    return { error: (error instanceof Error && error.message) || fallback };
  }
  try {
    return readListReply(reply, fallback);
  } catch {
    return { error: fallback };
  }
};

/** Asks for a page of a list. While it does, and no longer, the list shows that it waits. */
export function* askForList(tenderType: ListKind, search: SearchInfo, ask: Ask, fallback: string) {
  yield* put(tendersActions.tendersAsked(tenderType, search));
  try {
    return yield* call(answerTo, ask, fallback);
  } finally {
    if (yield* cancelled()) yield* put(tendersActions.tendersAbandoned(tenderType, search));
  }
}
