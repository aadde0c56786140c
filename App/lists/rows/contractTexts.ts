/*
 * Turns a contract's record into the texts of its card. `contractTexts` fills the fixed lines
 * itself and leaves the chips to `contractChips`, which takes the names from `chipsOf` but puts
 * the contract's classification where that has the type of contract.
 */
import { CONTRACTS_CLASSIFICATION } from '../../core/Constants';
import { ownValue, type TextMap } from '../../core/textMap';
import { getAmountString } from '../../search/filters/amountTexts';
import type { ListRecord } from '../../search/records/listRecords';
import { getDateString, getLocationString } from '../../search/records/recordHelpers';
import { isManageContractMode, type TenderMode } from '../../search/tenderModes';
import { type CardTexts, type Chips, chipsOf, nameOf } from './cardTexts';

const CLASSIFICATIONS: TextMap<{ readonly displayName: string }> = CONTRACTS_CLASSIFICATION;

/** Among the user's own contracts the first chip tells how far each has come. */
const contractChips = (record: ListRecord, tenderMode: TenderMode): Chips | undefined => {
  const { contractClassification: kind = '', workflowStatus: status } = record;
  // `rest` is counted before a status joins the names. With four names, two are shown and `rest`
  // is 2; a status in front makes three chips, and `rest` stays 2, since the status was never
  // among the names left out.
  const { names, rest } = chipsOf(record);
  const name = ownValue(CLASSIFICATIONS, kind)?.displayName;
  const isOwn = isManageContractMode(tenderMode) && status;
  const chips = {
    ...(name && { type: { name } }),
    names: isOwn ? [nameOf(status), ...names] : names,
    rest,
  };
  // Without a type or a name the whole value is undefined, so a card gets no empty set of chips.
  return chips.type || chips.names.length ? chips : undefined;
};

/** What the card of a private contract says. */
export const contractTexts = (record: ListRecord, tenderMode: TenderMode): CardTexts => ({
  purchaser: record.contractorName ?? '',
  isUpdated: Boolean(record.updatedFields?.length),
  chips: contractChips(record, tenderMode),
  // The user's own contracts bring their places as a list.
  place: getLocationString({ location: [record.location].flat()[0] }, tenderMode),
  facts: [
    { title: 'Opening Date', value: getDateString(record.startDate) },
    { title: 'Closing Date', value: getDateString(record.endDate) },
    {
      title: 'Contract Amount',
      value: getAmountString(record.contractAmount, tenderMode) ?? '',
    },
  ],
  description: record.workDescription,
});
