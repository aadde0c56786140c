import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { ownValue } from '../../core/textMap';
import type { ContractDetail } from '../../tenders/records/detailRecords';
import type { Drafts } from '../../ui/form/drafts';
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

interface Step<Form> {
  readonly name: string;
  readonly drafts: Drafts<Partial<Form>>;
  readonly endsWithForm?: boolean;
}

/**
 * The form of one step of a contract. A user who leaves it finds there what was entered, until it
 * is saved.
 */
export const useStepForm = <Form extends object>(
  { name, drafts, endsWithForm }: Step<Form>,
  fill: (contract?: ContractDetail) => Form,
) => {
  const info = useSelector((state: AppState) => state.contract.contractInfo);
  const [opened, open] = useState(() => contractInHand(info));
  const edited = useSelector((state: AppState) =>
    ownValue(state.contract.editedContracts, opened?.contractId ?? ''),
  );
  const contract = edited ?? opened;
  const draft = useDraftIn(drafts, {
    // A new contract begins anew each time.
    name: contract && `${name} of contract ${contract.contractId}`,
    turn: 'contracts',
    endsWithForm,
    stays: true,
  });
  const { type, read } = draft;
  const stored = fill(contract);
  const readForm = (): Form => ({ ...stored, ...read() });
  return {
    ...draft,
    contract,
    /** For a contract that has just been created. */
    open,
    form: { ...stored, ...draft.changes },
    /** What stands in the form, also in the very event that changed it. */
    readForm,
    change: (step: (now: Form) => Form): void => {
      const now = readForm();
      type((before) => ({ ...before, ...changesOf(now, step(now)) }));
    },
  };
};
