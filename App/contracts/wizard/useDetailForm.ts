/*
 * Holds the details step of a contract: its form, its errors and its saving. The form and its
 * draft live in useStepForm, the functions of detailForm work out each change, and this hook adds
 * the errors, the rows of kinds that were left and the link to an editor with a text of its own.
 * City and row edits pass through describe, which renews the description with them. A save first
 * lets the editor finish, checks the form, lays it over the freshly fetched contract and checks
 * that again before it is sent.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { rootNavigation } from '../../navigation/rootNavigation';
import type { RootParams } from '../../navigation/routes';
import { getStartOfDayTimestamp } from '../../tenders/filters/dayTimes';
import { getSectorNames } from '../../tenders/records/recordHelpers';
import { easeLayout } from '../../ui/easeLayout';
import type { RichTextHandle } from '../../ui/text/RichTextEditor';
import { FORM_STAGES, type RequirementField, type RequirementKey } from '../contractRequirements';
import ContractActions from '../contractSlice';
import {
  addRow,
  changedDetails,
  changeKind,
  changeRow,
  DETAILS,
  type DetailForm,
  describedAnew,
  detailModel,
  errorsOf,
  getContractPayload,
  hasErrors,
  isAmountTaken,
  NO_ERRORS,
  removeRow,
  takenBack,
  typed,
  withOthersRows,
  withoutError,
  withoutPlace,
  withoutRowError,
} from './detailForm';
import { formerCategories } from './formerCategories';
import { stageForm } from './stageForm';
import { sayChangedElsewhere, useStepForm } from './useStepForm';
import { whenSignedIn } from './whenSignedIn';
import { contractProperties, recordCreation } from './wizardEvents';

/** The details of a contract: what stands in the form, what is wrong with it, and its saving. */
export const useDetailForm = ({ page }: RootParams['AddContract'] = {}) => {
  const { isFocused } = useNavigation();
  const editor = useRef<RichTextHandle>(null);
  const step = useStepForm(DETAILS, (saved, changes) => {
    const categories = getSectorNames(saved);
    const stored = getContractPayload(saved, ...formerCategories(saved?.contractId), categories);
    return changedDetails(stored, changes, categories);
  });
  const { contract, form, change, isBusy, isWaiting } = step;
  const contractId = contract?.contractId;
  const { workDescription } = form;
  /** What the editor shows, which keeps a text of its own. */
  const written = useRef(workDescription);
  // Brings into the editor a description that changed outside it. If picking a city turns text A
  // into B, written still holds A, so the editor gets B. Typed text is noted in written by write
  // beforehand, so it isn't put back under the user's cursor.
  useEffect(() => {
    if (written.current === workDescription) return;
    written.current = workDescription;
    editor.current?.replace(workDescription);
  }, [workDescription]);
  /** The rows of the kinds that were left, for a user who comes back to one. */
  const rows = useRef<{ [Kind in RequirementKey]?: DetailForm['contractRequirements'] }>({});
  const [errors, setErrors] = useState(NO_ERRORS);

  /** For what the description tells of. */
  const describe = (edit: (now: DetailForm) => Partial<DetailForm>): void =>
    change((now) => {
      // The edit sees the form as it was, and its fields win over those of takenBack. The
      // description is then worked out from the form with both applied, and goes last so that it
      // wins over either.
      const changed = { ...takenBack(now), ...edit(now) };
      const { workDescription: fitting } = describedAnew(
        { ...now, ...changed },
        getSectorNames(contract),
      );
      return { ...changed, workDescription: fitting };
    });
  // The description's error goes together with the field's own; the next save looks for both
  // again.
  const clearError = (field: Parameters<typeof withoutError>[1]): void =>
    setErrors((before) => withoutError(withoutError(before, field), 'workDescription'));

  /** Throws for a form that can't be saved; its fields say why. */
  const checked = (sent: DetailForm): DetailForm => {
    const found = errorsOf(sent, Date.now());
    setErrors(found);
    // Carries no message, since the errors set above stand at the fields. The throw keeps a save
    // from reaching the steps below it.
    if (hasErrors(found)) throw undefined;
    return sent;
  };
  const goOn = () => {
    // A user who was called away meanwhile stays there.
    if (isFocused()) rootNavigation.navigate('AddContractDoc', { page, contractId });
  };
  const save = () =>
    step.submit(async () => {
      Keyboard.dismiss();
      // Before the editor answers, it tells what was typed last.
      await editor.current?.finish();
      // Checked before the fetch, so that a form with errors costs no request.
      checked(step.readForm());
      step.fill((before) => ({ ...before, ...takenBack(step.readForm()) }));
      const latest = await step.fetchLatest('contractRequirements');
      // Compares what the user changed with the contract as just fetched. If others' rows turn up,
      // the joined rows are already in the form when the save stops, so the user sees them and can
      // save again. The remembered rows of other kinds are dropped, as they date from before.
      const { joined, hasOthers } = withOthersRows(step.read(), getContractPayload(latest));
      step.fill(() => joined);
      if (hasOthers) {
        rows.current = {};
        sayChangedElsewhere();
        throw undefined;
      }
      // Read after the fill above, so it holds the joined rows. It needs a second check because
      // fields that the user left alone now come from the fetched contract.
      const finished = checked(step.over(latest));
      const model = detailModel(finished, contractId);
      await asyncDispatch(ContractActions.updateContract(stageForm(model), contractId));
      // Comes after the awaited update, so a failed save isn't recorded. A date of 0 is left out
      // as undefined, and an amount typed as "2500" is recorded as the number 2500.
      recordCreation('AddRequirement', {
        ...contractProperties({
          ...model,
          startDate: finished.startDate || undefined,
          endDate: finished.endDate || undefined,
          contractAmount: Number(finished.contractAmount),
        }),
        formStage: FORM_STAGES.DETAIL,
      });
    }, goOn);

  return {
    form,
    errors,
    editor,
    isBusy,
    isWaiting,
    setDay: (field: 'startDate' | 'endDate', time: number): void => {
      change(() => ({ [field]: getStartOfDayTimestamp(time) }));
      // Setting the start day clears the errors of both days, setting the end day just its own.
      setErrors((before) => withoutError(withoutError(before, field), 'endDate'));
    },
    typeAmount: (contractAmount: string): void => {
      // Text that isn't taken changes neither the form nor the error, so the former amount stays.
      if (!isAmountTaken(contractAmount)) return;
      change(() => ({ contractAmount }));
      clearError('contractAmount');
    },
    pickCity: (rawLocation: string): void => {
      clearError('rawLocation');
      describe(() => ({ rawLocation }));
    },
    pickKind: (kind: RequirementKey): void => {
      if (kind === form.kind) return;
      rows.current[form.kind] = form.contractRequirements;
      const stored = getContractPayload(contract);
      // Rows left during this visit come first, then the stored ones if the contract was saved
      // with this kind. With a contract saved as kind A, going to B finds neither, and going back
      // to A finds the rows remembered on leaving it, unsaved edits included.
      const kept = stored.kind === kind ? stored.contractRequirements : undefined;
      change((now) => ({
        ...takenBack(now),
        ...changeKind(now, kind, rows.current[kind] ?? kept),
      }));
      // Row errors go by place and would otherwise show at the rows of the new kind.
      setErrors((before) => ({ ...before, rows: [] }));
    },
    changeRow: (place: number, field: RequirementField, value: string): void => {
      if (field === 'rate' && !isAmountTaken(value)) return;
      setErrors((before) => withoutError(withoutRowError(before, place, field), 'workDescription'));
      describe((now) => changeRow(now, place, field, value));
    },
    addRow: (): void => {
      easeLayout();
      // Unlike a changed or removed row, a new one doesn't go through describe.
      change(addRow);
    },
    removeRow: (place: number): void => {
      easeLayout();
      describe((now) => removeRow(now, place));
      // The errors have to lose the same place as the rows. If row 1 of 0 to 2 goes, the former
      // row 2 stands at place 1 and would otherwise show the error of the removed one.
      setErrors((before) =>
        withoutError({ ...before, rows: withoutPlace(before.rows, place) }, 'workDescription'),
      );
    },
    write: (html: string): void => {
      written.current = html;
      step.changeLate((now) => typed(now, html));
      setErrors((before) => withoutError(before, 'workDescription'));
    },
    save: () => whenSignedIn(() => void save()),
  };
};

export type DetailFormState = ReturnType<typeof useDetailForm>;
