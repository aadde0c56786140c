/*
 * Describes the rows of a list with types alone, so nothing here checks a server answer at run
 * time. What the three kinds of row have in common sits in one base, and each kind adds its own
 * ids, dates and amounts. The row type at the end intersects the three, so code can read a field
 * of any kind without narrowing first, but has to expect undefined.
 */
import type { TenderEntityKey } from './tenderModes';

/** The list records as the server sends them. Any field may be missing; dates are epoch ms. */
export interface RecordLocation {
  readonly district?: string;
  readonly state?: string;
  readonly country?: { readonly name?: string };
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
  readonly updatedFields?: readonly string[];
  /**
   * Either a plain string or an object that holds one, so a reader has to tell the two apart
   * before using it.
   */
  readonly currency?: string | { readonly currency?: string };
  readonly documentCount?: number;
  readonly documents?: readonly unknown[];
}

export interface Tender extends SharedFields {
  readonly tenderId?: string;
  readonly internalTenderId?: string;
  readonly sourceTenderId?: string;
  /**
   * Differs from the next field only in its capital L. They are separate keys, so a value under
   * one can't be read through the other.
   */
  readonly bidDeadLine?: number;
  readonly bidDeadline?: number;
  readonly postingDate?: number;
  readonly tenderDetails?: string;
  readonly corrigendumInfo?: { readonly title?: string };
  readonly latestChangedTenderField?: string;
  readonly value?: number;
  readonly valueInUsd?: number;
  readonly tenderFee?: number;
  readonly documentCost?: number;
}

export interface BidAward extends SharedFields {
  readonly bidAwardId?: string;
  readonly awardId?: string;
  readonly tenderId?: string;
  readonly sourceBidAwardId?: string;
  readonly contractDate?: number;
  readonly contractPeriod?: number;
  readonly contractAmount?: number;
  readonly contractAmountInUsd?: number;
}

export interface Contract extends SharedFields {
  readonly contractId?: string;
  readonly tenderId?: string;
  readonly contractorName?: string;
  readonly contractAmount?: number;
  readonly dateCreated?: number;
  readonly endDate?: number;
}

/** One row of any list. Which fields it has depends on its entity. */
export type ListRecord = Tender & BidAward & Contract;
