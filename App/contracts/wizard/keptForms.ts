import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';

/** What was entered into a step and not saved yet, by account and contract. */
export const createKeptForms = <Form>() => {
  const kept = new Map<string, Form>();
  /**
   * The state of a step's form. Who leaves the step finds everything there on coming back, until
   * it is saved. What an earlier step has changed since is brought in by `renew`.
   */
  return (
    contractId: string | undefined,
    start: () => Form,
    renew: (opened: Form) => Form = (opened) => opened,
  ) => {
    const account = useSelector(({ login }: AppState) => login.account?.accountId);
    // The account may be gone by the time that its form leaves the screen.
    const [name] = useState(`${account} ${contractId}`);
    const [opened] = useState(() => kept.get(name) ?? start());
    const [form, setForm] = useState(() => renew(opened));
    useEffect(() => {
      if (form !== opened) kept.set(name, form);
    }, [form, name, opened]);
    return { form, setForm, forget: () => kept.delete(name) };
  };
};
