import type { AppState } from '../../core/store/AppState';
import { type ActionsOf, createActions, createReducer } from '../../core/store/slices';
import type { EmailModalTitle } from './emailModalTitles';

declare module '../../core/store/AppState' {
  interface AppState {
    emailSheet: EmailSheetState;
  }
}

/** Why something can't be mailed yet. */
export interface EmailQuestion {
  readonly title: EmailModalTitle;
  /** Where the link in the verifying mail leads: there it is mailed at once. */
  readonly page: string;
}

interface EmailSheetState {
  /** The sheet is open for it. */
  readonly question?: EmailQuestion;
  /** The address to which a link was sent last, and the one that the account had then. */
  readonly lastLink?: { readonly email: string; readonly replaced: string };
}

const INITIAL_STATE: EmailSheetState = {};

const { creators } = createActions('emailSheet', {
  askForEmail: (question?: EmailQuestion) => ({ question }),
  verificationSent: (email: string, replaced: string) => ({ lastLink: { email, replaced } }),
});

type EmailSheetAction = ActionsOf<typeof creators>;
export default creators;

export const reducer = createReducer<EmailSheetState, EmailSheetAction>(
  INITIAL_STATE,
  {
    ASK_FOR_EMAIL: (state, { question }) => ({ ...state, question }),
    VERIFICATION_SENT: (state, { lastLink }) => ({ ...state, lastLink }),
  },
  { onSignOut: 'reset' },
);

export const emailSheetOf = ({ emailSheet }: AppState): EmailSheetState => emailSheet;
