/*
 * Combines two sources of answers to a contract: invented ones, written anew from the counts in
 * the record, and real additions, kept in memory for as long as this store lives. The record
 * itself is never changed, so lists and counts must both add the two sources together.
 */
import type { ContractResponder } from '../../App/tenders/records/recordParts';
import { companyName, emailOf, indianMobile, personName } from '../data/companies';
import { type Entry, officeHour } from '../data/entries';
import { type Random, randomOf } from '../data/random';

export interface Responses {
  readonly called: readonly ContractResponder[];
  readonly interested: readonly ContractResponder[];
}

const FEW_OR_MANY = ['1-5', '6-10', '11-20', '21-50', '50+'] as const;
const SIZES = ['Less than 5 Lacs', '5-25 Lacs', '25-50 Lacs', '1 Crore - 10 Crore'] as const;

const writeResponder = (random: Random, { record }: Entry, days: number): ContractResponder => {
  const contactName = personName(random);
  return {
    contactName,
    companyName: companyName(random, record.location?.district ?? ''),
    contactNumber: indianMobile(random),
    contactEmail: emailOf(contactName),
    dateCreated: officeHour(record.startDate ?? 0, days, random.int(9, 18)),
    verified: random.chance(0.6),
    experienceInYears: random.pick(FEW_OR_MANY),
    numberOfContractsDone: random.pick(FEW_OR_MANY),
    sizeOfLargestContract: random.pick(SIZES),
    message: random.chance(0.7) ? 'We are ready to start next week. Please call us.' : undefined,
    gstNumber: '27ABCDE1234F1Z5',
  };
};

const writeResponses = (entry: Entry): Responses => {
  const random = randomOf(entry.id);
  const { responseCount = 0, interestCount = 0 } = entry.record;
  // The first answer gets the highest day number, which puts the latest first: a count of 4 gives
  // days 4, 3, 2 and 1 after the start.
  const write = (count: number) =>
    Array.from({ length: count }, (_, index) => writeResponder(random, entry, count - index));
  // Interested answers are part of `responseCount`: 7 responses with 3 interested leave 4 that
  // called.
  return { called: write(responseCount - interestCount), interested: write(interestCount) };
};

/**
 * Shared by all contracts without additions, so it must not be changed in place; `add` builds new
 * arrays instead.
 */
const NONE: Responses = { called: [], interested: [] };

/** Who answered which contract; the latest answers come first. */
export const createContractResponses = () => {
  const added = new Map<string, Responses>();
  const addedTo = ({ id }: Entry): Responses => added.get(id) ?? NONE;
  return {
    to: (entry: Entry): Responses => {
      const before = writeResponses(entry);
      const { called, interested } = addedTo(entry);
      return {
        called: [...called, ...before.called],
        interested: [...interested, ...before.interested],
      };
    },
    add: (entry: Entry, kind: keyof Responses, responder: ContractResponder): void => {
      const earlier = addedTo(entry);
      added.set(entry.id, { ...earlier, [kind]: [responder, ...earlier[kind]] });
    },
    // Counts without writing any responders. With 7 responses, 3 of them interested, one added
    // call and two added interests give 10 responses, 5 interested and 5 contacts.
    countsOf: (entry: Entry) => {
      const { called, interested } = addedTo(entry);
      const { responseCount = 0, interestCount = 0 } = entry.record;
      return {
        responseCount: responseCount + called.length + interested.length,
        interestCount: interestCount + interested.length,
        contactCount: responseCount - interestCount + called.length,
      };
    },
  };
};

export type ContractResponses = ReturnType<typeof createContractResponses>;
