/*
 * Turns a closed tender into the catalogue entry of its result. The contract date decides the
 * shape: once it has passed, the result is an award with period and documents, and with amounts
 * where the tender had a value; until then it only names a stage of evaluation. One generator,
 * seeded with the result's number, supplies the draws in order, so a draw added or moved changes
 * what comes after it for the same number.
 */
import type { BidAwardDetail } from '../../App/tenders/records/detailRecords';
import { daysBetween, type Entry, officeHour } from './entries';
import { createRandom, idOf } from './random';

const STAGES = [
  'TECHNICAL_BID_OPENING_DATE',
  'TECHNICAL_EVALUATION_DATE',
  'FINANCIAL_BID_OPENING_DATE',
  'FINANCIAL_EVALUATION_DATE',
] as const;

/** The result of a closed tender: an award, or the stage that its evaluation has reached. */
export const makeResult = (tender: Entry, number: number, now: number): Entry => {
  const random = createRandom(number);
  const { record } = tender;
  const deadline = record.bidDeadLine ?? now;
  // Signing comes 15 to 120 days after the deadline. With a draw of 30, a tender closed 40 days
  // ago is awarded and one closed 20 days ago is not.
  const contractDate = officeHour(deadline, random.int(15, 120), random.int(10, 17));
  const awarded = contractDate <= now;
  // The upper bound is the whole days since the deadline. On the last of them 11 o'clock may still
  // lie ahead, which is why the date is capped at now wherever it is used below.
  const stageDate = awarded
    ? contractDate
    : officeHour(deadline, random.int(0, Math.floor(daysBetween(deadline, now))), 11);
  // From 0.78 up to just under 1.03 of the estimate: a draw of 0.5 gives 0.905, so 1,000,000
  // becomes 905,000. Both currencies use the same share and so stay in proportion.
  const share = 0.78 + random.next() * 0.25;
  const contractAmount = awarded && record.value ? Math.round(record.value * share) : undefined;
  const inUsd = awarded && record.valueInUsd ? Math.round(record.valueInUsd * share) : undefined;
  const entity = tender.entity === 'GLOBAL_TENDER' ? 'GLOBAL_TENDER_RESULT' : 'TENDER_RESULT';
  // Tenders name an earlier award through the same function and prefixes, so a changed prefix here
  // would break those references.
  const id = idOf(entity === 'TENDER_RESULT' ? '3' : '4', number);

  const award: BidAwardDetail = {
    bidAwardId: id,
    tenderEntity: entity,
    tenderId: tender.id,
    sourceBidAwardId: `AOC/${record.sourceTenderId}`,
    bidAwardStage: awarded ? 'AOC_DATE' : random.pick(STAGES),
    bidAwardStageDate: Math.min(stageDate, now),
    contractDate: awarded ? contractDate : undefined,
    estimatedContractDatePresent: awarded && random.chance(0.05),
    contractPeriod: awarded ? random.int(2, 36) * 30 : undefined,
    contractAmount,
    contractAmountInUsd: inUsd,
    // Some tell their amount only under its other name.
    ...(number % 3 && { value: contractAmount, valueInUsd: inUsd }),
    currency: record.currency,
    estimatedValuePresent: record.estimatedValuePresent,
    aocDescription: record.tenderDescription,
    translatedAocDescription: record.translatedTenderDescription,
    tenderDescription: record.tenderDescription,
    purchaserName: record.purchaserName,
    displayPurchaserName: record.displayPurchaserName,
    sectorNames: record.sectorNames,
    typeOfContract: record.typeOfContract,
    procurementSource: record.procurementSource,
    location: record.location,
    secondaryLocations: record.secondaryLocations,
    documentCount: awarded ? random.int(0, 3) : 0,
    updatedFields: random.chance(0.1) ? ['bidAward'] : [],
  };
  // Title and search texts stay those of the tender, but the measures are replaced whole: its
  // posting date and value are no longer there to sort by.
  return {
    ...tender,
    id,
    entity,
    closes: Math.min(stageDate, now),
    record: award,
    facets: { ...tender.facets, RESULT_STAGE: [awarded ? 'AOC Released' : 'Under Evaluation'] },
    measures: {
      RELEVANCE: Math.min(stageDate, now),
      CONTRACT_DATE: award.contractDate,
      CONTRACT_VALUE: inUsd ?? contractAmount,
      DATE_CREATED: Math.min(stageDate, now),
      DATE_PUBLISHED_INITIAL: deadline,
    },
  };
};
