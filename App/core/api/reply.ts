import { isEmptyRecord } from '../textMap';

/** The outer shape of every answer of the backend. */
export interface ReplyBody<Payload = unknown> {
  readonly success?: boolean;
  readonly data?: Payload;
  readonly errorMessage?: string;
  /** Says by name why something is refused. */
  readonly errorCode?: string;
  /** The state of a task that the server works on and that the app asks about again. */
  readonly meta?: { readonly requestStatus?: string };
}

/**
 * What every API call yields. Failures are replies too: nothing is thrown for them, and a failed
 * reply carries one readable `errorMessage`.
 */
export interface ApiResponse<Payload = unknown> {
  readonly ok: boolean;
  /** Absent when no answer arrived. */
  readonly status?: number;
  readonly data?: ReplyBody<Payload> | null;
  readonly problem?: string | null;
  readonly error?: 'timeout';
  /** The refusal ended the session, which the app tells by itself. */
  readonly endsSession?: boolean;
  /** A save is made, but what came of it can't be fetched. */
  readonly lacksRecord?: boolean;
}

export const UNAUTHORISED = 401;

/** Said where a save isn't sent, or what is on screen has gained something, since others have saved. */
export const CHANGED_ELSEWHERE = 'This has been changed elsewhere. Please look at it again.';

/** The server does this only for a company that it knows, whatever the rest of the reply says. */
export const isCompanyMissing = ({ data }: ApiResponse): boolean =>
  data?.errorCode === 'MISSING_COMPANY_NAME_OR_GST';

/** The server has said no. After any other failure it may have done what it was asked. */
export const isRefusal = (reply: ApiResponse): boolean => {
  const { ok, status = 0, data } = reply;
  const isWrong = !ok && status >= 400 && status < 500;
  return isWrong || data?.success === false || isCompanyMissing(reply);
};

/** null, an empty text and an empty list or record say as little as nothing at all. */
export const isFilled = (value: unknown): boolean =>
  typeof value === 'object' ? !isEmptyRecord(value) : value !== undefined && value !== '';

/** What a reply brings, if anything. */
export const payloadOf = <Payload>({ data }: ApiResponse<Payload>): Payload | undefined =>
  isFilled(data?.data) ? data?.data : undefined;

/** Whether anything that is known to be there is missing altogether. */
export const lacks = (held: object | undefined, known: object = {}): boolean => {
  const fields = new Map(Object.entries(held ?? {}));
  return Object.entries(known).some(
    ([name, value]) => isFilled(value) && !isFilled(fields.get(name)),
  );
};

/** The same reply about something else. */
export const withPayload = <Payload>(
  { data, ...reply }: ApiResponse,
  payload?: Payload,
): ApiResponse<Payload> => ({ ...reply, data: data && { ...data, data: payload } });
