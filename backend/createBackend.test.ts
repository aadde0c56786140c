/** @jest-environment node */
import { mapOf } from '../App/core/textMap';
import type { ListRecord } from '../App/tenders/records/listRecords';
import type { Preference } from './accounts/preference';
import { asker } from './askBackend';
import { createBackend } from './createBackend';

/**
 * Months count from zero, so this is noon on 15 June 2026 in local time. The backend gets it as a
 * clock that stands still, which keeps ranges such as NOW + 20 * DAY exact throughout a run.
 */
const NOW = new Date(2026, 5, 15, 12).getTime();
const DAY = 24 * 60 * 60 * 1000;
const TOKEN = 'demo-session';
/**
 * One suggestion with the size of its list. For a district, meta carries the state that goes with
 * it.
 */
interface Count {
  readonly name: string;
  readonly meta: string;
  readonly count: number;
}

/**
 * The tests share this one backend, and with it the demo account and its history. A test that
 * searches or deletes with TOKEN changes what later tests find, so check the ones below before
 * adding such a step.
 */
const backend = createBackend({ demoToken: TOKEN, now: () => NOW });

/**
 * Replies of several addresses in one type: lists fill tenderData, filter and sort, the paged
 * counts fill content, and the search bar fills searchSlotList. A test should read only the part
 * that its address answers with, as the type can't tell them apart.
 */
interface Payload {
  readonly tenderData: {
    readonly content: readonly ListRecord[];
    readonly totalElements: number;
    readonly totalPages: number;
    readonly numberOfElements: number;
    readonly first: boolean;
    readonly last: boolean;
  };
  readonly filter: unknown;
  readonly sort: string;
  readonly content: readonly { name: string; count: number }[];
  readonly searchSlotList: readonly { searchString: string; searchTag: string }[];
}

const send = asker<Payload>(backend);
const index =
  asker<readonly { readonly title: string; readonly data: readonly Count[] }[]>(backend);

const preferences = asker<Preference>(backend);

/**
 * Indian and global entities share an address, so the tenderEntity in the body tells them apart.
 * The key of this table is sent as that value.
 */
const PATHS = {
  TENDER_LISTING: '/api/tender/v2?searchBar=false',
  GLOBAL_TENDER: '/api/tender/v2?searchBar=false',
  TENDER_RESULT: '/api/bidaward/v2?searchBar=false',
  GLOBAL_TENDER_RESULT: '/api/bidaward/v2?searchBar=false',
  CONTRACT: '/api/v1/contract/search?meta=true&countRequired=true',
};

/**
 * Fetches one page and lifts the fields of tenderData to the top, next to the echoed filter and
 * sort. The body is spread last, so a test can replace the page size of 500. Without a token the
 * request carries no session, which is enough for the public lists but not for own ones such as
 * VIEWED.
 */
const list = async (entity: keyof typeof PATHS, body: object = {}, token?: string) => {
  const { data } = await send(
    'POST',
    PATHS[entity],
    { tenderEntity: entity, pageSize: 500, ...body },
    token,
  );
  return { ...data.tenderData, filter: data.filter, sort: data.sort };
};

