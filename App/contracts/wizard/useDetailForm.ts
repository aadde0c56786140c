import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { rootNavigation } from '../../navigation/rootNavigation';
import type { RootParams } from '../../navigation/routes';
import { getSectorNames } from '../../tenders/records/recordHelpers';
import { easeLayout } from '../../ui/easeLayout';
import { useSubmit } from '../../ui/form/useSubmit';
import type { RichTextHandle } from '../../ui/text/RichTextEditor';
import { FORM_STAGES, type RequirementField, type RequirementKey } from '../contractRequirements';
import ContractActions from '../contractSlice';
import {
  addRow,
  changeKind,
  changeRow,
  type DetailForm,
  describedAnew,
  detailModel,
  errorsOf,
  getContractPayload,
  hasErrors,
  isAmountTaken,
  NO_ERRORS,
  removeRow,
  withoutError,
  withoutPlace,
  withoutRowError,
} from './detailForm';
import { createKeptForms } from './keptForms';
import { stageForm } from './stageForm';
import { whenSignedIn } from './whenSignedIn';
import { contractProperties, recordCreation } from './wizardEvents';

const useKeptForm = createKeptForms<DetailForm>('details');

/** The details of a contract: what stands in the form, what is wrong with it, and its saving. */
export const useDetailForm = ({ page, formerCategories = [] }: RootParams['AddContract'] = {}) => {
  const { isFocused } = useNavigation();
  const editor = useRef<RichTextHandle>(null);
  const { contract, form, setForm, forget } = useKeptForm({
    start: (saved) => getContractPayload(saved, formerCategories),
    renew: (opened, saved) => {
      const renewed = describedAnew(opened, getSectorNames(saved));
      const isRenewed =
        opened.workDescription && renewed.workDescription !== opened.workDescription;
      return isRenewed ? renewed : opened;
    },
    onReopened: ({ workDescription }) => editor.current?.replace(workDescription),
  });
  const contractId = contract?.contractId;
  const categories = getSectorNames(contract);
  const [errors, setErrors] = useState(NO_ERRORS);
  const { isBusy, refuse, submit } = useSubmit({ stays: true });

  const describe = (changed: DetailForm): void => {
    const described = describedAnew(changed, categories);
    setForm(described);
    if (described === changed) return;
    editor.current?.replace(described.workDescription);
    setErrors((before) => withoutError(before, 'workDescription'));
  };
  const clearError = (field: Parameters<typeof withoutError>[1]): void =>
    setErrors((before) => withoutError(withoutError(before, field), 'workDescription'));

  const change = (changed: Partial<DetailForm>): void =>
    setForm((before) => ({ ...before, ...changed }));

  const save = () =>
    submit(async () => {
      Keyboard.dismiss();
      const workDescription = (await editor.current?.finish()) ?? form.workDescription;
      const written = { ...form, workDescription };
      const found = errorsOf(written);
      setErrors(found);
      if (hasErrors(found)) {
        refuse();
        return;
      }
      const model = detailModel(written, contractId);
      await asyncDispatch(ContractActions.updateContract(stageForm(model)));
      forget();
      // Who went back meanwhile stays there.
      if (isFocused()) rootNavigation.navigate('AddContractDoc', { page, contractId });
      recordCreation('AddRequirement', {
        ...contractProperties({
          ...model,
          startDate: written.startDate || undefined,
          endDate: written.endDate || undefined,
          contractAmount: Number(written.contractAmount),
        }),
        formStage: FORM_STAGES.DETAIL,
      });
    });

  return {
    form,
    errors,
    editor,
    isBusy,
    setDay: (field: 'startDate' | 'endDate', time: number): void => {
      change({ [field]: new Date(time).setHours(0, 0, 0, 0) });
      setErrors((before) => withoutError(withoutError(before, field), 'endDate'));
    },
    typeAmount: (contractAmount: string): void => {
      if (!isAmountTaken(contractAmount)) return;
      change({ contractAmount });
      clearError('contractAmount');
    },
    pickCity: (rawLocation: string): void => {
      clearError('rawLocation');
      describe({ ...form, rawLocation });
    },
    pickKind: (kind: RequirementKey): void => {
      setForm(changeKind(form, kind));
      setErrors((before) => ({ ...before, rows: [] }));
    },
    changeRow: (place: number, field: RequirementField, value: string): void => {
      if (field === 'rate' && !isAmountTaken(value)) return;
      setErrors((before) => withoutError(withoutRowError(before, place, field), 'workDescription'));
      describe(changeRow(form, place, field, value));
    },
    addRow: (): void => {
      easeLayout();
      setForm(addRow(form));
    },
    removeRow: (place: number): void => {
      easeLayout();
      describe(removeRow(form, place));
      setErrors((before) => ({ ...before, rows: withoutPlace(before.rows, place) }));
    },
    write: (workDescription: string): void => {
      change({ workDescription, isHandwritten: workDescription !== '' });
      setErrors((before) => withoutError(before, 'workDescription'));
    },
    save: () => whenSignedIn(() => void save()),
  };
};

export type DetailFormState = ReturnType<typeof useDetailForm>;
