/*
 * Runs the documents step, from picking files to publishing the contract. The form and its draft
 * come from useStepForm, while a registry lookup of the GST number runs beside them, begun on
 * opening and again as the number is typed. Publishing has two stages: send checks the form and,
 * for a number not yet verified, waits for the registry; save then lays the changes over the
 * latest contract, checks once more and sends it. Each stage has its own submit, and isPublishing
 * covers both.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { GST_NUMBER_LENGTH } from '../../core/gstTask';
import { GST_REGEX } from '../../core/regexPatterns';
import type { AppState } from '../../core/store/AppState';
import { memoryOwner } from '../../core/store/processSlots';
import SnackBarActions from '../../core/store/SnackBarSlice';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { reportError } from '../../platform/services/crashReporting';
import { pickDocument } from '../../platform/storage/documentPicker';
import { useGstLookup } from '../../profile/editProfile/useGstLookup';
import { useSubmit } from '../../ui/form/useSubmit';
import { type DocumentKind, FORM_STAGES } from '../contractRequirements';
import ContractActions from '../contractSlice';
import {
  addDocument,
  addType,
  changedDocuments,
  DOCUMENTS,
  type DocumentsForm,
  documentsForm,
  documentsRequest,
  removeDocument,
  removeType,
  type StepDocument,
  type TextErrors,
  type TextField,
  textErrors,
} from './documentsForm';
import { beforePublishing } from './publishing';
import { useStepForm } from './useStepForm';
import { whenSignedIn } from './whenSignedIn';
import { contractProperties, recordCreation } from './wizardEvents';

/** What the phone's file chooser offers for each kind. */
const FILE_TYPES: { readonly [Kind in DocumentKind]: readonly string[] } = {
  BOQ: [
    'application/vnd.ms-excel',
    'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  ],
  PROJECT_IMAGES: ['image/*'],
  EOI: ['application/pdf'],
  TERMS_AND_CONDITIONS: [
    'application/pdf',
    'application/msword',
    'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  ],
};

/** The documents of a contract, its company and whom to contact, until it is published. */
export const useDocumentsForm = () => {
  const dispatch = useDispatch();
  const { isFocused } = useNavigation();
  // Undefined while nobody is signed in. The form is filled from it as well as from the contract,
  // so a sign-in can change what stands there.
  const account = useSelector(({ login }: AppState) => login.account?.appUserInfoDto);
  const step = useStepForm(DOCUMENTS, (saved, changes) =>
    changedDocuments(documentsForm(saved, account), changes),
  );
  const { contract, form, change, isBusy, isWaiting } = step;
  const contractId = contract?.contractId;
  // Kept apart from step.submit, so that waiting for the registry doesn't set the isBusy of the
  // save.
  const check = useSubmit({ stays: true });
  const [errors, setErrors] = useState<TextErrors>({});
  const [isPublished, setIsPublished] = useState(false);
  const isGstFieldEditable = !contract?.gstNumber;
  const { gstNumber } = form;
  const registry = useGstLookup();
  const lookUpFirst = useEffectEvent(() => {
    if (isGstFieldEditable) void registry.lookUp(gstNumber);
  });
  // Runs once, for the number that the form opens with; later lookups start from type and send.
  useEffect(() => lookUpFirst(), []);
  const lookup = registry.outcomeOf(gstNumber);
  // A number that the contract has already counts as verified without a lookup, so send goes
  // straight on to the save.
  const gstState = isGstFieldEditable ? lookup.state : 'VERIFIED';
  // The registry isn't asked about such a number.
  const isGstWrong =
    gstState === 'IDLE' && gstNumber.length === GST_NUMBER_LENGTH && !GST_REGEX.test(gstNumber);

  /** Throws for a form that can't be published; its fields say why. */
  const checked = (sent: DocumentsForm): DocumentsForm => {
    // With true, the number is judged as if verified. Whether it really is, send finds out
    // separately, so a lookup still under way doesn't fail this check.
    const missing = textErrors(sent, true);
    setErrors(missing);
    if (Object.keys(missing).length > 0) throw undefined;
    return sent;
  };
  const save = async () => {
    // The fetch ends the save by itself if the contract comes without documents that it had. The
    // check runs again because the fetched contract may fill the form differently from the one
    // checked in send.
    const sent = checked(step.over(await step.fetchLatest('documents')));
    const request = documentsRequest(sent, contractId);
    await asyncDispatch(ContractActions.updateContract(request, contractId));
    recordCreation('AddDocuments', {
      ...contractProperties(contract ?? {}),
      formStage: FORM_STAGES.DOCUMENTS,
      'Document uploaded': sent.documents.length,
    });
    // A user who went back meanwhile has to hear of it all the same.
    if (isFocused()) setIsPublished(true);
    else dispatch(SnackBarActions.show('Your contract is now under review.'));
  };
  // Before a sign-in, the form lacks what the account knows.
  const send = useEffectEvent(async () => {
    checked(form);
    if (gstState !== 'VERIFIED') {
      // The wait can outlast the session. If another user is signed in by the time of the answer,
      // nothing is published on their behalf. Changing the form meanwhile calls stopPublishing for
      // this contract.
      const author = memoryOwner();
      const outcome = await beforePublishing(contractId, registry.lookUp(gstNumber));
      if (!outcome || memoryOwner() !== author) return;
      const unknown = textErrors(form, outcome.state === 'VERIFIED');
      setErrors(unknown);
      // The registry's own error comes first; the one for the number's text stands in just when
      // that is undefined. With neither, the save goes ahead.
      const { error = unknown.gstNumber } = outcome;
      if (error) throw `Contract not published. ${error}`;
    }
    // Not awaited, so the check ends here and the save is tracked by the step's own isBusy.
    void step.submit(save);
  });

  // The number's error has three sources, in this order: the registry, the format once the number
  // has its full length, and the last check before publishing.
  return {
    contract,
    form,
    errors: {
      ...errors,
      gstNumber:
        lookup.error ?? (isGstWrong ? textErrors(form, false).gstNumber : errors.gstNumber),
    } satisfies TextErrors,
    gstState,
    isBusy,
    isWaiting,
    isPublished,
    closePublished: () => setIsPublished(false),
    /** What the contract has already can't be changed any more; only the site may move. */
    isEditable: (field: TextField): boolean => field === 'siteAddress' || !contract?.[field],
    type: (field: TextField, text: string): void => {
      change(() => ({ [field]: text }));
      setErrors((before) => ({ ...before, [field]: undefined }));
      // Looks up the text just typed, as gstNumber still holds the value of the last render.
      if (field === 'gstNumber') void registry.lookUp(text);
    },
    addType: (type: DocumentKind): void => change((before) => addType(before, type)),
    removeType: (type: string): void => change((before) => removeType(before, type)),
    removeDocument: (document: StepDocument): void =>
      change((before) => removeDocument(before, document)),
    upload: async (type: DocumentKind): Promise<void> => {
      try {
        const picked = await pickDocument(FILE_TYPES[type]);
        if (!picked) return;
        // Reads the form after the chooser has closed. The form of the render that opened it may
        // be out of date, and building on that could drop a document added meanwhile.
        const added = addDocument(step.readForm(), type, picked);
        if (added) change(() => added);
        else dispatch(SnackBarActions.showErrorShort(`File ${picked.name} already exists`));
      } catch (error) {
        // Reported but not thrown on, so the upload ends with the form as it was.
        reportError(error);
      }
    },
    /** The registry may take minutes; until it has answered, nothing is locked. */
    isPublishing: isBusy || check.isBusy,
    publish: (): void => {
      Keyboard.dismiss();
      whenSignedIn(() => void check.submit(send));
    },
  };
};

export type DocumentsFormState = ReturnType<typeof useDocumentsForm>;
