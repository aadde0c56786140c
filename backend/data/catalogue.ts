/*
 * Writes the made-up tenders, results and contracts of a backend and answers lookups in them.
 * Tenders come first, results are then made from the closed ones, and the tenders are finally
 * given the ids of their results. Maps built once serve the lookups by id, page or tender, while
 * sorted lists are made on first request and kept. The finished catalogue is shared between calls
 * for the same moment, so its entries must be treated as fixed.
 */
import type { TenderEntityKey } from '../../App/tenders/tenderModes';
import { makeContract } from './contracts';
import type { Entry, Measures } from './entries';
import { makeResult } from './results';
import { makeSpecimens } from './specimens';
import { makeGlobalTender, makeIndianTender } from './tenders';

/**
 * A list can be sorted by whatever is measured on an entry, so a new measure becomes a sort key by
 * itself.
 */
export type SortKey = keyof Measures;

export interface Catalogue {
  readonly find: (id: string) => Entry | undefined;
  /** The tender whose page on the web has this id. */
  readonly findPage: (id: string) => Entry | undefined;
  /** The contract that is also numbered as a tender. */
  readonly findListedContract: (tenderId: string) => Entry | undefined;
  /** The result of a closed tender. */
  readonly resultOf: (tenderId: string) => Entry | undefined;
  /** All entries of an entity in the order of one key; those without a value come last. */
  readonly sorted: (
    entity: TenderEntityKey,
    key: SortKey,
    direction: 'ASC' | 'DESC',
  ) => readonly Entry[];
}

/**
 * How many entries to generate; the specimens come on top. The numbers for results are upper
 * limits, since there can't be more of them than closed tenders.
 */
const SIZES = {
  indianTenders: 14000,
  globalTenders: 6000,
  indianResults: 3500,
  globalResults: 1500,
  contracts: 1000,
};

/** The contracts that the demo account has published itself, one for each of these states. */
const OWN_CONTRACTS = [
  'PUBLISHED',
  'PUBLISHED',
  'LIVE',
  'REVIEW',
  'DRAFT',
  'REJECTED',
  'ARCHIVED',
  'UNPUBLISHED',
];

const times = <T>(count: number, make: (index: number) => T): T[] =>
  Array.from({ length: count }, (_, index) => make(index));

export const sortEntries = (
  entries: readonly Entry[],
  measure: (entry: Entry) => number | undefined,
  direction: 'ASC' | 'DESC',
): readonly Entry[] => {
  // Flips the comparison of real values only. Missing ones are handled before it is applied.
  const sign = direction === 'ASC' ? 1 : -1;
  // Measures an entry once instead of at each comparison. It also makes a new array, so the
  // caller's list keeps its order.
  return entries
    .map((entry) => ({ entry, value: measure(entry) }))
    .sort((a, b) => {
      // If only a lacks a value this is 1 - 0 = 1, which puts a after b in both directions. Two
      // missing values give 0 and keep their former order.
      if (a.value === undefined || b.value === undefined)
        return Number(a.value === undefined) - Number(b.value === undefined);
      return (a.value - b.value) * sign;
    })
    .map(({ entry }) => entry);
};

interface DemoOwner {
  readonly accountId: number;
  readonly company: string;
}

const writeCatalogue = (now: number, demo: DemoOwner): Catalogue => {
  const indian = times(SIZES.indianTenders, (index) => makeIndianTender(index, now));
  const global = times(SIZES.globalTenders, (index) => makeGlobalTender(index, now));
  const specimens = makeSpecimens(now);
  /** A tender names its result, too. */
  const withResults = (tenders: readonly Entry[], awards: readonly Entry[]) => {
    // Keyed by the tenderId in the result's record but looked up with the id of the tender entry,
    // so the two must be equal for a tender to find its result.
    const awardIds = new Map(awards.map(({ record }) => [record.tenderId, record.bidAwardId]));
    return tenders.map((tender) => {
      const bidAwardId = awardIds.get(tender.id);
      // Copies the entry and its record instead of changing them, because the results were made
      // from the original objects.
      return bidAwardId ? { ...tender, record: { ...tender.record, bidAwardId } } : tender;
    });
  };
  // Takes the first closed tenders, in the order in which they were made, and gives the results
  // numbers of their own from zero.
  const resultsOf = (tenders: readonly Entry[], count: number) =>
    tenders
      .filter(({ record }) => record.workflowStatus === 'ARCHIVED')
      .slice(0, count)
      .map((tender, index) => makeResult(tender, index, now));

  const indianResults = [...resultsOf(indian, SIZES.indianResults), ...specimens.indian.results];
  const globalResults = [...resultsOf(global, SIZES.globalResults), ...specimens.global.results];
  const entries: { readonly [K in TenderEntityKey]: readonly Entry[] } = {
    TENDER_LISTING: withResults([...indian, ...specimens.indian.tenders], indianResults),
    GLOBAL_TENDER: withResults([...global, ...specimens.global.tenders], globalResults),
    TENDER_RESULT: indianResults,
    GLOBAL_TENDER_RESULT: globalResults,
    CONTRACT: [
      ...times(SIZES.contracts, (index) => {
        // Defined for the first eight contracts only. Those go to the demo account in the state
        // listed; the rest are published and spread over 300 other accounts, so contracts 8 and
        // 308 share the account 50010008.
        const own = OWN_CONTRACTS[index];
        return makeContract(index, now, {
          ...(own ? demo : { accountId: 50_010_000 + (index % 300) }),
          workflowStatus: own ?? 'PUBLISHED',
        });
      }),
      ...specimens.contracts,
    ],
  };
  // Ids must be unique across the entities as well, since a later entry with the same id would
  // replace the earlier one here.
  const byId = new Map(
    Object.values(entries).flatMap((all) => all.map((entry) => [entry.id, entry])),
  );
  const results = new Map(
    [...entries.TENDER_RESULT, ...entries.GLOBAL_TENDER_RESULT].map((entry) => [
      entry.record.tenderId,
      entry,
    ]),
  );
  const pages = new Map(
    [...entries.TENDER_LISTING, ...entries.GLOBAL_TENDER].map((entry) => [
      entry.record.internalTenderId,
      entry,
    ]),
  );
  const listedContracts = new Map(entries.CONTRACT.map((entry) => [entry.record.tenderId, entry]));
  // Finished orders by entity, key and direction. Sorting thousands of entries is done on first
  // request, and later callers get the very same array, so none of them may rearrange it.
  const orders = new Map<string, readonly Entry[]>();

  return {
    find: (id) => byId.get(id),
    findPage: (id) => pages.get(id),
    findListedContract: (tenderId) => listedContracts.get(tenderId),
    resultOf: (tenderId) => results.get(tenderId),
    sorted: (entity, key, direction) => {
      const name = `${entity} ${key} ${direction}`;
      const known = orders.get(name);
      if (known) return known;
      const order = sortEntries(entries[entity], ({ measures }) => measures[key], direction);
      orders.set(name, order);
      return order;
    },
  };
};

/**
 * Only the last catalogue is kept. Backends made earlier hold on to their own, so replacing it
 * doesn't disturb them.
 */
let latest: { readonly now: number; readonly catalogue: Catalogue } | undefined;

/** Records never change, so backends that start at the same moment, as in tests, share them. */
export const createCatalogue = (now: number, demo: DemoOwner): Catalogue => {
  // The moment alone decides whether the catalogue is reused. The owner isn't compared, so calls
  // for the same moment are expected to pass the same one.
  if (latest?.now !== now) latest = { now, catalogue: writeCatalogue(now, demo) };
  return latest.catalogue;
};
