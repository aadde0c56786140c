import type { TenderCountEntry, TenderCountSection } from '../../core/countEntry';
import { flag, listOf, mapTo, number, recordOf, type Shape, text } from '../../core/shapes';
import { isRecord } from '../../core/textMap';
import { listRecord } from '../records/readRecords';
import type { PageData, ServerPage } from './searchTypes';

const PAGE_FIELDS = {
  last: flag,
  totalPages: number,
  totalElements: number,
  numberOfElements: number,
  first: flag,
  size: number,
  number,
} as const;

const rows = recordOf({ ...PAGE_FIELDS, content: listOf(listRecord) });

/** What has no list of rows is no page; rows that were dropped don't count. */
const page: Shape<ServerPage> = (value) => {
  if (!isRecord(value)) return undefined;
  if (value.content !== undefined && !Array.isArray(value.content)) return undefined;
  const read = rows(value);
  const numberOfElements = read?.content?.length;
  return numberOfElements === undefined ? read : { ...read, numberOfElements };
};

/** A page of one list, and the filters and sort that the server applied to it. */
export const tenderListReply = recordOf({
  tenderData: page,
  filter: mapTo(listOf(text)),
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

export const countPage: Shape<CountPage> = recordOf({
  ...PAGE_FIELDS,
  content: listOf(countEntry),
});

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
