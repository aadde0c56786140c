/*
 * Runs the lookups and the contact requests through a launched app whose answers are given by
 * path, then checks what reaches the store and what the caller's promise says. Time is faked, so a
 * test that waits for a promise must first let the work run with app.pass.
 */
import MiscActions from '../../core/MiscSlice';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { type Answers, launch, refusal, success } from '../../root/launchForTest';
import actions from '../slice/tendersSlice';

const mockShow = jest.fn();
// Jest lifts this call above the imports and lets the factory name only outer variables that begin
// with "mock". mockShow is read when a snackbar shows, by which time it has been set.
jest.mock('../../platform/views/snackbar', () => ({
  showSnackbar: ({ text }: { text: string }) => mockShow(text),
}));

beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
});
afterEach(() => jest.useRealTimers());

/**
 * The request itself goes through here; it is the body that reports the failure.
 */
const failed = { ok: true, data: { success: false } };

test('countries that are not served are not offered', async () => {
  const app = await launch({
    '/api/v1/countries': success(
      ['CHINA', 'KENYA', 'OMAN', 'INDIA', 'NEPAL', 'constructor'].map((name) => ({ name })),
    ),
  });
  // '1', 1 and true each withhold a country, while '0' and false don't. A name without any mark
  // stays on offer.
  const unsupportedCountries = { CHINA: '1', KENYA: 1, OMAN: true, INDIA: '0', NEPAL: false };
  await app.dispatch(MiscActions.setMeta({ unsupportedCountries }));
  await app.dispatch(actions.getAllCountries());
  expect(app.state().tenders.allCountries).toEqual([
    { name: 'INDIA' },
    { name: 'NEPAL' },
    { name: 'constructor' },
  ]);
});

test('a form that needs the company types hears whether they came', async () => {
  const answers = { '/api/v1/companyResource/companyTypes': success(['LLP']) };
  const app = await launch(answers);
  const ask = async () => {
    // Both outcomes get a handler before time passes, so the rejection is never left unhandled.
    const answer = asyncDispatch(actions.getCompanyTypes()).then(
      () => 'came',
      (reason) => reason,
    );
    await app.pass(0);
    return answer;
  };
  expect(await ask()).toBe('came');
  // The app holds this same object, so changing it changes the next answer. The LLP of the first
  // round must survive the refusal.
  answers['/api/v1/companyResource/companyTypes'] = refusal(500, '');
  expect(await ask()).toBe('Some error in getting Company Types');
  expect(app.state().tenders).toMatchObject({
    allCompanyTypes: ['LLP'],
    fetchingCompanyTypes: false,
  });
});

test('a contact that the server refuses leaves no mark on its contract', async () => {
  // Interest and plain contact go to different paths and leave their marks in different maps, so
  // only c1 and c3 depend on the first answer.
  const answers: Answers = {
    '/api/v1/contract/interest': failed,
    '/api/v1/contract/contact': success(),
  };
  const app = await launch(answers);
  const send = async (contractId: string, isInterest: boolean) => {
    const sent = asyncDispatch(actions.submitContact({ contractId, isInterest })).then(
      () => 'sent',
      (reason) => reason,
    );
    await app.pass(0);
    return sent;
  };
  expect(await send('c1', true)).toBe('some error in contact details submission');
  expect(await send('c2', false)).toBe('sent');
  answers['/api/v1/contract/interest'] = success();
  expect(await send('c3', true)).toBe('sent');
  expect(app.state().tenders).toMatchObject({
    contactedContract: { c2: true },
    interestedContract: { c3: true },
    interestChanged: true,
  });
});

test('the callers of the last contract asked for are shown', async () => {
  // The request for c1 never ends. The callers of c2 must still be shown, and the flag must still
  // go down.
  const app = await launch({
    '/api/v1/contract/contacts/c1': () => new Promise(() => {}),
    '/api/v1/contract/contacts/c2': success({ content: [{ name: 'B' }] }),
    '/api/v1/contract/interests/c2': failed,
  });
  await app.dispatch(actions.fetchCalledUsers('c1'));
  await app.dispatch(actions.fetchCalledUsers('c2'));
  await app.dispatch(actions.fetchInterestedUsers('c2'));
  expect(app.state().tenders).toMatchObject({
    calledUsers: [{ name: 'B' }],
    isFetchingCalledUsers: false,
    interestedUsersError: 'Some error in getting interested user',
    isFetchingInterestedUsers: false,
  });
});
