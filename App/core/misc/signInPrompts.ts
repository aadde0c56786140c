/*
 * Remembers where a sign-in was started and when sign-in prompts appeared. The setters are
 * independent: storing a new prompt time does not work out the gap. A caller that derives the gap
 * from lastLoginPopupTime must read it before overwriting it, or it would come out as zero.
 */
import { type ActionsOf, createActions, createReducer, storeFields } from '../store/slices';

interface SignInPromptsState {
  /** Where the current sign-in was started. */
  readonly registrationCtValue?: string;
  /**
   * Milliseconds since the epoch, as Date.now() gives them, while the gap below is in seconds.
   */
  readonly lastLoginPopupTime: number;
  /** Whole seconds between the last two sign-in prompts. */
  readonly loginPopupOccurenceTime: number | '';
  /**
   * Missing from INITIAL_STATE, so it is undefined until setClosedLogin is first called.
   */
  readonly closedLogin?: boolean;
}

export const INITIAL_STATE: SignInPromptsState = {
  registrationCtValue: 'Automatic',
  // The first sign-in prompt reports the time since the app started.
  lastLoginPopupTime: Date.now(),
  loginPopupOccurenceTime: '',
};

export const { creators, types } = createActions('misc', {
  setRegistrationCtValue: (registrationCtValue?: string) => ({ registrationCtValue }),
  setLastLoginPopupTime: (lastLoginPopupTime: number) => ({ lastLoginPopupTime }),
  setLoginPopupOccurenceTime: (loginPopupOccurenceTime: number) => ({ loginPopupOccurenceTime }),
  setClosedLogin: (closedLogin: boolean) => ({ closedLogin }),
});

export const reducer = createReducer<SignInPromptsState, ActionsOf<typeof creators>>(
  INITIAL_STATE,
  {
    SET_REGISTRATION_CT_VALUE: storeFields('registrationCtValue'),
    SET_LAST_LOGIN_POPUP_TIME: storeFields('lastLoginPopupTime'),
    SET_LOGIN_POPUP_OCCURENCE_TIME: storeFields('loginPopupOccurenceTime'),
    SET_CLOSED_LOGIN: storeFields('closedLogin'),
  },
  { onSignOut: 'keep' },
);
