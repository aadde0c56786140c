import type { TendersState } from './tendersState';

/**
 * Whose each field is. Signing out and the way back between lists go by it.
 *
 * - the `list` on screen: it comes back with the list;
 * - the `rows`: what the server answered or owes, for each list by itself;
 * - the `account`: it is gone after a sign-out;
 * - the `app`: it stays whatever is on screen, and whoever uses the phone.
 */
const FIELD_OWNERS = {
  tenderMode: 'list',
  openedMode: 'list',
  namedMode: 'list',
  selectedTenderType: 'list',
  search: 'list',
  searchItem: 'list',
  archivedYear: 'list',
  visibleArchivedYear: 'list',
  filters: 'list',
  defaultFilters: 'list',
  appliedFilters: 'list',
  filterSnapshot: 'list',
  passthroughFilters: 'list',
  passthroughPreApplied: 'list',
  isAnyFilterChanged: 'list',
  isPreference: 'list',
  filterId: 'list',
  coveredLists: 'list',

  data: 'rows',
  tenders: 'rows',
  error: 'rows',
  fetching: 'rows',
  firstFetch: 'rows',
  fetchingNext: 'rows',
  asked: 'rows',
  shown: 'rows',

  interestChanged: 'account',
  isClearable: 'account',
  savedSorts: 'account',
  tenderDetailDataForFilterChips: 'account',
  userClickedToSavePreference: 'account',
  detail: 'account',
  fetchingDetail: 'account',
  fetchingDetailError: 'account',
  currentDetailedItem: 'account',
  gettingResultDetails: 'account',
  gettingResultDetailsError: 'account',
  isSettingUserNote: 'account',
  userNoteError: 'account',
  notedTenders: 'account',
  isEmailingTender: 'account',
  emailTenderError: 'account',
  isEmailingTenders: 'account',
  emailTendersError: 'account',
  contactedContract: 'account',
  interestedContract: 'account',
  contractForm: 'account',
  calledUsersOf: 'account',
  calledUsers: 'account',
  isFetchingCalledUsers: 'account',
  calledUsersError: 'account',
  interestedUsersOf: 'account',
  interestedUsers: 'account',
  isFetchingInterestedUsers: 'account',
  interestedUsersError: 'account',

  programmaticallyTenderTabChanged: 'app',
  currentTab: 'app',
  selectedTenderFilterName: 'app',
  preferenceVersion: 'app',
  knownPreference: 'app',
  savedFilterVersions: 'app',
  fetchFilters: 'app',
  fetchingFilters: 'app',
  fetchFiltersFailureError: 'app',
  defaultChips: 'app',
  isDefaultChipsSet: 'app',
  suggestions: 'app',
  fetchingSuggestions: 'app',
  errorSuggestions: 'app',
  isFetchingTenderCountList: 'app',
  tenderCountList: 'app',
  tenderCountListError: 'app',
  tenderCountListLastFetchTime: 'app',
  allBusinessTypes: 'app',
  fetchingBusinessTypes: 'app',
  businessTypesError: 'app',
  allCompanyTypes: 'app',
  fetchingCompanyTypes: 'app',
  companyTypesError: 'app',
  allCountries: 'app',
} as const satisfies {
  readonly [Field in keyof Required<TendersState>]: 'list' | 'rows' | 'account' | 'app';
};

type Owners = typeof FIELD_OWNERS;
type Owner = Owners[keyof Owners];

export type FieldOf<Whose extends Owner> = {
  [Field in keyof Owners]: Owners[Field] extends Whose ? Field : never;
}[keyof Owners];

const FIELDS = Object.keys(FIELD_OWNERS) as (keyof Owners)[];

/** A state with all that belongs to one owner as it is in another state. */
export const withFieldsOf = (
  owner: Owner,
  from: TendersState,
  state: TendersState,
): TendersState => {
  const withField = (next: TendersState, field: keyof Owners): TendersState => ({
    ...next,
    [field]: from[field],
  });
  return FIELDS.filter((field) => FIELD_OWNERS[field] === owner).reduce(withField, state);
};