describe('lists', () => {
  const words = ({ tenderDetails, purchaserName }: ListRecord) =>
    `${tenderDetails} ${purchaserName}`.toLowerCase();

  // A case is an entity, the filter to send, and a check in plain code of what a matching row
  // looks like. The check is written apart from the backend's own matching, so the two can
  // disagree.
  test.each<[keyof typeof PATHS, Record<string, readonly string[]>, (row: ListRecord) => boolean]>([
    [
      'TENDER_LISTING',
      { LOCATION_STRING: ['Jammu And Kashmir'] },
      (row) => row.location?.state === 'Jammu and Kashmir',
    ],
    [
      'TENDER_LISTING',
      { DISTRICT_LOCATION: ['pune', 'Surat'] },
      (row) => ['Pune', 'Surat'].includes(row.location?.district ?? ''),
    ],
    [
      'TENDER_LISTING',
      { CATEGORY: ['Civil Works'] },
      (row) => row.sectorNames?.includes('Civil Works') ?? false,
    ],
    [
      'TENDER_LISTING',
      { PURCHASER_NAME: ['Central Railway'] },
      (row) => row.purchaserName === 'Central Railway',
    ],
    [
      'TENDER_LISTING',
      { PROCUREMENT_SOURCE: ['GEM'], TYPE_OF_CONTRACT: ['GOODS'] },
      (row) => row.procurementSource === 'GEM' && row.typeOfContract === 'GOODS',
    ],
    [
      'TENDER_LISTING',
      { VALUE: ['100000', '500000'] },
      ({ value = 0 }) => value >= 1e5 && value <= 5e5,
    ],
    ['TENDER_LISTING', { EMD: ['', '5000'] }, (row) => row.emd !== undefined && row.emd <= 5000],
    [
      'TENDER_LISTING',
      { BID_DEADLINE: [String(NOW + 20 * DAY), ''] },
      (row) => (row.bidDeadLine ?? 0) >= NOW + 20 * DAY,
    ],
    [
      'TENDER_LISTING',
      { KEYWORD: ['bridge', '-rehabilitation'] },
      (row) => words(row).includes('bridge') && !words(row).includes('rehabilitation'),
    ],
    [
      'TENDER_LISTING',
      { KEYWORD: ['road'], ADVANCED_SEARCH: ['ENABLE_EXACT_SEARCH'] },
      (row) => /\broad\b/.test(words(row)),
    ],
    [
      'GLOBAL_TENDER',
      { COUNTRY: ['Kenya'], COMPETITION_TYPE: ['ICB'] },
      (row) => row.location?.country?.name === 'Kenya',
    ],
    ['GLOBAL_TENDER', { VALUE: ['1000000', ''] }, (row) => (row.valueInUsd ?? 0) >= 1e6],
    ['TENDER_RESULT', { RESULT_STAGE: ['Under Evaluation'] }, (row) => !row.contractDate],
    ['CONTRACT', { CLASSIFICATION: ['Labour'] }, (row) => row.contractClassification === 'LABOUR'],
  ])('%s keeps only what %j asks for, and echoes it', async (entity, filter, wanted) => {
    // The unfiltered total is the yardstick. A filter that finds nothing would pass the row check
    // with an empty list, and one that is ignored could pass where the first page happens to fit;
    // the two bounds on the total rule out both.
    const all = await list(entity);
    const found = await list(entity, { filter });
    expect(found.totalElements).toBeGreaterThan(0);
    expect(found.totalElements).toBeLessThan(all.totalElements);
    // Comparing the leftover rows with an empty list, rather than testing a boolean, prints the
    // offending rows when it fails. Only the first 500 rows are looked at, while the totals cover
    // the whole list.
    expect(found.content.filter((row) => !wanted(row))).toEqual([]);
    // With a "+" for every blank.
    expect(JSON.stringify(found.filter).replaceAll('+', ' ')).toBe(JSON.stringify(filter));
  });

  test('a filter that the backend does not know changes nothing and is echoed', async () => {
    const filter = { FAVOURITE_COLOUR: ['blue'] };
    const found = await list('TENDER_LISTING', { filter });
    // The same total as without a filter shows that the unknown key was passed over instead of
    // matching nothing.
    expect(found.totalElements).toBe((await list('TENDER_LISTING')).totalElements);
    expect(found.filter).toEqual(filter);
  });

  test('found words are marked in the description', async () => {
    const { content } = await list('TENDER_LISTING', { filter: { KEYWORD: ['bridge'] } });
    // With no row at all the value is undefined and the match fails, so this also proves that
    // something was found. The i flag allows for the word keeping the capitals of its text.
    expect(content[0]?.tenderDescription).toMatch(/<mark>bridge<\/mark>/i);
  });

  // The last column reads the field that the sort key stands for. It differs by entity: VALUE of a
  // global tender is compared by its value in US dollars.
  test.each<[keyof typeof PATHS, string, (row: ListRecord) => number | undefined]>([
    ['TENDER_LISTING', 'POSTING_DATE', (row) => row.postingDate],
    ['TENDER_LISTING', 'BID_DEADLINE', (row) => row.bidDeadLine],
    ['TENDER_LISTING', 'VALUE', (row) => row.value],
    ['GLOBAL_TENDER', 'VALUE', (row) => row.valueInUsd],
    ['TENDER_RESULT', 'CONTRACT_DATE', (row) => row.contractDate],
    ['TENDER_RESULT', 'CONTRACT_VALUE', (row) => row.contractAmount],
    ['CONTRACT', 'START_DATE', (row) => row.startDate],
    ['CONTRACT', 'END_DATE', (row) => row.endDate],
  ])('%s is sorted by %s both ways, rows without a value last', async (entity, key, read) => {
    for (const [direction, sign] of [
      ['ASC', 1],
      ['DESC', -1],
    ] as const) {
      const sort = `${key}:${direction}`;
      // The page is far larger than usual because rows without a value stand at the end, where a
      // page of 500 might not reach them.
      const { content, sort: echoed } = await list(entity, { sort, pageSize: 20000 });
      // A missing value becomes the extreme that belongs at the end: Infinity for ASC, -Infinity
      // for DESC. Descending values 9, 4 and none thus read as 9, 4, -Infinity, which is in order
      // only if the empty row is last.
      const last = sign * Number.POSITIVE_INFINITY;
      const values = content.map((row) => read(row) ?? last);
      // Equal values are caught first because Infinity - Infinity is NaN, which is no valid answer
      // for a comparison.
      expect(values).toEqual([...values].sort((a, b) => (a === b ? 0 : (a - b) * sign)));
      expect(echoed).toBe(sort);
    }
  });

  test('pages follow each other without gaps, up to the last one', async () => {
    const filter = { LOCATION_STRING: ['Goa'] };
    // The reference list is itself one page of up to 500 rows, so the place chosen must have no
    // more tenders than that for the final comparison to hold.
    const all = await list('TENDER_LISTING', { filter });
    const ids: (string | undefined)[] = [];
    // Pages count from zero and the loop ends only at a page that calls itself last. With 15 rows
    // and 7 to a page, page 2 is the last and totalPages is 3.
    for (let pageNumber = 0; ; pageNumber += 1) {
      const page = await list('TENDER_LISTING', { filter, pageNumber, pageSize: 7 });
      expect(page.first).toBe(pageNumber === 0);
      ids.push(...page.content.map((row) => row.tenderId));
      if (page.last) {
        expect(page.totalPages).toBe(pageNumber + 1);
        break;
      }
    }
    // Comparing the ids in order reveals a row that is skipped, repeated or moved between pages.
    expect(ids).toEqual(all.content.map((row) => row.tenderId));
  });

  test('open and closed tenders share no row, and the archive goes by year', async () => {
    // Sorted by the earliest deadline, the first row speaks for the rest: if it is still open, so
    // are those after it.
    const active = await list('TENDER_LISTING', { sort: 'BID_DEADLINE:ASC' });
    // NOW has no minutes or seconds, so setting the hour to 0 gives local midnight. A tender that
    // closed earlier today may therefore still be among the open ones.
    expect(active.content[0]?.bidDeadLine).toBeGreaterThanOrEqual(new Date(NOW).setHours(0));
    const { content } = await list('TENDER_LISTING', { tenderType: 'ARCHIVED', year: 2025 });
    const years = content.map((row) => new Date(row.bidDeadLine ?? 0).getFullYear());
    // Equality of the sets also demands at least one row, since an empty list gives an empty set.
    // A row without a deadline would show up as a year around 1970.
    expect(new Set(years)).toEqual(new Set([2025]));
  });
});

