import { diallingCode } from '../core/contact/country';
import { text } from '../core/shapes';
import { appStore } from '../core/store/processSlots';
import { setCrashUser } from '../platform/services/crashReporting';
import {
  loginEngagementUser,
  setEngagementList,
  updateEngagementProfile,
} from '../platform/services/engagement';

/** Under this name the engagement service knows the business. */
export const BUSINESS_ENTITY = 'CORVANITE';

/** Whether somebody signed in, or changed their profile. */
export const ANALYTICS_PROFILE_SET_MODE = { CREATE: 'CREATE', UPDATE: 'UPDATE' } as const;

export type ProfileSetMode = keyof typeof ANALYTICS_PROFILE_SET_MODE;

/** Tells the engagement service whose events follow. */
export const setupCleverTap = (
  mode: ProfileSetMode = ANALYTICS_PROFILE_SET_MODE.UPDATE,
  { login: { account } } = appStore().getState(),
): void => {
  if (!account) return;
  const info = account.appUserInfoDto ?? {};
  const accountId = text(info.accountId) ?? '';
  const phone = info.mobile
    ? `${diallingCode(info.country?.countryCode) || '+91'}${account.mobile || info.mobile}`
    : '';
  const profile = {
    'Primary contact name': info.name || '',
    Identity: accountId,
    Name: info.companyName || phone,
    Company: info.companyName || '',
    Email: info.email || '',
    City: info.city || '',
    Phone: phone,
    Mobile: phone,
    'Account id': accountId,
    'Business entity': BUSINESS_ENTITY,
  };
  if (mode === ANALYTICS_PROFILE_SET_MODE.CREATE) loginEngagementUser(profile);
  else updateEngagementProfile(profile);
  setEngagementList('Profile', account.profiles ?? []);
};

/** Tells the services outside who is signed in, after a sign-in and after a change of the profile. */
export const setup = (mode: ProfileSetMode, state = appStore().getState()): void => {
  const { account } = state.login;
  if (!account) return;
  setCrashUser({ id: String(account.accountId ?? ''), username: account.name ?? '' });
  setupCleverTap(mode, state);
};
