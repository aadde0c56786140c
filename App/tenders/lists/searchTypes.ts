import type { ListKind } from '../../core/Constants';
import type { TextMap } from '../../core/textMap';
import type { FilterInfo, FilterKey } from '../filters/filterTypes';
import type { SavedFilterId } from '../filters/savedFilter';
import type { ListRecord } from '../records/listRecords';
import type { TenderMode } from '../tenderModes';

/** Filter values to look for. */
export type SearchWords = readonly {
  readonly name: FilterKey;
  readonly values: readonly string[];
}[];

/** The item of the search bar. Its text reaches the server only as filter values. */
export interface SearchItem {
  /** The typed or picked text; may hold several values separated by ",". */
  readonly searchString?: string;
  /** For a picked suggestion, the tag that says which filter receives the text. */
  readonly searchTag?: string;
  /** The mode has no filter for the tag, so that the text is looked for as a keyword. */
  readonly isKeyword?: boolean;
  readonly searchType?: string;
  readonly query?: string;
  /** What the text stands for, where some of it has been taken out or added by hand. */
  readonly words?: SearchWords;
}

/** The search of one list. */
export interface SearchInfo {
  readonly number?: number;
  readonly size?: number;
  /** A filter key and a direction joined by ":". */
  readonly sort?: string;
  readonly filter?: TextMap<string | readonly string[]>;
  readonly searchItem?: SearchItem;
  readonly type?: ListKind;
  readonly tenderMode?: TenderMode;
  readonly isPreference?: boolean;
  /** Tells the preferences or saved filter that make the list from what they are after a change. */
  readonly sourceVersion?: number;
  /** What the preferences or the saved filter come to, where a search lies over them. */
  readonly plainFilters?: FilterInfo;
  /** The order that they bring; nothing where no answer has told it yet. */
  readonly sourceSort?: string;
  readonly passthroughFilters?: FilterInfo;
  readonly filterId?: SavedFilterId | null;
  readonly year?: number;
  readonly searchBar?: boolean;
  /** When its first page was asked for; all pages of a list are of the same days. */
  readonly askedAt?: number;
}

/** A search that was answered, with what the server then applied. */
export interface AnsweredSearch extends SearchInfo {
  readonly echo?: FilterEcho;
}

/** The metadata of the last page received of one list. */
export interface PageData {
  readonly last?: boolean;
  readonly totalPages?: number;
  readonly totalElements?: number;
  readonly numberOfElements?: number;
  readonly first?: boolean;
  readonly sort?: unknown;
  readonly size?: number;
  readonly number?: number;
}

/** A page of a list as the server sends it. */
export interface ServerPage extends PageData {
  readonly content?: readonly ListRecord[];
}

/** The filters and the sort that the server applied, joined to the text form. */
export interface FilterEcho {
  readonly filter?: FilterInfo;
  readonly sort?: string;
}
