interface SignInSlots {
  /** What a signed-out user wanted to do; it runs once somebody has signed in. */
  loginCallBack?: (() => void) | null;
  /** Runs the kept action even when the sign-in changed the tender mode. */
  loginFlowPersist?: boolean;
  /** The part of a screen that asked for the sign-in. */
  loginInitiatedSubscreen?: string;
  /** The onboarding offers each of these once in a session. */
  profileModalShown: boolean;
  indianFiltersCaptureModalShown: boolean;
  /** A new user's answer about WhatsApp alerts, until it is sent with the profile. */
  whatsAppAlertsIntentPending?: boolean;
}

/** What a sign-in keeps outside the store; it lives as long as the process. */
export const signInSlots: SignInSlots = {
  profileModalShown: false,
  indianFiltersCaptureModalShown: false,
};
