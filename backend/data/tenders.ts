/*
 * Makes one tender from a number, at home or abroad, the same each time for the same number and
 * now. Each maker chooses a notice, a place and an authority, lets writeTender fill in what both
 * kinds share, then adds money, location and its own facets. A single generator runs through all
 * the helpers, so the order of calls is part of the result: one more draw anywhere alters
 * everything drawn after it.
 */
import type { ListRecord } from '../../App/tenders/records/listRecords';
import { type Authority, foreignAuthority, indianAuthority } from './authorities';
import { type Entry, listOf, officeHour, pageIdOf, startOfDay } from './entries';
import { NOTICES, type Notice } from './notices';
import { FOREIGN_COUNTRIES, INDIAN_STATES, type Language } from './places';
import { amountBetween, createRandom, idOf, type Random } from './random';

/**
 * The notices give their range in rupees, and foreign tenders start from dollars: a low of
 * 8,400,000 becomes 100,000.
 */
const RUPEES_PER_USD = 84;

/** What a tender needs to know of its place, at home or abroad. */
interface Site {
  readonly city: string;
  readonly near: string;
  readonly authority: Authority;
}

/** Fills titles in; every title of one tender, in any language, gets the same figures. */
const createWriter = (random: Random, { city, near }: Site): ((template: string) => string) => {
  // The end is at least 2 km past the start, so the stretch runs forward: a start of 42 with draws
  // of 3 and 8 reads km 42/300 to km 50/000.
  const start = random.int(1, 90);
  const stretch = `km ${start}/${random.int(0, 9)}00 to km ${start + random.int(2, 25)}/000`;
  const figure = String(random.int(2, 60) * random.pick([1, 1, 5, 10]));
  // Replacing by a plain string changes only the first match, so a template can use each
  // placeholder once. The figures were drawn above, which lets this function be called repeatedly
  // without using up chance.
  return (template) =>
    template
      .replace('{place}', city)
      .replace('{near}', near)
      .replace('{n}', figure)
      .replace('{km}', stretch);
};

const INVITATION = {
  WORKS: 'Bids are invited from registered builders.',
  GOODS: 'Bids are invited from manufacturers and their authorised dealers.',
  SERVICES: 'Two cover bids are invited from experienced agencies.',
  AUCTION: 'Offers are invited from registered buyers in the online auction.',
} as const;

const CORRIGENDA = [
  { title: 'Closing date extended', field: 'bidDeadline' },
  { title: 'Tender amount revised', field: 'value' },
  { title: 'Corrigendum document added', field: 'documents' },
] as const;

/** Half of the tenders are open; the rest closed during the last five years. */
const writeDates = (random: Random, now: number) => {
  const open = random.chance(0.5);
  // The power pulls open tenders towards an early deadline: a draw of 0.5 gives 14 days, not 22,
  // and 44 is the most.
  const closesIn = open ? Math.floor(45 * random.next() ** 1.6) : -random.int(1, 5 * 365);
  const openFor = random.int(7, 40);
  // An open tender was posted at most 25 days ago, and no longer ago than its time for bids. A
  // closed one is counted back from its deadline: closed 100 days ago after 30 days open means
  // posted 130 days ago.
  const opensIn = open ? -Math.min(random.int(0, 25), openFor) : closesIn - openFor;
  // Posted today at an hour still to come would lie in the future, hence the cap at now.
  const posted = Math.min(officeHour(now, opensIn, random.int(9, 17)), now);
  return {
    posted,
    deadline: officeHour(now, closesIn, random.pick([11, 14, 15, 15, 17])),
    changed: random.chance(0.15)
      ? Math.min(officeHour(posted, random.int(1, 6), random.int(10, 17)), now)
      : undefined,
  };
};

/**
 * The first match wins, so a railway auction gets IREPS, not MSTC. Goods and services get GEM in
 * 60 of 100 cases; outside Gujarat the rest divide into 32 with EPROCURE and 8 with no source at
 * all.
 */
const chooseSource = (random: Random, notice: Notice, authority: Authority, state: string) => {
  if (authority.group === 'Railways') return 'IREPS';
  if (notice.type === 'AUCTION') return 'MSTC';
  if (notice.type !== 'WORKS' && random.chance(0.6)) return 'GEM';
  if (state === 'Gujarat') return 'NPROCURE';
  return random.chance(0.8) ? 'EPROCURE' : undefined;
};

/**
 * The shape follows the source, so the caller must pass the one it stores in the record. Without a
 * source the middle part is TND, and IREPS leaves the year out.
 */
const sourceId = (random: Random, source: string | undefined, year: number): string => {
  const number = random.int(100000, 9999999);
  if (source === 'GEM') return `GEM/${year}/B/${number}`;
  if (source === 'IREPS') return `${random.int(10, 99)}-${number}`;
  return `${year}_${source ?? 'TND'}_${number}_1`;
};

