import type { TenderMode } from '../../tenders/tenderModes';
import { type MissingValues, missingProblems, missingReport, NOTHING_TYPED } from './missingReport';

const FILTER = { STATE: ['Goa'] };

test.each<[TenderMode, Partial<MissingValues>, object]>([
  [
    'ALL_TENDERS',
    { authority: 'PWD', tenderId: 'T-1', bidAwardId: 'left from nowhere' },
    {
      authorityName: 'PWD',
      tenderId: 'T-1',
      website: '',
      amount: '',
      comments: '',
      tenderEntity: 'TENDER_LISTING',
    },
  ],
  [
    'TENDERS_RESULTS',
    { authority: 'PWD', tenderId: 'T-1', bidAwardId: 'A-1', contractAmount: '5' },
    {
      authorityName: 'PWD',
      tenderId: 'T-1',
      bidAwardId: 'A-1',
      website: '',
      contractAmount: '5',
      comments: '',
      tenderEntity: 'TENDER_RESULT',
    },
  ],
  [
    'GLOBAL_TENDERS',
    { tenderDescription: 'A bridge', regionOrCountry: 'Nepal' },
    {
      authorityName: '',
      regionOrCountry: 'Nepal',
      website: '',
      amount: '',
      tenderDescription: 'A bridge',
      tenderEntity: 'GLOBAL_TENDER',
    },
  ],
])('%s: what is enough, and how it is sent', (mode, typed, body) => {
  const values = { ...NOTHING_TYPED, ...typed };
  expect(missingProblems(mode)(values)).toEqual({});
  expect(missingReport(mode, values, FILTER)).toEqual({ ...body, filter: FILTER });
});

test.each<[Partial<MissingValues>, string[]]>([
  [{}, ['authority', 'tenderId']],
  [{ authority: ' ', tenderId: '\n' }, ['authority', 'tenderId']],
  [{ authority: 'PWD', tenderId: '1', tenderAmount: '1,00,000' }, ['tenderAmount']],
  [{ authority: 'PWD', tenderId: '1', tenderAmount: '12.5' }, ['tenderAmount']],
  [{ authority: 'PWD', tenderId: '1', website: 'pwd' }, ['website']],
  [{ authority: 'PWD', tenderId: '1', website: 'www.ireps.gov.in' }, []],
])('%j lacks %j', (typed, fields) => {
  const problems = missingProblems('ALL_TENDERS')({ ...NOTHING_TYPED, ...typed });
  expect(Object.keys(problems)).toEqual(fields);
});
