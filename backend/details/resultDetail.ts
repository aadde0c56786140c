/*
 * Turns a tender result into its detail page, with invented bidders, evaluation stages and an
 * authority. The contract date decides whether the result counts as awarded, and the bidders,
 * ranks and reference number follow from it. All draws share one generator in a fixed order,
 * bidders first, so moving a call changes the values after it. `stagesOf` draws nothing and also
 * serves the result lookups.
 */
import type { BidAwardDetail } from '../../App/tenders/records/detailRecords';
import type { BidderDetail, ResultStage } from '../../App/tenders/records/recordParts';
import type { Catalogue } from '../data/catalogue';
import { companyName } from '../data/companies';
import { type Entry, pageIdOf, writeDate } from '../data/entries';
import { type Random, randomOf } from '../data/random';
import { documentsOf } from '../documents/documents';
import { authorityOf } from './authority';

const STAGES = [
  { code: 'TECHNICAL_BID_OPENING_DATE', label: 'Technical Bid Opening Date' },
  { code: 'TECHNICAL_EVALUATION_DATE', label: 'Technical Evaluation Date' },
  { code: 'FINANCIAL_BID_OPENING_DATE', label: 'Financial Bid Opening Date' },
  { code: 'FINANCIAL_EVALUATION_DATE', label: 'Financial Evaluation Date' },
  { code: 'AOC_DATE', label: 'AOC Date' },
];

/** The stages that an evaluation has gone through since the tender closed. */
export const stagesOf = ({ record, measures }: Entry): readonly ResultStage[] => {
  // An unknown or missing stage gives -1 + 1 = 0, hence an empty list and no division by zero
  // below.
  const reached = STAGES.findIndex(({ code }) => code === record.bidAwardStage) + 1;
  const closed = measures.DATE_PUBLISHED_INITIAL ?? 0;
  const latest = record.bidAwardStageDate ?? closed;
  // Spaces the stages evenly, the last one on the latest date: four stages over 40 days fall on
  // days 10, 20, 30 and 40.
  return STAGES.slice(0, reached).map(({ label }, index) => ({
    key: label,
    value: writeDate(closed + ((latest - closed) * (index + 1)) / reached),
  }));
};

/** The lowest bid comes first, and nearly always wins. */
const biddersOf = (random: Random, { record, sizes }: Entry): readonly BidderDetail[] => {
  const lowest = record.contractAmountInUsd ?? record.contractAmount;
  const awarded = record.contractDate !== undefined;
  const winner = random.chance(0.9) ? 0 : 1;
  const city = record.location?.district ?? '';
  return Array.from({ length: sizes?.bidders ?? random.int(2, 16) }, (_, index) => {
    // Bids step by 3 percent around the winner, whose bid equals the contract amount. If the
    // second bidder wins at 1,000,000, the first bid is 970,000 and the third 1,030,000.
    const bid = lowest && Math.round(lowest * (1 + 0.03 * (index - winner)));
    const bidder = {
      bidderName: companyName(random, city),
      bidRank: awarded ? `L${index + 1}` : undefined,
    };
    return awarded && index === winner
      ? { ...bidder, awarded, awardedValue: bid, bidderAddress: `Market Road, ${city}` }
      : { ...bidder, bidValue: bid, bidStatus: awarded ? 'Not Awarded' : 'Under Evaluation' };
  });
};

export const resultDetail = (
  entry: Entry<BidAwardDetail>,
  catalogue: Catalogue,
): BidAwardDetail => {
  const random = randomOf(entry.id);
  const { record } = entry;
  const { currency, contractDate } = record;
  // About one result in ten shows no bidders, unless `sizes` asks for some. The count and the
  // award flag are then left undefined.
  const bidders = random.chance(0.1) && !entry.sizes?.bidders ? [] : biddersOf(random, entry);
  return {
    ...record,
    ...authorityOf(random, record),
    currency: typeof currency === 'string' ? { currency } : currency,
    sourceTenderId: catalogue.find(record.tenderId ?? '')?.record.sourceTenderId,
    internalTenderId: record.tenderId && pageIdOf(record.tenderId),
    bidAwardRefNo: contractDate
      ? `${random.int(1, 400)}/${new Date(contractDate).getFullYear()}`
      : undefined,
    sectors: record.sectorNames?.map((sectorName) => ({ sectorName })),
    aocDetailsAvailable: Boolean(record.documentCount),
    resultStages: stagesOf(entry),
    bidderDetails: bidders,
    bidderDetailPresent: bidders.length > 0,
    bidCount: bidders.length || undefined,
    awardedToLowestTenderer:
      contractDate && bidders.length > 0 ? bidders[0]?.awarded === true : undefined,
    documents: documentsOf(entry).map(({ document }) => document),
  };
};
