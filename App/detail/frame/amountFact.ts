import type { ListRecord } from '../../tenders/records/listRecords';
import { checkIfDocumentsAvailable } from '../../tenders/records/recordHelpers';
import type { PageActions } from './boxProps';
import type { DetailFact } from './Facts';

/** An amount that isn't told may stand in the documents: then it leads there, else it is "NA". */
export const amountFact = (
  text: string | undefined,
  record: ListRecord,
  { showDocuments }: Pick<PageActions, 'showDocuments'>,
): Pick<DetailFact, 'value' | 'onPress'> => {
  if (text && text !== 'Refer document') return { value: text };
  return checkIfDocumentsAvailable(record)
    ? { value: 'Refer document', onPress: showDocuments }
    : { value: 'NA' };
};
