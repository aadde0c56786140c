import type { ComponentType } from 'react';
import { useSelector } from 'react-redux';
import type { AppState } from '../core/store/AppState';
import { filterKind } from '../tenders/filters/filterEntries';
import type { FilterKind } from '../tenders/filters/filterTypes';
import { getFilters, tenderModeSelector } from '../tenders/slice/tendersSelectors';
import { DateFilter } from './editors/DateFilter';
import { DoubleFilter } from './editors/DoubleFilter';
import type { EditorProps } from './editors/editorProps';
import { SortView } from './editors/SortView';
import { StringAutoCompleteFilter } from './editors/StringAutoCompleteFilter';
import { StringFlatFilter } from './editors/serverKinds/StringFlatFilter';
import { StringKeywordFilter } from './editors/serverKinds/StringKeywordFilter';
import { StringNestedFilter } from './editors/serverKinds/StringNestedFilter';

/** The editor of each kind of filter. */
const FILTER_DETAIL_MAP: { readonly [Kind in FilterKind]?: ComponentType<EditorProps> } = {
  DATE_RANGE: DateFilter,
  DOUBLE_RANGE: DoubleFilter,
  STRING_AUTOCOMPLETE: StringAutoCompleteFilter,
  STRING_SELECT: SortView,
  STRING_NESTED: StringNestedFilter,
  STRING_FLAT: StringFlatFilter,
  STRING_KEYWORDS_AUTOCOMPLETE: StringKeywordFilter,
};

const selectedName = ({ tenders }: AppState) => tenders.selectedTenderFilterName;

/** Draws the editor of the filter that the store calls the selected one. */
export const FilterDetail = () => {
  const name = useSelector(selectedName);
  const tenderMode = useSelector(tenderModeSelector);
  const filter = useSelector((state: AppState) => getFilters(state)[name]);
  const Editor = filter && FILTER_DETAIL_MAP[filterKind(filter)];
  // Each filter starts with an editor of its own: what was typed for another isn't for this one.
  return Editor ? (
    <Editor filter={filter} key={`${tenderMode} ${name}`} name={name} tenderMode={tenderMode} />
  ) : null;
};
