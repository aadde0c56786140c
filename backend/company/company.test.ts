/** @jest-environment node */
import type { AppUserInfo } from '../../App/accounts/accountTypes';
import type { GstDetail } from '../../App/core/gstTask';
import type { CompanyLead, UserOffering } from '../../App/profile/profileTypes';
import { asker } from '../askBackend';
import { createBackend } from '../createBackend';

/**
 * One type for several replies: each address fills only some of these fields, so a test reads just
 * those that its own request brings.
 */
interface Answer extends GstDetail {
  readonly appUserInfoDto: AppUserInfo;
  readonly companyLeadDtoList: readonly CompanyLead[];
}

const TOKEN = 'demo-session';
let backend: ReturnType<typeof createBackend>;
const ask = (method: string, path: string, body?: unknown) =>
  asker<Answer>(backend)(method, path, body, TOKEN);
/**
 * For replies whose data is the list itself and not an object with named parts.
 */
const askList = async <Item>(path: string) =>
  (await asker<readonly Item[]>(backend)('GET', path, undefined, TOKEN)).data;

// All the tests share this one backend, so what one of them saves is still there for the next.
beforeAll(() => {
  backend = createBackend({ demoToken: TOKEN });
});

// The registry answers the first 3 polls with IN_PROGRESS, so the fourth is the earliest that can
// show an end. A number ending in 8 succeeds but carries no address, hence no state, and one
// ending in 9 is still under way after 20.
test.each([
  ['27ABCDE1234F1Z5', 4, 'COMPLETED_SUCCESS', 'Maharashtra'],
  ['27ABCDE1234F1Z8', 4, 'COMPLETED_SUCCESS', undefined],
  ['27ABCDE1234F1Z0', 4, 'COMPLETED_FAILED', undefined],
  ['27ABCDE1234F1Z9', 20, 'IN_PROGRESS', undefined],
])('the GST number %s after %i questions', async (gst, polls, taskStatus, stateName) => {
  const { data: id } = await asker<string>(backend)('GET', `/api/v1/user/gstDetails/${gst}`);
  let task: GstDetail = {};
  // Only the last answer counts. A finished task is deleted by the poll that reports it, so the
  // loop must stop right there.
  for (let poll = 0; poll < polls; poll += 1)
    task = (await ask('GET', `/api/v1/user/fetch/gstDetails/${id}`)).data;
  const { principalPlaceOfBusinessFields: place } = task.responseDto?.responseData?.data ?? {};
  expect(task.taskStatus).toBe(taskStatus);
  expect(place?.additionalPlaceOfBusinessAddress?.stateName).toBe(stateName);
});

test('a profile keeps what was sent, and a registration only with its own number', async () => {
  const save = async (fields: object) =>
    (await ask('POST', '/api/v1/login/account/profile', fields)).data?.appUserInfoDto;
  const gstInfo = { gstNumber: '27ABCDE1234F1Z5', companyName: 'A' };
  // The number in small letters still matches the one in gstInfo, and the name "A" within gstInfo
  // doesn't become the company name of the profile.
  expect(await save({ city: 'Goa', gstNumber: '27abcde1234f1z5', gstInfo })).toMatchObject({
    city: 'Goa',
    companyName: 'Kulkarni Infra Projects',
    gstInfo,
  });
  // The registration still carries the old number, so it is dropped and an empty object comes
  // back.
  const other = '29ABCDE1234F1Z5';
  expect((await save({ gstNumber: other, gstInfo }))?.gstInfo).toEqual({});
  expect(await save({ email: 'nobody' })).toBeUndefined();
});

test('contacts are added, changed and removed, up to twenty', async () => {
  const save = (contact: object) => ask('POST', '/api/v1/companyLead/save', contact);
  const { data } = await save({ name: 'Meera' });
  const added = data.companyLeadDtoList.at(-1);
  const changed = await save({ ...added, name: 'Meera Iyer' });
  expect(changed.data.companyLeadDtoList.map(({ name }) => name)).toEqual([
    'Nikhil Joshi',
    'Meera Iyer',
  ]);
  // From here one contact is left. Saving the removed one again, with its old id, gives 404 and
  // doesn't bring it back.
  const left = await ask('GET', `/api/v1/companyLead/delete?companyLeadId=${added?.companyLeadId}`);
  expect(left.data.companyLeadDtoList).toHaveLength(1);
  expect((await save(added ?? {})).status).toBe(404);
  // One contact is left and 19 more make 20, so the next one is over the limit.
  for (let count = 1; count < 20; count += 1) await save({ name: 'A' });
  expect((await save({ name: 'One too many' })).success).toBe(false);
});

test('offerings are found by name or code, added up to 25 and removed', async () => {
  const search = (query: string) =>
    askList<UserOffering>(`/api/v1/userOffering/searchMeta?query=${query}`);
  expect((await search('2523')).map(({ offeringName }) => offeringName)).toEqual([
    'Portland Cement',
  ]);
  const all = await search('');
  // The account starts with one offering, so 25 more would make 26 and are refused as a whole,
  // while 24 more make exactly 25. Removing one of them leaves 24.
  const others = all.filter(({ offeringName }) => offeringName !== 'Road Construction');
  const add = (offerings: readonly UserOffering[]) =>
    ask('POST', '/api/v1/userOffering', offerings);
  expect((await add(others.slice(0, 25))).success).toBe(false);
  expect((await add(others.slice(0, 24))).status).toBe(200);
  await ask('POST', '/api/v1/userOffering/delete', others[0]);
  expect(await askList('/api/v1/userOffering')).toHaveLength(24);
});

test('places that begin with the text come first', async () => {
  // "Nagpur" has the text only in its middle, so it is found but stands behind those that begin
  // with it.
  const found = await askList<string>('/api/v1/locations?query=pu');
  expect(found.slice(0, 3)).toEqual(['Pune', 'Pudukkottai', 'Purulia']);
  expect(found).toContain('Nagpur');
});
