import { useRef } from 'react';
import { Keyboard } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import type { AppUserInfo } from '../../accounts/accountTypes';
import { useEndOfDraft } from '../../accounts/session/useEndOfDraft';
import type { GstBasic } from '../../core/gstTask';
import type { AppState } from '../../core/store/AppState';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { draftName } from '../../ui/form/drafts';
import { useFields } from '../../ui/form/useFields';
import ProfileActions from '../profileSlice';
import { PROFILE } from '../unchangedFields';
import {
  type CompanyValues,
  companyFields,
  companyPayload,
  companyProblems,
  companyValues,
  withRegistration,
} from './companyFields';
import { useGstLookup } from './useGstLookup';

const SUBJECTS = { gstNumber: /gst/i, companyName: /company|name/i, website: /website/i };
const NO_INFO: AppUserInfo = {};

/** The company's details while they are edited. */
export const useCompanyForm = (onClose: () => void) => {
  const { getState } = useStore<AppState>();
  const { account, isIndianUser } = useSelector(({ login }: AppState) => login);
  const info = account?.appUserInfoDto ?? NO_INFO;
  const shown = companyFields(isIndianUser);
  const stored = companyValues(info);
  const fields = useFields<CompanyValues>(stored, {
    problemsOf: companyProblems(info, shown),
    subjects: SUBJECTS,
    draft: draftName('company', account?.accountId),
    about: PROFILE,
  });
  useEndOfDraft(fields);
  const registry = useGstLookup(info.gstInfo);

  /** What stood in the form when the number was typed. All of a draft is the user's own. */
  const before = useRef(companyValues(NO_INFO));
  const complete = (now: CompanyValues, found: GstBasic): Partial<CompanyValues> => {
    const { statesList } = getState().preferences;
    const state = statesList.find(({ displayName }) => displayName === found.state)?.name;
    return withRegistration(before.current, now, found, state);
  };

  const save = (values: CompanyValues): Promise<unknown> => {
    const { gstNumber } = values;
    const known = registry.stateOf(gstNumber) === 'VERIFIED' ? registry.found : undefined;
    const payload = companyPayload(info, values, isIndianUser, known);
    const form = {
      info,
      typed: fields.typed,
      company: registry.isOpen(gstNumber, stored.gstNumber)
        ? {
            gst: gstNumber.trim(),
            complete: (found: GstBasic) =>
              companyPayload(info, { ...values, ...complete(values, found) }, isIndianUser, found),
          }
        : undefined,
    };
    return asyncDispatch(ProfileActions.profileRequest(payload, 'profileIncomplete', false, form));
  };

  return {
    info,
    isIndianUser,
    shown,
    fields,
    registry,
    typeGst: async (gstNumber: string): Promise<void> => {
      before.current = fields.values;
      fields.change({ gstNumber });
      const { found } = await registry.lookUp(gstNumber);
      if (found) fields.change((now) => (now.gstNumber === gstNumber ? complete(now, found) : {}));
    },
    submit: (): void => {
      Keyboard.dismiss();
      fields.submit(save, onClose);
    },
    leave: (): void => {
      Keyboard.dismiss();
      if (fields.test()) onClose();
    },
  };
};

export type CompanyFormState = ReturnType<typeof useCompanyForm>;
