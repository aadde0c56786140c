/*
 * Counts how many active records have each value of a criterion, for choosing filters. The
 * function that createCounts returns takes the full, sorted count from a cache or makes it from
 * the catalogue, and only then narrows it to the typed text and first letter, so typing on reuses
 * one count. Keywords are counted by searching the texts of records, other criteria by the facets
 * that records carry. The values can then be grouped into an index by letter.
 */
import type { TenderEntityKey } from '../../App/tenders/tenderModes';
import type { Catalogue } from '../data/catalogue';
import type { Entry, Facets } from '../data/entries';
import { KEYWORDS, NOTICES } from '../data/notices';
import { createTests, GEOGRAPHIES, type RequestFilter } from './filters';
import { createMembership } from './membership';
import { knownName, normalName } from './names';

/** One value that lists can be filtered by, with the number of open records that have it. */
interface NameCount {
  readonly name: string;
  readonly displayName: string;
  /** A city's state; the name again for a state. */
  readonly meta: string;
  readonly count: number;
  readonly parentCategoryName: string | null;
  /** What the value is. */
  readonly tenderCountCriteria: string;
}

/**
 * Maps the criterion of a request to the facet of a record. The two often differ: STATE reads
 * LOCATION_STRING, and DISTRICT reads DISTRICT_LOCATION.
 */
const CRITERIA: ReadonlyMap<string, keyof Facets> = new Map([
  ['CATEGORIES', 'CATEGORY'],
  ['CLASSIFICATION', 'CLASSIFICATION'],
  ['COMPETITION_TYPE', 'COMPETITION_TYPE'],
  ['COUNTRY', 'COUNTRY'],
  ['DISTRICT', 'DISTRICT_LOCATION'],
  ['GEO_REGION', 'GEO_REGION'],
  ['KEYWORDS', 'KEYWORD'],
  ['MFA', 'MFA'],
  ['POLITICAL_REGION', 'POLITICAL_REGION'],
  ['PROCUREMENT_SOURCE', 'PROCUREMENT_SOURCE'],
  ['PURCHASER', 'PURCHASER_NAME'],
  ['PURCHASER_GROUP', 'PURCHASER_GROUP'],
  ['PURCHASER_OWNERSHIP', 'PURCHASER_OWNERSHIP'],
  ['RESULT_STAGE', 'RESULT_STAGE'],
  ['STATE', 'LOCATION_STRING'],
  ['TYPE_OF_CONTRACT', 'TYPE_OF_CONTRACT'],
  ['WORKFLOW_STATUS', 'WORKFLOW_STATUS'],
]);

/** Asks for all kinds of places abroad together. */
const GEOGRAPHY = 'GEOGRAPHY';

export const isCriterion = (criterion: string): boolean =>
  CRITERIA.has(criterion) || criterion === GEOGRAPHY;

/**
 * Both a category and the items listed under it lead to the same parent; for a name that occurs
 * twice, the later notice wins.
 */
const PARENTS = new Map(
  NOTICES.flatMap(({ category, parentCategory, items }) =>
    [category, ...items].map((name) => [name, parentCategory] as const),
  ),
);

/**
 * Finds what a keyword search for each would find, in one pass: the texts of all records together
 * have few different words, so each is compared with the keywords once.
 */
const countKeywords = (entries: readonly Entry[]): NameCount[] => {
  const keywords = KEYWORDS.map((name) => ({
    name,
    words: name.toLowerCase().split(' '),
    count: 0,
  }));
  // The distinct words of all keywords: "solar panel" and "solar pump" would give "solar", "panel"
  // and "pump".
  const searched = [...new Set(keywords.flatMap(({ words }) => words))];
  // Remembers for each word of the texts which searched words occur in it. Words with no hit are
  // kept as an empty list, so they aren't compared again either.
  const within = new Map<string, readonly string[]>();
  for (const { text } of entries) {
    const found = new Set<string>();
    for (const word of text.split(' ')) {
      const parts = within.get(word) ?? searched.filter((part) => word.includes(part));
      within.set(word, parts);
      for (const part of parts) found.add(part);
    }
    // A keyword counts once per record, when all its words were found anywhere in the text and in
    // any order.
    for (const keyword of keywords)
      if (keyword.words.every((word) => found.has(word))) keyword.count += 1;
  }
  return keywords
    .filter(({ count }) => count > 0)
    .map(({ name, count }) => ({
      name,
      displayName: name,
      meta: '',
      count,
      parentCategoryName: null,
      tenderCountCriteria: 'KEYWORDS',
    }));
};

