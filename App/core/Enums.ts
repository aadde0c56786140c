export const USER_PROFILE_TYPE = {
  OMBRELADMIN: 'OMBRELADMIN',
  OMBRELUSER: 'OMBRELUSER',
  BUYER: 'BUYER',
  SUPPLIER: 'SUPPLIER',
} as const;

/** Sent with one-time-password requests. */
export const BUSINESS_ENTITY = 'OMBREL';

export const ERROR_COLOR = 'red';

/** The state of one document's download. */
export const DOWNLOAD_STATES = {
  /** Also the state after the user stopped a download. */
  NOT_STARTED: 'NOT_STARTED',
  /** The document's link is being asked for. */
  INITIATED_PRE: 'INITIATED_PRE',
  /** Still waiting, long enough to say so. */
  INITIATED: 'INITIATED',
  STARTED: 'STARTED',
  FINISHED: 'FINISHED',
  /** The file was handed to a viewer or shared. */
  OPENED: 'OPENED',
} as const;
export type DownloadState = keyof typeof DOWNLOAD_STATES;

/** The state of a GST number field. */
export const GST_STATES = {
  IDLE: 'IDLE',
  VERIFYING: 'VERIFYING',
  VERIFIED: 'VERIFIED',
  UNVERIFIED: 'UNVERIFIED',
} as const;
export type GstState = keyof typeof GST_STATES;

/** The open end of a range. It is never 0, which is an amount and a date of its own. */
export const DATEPICKER_TYPE = { EMPTY_DATE: '' } as const;
export const AMOUNT_TYPE = { EMPTY_AMOUNT: '' } as const;

/** What mailing something is refused with while the account's address isn't verified. */
export const EmailErrorEnum = { EMAIL_ID_NOT_VERIFIED: 'EMAIL_ID_NOT_VERIFIED' } as const;
