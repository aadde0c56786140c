import type { TextMap } from '../../core/textMap';
import type { TenderMode } from '../tenderModes';
import type { FilterKey } from './filterTables';

export type { FilterKey };

export type FilterDataType = 'STRING' | 'STRING_KEYWORDS' | 'DOUBLE' | 'DATE' | '';
type FilterInputType = 'SELECT' | 'AUTOCOMPLETE' | 'NESTED' | 'FLAT' | 'RANGE' | '';

/** Says which editor edits a filter; "_" is that of More Filters, which has none. */
export type FilterKind = `${FilterDataType}_${FilterInputType}`;

/** One end of a range: a number, the text being typed, or the empty text for an open end. */
export type Bound = number | string;

export type RangeValue = { readonly first: Bound; readonly second: Bound };

/** A sort text, the values of a list filter in the order of their choice, or a range. */
export type FilterValue = string | readonly string[] | RangeValue;

/** The fixed definition of one search filter. */
export interface FilterDescriptor {
  readonly tenderFilterName: FilterKey;
  readonly labelName: string;
  readonly hintText: string;
  readonly order: number;
  readonly filterDataType: FilterDataType;
  readonly filterInputType: FilterInputType;
  readonly value?: FilterValue;
  readonly defaultValue?: readonly string[];
  readonly changed?: boolean;
  /** The criterion under which the server suggests values. */
  readonly apiKey?: string;
  readonly source: readonly TenderMode[];
  readonly plural?: string;
  readonly fullView?: boolean;
  readonly displayUpfront?: boolean;
  readonly isMoreFilter?: boolean;
  readonly alphabets?: boolean;
  readonly isSingleSelect?: boolean;
  readonly isFixedValue?: boolean;
  readonly fixedValue?: readonly string[];
}

export type RangeErrors = { readonly first?: string; readonly second?: string };

export interface FilterMisc {
  /** The chosen preset, or "RANGE"; absent while the range is not in use. */
  readonly selectedMode?: string;
  readonly firstUnit?: string;
  readonly secondUnit?: string;
}

/**
 * The live state of one filter. An entry written for a filter that the mode doesn't offer holds
 * only what was written, so every field may be missing.
 */
export interface FilterEntry extends Partial<FilterDescriptor> {
  readonly errors?: RangeErrors;
  readonly misc?: FilterMisc;
  /** The descriptor's own value, unconverted. */
  readonly unProcessedValue?: unknown;
  readonly data?: TextMap<unknown>;
}

/** Live filters by key, in the order in which screens list them. */
export type FilterMap = { readonly [K in FilterKey]?: FilterEntry };

/** The text form of filters in links and in the server's echo: values joined by "|". */
export type FilterInfo = TextMap<string>;

export interface Validation {
  readonly isError: boolean;
  readonly errors: RangeErrors;
}
