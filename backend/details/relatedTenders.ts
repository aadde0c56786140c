/*
 * Picks up to ten open records of the same kind to show beside an entry. The configuration chooses
 * the facet that must match, and an unknown one falls back to the category.
 */
import type { Catalogue } from '../data/catalogue';
import type { Entry, Facets } from '../data/entries';
import { createMembership } from '../lists/membership';

const MOST = 10;

/** The app picks one of these by chance. */
const CONFIGS: { readonly [config: string]: readonly [keyof Facets, title: string] | undefined } = {
  CONFIG1: ['CATEGORY', 'Related Tenders'],
  CONFIG2: ['PURCHASER_NAME', 'More From This Authority'],
  CONFIG3: ['DISTRICT_LOCATION', 'More In This City'],
  CONFIG4: ['LOCATION_STRING', 'More In This State'],
  CONFIG5: ['TYPE_OF_CONTRACT', 'Tenders Of The Same Type'],
  CONFIG6: ['PURCHASER_GROUP', 'From Similar Authorities'],
};

/** Open records that share something with this one; when none do, those of its category. */
export const relatedTo = (entry: Entry, config: string, catalogue: Catalogue, now: number) => {
  const isOpen = createMembership(
    { entity: entry.entity, type: 'ACTIVE', year: 0 },
    undefined,
    now,
  );
  // Filtering keeps the order of relevance, so cutting the list later leaves the most relevant
  // records.
  const open = catalogue
    .sorted(entry.entity, 'RELEVANCE', 'DESC')
    .filter((other) => other.id !== entry.id && isOpen(other));
  // One name in common is enough. An entry without names for the facet matches nothing, which
  // leads to the fallback below, where the title changes as well.
  const sharing = (facet: keyof Facets) => {
    const names = entry.facets[facet] ?? [];
    return open.filter(({ facets }) => facets[facet]?.some((name) => names.includes(name)));
  };
  const [facet, sectionText] = CONFIGS[config] ?? ['CATEGORY', 'Related Tenders'];
  const found = sharing(facet);
  return found.length > 0
    ? { config, sectionText, related: found.slice(0, MOST) }
    : { config, sectionText: 'Related Tenders', related: sharing('CATEGORY').slice(0, MOST) };
};
