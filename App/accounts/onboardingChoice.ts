import type { CaptureKind, CaptureMode } from '../core/misc/onboardingCapture';
import { FilterDetailMap, FiltersMap } from '../tenders/filters/captureFilters';
import { INDIAN_MODES, isGlobalMode, type TenderMode } from '../tenders/tenderModes';
import type { DefaultFilter } from './accountTypes';

export interface OnboardingFacts {
  readonly isIndianUser: boolean;
  readonly tenderMode: TenderMode;
  readonly accountId?: string;
  /** The account lacks what the profile editor asks for. */
  readonly isProfileNeeded: boolean;
  readonly profileModalShown: boolean;
  readonly filtersCaptureShown: boolean;
  /** Absent when it couldn't be fetched: then nothing is asked that may be known already. */
  readonly filter?: DefaultFilter;
}

export type OnboardingStep =
  | { readonly open: 'profile' }
  | { readonly open: 'filters'; readonly kinds: readonly CaptureKind[] }
  | { readonly open: 'keywords'; readonly kind: CaptureMode }
  /** Nothing is missing; the app can be set up for the user. */
  | { readonly open: 'nothing' };

const PROFILE: OnboardingStep = { open: 'profile' };
const NOTHING: OnboardingStep = { open: 'nothing' };
const KEYWORDS: OnboardingStep = { open: 'keywords', kind: FilterDetailMap.KEYWORD };
const GEOGRAPHIES: OnboardingStep = { open: 'keywords', kind: FilterDetailMap.GEOGRAPHY };
const INDIAN_FILTERS: OnboardingStep = {
  open: 'filters',
  kinds: [FiltersMap.LOCATION, FiltersMap.AUTHORITY, FiltersMap.KEYWORD],
};
const GLOBAL_FILTERS: OnboardingStep = {
  open: 'filters',
  kinds: [FiltersMap.GEOGRAPHY, FiltersMap.KEYWORD],
};

/** One account in ten is asked for a whole set of filters, the others for keywords alone. */
const isAskedForFilters = (accountId = ''): boolean => /^\d*0$/.test(accountId);

/** What a user sees first after a sign-in, and again after each step that was saved. */
export const onboardingStep = (facts: OnboardingFacts): OnboardingStep => {
  const { filter, tenderMode, filtersCaptureShown } = facts;
  const lacks = (key: string): boolean => !!filter && !filter.filter?.[key]?.length;
  const lacksKeywords = lacks('KEYWORD');
  const isProfileDue = facts.isProfileNeeded && !facts.profileModalShown;
  const wasNeverAskedForKeywords = lacksKeywords && !filter?.hasEnteredKeywords;

  if (!facts.isIndianUser) {
    const lacksPlace = lacks('GEO_REGION') && lacks('POLITICAL_REGION');
    if (lacksPlace && !filter?.hasUserSetGeographies) return GEOGRAPHIES;
    if (wasNeverAskedForKeywords) return KEYWORDS;
    return isProfileDue ? PROFILE : NOTHING;
  }
  if (isProfileDue) return PROFILE;
  if (!isAskedForFilters(facts.accountId)) return wasNeverAskedForKeywords ? KEYWORDS : NOTHING;
  if (filtersCaptureShown) return NOTHING;
  if (INDIAN_MODES.includes(tenderMode)) {
    return lacksKeywords || lacks('LOCATION_STRING') ? INDIAN_FILTERS : NOTHING;
  }
  return isGlobalMode(tenderMode) && (lacksKeywords || lacks('GEO_REGION'))
    ? GLOBAL_FILTERS
    : NOTHING;
};
