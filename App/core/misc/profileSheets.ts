/*
 * Holds which profile sheet is open and what it was opened for. The three sheets have separate
 * flags, and opening one does not close another. Each setter that takes a mode or a contact sends
 * it along with the flag, so a sheet never has to wait for a second action to learn its purpose.
 */
import {
  type ActionsOf,
  type Awaited,
  createActions,
  createReducer,
  storeFields,
} from '../store/slices';

type EditProfileMode = 'registration' | 'profileIncomplete' | 'add_new';

/** The contact that the editor changes; a new one only says whether it is a secondary one. */
export interface KeyContact {
  readonly isSecondary?: boolean;
  readonly companyLeadId?: number | string;
}

/** The sheets in which a user completes the profile, whatever screen is open. */
interface ProfileSheetsState {
  readonly editProfileModalOpen: boolean;
  readonly editProfileMode?: EditProfileMode;
  readonly keyContactsModalOpen: boolean;
  readonly keyContactMetaData?: KeyContact;
  readonly companyProfileModalOpen: boolean;
}

/**
 * The mode and the contact have starting values here, yet a setter called without them sends
 * undefined; readers must cope with both.
 */
export const INITIAL_STATE: ProfileSheetsState = {
  editProfileModalOpen: false,
  editProfileMode: 'profileIncomplete',
  keyContactsModalOpen: false,
  keyContactMetaData: {},
  companyProfileModalOpen: false,
};

/**
 * The creator returns the email and address alone under this type, so whatever Awaited adds has to
 * be optional.
 */
interface VerifyEmailFields extends Awaited {
  readonly email: string;
  readonly redirectUrl?: string;
}

export const { creators, types } = createActions('misc', {
  setEditProfileModalOpen: (editProfileModalOpen: boolean, editProfileMode?: EditProfileMode) => ({
    editProfileModalOpen,
    editProfileMode,
  }),
  setKeyContactsModalOpen: (keyContactsModalOpen: boolean, keyContactMetaData?: KeyContact) => ({
    keyContactsModalOpen,
    keyContactMetaData,
  }),
  setCompanyProfileModalOpen: (companyProfileModalOpen: boolean) => ({ companyProfileModalOpen }),
  // No case below handles this one: it is a request and leaves the sheets as they are.
  verifyEmail: (email: string, redirectUrl?: string): VerifyEmailFields => ({ email, redirectUrl }),
});

export const reducer = createReducer<ProfileSheetsState, ActionsOf<typeof creators>>(
  INITIAL_STATE,
  {
    SET_EDIT_PROFILE_MODAL_OPEN: storeFields('editProfileModalOpen', 'editProfileMode'),
    SET_KEY_CONTACTS_MODAL_OPEN: storeFields('keyContactsModalOpen', 'keyContactMetaData'),
    SET_COMPANY_PROFILE_MODAL_OPEN: storeFields('companyProfileModalOpen'),
  },
  { onSignOut: 'reset' },
);
