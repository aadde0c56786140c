import { preventDuplicates } from '../core/api/preventDuplicates';
import { type ApiResponse, withPayload } from '../core/api/reply';
import type { ContractDetail } from '../tenders/records/detailRecords';
import type { ListRecord } from '../tenders/records/listRecords';
import { asSent, getSectors } from '../tenders/records/recordHelpers';
import type { SearchEndpoints } from '../tenders/searchEndpoints';
import type { ContractEndpoints } from './contractEndpoints';
import { isSeenContract } from './seenContracts';

export type DraftApi = ContractEndpoints & Pick<SearchEndpoints, 'getTenders'>;

/** More than anybody has. */
const ALL = 200;

export const isSameSectors = (one: readonly string[], other: readonly string[]): boolean =>
  one.length === other.length && one.every((name) => other.includes(name));

/** A contract of which nothing but its categories has been saved. */
const isBegun = (row: ListRecord, sectors: readonly string[]): boolean =>
  row.workflowStatus === 'DRAFT' &&
  !row.workDescription &&
  isSameSectors(getSectors(asSent(row)), sectors);

const findDrafts = async (
  api: DraftApi,
  begun: readonly (readonly string[])[],
): Promise<ApiResponse<readonly ListRecord[]>> => {
  const own = await api.getTenders({ tenderMode: 'MANAGE_CONTRACTS', size: ALL });
  const rows = own.data?.data?.tenderData?.content ?? [];
  return withPayload(
    own,
    rows.filter((row) => begun.some((sectors) => isBegun(row, sectors))),
  );
};

export const fetchContract = async (
  api: ContractEndpoints,
  { contractId = '' }: { readonly contractId?: string },
): Promise<ApiResponse<ContractDetail>> => {
  const reply = await api.getContractDetail(contractId);
  return withPayload(reply, reply.data?.data?.contract);
};

const once = preventDuplicates<readonly string[], ListRecord>({
  isSame: () => true,
  isSeen: isSeenContract,
});

/**
 * Begins a contract with its categories. One that was begun without an answer is gone on with, even
 * if its author has chosen others since: whoever awaits it compares them.
 */
export const beginContract = (
  api: DraftApi,
  { sectors }: { readonly sectors: readonly string[] } = { sectors: [] },
) =>
  once(sectors, {
    find: (lost) => findDrafts(api, lost),
    ask: (held) => (held ? fetchContract(api, held) : api.createContract({ sectors })),
  });
