import {
  date,
  flag,
  listOf,
  mapTo,
  number,
  numberOrText,
  recordOf,
  type Shape,
  type Shaped,
  shownName,
  shownText,
  text,
} from '../../core/shapes';

/** What stands inside a record. Every field may be missing; dates are epoch ms. */

const placeNamed = (name: Shape<string>) =>
  recordOf({ district: name, state: name, country: recordOf({ name }) });
export type RecordLocation = Shaped<ReturnType<typeof placeNamed>>;

const purchaserNamed = (name: Shape<string>) =>
  recordOf({
    purchaserName: name,
    /** May lack its scheme. */
    purchaserUrl: text,
    cleanedName: name,
  });

/** The names that a record shares with others, and that lists are filtered by. */
export const sharedNames = (name: Shape<string>) =>
  ({
    location: placeNamed(name),
    secondaryLocations: listOf(placeNamed(name)),
    purchaserName: name,
    purchaser: purchaserNamed(name),
    sectorNames: listOf(name),
    /** Results and the pages of contracts name their sectors in this way. */
    sectors: listOf(recordOf({ sectorName: name })),
  }) as const;

export const contactPerson = recordOf({ address: shownText, emails: listOf(text) });

export const tenderDocument = recordOf({
  ombrelDocumentId: text,
  /** The storage link; its last segment names the file when there is no `name`. */
  s3Key: text,
  name: text,
  title: shownText,
  description: shownText,
  /** Of a contract's document: BOQ, PROJECT_IMAGES, EOI or TERMS_AND_CONDITIONS. */
  type: text,
  /** In bytes. */
  size: number,
  /** The size in words. */
  sizeString: text,
  updated: flag,
});
export type TenderDocument = Shaped<typeof tenderDocument>;

export const packageSummary = recordOf({ tenderId: text, packageNo: shownText });
export type PackageSummary = Shaped<typeof packageSummary>;

/** A corrigendum or another update. */
export const changeEntry = recordOf({
  dateModified: date,
  title: shownText,
  /** Bold words stand between <b> and </b>. */
  description: text,
});
export type TenderChangeEntry = Shaped<typeof changeEntry>;

/** A line of the bill of quantities. */
export const boqItem = recordOf({
  itemDescription: text,
  quantity: numberOrText,
  units: shownText,
  rate: numberOrText,
  amount: number,
  updated: flag,
});
export type BoqItem = Shaped<typeof boqItem>;

export const resultStage = recordOf({
  key: text,
  /** A date or a status, as it is shown. */
  value: shownText,
});
export type ResultStage = Shaped<typeof resultStage>;

/** The result of an archived tender, as the lookup brings it. */
export const tenderResult = recordOf({
  contractDate: date,
  /** In days. */
  contractPeriod: number,
  contractAmount: number,
  resultStages: listOf(resultStage),
});
export type TenderResultRecord = Shaped<typeof tenderResult>;

export const bidder = recordOf({
  bidderName: shownName,
  bidderAddress: shownText,
  bidValue: number,
  awardedValue: number,
  /** Such as "L1", the lowest bid. */
  bidRank: text,
  bidStatus: shownText,
  awarded: flag,
});
export type BidderDetail = Shaped<typeof bidder>;

/**
 * A row of what a contract needs; which fields it has follows from the contract's classification.
 * Its owner sends it back as it came, but for what they changed.
 */
export const contractRequirement = recordOf({
  labourSkill: text,
  expectedLabour: numberOrText,
  name: text,
  brand: text,
  quantity: numberOrText,
  unit: text,
  rate: numberOrText,
  serviceCategory: text,
  serviceNeeded: text,
});
export type ContractRequirement = Shaped<typeof contractRequirement>;

/** An image that every user may see in a slot. */
const promotionImage = recordOf({
  imgMobile: text,
  /** Opened on a tap; may be empty. */
  url: text,
});
export type PromotionImage = Shaped<typeof promotionImage>;

const promotionSlot = recordOf({ planSlotMap: recordOf({ DEFAULT: listOf(promotionImage) }) });

/** Promotional images by the slot in which they show. */
export const promotionSlots = mapTo(promotionSlot);
export type PromotionSlots = Shaped<typeof promotionSlots>;

/** A user who called about a contract, or showed interest in it. */
export const contractResponder = recordOf({
  contactName: shownName,
  companyName: shownName,
  contactNumber: text,
  contactEmail: text,
  dateCreated: date,
  verified: flag,
  experienceInYears: shownText,
  numberOfContractsDone: shownText,
  sizeOfLargestContract: shownText,
  message: shownText,
  gstNumber: text,
});
export type ContractResponder = Shaped<typeof contractResponder>;
