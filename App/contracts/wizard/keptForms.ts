import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import type { ContractDetail } from '../../tenders/records/detailRecords';
import { contractInHand } from '../contractSlice';
import { useAfterOtherEdit } from './useAfterOtherEdit';

interface Step<Form> {
  readonly start: (contract?: ContractDetail) => Form;
  /** Brings in what an earlier step has changed since. */
  readonly renew?: (opened: Form, contract?: ContractDetail) => Form;
  /** For fields that keep a text of their own, when the form was filled anew. */
  readonly onReopened?: (form: Form) => void;
}

/** What was entered into a step and not saved yet, by account and contract. */
export const createKeptForms = <Form>(step: string) => {
  const kept = new Map<string, Form>();
  /**
   * A step's contract and the state of its form. Who leaves the step finds everything there on coming
   * back, until it is saved.
   */
  return ({ start, renew = (opened) => opened, onReopened }: Step<Form>) => {
    const account = useSelector(({ login }: AppState) => login.account?.accountId);
    const info = useSelector((state: AppState) => state.contract.contractInfo);
    const [contract, setContract] = useState(() => contractInHand(info));
    // The account may be gone by the time that its form leaves the screen.
    const [name] = useState(`${account} ${contract?.contractId}`);
    const [opened, setOpened] = useState(() => kept.get(name) ?? start(contract));
    const [form, setForm] = useState(() => renew(opened, contract));
    useEffect(() => {
      if (form !== opened) kept.set(name, form);
    }, [form, name, opened]);
    useAfterOtherEdit(step, contract?.contractId, (newest) => {
      const reopened = kept.get(name) ?? start(newest);
      const renewed = renew(reopened, newest);
      setContract(newest);
      setOpened(reopened);
      setForm(renewed);
      onReopened?.(renewed);
    });
    return { contract, form, setForm, forget: () => kept.delete(name) };
  };
};
