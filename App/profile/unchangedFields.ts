import type { AppUserInfo } from '../accounts/accountTypes';
import { PROFILE_FIELDS, type ProfileUpdatePayload } from './profileTypes';

type Field = keyof typeof PROFILE_FIELDS;

const FIELDS = Object.keys(PROFILE_FIELDS) as Field[];

const isSame = (one: unknown = '', other: unknown = ''): boolean =>
  JSON.stringify(one) === JSON.stringify(other);

/** What the forms of the profile are about: each opens with what another has on its way. */
export const PROFILE = 'profile';

/** What a form showed. */
export interface OpenedProfile {
  /** The account when it opened. */
  readonly info?: AppUserInfo;
  /** The fields in which it showed something typed instead, by now or for a save before. */
  readonly typed?: readonly string[];
}

/**
 * A form sends all its fields. Those that nobody changed in it are sent as they are by now: another
 * form may have been saved since this one was opened.
 */
export const withNewest = (
  payload: ProfileUpdatePayload,
  { info = {}, typed = [] }: OpenedProfile = {},
  now: AppUserInfo,
): ProfileUpdatePayload => {
  // A registration belongs to its number.
  const isTyped = (field: Field) => typed.includes(field === 'gstInfo' ? 'gstNumber' : field);
  const unchanged = FIELDS.filter(
    (field) =>
      field in payload && !isTyped(field) && isSame(payload[field], info[field]) && now[field],
  );
  return { ...payload, ...Object.fromEntries(unchanged.map((field) => [field, now[field]])) };
};
