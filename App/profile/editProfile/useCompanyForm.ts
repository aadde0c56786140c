import { useRef, useState } from 'react';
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

/** The save that began last. An earlier one may wait for the registry longer. */
const newest: { save?: object } = {};

/** The company's details while they are edited. */
export const useCompanyForm = (onClose: () => void) => {
  const { getState } = useStore<AppState>();
  const { account, isIndianUser } = useSelector(({ login }: AppState) => login);
  const info = account?.appUserInfoDto ?? NO_INFO;
  const [opened] = useState(info);
  const shown = companyFields(isIndianUser);
  const stored = companyValues(info);
  const draft = draftName('company', account?.accountId);
  const fields = useFields<CompanyValues>(stored, {
    problemsOf: companyProblems(info, shown),
    subjects: SUBJECTS,
    draft,
    about: PROFILE,
  });
  useEndOfDraft(draft);
  const registry = useGstLookup(info.gstInfo);

  /** What stood in the form when the number was typed. All of a draft is the user's own. */
  const before = useRef(companyValues(NO_INFO));
  const complete = (now: CompanyValues, found: GstBasic): CompanyValues => {
    const { statesList } = getState().preferences;
    const state = statesList.find(({ displayName }) => displayName === found.state)?.name;
    return withRegistration(before.current, now, found, state);
  };

  const save = async (typed: CompanyValues): Promise<unknown> => {
    const own = {};
    newest.save = own;
    const isFilledIn = registry.stateOf(typed.gstNumber) === 'VERIFIED';
    const found = await registry.confirm(typed.gstNumber, stored.gstNumber);
    // The form of a later save opened with all of this, and has sent what became of it.
    if (newest.save !== own) return undefined;
    const values = found && !isFilledIn ? complete(typed, found) : typed;
    const payload = companyPayload(info, values, isIndianUser, found);
    const showed = { info: opened, typed: fields.typed };
    return asyncDispatch(
      ProfileActions.profileRequest(payload, 'profileIncomplete', false, showed),
    );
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
      if (found) fields.change((now) => (now.gstNumber === gstNumber ? complete(now, found) : now));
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
