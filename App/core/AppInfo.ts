/*
 * Gathers what the platform layer reports of the device into one flat record. getAppInfo in
 * StoreUtil.ts passes it on unchanged while nobody is signed in, and otherwise copies it and adds
 * the push token and the account id.
 */
import {
  buildNumber,
  isIos,
  model,
  nativeIdentity,
  systemName,
  systemVersion,
  uniqueId,
  versionName,
} from '../platform/device/deviceInfo';
import { APP_TYPE } from './api/client';

/** The device as the server knows it. */
export interface MinAppInfoDto {
  readonly appType: string;
  readonly appVersion: string;
  readonly appBuildNumber: string;
  readonly deviceId: string;
  readonly operatingSystem: string;
  readonly operatingSystemVersion: string;
  readonly deviceType: string;
  readonly carrier: string;
  /**
   * Empty on iOS, where nativeIdentity() isn't asked.
   */
  readonly primaryImei: string;
  /** These two only while somebody is signed in. */
  readonly pushToken?: string;
  readonly accountId?: number | string;
}

export const getMinAppInfoDto = (): MinAppInfoDto => ({
  appType: APP_TYPE,
  appVersion: versionName(),
  appBuildNumber: buildNumber(),
  deviceId: uniqueId(),
  operatingSystem: systemName(),
  operatingSystemVersion: systemVersion(),
  deviceType: model(),
  carrier: '',
  primaryImei: isIos() ? '' : nativeIdentity(),
});
