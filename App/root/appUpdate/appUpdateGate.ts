import { convertVersionToInt } from '../../core/CommonUtils';
import { anything, recordOf, type Shaped, text } from '../../core/shapes';
import type { PendingUpdate } from './appUpdateSlice';

const messageInfo = recordOf({
  title: text,
  message: text,
  buttonTitle1: text,
  buttonTitle2: text,
});

/** Which versions of the app must be replaced, and which may be. */
export const versionInfo = recordOf({
  /** The gate is open to everybody unless this is the number 0. */
  disabled: anything,
  minVersion: text,
  latestVersion: text,
  /** The lowest version of the system on which newer versions of the app run. */
  minSupportedVersion: text,
  hardMessage: messageInfo,
  softMessage: messageInfo,
});
export type VersionInfo = Shaped<typeof versionInfo>;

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
