import type { AppUserInfo } from '../accounts/accountTypes';
import type { GstBasic } from '../core/gstTask';
import { PROFILE_FIELDS, type ProfileUpdatePayload } from './profileTypes';

type Field = keyof typeof PROFILE_FIELDS;

const FIELDS = Object.keys(PROFILE_FIELDS) as Field[];

const isSame = (one: unknown, other: unknown): boolean =>
  JSON.stringify(one || '') === JSON.stringify(other || '');

/** What the forms of the profile are about: each opens with what another has on its way. */
export const PROFILE = 'profile';

/** The form that a change comes from, when it was sent. */
export interface SentForm {
  /** The account as it was stored. */
  readonly info: AppUserInfo;
  /** The fields that its user had changed. */
  readonly typed: readonly string[];
  /** The company whose number the tax registry has yet to confirm, and what is saved then. */
  readonly company?: {
    readonly gst: string;
    readonly complete: (found: GstBasic) => ProfileUpdatePayload;
  };
}

/**
 * A form sends all its fields. Those that its user left alone are sent as they are when its turn has
 * come, if a save before it has changed them.
 */
export const withNewest = (
  payload: ProfileUpdatePayload,
  now: AppUserInfo,
  form?: SentForm,
): ProfileUpdatePayload => {
  if (!form) return payload;
  const { info, typed } = form;
  // A registration belongs to its number.
  const isTyped = (field: Field) => typed.includes(field === 'gstInfo' ? 'gstNumber' : field);
  const changed = FIELDS.filter(
    (field) => field in payload && !isTyped(field) && !isSame(now[field], info[field]),
  );
  return { ...payload, ...Object.fromEntries(changed.map((field) => [field, now[field]])) };
};
