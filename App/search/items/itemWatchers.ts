/*
 * Connects the actions on single records, lookups and filters to the sagas that carry them out.
 * The account watchers run inside untilSignOut, while the lookup and filter watchers stand beside
 * it and aren't bound to a session. Each entry gives the action type, how overlapping actions of
 * that type are treated, the worker and its leading arguments.
 */
import { untilSignOut } from '../../accounts/untilSignOut';
import type { ContractEndpoints } from '../../contracts/contractEndpoints';
import { on, type Watcher } from '../../core/store/watchers';
import type { ProfileEndpoints } from '../../profile/profileEndpoints';
import { fetchFilters, fetchSuggestions } from '../filters/filterWorkers';
import {
  getAllCountries,
  getBusinessTypes,
  getCompanyTypes,
  getTenderCountList,
} from '../lists/lookupWorkers';
import type { SearchEndpoints } from '../searchEndpoints';
import { TendersTypes } from '../slice/tendersActions';
import { fetchCalledUsers, fetchInterestedUsers, submitContact } from './contactWorkers';
import { fetchDetail, setUserNote } from './detailWorkers';
import { emailBidAward, emailBidAwards, emailTender, emailTenders } from './emailWorkers';
import { toggleSaved } from './followWorkers';
import { getResultDetails } from './resultWorkers';

/**
 * One api object is handed to all workers here, so it has to offer the endpoints of all three
 * areas.
 */
type ItemApi = SearchEndpoints & ContractEndpoints & ProfileEndpoints;

/** What fetches single records and acts on them, for whoever is signed in. */
const accountWatchers = (api: ItemApi): readonly Watcher[] => [
  on(TendersTypes.FETCH_DETAIL, 'every', fetchDetail, api, new Map()),
  on(TendersTypes.GET_RESULT_DETAILS, 'every', getResultDetails, api),
  on(TendersTypes.SET_USER_NOTE, 'every', setUserNote, api),
  on(TendersTypes.TENDERS_TOGGLE_SAVED, 'every', toggleSaved, api, new Map()),
  on(TendersTypes.EMAIL_TENDER, 'every', emailTender, api),
  on(TendersTypes.EMAIL_TENDERS, 'every', emailTenders, api),
  on(TendersTypes.EMAIL_BID_AWARD, 'every', emailBidAward, api),
  on(TendersTypes.EMAIL_BID_AWARDS, 'every', emailBidAwards, api),
  on(TendersTypes.SUBMIT_CONTACT, 'every', submitContact, api),
  on(TendersTypes.FETCH_CALLED_USERS, 'latest', fetchCalledUsers, api),
  on(TendersTypes.FETCH_INTERESTED_USERS, 'latest', fetchInterestedUsers, api),
];

/**
 * Calling this builds the account list once, and with it one Map for fetchDetail and another for
 * toggleSaved. Every run of such a worker gets the same Map, so what it puts there outlasts a
 * single action. The countries worker is wrapped in a function because it takes the api alone.
 */
export const itemWatchers = (api: ItemApi): readonly Watcher[] => [
  untilSignOut(accountWatchers(api)),
  on(TendersTypes.GET_TENDER_COUNT_LIST, 'every', getTenderCountList, api),
  on(TendersTypes.GET_BUSINESS_TYPES, 'latest', getBusinessTypes, api),
  on(TendersTypes.GET_COMPANY_TYPES, 'latest', getCompanyTypes, api),
  on(TendersTypes.GET_ALL_COUNTRIES, 'latest', () => getAllCountries(api)),
  on(TendersTypes.FETCH_FILTERS, 'latest', fetchFilters, api),
  on(TendersTypes.FETCH_SUGGESTIONS, 'latest', fetchSuggestions, api),
];
