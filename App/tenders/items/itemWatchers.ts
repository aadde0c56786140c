/*
 * Binds tender item actions to the workers that carry them out, handing the same api object to
 * each worker. The list has two parts: watchers that act for an account are grouped and passed
 * through untilSignOut, while the lookups of counts, types, countries, filters and suggestions
 * stand beside that group. Each binding also picks how overlapping actions are treated: 'every',
 * 'latest' or, for user notes, a place in inTurn.
 */
import { untilSignOut } from '../../accounts/session/untilSignOut';
import type { ContractEndpoints } from '../../contracts/contractEndpoints';
import { inTurn, on, turn, type Watcher } from '../../core/store/watchers';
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
import { fetchCalledUsers, fetchInterestedUsers, submitContact } from './contractContactWorkers';
import { fetchDetail, type Newest, setUserNote } from './detailWorkers';
import { emailBidAward, emailBidAwards, emailTender, emailTenders } from './emailWorkers';
import { toggleSaved, type Wishes } from './followWorkers';
import { getResultDetails } from './resultWorkers';

/**
 * One object has to carry the endpoints of all three groups, since it is passed on unchanged to
 * workers that need different ones.
 */
type ItemApi = SearchEndpoints & ContractEndpoints & ProfileEndpoints;

/** What fetches single records and acts on them, for whoever is signed in. */
const accountWatchers = (api: ItemApi): readonly Watcher[] => {
  // Made outside the worker so that all runs of fetchDetail share it; a map made inside would
  // start empty for each action.
  const newest: Newest = new Map();
  // Shared by the runs of toggleSaved in the same way, as 'every' lets several of them be under
  // way together.
  const wishes: Wishes = new Map();
  return [
    on(TendersTypes.FETCH_DETAIL, 'every', (action) => fetchDetail(api, newest, action)),
    on(TendersTypes.GET_RESULT_DETAILS, 'every', (action) => getResultDetails(api, action)),
    inTurn([turn(TendersTypes.SET_USER_NOTE, (action) => setUserNote(api, action))]),
    on(TendersTypes.TENDERS_TOGGLE_SAVED, 'every', (action) => toggleSaved(api, wishes, action)),
    on(TendersTypes.EMAIL_TENDER, 'every', (action) => emailTender(api, action)),
    on(TendersTypes.EMAIL_TENDERS, 'every', (action) => emailTenders(api, action)),
    on(TendersTypes.EMAIL_BID_AWARD, 'every', (action) => emailBidAward(api, action)),
    on(TendersTypes.EMAIL_BID_AWARDS, 'every', (action) => emailBidAwards(api, action)),
    on(TendersTypes.SUBMIT_CONTACT, 'every', (action) => submitContact(api, action)),
    on(TendersTypes.FETCH_CALLED_USERS, 'latest', (action) => fetchCalledUsers(api, action)),
    on(TendersTypes.FETCH_INTERESTED_USERS, 'latest', (action) =>
      fetchInterestedUsers(api, action),
    ),
  ];
};

/**
 * accountWatchers is called while this list is built, so its two maps are made once for each call
 * of itemWatchers, not once for each action.
 */
export const itemWatchers = (api: ItemApi): readonly Watcher[] => [
  untilSignOut(accountWatchers(api)),
  on(TendersTypes.GET_TENDER_COUNT_LIST, 'every', (action) => getTenderCountList(api, action)),
  on(TendersTypes.GET_BUSINESS_TYPES, 'latest', (action) => getBusinessTypes(api, action)),
  on(TendersTypes.GET_COMPANY_TYPES, 'latest', (action) => getCompanyTypes(api, action)),
  on(TendersTypes.GET_ALL_COUNTRIES, 'latest', () => getAllCountries(api)),
  on(TendersTypes.FETCH_FILTERS, 'latest', (action) => fetchFilters(api, action)),
  on(TendersTypes.FETCH_SUGGESTIONS, 'latest', (action) => fetchSuggestions(api, action)),
];
