import type { EditorProps } from './editorProps';
import { FixedListFilter } from './FixedListFilter';
import { KeywordFilter } from './KeywordFilter';
import { SearchListFilter } from './SearchListFilter';

/** Edits a filter that holds a list of values. */
export const StringAutoCompleteFilter = (props: EditorProps) => {
  if (props.name === 'KEYWORD') return <KeywordFilter {...props} />;
  return props.filter.fixedValue ? <FixedListFilter {...props} /> : <SearchListFilter {...props} />;
};
