/*
 * Flattens the facts into an object from title to value, so the cases can name the rows they care
 * about. A winner, a missing amount and a rejected bidder go through bidderFacts, and two small
 * records through biddingFacts.
 */
import { bidderFacts, biddingFacts } from './bidderFacts';

const valuesOf = (facts: ReturnType<typeof bidderFacts>) =>
  Object.fromEntries(facts.map(({ title, value }) => [title, value]));

test.each([
  [
    'the winner',
    { awarded: true, bidderName: 'A', awardedValue: 12_340_000, bidRank: 'L1' },
    { 'Bidder Name': 'A', 'Bidder Address': undefined, 'Award Amount': '₹ 1.2 Cr (L1)' },
  ],
  ['no amount', { awarded: true, bidRank: 'L1' }, { 'Award Amount': '-' }],
  [
    'an amount in the documents',
    { bidValue: 0, bidRank: 'L2', bidStatus: 'Rejected' },
    { 'Bid Value': 'Refer document (L2)', Status: 'Rejected' },
  ],
])('a bidder with %s', (_, bidder, values) => {
  expect(valuesOf(bidderFacts(bidder, 'TENDERS_RESULTS'))).toMatchObject(values);
});

// With toEqual, an extra row would fail too. False and 0 are known answers and must keep their
// rows.
test('tells of the bidding only what is known', () => {
  expect(biddingFacts({})).toEqual([]);
  expect(valuesOf(biddingFacts({ awardedToLowestTenderer: false, bidCount: 0 }))).toEqual({
    'Awarded To L1': 'No',
    'Number of Bids': '0',
  });
});
