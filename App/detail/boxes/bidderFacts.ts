/*
 * Turns one bidder, or the outcome of the whole bidding, into titled rows for a Facts list. A
 * winner's row set and a loser's differ, but both get their amount text from one helper that adds
 * the rank.
 */
import { getAmountString } from '../../tenders/filters/amounts/amountTexts';
import type { BidAwardDetail } from '../../tenders/records/detailRecords';
import type { BidderDetail } from '../../tenders/records/recordParts';
import type { TenderMode } from '../../tenders/tenderModes';
import type { DetailFact } from '../frame/Facts';

const bidText = (tenderMode: TenderMode, amount?: number, rank?: string): string => {
  // Without an amount the rank is dropped as well. 0 is not caught here and goes on to
  // getAmountString.
  if (amount === undefined) return '-';
  const text = getAmountString(amount, tenderMode) ?? '-';
  // In results mode, 12,340,000 with rank L1 becomes "₹ 1.2 Cr (L1)".
  return rank ? `${text} (${rank})` : text;
};

/** What a bidder offered, or won. */
export const bidderFacts = (
  { bidderName, bidderAddress, bidValue, awardedValue, bidRank, bidStatus, awarded }: BidderDetail,
  tenderMode: TenderMode,
): readonly DetailFact[] => {
  const name = { title: 'Bidder Name', value: bidderName, isWide: true };
  // A bidder whose awarded flag is missing counts as not awarded.
  return awarded
    ? [
        name,
        { title: 'Bidder Address', value: bidderAddress, isWide: true },
        { title: 'Award Amount', value: bidText(tenderMode, awardedValue, bidRank) },
      ]
    : [
        name,
        { title: 'Bid Value', value: bidText(tenderMode, bidValue, bidRank) },
        { title: 'Status', value: bidStatus },
      ];
};

/** How the bids ended, as far as the record tells. */
export const biddingFacts = ({
  awardedToLowestTenderer: isLowest,
  bidCount,
}: Pick<BidAwardDetail, 'awardedToLowestTenderer' | 'bidCount'>): readonly DetailFact[] => [
  ...(isLowest === undefined ? [] : [{ title: 'Awarded To L1', value: isLowest ? 'Yes' : 'No' }]),
  ...(bidCount === undefined ? [] : [{ title: 'Number of Bids', value: String(bidCount) }]),
];
