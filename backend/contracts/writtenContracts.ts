/*
 * Lays the contracts that users save over a catalogue of made-up ones, so that readers see a
 * single catalogue. Saved contracts live in memory, and one with the id of a made-up contract
 * hides it. A saved contract under review gets a time at which the review ends. No timer runs for
 * this: looking a contract up or sorting the contracts first publishes those whose time has come.
 */
import type { ContractDetail } from '../../App/tenders/records/detailRecords';
import { isContract } from '../../App/tenders/records/recordHelpers';
import { type Catalogue, sortEntries } from '../data/catalogue';
import { contractorName } from '../data/companies';
import { contractEntry } from '../data/contracts';
import type { Entry, WrittenContract } from '../data/entries';
import { idOf } from '../data/random';
import { contractDetail } from '../details/contractDetail';
import { documentsOf } from '../documents/documents';

/** Beyond the numbers of the contracts that are made up. */
const FIRST_NUMBER = 100_000;
/** People take a day for it. */
const REVIEW_MS = 5000;

/** What a row of a list shows of a contract; the rest stands on its page. */
const rowOf = ({
  contractRequirements,
  documents,
  gstNumber,
  contactName,
  contactEmail,
  contactNumber,
  siteAddress,
  rawLocation,
  sectors,
  ...row
}: ContractDetail) => ({
  ...row,
  contractorName: row.companyName && contractorName(row.companyName),
  documentCount: documents?.length ?? 0,
  sectorNames: sectors?.flatMap(({ sectorName }) => sectorName ?? []),
});

/**
 * Carries the full contract along with its row, since the row lacks fields that the next change
 * needs.
 */
const entryOf = (written: WrittenContract): Entry => ({
  ...contractEntry(rowOf(written.detail)),
  written,
});

/** The contracts that users have published or changed, over those that are made up. */
export const createWrittenContracts = (madeUp: Catalogue, now: () => number) => {
  const entries = new Map<string, Entry>();
  // For each contract under review, the time at which it ends.
  const reviewed = new Map<string, number>();

  // Saving a contract that is under review starts its wait anew; with any other status it leaves
  // the waiting list.
  const save = (written: WrittenContract): ContractDetail => {
    const entry = entryOf(written);
    entries.set(entry.id, entry);
    if (entry.record.workflowStatus === 'REVIEW') reviewed.set(entry.id, now() + REVIEW_MS);
    else reviewed.delete(entry.id);
    return written.detail;
  };
  const endReviews = (): void => {
    // Saving as published deletes the id from the map being walked through, which a Map allows.
    for (const [id, time] of reviewed) {
      const written = entries.get(id)?.written;
      if (written && time <= now())
        save({ ...written, detail: { ...written.detail, workflowStatus: 'PUBLISHED' } });
    }
  };
  const find = (id: string): Entry | undefined => {
    endReviews();
    return entries.get(id) ?? madeUp.find(id);
  };

  const catalogue: Catalogue = {
    ...madeUp,
    find,
    sorted: (entity, key, direction) => {
      const rest = madeUp.sorted(entity, key, direction);
      if (entity !== 'CONTRACT' || entries.size === 0) return rest;
      endReviews();
      // A changed contract may also be in the made-up list, so its old row is left out there, else
      // it would appear twice. The joined list then has to be sorted again.
      const all = [...entries.values(), ...rest.filter(({ id }) => !entries.has(id))];
      return sortEntries(all, ({ measures }) => measures[key], direction);
    },
  };
  return {
    catalogue,
    save,
    // The number follows from how many contracts are saved, so a new contract must be saved before
    // the next id is asked for, else both get the same one.
    newId: (): string => idOf('5', FIRST_NUMBER + entries.size).toUpperCase(),
    /** The contract of that id, if it is the account's own. */
    ownedBy: (accountId: number, id: string): WrittenContract | undefined => {
      const entry = find(id);
      if (!entry || entry.record.accountId !== accountId) return undefined;
      const isOfContract = (one: Entry): one is Entry<ContractDetail> => isContract(one.record);
      // A made-up contract that was never changed has no written form yet. It is built here for
      // the caller and enters the map only when it is saved.
      return isOfContract(entry)
        ? (entry.written ?? { detail: contractDetail(entry), documents: documentsOf(entry) })
        : undefined;
    },
  };
};

export type WrittenContracts = ReturnType<typeof createWrittenContracts>;
