/*
 * Checks costFacts by writing each fact as one string, with "*" for an updated field and ">" for a
 * fact that can be pressed. The cases cover full amounts, missing ones with and without documents,
 * and global tenders.
 */
import type { TenderDetail } from '../../tenders/records/detailRecords';
import { costFacts } from './costFacts';

/**
 * An empty function is enough, because the cases only ask whether onPress is there and never call
 * it.
 */
const page = { showDocuments: () => {} };

test.each<[string, TenderDetail, 'ALL_TENDERS' | 'GLOBAL_TENDERS', readonly string[]]>([
  [
    'each amount in full, and 0 as an amount',
    { emd: 12_345_678, documentCost: 2500.456, tenderFee: 0 },
    'ALL_TENDERS',
    ['EMD: ₹ 1,23,45,678', 'Document Cost: ₹ 2,500.46', 'Tender Fee: ₹ 0'],
  ],
  [
    'where the missing ones may stand, and what has changed',
    { emd: 1, documentCount: 3, updatedFields: ['tenderFee'] },
    'ALL_TENDERS',
    ['EMD: ₹ 1', 'Document Cost: Refer document >', 'Tender Fee*: Refer document >'],
  ],
  [
    'nothing where there is no document, whatever the list holds',
    { documentCount: 0, documents: [{}] },
    'ALL_TENDERS',
    ['EMD: NA', 'Document Cost: NA', 'Tender Fee: NA'],
  ],
  [
    'only the earnest money abroad, in dollars too',
    { emd: 1000, emdInUsd: 1100, currency: { currency: 'EUR' }, tenderFee: 5 },
    'GLOBAL_TENDERS',
    ['EMD: EUR 1,000 (USD 1,100)'],
  ],
  ['dollars where no currency is told', { emd: 1000 }, 'GLOBAL_TENDERS', ['EMD: USD 1,000']],
])('the costs show %s', (_, record, mode, costs) => {
  // Comparing the whole list also proves that the tender fee of 5 gets no row in global mode.
  const facts = costFacts(record, mode, page);
  expect(
    facts.map(
      ({ title, isUpdated, value, onPress }) =>
        `${title}${isUpdated ? '*' : ''}: ${value}${onPress ? ' >' : ''}`,
    ),
  ).toEqual(costs);
});
