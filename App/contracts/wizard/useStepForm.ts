import { useState } from 'react';
import { useSelector } from 'react-redux';
import { getAccountId } from '../../accounts/session/sessionSelectors';
import type { AppState } from '../../core/store/AppState';
import { ownValue } from '../../core/textMap';
import type { ContractDetail } from '../../tenders/records/detailRecords';
import { type Drafts, draftName } from '../../ui/form/drafts';
import { useDraftIn } from '../../ui/form/useDraft';
import { contractInHand } from '../contractSlice';

/** What differs in the second of two forms. */
const changesOf = <Form extends object>(from: Form, to: Form): Partial<Form> => {
  const before = new Map(Object.entries(from));
  return Object.assign(
    {},
    ...Object.entries(to).map(([field, value]) =>
      before.get(field) === value ? {} : { [field]: value },
    ),
  );
};

/** The form of one step of a contract. Who leaves it finds there what was entered, until it is saved. */
export const useStepForm = <Form extends object>(
  step: { readonly name: string; readonly drafts: Drafts<Partial<Form>> },
  fill: (contract?: ContractDetail) => Form,
) => {
  const accountId = useSelector(getAccountId);
  const info = useSelector((state: AppState) => state.contract.contractInfo);
  const [opened, open] = useState(() => contractInHand(info));
  const edited = useSelector((state: AppState) =>
    ownValue(state.contract.editedContracts, opened?.contractId ?? ''),
  );
  const contract = edited ?? opened;
  // A new contract begins anew each time.
  const draft = useDraftIn(
    step.drafts,
    contract && draftName(`${step.name} of contract ${contract.contractId}`, accountId),
  );
  const stored = fill(contract);
  const read = (): Form => ({ ...stored, ...draft.read() });
  return {
    contract,
    /** For a contract that has just been created. */
    open,
    form: { ...stored, ...draft.changes },
    /** What stands in the form, also in the very event that changed it. */
    read,
    change: (step: (now: Form) => Form): void => {
      const now = read();
      draft.type((before) => ({ ...before, ...changesOf(now, step(now)) }));
    },
    send: draft.send,
    leave: draft.leave,
  };
};
