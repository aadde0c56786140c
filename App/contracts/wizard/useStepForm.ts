import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import { CHANGED_ELSEWHERE, lacks } from '../../core/api/reply';
import type { AppState } from '../../core/store/AppState';
import { appStore } from '../../core/store/processSlots';
import SnackBarActions from '../../core/store/SnackBarSlice';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { ownValue } from '../../core/textMap';
import type { ContractDetail } from '../../tenders/records/detailRecords';
import { type Drafts, ofPerson } from '../../ui/form/drafts';
import { useDraftIn } from '../../ui/form/useDraft';
import ContractActions, { contractInHand } from '../contractSlice';
import { stopPublishing } from './publishing';

interface StepDrafts {
  readonly name: string;
  readonly drafts: Pick<Drafts<never>, 'forget'>;
}

interface Step<Form> {
  readonly name: string;
  readonly drafts: Drafts<Partial<Form>>;
  /** The later steps, if it is the first one. */
  readonly next?: readonly StepDrafts[];
}

/** Contracts that were still drafts when their first step was open last. */
const leftAsDrafts = new Set<string>();

/** The form has gained or lost something through others, which its user has to see first. */
export const sayChangedElsewhere = (): void =>
  void appStore().dispatch(SnackBarActions.showErrorShort(CHANGED_ELSEWHERE));

/**
 * The form of one step of a contract. A user who leaves it finds there what was entered, until it
 * is saved. Whoever leaves the first step gives up what was changed in all of them; of a draft, the
 * later ones are gone on with.
 */
export const useStepForm = <Form extends object>(
  { name, drafts, next }: Step<Form>,
  /** The form as a contract fills it, with what its user has changed. */
  fill: (contract: ContractDetail | undefined, changes: Partial<Form>) => Form,
) => {
  const info = useSelector((state: AppState) => state.contract.contractInfo);
  const [opened, open] = useState(() => contractInHand(info));
  const edited = useSelector((state: AppState) =>
    ownValue(state.contract.editedContracts, opened?.contractId ?? ''),
  );
  // The store forgets it with the session, whose user may sign in again.
  useEffect(() => {
    if (edited) open(edited);
  }, [edited]);
  const contract = edited ?? opened;
  const contractId = contract?.contractId;
  const draftName = (step: string): string => `${step} of contract ${contractId}`;
  // The reply that begins a contract may not name it.
  const isDraft = (contract?.workflowStatus ?? 'DRAFT') === 'DRAFT';
  const giveUp = (): void => {
    for (const step of [{ name, drafts }, ...(next ?? [])])
      step.drafts.forget(ofPerson(draftName(step.name)));
  };
  const begin = useEffectEvent((id: string) => {
    // Others may have changed it since, and published it.
    if (!isDraft && leftAsDrafts.has(id)) giveUp();
  });
  useEffect(() => {
    if (next && contractId) begin(contractId);
  }, [next, contractId]);
  useEffect(() => {
    if (!next || !contractId) return;
    if (isDraft) leftAsDrafts.add(contractId);
    else leftAsDrafts.delete(contractId);
  }, [next, contractId, isDraft]);
  const draft = useDraftIn(drafts, {
    // A new contract begins anew each time.
    name: contract && draftName(name),
    turn: 'contracts',
    endsWithForm: next !== undefined,
    onLeft: () => {
      if (!isDraft) giveUp();
    },
    stays: true,
  });
  const { type, fill: typeLate, read } = draft;
  const over = (latest?: ContractDetail): Form => fill(latest, read());
  const changeWith =
    (put: typeof type) =>
    (step: (now: Form) => Partial<Form>): void => {
      stopPublishing(contractId);
      put((before) => ({ ...before, ...step(over(contract)) }));
    };
  return {
    ...draft,
    contract,
    /** For a contract that has just been created. */
    open,
    form: fill(contract, draft.changes),
    /** What stands in the form, also in the very event that changed it. */
    readForm: () => over(contract),
    change: changeWith(type),
    /** For a field that tells only after the press what was typed before it. */
    changeLate: changeWith(typeLate),
    /**
     * For a save, which takes the whole step: another phone may have changed the rest of it since. If
     * the contract can't be fetched, or comes without a list that it had, the user is told, and nothing
     * is saved.
     */
    fetchLatest: async (list: 'sectors' | 'contractRequirements' | 'documents') => {
      const fetch = () =>
        asyncDispatch(ContractActions.fetchContractDetail(contractId ?? '', true));
      const latest = await fetch();
      if (lacks(latest, { [list]: contract?.[list] })) {
        sayChangedElsewhere();
        // Whether others have emptied it, or only that answer was, stands in the form then.
        await fetch();
        throw undefined;
      }
      return latest;
    },
    /** What its user has changed, on the contract as it is by then. */
    over,
  };
};
