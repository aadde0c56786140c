/*
 * Answers a list request in one pass: it takes the catalogue's sorted records, keeps those that
 * pass the membership, filter, keyword and period tests, reorders them by relevance and cuts out a
 * page. Only the rows of that page are then dressed up with marked keywords, answer counts and the
 * account's own fields. The result repeats the filter and sort of the request.
 */
import { mapOf, type TextMap } from '../../App/core/textMap';
import type { ListRecord } from '../../App/tenders/records/listRecords';
import type { RecordLocation } from '../../App/tenders/records/recordParts';
import type { Account } from '../accounts/account';
import { ownFields } from '../accounts/ownFields';
import { type Catalogue, sortEntries } from '../data/catalogue';
import type { Entry } from '../data/entries';
import type { ContractResponses } from '../details/contractResponses';
import { pageOf } from '../replies';
import { createTests, type RequestFilter, rangeTest } from './filters';
import { createKeywordSearch, type KeywordSearch } from './keywords';
import type { ListRequest } from './listRequest';
import { createMembership } from './membership';

/** A row of the account's own contracts, whose places come as a list. */
export type OwnContract = Omit<ListRecord, 'location'> & {
  readonly location?: readonly RecordLocation[];
};

/**
 * Builds a new row, so the catalogue's record stays unmarked for the next search. Later spreads
 * win: the answer counts and then the account's fields replace what the record says.
 */
const presentRow = (
  entry: Entry,
  { type }: ListRequest,
  account: Account | undefined,
  keywords: KeywordSearch,
  responses: ContractResponses,
): ListRecord | OwnContract => {
  const { id, record } = entry;
  const mark = <T extends string | null | undefined>(text: T) =>
    text ? keywords.mark(text) : text;
  const row: ListRecord = {
    ...record,
    tenderDescription: mark(record.tenderDescription),
    translatedTenderDescription: mark(record.translatedTenderDescription),
    aocDescription: mark(record.aocDescription),
    translatedAocDescription: mark(record.translatedAocDescription),
    ...(record.contractId && responses.countsOf(entry)),
  };
  if (!account) return row;
  const marked = { ...row, ...ownFields(account, id) };
  // A contract without a location keeps that empty value instead of a list around it.
  if (type === 'OWN') return { ...marked, location: record.location && [record.location] };
  return type === 'VIEWED' || type === 'DOWNLOADED'
    ? { ...marked, userActivityDate: account.marks[type].get(id)?.time }
    : marked;
};

/** Answers write a "+" for every blank. */
const echoOf = (filter: RequestFilter): TextMap<readonly string[]> =>
  mapOf(
    [...filter].map(
      ([key, values]) => [key, values.map((value) => value.replaceAll(' ', '+'))] as const,
    ),
  );

/** Answers one page of a list, with the filters and the sort that it was made with. */
export const createListSearch =
  (catalogue: Catalogue, responses: ContractResponses, now: () => number) =>
  (request: ListRequest, account: Account | undefined) => {
    const { entity, type, filter, sort, sortKey, direction, pageNumber, pageSize } = request;
    const keywords = createKeywordSearch(
      filter.get('KEYWORD') ?? [],
      filter.get('ADVANCED_SEARCH') ?? [],
    );
    // The account's times by record id, for lists such as FOLLOWED or VIEWED. Without an account,
    // or for the other three types, it is falsy, which switches off both the period test and the
    // order by time below.
    const marks =
      account && type !== 'ACTIVE' && type !== 'ARCHIVED' && type !== 'OWN' && account.marks[type];
    const timeOf = ({ id }: Entry) => (marks ? marks.get(id)?.time : undefined);
    // Without bounds this passes everything, even a record with no time.
    const inPeriod = rangeTest('ACTIVITY_DATE', filter.get('ACTIVITY_DATE') ?? []);
    // Creating the membership refuses with 401 if a personal list is asked for without an account,
    // before any record is looked at.
    const tests = [
      createMembership(request, account, now()),
      ...createTests(filter),
      keywords.matches,
      (entry: Entry) => !marks || inPeriod(timeOf(entry)),
    ];

    let found = catalogue
      .sorted(entity, sortKey, direction)
      .filter((entry) => tests.every((test) => test(entry)));
    if (sortKey === 'RELEVANCE') {
      // What the user did last is the most relevant to them, then what speaks of the keywords.
      if (marks) found = [...sortEntries(found, timeOf, direction)];
      else if (filter.has('KEYWORD'))
        found = [...found.filter(keywords.inTitle), ...found.filter((e) => !keywords.inTitle(e))];
    }
    const page = pageOf(found, pageNumber, pageSize);
    return {
      tenderData: {
        ...page,
        content:
          page.content?.map((entry) => presentRow(entry, request, account, keywords, responses)) ??
          null,
        sort: [{ property: sortKey, direction }],
      },
      filter: echoOf(filter),
      sort,
    };
  };

export type ListSearch = ReturnType<typeof createListSearch>;
