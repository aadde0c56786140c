/*
 * Completes a tender record for its detail page with changes, packages, an authority, items and
 * documents. Most of the invented parts share one generator made from the id, so their order
 * matters; the items use a generator of their own. Where `sizes` gives a number, it replaces the
 * usual drawn one.
 */
import type { TenderDetail } from '../../App/tenders/records/detailRecords';
import type { PackageSummary, TenderChangeEntry } from '../../App/tenders/records/recordParts';
import type { Catalogue } from '../data/catalogue';
import { type Entry, officeHour, writeDate } from '../data/entries';
import { type Random, randomOf } from '../data/random';
import { documentsOf } from '../documents/documents';
import { authorityOf } from './authority';
import { boqOf } from './boq';

const CRITERIA =
  'Bidders must have completed at least two contracts of a similar nature and size within the last five years, and show an average annual turnover of no less than the estimated cost. Technical proposals weigh 70 percent and financial proposals 30 percent.';

const writeChanges = (
  random: Random,
  { record, measures, sizes }: Entry,
): readonly TenderChangeEntry[] => {
  const latest = measures.DATE_CHANGED;
  if (latest === undefined) return [];
  // Without a deadline, the date of the latest change is shown instead.
  const closing = writeDate(record.bidDeadLine ?? latest);
  const usual = random.chance(0.2) ? random.int(1, 25) : random.int(0, 2);
  // `sizes.changes` includes the latest change, hence the minus one. A value of 5 gives the latest
  // plus "Clarification 4" down to "Clarification 1", dated one to four days before it.
  const earlier = sizes?.changes ? sizes.changes - 1 : usual;
  return [
    {
      dateModified: latest,
      title: record.corrigendumInfo?.title,
      description: `The <b>latest documents</b> hold the changes. Bids are due by <b>${closing}</b>.`,
    },
    ...Array.from({ length: earlier }, (_, index) => ({
      dateModified: officeHour(latest, -index - 1, 12),
      title: `Clarification ${earlier - index}`,
      description: 'The answers to the questions of the <b>pre-bid meeting</b> were published.',
    })),
  ];
};

/** Tenders that the same authority packaged with this one. */
const packageOf = (
  random: Random,
  entry: Entry,
  catalogue: Catalogue,
): readonly PackageSummary[] =>
  random.chance(0.92) && !entry.sizes?.packaged
    ? []
    : catalogue
        .sorted(entry.entity, 'RELEVANCE', 'DESC')
        .filter(
          ({ id, record }) =>
            id !== entry.id && record.purchaserName === entry.record.purchaserName,
        )
        .slice(0, entry.sizes?.packaged ?? random.int(1, 6))
        .map(({ id }, index) => ({ tenderId: id, packageNo: `Package ${index + 1}` }));

const globalFields = ({ record, facets }: Entry): TenderDetail => {
  const { valueInUsd, emd, value, currency } = record;
  // The first lender decides about the criteria, project name and financier; without one they all
  // stay empty.
  const lender = facets.MFA?.[0];
  // The deposit is converted at the rate implied by the two values: 20,000 on a value of
  // 1,000,000, worth 12,000 in dollars, gives 240. The checks before it also prevent a division by
  // zero.
  return {
    currency: typeof currency === 'string' ? { currency } : currency,
    emdInUsd: emd && value && valueInUsd && Math.round((emd * valueInUsd) / value),
    evaluationCriteria: lender && CRITERIA,
    projectName: lender && `${record.sectorNames?.[1]} Improvement Project`,
    mfa: lender ? { cleanedName: lender } : undefined,
    projectLocationDto: lender ? { financier: lender } : undefined,
  };
};

export const tenderDetail = (entry: Entry<TenderDetail>, catalogue: Catalogue): TenderDetail => {
  const random = randomOf(entry.id);
  const { record } = entry;
  // Written first because the result uses the changes twice, as the timeline and to decide whether
  // 'corrigendums' counts as updated.
  const changes = writeChanges(random, entry);
  // Only auctions get start and end times, at hours 10 and 17 on the day after the bid deadline.
  const auction = record.typeOfContract === 'AUCTION' ? record.bidDeadLine : undefined;
  // Later keys win, so the fields computed below replace those of the record, such as `currency`
  // for global tenders.
  return {
    ...record,
    ...authorityOf(random, record),
    ...(entry.entity === 'GLOBAL_TENDER' && globalFields(entry)),
    translatedTenderDetails: record.translatedTenderDescription ? record.tenderDetails : undefined,
    estimatedPostingDatePresent: random.chance(0.04),
    auctionStartDate: auction && officeHour(auction, 1, 10),
    auctionEndDate: auction && officeHour(auction, 1, 17),
    tenderChangeTimelineList: changes,
    updatedFields: changes.length > 0 ? [...(record.updatedFields ?? []), 'corrigendums'] : [],
    boqItems: boqOf(entry),
    packageSummaries: packageOf(random, entry, catalogue),
    awardId: catalogue.resultOf(entry.id)?.id,
    documents: documentsOf(entry).map(({ document }) => document),
  };
};
