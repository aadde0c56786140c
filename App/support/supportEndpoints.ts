import { address } from '../core/api/address';
import { type ApiClient, QUESTION } from '../core/api/client';
import { shapedReply } from '../core/api/shapedReply';
import { choices, listOf, recordOf, type Shaped, text } from '../core/shapes';
import type { TextMap } from '../core/textMap';
import { apiKeyOf, type TenderEntityKey, type TenderMode } from '../tenders/tenderModes';

/** Tells of a tender or a result that the lists lack. Which fields it has depends on its kind. */
export interface MissingTenderReport {
  readonly authorityName: string;
  readonly tenderId?: string;
  /** Only results have one. */
  readonly bidAwardId?: string;
  readonly comments?: string;
  readonly website: string;
  readonly amount?: string;
  readonly contractAmount?: string;
  readonly regionOrCountry?: string;
  readonly tenderDescription?: string;
  /** What the list was filtered by. */
  readonly filter: TextMap<readonly string[]>;
  readonly tenderEntity: TenderEntityKey;
}

/** The details of a tender as they should be. Amounts are texts as the app shows them. */
export interface TenderErrorReport {
  readonly tenderId?: string;
  readonly sourceTenderId: string;
  readonly authorityName: string;
  readonly location: string;
  readonly amount: string;
  readonly emd: string;
  /** Epoch milliseconds, like the closing date. */
  readonly openingDate: number;
  readonly closingDate: number;
  readonly comments: string;
}

/** Tells that a document is missing from a record. */
export interface MissingDocumentReport {
  readonly entityId: string;
  readonly comment: string;
  readonly tenderEntity: TenderEntityKey;
}

/** A question to the support team. */
export interface ContactQuery {
  readonly name: string;
  /** Without the country's code. */
  readonly phoneNumber?: string;
  readonly email: string;
  readonly company: string;
  readonly city?: string;
  readonly query: string;
  readonly countryCode: string;
}

const purchasers = listOf(recordOf({ name: text }));
export type Purchasers = Shaped<typeof purchasers>;

export const supportEndpoints = (client: ApiClient) => ({
  submitQuery: (query: ContactQuery) => client.post<unknown>('/api/v1/contactUs', query),

  reportMissingTender: (report: MissingTenderReport) =>
    client.post<unknown>('/api/v1/missing-tenders/tenders', report),

  reportMissingTenderResult: (report: MissingTenderReport) =>
    client.post<unknown>('/api/v1/missing-tenders/tender-results', report),

  reportError: (report: TenderErrorReport) =>
    client.post<unknown>('/api/v1/missing-tenders/errorTender', report),

  reportMissingDocument: (report: MissingDocumentReport) =>
    client.post<unknown>('/api/tender-listings/missing-document', report),

  fetchPurchasers: (request: { readonly query: string; readonly tenderMode: TenderMode }) =>
    shapedReply(
      purchasers,
      client.post(
        address`/api/filter/searchPurchasers?query=${request.query}&tenderEntity=${apiKeyOf(request.tenderMode)}`,
        undefined,
        QUESTION,
      ),
    ),

  fetchCountrySuggestions: ({ query }: { readonly query: string }) =>
    shapedReply(
      choices,
      client.get(address`/api/tender/tender-listings/countriesAndRegions?searchText=${query}`),
    ),
});

export type SupportEndpoints = ReturnType<typeof supportEndpoints>;
