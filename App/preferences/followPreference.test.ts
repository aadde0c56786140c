import LoginActions from '../accounts/loginSlice';
import { launch, success } from '../root/launchForTest';
import TendersActions from '../tenders/slice/tendersSlice';

const LIST = '/api/tender/v2';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

interface Question {
  readonly filter?: { readonly [key: string]: readonly string[] };
  readonly defaultFilter?: boolean;
}

/** The list of a signed-in user whose preferences are these keywords. */
const start = async (...followed: readonly string[]) => {
  let keywords = followed;
  const phone = await launch({
    [LIST]: async (body) => {
      const { filter = {}, defaultFilter }: Question = body ?? {};
      const isPreferred = defaultFilter && Object.keys(filter).length === 0 && keywords.length > 0;
      const reply = { filter: isPreferred ? { KEYWORD: keywords } : filter };
      await new Promise((resolve) => setTimeout(resolve, 3000));
      return success({ ...reply, tenderData: { content: [] } });
    },
  });
  phone.api.setToken('token');
  await phone.dispatch(LoginActions.loginSuccess({ token: 'token' }));
  await phone.dispatch(LoginActions.fetchPrefsSuccess({ keywords }));
  await phone.dispatch(TendersActions.clearFiltersAndApply(true, null));
  await phone.pass(5000);
  return {
    ...phone,
    /** Saves other preferences; the list that this asks for takes a while. */
    follow: async (...others: readonly string[]) => {
      keywords = others;
      await phone.dispatch(LoginActions.fetchPrefsSuccess({ keywords }));
    },
    shown: async () => {
      await phone.pass(5000);
      const { KEYWORD, LOCATION_STRING } = phone.state().tenders.appliedFilters;
      return [KEYWORD, LOCATION_STRING].flatMap((entry) => Object.keys(entry?.value ?? {}));
    },
  };
};

test('the list follows each change of the preferences, also one made before it has answered', async () => {
  const phone = await start('road');
  expect(await phone.shown()).toEqual(['road']);
  await phone.follow('road', 'dam');
  await phone.follow('road', 'dam', 'canal');
  expect(await phone.shown()).toEqual(['road', 'dam', 'canal']);
});

const narrow = [
  TendersActions.addFilterValue('LOCATION_STRING', 'Goa'),
  TendersActions.applyFilters(false, null),
];

test.each([
  ['preferences', ['road']],
  ['none yet', []],
])(
  'it follows again once the user has taken their own filter away, with %s',
  async (_, keywords) => {
    const phone = await start(...keywords);
    for (const step of narrow) await phone.dispatch(step);
    expect(await phone.shown()).toEqual([...keywords, 'Goa']);
    await phone.dispatch(
      TendersActions.removeFilter('STRING', 'LOCATION_STRING', 'Goa', false, null),
    );
    expect(await phone.shown()).toEqual(keywords);
    await phone.follow('dam');
    expect(await phone.shown()).toEqual(['dam']);
  },
);

test('a list that the user has filtered or emptied since stays as it is', async () => {
  const phone = await start();
  for (const step of narrow) await phone.dispatch(step);
  await phone.follow('dam');
  expect(await phone.shown()).toEqual(['Goa']);
  await phone.dispatch(TendersActions.clearFiltersAndApply(false, null));
  await phone.follow('dam', 'canal');
  expect(await phone.shown()).toEqual([]);
});
