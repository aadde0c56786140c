/*
 * Imitates a slow search for the result of a tender. `start` hands out a request id, and the
 * caller repeats `ask` with it until the state is no longer pending.
 */
import { randomUUID } from 'node:crypto';
import type { TenderResultRecord } from '../../App/tenders/records/recordParts';
import type { Catalogue } from '../data/catalogue';
import { refuse } from '../replies';
import { stagesOf } from './resultDetail';

/** The portal of an authority takes its time: so many questions are answered with "pending". */
const PENDING_REPLIES = 3;

type Lookup =
  | { readonly status: 'PENDING' | 'FAILED' }
  | { readonly status: 'COMPLETED'; readonly result: TenderResultRecord };

/** Looks for the results of closed tenders; those of many were never published. */
export const createResultLookups = (catalogue: Catalogue) => {
  const lookups = new Map<string, { readonly tenderId: string; pending: number }>();
  return {
    start: (tenderId: string): string => {
      const { sizes } =
        catalogue.find(tenderId) ?? refuse(404, 'This tender is no longer available.');
      const requestId = randomUUID();
      lookups.set(requestId, { tenderId, pending: sizes?.polls ?? PENDING_REPLIES });
      return requestId;
    },
    ask: (requestId: string): Lookup => {
      const lookup = lookups.get(requestId) ?? refuse(404, 'Nobody asked for this result.');
      // Counts down before testing: with 3 pending replies, the first three calls leave 2, 1 and 0
      // and the fourth gets the answer. With 0 polls the first call does.
      lookup.pending -= 1;
      if (lookup.pending >= 0) return { status: 'PENDING' };
      // The request stays in the map, so asking again later looks the result up once more.
      const entry = catalogue.resultOf(lookup.tenderId);
      if (!entry) return { status: 'FAILED' };
      const { contractDate, contractPeriod, contractAmount } = entry.record;
      return {
        status: 'COMPLETED',
        result: { contractDate, contractPeriod, contractAmount, resultStages: stagesOf(entry) },
      };
    },
  };
};

export type ResultLookups = ReturnType<typeof createResultLookups>;
