/*
 * Builds a small fixed set of entries with known ids and titles. It searches the ordinary makers
 * for one rich entry of each kind, then copies that entry with the traits of each specimen laid
 * over it. Tenders come first, because results are made from the finished tenders and carry their
 * ids. Dates are counted from the given now, so the stages hold whenever the set is built.
 */
import type { ListRecord } from '../../App/tenders/records/listRecords';
import { makeContract } from './contracts';
import { type Entry, officeHour, pageIdOf, type Sizes } from './entries';
import { makeResult } from './results';
import { makeGlobalTender, makeIndianTender } from './tenders';

/**
 * Records for trying pages and tests: one for each stage, and for the extremes that chance hardly
 * brings. The word "specimen" finds all of them, the other words of its title each one.
 */

interface Traits {
  /**
   * Also the key by which WITH_RESULT picks tenders, so the wording has to match there exactly.
   */
  readonly title: string;
  /** In days from now. */
  readonly closesIn: number;
  readonly workflowStatus?: string;
  /**
   * A number of documents given here also replaces the count in the record; without it the count
   * of the copied entry stays.
   */
  readonly sizes?: Sizes;
  /** Taken from a web page, with its codes and its breaks of lines. */
  readonly isFromPage?: boolean;
}

const LIVE = { closesIn: 20, workflowStatus: 'PUBLISHED' };
/** Long enough ago for a contract to be signed. */
const ARCHIVED = { closesIn: -150, workflowStatus: 'ARCHIVED' };

/**
 * The position gives the id: the first entry gets number 1, and 0 belongs to the record with a
 * title only. New entries go at the end, since an insertion would shift the ids after it, and a
 * tenth would make an id one character longer. Keys after the spread win, so the closed specimen
 * is still PUBLISHED two days past its deadline.
 */
const TENDERS: readonly Traits[] = [
  {
    ...LIVE,
    title: 'Specimen with everything',
    sizes: { boqItems: 12, changes: 25, documents: 9, packaged: 6 },
  },
  { ...LIVE, title: 'Specimen with huge bill', sizes: { boqItems: 2000, documents: 2 } },
  { ...LIVE, title: 'Specimen cancelled', workflowStatus: 'CANCELLED' },
  { ...LIVE, title: 'Specimen closed', closesIn: -2 },
  { ...ARCHIVED, title: 'Specimen awarded', sizes: { bidders: 40, documents: 3, polls: 5 } },
  { ...ARCHIVED, title: 'Specimen unpublished' },
  { ...ARCHIVED, title: 'Specimen pending', sizes: { polls: 1000 } },
  { ...LIVE, title: 'Specimen with codes', isFromPage: true },
];

/** The first is still being evaluated. */
const WITH_RESULT = ['Specimen closed', 'Specimen awarded'];

/**
 * Begins with the same word as the other titles, so that one search finds it too.
 */
const TITLE_ONLY = 'Specimen with title only';

const first = (make: (number: number) => Entry, fits: (entry: Entry) => unknown): Entry => {
  // Beyond the numbers of all other records.
  let number = 50_000;
  // The makers give the same entry for the same number and now, so trying and making again agree.
  // There is no upper limit: a condition that no entry can meet would keep this loop running for
  // good.
  while (!fits(make(number))) number += 1;
  return make(number);
};

/** Ids that stay the same whatever else the catalogue holds. */
const specimenId = (kind: string, number: number): string => `${kind}0000000${number}`;

/**
 * Named and numeric character codes, quotes, a less-than sign and runs of blank lines stand here
 * undecoded, so that whatever shows the record has to cope with them.
 */
const FROM_PAGE = {
  authority: 'Roads &amp; Buildings Department &#8211; Engineer&#039;s Office',
  lead: '\n\n\n  \n&nbsp;\n',
  tail: '&nbsp;&#8211; the &quot;old&quot; road\n\n\nwider &lt; 5 m.',
};

/** At the end of a list that nobody has searched. */
const LAST = { RELEVANCE: 0 };

const makeTender = (
  whole: Entry,
  id: string,
  resultKind: string,
  traits: Traits,
  now: number,
): Entry => {
  const { title, closesIn, workflowStatus, sizes = {}, isFromPage } = traits;
  // A live specimen is posted 30 days ago and closes in 20. An archived one closed 150 days ago
  // and was posted 30 days before that, 180 days ago.
  const closes = officeHour(now, closesIn, 15);
  const posted = officeHour(now, Math.min(closesIn, 0) - 30, 11);
  // For a tender that is still open, 29 days after posting is about a day ago, so the change is
  // recent but not in the future.
  const changed = sizes.changes ? officeHour(posted, 29, 16) : undefined;
  const { record } = whole;
  const description = `${title}. ${record.tenderDescription}`;
  const { authority, lead, tail } = FROM_PAGE;
  // The order of the spreads matters: the copied entry comes first and the specimen's own values
  // override it. The authority is replaced in the facet as well as in the record, so that
  // filtering by purchaser agrees with what the row shows.
  return {
    ...whole,
    id,
    closes,
    sizes,
    ...(isFromPage && { facets: { ...whole.facets, PURCHASER_NAME: [authority] } }),
    record: {
      ...record,
      ...(isFromPage && { purchaserName: authority, displayPurchaserName: authority }),
      tenderId: id,
      internalTenderId: pageIdOf(id),
      bidAwardId: specimenId(resultKind, 2),
      tenderDescription: isFromPage ? lead + title + tail : description,
      postingDate: posted,
      bidDeadLine: closes,
      workflowStatus,
      documentCount: sizes.documents ?? record.documentCount,
      corrigendumInfo: changed ? { title: 'Closing date extended' } : undefined,
      latestChangedTenderField: changed ? 'Closing date extended' : undefined,
      updatedFields: changed ? ['bidDeadline', 'value', 'emd', 'documents'] : [],
    },
    title: title.toLowerCase(),
    text: `${title} ${whole.text}`.toLowerCase(),
    measures: {
      ...whole.measures,
      ...LAST,
      POSTING_DATE: posted,
      BID_DEADLINE: closes,
      DATE_PUBLISHED: changed ?? posted,
      DATE_PUBLISHED_INITIAL: posted,
      DATE_CHANGED: changed,
    },
  };
};