/** What every tender has, wherever it comes from. */
const writeTender = (
  random: Random,
  notice: Notice,
  site: Site,
  now: number,
  language: Language = 'en',
) => {
  const { posted, deadline, changed } = writeDates(random, now);
  const write = createWriter(random, site);
  const original = notice.translations?.[language];
  // A translation belongs to the notice as a whole, so the English title is then fixed to the
  // first one instead of drawn. Both pass through the same writer and carry the same place and
  // figures.
  const title = write(original ? notice.titles[0] : random.pick(notice.titles));
  const corrigendum = changed === undefined ? undefined : random.pick(CORRIGENDA);
  const details =
    `${title}. ${INVITATION[notice.type]} The work includes ${notice.items.join(', ').toLowerCase()}. ` +
    `Period of completion: ${random.int(2, 30)} months.`;
  // One tender in ten has no documents, and its download count below is then 0 as well.
  const documentCount = random.chance(0.9) ? random.int(1, 9) : 0;
  // What the tender buys most of is a category of its own, beside that of its kind.
  const speciality = notice.items[details.length % notice.items.length];
  // The speciality comes from the length of the details, not from a draw, so it stays fixed for a
  // tender without moving the chance that follows.
  const categories = [notice.category, notice.parentCategory, ...listOf(speciality)];
  // The status compares with the start of the day, so a tender that closed earlier today is not
  // archived yet. The fourth power keeps most counts low: a draw of 0.5 gives 100 views out of
  // 1600. The fields about a change are left out altogether when there was none.
  const record: ListRecord = {
    purchaserName: site.authority.name,
    displayPurchaserName: site.authority.name,
    sectorNames: categories,
    typeOfContract: notice.type,
    tenderNoticeNo: `${random.int(1, 180)}/${new Date(posted).getFullYear()}`,
    postingDate: posted,
    bidDeadLine: deadline,
    workflowStatus:
      deadline < startOfDay(now) ? 'ARCHIVED' : random.chance(0.01) ? 'CANCELLED' : 'PUBLISHED',
    tenderDescription: original ? write(original) : title,
    translatedTenderDescription: original && title,
    tenderDetails: details,
    documentCount,
    viewCount: Math.floor(1600 * random.next() ** 4),
    documentDownloadCount: documentCount && Math.floor(400 * random.next() ** 4),
    ...(corrigendum && {
      corrigendumInfo: { title: corrigendum.title },
      latestChangedTenderField: corrigendum.title,
      updatedFields: [corrigendum.field],
    }),
  };
  const facets = {
    CATEGORY: categories,
    PURCHASER_NAME: [site.authority.name],
    TYPE_OF_CONTRACT: [notice.type],
  };
  // A change moves the tender up by relevance and by date published, while the initial date keeps
  // the day of posting.
  const measures = {
    RELEVANCE: changed ?? posted,
    POSTING_DATE: posted,
    BID_DEADLINE: deadline,
    DATE_PUBLISHED: changed ?? posted,
    DATE_PUBLISHED_INITIAL: posted,
    DATE_CHANGED: changed,
  };
  return { record, facets, measures, title, details };
};

/**
 * Everything is in lower case, so a search word has to be as well. The title is found in the text
 * too, because the details begin with it; callers append the state, or the country and lender, to
 * the details.
 */
const searchTexts = (
  notice: Notice,
  { authority, city }: Site,
  title: string,
  details: string,
) => ({
  title: title.toLowerCase(),
  text: [details, authority.name, city, notice.category, ...notice.keywords]
    .join(' ')
    .toLowerCase(),
  items: notice.items.join(' ').toLowerCase(),
});

/** Large towns come first in the tables, and publish more. */
const chooseTowns = (random: Random, towns: readonly [string, ...string[]]) => {
  // Squaring favours the front of the list: among ten towns the first is taken in about 32 of 100
  // cases, and a draw of 0.5 gives the third.
  const first = Math.floor(towns.length * random.next() ** 2);
  // The step of 1 to length minus 1 wraps round the list and cannot land on the same position
  // again. With a single town it does, so near and city are then equal, which the Indian maker
  // checks before adding a second location.
  return {
    city: towns[first] ?? towns[0],
    near: towns[(first + random.int(1, Math.max(1, towns.length - 1))) % towns.length] ?? towns[0],
  };
};

/** Some buy again what was bought before, and name the result of that time. */
const lastAwardOf = (kind: string, number: number): string | undefined =>
  number % 5 === 2 ? idOf(kind, number % 1000) : undefined;

