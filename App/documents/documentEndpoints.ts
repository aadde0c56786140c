/*
 * Builds the calls for document downloads on top of a given client. The calls that fetch a link
 * differ by kind of record but share one reply shape, and all ask for a fresh answer; leaving out
 * the document id asks for the archive instead of one file. The remaining calls only post to the
 * backend about downloads.
 */
import { address } from '../core/api/address';
import type { ApiClient } from '../core/api/client';
import { shapedReply } from '../core/api/shapedReply';
import { recordOf, text } from '../core/shapes';
import { apiKeyOf, type TenderMode } from '../tenders/tenderModes';

const documentLink = recordOf({
  /** "ACCEPTED" while the archive is being prepared. */
  status: text,
  /** The address of the file, once there is one. */
  data: text,
});

interface DocumentRequest {
  readonly tenderMode: TenderMode;
  /** The record. */
  readonly itemId: string;
  /** Without one, the archive of all documents. */
  readonly ombrelDocumentId?: string;
}

/** A signed link ends, and an archive that is being prepared gets done. */
const FRESH = { fresh: true };

/**
 * "d1" adds "/d1" to the path. Without an id nothing is added, so the path ends at the record.
 */
const oneDocument = (id?: string): string => (id ? address`/${id}` : '');

export const documentEndpoints = (client: ApiClient) => ({
  // The optional id belongs to the path, so it has to be joined before the query with the tender
  // entity.
  downloadDocuments: ({ itemId, ombrelDocumentId, tenderMode }: DocumentRequest) =>
    shapedReply(
      documentLink,
      client.get(
        address`/api/tender-listing/v4/documents/download/${itemId}` +
          oneDocument(ombrelDocumentId) +
          address`?tenderEntity=${apiKeyOf(tenderMode)}`,
        undefined,
        FRESH,
      ),
    ),

  // Takes no mode, because the path itself names the kind of record.
  downloadBidAwardDocuments: ({ itemId, ombrelDocumentId }: Omit<DocumentRequest, 'tenderMode'>) =>
    shapedReply(
      documentLink,
      client.get(
        address`/api/bid-award/v4/documents/download/${itemId}` + oneDocument(ombrelDocumentId),
        undefined,
        FRESH,
      ),
    ),

  // Here record and document both travel in the query, and the document's parameter is sent even
  // when no id is given.
  downloadContractsDocuments: ({ itemId, ombrelDocumentId = '', tenderMode }: DocumentRequest) =>
    shapedReply(
      documentLink,
      client.get(
        address`/api/documents/download?entityId=${itemId}&tenderEntity=${apiKeyOf(tenderMode)}&ombrelDocumentId=${ombrelDocumentId}`,
        undefined,
        FRESH,
      ),
    ),

  unsuccessfulDocumentDownload: (recordId: string) =>
    client.post<unknown>(address`/api/v1/user-preference/unsuccessful-tenderDownload/${recordId}`),

  incrementDocumentDownload: () => client.post<unknown>('/api/v1/user/incrementDocumentDownload'),
});

export type DocumentEndpoints = ReturnType<typeof documentEndpoints>;
