/** @jest-environment node */
import type { TextMap } from '../../App/core/textMap';
import type { ListRecord } from '../../App/tenders/records/listRecords';
import { asker } from '../askBackend';
import { createBackend } from '../createBackend';

interface Answer {
  readonly savedFilters: TextMap<{ readonly id: number; readonly filter: object }>;
  readonly savedTenderResultPreference: boolean;
  readonly filter: object;
  readonly tenderData: { readonly content: readonly ListRecord[] };
}

const TOKEN = 'demo-session';
const KEYWORD = ['bridge'];
/**
 * Has the demo token filled in already, so the tests name only method, path and body.
 */
let ask: (
  method: string,
  path: string,
  body?: unknown,
) => ReturnType<ReturnType<typeof asker<Answer>>>;

// A new backend for each test keeps saved filters and preferences from reaching the next one, and
// the fixed clock makes times repeatable.
beforeEach(() => {
  const send = asker<Answer>(createBackend({ demoToken: TOKEN, now: () => 1.78e12 }));
  ask = (method, path, body) => send(method, path, body, TOKEN);
});

/**
 * Keeps the order of the answer's keys, which the tests compare, too.
 */
const names = async () =>
  Object.keys((await ask('GET', '/api/filters?tenderEntity=TENDER_LISTING')).data.savedFilters);

test('filters are saved, renamed and deleted by name; the standing one stays', async () => {
  const query = 'tenderEntity=TENDER_LISTING&filterName=';
  const save = (name: string) =>
    ask('POST', `/api/filters/tender-listing?${query}${name}`, { filter: { KEYWORD } });
  // %26 is an encoded "&"; a bare one would end the parameter and save the filter as "A".
  await save('A%26B');
  // Assigning this key to a plain object sets its prototype instead of adding an entry, so the
  // name shows whether the answer holds it as a key of its own.
  await save('__proto__');
  expect(await names()).toEqual(['My Preference', 'A&B', '__proto__']);
  const rename = (to: string) =>
    ask(
      'PUT',
      `/api/filters/rename?tenderEntity=TENDER_LISTING&oldFilterName=A%26B&newFilterName=${to}`,
    );
  // The standing filter has this name already, so "A&B" must still be there for the next rename.
  expect((await rename('My%20Preference')).success).toBe(false);
  await rename('C');
  await ask('DELETE', `/api/filters?${query}__proto__`);
  expect((await ask('DELETE', `/api/filters?${query}My%20Preference`)).success).toBe(false);
  expect(await names()).toEqual(['My Preference', 'C']);
});

test('a list without filters starts with the standing ones, which results take over', async () => {
  const path = '/api/filters/tender-listing?tenderEntity=TENDER_LISTING&filterName=My%20Preference';
  // The empty MFA is dropped on saving, which is why the results below can be expected to hold
  // KEYWORD alone.
  const body = { filter: { KEYWORD, VALUE: ['1', '2'], MFA: [] }, sort: 'VALUE:ASC' };
  await ask('POST', `${path}&isResultPreference=true`, body);
  const tenders = { tenderEntity: 'TENDER_LISTING', defaultFilter: true };
  expect((await ask('POST', '/api/tender/v2', tenders)).data).toMatchObject({
    filter: { KEYWORD, VALUE: ['1', '2'] },
    sort: 'VALUE:ASC',
  });
  const list = (body: object) =>
    ask('POST', '/api/bidaward/v2', { tenderEntity: 'TENDER_RESULT', ...body });
  const standing = await list({ defaultFilter: true, filter: null });
  // Results know no tender amount.
  expect(standing.data.filter).toEqual({ KEYWORD });
  // The marked word shows that the keyword really searched the results and wasn't just repeated in
  // the answer's filter.
  expect(standing.data.tenderData.content[0]?.tenderDescription).toMatch(/<mark>bridge/i);
  expect((await list({ defaultFilter: false })).data.filter).toEqual({});
});

