/**
 * A tender mode is the kind of record that a list shows. Its name is the first key of almost
 * everything in the search model; the list kind is the second.
 */
export type TenderMode =
  | 'ALL_TENDERS'
  | 'GLOBAL_TENDERS'
  | 'TENDERS_RESULTS'
  | 'GLOBAL_TENDERS_RESULTS'
  | 'CONTRACTS'
  | 'MANAGE_CONTRACTS';

/** The server's name of a mode. */
export type TenderEntityKey =
  'TENDER_LISTING' | 'GLOBAL_TENDER' | 'TENDER_RESULT' | 'GLOBAL_TENDER_RESULT' | 'CONTRACT';

export interface TenderModeInfo {
  readonly name: TenderMode;
  readonly displayName: string;
  readonly singular: string;
  readonly plural: string;
  readonly apiKey: TenderEntityKey;
  /** The word after "Email " on the list's e-mail action. */
  readonly email?: string;
  /** Put before a screen name in analytics and at the sign-in gate. */
  readonly screenPrefix: string;
  readonly detailPageUrlPrefix?: string;
  readonly listPageUrlPrefix?: string;
}

type TenderModeTable = { readonly [Mode in TenderMode]: TenderModeInfo };

const MODES: TenderModeTable = {
  ALL_TENDERS: {
    name: 'ALL_TENDERS',
    displayName: 'Indian Tenders',
    singular: 'Tender',
    plural: 'Tenders',
    apiKey: 'TENDER_LISTING',
    email: 'Tenders',
    screenPrefix: '',
    detailPageUrlPrefix: 'tender',
    listPageUrlPrefix: '',
  },
  GLOBAL_TENDERS: {
    name: 'GLOBAL_TENDERS',
    displayName: 'Global Tenders',
    singular: 'Global Tender',
    plural: 'Global Tenders',
    apiKey: 'GLOBAL_TENDER',
    email: 'Tenders',
    screenPrefix: 'global-tender-',
    detailPageUrlPrefix: 'global-tenders',
    listPageUrlPrefix: '/global-tenders',
  },
  TENDERS_RESULTS: {
    name: 'TENDERS_RESULTS',
    displayName: 'Tender Results',
    singular: 'Tender Result',
    plural: 'Tender Results',
    apiKey: 'TENDER_RESULT',
    email: 'Results',
    screenPrefix: 'result-',
    detailPageUrlPrefix: 'tender-results',
    listPageUrlPrefix: '/tender-results',
  },
  GLOBAL_TENDERS_RESULTS: {
    name: 'GLOBAL_TENDERS_RESULTS',
    displayName: 'Global Tender Results',
    singular: 'Global Tender Result',
    plural: 'Global Tender Results',
    apiKey: 'GLOBAL_TENDER_RESULT',
    email: 'Results',
    screenPrefix: 'global-tender-results-',
    detailPageUrlPrefix: 'global-tender-results',
    listPageUrlPrefix: '/global-tender-results',
  },
  CONTRACTS: {
    name: 'CONTRACTS',
    displayName: 'Contracts',
    singular: 'Contract',
    plural: 'Contracts',
    apiKey: 'CONTRACT',
    screenPrefix: 'contract-',
  },
  MANAGE_CONTRACTS: {
    name: 'MANAGE_CONTRACTS',
    displayName: 'Manage Contracts',
    singular: 'Manage Contract',
    plural: 'Manage Contracts',
    apiKey: 'CONTRACT',
    screenPrefix: 'contract-',
  },
};

/** To a user outside India every tender is a global one, so the labels drop the word. */
const MODES_OUTSIDE_INDIA: TenderModeTable = {
  ...MODES,
  GLOBAL_TENDERS: {
    ...MODES.GLOBAL_TENDERS,
    displayName: 'Tenders',
    singular: 'Tender',
    plural: 'Tenders',
  },
  GLOBAL_TENDERS_RESULTS: {
    ...MODES.GLOBAL_TENDERS_RESULTS,
    displayName: 'Tender Results',
    singular: 'Tender Result',
    plural: 'Tender Results',
  },
};

/**
 * The six modes in the order in which screens list them. Only screens that show labels pass the
 * flag; keys, requests and addresses don't depend on it.
 */
export const TENDER_ENTITY = (isIndianUser = true): TenderModeTable =>
  isIndianUser ? MODES : MODES_OUTSIDE_INDIA;

export const isIndianTendersMode = (mode?: string | null): boolean => mode === 'ALL_TENDERS';
export const isGlobalTendersMode = (mode?: string | null): boolean => mode === 'GLOBAL_TENDERS';
export const isTenderResultsMode = (mode?: string | null): boolean => mode === 'TENDERS_RESULTS';
export const isGlobalTenderResultsMode = (mode?: string | null): boolean =>
  mode === 'GLOBAL_TENDERS_RESULTS';
export const isContractMode = (mode?: string | null): boolean => mode === 'CONTRACTS';
export const isManageContractMode = (mode?: string | null): boolean => mode === 'MANAGE_CONTRACTS';

export const isGlobalMode = (mode?: string | null): boolean =>
  isGlobalTendersMode(mode) || isGlobalTenderResultsMode(mode);
export const isResultsMode = (mode?: string | null): boolean =>
  isTenderResultsMode(mode) || isGlobalTenderResultsMode(mode);
export const isAnyContractMode = (mode?: string | null): boolean =>
  isContractMode(mode) || isManageContractMode(mode);

/** The mode of the tenders in the user's own country, or anywhere for a user outside India. */
export const ownTendersMode = (isIndianUser: boolean): TenderMode =>
  isIndianUser ? 'ALL_TENDERS' : 'GLOBAL_TENDERS';

/** The modes that lists and filters treat alike, in the order in which they are listed. */
export const TENDER_MODES: readonly TenderMode[] = ['ALL_TENDERS', 'GLOBAL_TENDERS'];
export const RESULT_MODES: readonly TenderMode[] = ['TENDERS_RESULTS', 'GLOBAL_TENDERS_RESULTS'];
export const INDIAN_MODES: readonly TenderMode[] = ['ALL_TENDERS', 'TENDERS_RESULTS'];
export const GLOBAL_MODES: readonly TenderMode[] = ['GLOBAL_TENDERS', 'GLOBAL_TENDERS_RESULTS'];

/** The indexes in which tenders are listed by state, city, keyword and so on. */
export const TENDER_SUB_MODE = {
  AUTHORITY: 'AUTHORITY',
  COUNTRY: 'COUNTRY',
  STATE: 'STATE',
  CITY: 'CITY',
  KEYWORDS: 'KEYWORDS',
  CATEGORY: 'CATEGORY',
  MFA: 'MFA',
  GEO_REGION: 'GEO_REGION',
  COMPETITION_TYPE: 'COMPETITION_TYPE',
  POLITICAL_REGION: 'POLITICAL_REGION',
  PROUCUREMENT: 'PROCUREMENT',
} as const;

/** Those that have a screen. */
export type TenderSubMode = Exclude<
  (typeof TENDER_SUB_MODE)[keyof typeof TENDER_SUB_MODE],
  'COMPETITION_TYPE'
>;

/** The server's name of a mode. A mode out of a link may be none; then nothing is to be sent. */
export const apiKeyOf = (mode: TenderMode): TenderEntityKey => {
  if (!Object.hasOwn(MODES, mode)) throw new Error(`Unsupported Tender Mode - ${mode}`);
  return MODES[mode].apiKey;
};