describe('accounts', () => {
  test('recent searches hold what was searched for, without the other filters of its list', async () => {
    const ask = (searchBar: boolean, filter: object) =>
      send(
        'POST',
        `/api/tender/v2?searchBar=${searchBar}`,
        { tenderEntity: 'TENDER_LISTING', filter },
        TOKEN,
      );
    const own = { LOCATION_STRING: ['Goa'], KEYWORD: ['road'] };
    // The requests must run one after another. The first, without the search bar, sets the filters
    // of the list and must leave no recent search; the third still carries the keyword "road" from
    // it, and that must not be recorded either.
    await ask(false, own);
    await ask(true, { ...own, KEYWORD: ['pump'] });
    await ask(true, { ...own, PURCHASER_NAME: ['Central Railway'] });
    const { data } = await preferences('GET', '/api/v1/user-preference', undefined, TOKEN);
    expect(data.searchWords.map(({ searchString }) => searchString)).toEqual([
      'pump',
      'Central Railway',
    ]);
  });

  test('own lists come latest first, and can be cleared', async () => {
    const viewed = { tenderType: 'VIEWED' };
    const { content } = await list('TENDER_LISTING', viewed, TOKEN);
    const times = content.map((row) => row.userActivityDate ?? 0);
    // A list of one or two rows would be in order by chance, so a fair number is required before
    // the order is checked.
    expect(times.length).toBeGreaterThan(20);
    expect(times).toEqual([...times].sort((a, b) => b - a));

    const since = [String(NOW - 2 * DAY), String(NOW)];
    const recent = await list(
      'TENDER_LISTING',
      { ...viewed, filter: { ACTIVITY_DATE: since } },
      TOKEN,
    );
    // The expected number is counted from the times read above, with the start of the range
    // included. This works only while the viewed tenders fit on the one page of 500 that was
    // fetched.
    expect(recent.totalElements).toBe(times.filter((time) => time >= NOW - 2 * DAY).length);

    // Clearing the viewed tenders must leave the viewed results alone. It lasts for the rest of
    // the file, so tests further down can't count on viewed tenders.
    await send('DELETE', '/api/v1/user-preference/viewed-tenders', undefined, TOKEN);
    expect((await list('TENDER_LISTING', viewed, TOKEN)).totalElements).toBe(0);
    expect((await list('TENDER_RESULT', viewed, TOKEN)).totalElements).toBeGreaterThan(0);
  });

  // A refusal may well have status 200: sayRefusal answers a 400 that way unless the request is a
  // GET. That is why success and the message are checked along with the status.
  test.each([
    [
      'an ended session',
      'POST',
      PATHS.TENDER_LISTING,
      { tenderEntity: 'TENDER_LISTING' },
      'old',
      401,
    ],
    ['no session', 'GET', '/api/v1/login/account/roledetail', undefined, undefined, 401],
    [
      'no session',
      'POST',
      PATHS.TENDER_LISTING,
      { tenderEntity: 'TENDER_LISTING', tenderType: 'VIEWED' },
      undefined,
      401,
    ],
    ['a broken body', 'POST', PATHS.TENDER_LISTING, '{"tenderEntity":', undefined, 200],
    ['a wrong entity', 'POST', PATHS.TENDER_LISTING, { tenderEntity: 'CONTRACT' }, undefined, 200],
    [
      'a wrong sort',
      'POST',
      PATHS.TENDER_LISTING,
      { tenderEntity: 'TENDER_LISTING', sort: 'MFA:UP' },
      undefined,
      200,
    ],
    [
      'a wrong range',
      'POST',
      PATHS.TENDER_LISTING,
      { tenderEntity: 'TENDER_LISTING', filter: { VALUE: ['much', ''] } },
      undefined,
      200,
    ],
    ['an unknown address', 'GET', '/api/nothing', undefined, undefined, 404],
  ])('%s is refused with a message: %s %s', async (_, method, path, body, token, status) => {
    const reply = await send(method, path, body, token);
    expect(reply).toMatchObject({ status, success: false, errorMessage: expect.any(String) });
  });
});

