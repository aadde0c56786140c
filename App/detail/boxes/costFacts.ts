/*
 * Builds the cost rows of a record: the EMD in global modes, and the document cost and tender fee
 * after it elsewhere. Each text goes through amountFact, which also gets the record and the page's
 * showDocuments, and the result is merged with the title and the updated mark.
 */
import { UPDATED_FIELDS_MAP } from '../../core/Constants';
import {
  getCurrency,
  getDocumentCostString,
  getEmdString,
  getTenderFeeString,
} from '../../tenders/filters/amounts/amountTexts';
import type { ListRecord } from '../../tenders/records/listRecords';
import { isGlobalMode, type TenderMode } from '../../tenders/tenderModes';
import { amountFact } from '../frame/amountFact';
import type { PageActions } from '../frame/boxProps';
import type { DetailFact } from '../frame/Facts';

/** Earnest money abroad is also told in dollars, where they are known. */
const emdText = (record: ListRecord, mode: TenderMode): string => {
  const { emd, emdInUsd } = record;
  const text = getEmdString(emd, mode, getCurrency(record), true);
  // The dollar part needs both amounts and a dollar amount other than 0: 1000 in EUR with 1100
  // gives "EUR 1,000 (USD 1,100)".
  return isGlobalMode(mode) && emd !== undefined && emdInUsd
    ? `${text} (${getEmdString(emdInUsd, mode, 'USD', true)})`
    : text;
};

/** What it costs to bid for a tender. */
export const costFacts = (
  record: ListRecord,
  mode: TenderMode,
  page: Pick<PageActions, 'showDocuments'>,
): readonly DetailFact[] => {
  const costOf = (title: string, field: string, text: string): DetailFact => ({
    title,
    isUpdated: record.updatedFields?.includes(field),
    ...amountFact(text, record, page),
  });
  const emd = costOf('EMD', UPDATED_FIELDS_MAP.EMD, emdText(record, mode));
  if (isGlobalMode(mode)) return [emd];
  // The const assertion keeps this a tuple, which TypeScript needs to spread it into fixed
  // parameters.
  const options = [mode, getCurrency(record), true] as const;
  const { DOCUMENT_COST, TENDER_FEE } = UPDATED_FIELDS_MAP;
  return [
    emd,
    costOf('Document Cost', DOCUMENT_COST, getDocumentCostString(record, ...options)),
    costOf('Tender Fee', TENDER_FEE, getTenderFeeString(record, ...options)),
  ];
};
