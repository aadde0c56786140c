import { SCREEN_NAMES } from '../Constants';
import { type ActionsOf, createActions, createReducer, storeFields } from '../store/slices';

/** The list or detail on screen, and which of its bars show. */
export interface VisibleScreenState {
  /** Its name in analytics. */
  readonly currentScreen: string;
  readonly headerVisibility: boolean;
  readonly actionBarVisibility: boolean;
  readonly suggestionView?: boolean;
  /** The home screen was entered from the account's. */
  readonly isTransitionFromAccount: boolean;
  readonly appLaunchedTime: number | '';
  readonly showWhatsappAnimation: boolean;
}

export const INITIAL_STATE: VisibleScreenState = {
  currentScreen: SCREEN_NAMES.TENDER_LIST,
  headerVisibility: true,
  actionBarVisibility: true,
  isTransitionFromAccount: false,
  appLaunchedTime: '',
  showWhatsappAnimation: false,
};

export const { creators, types } = createActions('misc', {
  setCurrentScreen: (currentScreen: string) => ({ currentScreen }),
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
    SET_CURRENT_SCREEN: storeFields('currentScreen'),
    SET_HEADER_VISIBILITY: storeFields('headerVisibility'),
    SET_ACTION_BAR_VISIBILITY: storeFields('actionBarVisibility'),
    SET_SUGGESTION_VIEW: storeFields('suggestionView'),
    SET_ACCOUNT_TRANSITION: storeFields('isTransitionFromAccount'),
    SET_APP_LAUNCHED_TIME: storeFields('appLaunchedTime'),
    SET_SHOW_WHATSAPP_ANIMATION: storeFields('showWhatsappAnimation'),
  },
  { onSignOut: 'keep' },
);
