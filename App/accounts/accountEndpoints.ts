/*
 * Builds the account's server calls around one `ApiClient`: one-time passwords, sign-in, account
 * details, number change and deletion. A method fixes the path, passes its arguments on as body or
 * query, and hands back the reply; where the payload is to be read, `shapedReply` gets the
 * expected shape along with the request. No state is kept here, and nothing is sent until a method
 * is called.
 */
import { address } from '../core/api/address';
import type { ApiClient } from '../core/api/client';
import { shapedReply } from '../core/api/shapedReply';
import { BUSINESS_ENTITY, USER_PROFILE_TYPE } from '../core/Enums';
import { ipLocation, loginInfo, type RatingAnswer, roleDetail } from './accountTypes';

export interface OtpLoginFields {
  readonly email?: string;
  readonly mobile?: string;
  readonly countryCode?: string;
  readonly otp?: string;
  readonly whatsAppAlerts?: boolean;
  readonly userProfileType?: string;
  readonly forceLogoutOtherSessions?: boolean;
  readonly newsletterAlerts?: boolean;
}

const { OMBRELUSER } = USER_PROFILE_TYPE;

/**
 * Copies the known fields one by one, so that extra properties on the object passed in are not
 * sent. An absent profile type becomes `OMBRELUSER` and an absent logout choice becomes false;
 * `??` keeps an explicit false or an empty string.
 */
const otpLoginBody = (fields: OtpLoginFields): OtpLoginFields => ({
  email: fields.email,
  mobile: fields.mobile,
  countryCode: fields.countryCode,
  otp: fields.otp,
  whatsAppAlerts: fields.whatsAppAlerts,
  userProfileType: fields.userProfileType ?? OMBRELUSER,
  forceLogoutOtherSessions: fields.forceLogoutOtherSessions ?? false,
  newsletterAlerts: fields.newsletterAlerts,
});

/**
 * The methods close over `client`, so each call gives a set bound to its own client. `fetchOtp`
 * sends the id under a single key: `email` if `isEmail` is true, otherwise `mobile`.
 */
export const accountEndpoints = (client: ApiClient) => ({
  /** Sends a one-time password to an e-mail address or a mobile number. */
  fetchOtp: (
    id: string,
    countryCode: string | undefined,
    isEmail: boolean,
    businessEntity: string = BUSINESS_ENTITY,
    userProfileType: string = OMBRELUSER,
  ) =>
    shapedReply(
      loginInfo,
      client.post('/api/app/v1/otp', {
        businessEntity,
        userProfileType,
        countryCode,
        ...(isEmail ? { email: id } : { mobile: id }),
      }),
    ),

  login: (fields: OtpLoginFields) =>
    shapedReply(loginInfo, client.post('api/v2/login/otplogin', otpLoginBody(fields))),

  /** Signs in and creates the account. */
  loginCreate: (fields: OtpLoginFields) =>
    shapedReply(loginInfo, client.post('api/v1/login/account/create', otpLoginBody(fields))),

  // Sends the profile as given, without the defaults of `otpLoginBody`.
  trueCallerLogin: (profile: object) =>
    shapedReply(loginInfo, client.post('api/v2/login/truecaller', profile)),

  /** The user is leaving already, so a refused token needs no second sign-out. */
  logout: () =>
    client.get<unknown>('/api/v2/login/logout', undefined, { unmonitored: true, changes: true }),

  /** Mailed links change it, too. */
  getRoleDetail: () =>
    shapedReply(
      roleDetail,
      client.get('/api/v1/login/account/roledetail', undefined, { fresh: true }),
    ),

  // Marked as changing nothing although it is a post, just as `logout` is marked as a change
  // although it is a get.
  syncAppInfo: (body: { readonly appInfoDto: object; readonly loginToken?: string }) =>
    client.post<unknown>('/api/v2/login/app/info', body, { changes: false }),

  getCountry: () => shapedReply(ipLocation, client.get('/api/internal/address')),

  // The reply is not shaped, so `boolean` is only what the type claims; the worker therefore
  // compares it with `true`.
  checkExistingUser: (mobile: string) =>
    client.get<boolean>(address`/api/v1/MobileChange/checkOmbrelUser/${mobile}`),

  sendChangeMobileOtp: (body: object) =>
    shapedReply(loginInfo, client.post('/api/v1/MobileChange/otp', body)),

  verifyOldMobileNum: (body: object) =>
    shapedReply(loginInfo, client.post('/api/v1/MobileChange/verifyOTP', body)),

  verifyNewMobileNum: (body: object) =>
    shapedReply(loginInfo, client.post('/api/v1/MobileChange', body)),

  // This get has an effect, the sending of a password, which a reused reply would not bring about;
  // hence `fresh`.
  deleteAccountGetOtp: (mobile: string, countryCode: string) =>
    client.get<unknown>(
      address`/api/v1/account/deletion/otp?countryCode=${countryCode}&mobile=${mobile}`,
      undefined,
      { fresh: true },
    ),

  deleteAccount: (fields: {
    readonly otp: string;
    readonly countryCode: string;
    readonly mobile: string;
  }) => client.delete<unknown>('/api/v1/account/deletion/delete', fields),

  submitRatingResponse: (rating: RatingAnswer) =>
    client.put<unknown>('/api/v1/admin/user-misc/submitRating', rating),
});

/**
 * Derived from the factory, so a method added or changed above changes this type by itself.
 */
export type AccountEndpoints = ReturnType<typeof accountEndpoints>;
