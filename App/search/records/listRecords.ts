import type { TextMap } from '../../core/textMap';
import type { TenderEntityKey } from '../tenderModes';

/** The list records as the server sends them. Any field may be missing; dates are epoch ms. */
export interface RecordLocation {
  readonly district?: string;
  readonly state?: string;
  readonly country?: { readonly name?: string };
}

export interface RecordDocument {
  readonly name?: string;
  readonly type?: string;
  readonly size?: number;
}

interface SharedFields {
  readonly tenderEntity?: TenderEntityKey;
  readonly location?: RecordLocation;
  readonly secondaryLocations?: readonly RecordLocation[];
  readonly purchaserName?: string;
  readonly displayPurchaserName?: string;
  readonly purchaser?: { readonly purchaserName?: string };
  readonly purchaserEmails?: readonly string[];
  readonly contactPersonInfoDto?: { readonly emails?: readonly string[] };
  readonly sectorNames?: readonly string[];
  /** Names of the fields that the latest corrigendum changed. */
  readonly updatedFields?: readonly string[];
  readonly corrigendumInfo?: { readonly title?: string };
  readonly latestChangedTenderField?: string;
  /** GOODS, WORKS, SERVICES or AUCTION. */
  readonly typeOfContract?: string;
  /** The portal that published the record: GEM, MSTC, NPROCURE, EPROCURE or IREPS. */
  readonly procurementSource?: string;
  readonly workflowStatus?: string;
  /** In the record's currency. Rupees carry none. */
  readonly value?: number;
  readonly valueInUsd?: number;
  readonly currency?: string | { readonly currency?: string };
  readonly estimatedValuePresent?: boolean;
  readonly documentCount?: number;
  readonly documents?: readonly RecordDocument[];
  readonly viewCount?: number;
  readonly documentDownloadCount?: number;
  readonly source?: string;
  /** The account's own marks; absent or false for a signed-out user. */
  readonly viewed?: boolean;
  readonly saved?: boolean;
  readonly userNote?: TextMap<string>;
  readonly userNotePresent?: boolean;
  /** When the account viewed or downloaded the record; only in the lists of those. */
  readonly userActivityDate?: number;
}

export interface Tender extends SharedFields {
  readonly tenderId?: string;
  readonly internalTenderId?: string;
  readonly sourceTenderId?: string;
  readonly tenderNoticeNo?: string;
  readonly bidDeadLine?: number;
  readonly bidDeadline?: number;
  readonly estimatedBidDeadlineDatePresent?: boolean;
  readonly postingDate?: number;
  /** May hold markup; words that the search found stand between <mark> and </mark>. */
  readonly tenderDescription?: string;
  readonly translatedTenderDescription?: string | null;
  readonly tenderDetails?: string;
  readonly emd?: number;
  readonly tenderFee?: number;
  readonly documentCost?: number;
}

export interface BidAward extends SharedFields {
  readonly bidAwardId?: string;
  readonly awardId?: string;
  readonly tenderId?: string;
  readonly sourceBidAwardId?: string;
  readonly bidAwardStage?: string;
  readonly bidAwardStageDate?: number;
  readonly contractDate?: number;
  readonly estimatedContractDatePresent?: boolean;
  readonly contractPeriod?: number;
  readonly contractAmount?: number;
  readonly contractAmountInUsd?: number;
  readonly tenderDescription?: string;
  /** Marked up like a tender's description. */
  readonly aocDescription?: string;
  readonly translatedAocDescription?: string | null;
}

export interface Contract extends SharedFields {
  readonly contractId?: string;
  readonly tenderId?: string;
  /** The account that published the contract. */
  readonly accountId?: string;
  readonly contractorName?: string;
  readonly companyName?: string;
  /** MATERIAL, SERVICES or LABOUR. */
  readonly contractClassification?: string;
  /** HTML. */
  readonly workDescription?: string;
  readonly contractAmount?: number;
  readonly dateCreated?: number;
  readonly startDate?: number;
  readonly endDate?: number;
  readonly interestCount?: number;
  readonly responseCount?: number;
  /** The signed-in user has shown interest. */
  readonly interested?: boolean;
  readonly contactEnabled?: boolean;
  readonly userAllowedToViewDocuments?: boolean;
}

/** One row of any list. Which fields it has depends on its entity. */
export type ListRecord = Tender & BidAward & Contract;

/** A row of the account's own contracts, whose places come as a list. */
export type OwnContract = Omit<ListRecord, 'location'> & {
  readonly location?: RecordLocation | readonly RecordLocation[];
};
