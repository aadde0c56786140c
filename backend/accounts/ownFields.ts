import type { ListRecord } from '../../App/tenders/records/listRecords';
import type { Account } from './account';

/** What a record tells of the account that looks at it. */
export const ownFields = ({ marks, called, notes }: Account, id: string): ListRecord => ({
  viewed: marks.VIEWED.has(id),
  saved: marks.FOLLOWED.has(id),
  interested: marks.INTERESTED.has(id),
  ...(called.has(id) && { contactEnabled: false }),
  userNote: notes.get(id),
  userNotePresent: notes.has(id),
});
