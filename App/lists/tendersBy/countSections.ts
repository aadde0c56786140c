import type { TenderCountEntry, TenderCountSection } from '../../core/countEntry';
import { entryText, type IndexName } from './tenderIndexes';

/** Keeps the entries that hold the text, and the sections that still have any. */
export const searchSections = (
  sections: readonly TenderCountSection[],
  index: IndexName,
  query: string,
): readonly TenderCountSection[] => {
  const wanted = query.trim().toLowerCase();
  if (!wanted) return sections;
  const isWanted = (entry: TenderCountEntry) =>
    [entry.name ?? '', entryText(index, entry)].some((text) => text.toLowerCase().includes(wanted));
  return sections
    .map((section) => ({ ...section, data: section.data.filter(isWanted) }))
    .filter(({ data }) => data.length > 0);
};

export type IndexRow =
  { readonly heading: string; readonly entry?: undefined } | { readonly entry: TenderCountEntry };

export const HEADING_HEIGHT = 26;
/** With the line under it. */
export const ENTRY_HEIGHT = 44.5;

interface IndexRows {
  readonly rows: readonly IndexRow[];
  /** How far from the top each row stands, so that the list can jump to one it hasn't drawn. */
  readonly offsets: readonly number[];
  /** The row of each section's heading. */
  readonly headings: readonly number[];
}

export const layOutSections = (sections: readonly TenderCountSection[]): IndexRows => {
  const rows: IndexRow[] = [];
  const offsets: number[] = [];
  const headings: number[] = [];
  let offset = 0;
  for (const { title, data } of sections) {
    headings.push(rows.length);
    rows.push({ heading: title });
    offsets.push(offset);
    offset += HEADING_HEIGHT;
    for (const entry of data) {
      rows.push({ entry });
      offsets.push(offset);
      offset += ENTRY_HEIGHT;
    }
  }
  return { rows, offsets, headings };
};
