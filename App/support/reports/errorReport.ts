import {
  getAmountString,
  getCurrency,
  getEmdString,
} from '../../tenders/filters/amounts/amountTexts';
import type { ListRecord } from '../../tenders/records/listRecords';
import {
  getClosingDate,
  getEffectiveId,
  getLocationString,
  getPurchaserName,
} from '../../tenders/records/recordHelpers';
import type { TenderMode } from '../../tenders/tenderModes';
import { isFilled } from '../../ui/form/fieldRules';
import type { Problems } from '../../ui/form/useFields';
import type { TenderErrorReport } from '../supportEndpoints';

/** Dates are written in epoch milliseconds. */
export interface ErrorValues {
  readonly authority: string;
  readonly sourceTenderId: string;
  readonly location: string;
  readonly tenderAmount: string;
  readonly emd: string;
  readonly openingDate: string;
  readonly closingDate: string;
  readonly remarks: string;
}

/** The field's label already tells the currency of home. */
const withoutRupee = (amount = ''): string => amount.replace(/^₹ /, '');

/** The tender as the app shows it. */
export const shownValues = (tender: ListRecord, mode: TenderMode, now: number): ErrorValues => {
  const currency = getCurrency(tender);
  return {
    authority: getPurchaserName(tender),
    sourceTenderId: tender.sourceTenderId ?? '',
    location: getLocationString(tender, mode),
    tenderAmount: withoutRupee(getAmountString(tender.value, mode, currency)),
    emd: withoutRupee(getEmdString(tender.emd, mode, currency)),
    openingDate: String(tender.postingDate || now),
    closingDate: String(getClosingDate(tender) || now),
    remarks: '',
  };
};

/** Nothing was said to be wrong. An id that is missing is to be filled in, whatever else is right. */
export const isUnchanged = (shown: ErrorValues, values: ErrorValues): boolean =>
  shown.sourceTenderId !== '' &&
  Object.entries(shown).every(
    ([field, text]) => values[field as keyof ErrorValues].trim() === text.trim(),
  );

export const errorProblems = ({
  authority,
  sourceTenderId,
}: ErrorValues): Problems<ErrorValues> => ({
  authority: isFilled(authority) ? undefined : 'Authority must not be blank',
  sourceTenderId: isFilled(sourceTenderId) ? undefined : 'Tender Id must not be blank',
});

export const errorReport = (tender: ListRecord, values: ErrorValues): TenderErrorReport => ({
  tenderId: getEffectiveId(tender),
  sourceTenderId: values.sourceTenderId,
  authorityName: values.authority,
  location: values.location,
  amount: values.tenderAmount,
  emd: values.emd,
  openingDate: Number(values.openingDate),
  closingDate: Number(values.closingDate),
  comments: values.remarks,
});
