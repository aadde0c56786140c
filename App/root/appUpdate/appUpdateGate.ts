import { convertVersionToInt } from '../../core/CommonUtils';
import type { PendingUpdate } from './appUpdateSlice';

/** Which versions of the app must be replaced, and which may be. */
export interface VersionInfo {
  /** The gate is open to everybody unless this is 0. */
  readonly disabled?: number;
  readonly minVersion?: string;
  readonly latestVersion?: string;
  /** The lowest version of the system on which newer versions of the app run. */
  readonly minSupportedVersion?: string | number;
  readonly hardMessage?: PendingUpdate['messageInfo'];
  readonly softMessage?: PendingUpdate['messageInfo'];
}

interface Running {
  readonly appVersion: string;
  /** The system's version; on Android its API level. */
  readonly systemVersion?: string | number;
}

/** What the version record asks of this phone; nothing when it has no say here. */
export const decideUpdate = (
  info: VersionInfo,
  { appVersion, systemVersion }: Running,
): PendingUpdate | undefined => {
  if (info.disabled !== 0) return undefined;
  if (convertVersionToInt(systemVersion) < convertVersionToInt(info.minSupportedVersion))
    return undefined;
  // Every comparison with a version that isn't made of numbers is false.
  const app = convertVersionToInt(appVersion);
  const min = convertVersionToInt(info.minVersion);
  const latest = convertVersionToInt(info.latestVersion);
  if (min > latest) return undefined;
  if (app < min) return { type: 'HARD', messageInfo: info.hardMessage };
  if (app < latest) return { type: 'SOFT', messageInfo: info.softMessage };
  return { type: 'NONE' };
};

const OFFERED_AGAIN_MS = 72 * 60 * 60 * 1000;

/** An update that may wait is offered once in three days. */
export const isSoftUpdateDue = (lastShown: number, now: number): boolean =>
  now - lastShown >= OFFERED_AGAIN_MS;
