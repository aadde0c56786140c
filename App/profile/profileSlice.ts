import type { RoleDetail } from '../accounts/accountTypes';
import {
  type ActionsOf,
  type Awaited,
  createActions,
  createReducer,
  storeFields,
} from '../core/store/slices';
import type { CompanyLead, ProfileUpdatePayload, UserOffering } from './profileTypes';

declare module '../core/store/AppState' {
  interface AppState {
    profile: ProfileState;
  }
}

interface ProfileState {
  readonly isSubmitting: boolean;
  /** Why the last change of the profile, or the last request for offerings, failed. */
  readonly error?: string;
  readonly companyLeadDtoList: readonly CompanyLead[];
  readonly userOfferings: readonly UserOffering[];
  readonly searchedOfferings: readonly UserOffering[];
  readonly offeringModalVisible: boolean;
}

/**
 * The form that a change comes from. "registration" and "profileIncomplete" complete an account;
 * any other one changes it.
 */
export type ProfileRequestMode =
  'registration' | 'profileIncomplete' | 'profile' | 'gstOverlay' | 'updateCompanyProfile';

/**
 * What is sent, or how it is made of the account as the server has it at the press: another phone or a
 * mailed link may have changed what the user didn't.
 */
export type ProfileChange = ProfileUpdatePayload | ((stored: RoleDetail) => ProfileUpdatePayload);

interface ProfileRequest extends Awaited {
  readonly payload: ProfileChange;
  readonly mode?: ProfileRequestMode;
  /** Stays on the screen that asked; else the account page opens. */
  readonly dontNavigate: boolean;
  /** Gives what is sent in place of the payload, for a form that still waits for the tax registry. */
  readonly complete?: () => Promise<ProfileChange>;
}

export type CompanyLeadMode = 'ADD' | 'SECONDARY_EDIT' | 'DELETE_SECONDARY';

interface CompanyLeadRequest extends Awaited {
  readonly companyLead: CompanyLead;
  readonly mode: CompanyLeadMode;
  /** The opened form that a new contact was typed into. What it sends again is the same one. */
  readonly form?: string;
  /** Makes a change on the contact as the server has it. */
  readonly changed?: (stored: CompanyLead) => CompanyLead;
}

interface OfferingRequest<Payload> extends Awaited {
  readonly payload: Payload;
}

export const INITIAL_STATE: ProfileState = {
  isSubmitting: false,
  companyLeadDtoList: [],
  userOfferings: [],
  searchedOfferings: [],
  offeringModalVisible: false,
};

const { creators, types } = createActions('profile', {
  profileRequest: (
    payload: ProfileChange,
    mode?: ProfileRequestMode,
    dontNavigate = false,
    complete?: ProfileRequest['complete'],
  ): ProfileRequest => ({ payload, mode, dontNavigate, complete }),
  profileSuccess: () => ({}),
  profileFailure: (error: string) => ({ error }),

  getCompanyLead: (): Awaited => ({}),
  setCompanyLead: (companyLeadDtoList: readonly CompanyLead[]) => ({ companyLeadDtoList }),
  saveCompanyLead: (
    companyLead: CompanyLead,
    mode: CompanyLeadMode,
    form?: string,
    changed?: CompanyLeadRequest['changed'],
  ): CompanyLeadRequest => ({ companyLead, mode, form, changed }),

  setOfferingModalVisible: (offeringModalVisible: boolean) => ({ offeringModalVisible }),
  getUserOfferings: (): Awaited => ({}),
  getUserOfferingsSuccess: (userOfferings: readonly UserOffering[]) => ({ userOfferings }),
  getUserOfferingsFailure: (error: string) => ({ error }),
  getSearchOfferings: (payload: {
    readonly query: string;
  }): OfferingRequest<{ readonly query: string }> => ({ payload }),
  getSearchOfferingsSuccess: (searchedOfferings: readonly UserOffering[]) => ({
    searchedOfferings,
  }),
  getSearchOfferingsFailure: (error: string) => ({ error }),
  resetSearchedOfferings: () => ({}),
  addUserOfferings: (
    payload: readonly UserOffering[],
  ): OfferingRequest<readonly UserOffering[]> => ({ payload }),
  addUserOfferingsSuccess: () => ({}),
  addUserOfferingsFailure: (error: string) => ({ error }),
  deleteUserOffering: (payload: UserOffering): OfferingRequest<UserOffering> => ({ payload }),
  deleteUserOfferingSuccess: () => ({}),
  deleteUserOfferingFailure: (error: string) => ({ error }),
});

export const ProfileTypes = types;
type ProfileAction = ActionsOf<typeof creators>;
export default creators;

const storeError = storeFields('error');

export const reducer = createReducer<ProfileState, ProfileAction>(
  INITIAL_STATE,
  {
    PROFILE_REQUEST: (state) => ({ ...state, isSubmitting: true }),
    PROFILE_SUCCESS: (state) => ({ ...state, isSubmitting: false }),
    PROFILE_FAILURE: (state, { error }) => ({ ...state, isSubmitting: false, error }),
    SET_COMPANY_LEAD: storeFields('companyLeadDtoList'),
    SET_OFFERING_MODAL_VISIBLE: storeFields('offeringModalVisible'),
    GET_USER_OFFERINGS_SUCCESS: storeFields('userOfferings'),
    GET_USER_OFFERINGS_FAILURE: storeError,
    GET_SEARCH_OFFERINGS_SUCCESS: storeFields('searchedOfferings'),
    GET_SEARCH_OFFERINGS_FAILURE: storeError,
    RESET_SEARCHED_OFFERINGS: (state) => ({ ...state, searchedOfferings: [] }),
    ADD_USER_OFFERINGS_FAILURE: storeError,
    DELETE_USER_OFFERING_FAILURE: storeError,
  },
  { onSignOut: 'reset' },
);
