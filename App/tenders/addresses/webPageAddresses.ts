/*
 * Names fixed pages of the web front end, each by a path that `getUrlWithSuffix` puts behind the
 * host.
 */
import { getFeUrl } from '../../core/getFeUrl';

/**
 * Nothing is put between the two, so a suffix needs its own leading slash. The host is asked for
 * at each call, not once when the module loads.
 */
export const getUrlWithSuffix = (suffix = ''): string => getFeUrl() + suffix;

/** Pages of the web front end that the app shows as they are. */
export const getFaqUrl = (): string => getUrlWithSuffix('/faq');
export const getAboutUsUrl = (): string => getUrlWithSuffix('/about-us');
export const getTermsAndConsditionUrl = (): string => getUrlWithSuffix('/terms-and-conditions');
export const getRequestDemoUrl = (): string => getUrlWithSuffix('/demo');
export const getMaterialLeadsUrl = (): string => getUrlWithSuffix('/leads/material');
export const getFinanceLeadsUrl = (): string => getUrlWithSuffix('/leads/finance');
export const getCompanyProfileUrl = (): string => getUrlWithSuffix('/leads/company-profile');
export const getJointVentureLeadsUrl = (): string => getUrlWithSuffix('/leads/joint-ventures');
export const getBlogUrl = (): string => getUrlWithSuffix('/blogs/tender-evaluation-notes/1001');
