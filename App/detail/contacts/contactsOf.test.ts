/*
 * Checks the rows, links and addresses that contactsOf gives for tenders, results, global tenders
 * and contracts. Facts are written as short strings, which lets a case show at once the title, the
 * value, the updated mark and whether the row is a link.
 */
import type { ListRecord } from '../../tenders/records/listRecords';
import type { TenderMode } from '../../tenders/tenderModes';
import type { DetailFact } from '../frame/Facts';
import { contactsOf } from './contactsOf';

/** For example "Tender Id: 5 >", where ">" marks a link, or "Bid Award Id*: View >" a changed one. */
const written = ({ title, value, isUpdated, onPress }: DetailFact): string =>
  `${title}${isUpdated ? '*' : ''}: ${value || '-'}${value && onPress ? ' >' : ''}`;

/**
 * Closes the list for tenders and results that know neither authority nor address. The authority
 * has an onPress even then, but the ">" is written only beside a value.
 */
const REST = ['Tender Authority: -', 'Purchaser Address: -'];

test.each<[string, TenderMode, ListRecord, readonly string[]]>([
  ['a bare tender', 'ALL_TENDERS', {}, ['Tender Id: -', 'Tender No: -', ...REST]],
  [
    'a tender with a new result',
    'ALL_TENDERS',
    { tenderId: '1', sourceTenderId: 'S1', awardId: '9', updatedFields: ['bidAward'] },
    ['Tender Id: S1 >', 'Tender No: -', 'Bid Award Id*: View >', ...REST],
  ],
  [
    'a tender abroad',
    'GLOBAL_TENDERS',
    { sourceTenderId: 'G1', mfa: { cleanedName: 'A Bank' }, purchaser: { purchaserName: 'Port' } },
    [
      'Global Tender Id: G1',
      'Global Tender No: -',
      'Tender Authority: Port >',
      'Funding Agency: A Bank',
      'Purchaser Address: -',
    ],
  ],
  [
    'a result whose tender has no page',
    'TENDERS_RESULTS',
    { bidAwardId: '9', tenderId: '1' },
    ['Award Id: -', 'Award No: -', 'Tender Id: 1', ...REST],
  ],
  [
    'a result whose tender goes by another id',
    'TENDERS_RESULTS',
    { bidAwardId: '9', internalTenderId: '1', sourceTenderId: 'S1' },
    ['Award Id: -', 'Award No: -', 'Tender Id: - >', ...REST],
  ],
  ['a contract', 'CONTRACTS', { contractId: 'C1' }, ['Contact Name: -']],
])('the contacts of %s', (_, mode, record, facts) => {
  // Only the rows above the e-mail addresses are compared here. In the case of another id, "- >"
  // appears because the dash is the value itself there, not the filler for a missing one.
  expect(contactsOf(record, mode).above.map(written)).toEqual(facts);
});

// Undefined and an empty list are different answers: the first leaves the e-mail part out, the
// second keeps its title with no address under it.
test.each<[string, TenderMode, ListRecord, readonly string[] | undefined]>([
  ['the authority', 'ALL_TENDERS', { purchaserEmails: ['a@b.in'] }, ['a@b.in']],
  [
    'its contact person',
    'ALL_TENDERS',
    { contactPersonInfoDto: { emails: ['c@b.in'] } },
    ['c@b.in'],
  ],
  ['nobody', 'ALL_TENDERS', {}, undefined],
  ['nobody for a contract, which says so', 'CONTRACTS', {}, []],
])('the addresses are those of %s', (_, mode, record, addresses) => {
  // The optional chaining turns a missing emails part into undefined, which is what the case of
  // nobody expects.
  expect(contactsOf(record, mode).emails?.addresses).toEqual(addresses);
});
