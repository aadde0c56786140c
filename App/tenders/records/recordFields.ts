import {
  date,
  flag,
  id,
  listOf,
  mapTo,
  number,
  numberOrText,
  oneOf,
  recordOf,
  type Shape,
  shownName,
  shownText,
  text,
} from '../../core/shapes';
import {
  bidder,
  boqItem,
  changeEntry,
  contactPerson,
  contractRequirement,
  packageSummary,
  promotionSlots,
  resultStage,
  sharedNames,
  tenderDocument,
  tenderResult,
} from './recordParts';

/**
 * The fields that the app reads of each kind of record, in lists and on pages alike. The types of
 * the records follow from these tables, and replies are brought into their shape by them.
 */

const CURRENCY = recordOf({ currency: text });
const currency: Shape<string | { readonly currency?: string }> = (value) =>
  text(value) ?? CURRENCY(value);

const entity = oneOf([
  'TENDER_LISTING',
  'GLOBAL_TENDER',
  'TENDER_RESULT',
  'GLOBAL_TENDER_RESULT',
  'CONTRACT',
]);

const SHARED_FIELDS = {
  tenderEntity: entity,
  ...sharedNames(text),
  displayPurchaserName: shownName,
  purchaserEmails: listOf(text),
  contactPersonInfoDto: contactPerson,
  /** Names of the fields that the latest corrigendum changed. */
  updatedFields: listOf(text),
  corrigendumInfo: recordOf({ title: shownText }),
  latestChangedTenderField: shownText,
  /** GOODS, WORKS, SERVICES or AUCTION. */
  typeOfContract: text,
  /** The portal that published the record: GEM, MSTC, NPROCURE, EPROCURE or IREPS. */
  procurementSource: text,
  workflowStatus: text,
  /** In the record's currency. Rupees carry none. */
  value: number,
  valueInUsd: number,
  currency,
  estimatedValuePresent: flag,
  /** When present, it alone tells whether there are documents. */
  documentCount: number,
  documents: listOf(tenderDocument),
  packageSummaries: listOf(packageSummary),
  viewCount: number,
  documentDownloadCount: number,
  source: text,
  /** The account's own marks; absent or false for a signed-out user. */
  viewed: flag,
  saved: flag,
  /** What the user noted, by the key of the note's field. */
  userNote: mapTo(text),
  userNotePresent: flag,
  /** When the account viewed or downloaded the record; only in the lists of those. */
  userActivityDate: date,
  /** Added when the full record is fetched. */
  detailBanners: promotionSlots,
  /** Added where the server spells names otherwise than people read them. */
  namesAsSent: recordOf(sharedNames(text)),
} as const;

export const TENDER_FIELDS = {
  ...SHARED_FIELDS,
  tenderId: id,
  /** Preferred for the address of the tender's page on the web. */
  internalTenderId: id,
  sourceTenderId: text,
  tenderNoticeNo: shownText,
  postingDate: date,
  estimatedPostingDatePresent: flag,
  /** The closing date; some records have it under the second name only. */
  bidDeadLine: date,
  bidDeadline: date,
  estimatedBidDeadlineDatePresent: flag,
  auctionStartDate: date,
  auctionEndDate: date,
  /** May hold markup; words that the search found stand between <mark> and </mark>. */
  tenderDescription: text,
  translatedTenderDescription: text,
  tenderDetails: text,
  translatedTenderDetails: text,
  emd: number,
  emdInUsd: number,
  tenderFee: number,
  documentCost: number,
  evaluationCriteria: text,
  projectName: shownText,
  /** The funding agency. */
  mfa: recordOf({ cleanedName: shownName }),
  projectLocationDto: recordOf({ financier: shownName }),
  tenderChangeTimelineList: listOf(changeEntry),
  boqItems: listOf(boqItem),
  /** The id of the tender's result, when there is one. */
  awardId: id,
  /** Added once the lookup of an archived tender's result has ended. */
  result: tenderResult,
} as const;

export const BID_AWARD_FIELDS = {
  ...SHARED_FIELDS,
  bidAwardId: id,
  awardId: id,
  sourceBidAwardId: text,
  bidAwardRefNo: shownText,
  /** The tender that the result belongs to. */
  tenderId: id,
  internalTenderId: id,
  sourceTenderId: text,
  bidAwardStage: text,
  bidAwardStageDate: date,
  contractDate: date,
  estimatedContractDatePresent: flag,
  /** In days. */
  contractPeriod: number,
  contractAmount: number,
  contractAmountInUsd: number,
  tenderDescription: text,
  /** Marked up like a tender's description. */
  aocDescription: text,
  translatedAocDescription: text,
  /** The award-of-contract document exists. */
  aocDetailsAvailable: flag,
  resultStages: listOf(resultStage),
  bidderDetails: listOf(bidder),
  bidders: listOf(bidder),
  /** Only false hides the bidders. */
  bidderDetailPresent: flag,
  awardedToLowestTenderer: flag,
  bidCount: number,
} as const;

/** Filters and records name the kinds of contract in several ways. */
const KINDS_OF_CONTRACT = [
  ['MATERIAL', /^materials?$/i],
  ['SERVICES', /^services?$/i],
  ['LABOUR', /^labou?rs?$/i],
] as const;

const contractKind: Shape<string> = (value) => {
  const given = text(value);
  return KINDS_OF_CONTRACT.find(([, names]) => names.test(given ?? ''))?.[0] ?? given;
};

export const CONTRACT_FIELDS = {
  ...SHARED_FIELDS,
  contractId: id,
  tenderId: id,
  /** The account that published the contract. */
  accountId: numberOrText,
  contractorName: shownName,
  companyName: shownName,
  /** MATERIAL, SERVICES or LABOUR. */
  contractClassification: contractKind,
  /** HTML. */
  workDescription: text,
  contractAmount: number,
  dateCreated: date,
  startDate: date,
  endDate: date,
  interestCount: number,
  responseCount: number,
  /** On own contracts: how many users called. */
  contactCount: number,
  /** The signed-in user has shown interest. */
  interested: flag,
  contactEnabled: flag,
  userAllowedToViewDocuments: flag,
  contractRequirements: listOf(contractRequirement),
  gstNumber: text,
  contactName: shownName,
  contactEmail: text,
  /** Without a dialling code. */
  contactNumber: text,
  siteAddress: shownText,
  /** The place as its owner chose it. */
  rawLocation: text,
} as const;
