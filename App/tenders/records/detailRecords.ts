import type { FieldsOf } from '../../core/shapes';
import type { ListRecord } from './listRecords';
import type { BID_AWARD_FIELDS, CONTRACT_FIELDS, TENDER_FIELDS } from './recordFields';
import type { PromotionSlots } from './recordParts';

/**
 * The full record of each kind. Its ids tell the kind, which `isBidAward`, `isContract` and
 * `isTender` ask of any record. Until the full record arrives a page shows the row of a list, which
 * has the same type, so every other field may be missing.
 */

export interface RelatedTendersPage {
  readonly tenderPage?: { readonly content?: readonly ListRecord[] };
  readonly sectionText?: string;
  readonly config?: string;
}

interface Fetched {
  /** It was fetched for an account; visitors are given less. */
  readonly isForAccount?: boolean;
}

/** A tender, at home or abroad. */
export interface TenderDetail extends FieldsOf<typeof TENDER_FIELDS>, Fetched {
  readonly bidAwardId?: undefined;
  readonly contractId?: undefined;
  readonly relatedTenders?: RelatedTendersPage;
}

/** The result of a tender. */
export interface BidAwardDetail extends FieldsOf<typeof BID_AWARD_FIELDS>, Fetched {
  readonly bidAwardId: string;
  readonly contractId?: undefined;
  readonly relatedTenders?: undefined;
}

/** A contract that one business offers to others. */
export interface ContractDetail extends FieldsOf<typeof CONTRACT_FIELDS>, Fetched {
  readonly contractId: string;
  readonly bidAwardId?: undefined;
  readonly relatedTenders?: RelatedTendersPage;
}

export type DetailRecord = TenderDetail | BidAwardDetail | ContractDetail;

/** What a page shows around its record. */
export interface Surroundings {
  /** Results have none. */
  readonly relatedTenders?: RelatedTendersPage;
  readonly detailBanners: PromotionSlots;
}
