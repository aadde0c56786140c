import { rootNavigation } from '../navigation/rootNavigation';
import type { ListRecord } from '../tenders/records/listRecords';

/** One function for every card of every list. */
export const openRecord = (tender: ListRecord, index: number): void => {
  rootNavigation.navigate('Detail', { tender, index });
};

/** The same, at the notes that the user has on it. */
export const openNotes = (tender: ListRecord, index: number): void => {
  rootNavigation.navigate('Detail', { tender, index, action: 'SCROLL_TO_EVALUTION_SECTION' });
};
