import type { ListRecord } from '../../tenders/records/listRecords';
import { errorProblems, errorReport, isUnchanged, shownValues } from './errorReport';

const NOW = 1_800_000_000_000;
const TENDER: ListRecord = {
  tenderId: '1',
  tenderEntity: 'TENDER_LISTING',
  sourceTenderId: 'T-1',
  purchaserName: 'PWD',
  value: 1_250_000,
  location: { district: 'Pune', state: 'Maharashtra' },
  bidDeadLine: NOW + 5,
};

test('only what differs from the tender as it is shown is worth a report', () => {
  const shown = shownValues(TENDER, 'ALL_TENDERS', NOW);
  expect(shown).toEqual({
    authority: 'PWD',
    sourceTenderId: 'T-1',
    location: 'Pune, Maharashtra',
    tenderAmount: '12.5 Lac',
    emd: 'Refer document',
    openingDate: String(NOW),
    closingDate: String(NOW + 5),
    remarks: '',
  });
  expect(isUnchanged(shown, { ...shown, remarks: ' ' })).toBe(true);
  const values = { ...shown, remarks: 'Postponed', closingDate: String(NOW + 9) };
  expect(isUnchanged(shown, values)).toBe(false);
  expect(errorReport(TENDER, values)).toEqual({
    tenderId: '1',
    sourceTenderId: 'T-1',
    authorityName: 'PWD',
    location: 'Pune, Maharashtra',
    amount: '12.5 Lac',
    emd: 'Refer document',
    openingDate: NOW,
    closingDate: NOW + 9,
    comments: 'Postponed',
  });
});

test('an id that the tender lacks is asked for at once, and blanks are none', () => {
  const shown = shownValues({ tenderId: '1' }, 'GLOBAL_TENDERS', NOW);
  expect(isUnchanged(shown, shown)).toBe(false);
  for (const values of [shown, { ...shown, authority: ' ', sourceTenderId: ' ' }]) {
    expect(errorProblems(values)).toEqual({
      authority: 'Authority must not be blank',
      sourceTenderId: 'Tender Id must not be blank',
    });
  }
});
