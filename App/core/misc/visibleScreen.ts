import { type ActionsOf, createActions, createReducer, storeFields } from '../store/slices';

/** What the user is on, and which bars of the home screen show. */
interface VisibleScreenState {
  /**
   * The names in analytics of the lists and records that are open, the one on top at the end. That of
   * a list is empty: it changes with what the home screen shows.
   */
  readonly openPages: readonly string[];
  readonly headerVisibility: boolean;
  readonly actionBarVisibility: boolean;
  readonly suggestionView?: boolean;
  /** The home screen was entered from the account's. */
  readonly isTransitionFromAccount: boolean;
  readonly appLaunchedTime: number | '';
  readonly showWhatsappAnimation: boolean;
}

export const INITIAL_STATE: VisibleScreenState = {
  openPages: [],
  headerVisibility: true,
  actionBarVisibility: true,
  isTransitionFromAccount: false,
  appLaunchedTime: '',
  showWhatsappAnimation: false,
};

export const { creators, types } = createActions('misc', {
  enterPage: (screen: string) => ({ screen }),
  leavePage: (screen: string) => ({ screen }),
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
    ENTER_PAGE: (state, { screen }) => ({
      ...state,
      openPages: [...state.openPages, screen],
    }),
    LEAVE_PAGE: (state, { screen }) => {
      const left = state.openPages.lastIndexOf(screen);
      return { ...state, openPages: state.openPages.filter((_, place) => place !== left) };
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
