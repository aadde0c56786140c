import type { ListRecord } from '../../tenders/records/listRecords';
import type { TenderMode } from '../../tenders/tenderModes';

/**
 * How much of a record the visitor may read. A signed-out one sees the boxes with names and prices
 * closed; after a number of pages most others close too.
 */
export type Access = 'full' | 'signedOut' | 'walled';

/** What a box may ask of the page around it. One object for as long as the page lives. */
export interface PageActions {
  readonly showDocuments: () => void;
  /** Fetches the record again; its row in the lists follows it. */
  readonly refresh: () => void;
  readonly showNotes: () => void;
}

/** What every box of a detail page is given. */
export interface BoxProps {
  /**
   * The full record. Only a box that is marked `isEarly` in the table of pages also gets the row of
   * a list, in which any field may be missing.
   */
  readonly record: ListRecord;
  /** That of the record, which may differ from the one in which the lists are. */
  readonly tenderMode: TenderMode;
  /** The record's place in its list, from 0. */
  readonly tenderIndex: number;
  readonly access: Access;
  /** The bar at the foot of the page offers the main actions; no box repeats them. */
  readonly hasFloatingBar: boolean;
  readonly page: PageActions;
}
