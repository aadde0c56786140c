import { rootNavigation } from '../navigation/rootNavigation';
import type { ListRecord } from '../search/records/listRecords';

/** One function for every card of every list. */
export const openRecord = (tender: ListRecord, index: number): void => {
  rootNavigation.navigate('Detail', { tender, index });
};
