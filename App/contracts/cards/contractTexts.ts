/*
 * Turns the record of a contract into the texts of its card, without keeping any state. The part
 * shared by both cards is made by commonTexts, which also hands back the amount and a maker of
 * dated facts; contractTexts and ownContractTexts add what differs. For own contracts a single
 * table gives both the wording of a status and what the owner may do, so card and buttons can't
 * disagree.
 */
import { nounFor } from '../../core/CommonUtils';
import { CONTRACTS_CLASSIFICATION } from '../../core/Constants';
import { ownValue, type TextMap } from '../../core/textMap';
import type { Count } from '../../lists/rows/CountsLine';
import {
  amountOf,
  type CardTexts,
  type Chips,
  type Fact,
  type FactTone,
  usdOf,
  visitCounts,
} from '../../lists/rows/cardTexts';
import { corrigendumStrip } from '../../lists/rows/tenderTexts';
import type { ListRecord } from '../../tenders/records/listRecords';
import {
  getDateString,
  getLocationString,
  getSecondaryLocationsCount,
  getSectors,
  isExpired,
} from '../../tenders/records/recordHelpers';
import type { TenderMode } from '../../tenders/tenderModes';

/**
 * Widened to a text map, because a record may bring a classification that is not among the known
 * keys.
 */
const CLASSIFICATIONS: TextMap<{ readonly displayName: string }> = CONTRACTS_CLASSIFICATION;

/** What a contract is about; the kind of work says little without its sector. */
export const contractChips = (record: ListRecord): Chips => {
  // Painting, Roads and Bridges give the name Painting, a rest of 2 and all three joined. With no
  // sectors the rest stays at 0 instead of falling to -1.
  const sectors = getSectors(record);
  // An unknown or missing classification leaves the kind undefined, and the chip of the type is
  // then left out.
  const kind = ownValue(CLASSIFICATIONS, record.contractClassification ?? '')?.displayName;
  return {
    type: kind && sectors.length > 0 ? { name: kind } : undefined,
    names: sectors.slice(0, 1),
    rest: Math.max(0, sectors.length - 1),
    all: sectors.join(', '),
  };
};

/** How many others have looked at a contract. Interest alone is not worth a line. */
export const contractCounts = (record: ListRecord, downloads: string): readonly Count[] => {
  const visits = visitCounts(record, downloads);
  // A missing count is shown as 0 once there are visits to show beside it.
  const interests = record.interestCount ?? 0;
  return visits.length > 0
    ? [
        ...visits,
        {
          icon: 'ContractInterest',
          value: String(interests),
          label: nounFor(interests, 'Interest'),
        },
      ]
    : [];
};

const placeOf = (record: ListRecord, tenderMode: TenderMode): string => {
  const place = getLocationString(record, tenderMode);
  const others = getSecondaryLocationsCount(record);
  // One other place turns Panaji, Goa into Panaji, Goa + 1. An empty place stays empty, so the
  // number never stands alone.
  return place && others > 0 ? `${place} + ${others}` : place;
};

/**
 * The contract's amount is handed to amountOf as value, in place of any value the record has
 * itself.
 */
const commonTexts = (record: ListRecord, tenderMode: TenderMode, today: number) => {
  const chips = contractChips(record);
  // Worked out once for the whole record, so a contract that is over loses the tone on its opening
  // date as well. One that ends at 17:00 today is still open, as today is the start of the day.
  const tone = isExpired(record, today) ? undefined : 'open';
  // A missing date, or one of 0, gets no tone.
  const date = (title: string, value?: number): Fact => ({
    title,
    value: getDateString(value),
    tone: value ? tone : undefined,
  });
  // The maker of dates is returned instead of finished facts because the two cards title the
  // closing date differently.
  return {
    date,
    texts: {
      purchaser: record.contractorName || record.companyName || '',
      isUpdated: Boolean(record.updatedFields?.length),
      chips: chips.names.length > 0 ? chips : undefined,
      place: placeOf(record, tenderMode),
      description: record.workDescription,
    },
    amount: {
      title: 'Contract Amount',
      value: amountOf({ ...record, value: record.contractAmount }, tenderMode),
    },
  };
};

/** What the card of another business's contract says. */
export const contractTexts = (
  record: ListRecord,
  tenderMode: TenderMode,
  today: number,
): CardTexts => {
  const { texts, date, amount } = commonTexts(record, tenderMode, today);
  // The amount in dollars is asked for with a fixed mode, so it doesn't depend on the list in
  // which the card stands.
  return {
    ...texts,
    strip: corrigendumStrip(record),
    counts: contractCounts(record, 'Downloaded'),
    facts: [
      date('Opening Date', record.startDate),
      date('Closing Date', record.endDate),
      { ...amount, aside: usdOf(record, 'GLOBAL_TENDERS') },
    ],
  };
};

/**
 * Both flags are either true or absent, so a status that doesn't mention one refuses it.
 */
interface Status {
  readonly displayText: string;
  readonly tone: FactTone;
  /** Others have seen the contract, and may have answered it. */
  readonly isOut?: true;
  /**
   * Without it OwnContractFoot shows no buttons, even if isOut is set.
   */
  readonly canEdit?: true;
}

/**
 * PUBLISHED and LIVE are treated alike. REVIEW and DRAFT can be changed but not shared, and
 * REJECTED and UNPUBLISHED allow neither. A new status needs a row here before its owner gets any
 * button.
 */
const MANAGE_CONTRACT_STATUS_DISPLAY: TextMap<Status> = {
  PUBLISHED: { displayText: 'Live', tone: 'open', isOut: true, canEdit: true },
  LIVE: { displayText: 'Live', tone: 'open', isOut: true, canEdit: true },
  REVIEW: { displayText: 'Review', tone: 'waiting', canEdit: true },
  DRAFT: { displayText: 'Draft', tone: 'unfinished', canEdit: true },
  REJECTED: { displayText: 'Rejected', tone: 'alarming' },
  ARCHIVED: { displayText: 'Archived', tone: 'alarming', isOut: true, canEdit: true },
  UNPUBLISHED: { displayText: 'Unpublished', tone: 'alarming' },
};

/** How far one of the user's own contracts has come; nothing for a status the app doesn't know. */
export const ownStatus = ({ workflowStatus = '' }: ListRecord): Status | undefined =>
  ownValue(MANAGE_CONTRACT_STATUS_DISPLAY, workflowStatus);

/** What the card of one of the user's own contracts says. */
export const ownContractTexts = (record: ListRecord, today: number): CardTexts => {
  const { texts, date, amount } = commonTexts(record, 'MANAGE_CONTRACTS', today);
  const status = ownStatus(record);
  // A status that is not in the table is shown as the server wrote it, without a tone, and a
  // missing one as a dash.
  return {
    ...texts,
    counts: contractCounts(record, 'Downloads'),
    state: [
      {
        title: 'Status',
        value: status?.displayText ?? record.workflowStatus ?? '-',
        tone: status?.tone,
      },
      { title: 'Contract ID', value: record.contractId ?? '-' },
    ],
    facts: [date('Opening Date', record.startDate), date('Closing Period', record.endDate), amount],
  };
};
