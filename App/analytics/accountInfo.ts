/*
 * Flattens the signed-in user's profile into event properties, taking the current store state
 * unless the caller passes one.
 */
import { appStore } from '../core/store/processSlots';
import type { EventProperties } from './eventValues';

/** What an event tells about the signed-in user's profile. */
export const getAccountBasicInfo = ({ login } = appStore().getState()): EventProperties => {
  // Without an account the fields are read from an empty object: plain details become undefined,
  // both lists an empty text and the country India. Lists are joined by commas, as in
  // Trader,Builder.
  const info = login.account?.appUserInfoDto ?? {};
  return {
    Name: info.name,
    Email: info.email,
    Company: info.companyName,
    City: info.city,
    Gst: info.gstNumber,
    'Years of Establishment': info.yearOfEstablishment,
    'Business Types': info.businessTypes?.join(',') ?? '',
    'Operating Locations': info.operatingLocations?.join(',') ?? '',
    Website: info.website,
    Turnover: info.turnover,
    'Profile source': 'Manual',
    'Flow action': 'Updated',
    Country: info.country ? info.country.displayName : 'India',
  };
};
