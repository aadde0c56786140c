/*
 * Binds the requests about contracts to one client. Replies go through shapedReply with a shape
 * that says how their body is read, except for those typed as unknown, which the caller has to
 * narrow. The shapes are built once when the module loads, apart from that of a contract's detail,
 * which depends on the id asked for.
 */
import { address } from '../core/api/address';
import { type ApiClient, QUESTION } from '../core/api/client';
import { shapedReply } from '../core/api/shapedReply';
import { listOf, recordOf } from '../core/shapes';
import { contractDetail } from '../tenders/records/readRecords';
import { contractResponder } from '../tenders/records/recordParts';
import {
  categoryPage,
  labourLists,
  materials,
  savedContract,
  serviceCategories,
} from './contractRecords';

/** The users who called about a contract, or showed interest in it. */
const responders = recordOf({ content: listOf(contractResponder) });

export const contractEndpoints = (client: ApiClient) => ({
  /** Another phone may change it, too. */
  getContractDetail: (contractId: string) =>
    shapedReply(
      recordOf({ contract: contractDetail(contractId) }),
      client.get(address`/api/v1/contract/meta/${contractId}`, undefined, { fresh: true }),
    ),

  // The shape yields undefined for a record that isContract refuses, so callers must expect a
  // reply without a contract.
  createContract: (body: object) =>
    shapedReply(savedContract, client.post('/api/v1/contract/create', body)),

  /** The part "model" holds the contract as JSON, each part "file" a document. */
  updateContract: (form: object) =>
    shapedReply(savedContract, client.post('/api/v1/contract/update', form)),

  // Both lists come in one reply, the skills as first and the numbers of workers as second.
  getContractLabour: () => shapedReply(labourLists, client.get('/api/v1/contract/labourSkills')),

  getContractMaterial: () => shapedReply(materials, client.get('/api/v1/contract/materials')),

  getContractServices: () =>
    shapedReply(serviceCategories, client.get('/api/v1/contract/serviceCategories')),

  // Not shaped: the body is typed as unknown and must be checked before it is read.
  getContractDocumentConfig: () => client.get<unknown>('/api/v1/documentConfig/CONTRACT'),

  getPopularCategories: () =>
    shapedReply(categoryPage, client.get('/api/v1/aggregations/popularCategories')),

  // A POST without a body; the keyword travels in the query. It asks for page 0 with a size of 100
  // and has no way to ask for a later page. The reply has the same shape as that of the popular
  // categories, so both can feed one list.
  searchKeywordCategory: ({ keyword }: { readonly keyword: string }) =>
    shapedReply(
      categoryPage,
      client.post(
        address`/api/filter/tender-listing/data?query=${keyword}&pageNumber=0&pageSize=100&tenderCountCriteria=CATEGORIES`,
        undefined,
        QUESTION,
      ),
    ),

  submitContact: (contact: object) => client.post<unknown>('/api/v1/contract/contact', contact),

  // Takes the same loose object as submitContact and differs from it only in the path.
  submitContractInterest: (contact: object) =>
    client.post<unknown>('/api/v1/contract/interest', contact),

  // Shares its shape with getInterestedUsers, so a change to responders affects both lists.
  getCalledUsers: (contractId: string) =>
    shapedReply(responders, client.get(address`/api/v1/contract/contacts/${contractId}`)),

  getInterestedUsers: (contractId: string) =>
    shapedReply(responders, client.get(address`/api/v1/contract/interests/${contractId}`)),
});

/**
 * Derived from the factory, so a changed method or shape reaches types built on it, such as
 * DraftApi, by itself.
 */
export type ContractEndpoints = ReturnType<typeof contractEndpoints>;
