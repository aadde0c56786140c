/*
 * Launches the app and looks at the request body that the suggestion worker sends, to see which
 * places it takes from the state.
 */
import { launch } from '../../root/launchForTest';
import TendersActions from '../../tenders/slice/tendersSlice';
import LoginActions from '../loginSlice';

jest.useFakeTimers();

test('what is suggested lies in the states that stay chosen, not in the one that the next search replaces', async () => {
  const { asked, dispatch } = await launch({});
  const placesAsked = async () => {
    await dispatch(LoginActions.getSuggestions('road'));
    // The same path is asked twice in this test, so the latest request is the one to read.
    return asked.findLast(({ path }) => path === '/api/v1/type-ahead/completion')?.body;
  };
  await dispatch(TendersActions.setSearchItem({ searchString: 'Goa', searchTag: 'STATE' }));
  // With no state chosen as a filter the key is still sent, with an empty list.
  expect(await placesAsked()).toEqual({ STATE: [] });
  await dispatch(TendersActions.setSearchItem());
  await dispatch(TendersActions.addFilterValue('LOCATION_STRING', 'Kerala'));
  expect(await placesAsked()).toEqual({ STATE: ['Kerala'] });
});
