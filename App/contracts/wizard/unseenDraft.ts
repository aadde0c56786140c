import { memoryOwner } from '../../core/store/processSlots';
import type { ContractDetail } from '../../tenders/records/detailRecords';
import { isSeenContract } from '../seenContracts';

type Draft = Promise<ContractDetail | undefined>;

const drafts = new Map<ReturnType<typeof memoryOwner>, Draft>();

/**
 * The new contract whose author went back before the server had answered. They don't know that it
 * exists, so the next one that they begin goes on with it instead of leaving a second draft.
 */
export const unseenDraft = {
  get: async (): Draft => {
    const draft = await drafts.get(memoryOwner());
    return draft && !isSeenContract(draft) ? draft : undefined;
  },
  /** A save that fails leaves nothing to go on with. */
  expect: (saving: Promise<ContractDetail | undefined>): void =>
    void drafts.set(
      memoryOwner(),
      saving.catch(() => undefined),
    ),
};
