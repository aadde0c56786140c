import { eachNameOnce } from '../../core/names';
import { mapOf, ownValue } from '../../core/textMap';
import type { FilterInfo } from '../filters/filterTypes';
import type { SavedFilters } from '../filters/savedFilter';
import type { ListName } from '../slice/tendersSelectors';
import type { TendersState } from '../slice/tendersState';
import type { TenderMode } from '../tenderModes';
import { isAccountList } from './accountList';
import { DEFAULT_SORT } from './defaultSearch';
import type { AnsweredSearch, FilterEcho, SearchInfo } from './searchTypes';
import { searchWords } from './searchWords';

type List = ListName & { readonly tenderMode: TenderMode };
type Source = Pick<SearchInfo, 'isPreference' | 'filterId' | 'sourceVersion'>;

/** Whether a list is made of what its user has chosen; else the preferences or a saved filter make it. */
export const isOwnChoice = ({ isPreference, filterId }: Source): boolean =>
  !isPreference && !filterId;

/** What makes a list. The preferences narrow nothing that the account follows, whatever they are by now. */
export const sourceOf = (
  { isPreference, filterId, preferenceVersion, savedFilterVersions }: TendersState,
  list: List,
): Source => {
  const ofPreferences = isAccountList(list) ? undefined : preferenceVersion;
  const ofSavedFilter = ownValue(savedFilterVersions, String(filterId)) ?? 0;
  return {
    isPreference,
    filterId,
    sourceVersion: isPreference ? ofPreferences : ofSavedFilter,
  };
};

/** An answer that has told what makes a list come to, if one has. */
const answerFor = (
  { shown }: TendersState,
  { tenderMode }: List,
  source: Source,
): AnsweredSearch | undefined =>
  Object.values(shown[tenderMode] ?? {}).find(
    ({ isPreference, filterId, sourceVersion, echo }) =>
      echo &&
      isPreference === source.isPreference &&
      filterId === source.filterId &&
      sourceVersion === source.sourceVersion,
  );

const NONE: FilterInfo = {};

/**
 * What the preferences or the saved filter come to in a list, as far as an answer has told. Nothing for
 * the user's own choice, which the filters themselves hold.
 */
export const knownFilters = (tenders: TendersState, list: List): FilterInfo | undefined => {
  const source = sourceOf(tenders, list);
  if (isOwnChoice(source)) return undefined;
  if (source.isPreference && isAccountList(list)) return NONE;
  const answer = answerFor(tenders, list, source);
  return answer && (answer.plainFilters ?? answer.echo?.filter ?? NONE);
};

/** Only in its public lists does the server add the order that the preferences or a saved filter hold. */
const publicAnswer = (
  tenders: TendersState,
  tenderMode: TenderMode,
): AnsweredSearch | undefined => {
  const list = { tenderMode, tenderType: 'active' } as const;
  return isOwnChoice(tenders) ? undefined : answerFor(tenders, list, sourceOf(tenders, list));
};

export const knownSourceSort = (tenders: TendersState, mode: TenderMode): string | undefined =>
  publicAnswer(tenders, mode)?.sourceSort;

/** Takes over which orders the saved filters of a mode hold. */
export const withSavedSorts = (
  tenders: TendersState,
  { savedFilters = {}, defaultFilter }: SavedFilters,
  tenderMode?: TenderMode,
): TendersState => {
  if (!tenderMode) return tenders;
  const sorts = Object.entries(savedFilters).map(([name, { id, sort = DEFAULT_SORT }]) => {
    const key = name === defaultFilter ? tenderMode : String(id);
    return [key, sort] as const;
  });
  return { ...tenders, savedSorts: { ...tenders.savedSorts, ...mapOf(sorts) } };
};

/**
 * Whether the usual order would give way to a stored one again. An answer can't tell if another order was
 * asked for from the start, and then the saved filters do.
 */
export const hasStoredOrder = (tenders: TendersState): boolean => {
  const { tenderMode, isPreference, filterId, savedSorts } = tenders;
  const answer = publicAnswer(tenders, tenderMode);
  const saved = ownValue(savedSorts, isPreference ? tenderMode : String(filterId));
  return answer !== undefined && (answer.sourceSort ?? saved) !== DEFAULT_SORT;
};

/** An answered search with the order of what makes its list, which shows where none was asked for. */
export const withSourceSort = (
  search: SearchInfo,
  { sort = DEFAULT_SORT }: FilterEcho = {},
): SearchInfo =>
  isOwnChoice(search) || search.plainFilters || search.sort !== DEFAULT_SORT
    ? search
    : { ...search, sourceSort: sort };

/** A search over what the preferences or a saved filter come to; it names nothing until that is known. */
export const searchOver = (search: SearchInfo, plainFilters?: FilterInfo): SearchInfo => ({
  ...search,
  plainFilters,
  filter: plainFilters && {
    ...plainFilters,
    ...mapOf(
      searchWords(search.searchItem ?? {}).map(({ name, values }) => [name, eachNameOnce(values)]),
    ),
  },
});
