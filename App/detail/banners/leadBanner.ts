import { getWeightedRandomItem } from '../../core/CommonUtils';
import type { BannerType } from '../../core/misc/banners';
import { getFinanceLeadsUrl, getMaterialLeadsUrl } from '../../tenders/addresses/webPageAddresses';
import { isGlobalTendersMode, type TenderMode } from '../../tenders/tenderModes';
import type { IconName } from '../../ui/Icon';

/** An offer to a user in India, and the web page on which it is taken up. */
export interface LeadBanner {
  readonly title: string;
  readonly description: string;
  readonly icon: IconName;
  /** The text of the button, and the title of the page that it opens. */
  readonly action: string;
  readonly getUrl: () => string;
  readonly lead: BannerType;
  readonly eventLabel: string;
}

export const TENDER_DETAIL_BANNERS = {
  USER_QUERY: {
    title: 'Are you looking for raw materials?',
    description: 'Get raw material quotes and credit facility',
    icon: 'UserQuery',
    action: 'Get Me Quotes',
    getUrl: getMaterialLeadsUrl,
    lead: 'MATERIAL',
    eventLabel: 'Material supply interest form',
  },
  LOAN_APPLICATION: {
    title: 'Looking for Financing Options ?',
    description: 'Get easy access to Business and Personal loans',
    icon: 'LoanApplications',
    action: 'Submit Query',
    getUrl: getFinanceLeadsUrl,
    lead: 'FINANCE',
    eventLabel: 'Finance interest form',
  },
} as const satisfies { readonly [name: string]: LeadBanner };

type Name = keyof typeof TENDER_DETAIL_BANNERS;

/** Offers what the account hasn't asked for yet. Where both are open, chance decides. */
export const chooseLeadBanner = (
  submitted: readonly string[],
  tenderMode: TenderMode,
  random = Math.random,
): Name | null => {
  const isMaterialOpen = !isGlobalTendersMode(tenderMode) && !submitted.includes('MATERIAL');
  if (submitted.includes('FINANCE')) return isMaterialOpen ? 'USER_QUERY' : null;
  if (!isMaterialOpen) return 'LOAN_APPLICATION';
  return getWeightedRandomItem({ LOAN_APPLICATION: 0.5, USER_QUERY: 0.5 }, random);
};
