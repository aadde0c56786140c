import { type ActionsOf, createActions, createReducer, storeFields } from '../store/slices';

/** The records over the home screen, and which of its bars show. */
export interface VisibleScreenState {
  /**
   * The names in analytics of the open pages of records, the one on top at the end. That of a home
   * screen is empty: its list names it.
   */
  readonly recordScreens: readonly string[];
  readonly headerVisibility: boolean;
  readonly actionBarVisibility: boolean;
  readonly suggestionView?: boolean;
  /** The home screen was entered from the account's. */
  readonly isTransitionFromAccount: boolean;
  readonly appLaunchedTime: number | '';
  readonly showWhatsappAnimation: boolean;
}

export const INITIAL_STATE: VisibleScreenState = {
  recordScreens: [],
  headerVisibility: true,
  actionBarVisibility: true,
  isTransitionFromAccount: false,
  appLaunchedTime: '',
  showWhatsappAnimation: false,
};

export const { creators, types } = createActions('misc', {
  enterRecord: (screen: string) => ({ screen }),
  leaveRecord: (screen: string) => ({ screen }),
  setHeaderVisibility: (headerVisibility: boolean) => ({ headerVisibility }),
  setActionBarVisibility: (actionBarVisibility: boolean) => ({ actionBarVisibility }),
  setSuggestionView: (suggestionView: boolean) => ({ suggestionView }),
  setAccountTransition: (isTransitionFromAccount: boolean) => ({ isTransitionFromAccount }),
  setAppLaunchedTime: (appLaunchedTime: number) => ({ appLaunchedTime }),
  setShowWhatsappAnimation: (showWhatsappAnimation: boolean) => ({ showWhatsappAnimation }),
});

export const reducer = createReducer<VisibleScreenState, ActionsOf<typeof creators>>(
  INITIAL_STATE,
  {
    ENTER_RECORD: (state, { screen }) => ({
      ...state,
      recordScreens: [...state.recordScreens, screen],
    }),
    LEAVE_RECORD: (state, { screen }) => {
      const left = state.recordScreens.lastIndexOf(screen);
      return { ...state, recordScreens: state.recordScreens.filter((_, place) => place !== left) };
    },
    SET_HEADER_VISIBILITY: storeFields('headerVisibility'),
    SET_ACTION_BAR_VISIBILITY: storeFields('actionBarVisibility'),
    SET_SUGGESTION_VIEW: storeFields('suggestionView'),
    SET_ACCOUNT_TRANSITION: storeFields('isTransitionFromAccount'),
    SET_APP_LAUNCHED_TIME: storeFields('appLaunchedTime'),
    SET_SHOW_WHATSAPP_ANIMATION: storeFields('showWhatsappAnimation'),
  },
  { onSignOut: 'keep' },
);
