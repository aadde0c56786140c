import type { ApiClient } from '../core/api/client';
import type { TenderEntityKey } from '../search/tenderModes';

/** Tells that a document is missing from a record. */
export interface MissingDocumentReport {
  readonly entityId: string;
  readonly comment: string;
  readonly tenderEntity: TenderEntityKey;
}

export const supportEndpoints = (client: ApiClient) => ({
  submitQuery: (form: object) => client.post<unknown>('/api/v1/contactUs', form),

  reportMissingTender: (report: object) =>
    client.post<unknown>('/api/v1/missing-tenders/tenders', report),

  reportMissingTenderResult: (report: object) =>
    client.post<unknown>('/api/v1/missing-tenders/tender-results', report),

  reportError: (report: object) =>
    client.post<unknown>('/api/v1/missing-tenders/errorTender', report),

  reportMissingDocument: (report: MissingDocumentReport) =>
    client.post<unknown>('/api/tender-listings/missing-document', report),
});

export type SupportEndpoints = ReturnType<typeof supportEndpoints>;
