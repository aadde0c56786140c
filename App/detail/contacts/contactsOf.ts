/*
 * Gathers whom to contact about a record, split into facts above the e-mail addresses, the
 * addresses, and facts below them. Contracts take a path of their own with the owner's details.
 * For the other modes the rows start with ids chosen by mode, followed by the authority, the
 * funding of a global tender and the purchaser's address. Links are closures that run on press,
 * and a row without one is plain text.
 */
import { openWebsiteLink } from '../../core/CommonUtils';
import { callNumber } from '../../core/contact/callNumber';
import { decoded } from '../../core/decoded';
import type { ListRecord } from '../../tenders/records/listRecords';
import { getPurchaserEmails } from '../../tenders/records/recordHelpers';
import {
  isAnyContractMode,
  isGlobalTendersMode,
  isResultsMode,
  type TenderMode,
} from '../../tenders/tenderModes';
import type { DetailFact } from '../frame/Facts';
import { openAuthority, openAward, openTender } from '../frame/recordLinks';

/** Whom to ask about a record. The e-mail addresses stand between the other facts. */
export interface Contacts {
  readonly above: readonly DetailFact[];
  /** Left out where a record without any says nothing of them. */
  readonly emails?: { readonly title: string; readonly addresses: readonly string[] };
  readonly below: readonly DetailFact[];
}

/**
 * Gives undefined rather than a function that does nothing, so a row without an address is not a
 * link.
 */
const websiteLink = (address?: string) => (address ? () => openWebsiteLink(address) : undefined);

/**
 * The emails part is present even without an address, with an empty list. The Site Address row
 * shows siteAddress but opens the purchaser's URL, so it is a link only when that URL is known.
 */
const ofContract = (record: ListRecord): Contacts => {
  const { contactName, contactEmail, contactNumber, siteAddress, purchaser } = record;
  return {
    above: [{ title: 'Contact Name', value: contactName, isWide: true }],
    emails: { title: 'Contact Email', addresses: contactEmail ? [contactEmail] : [] },
    below: [
      {
        title: 'Contact Number',
        value: contactNumber,
        isWide: true,
        onPress: () => callNumber(contactNumber),
      },
      {
        title: 'Site Address',
        value: siteAddress,
        isWide: true,
        onPress: websiteLink(purchaser?.purchaserUrl),
      },
    ],
  };
};

/** Ids are kept as the source gave them. */
const readId = (id?: string) => id && decoded(id);

/** A result leads to its tender, and a tender to itself under its address. */
const tenderLink = (record: ListRecord, mode: TenderMode) =>
  record.internalTenderId || record.tenderId ? () => openTender(record, mode) : undefined;

/**
 * The link needs sourceTenderId as well as one of the two ids that tenderLink asks for. With only
 * tenderId "1" the row reads "1" and is no link. With internalTenderId "1" and sourceTenderId "S1"
 * it reads "-" and is one, so the dash must be a real value here.
 */
const resultIds = (record: ListRecord, mode: TenderMode): readonly DetailFact[] => [
  { title: 'Award Id', value: readId(record.sourceBidAwardId) },
  { title: 'Award No', value: record.bidAwardRefNo },
  {
    title: 'Tender Id',
    value: record.tenderId || '-',
    onPress: record.sourceTenderId ? tenderLink(record, mode) : undefined,
  },
];

/**
 * Neither row has a link, and the mode is not needed.
 */
const globalIds = ({ sourceTenderId, tenderNoticeNo }: ListRecord): readonly DetailFact[] => [
  { title: 'Global Tender Id', value: readId(sourceTenderId) },
  { title: 'Global Tender No', value: tenderNoticeNo },
];

/**
 * Prefers the source's id: with tenderId "1" and sourceTenderId "S1" the row reads "S1". The award
 * row exists only where there is an awardId, and shows "View" instead of the id.
 */
const tenderIds = (record: ListRecord, mode: TenderMode): readonly DetailFact[] => [
  {
    title: 'Tender Id',
    value: readId(record.sourceTenderId) || record.tenderId,
    onPress: tenderLink(record, mode),
  },
  { title: 'Tender No', value: record.tenderNoticeNo },
  ...(record.awardId
    ? [
        {
          title: 'Bid Award Id',
          value: 'View',
          isUpdated: record.updatedFields?.includes('bidAward'),
          // The mode is fixed, because the link leaves the tender for its result.
          onPress: () => openAward(record, 'TENDERS_RESULTS'),
        },
      ]
    : []),
];

/**
 * The results check comes first, so a mode that passes it gets award ids whether or not it is
 * global.
 */
const idsOf = (record: ListRecord, mode: TenderMode): readonly DetailFact[] => {
  if (isResultsMode(mode)) return resultIds(record, mode);
  return isGlobalTendersMode(mode) ? globalIds(record) : tenderIds(record, mode);
};

/** Who pays for a tender abroad, as far as that is known. */
const projectFacts = ({ projectName, mfa, projectLocationDto }: ListRecord) =>
  [
    { title: 'Project Name', value: projectName, isWide: true },
    { title: 'Funding Agency', value: mfa?.cleanedName },
    { title: 'Project Financier', value: projectLocationDto?.financier },
  ].filter(({ value }) => value);

export const contactsOf = (record: ListRecord, mode: TenderMode): Contacts => {
  // Contracts leave here, so the code below can assume a tender or a result.
  if (isAnyContractMode(mode)) return ofContract(record);
  const { purchaser, contactPersonInfoDto } = record;
  // Comes from the purchaser or, as a fallback or addition, from the contact person; an empty list
  // leaves the whole e-mail part out below.
  const addresses = getPurchaserEmails(record);
  return {
    above: [
      ...idsOf(record, mode),
      {
        title: 'Tender Authority',
        value: purchaser?.purchaserName,
        isWide: true,
        onPress: () => openAuthority(record, mode),
      },
      ...(isGlobalTendersMode(mode) ? projectFacts(record) : []),
      { title: 'Purchaser Address', value: contactPersonInfoDto?.address, isWide: true },
    ],
    emails: addresses.length > 0 ? { title: 'Email', addresses } : undefined,
    below: [
      {
        title: 'Website',
        value: purchaser?.purchaserUrl,
        isWide: true,
        onPress: websiteLink(purchaser?.purchaserUrl),
      },
    ],
  };
};