test('preferences are saved one by one, all at once, and cleared', async () => {
  const path = '/api/v1/user-preference';
  // A range whose first amount is above its second is refused, not turned round.
  const upsideDown = await ask('POST', `${path}/value?isReset=false`, { first: 5, second: 1 });
  expect(upsideDown.success).toBe(false);
  await ask('POST', `${path}/keyword?isReset=false`, KEYWORD);
  await ask('POST', `${path}/reminders`, { first: 'T1', second: 7 });
  // The empty reminder map plays an outdated copy: it must not wipe T1, and the keywords, which
  // aren't sent, must stay as they are.
  await ask('POST', path, { locations: ['Goa'], tenderReminderDtoMap: {} });
  expect((await ask('GET', path)).data).toMatchObject({
    keywords: KEYWORD,
    locations: ['Goa'],
    tenderReminderDtoMap: { T1: { reminderTime: 7 } },
  });
  // A request with no body clears what the user can edit.
  expect((await ask('POST', path)).data).toMatchObject({ keywords: [], locations: [] });
});

test('the preferred list holds what the account follows; abroad only the keywords count', async () => {
  const follow = (kind: string, value: unknown) =>
    ask('POST', `/api/v1/user-preference/${kind}`, value);
  await follow('keyword', KEYWORD);
  // Preferences hold the code of a state, GOA, while filters hold its name, Goa.
  await follow('location', ['GOA']);
  // A lower end of 0 must survive: the range counts as long as one of its ends isn't 0.
  await follow('emd', { first: 0, second: 99999 });
  const filterOf = async (path: string, tenderEntity: string) =>
    (await ask('POST', path, { tenderEntity, defaultFilter: true })).data.filter;
  const LOCATION_STRING = ['Goa'];
  expect(await filterOf('/api/tender/v2', 'TENDER_LISTING')).toEqual({
    KEYWORD,
    LOCATION_STRING,
    EMD: ['0', '99999'],
  });
  expect(await filterOf('/api/bidaward/v2', 'TENDER_RESULT')).toEqual({ KEYWORD, LOCATION_STRING });
  expect(await filterOf('/api/tender/v2', 'GLOBAL_TENDER')).toEqual({ KEYWORD });
});

test('what the standing filter holds is a preference, and is gone when it is removed there', async () => {
  const query = 'tenderEntity=TENDER_LISTING&filterName=My%20Preference';
  // No preference holds MFA, and this EMD range lacks its upper end, so both have to stay in the
  // saved filter itself.
  const open = { MFA: ['IMF'], EMD: ['5', ''] };
  const filter = { KEYWORD, LOCATION_STRING: ['Goa'], VALUE: ['1', '2'], ...open };
  await ask('POST', `/api/filters/tender-listing?${query}`, { filter });
  const preferences = async () => (await ask('GET', '/api/v1/user-preference')).data;
  expect(await preferences()).toMatchObject({
    keywords: KEYWORD,
    locations: ['GOA'],
    value: { first: 1, second: 2 },
  });
  // The keywords were moved to the preferences on saving, so emptying them there has to take
  // KEYWORD out of the standing filter.
  await ask('POST', '/api/v1/user-preference/keyword', []);
  await ask('POST', '/api/v1/user-preference/value', { first: 3, second: 4 });
  const standing = async () => {
    const { savedFilters } = (await ask('GET', '/api/filters?tenderEntity=TENDER_LISTING')).data;
    return savedFilters['My Preference']?.filter;
  };
  expect(await standing()).toEqual({ LOCATION_STRING: ['Goa'], VALUE: ['3', '4'], ...open });
  // Resetting the standing filter has to empty the preferences behind it as well, or they would
  // fill it again.
  await ask('PUT', `/api/filters/reset-filter?${query}`);
  expect(await standing()).toEqual({});
  // No amounts are other than those from 0 to 0.
  expect(await preferences()).not.toHaveProperty('value');
  // The app removes a range in this way.
  await ask('POST', '/api/v1/user-preference', { value: null });
  // A null range has to read as no range, not fail.
  expect(await standing()).toEqual({});
});
