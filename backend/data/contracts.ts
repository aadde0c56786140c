/*
 * Makes up contracts between businesses and wraps contract records into the entries that search
 * works on. makeContract draws a need, a place, dates and amounts from a generator created from
 * the contract's number, then hands the finished record to contractEntry. That step derives the
 * search text, facets and measures from the record itself, so what is found agrees with what is
 * shown.
 */
import type { ListRecord } from '../../App/tenders/records/listRecords';
import { getSafeTextFromHtml } from '../../App/tenders/records/recordHelpers';
import { companyName, contractorName } from './companies';
import { type Entry, listOf, officeHour } from './entries';
import { INDIAN_STATES } from './places';
import { amountBetween, createRandom, idOf } from './random';

/**
 * The sectors are spelled like categories in NOTICES, and they become the CATEGORY facet of the
 * entry.
 */
const NEEDS = [
  {
    classification: 'LABOUR',
    sectors: ['Buildings', 'Roads'],
    text: 'Need {n} masons, bar benders and helpers for a site in {city}. Stay and food on site.',
  },
  {
    classification: 'LABOUR',
    sectors: ['Painting'],
    text: 'Painters wanted for {n} flats in {city}, paid weekly by measured area.',
  },
  {
    classification: 'MATERIAL',
    sectors: ['Buildings', 'Bridges'],
    text: 'Supply of {n} tonnes of TMT steel and cement to our site in {city}, in weekly lots.',
  },
  {
    classification: 'MATERIAL',
    sectors: ['Water Supply'],
    text: 'HDPE pipes and fittings for {n} km of water pipeline near {city}.',
  },
  {
    classification: 'SERVICES',
    sectors: ['Earthmoving Equipment', 'Roads', 'Irrigation'],
    text: 'Excavators and tippers on hire for {n} days for road works near {city}.',
  },
  {
    classification: 'SERVICES',
    sectors: ['Consultancy'],
    text: 'Survey and soil testing at {n} locations around {city}.',
  },
] as const;

/** The entry of a contract, with all by which it is found. */
export const contractEntry = (record: ListRecord & { readonly contractId: string }): Entry => {
  // The default covers only a missing sectorNames; a null would still break the spread below.
  const { contractId, workflowStatus, contractClassification, location, sectorNames = [] } = record;
  const work = getSafeTextFromHtml(record.workDescription ?? '');
  return {
    id: contractId,
    entity: 'CONTRACT',
    published: workflowStatus === 'PUBLISHED' || workflowStatus === 'LIVE',
    closes: record.endDate ?? 0,
    record,
    title: work.toLowerCase(),
    text: listOf(work, record.companyName, location?.state, ...sectorNames)
      .join(' ')
      .toLowerCase(),
    items: '',
    facets: {
      CATEGORY: sectorNames,
      LOCATION_STRING: listOf(location?.state),
      DISTRICT_LOCATION: listOf(location?.district),
      CLASSIFICATION: listOf(contractClassification),
      WORKFLOW_STATUS: listOf(workflowStatus),
    },
    measures: {
      RELEVANCE: record.dateCreated,
      START_DATE: record.startDate,
      END_DATE: record.endDate,
      CONTRACT_VALUE: record.contractAmount,
      RESPONSE_COUNT: record.responseCount,
    },
  };
};

/** A contract of the marketplace, offered by one business to others. */
export const makeContract = (
  number: number,
  now: number,
  owner: {
    readonly accountId: number;
    /**
     * Without a company one is drawn, which takes extra values from the generator before the work
     * is written.
     */
    readonly company?: string;
    readonly workflowStatus: string;
  },
): Entry => {
  const random = createRandom(number);
  const state = random.pick(INDIAN_STATES);
  const city = random.pick(state.cities);
  const need = random.pick(NEEDS);
  const company = owner.company ?? companyName(random, city);
  // With a string pattern, replace changes only the first match, so a need may hold each
  // placeholder once.
  const work = need.text.replace('{n}', String(random.int(3, 80))).replace('{city}', city);
  // Starts lie 1 to 500 days back and ends 30 to 420 days after them, so both finished and running
  // contracts occur: a start 100 days ago may have ended 70 days ago or run another 320.
  const startDate = officeHour(now, -random.int(1, 500), 10);
  const endDate = officeHour(startDate, random.int(30, 420), 17);
  const contractAmount = random.chance(0.9) ? amountBetween(random, 4e4, 6e7) : undefined;
  // Cubing favours small counts: a draw of 0.5 gives 60 * 0.125 = 7.5, so 7 responses and, halved
  // below, 3 interests.
  const responseCount = Math.floor(60 * random.next() ** 3);
  // Links write the ids of contracts in capitals.
  const id = idOf('5', number).toUpperCase();

  // Number 7 gets a tenderId, as 7 % 3 is 1, and is created 7 % 4 = 3 weeks before its start.
  return contractEntry({
    contractId: id,
    // Some are numbered as tenders, too.
    ...(number % 3 === 1 && { tenderId: idOf('6', number) }),
    accountId: owner.accountId,
    workflowStatus: owner.workflowStatus,
    contractorName: contractorName(company),
    companyName: company,
    contractClassification: need.classification,
    sectorNames: need.sectors,
    workDescription: `<p>${work}</p>`,
    location: { district: city, state: state.name, country: { name: 'India' } },
    secondaryLocations: [],
    // Some begin weeks after they were written.
    dateCreated: officeHour(startDate, -7 * (number % 4), 10),
    startDate,
    endDate,
    contractAmount,
    documentCount: random.int(0, 3),
    viewCount: Math.floor(1500 * random.next() ** 3),
    documentDownloadCount: Math.floor(300 * random.next() ** 3),
    interestCount: Math.floor(responseCount / 2),
    responseCount,
    contactEnabled: random.chance(0.8),
    updatedFields: [],
  });
};
