import { keyValueStorage } from '../../core/keyValueStorage';
import { isEmptyRecord, isRecord } from '../../core/textMap';

const KEY = 'rateDialogRecord';
const SESSIONS_BETWEEN_PROMPTS = 5;

/** What earlier versions of the app left about their rating prompt. This one only keeps it up. */
interface RatingRecord {
  readonly show?: boolean | null;
  /** The session from which the prompt may show again. */
  readonly sessionCounter?: number | null;
  readonly firstTime?: boolean | null;
  readonly remindLater?: boolean | null;
  readonly appVersion?: string | null;
}

export const getRateDialogRecord = async (): Promise<RatingRecord | null> => {
  try {
    const record: unknown = JSON.parse((await keyValueStorage.getValue(KEY)) ?? '');
    return isRecord(record) ? record : null;
  } catch {
    return null;
  }
};

/** Writes the given fields over the record; those without a value stay as they were. */
export const setRateDialogRecord = async ({
  show,
  sessionCounter,
  firstTime,
  remindLater,
  appVersion,
}: RatingRecord): Promise<void> => {
  const given = Object.entries({ show, sessionCounter, firstTime, remindLater, appVersion });
  const changes = Object.fromEntries(given.filter(([, value]) => (value ?? null) !== null));
  const record = { ...(await getRateDialogRecord()), ...changes };
  await keyValueStorage.setValue(KEY, JSON.stringify(record));
};

export const updateRateDialogShown = async (success: boolean): Promise<void> => {
  if (isEmptyRecord(await getRateDialogRecord())) return;
  const sessions = Number(await keyValueStorage.getValue('sessionCounter')) || 0;
  await setRateDialogRecord({
    firstTime: !success,
    remindLater: false,
    sessionCounter: sessions + SESSIONS_BETWEEN_PROMPTS,
  });
};
