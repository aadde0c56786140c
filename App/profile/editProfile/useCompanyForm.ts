import { Keyboard } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { AppUserInfo } from '../../accounts/accountTypes';
import type { AppState } from '../../core/store/AppState';
import SnackBarActions from '../../core/store/SnackBarSlice';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { useFields } from '../../ui/form/useFields';
import ProfileActions from '../profileSlice';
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
  const dispatch = useDispatch();
  const { getState } = useStore<AppState>();
  const { account, isIndianUser } = useSelector(({ login }: AppState) => login);
  const info = account?.appUserInfoDto ?? NO_INFO;
  const shown = companyFields(isIndianUser);
  const fields = useFields<CompanyValues>(companyValues(info), {
    problemsOf: companyProblems(info, shown),
    subjects: SUBJECTS,
    draft: `company of ${account?.accountId}`,
  });
  const registry = useGstLookup(info.gstInfo);

  const complain = () => dispatch(SnackBarActions.show('Please Enter Details'));
  return {
    info,
    isIndianUser,
    shown,
    fields,
    registry,
    typeGst: async (gstNumber: string): Promise<void> => {
      const before = fields.values;
      fields.change({ gstNumber });
      const found = await registry.lookUp(gstNumber);
      if (!found) return;
      const { statesList } = getState().preferences;
      const state = statesList.find(({ displayName }) => displayName === found.state)?.name;
      fields.change((now) =>
        now.gstNumber === gstNumber ? withRegistration(before, now, found, state) : now,
      );
    },
    submit: (): void => {
      Keyboard.dismiss();
      const isSent = fields.submit((values) => {
        const payload = companyPayload(info, values, isIndianUser, registry.found);
        return asyncDispatch(ProfileActions.profileRequest(payload, 'profileIncomplete'));
      }, onClose);
      if (!isSent) complain();
    },
    leave: (): void => {
      Keyboard.dismiss();
      if (fields.test()) onClose();
      else complain();
    },
  };
};

export type CompanyFormState = ReturnType<typeof useCompanyForm>;
