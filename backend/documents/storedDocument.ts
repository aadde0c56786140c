import type { TenderDocument } from '../../App/tenders/records/recordParts';
import type { File } from './archive';

/** A file with what the record says of it. */
export interface StoredDocument extends File {
  readonly document: TenderDocument & { readonly ombrelDocumentId: string };
}
