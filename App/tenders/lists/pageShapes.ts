import type { TenderCountEntry, TenderCountSection } from '../../core/countEntry';
import { flag, listOf, number, recordOf, type Shape, text } from '../../core/shapes';
import { isRecord } from '../../core/textMap';
import { SAVED_FILTER_FIELDS } from '../filters/savedFilter';
import { listRecord } from '../records/readRecords';
import type { PageData } from './searchTypes';

const PAGE_FIELDS = {
  last: flag,
  totalPages: number,
  totalElements: number,
  numberOfElements: number,
  first: flag,
  size: number,
  number,
} as const;

type Page<Row> = PageData & { readonly content: readonly Row[] };

/** A page of a list. One without rows is empty; rows that were dropped don't count. */
export const pageOf = <Row>(row: Shape<Row>): Shape<Page<Row>> => {
  const shape = recordOf({ ...PAGE_FIELDS, content: listOf(row) });
  return (value) => {
    if (!isRecord(value)) return undefined;
    // What has something else in their place is no page.
    if (value.content && !Array.isArray(value.content)) return undefined;
    const { content = [], ...page } = shape(value) ?? {};
    return { ...page, content, numberOfElements: content.length };
  };
};

/** A page of one list, and the filters and sort that the server applied to it. */
export const tenderListReply = recordOf({
  tenderData: pageOf(listRecord),
  filter: SAVED_FILTER_FIELDS.filter,
  sort: text,
});

export interface CountPage extends PageData {
  readonly content?: readonly TenderCountEntry[];
}

const countEntry: Shape<TenderCountEntry> = recordOf({
  name: text,
  meta: text,
  count: number,
  tenderCountCriteria: text,
  parentCategoryName: text,
});

export const countPage: Shape<CountPage> = pageOf(countEntry);

const countSection = recordOf({ title: text, data: listOf(countEntry) });

export const countSections: Shape<readonly TenderCountSection[]> = listOf((value) => {
  const section = countSection(value);
  return section && { title: section.title ?? '', data: section.data ?? [] };
});

/** The two forms in which suggestions come. */
export const suggestionReply = recordOf({
  content: listOf(countEntry),
  searchSlotList: listOf(
    recordOf({ searchString: text, searchTag: text, searchType: text, query: text }),
  ),
});
