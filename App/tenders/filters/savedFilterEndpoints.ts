/*
 * Builds the requests that read and change the filters of a mode, and passes each reply through a
 * shape before a caller gets it. A call sends one request through the given client and keeps
 * nothing here. The reads of saved and default filters ask for fresh data, while the filters on
 * offer are fetched without that option. Saving goes to one of two addresses, for tenders or for
 * bid awards, and each has its own flag for sharing with the other kind.
 */
import { type DefaultFilter, defaultFilter } from '../../accounts/accountTypes';
import { address } from '../../core/api/address';
import type { ApiClient } from '../../core/api/client';
import type { ApiResponse } from '../../core/api/reply';
import { shapedReply } from '../../core/api/shapedReply';
import { DEFAULT_SORT } from '../lists/defaultSearch';
import { apiKeyOf, isResultsMode, type TenderMode } from '../tenderModes';
import { filterDescriptors } from './filterDescriptorShape';
import { type SavedFilterPayload, savedFilters } from './savedFilter';

/** Another phone may have changed them a moment ago. */
const FRESH = { fresh: true } as const;

/** Every change answers with the filters that there are then. */
const allLeft = (asked: Promise<ApiResponse>) => shapedReply(savedFilters, asked);

export const savedFilterEndpoints = (client: ApiClient) => ({
  /** The filters that the server offers in a mode. */
  getFilters: (mode: TenderMode) =>
    shapedReply(
      filterDescriptors,
      client.get(address`/api/filter/v3/tender-listing?tenderEntity=${apiKeyOf(mode)}`),
    ),

  getSavedFilters: (mode: TenderMode) =>
    allLeft(client.get(address`/api/filters?tenderEntity=${apiKeyOf(mode)}`, undefined, FRESH)),

  // Gives a single filter in the shape of the accounts, not the set by name that the changes
  // return.
  getDefaultFilter: (mode: TenderMode) =>
    shapedReply(
      defaultFilter,
      client.get(address`/api/filters/filter?tenderEntity=${apiKeyOf(mode)}`, undefined, FRESH),
    ),

  /** With `forOtherKind` a tender filter is saved for results too, or a result filter for tenders. */
  saveFilter: (
    mode: TenderMode,
    filterName: string,
    filter: SavedFilterPayload,
    forOtherKind: boolean,
    newFilterName?: string,
  ) => {
    // The parts pass through the tag here and are joined by a plain template below, so no value
    // goes through it twice.
    const target = address`tenderEntity=${apiKeyOf(mode)}&filterName=${filterName}`;
    // An empty new name counts as none: the parameter is left out, not sent empty.
    const rename = newFilterName ? address`&newFilterName=${newFilterName}` : '';
    if (!isResultsMode(mode)) {
      const other = address`&isResultPreference=${forOtherKind}`;
      return allLeft(client.post(`/api/filters/tender-listing?${target}${other}${rename}`, filter));
    }
    // An unwanted share is left out here, whereas the tender address above gets its flag as true
    // or false.
    const other = forOtherKind ? '&isTenderPreference=true' : '';
    return allLeft(client.post(`/api/filters/bidawards?${target}${other}${rename}`, filter));
  },

  editSavedFilter: (mode: TenderMode, oldFilterName: string, newFilterName: string) =>
    allLeft(
      client.put(
        address`/api/filters/rename?oldFilterName=${oldFilterName}&newFilterName=${newFilterName}&tenderEntity=${apiKeyOf(mode)}`,
      ),
    ),

  deleteSavedFilter: (mode: TenderMode, filterName: string) =>
    allLeft(
      client.delete(address`/api/filters?filterName=${filterName}&tenderEntity=${apiKeyOf(mode)}`),
    ),

  resetSavedFilter: (mode: TenderMode, filterName: string) =>
    allLeft(
      client.put(
        address`/api/filters/reset-filter?filterName=${filterName}&tenderEntity=${apiKeyOf(mode)}`,
      ),
    ),

  /** Saves captured keywords as a standing filter of tenders and results alike. */
  saveKeywords: (
    filter: DefaultFilter & { readonly filterName: string },
    mode: TenderMode,
    forResults: boolean,
  ) => {
    // Bid awards are chosen only if results are asked for and the mode is one of results; every
    // other pairing posts to the tender listing. Only the bid awards body gets the default sort
    // added.
    const target = address`tenderEntity=${apiKeyOf(mode)}&filterName=${filter.filterName}`;
    return shapedReply(
      savedFilters,
      forResults && isResultsMode(mode)
        ? client.post(`/api/filters/bidawards?${target}&isTenderPreference=true`, {
            ...filter,
            sort: DEFAULT_SORT,
          })
        : client.post(`/api/filters/tender-listing?${target}&isResultPreference=true`, filter),
    );
  },
});
