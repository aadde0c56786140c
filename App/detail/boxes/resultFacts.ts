import { getAmountString } from '../../tenders/filters/amounts/amountTexts';
import {
  getBidAwardContractPeriodString,
  getDateString,
} from '../../tenders/records/recordHelpers';
import type { TenderResultRecord } from '../../tenders/records/recordParts';
import type { DetailFact } from '../frame/Facts';

/** Days never get so many: it is the day on which the contract ends. */
const FIRST_DATE = 10 ** 10;

const periodText = (contractPeriod?: number): string =>
  (contractPeriod ?? 0) > FIRST_DATE
    ? getDateString(contractPeriod)
    : getBidAwardContractPeriodString({ contractPeriod });

/** What became of an archived tender. */
export const resultFacts = ({
  contractAmount,
  contractDate,
  contractPeriod,
}: TenderResultRecord): readonly DetailFact[] => [
  { title: 'Contract Date', value: getDateString(contractDate), tone: 'open' },
  { title: 'Contract Period', value: periodText(contractPeriod), tone: 'open' },
  {
    title: 'Contract Amount',
    value: getAmountString(contractAmount, 'TENDERS_RESULTS'),
    tone: 'amount',
  },
];
