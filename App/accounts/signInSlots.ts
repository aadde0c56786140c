interface SessionSlots {
  /** What a signed-out user wanted to do; it runs once they have signed in. */
  loginCallBack?: (() => void) | null;
  /** Not the one whose session had ended: the app closes by itself what was theirs. */
  isSomebodyElse: boolean;
  /** They wanted it of the list on screen, so that stays, whatever their country. */
  staysInMode: boolean;
  /** The onboarding offers each of these once in a session. */
  profileModalShown: boolean;
  indianFiltersCaptureModalShown: boolean;
  /** The engagement service hasn't been told yet who signed in. */
  isAnalyticsUserPending: boolean;
  /** A new user's answer about WhatsApp alerts, until it is sent with the profile or they give another. */
  whatsAppAlertsIntentPending?: boolean;
  /** What the user wanted to do when the app asked for the profile; it runs once that is complete. */
  profileCompleteCallback?: () => void;
}

interface SignInSlots extends SessionSlots {
  /** The part of a screen that asked for the sign-in. */
  loginInitiatedSubscreen?: string;
  /** Whose session the server ended last. The same user goes on where they were. */
  endedAccountId?: string;
  /** The user asked to sign out or deleted the account: the filters go with the session. */
  isUserLeaving?: boolean;
}

const NO_SESSION: SessionSlots = {
  loginCallBack: null,
  isSomebodyElse: false,
  staysInMode: false,
  profileModalShown: false,
  indianFiltersCaptureModalShown: false,
  isAnalyticsUserPending: false,
  whatsAppAlertsIntentPending: undefined,
  profileCompleteCallback: undefined,
};

/** What a sign-in keeps outside the store; it lives as long as the process. */
export const signInSlots: SignInSlots = { ...NO_SESSION };

export const emptySessionSlots = (): void => {
  Object.assign(signInSlots, NO_SESSION);
};
