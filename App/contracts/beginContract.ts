import { asHeld, createOnce } from '../core/api/madeOnce';
import { type ApiResponse, withPayload } from '../core/api/reply';
import type { ContractDetail } from '../tenders/records/detailRecords';
import type { ListRecord } from '../tenders/records/listRecords';
import { getSectors } from '../tenders/records/recordHelpers';
import type { SearchEndpoints } from '../tenders/searchEndpoints';
import type { ContractEndpoints } from './contractEndpoints';

export type DraftApi = ContractEndpoints & Pick<SearchEndpoints, 'getTenders'>;

/** More than anybody has. */
const ALL = 200;

export const isSameChoice = (one: readonly string[], other: readonly string[]): boolean =>
  one.length === other.length && one.every((name) => other.includes(name));

/** A contract of which nothing but its categories has been saved. */
const isBegun = (row: ListRecord, sectors: readonly string[]): boolean =>
  row.workflowStatus === 'DRAFT' && !row.workDescription && isSameChoice(getSectors(row), sectors);

const findDraft = async (
  api: DraftApi,
  begun: readonly (readonly string[])[],
): Promise<ApiResponse<ContractDetail>> => {
  const own = await api.getTenders({ tenderMode: 'MANAGE_CONTRACTS', size: ALL });
  if (!own.ok) return withPayload(own);
  const draft = own.data?.data?.tenderData?.content?.find((row) =>
    begun.some((sectors) => isBegun(row, sectors)),
  );
  if (!draft?.contractId) return withPayload(own);
  const reply = await api.getContractDetail(draft.contractId, true);
  return withPayload(reply, reply.data?.data?.contract);
};

const once = createOnce<readonly string[]>(() => true);

/**
 * Begins a contract with its categories. One that was begun without an answer is gone on with, even
 * if its author has chosen others since: whoever awaits it compares them.
 */
export const beginContract = (
  api: DraftApi,
  { sectors }: { readonly sectors: readonly string[] } = { sectors: [] },
) =>
  once(sectors, {
    find: (lost) => findDraft(api, lost),
    ask: (held?: ContractDetail) => (held ? asHeld(held) : api.createContract({ sectors })),
  });