const makeAward = (tender: Entry, id: string, now: number): Entry => {
  // Signing comes at most 120 days after the deadline, so the tender closed 150 days ago is
  // awarded, while the one closed 2 days ago has at least 13 days to wait. Number 0 is divisible
  // by 3, so the amount appears only as the contract amount.
  const award = makeResult(tender, 0, now);
  const documentCount = tender.sizes?.documents ?? award.record.documentCount;
  return {
    ...award,
    id,
    record: { ...award.record, bidAwardId: id, documentCount },
    measures: { ...award.measures, ...LAST },
  };
};

/** A record that tells nothing but its title, in its row and on its page. */
const makeBare = (like: Entry, id: string, record: ListRecord): Entry => ({
  ...like,
  id,
  record: { ...record, tenderEntity: like.record.tenderEntity },
  isBare: true,
  title: TITLE_ONLY.toLowerCase(),
  text: TITLE_ONLY.toLowerCase(),
  items: '',
  facets: {},
  measures: LAST,
});

/** The same tenders and results at home and abroad, made of one record that tells all it can. */
const makeTenders = (whole: Entry, tenderKind: string, resultKind: string, now: number) => {
  const tenderId = specimenId(tenderKind, 0);
  const bidAwardId = specimenId(resultKind, 0);
  const tenders = TENDERS.map((traits, index) =>
    makeTender(whole, specimenId(tenderKind, index + 1), resultKind, traits, now),
  );
  // The finished entries hold their titles in lower case, so the test looks the title up in the
  // table by position. The filter keeps the table's order: closed becomes result 1 and awarded
  // result 2. Every full specimen tender names result 2 as its earlier award, so swapping those
  // two would point them at the unfinished one.
  const results = tenders
    .filter((_, index) => WITH_RESULT.includes(TENDERS[index]?.title ?? ''))
    .map((tender, index) => makeAward(tender, specimenId(resultKind, index + 1), now));
  return {
    tenders: [makeBare(whole, tenderId, { tenderId, tenderDescription: TITLE_ONLY }), ...tenders],
    results: [
      makeBare(makeResult(whole, 0, now), bidAwardId, {
        bidAwardId,
        aocDescription: TITLE_ONLY,
      }),
      ...results,
    ],
  };
};

const makeContracts = (whole: Entry): readonly Entry[] => {
  const [bareId, id] = [specimenId('5', 0), specimenId('5', 1)];
  const title = 'Specimen with everything';
  // The description is markup, so the title goes in as a paragraph of its own before the text that
  // was there.
  const workDescription = `<p>${title}.</p>${whole.record.workDescription}`;
  return [
    makeBare(whole, bareId, { contractId: bareId, workDescription: TITLE_ONLY }),
    {
      ...whole,
      id,
      record: { ...whole.record, contractId: id, workDescription },
      title: title.toLowerCase(),
      text: `${title} ${whole.text}`.toLowerCase(),
      measures: { ...whole.measures, ...LAST },
    },
  ];
};

export const makeSpecimens = (now: number) => {
  // Each condition asks for something that chance may leave out. Plain truth is enough, because a
  // document cost or deposit of 0 counts as missing here too.
  const indian = first(
    (number) => makeIndianTender(number, now),
    ({ closes, record }) =>
      closes > now &&
      record.value &&
      record.emd &&
      record.documentCost &&
      record.procurementSource &&
      record.secondaryLocations?.length,
  );
  // Requiring a translated description selects a tender whose notice has a text in the country's
  // language, so both texts can be tried.
  const global = first(
    (number) => makeGlobalTender(number, now),
    ({ closes, record, facets }) =>
      closes > now &&
      record.value &&
      record.emd &&
      record.translatedTenderDescription &&
      facets.MFA?.length,
  );
  const owner = { accountId: 50_010_001, workflowStatus: 'PUBLISHED' };
  const contract = first(
    (number) => makeContract(number, now, owner),
    ({ closes, record }) =>
      closes > now && record.documentCount && record.interestCount && record.contactEnabled,
  );
  // The digits are the first characters of the ids, tender before result, and match those that the
  // ordinary makers use for the same kinds.
  return {
    indian: makeTenders(indian, '1', '3', now),
    global: makeTenders(global, '2', '4', now),
    contracts: makeContracts(contract),
  };
};
