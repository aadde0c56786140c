import { checkAndInitiateLogin } from '../../accounts/loginGate';

/** Saves a step. Whose session has ended meanwhile signs in first, and goes on from there. */
export const whenSignedIn = (save: () => void): void =>
  void checkAndInitiateLogin(save, { loginFlowPersist: true });