const metaOf = (facet: keyof Facets, name: string, { record }: Entry): string => {
  if (facet === 'LOCATION_STRING') return name;
  return facet === 'DISTRICT_LOCATION' ? (record.location?.state ?? '') : '';
};

const countFacet = (
  facet: keyof Facets,
  tenderCountCriteria: string,
  entries: readonly Entry[],
): NameCount[] => {
  const counts = new Map<string, NameCount>();
  for (const entry of entries)
    for (const name of entry.facets[facet] ?? []) {
      const meta = metaOf(facet, name, entry);
      // Cities of the same name in different states are counted apart: "Aurangabad|Bihar" and
      // "Aurangabad|Maharashtra" are two values.
      const key = `${name}|${meta}`;
      const count = (counts.get(key)?.count ?? 0) + 1;
      // Other facets and names without a parent end up as null here.
      const parentCategoryName = (facet === 'CATEGORY' && PARENTS.get(name)) || null;
      counts.set(key, {
        name,
        displayName: name,
        meta,
        count,
        parentCategoryName,
        tenderCountCriteria,
      });
    }
  return [...counts.values()];
};

interface CountQuery {
  readonly entity: TenderEntityKey;
  readonly criterion: string;
  readonly query?: string;
  readonly startsWith?: string;
  /** Counts only the records that pass. */
  readonly within?: RequestFilter;
}

/**
 * Equal counts fall back to the name, which keeps the order steady.
 */
const byCount = (a: NameCount, b: NameCount): number =>
  b.count - a.count || a.name.localeCompare(b.name);

/** Values by number of records, the most frequent first. */
export const createCounts = (catalogue: Catalogue, now: () => number) => {
  const known = new Map<string, readonly NameCount[]>();

  const countAll = ({ entity, criterion, within }: CountQuery): readonly NameCount[] => {
    // The three kinds are criteria of their own, so this calls itself one level deep. Each part
    // comes sorted, but the joined list must be sorted again to mix them by count.
    if (criterion === GEOGRAPHY) {
      // Tenders in India know no places abroad; those of all others do.
      const world = entity === 'TENDER_LISTING' ? 'GLOBAL_TENDER' : entity;
      return GEOGRAPHIES.flatMap((kind) =>
        countAll({ entity: world, criterion: kind, within }),
      ).sort(byCount);
    }
    const facet = CRITERIA.get(criterion);
    if (!facet) return [];
    // An ACTIVE membership looks at neither account nor year, so undefined and 0 do no harm here.
    const tests = [
      createMembership({ entity, type: 'ACTIVE', year: 0 }, undefined, now()),
      ...createTests(within ?? new Map()),
    ];
    const entries = catalogue
      .sorted(entity, 'RELEVANCE', 'DESC')
      .filter((entry) => tests.every((test) => test(entry)));
    return (
      facet === 'KEYWORD' ? countKeywords(entries) : countFacet(facet, criterion, entries)
    ).sort(byCount);
  };

  return (query: CountQuery): readonly NameCount[] => {
    // The day is part of the key because tenders drop out of the active ones as their closing day
    // passes. The filter is spread into pairs, since JSON would write a Map as an empty object.
    // The typed text and letter stay out, as they only narrow the result.
    const key = JSON.stringify([
      query.entity,
      query.criterion,
      [...(query.within ?? [])],
      new Date(now()).toDateString(),
    ]);
    const all = known.get(key) ?? countAll(query);
    known.set(key, all);
    const typed = normalName(query.query ?? '');
    const letter = normalName(query.startsWith ?? '');
    // An empty text is part of every name, so a missing query or letter lets all values pass.
    const found = all.filter(
      ({ name }) => knownName(name).includes(typed) && knownName(name).startsWith(letter),
    );
    // Names that begin with the typed text come first, each group still by count: for "road",
    // "Road works" with 3 records stands above "Rail and road" with 50.
    return typed
      ? [
          ...found.filter(({ name }) => knownName(name).startsWith(typed)),
          ...found.filter(({ name }) => !knownName(name).startsWith(typed)),
        ]
      : found;
  };
};

export type Counts = ReturnType<typeof createCounts>;

/** The same values as an index: one section for each first letter, in alphabetical order. */
export const letterSections = (values: readonly NameCount[]) => {
  // A Map keeps the order of insertion, so going through the values by name also puts the sections
  // in order.
  const sections = new Map<string, NameCount[]>();
  for (const value of [...values].sort((a, b) => a.name.localeCompare(b.name))) {
    const title = value.name.charAt(0).toUpperCase();
    sections.set(title, [...(sections.get(title) ?? []), value]);
  }
  return [...sections].map(([title, data]) => ({
    title,
    data: data.map(({ name, meta, count }) => ({ name, meta, count })),
  }));
};