describe('suggestions', () => {
  const asked = (entity: string, criterion: string) =>
    `tenderEntity=${entity}&tenderCountCriteria=${criterion}`;

  // The last column turns a suggestion into the filter that a tap on it would set. A district is
  // sent together with its state, so that a namesake elsewhere isn't counted in.
  test.each<[keyof typeof PATHS, string, (value: Count) => Record<string, string>]>([
    ['TENDER_LISTING', 'STATE', ({ name }) => ({ LOCATION_STRING: name })],
    [
      'TENDER_LISTING',
      'DISTRICT',
      ({ name, meta }) => ({ DISTRICT_LOCATION: name, LOCATION_STRING: meta }),
    ],
    ['TENDER_LISTING', 'KEYWORDS', ({ name }) => ({ KEYWORD: name })],
    ['TENDER_LISTING', 'CATEGORIES', ({ name }) => ({ CATEGORY: name })],
    ['TENDER_LISTING', 'PURCHASER', ({ name }) => ({ PURCHASER_NAME: name })],
    ['GLOBAL_TENDER', 'COUNTRY', ({ name }) => ({ COUNTRY: name })],
    ['GLOBAL_TENDER', 'GEO_REGION', ({ name }) => ({ GEO_REGION: name })],
    ['GLOBAL_TENDER', 'POLITICAL_REGION', ({ name }) => ({ POLITICAL_REGION: name })],
    ['GLOBAL_TENDER', 'MFA', ({ name }) => ({ MFA: name })],
    ['TENDER_RESULT', 'STATE', ({ name }) => ({ LOCATION_STRING: name })],
    ['TENDER_RESULT', 'KEYWORDS', ({ name }) => ({ KEYWORD: name })],
    ['GLOBAL_TENDER_RESULT', 'PURCHASER', ({ name }) => ({ PURCHASER_NAME: name })],
  ])(
    'a count of %s by %s is the size of the list that it leads to',
    async (entity, criterion, filterOf) => {
      const { data: sections } = await index(
        'GET',
        `/api/v1/aggregations/letterWiseData?${asked(entity, criterion)}`,
      );
      const values = sections.flatMap(({ data }) => data);
      // Takes about five values spread over the index, as fetching a list for each would be slow.
      // With 36 values the step is 8 and places 0, 8, 16, 24 and 32 are taken; with 12 the step is
      // 3 and there are four. The check that follows fails if the index is empty.
      const sample = values.filter((_, place) => place % Math.ceil(values.length / 5) === 0);
      expect(sample.length).toBeGreaterThan(2);
      for (const value of sample) {
        const filter = mapOf(
          Object.entries(filterOf(value)).map(([key, text]) => [key, [text]] as const),
        );
        const { totalElements } = await list(entity, { filter });
        // The whole value is compared with its count replaced, so a failure names the suggestion
        // whose count is off.
        expect({ ...value, count: totalElements }).toEqual(value);
      }
      // The paged form counts the same.
      const { data } = await send(
        'GET',
        `/api/tenderCountByPurchaser?pageSize=10000&${asked(entity, criterion)}`,
      );
      // The page size is chosen to fit all values on one page. Equal lengths show that splitting
      // by letter neither drops nor repeats one.
      expect(data.content).toHaveLength(values.length);
      expect(data.content).toEqual(expect.arrayContaining(sample.map(expect.objectContaining)));
    },
  );

  test('the search bar is offered what begins with the typed text, under its tag', async () => {
    const path = '/api/v1/type-ahead/completion?tenderEntity=TENDER_LISTING&query=';
    const { data } = await send('POST', `${path}mah`, { STATE: [] });
    expect(data.searchSlotList).toContainEqual(
      expect.objectContaining({ searchString: 'Maharashtra', searchTag: 'STATE' }),
    );
    // "Pune" begins with the typed text, so only the chosen state can keep it out.
    const within = await send('POST', `${path}pu`, { STATE: ['Odisha'] });
    expect(within.data.searchSlotList.map(({ searchString }) => searchString)).not.toContain(
      'Pune',
    );
  });
});