export const makeIndianTender = (number: number, now: number): Entry => {
  const random = createRandom(number);
  const notice = random.pick(NOTICES);
  // The first states of the table publish the most.
  const state =
    INDIAN_STATES[Math.floor(INDIAN_STATES.length * random.next() ** 2.5)] ?? INDIAN_STATES[0];
  const towns = chooseTowns(random, state.cities);
  const authority = indianAuthority(random, random.pick(notice.fields), {
    city: towns.city,
    state,
  });
  const site = { ...towns, authority };
  const { record, facets, measures, title, details } = writeTender(random, notice, site, now);

  const value = random.chance(0.82) ? amountBetween(random, notice.low, notice.high) : undefined;
  // A deposit of 1 to 3 percent, to the nearest thousand: 2 percent of 4,200,000 is 84,000. One
  // percent of less than 50,000 rounds to 0.
  const emd =
    value && random.chance(0.85) ? Math.round((value * random.int(1, 3)) / 1e5) * 1000 : undefined;
  // Chosen once, before the record, so that the source id, the record and the facet all agree.
  const source = chooseSource(random, notice, authority, state.name);
  const id = idOf('1', number);
  // The fee is 590 for each million begun, so 4,200,000 costs 2,950, and it stops at 25,000 from a
  // value above 42 million. Without a value, the fee, the deposit and the document cost are
  // missing too.
  return {
    id,
    entity: 'TENDER_LISTING',
    published: true,
    closes: measures.BID_DEADLINE,
    record: {
      tenderId: id,
      internalTenderId: pageIdOf(id),
      bidAwardId: lastAwardOf('3', number),
      tenderEntity: 'TENDER_LISTING',
      sourceTenderId: sourceId(random, source, new Date(measures.POSTING_DATE).getFullYear()),
      ...record,
      procurementSource: source,
      location: { district: towns.city, state: state.name, country: { name: 'India' } },
      secondaryLocations:
        random.chance(0.1) && towns.near !== towns.city
          ? [{ district: towns.near, state: state.name, country: { name: 'India' } }]
          : [],
      value,
      estimatedValuePresent: value !== undefined && random.chance(0.08),
      estimatedBidDeadlineDatePresent: random.chance(0.04),
      emd,
      tenderFee: value && Math.min(25000, Math.ceil(value / 1e6) * 590),
      documentCost: value && random.pick([0, 500, 1180, 2360]),
    },
    ...searchTexts(notice, site, title, `${details} ${state.name}`),
    facets: {
      ...facets,
      LOCATION_STRING: [state.name],
      DISTRICT_LOCATION: [towns.city],
      COUNTRY: ['India'],
      PROCUREMENT_SOURCE: listOf(source),
      PURCHASER_OWNERSHIP: listOf(authority.ownership),
      PURCHASER_GROUP: listOf(authority.group),
    },
    measures: { ...measures, VALUE: value, EMD: emd },
  };
};

export const makeGlobalTender = (number: number, now: number): Entry => {
  // Negative seeds keep foreign tenders from repeating the draws of the Indian tender with the
  // same number: 5 becomes -6 here.
  const random = createRandom(-1 - number);
  const country = random.pick(FOREIGN_COUNTRIES);
  const notice = random.pick(NOTICES);
  const towns = chooseTowns(random, country.cities);
  const authority = foreignAuthority(random, random.pick(notice.fields), {
    city: towns.city,
    country,
  });
  const site = { ...towns, authority };
  const { record, facets, measures, title, details } = writeTender(
    random,
    notice,
    site,
    now,
    country.language,
  );

  const usd = random.chance(0.75)
    ? amountBetween(random, notice.low / RUPEES_PER_USD, notice.high / RUPEES_PER_USD)
    : undefined;
  // Dollars are drawn first and the local amounts follow from them. At 3.5 to the dollar, 100,000
  // dollars give a value of 350,000, and the deposit of a fiftieth is 2,000 dollars, or 7,000 in
  // the record. The measures keep the dollar figures.
  const value = usd && Math.round(usd * country.perUsd);
  const emd = usd && random.chance(0.6) ? Math.round(usd / 50) : undefined;
  // Half of the tenders have a lender. Only those can be ICB, 7 in 10 of them; a tender without
  // one is NCB.
  const lender = random.chance(0.5) ? random.pick(country.lenders) : undefined;
  const id = idOf('2', number);
  return {
    id,
    entity: 'GLOBAL_TENDER',
    published: true,
    closes: measures.BID_DEADLINE,
    record: {
      tenderId: id,
      internalTenderId: pageIdOf(id),
      bidAwardId: lastAwardOf('4', number),
      tenderEntity: 'GLOBAL_TENDER',
      sourceTenderId: `${country.currency}-${random.int(100000, 999999)}`,
      ...record,
      location: { district: towns.city, country: { name: country.name } },
      secondaryLocations: [],
      value,
      valueInUsd: usd,
      currency: country.currency,
      estimatedValuePresent: usd !== undefined && random.chance(0.1),
      emd: emd && Math.round(emd * country.perUsd),
    },
    ...searchTexts(notice, site, title, `${details} ${country.name} ${lender ?? ''}`),
    facets: {
      ...facets,
      DISTRICT_LOCATION: [towns.city],
      COUNTRY: [country.name],
      GEO_REGION: [country.region],
      POLITICAL_REGION: [country.union],
      MFA: listOf(lender),
      COMPETITION_TYPE: [lender && random.chance(0.7) ? 'ICB' : 'NCB'],
    },
    // Amounts in many currencies compare in one.
    measures: { ...measures, VALUE: usd, EMD: emd },
  };
};
