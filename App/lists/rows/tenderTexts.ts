/*
 * Turns a tender's record into the texts of its card. `tenderTexts` puts together the corrigendum
 * strip, the closing date from `closingOf` and the amount, and uses the helpers shared with the
 * other cards for chips, place and money.
 */
import type { ListRecord } from '../../tenders/records/listRecords';
import {
  getClosingDate,
  getCorrigendumString,
  getDateString,
  isCancelled,
  isExpiringInDays,
} from '../../tenders/records/recordHelpers';
import { isIndianTendersMode, type TenderMode } from '../../tenders/tenderModes';
import {
  amountOf,
  type CardTexts,
  chipsOf,
  ESTIMATED_AMOUNT,
  type Fact,
  placeOf,
  usdOf,
} from './cardTexts';

const SOON_DAYS = 7;

/**
 * Either a corrigendum title or a changed field is enough for the strip. Nothing is put between
 * the word and what `getCorrigendumString` returns, so any space must come from there.
 */
export const corrigendumStrip = (record: ListRecord): CardTexts['strip'] =>
  record.corrigendumInfo?.title || record.latestChangedTenderField
    ? { icon: 'Bulb', text: `Corrigendum${getCorrigendumString(record)}` }
    : undefined;

/**
 * Being cancelled replaces the date and sets the tone, but the title and its urgency follow
 * `isSoon` alone.
 */
const closingOf = (record: ListRecord, today: number): Fact => {
  const isOff = isCancelled(record);
  const isSoon = isExpiringInDays(record, SOON_DAYS, today);
  return {
    title: isSoon ? 'Closing Soon' : 'Closing Date',
    value: isOff ? 'Cancelled' : getDateString(getClosingDate(record), 'NA'),
    isTitleUrgent: isSoon,
    tone: isOff ? 'alarming' : undefined,
    estimate: record.estimatedBidDeadlineDatePresent
      ? 'This is an estimated opening date, exact date may vary.'
      : undefined,
  };
};

/** What the card of a tender says. `today` is the start of the current day. */
export const tenderTexts = (
  record: ListRecord,
  tenderMode: TenderMode,
  today: number,
): CardTexts => {
  // A type alone is enough to keep the chips here, whereas a result's card needs at least one
  // name.
  const chips = chipsOf(record);
  return {
    strip: corrigendumStrip(record),
    purchaser: record.displayPurchaserName ?? '',
    chips: chips.type || chips.names.length ? chips : undefined,
    place: placeOf(record, tenderMode),
    facts: [
      closingOf(record, today),
      {
        title: 'Tender Amount',
        value: amountOf(record, tenderMode),
        aside: isIndianTendersMode(tenderMode) ? undefined : usdOf(record, tenderMode),
        estimate: record.estimatedValuePresent ? ESTIMATED_AMOUNT : undefined,
      },
    ],
    description: record.translatedTenderDescription ?? record.tenderDescription,
  };
};
