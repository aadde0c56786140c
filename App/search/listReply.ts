import type { ApiResponse } from '../core/api/reply';
import { isRecord } from '../core/records';
import { convertFilterObject } from './filterText';
import type { TenderListReply } from './listEndpoints';
import type { FilterEcho, ServerPage } from './searchTypes';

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

/** Asks for a list. What the endpoint refuses to send is a failed answer with its reason. */
export const askForList = async (
  ask: () => Promise<ApiResponse<TenderListReply>>,
  fallback: string,
): Promise<ListAnswer> => {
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
