import type { TextMap } from '../../core/textMap';
import type { BidAward, Contract, RecordDocument, Tender } from './listRecords';

/**
 * The full records as the server sends them to a detail page, which shows the list row until the
 * full one arrives. So any field may be missing; dates are epoch ms.
 */

export interface TenderDocument extends RecordDocument {
  readonly ombrelDocumentId?: string;
  /** The storage link; its last segment names the file when there is no `name`. */
  readonly s3Key?: string;
  readonly title?: string;
  readonly description?: string;
  readonly sizeString?: string;
  readonly updated?: boolean;
}

export interface Purchaser {
  readonly purchaserName?: string;
  /** May lack its scheme. */
  readonly purchaserUrl?: string;
  readonly cleanedName?: string;
}

export interface PackageSummary {
  readonly tenderId?: string;
  readonly packageNo?: string;
}

/** An image that every user may see in a slot. */
export interface PromotionImage {
  readonly imgMobile?: string;
  /** Opened on a tap; may be empty. */
  readonly url?: string;
}

export interface PromotionSlot {
  readonly planSlotMap?: { readonly DEFAULT?: readonly PromotionImage[] };
}

export interface ResultStage {
  readonly key?: string;
  /** A date or a status, as it is shown. */
  readonly value?: string;
}

/** The result of an archived tender, as the lookup brings it. */
export interface TenderResultRecord {
  readonly contractDate?: number;
  /** In days. */
  readonly contractPeriod?: number;
  readonly contractAmount?: number;
  readonly resultStages?: readonly ResultStage[];
}

/** A corrigendum or another update. */
export interface TenderChangeEntry {
  readonly dateModified?: number;
  readonly title?: string;
  /** Bold words stand between <b> and </b>. */
  readonly description?: string;
}

/** A line of the bill of quantities. */
export interface BoqItem {
  readonly itemDescription?: string;
  readonly quantity?: number | string;
  readonly units?: string;
  readonly rate?: number | string;
  readonly amount?: number;
  readonly updated?: boolean;
}

export interface RelatedTendersPage {
  readonly tenderPage?: { readonly content?: readonly Tender[] };
  readonly sectionText?: string;
  readonly config?: string;
}

interface DetailFields {
  readonly purchaser?: Purchaser;
  readonly contactPersonInfoDto?: {
    readonly address?: string;
    readonly emails?: readonly string[];
  };
  readonly documents?: readonly TenderDocument[];
  readonly packageSummaries?: readonly PackageSummary[];
  /** Added when the record is fetched: promotional images by slot. */
  readonly detailBanners?: TextMap<PromotionSlot>;
}

/** A list row whose shared fields hold more. */
type Detailed<Row> = Omit<Row, keyof DetailFields> & DetailFields;

export interface TenderDetail extends Detailed<Tender> {
  readonly estimatedPostingDatePresent?: boolean;
  readonly auctionStartDate?: number;
  readonly auctionEndDate?: number;
  readonly emdInUsd?: number;
  readonly translatedTenderDetails?: string;
  readonly evaluationCriteria?: string;
  readonly projectName?: string;
  /** The funding agency. */
  readonly mfa?: { readonly cleanedName?: string };
  readonly projectLocationDto?: { readonly financier?: string };
  readonly tenderChangeTimelineList?: readonly TenderChangeEntry[];
  readonly boqItems?: readonly BoqItem[];
  /** The tender's result, when there is one. */
  readonly awardId?: string;
  /** Added when the record is fetched. */
  readonly relatedTenders?: RelatedTendersPage;
  /** Added once the lookup of an archived tender's result has ended. */
  readonly result?: TenderResultRecord;
}

export interface Bidder {
  readonly bidderName?: string;
  readonly bidderAddress?: string;
  readonly bidValue?: number;
  readonly awardedValue?: number;
  /** Such as "L1", the lowest bid. */
  readonly bidRank?: string;
  readonly bidStatus?: string;
  readonly awarded?: boolean;
}

export interface BidAwardDetail extends Detailed<BidAward> {
  readonly sourceTenderId?: string;
  readonly internalTenderId?: string;
  readonly bidAwardRefNo?: string;
  readonly sectors?: readonly { readonly sectorName?: string }[];
  /** The award-of-contract document exists. */
  readonly aocDetailsAvailable?: boolean;
  readonly resultStages?: readonly ResultStage[];
  readonly bidderDetails?: readonly Bidder[];
  /** Only false hides the bidders. */
  readonly bidderDetailPresent?: boolean;
  readonly awardedToLowestTenderer?: boolean | null;
  readonly bidCount?: number | null;
}

/** A row of what a contract needs; which fields it has follows from the contract's classification. */
export interface ContractRequirement {
  readonly labourSkill?: string;
  readonly expectedLabour?: string;
  readonly name?: string;
  readonly brand?: string;
  readonly quantity?: string;
  readonly unit?: string;
  readonly rate?: string;
  readonly serviceCategory?: string;
  readonly serviceNeeded?: string;
}

export interface ContractDetail extends Detailed<Contract> {
  readonly sectors?: readonly { readonly sectorName?: string }[];
  readonly contractRequirements?: readonly ContractRequirement[];
  readonly gstNumber?: string;
  readonly contactName?: string;
  readonly contactEmail?: string;
  /** Without a dialling code. */
  readonly contactNumber?: string;
  readonly siteAddress?: string;
  /** The place as its owner chose it. */
  readonly rawLocation?: string;
  /** On own contracts: how many users called. */
  readonly contactCount?: number;
  readonly relatedTenders?: RelatedTendersPage;
}

/** A user who called about a contract, or showed interest in it. */
export interface ContractResponder {
  readonly contactName?: string;
  readonly companyName?: string;
  readonly contactNumber?: string;
  readonly contactEmail?: string;
  readonly dateCreated?: number;
  readonly verified?: boolean;
  readonly experienceInYears?: string;
  readonly numberOfContractsDone?: string;
  readonly sizeOfLargestContract?: string;
  readonly message?: string;
  readonly gstNumber?: string;
}
