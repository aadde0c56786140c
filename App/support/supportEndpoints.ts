import type { ApiClient } from '../core/api/client';

export const supportEndpoints = (client: ApiClient) => ({
  submitQuery: (form: object) => client.post<unknown>('/api/v1/contactUs', form),

  reportMissingTender: (report: object) =>
    client.post<unknown>('/api/v1/missing-tenders/tenders', report),

  reportMissingTenderResult: (report: object) =>
    client.post<unknown>('/api/v1/missing-tenders/tender-results', report),

  reportError: (report: object) =>
    client.post<unknown>('/api/v1/missing-tenders/errorTender', report),

  reportMissingDocument: (report: object) =>
    client.post<unknown>('/api/tender-listings/missing-document', report),
});

export type SupportEndpoints = ReturnType<typeof supportEndpoints>;
