/*
 * Turns the record of a tender's result into the texts of its card. `resultTexts` first settles
 * which amounts count, then passes that adjusted copy to `amountOf` and `usdAside`, while the
 * other texts come from the record itself. The current day comes in as an argument, so the age in
 * the strip depends on no clock read here.
 */
import { getDaysAgo } from '../../core/CommonUtils';
import { ownValue, type TextMap } from '../../core/textMap';
import { getCurrency } from '../../tenders/filters/amounts/amountTexts';
import type { ListRecord } from '../../tenders/records/listRecords';
import { getDateString, getPurchaserName } from '../../tenders/records/recordHelpers';
import { isGlobalTenderResultsMode, type TenderMode } from '../../tenders/tenderModes';
import { amountOf, type CardTexts, chipsOf, ESTIMATED_AMOUNT, placeOf, usdOf } from './cardTexts';

/**
 * Keyed by the stage codes of a record. `stripOf` shows a code that isn't listed here as
 * "Updated".
 */
export const RESULT_STAGE_NAMES: TextMap<string> = {
  TECHNICAL_BID_OPENING_DATE: 'Technical Bid Opening',
  TECHNICAL_EVALUATION_DATE: 'Technical Evaluation',
  FINANCIAL_BID_OPENING_DATE: 'Financial Bid Opening',
  FINANCIAL_EVALUATION_DATE: 'Financial Evaluation',
  AOC_DATE: 'AOC Available',
};

const stripOf = (record: ListRecord, today: number): CardTexts['strip'] => {
  // A stage without a date counts as reached today. The default stands in for undefined only, not
  // for null.
  const { bidAwardStage: stage, bidAwardStageDate = today } = record;
  if (!stage) return undefined;
  return {
    icon: 'AocClock',
    text: `Result Stage: ${ownValue(RESULT_STAGE_NAMES, stage) ?? 'Updated'}`,
    age: getDaysAgo(bidAwardStageDate, false, today) ?? undefined,
  };
};

/**
 * An amount already in dollars gets no aside, which would only repeat it. Elsewhere in the global
 * mode `usdOf` still gives nothing when the dollar value is missing or 0.
 */
const usdAside = (record: ListRecord, tenderMode: TenderMode): string | undefined =>
  isGlobalTenderResultsMode(tenderMode) && getCurrency(record) !== 'USD'
    ? usdOf(record, tenderMode)
    : undefined;

/** What the card of a tender's result says. `today` is the start of the current day. */
export const resultTexts = (
  record: ListRecord,
  tenderMode: TenderMode,
  today: number,
): CardTexts => {
  // `||` also passes over 0: a `value` of 0 with a `contractAmount` of 500 gives 500. The dollar
  // amount is chosen separately, by the same rule.
  const chips = chipsOf(record);
  // Its amount may stand under the name that its page has for it.
  const worth = {
    ...record,
    value: record.value || record.contractAmount,
    valueInUsd: record.valueInUsd || record.contractAmountInUsd,
  };
  return {
    strip: stripOf(record, today),
    purchaser: getPurchaserName(record),
    isUpdated: Boolean(record.updatedFields?.length),
    // The type alone, without a portal or a sector, has no line of its own here.
    chips: chips.names.length ? chips : undefined,
    place: placeOf(record, tenderMode),
    facts: [
      {
        title: 'Contract Date',
        value: getDateString(record.contractDate),
        estimate: record.estimatedContractDatePresent
          ? 'This is an estimated contract date, exact date may vary.'
          : undefined,
      },
      {
        title: 'Contract Amount',
        value: amountOf(worth, tenderMode),
        aside: usdAside(worth, tenderMode),
        estimate: record.estimatedValuePresent ? ESTIMATED_AMOUNT : undefined,
      },
    ],
    description: record.translatedAocDescription ?? record.aocDescription,
  };
};
