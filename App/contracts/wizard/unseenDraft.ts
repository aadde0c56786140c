import { memoryOwner } from '../../core/store/processSlots';
import type { ContractDetail } from '../../tenders/records/detailRecords';
import { isSeenContract } from '../seenContracts';

const drafts = new Map<ReturnType<typeof memoryOwner>, ContractDetail>();

/**
 * The new contract whose author went back before the server had answered. They don't know that it
 * exists, so the next one that they begin goes on with it instead of leaving a second draft.
 */
export const unseenDraft = {
  get: (): ContractDetail | undefined => {
    const draft = drafts.get(memoryOwner());
    return draft && !isSeenContract(draft) ? draft : undefined;
  },
  set: (draft: ContractDetail): void => void drafts.set(memoryOwner(), draft),
};
