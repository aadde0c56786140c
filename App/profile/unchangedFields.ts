import type { AppUserInfo } from '../accounts/accountTypes';
import { PROFILE_FIELDS, type ProfileUpdatePayload } from './profileTypes';

type Field = keyof typeof PROFILE_FIELDS;

const FIELDS = Object.keys(PROFILE_FIELDS) as Field[];

const isSame = (one: unknown = '', other: unknown = ''): boolean =>
  JSON.stringify(one) === JSON.stringify(other);

/**
 * A form sends all its fields. Those that nobody changed in it are sent as they are by now: another
 * form may have been saved since this one was opened.
 */
export const withNewest = (
  payload: ProfileUpdatePayload,
  opened: AppUserInfo = {},
  now: AppUserInfo,
): ProfileUpdatePayload => {
  const unchanged = FIELDS.filter(
    (field) => field in payload && isSame(payload[field], opened[field]) && now[field],
  );
  return { ...payload, ...Object.fromEntries(unchanged.map((field) => [field, now[field]])) };
};
