import type { ListRecord } from './listRecords';

/** A record as a signed-out user gets it in a list. */
export const withoutMarks = ({
  viewed,
  saved,
  userNote,
  userNotePresent,
  userActivityDate,
  interested,
  userAllowedToViewDocuments,
  ...row
}: ListRecord): ListRecord => row;
