/*
 * Holds the state of the company form and carries it from the stored account to the request that
 * saves it. Typing a GST number starts a registry look-up, whose answer fills in fields the user
 * left alone. Submitting builds the payload from the account, the edits and whatever the registry
 * has answered by then. Both paths share `complete`, which needs to know what stood in the form
 * before the number was typed.
 */
import { useRef } from 'react';
import { Keyboard } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import type { AppUserInfo, RoleDetail } from '../../accounts/accountTypes';
import type { GstBasic } from '../../core/gstTask';
import type { AppState } from '../../core/store/AppState';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { withoutKeys } from '../../core/textMap';
import { useFields } from '../../ui/form/useFields';
import ProfileActions from '../profileSlice';
import { PROFILE } from '../profileTypes';
import {
  COMPANY_LISTS,
  type CompanyValues,
  companyFields,
  companyPayload,
  companyProblems,
  companyValues,
  withRegistration,
} from './companyFields';
import { useGstLookup } from './useGstLookup';

const SUBJECTS = { gstNumber: /gst/i, companyName: /company|name/i, website: /website/i };
/**
 * One constant object, so that an account without info gives the same reference on every render.
 */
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
    shown,
    lists: COMPANY_LISTS,
    name: 'company',
    about: PROFILE,
    endsWithForm: true,
  });
  const registry = useGstLookup(info.gstInfo);

  /** What stood in the form when the number was typed. Of a draft all that was typed is the user's own. */
  const before = useRef<Partial<CompanyValues>>(undefined);
  // The registry gives a state by its display name while the form keeps its `name`, hence the
  // detour through the preferences. A state that isn't listed becomes undefined.
  const complete = (now: CompanyValues, found: GstBasic): Partial<CompanyValues> => {
    const { statesList } = getState().preferences;
    const state = statesList.find(({ displayName }) => displayName === found.state)?.name;
    // If no number was typed here there is no baseline, so the stored values serve, less the
    // fields the user typed in. A typed company name is then missing from the baseline and doesn't
    // pass for one left alone.
    const kept = before.current ?? withoutKeys({ ...stored }, fields.typed);
    return withRegistration(kept, now, found, state);
  };

  const save = ({ gstNumber }: CompanyValues): Promise<unknown> => {
    // Works on the account it is handed, not on the one this render saw, so the edits are laid
    // over the newest info.
    const changed =
      (found?: GstBasic, isLate = false) =>
      ({ appUserInfoDto: now = NO_INFO }: RoleDetail) => {
        const saved = fields.over(companyValues(now));
        // An answer that came before sending was already merged into the fields by `typeGst`. Only
        // one that arrives during the save still has to be filled in.
        const all = isLate && found ? { ...saved, ...complete(saved, found) } : saved;
        return companyPayload(now, all, isIndianUser, found);
      };
    // Waits for the registry for a limited time, and rejects if another account has signed in
    // meanwhile.
    const confirmed = async () =>
      changed(await registry.confirm(gstNumber, stored.gstNumber), true);
    return asyncDispatch(
      ProfileActions.profileRequest(
        changed(registry.outcomeOf(gstNumber).found),
        'profileIncomplete',
        false,
        registry.isOpen(gstNumber, stored.gstNumber) ? confirmed : undefined,
      ),
    );
  };

  return {
    info,
    isIndianUser,
    shown,
    fields,
    registry,
    typeGst: async (gstNumber: string): Promise<void> => {
      // Must come before the change below, or the baseline would already contain the new number.
      before.current = fields.values;
      fields.change({ gstNumber });
      const { found } = await registry.lookUp(gstNumber);
      // The user may have typed on during the wait. An answer for a number that no longer stands
      // in the field changes nothing.
      if (found) fields.change((now) => (now.gstNumber === gstNumber ? complete(now, found) : {}));
    },
    submit: (): void => {
      Keyboard.dismiss();
      fields.submit(save, onClose);
    },
    leave: (): void => {
      Keyboard.dismiss();
      if (fields.isWaiting || fields.test()) onClose();
    },
  };
};

export type CompanyFormState = ReturnType<typeof useCompanyForm>;
