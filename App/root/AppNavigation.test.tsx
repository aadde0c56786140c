/*
 * Follows links in the real navigator, over a store with the real reducer, and checks what lies on
 * the stack after each step. `open` follows the links and `stack` reads the navigator's state
 * back; the screens themselves are empty.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import { processSlots } from '../core/store/processSlots';
import { navigateToUrlIfExist } from '../links/navigateToUrl';
import { navigationContainer, rootNavigation } from '../navigation/rootNavigation';
import { getEffectiveId } from '../tenders/records/recordHelpers';
import { TendersTypes } from '../tenders/slice/tendersActions';
import { AppNavigation } from './AppNavigation';
import { rootReducer } from './store';

// Covers both kinds of entry that `AppNavigation` tells apart: a ready `component` and one to
// `load`.
jest.mock('./screens', () => {
  const Empty = () => null;
  const load = async () => Empty;
  return { screens: { Home: { component: Empty }, Detail: { load }, Account: { load } } };
});

/** What lies on the stack, from below. */
const stack = () =>
  navigationContainer.getRootState()?.routes.map(({ name, params }) => {
    // Records share one route name, so they are told apart by the id of their tender.
    const tender = params && 'tender' in params ? params.tender : undefined;
    return tender ? getEffectiveId(tender) : name;
  });

const open = (...paths: string[]) =>
  act(async () => {
    // There is no wait between the links: each is followed before the screen of the last has
    // loaded.
    for (const url of paths) navigateToUrlIfExist({ url });
  });

const store = createStore(rootReducer);
processSlots.store = store;

test('records open one above the other, seen before or not, and each is left for the one before', async () => {
  const asked = jest.spyOn(store, 'dispatch');
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationContainer}>
        <AppNavigation />
      </NavigationContainer>
    </Provider>,
  );
  await open('tender/detail/t1', 'tender-results/detail/r1', 'tender/detail/t2');
  expect(stack()).toEqual(['Home', 't1', 'r1', 't2']);
  await act(async () => rootNavigation.goBack());
  expect(stack()).toEqual(['Home', 't1', 'r1']);
  // `t1` lies further down already and still opens anew on top. The second link finds it on top
  // and adds nothing.
  await open('tender/detail/t1', 'tender/detail/t1');
  expect(stack()).toEqual(['Home', 't1', 'r1', 't1']);
  await act(async () => rootNavigation.goBack());
  expect(stack()).toEqual(['Home', 't1', 'r1']);
  await open('settings', 'tender/detail/t3', 'myhome');
  // `t3` was opened on the way, but is gone again once `myhome` has been followed.
  expect(stack()).toEqual(['Home', 't1', 'r1', 'Account']);
  await open('corvanite://');
  expect(stack()).toEqual(['Home']);
  const { FETCH_DETAIL } = TendersTypes;
  // One each for `t1`, `r1`, `t2`, the second `t1` and `t3`. Going back and the repeated link ask
  // for nothing.
  expect(asked.mock.calls.filter(([{ type }]) => type === FETCH_DETAIL)).toHaveLength(5);
});
