import { eachNameOnce } from '../../core/names';
import { mapOf, ownValue } from '../../core/textMap';
import type { FilterInfo } from '../filters/filterTypes';
import type { ListName } from '../slice/tendersSelectors';
import type { TendersState } from '../slice/tendersState';
import type { TenderMode } from '../tenderModes';
import { isAccountList } from './accountList';
import type { SearchInfo } from './searchTypes';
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
  const ofSavedFilter = ownValue(savedFilterVersions, String(filterId));
  return {
    isPreference,
    filterId,
    sourceVersion: isPreference ? ofPreferences : ofSavedFilter,
  };
};

const NONE: FilterInfo = {};

/**
 * What the preferences or the saved filter come to in a list, as far as an answer has told. Nothing for
 * the user's own choice, which the filters themselves hold.
 */
export const knownFilters = (tenders: TendersState, list: List): FilterInfo | undefined => {
  const source = sourceOf(tenders, list);
  if (isOwnChoice(source)) return undefined;
  if (source.isPreference && isAccountList(list)) return NONE;
  const answer = Object.values(tenders.shown[list.tenderMode] ?? {}).find(
    ({ isPreference, filterId, sourceVersion, echo }) =>
      echo &&
      isPreference === source.isPreference &&
      filterId === source.filterId &&
      sourceVersion === source.sourceVersion,
  );
  return answer && (answer.plainFilters ?? answer.echo?.filter ?? NONE);
};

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