describe('control', () => {
  const address = '/api/internal/address';
  // Orders given to the control outlive the request that gave them, and the backend is shared, so
  // they are withdrawn even when a test fails halfway.
  afterEach(() => send('DELETE', '/_control'));

  test('requests fail as often as told, then work again', async () => {
    await send('POST', '/_control', {
      path: 'GET /api/internal/*',
      times: 2,
      status: 503,
      message: 'Down',
    });
    const statuses = [];
    // Each request waits for the one before, which ties the two ordered failures to the first two
    // places.
    for (let i = 0; i < 3; i += 1) statuses.push((await send('GET', address)).status);
    expect(statuses).toEqual([503, 503, 200]);
  });

  test.each(['cut off', 'not JSON'])('a body can be %s', async (body) => {
    await send('POST', '/_control', { path: address, body });
    // The raw response is needed here: the status must look fine while reading the body fails, as
    // it would for an app on a bad connection.
    const response = await backend.request(address);
    expect(response.status).toBe(200);
    await expect(response.json()).rejects.toThrow();
  });

  test('a reply can break off on its way, and hide its size', async () => {
    await send('POST', '/_control', { path: address, breaksAfter: 0 });
    // The request itself resolves, and the break shows only when the body is read.
    await expect((await backend.request(address)).json()).rejects.toThrow('cut');
    // The order to break off is withdrawn first, so that the next reply is shaped by the second
    // order alone.
    await send('DELETE', '/_control');
    await send('POST', '/_control', { path: address, hidesSize: true, bytesPerSecond: 1_000_000 });
    const response = await backend.request(address);
    expect(response.headers.has('Content-Length')).toBe(false);
    expect(await response.json()).toMatchObject({ success: true });
  });

  test('a browser may send the headers of the app, and read failures', async () => {
    // A browser asks this way before it sends a DELETE or a header of the app's own, and holds the
    // real request back if the answer doesn't permit them.
    const preflight = await backend.request(address, {
      method: 'OPTIONS',
      headers: {
        Origin: 'http://localhost:8081',
        'Access-Control-Request-Method': 'DELETE',
        'Access-Control-Request-Headers': 'x-qdx-token,x-client-os',
      },
    });
    expect(preflight.headers.get('Access-Control-Allow-Headers')).toContain('x-qdx-token');
    expect(preflight.headers.get('Access-Control-Allow-Methods')).toContain('DELETE');
    await send('POST', '/_control', { path: address, status: 500 });
    const failed = await backend.request(address, { headers: { Origin: 'http://localhost:8081' } });
    expect(failed.status).toBe(500);
    // Without this header a browser would hide the status and the body of the failure from the
    // app, which could then only report a lost connection.
    expect(failed.headers.get('Access-Control-Allow-Origin')).toBe('*');
  });
});
