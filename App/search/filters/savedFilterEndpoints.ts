/*
 * Gives the requests that read, save, rename, reset and delete saved filters, bound to the client
 * that is passed in. It keeps no state: each call turns its mode into the entity key of the server
 * and names a filter by that key and its name. Saving has two paths, one for tenders and one for
 * results, and a flag in the query carries the filter over to the other kind.
 */
import type { DefaultFilter } from '../../accounts/accountTypes';
import { address } from '../../core/api/address';
import type { ApiClient } from '../../core/api/client';
import { DEFAULT_SORT } from '../lists/defaultSearch';
import { apiKeyOf, isResultsMode, type TenderMode } from '../tenderModes';
import type { FilterDescriptor } from './filterTypes';
import type { SavedFilters } from './savedFilter';

export const savedFilterEndpoints = (client: ApiClient) => ({
  /** The filters that the server offers in a mode. */
  getFilters: (mode: TenderMode) =>
    client.get<readonly FilterDescriptor[]>(
      address`/api/filter/v3/tender-listing?tenderEntity=${apiKeyOf(mode)}`,
    ),

  // The reply holds the filters in a map and the default one as a text beside it;
  // `getDefaultFilter` asks for that filter on its own.
  getSavedFilters: (mode: TenderMode) =>
    client.get<SavedFilters>(address`/api/filters?tenderEntity=${apiKeyOf(mode)}`),

  getDefaultFilter: (mode: TenderMode) =>
    client.get<DefaultFilter>(address`/api/filters/filter?tenderEntity=${apiKeyOf(mode)}`),

  /** With `forOtherKind` a tender filter is saved for results too, or a result filter for tenders. */
  saveFilter: (
    mode: TenderMode,
    filterName: string,
    filter: object,
    forOtherKind: boolean,
    newFilterName?: string,
  ) => {
    // The pieces are built with `address` one by one and joined in a plain template, so a finished
    // piece doesn't pass through the tag again.
    const target = address`tenderEntity=${apiKeyOf(mode)}&filterName=${filterName}`;
    // A missing or empty new name sends no parameter at all.
    const rename = newFilterName ? address`&newFilterName=${newFilterName}` : '';
    if (!isResultsMode(mode)) {
      // For tenders the flag is sent either way, as true or false.
      const other = address`&isResultPreference=${forOtherKind}`;
      return client.post<unknown>(`/api/filters/tender-listing?${target}${other}${rename}`, filter);
    }
    // For results the flag is sent only when it is true; otherwise the parameter is absent.
    const other = forOtherKind ? '&isTenderPreference=true' : '';
    return client.post<unknown>(`/api/filters/bidawards?${target}${other}${rename}`, filter);
  },

  editSavedFilter: (mode: TenderMode, oldFilterName: string, newFilterName: string) =>
    client.put<unknown>(
      address`/api/filters/rename?oldFilterName=${oldFilterName}&newFilterName=${newFilterName}&tenderEntity=${apiKeyOf(mode)}`,
    ),

  deleteSavedFilter: (mode: TenderMode, filterName: string) =>
    client.delete<unknown>(
      address`/api/filters?filterName=${filterName}&tenderEntity=${apiKeyOf(mode)}`,
    ),

  resetSavedFilter: (mode: TenderMode, filterName: string) =>
    client.put<unknown>(
      address`/api/filters/reset-filter?filterName=${filterName}&tenderEntity=${apiKeyOf(mode)}`,
    ),

  /** Saves captured keywords as a standing filter of tenders and results alike. */
  saveKeywords: (
    filter: DefaultFilter & { readonly filterName: string },
    mode: TenderMode,
    forResults: boolean,
  ) => {
    const target = address`tenderEntity=${apiKeyOf(mode)}&filterName=${filter.filterName}`;
    // Both conditions are needed: keywords meant for results but saved in a tender mode still take
    // the tender path. On the results path `sort` stands after the spread, so the default order
    // replaces one in the filter.
    return forResults && isResultsMode(mode)
      ? client.post<SavedFilters>(`/api/filters/bidawards?${target}&isTenderPreference=true`, {
          ...filter,
          sort: DEFAULT_SORT,
        })
      : client.post<SavedFilters>(
          `/api/filters/tender-listing?${target}&isResultPreference=true`,
          filter,
        );
  },
});
