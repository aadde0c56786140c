/*
 * Runs chooseLeadBanner with a fixed chance in place of Math.random, so each row has one outcome.
 */
import type { TenderMode } from '../../tenders/tenderModes';
import { chooseLeadBanner } from './leadBanner';

// A chance of exactly 0.5 still falls to the loan. The later rows show that chance has no say once
// one offer is closed.
test.each<[string[], TenderMode, number, string | null]>([
  [[], 'ALL_TENDERS', 0.5, 'LOAN_APPLICATION'],
  [[], 'ALL_TENDERS', 0.51, 'USER_QUERY'],
  [['MATERIAL'], 'ALL_TENDERS', 0.9, 'LOAN_APPLICATION'],
  [['FINANCE'], 'TENDERS_RESULTS', 0, 'USER_QUERY'],
  [['FINANCE', 'MATERIAL'], 'ALL_TENDERS', 0, null],
  [[], 'GLOBAL_TENDERS', 0.9, 'LOAN_APPLICATION'],
  [['FINANCE'], 'GLOBAL_TENDERS', 0, null],
])('who asked for %j is offered, in %s, at %d: %s', (submitted, mode, chance, banner) => {
  expect(chooseLeadBanner(submitted, mode, () => chance)).toBe(banner);
});
