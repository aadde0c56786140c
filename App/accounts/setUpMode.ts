import type { AppState } from '../core/store/AppState';
import { isModeChosen } from '../tenders/slice/tendersSelectors';
import { isAnyContractMode, isGlobalMode, type TenderMode } from '../tenders/tenderModes';
import type { LoginState } from './loginSlice';

/** The mode that a user's country asks for; none for an Indian user in India, who stays. */
export const modeForCountry = ({
  isIndianUser,
  currentCountry,
}: Pick<LoginState, 'isIndianUser' | 'currentCountry'>): TenderMode | undefined => {
  if (!isIndianUser) return 'GLOBAL_TENDERS';
  return currentCountry.name?.toUpperCase() === 'INDIA' ? undefined : 'ALL_TENDERS';
};

/**
 * The mode in which a new user begins once the app is set up. What the onboarding steps ask for
 * belongs there, even while another mode is still on screen.
 */
export const setUpModeSelector = ({ login, tenders }: Pick<AppState, 'login' | 'tenders'>) => {
  // An Indian list that a link opened abroad says nothing of what the user looks for.
  const isOffered = login.isIndianUser || isGlobalMode(tenders.tenderMode);
  const isKept = isOffered && isModeChosen(tenders);
  const mode = (isKept ? undefined : modeForCountry(login)) ?? tenders.tenderMode;
  // Nobody saves what to look for among contracts, so who signs in there would be asked each time.
  return isAnyContractMode(mode) ? 'ALL_TENDERS' : mode;
};
